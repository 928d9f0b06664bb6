import { AudioPlayer } from "../../../core";
import { type Layout, type Node, type ScrollView, stopTweens, tween } from "../../../engine";
import { growPanel, offerShare, RevealGrid, UIPool } from "../../../ui";
import { SMALL_REVEAL_GRID, smallRevealHeight } from "../../../ui/kit";
import { UIDwarvenKingRewardItem } from "./UIDwarvenKingRewardItem";

/** Something that a fight has brought. */
export interface Gift {
	readonly id: number;
	readonly num: number;
}

const NEXT_CELL = 0.015;

/** The base of popups that show what a fight has brought, card by card. The player has all of it already. */
export abstract class UIGiftsView extends UIPool {
	layout!: Layout;
	scrollView!: ScrollView;
	/** As high as the rows of cards need it; the prefab has it with all of them. */
	panel!: Node;

	private fullHeight = 0;
	private gifts: readonly Gift[] = [];
	private grid!: RevealGrid;

	override reuse(gifts: readonly Gift[]): void {
		this.gifts = gifts;
	}

	override onLoad(): void {
		this.grid = new RevealGrid(this.layout, this.scrollView);
		this.fullHeight = this.panel.height;
		void offerShare(this.panel, "RushShare");
	}

	override onEnable(): void {
		void AudioPlayer.Instance.playEffect("Audios/present");
		growPanel(this.panel, this.fullHeight - SMALL_REVEAL_GRID.height + smallRevealHeight(this.gifts.length));
		this.grid.begin();
		this.reveal(0);
	}

	override onDisable(): void {
		this.unscheduleAll();
		this.clear();
	}

	private reveal(index: number): void {
		const gift = this.gifts[index];
		if (!gift) return;
		const cell = this.get();
		cell.getComponent(UIDwarvenKingRewardItem)!.setItemInfo(gift.id, gift.num);
		this.grid.place(cell, index);
		stopTweens(cell);
		cell.scale = 1.2;
		void tween(cell).to(0.1, { scale: 1 }).start();
		this.scheduleOnce(() => this.reveal(index + 1), NEXT_CELL);
	}
}

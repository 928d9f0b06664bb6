import { AudioPlayer } from "../../../core";
import { type Layout, type ScrollView, stopTweens, tween } from "../../../engine";
import { offerShare, RevealGrid, UIPool } from "../../../ui";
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

	private gifts: readonly Gift[] = [];
	private grid!: RevealGrid;

	override reuse(gifts: readonly Gift[]): void {
		this.gifts = gifts;
	}

	override onLoad(): void {
		this.grid = new RevealGrid(this.layout, this.scrollView);
		void offerShare(this.scrollView.node.parent!, "RushShare");
	}

	override onEnable(): void {
		void AudioPlayer.Instance.playEffect("Audios/present");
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

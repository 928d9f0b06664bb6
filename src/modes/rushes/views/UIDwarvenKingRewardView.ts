import { AudioPlayer } from "../../../core";
import { component, type Label, type Layout, type ScrollView, stopTweens, tween } from "../../../engine";
import { UserData } from "../../../player";
import { RevealGrid, UIPool } from "../../../ui";
import type { KingsGift } from "../kingsGifts";
import { UIDwarvenKingRewardItem } from "./UIDwarvenKingRewardItem";

const NEXT_CELL = 0.015;

/** What the king hands out after a fight, card by card. The player has all of it already. */
@component("DwarvenKingReward")
export class UIDwarvenKingRewardView extends UIPool {
	layout!: Layout;
	scrollView!: ScrollView;
	/** The most damage that he ever took. */
	damageRecordLabel!: Label;

	private gifts: readonly KingsGift[] = [];
	private grid!: RevealGrid;

	override reuse(gifts: readonly KingsGift[]): void {
		this.gifts = gifts;
	}

	override onLoad(): void {
		this.grid = new RevealGrid(this.layout, this.scrollView);
	}

	override onEnable(): void {
		this.damageRecordLabel.string = String(UserData.Instance.getDwarvenKingDamageRecord());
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

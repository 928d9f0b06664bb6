/*
 * Shows the kind and worth of a caught chest and pays it out once the video has been earned. The
 * chest itself was used up by the tap that opened this view, so closing without a video forfeits
 * it.
 */
import { NumberPlus } from "../../core";
import { type Button, Component, component, type Label, type Sprite, type SpriteFrame } from "../../engine";
import { VideoType } from "../../platform";
import type { BattleChest } from "../../player";
import { RewardedButton, VIEW_ANIM_EVENT } from "../../ui";
import { COINS, DIAMONDS, MgrBattleChest } from "./MgrBattleChest";

/** Offers what is in a chest that was caught, for a video. */
@component("BattleChestView")
export class BattleChestView extends Component {
	cancellBtn!: Button;
	adBtn!: Button;
	chestIcon!: Sprite;
	goldIcon!: Sprite;
	diamondIcon!: Sprite;
	/** How much it holds. */
	chestName!: Label;
	/** By kind of chest. */
	icons: SpriteFrame[] = [];

	chestData!: BattleChest;

	/**
	 * Has to come before `onEnable`, which reads the chest's type.
	 */
	override reuse(chest: BattleChest): void {
		this.chestData = chest;
	}

	override onLoad(): void {
		this.cancellBtn.node.on("click", this.close, this);
	}

	override onEnable(): void {
		const { type } = this.chestData;
		this.chestIcon.spriteFrame = this.icons[type] ?? null;
		this.chestName.string = NumberPlus.format(MgrBattleChest.Instance.getReward(type).count);
		this.goldIcon.node.active = type === COINS;
		this.diamondIcon.node.active = type === DIAMONDS;
		this.adBtn.getComponent(RewardedButton)!.offer = {
			ad: type === COINS ? VideoType.AdGold : VideoType.AdDiamand,
			// `claim` works out the reward anew, so coins follow the collecting speed at this
			// moment, not the amount on show. The picture's position is taken before the view
			// closes.
			pay: () => {
				MgrBattleChest.Instance.claim(type, this.chestIcon.node.convertToWorldSpaceAR());
				this.close();
			},
		};
	}

	private close(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

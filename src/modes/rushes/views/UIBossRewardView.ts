/*
 * Shows the one reward of a won dungeon and lets a tap send it flying from its label. reuse() has
 * to deliver the data before onEnable() draws it; onLoad() only wires up sounds, sharing and the
 * guide. The tap closes the popup through an event on its own node.
 */
import { type Amount, ASSET_TYPE, AudioPlayer, GAME_LEVEL_TYPE, NumberPlus, SpecialGuideEnum } from "../../../core";
import { type Button, Component, component, type Label, type Node } from "../../../engine";
import { MgrSubscribe } from "../../../platform";
import { AssetGetType, neighbours, UserData } from "../../../player";
import { AssetCfg } from "../../../tables";
import { offerShare, turnForever, type UIIcon, VIEW_ANIM_EVENT } from "../../../ui";

export interface BossReward {
	readonly asset: ASSET_TYPE;
	readonly count: Amount;
	/** The dungeon that was won. */
	readonly type: GAME_LEVEL_TYPE;
}

/** What a won dungeon has paid. It is in the purse already; a tap sends it flying there. */
@component("UIBossRewardView")
export class UIBossRewardView extends Component {
	icon!: UIIcon;
	countLabel!: Label;
	btnReceive!: Button;
	/** Turns behind the reward. */
	skinNode!: Node;

	private reward!: BossReward;
	private isReceived = false;

	override reuse(reward: BossReward): void {
		this.reward = reward;
	}

	override onLoad(): void {
		this.btnReceive.node.on("click", this.onClickReceive, this);
		this.node.on("anim-in-start", () => void AudioPlayer.Instance.playEffect("Audios/present"), this);
		this.btnReceive.node.on("touch-end", () => void MgrSubscribe.scrMgr.checkEctypeAndVersion(), this);
		void offerShare(this.btnReceive.node.parent!, "RushShare");
		neighbours.guide.pointAt(SpecialGuideEnum.TouchCaveRushReward, this.btnReceive.node);
	}

	override onEnable(): void {
		const { asset, count, type } = this.reward;
		// Cleared at each showing, so a popup that is used again can be tapped again.
		this.isReceived = false;
		// An asset without a table row gets an empty icon name instead of an error.
		this.icon.icon = AssetCfg.Instance.get(asset)?.icon ?? "";
		this.countLabel.string = NumberPlus.format(count);
		turnForever(this.skinNode);
		if (type === GAME_LEVEL_TYPE.CaveRush) neighbours.guide.checkSpecial(SpecialGuideEnum.TouchCaveRushReward);
	}

	private onClickReceive(): void {
		if (this.isReceived) return;
		// Set before the flight starts, because the button can still be tapped while the popup is
		// closing.
		this.isReceived = true;
		const { asset, count } = this.reward;
		const sourcePos = this.countLabel.node.convertToWorldSpaceAR();
		// The popup isn't told the reason, so it is derived from the asset: coins count as
		// GoldRush, as in BattleGoldRush, and the rest as BossRush, the default in Rush.
		const reason = asset === ASSET_TYPE.Coin ? AssetGetType.GoldRush : AssetGetType.BossRush;
		UserData.Instance.flyAddItem(asset, count, { sourcePos, type: reason });
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

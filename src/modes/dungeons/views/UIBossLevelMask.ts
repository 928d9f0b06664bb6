import { BattleWorld } from "../../../battle";
import {
	AssetMgr,
	BUNDLE_NAMES,
	GAME_LEVEL_TYPE,
	GlobalEvent,
	Language,
	MenuToggleType,
	NumberPlus,
} from "../../../core";
import { type Button, Component, component, globalEvents, type Label, type Node, type Sprite } from "../../../engine";
import { MgrAds, OpenUIType } from "../../../platform";
import { AssetCfg } from "../../../tables";
import type { UIIcon } from "../../../ui";
import { DUNGEONS, type Dungeon, gatePicture } from "../../levels/dungeons";
import { MgrLevel } from "../../levels/MgrLevel";

/** Covers all but the fight while a dungeon is played: what it is about, and the way out. */
@component("UIBossLevelMask")
export class UIBossLevelMask extends Component {
	/** What one sees of the place, with its name. */
	gateSprite!: Sprite;
	titleLabel!: Label;
	descLabel!: Label;
	btnRunAway!: Button;
	/** What running away costs. */
	leaveLabel!: Label;
	/** What a win pays, where that is one item. */
	stakeNode!: Node;
	stakeIcon!: UIIcon;
	stakeLabel!: Label;

	/** It was entered from the page of dungeons. */
	private hasEntrance = true;

	override onLoad(): void {
		this.btnRunAway.node.on("click", runAway, this);
	}

	override onEnable(): void {
		this.showStake();
		const dungeon = DUNGEONS.get(BattleWorld.Instance.currGameModeType);
		this.hasEntrance = !!dungeon?.entrance;
		if (dungeon) void this.show(dungeon);
		globalEvents.on(GlobalEvent.SwitchGameMode, this.onSwitchMode, this);
		MgrAds.Instance.showBanner(OpenUIType.Rush);
	}

	override onDisable(): void {
		globalEvents.off(GlobalEvent.SwitchGameMode, this.onSwitchMode, this);
		MgrAds.Instance.hideBanner();
	}

	private async show(dungeon: Dungeon): Promise<void> {
		const { title, text, leaving = "dungeon_leave_hint" } = dungeon.texts;
		this.leaveLabel.string = Language.Instance.getLangByID(leaving);
		this.titleLabel.string = Language.Instance.getLangByID(title);
		this.descLabel.string = Language.Instance.getLangByID(text);
		this.gateSprite.spriteFrame = null; // of the dungeon before
		this.gateSprite.spriteFrame = await AssetMgr.Instance.loadSpriteFrame(BUNDLE_NAMES.Game, gatePicture(dungeon));
	}

	private showStake(): void {
		const reward = MgrLevel.Instance.getReward(BattleWorld.Instance.currGameModeType);
		this.stakeNode.active = !!reward;
		if (!reward) return;
		this.stakeIcon.icon = AssetCfg.Instance.get(reward.asset)?.icon ?? "";
		this.stakeLabel.string = NumberPlus.format(reward.count);
	}

	/** Back on the road, the player stands before the dungeons again, if he came from there. */
	private onSwitchMode(): void {
		if (BattleWorld.Instance.currGameModeType !== GAME_LEVEL_TYPE.Normal) return;
		this.node.emit("remove", this);
		if (this.hasEntrance) globalEvents.emit(GlobalEvent.ShowPageView, MenuToggleType.Battle);
	}
}

function runAway(): void {
	if (BattleWorld.Instance.exitBossLevelEnable()) void BattleWorld.Instance.exitBossLevel();
}

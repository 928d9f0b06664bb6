import { BattleWorld } from "../../../battle";
import { AssetMgr, BUNDLE_NAMES, GAME_LEVEL_TYPE, GlobalEvent, Language, MenuToggleType } from "../../../core";
import { type Button, Component, component, globalEvents, type Label, type Sprite } from "../../../engine";
import { neighbours } from "../../neighbours";
import { type ModeTexts, modeTexts } from "../modeTexts";

/** Covers all but the fight while a dungeon is played: what it is about, and the way out. */
@component("UIBossLevelMask")
export class UIBossLevelMask extends Component {
	/** What one sees of the place, with its name. */
	gateSprite!: Sprite;
	titleLabel!: Label;
	descLabel!: Label;
	btnRunAway!: Button;

	override onLoad(): void {
		this.btnRunAway.node.on("click", runAway, this);
	}

	override onEnable(): void {
		this.show(modeTexts[BattleWorld.Instance.currGameModeType]);
		globalEvents.on(GlobalEvent.SwitchGameMode, this.onSwitchMode, this);
		neighbours.banners.showBanner("Rush");
	}

	override onDisable(): void {
		globalEvents.off(GlobalEvent.SwitchGameMode, this.onSwitchMode, this);
		neighbours.banners.hideBanner();
	}

	private show(texts: ModeTexts | undefined): void {
		if (!texts) return;
		this.titleLabel.string = Language.Instance.getLangByID(texts.title);
		this.descLabel.string = Language.Instance.getLangByID(texts.text);
		this.gateSprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, texts.gate);
	}

	/** Back on the road, the player stands before the dungeons again. */
	private onSwitchMode(): void {
		if (BattleWorld.Instance.currGameModeType !== GAME_LEVEL_TYPE.Normal) return;
		this.node.emit("remove", this);
		globalEvents.emit(GlobalEvent.ShowPageView, MenuToggleType.Battle);
	}
}

function runAway(): void {
	if (BattleWorld.Instance.exitBossLevelEnable()) void BattleWorld.Instance.exitBossLevel();
}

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
		void this.show(modeTexts[BattleWorld.Instance.currGameModeType]!);
		globalEvents.on(GlobalEvent.SwitchGameMode, this.onSwitchMode, this);
		neighbours.banners.showBanner("Rush");
	}

	override onDisable(): void {
		globalEvents.off(GlobalEvent.SwitchGameMode, this.onSwitchMode, this);
		neighbours.banners.hideBanner();
	}

	private async show({ title, text, gate }: ModeTexts): Promise<void> {
		this.titleLabel.string = Language.Instance.getLangByID(title);
		this.descLabel.string = Language.Instance.getLangByID(text);
		this.gateSprite.spriteFrame = null; // of the dungeon before
		this.gateSprite.spriteFrame = await AssetMgr.Instance.loadSpriteFrame(BUNDLE_NAMES.Game, gate);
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

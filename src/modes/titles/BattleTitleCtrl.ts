import { BattleWorld } from "../../battle";
import { GAME_LEVEL_TYPE, GlobalEvent } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import type { BattleGoldRushTitle } from "./BattleGoldRushTitle";
import type { BattleNormallTitle } from "./BattleNormallTitle";
import type { BattleDwarvenKingTitle, BattleRankActivityTitle } from "./EndlessTitles";
import type { IBossLevelTitle } from "./IBossLevelTitle";
import type { BattleBossRushTitle, BattleCaveRushTitle } from "./WaveTitles";

/** Shows the title of the mode that is being fought. */
@component("BattleTitleCtrl")
export class BattleTitleCtrl extends Component {
	normalTitle!: BattleNormallTitle;
	bossRushTile!: BattleBossRushTitle;
	goldRushTile!: BattleGoldRushTitle;
	dwarvenKingTitle!: BattleDwarvenKingTitle;
	caveRushTitle!: BattleCaveRushTitle;
	rankActiveTitle!: BattleRankActivityTitle;

	currMode = GAME_LEVEL_TYPE.Normal;
	currBossLevelTitle: IBossLevelTitle | null = null;
	gameModeTitles = new Map<GAME_LEVEL_TYPE, IBossLevelTitle>();

	override onLoad(): void {
		this.gameModeTitles = new Map<GAME_LEVEL_TYPE, IBossLevelTitle>([
			[GAME_LEVEL_TYPE.Normal, this.normalTitle],
			[GAME_LEVEL_TYPE.BossRush, this.bossRushTile],
			[GAME_LEVEL_TYPE.GoldRush, this.goldRushTile],
			[GAME_LEVEL_TYPE.DwarvenKing, this.dwarvenKingTitle],
			[GAME_LEVEL_TYPE.CaveRush, this.caveRushTitle],
			[GAME_LEVEL_TYPE.RankActivity, this.rankActiveTitle],
		]);
	}

	override onEnable(): void {
		globalEvents.on(GlobalEvent.SwitchGameMode, this.onSwitchMode, this);
		for (const title of this.gameModeTitles.values()) title.close();
		this.show(GAME_LEVEL_TYPE.Normal);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	override update(dt: number): void {
		this.currBossLevelTitle?.updateDuration(dt);
	}

	private onSwitchMode(): void {
		const mode = BattleWorld.Instance.currGameModeType;
		if (mode === this.currMode) return;
		this.currBossLevelTitle?.close();
		this.show(mode);
	}

	/** The parade has no title. */
	private show(mode: GAME_LEVEL_TYPE): void {
		this.currMode = mode;
		this.currBossLevelTitle = this.gameModeTitles.get(mode) ?? null;
		this.currBossLevelTitle?.open();
	}
}

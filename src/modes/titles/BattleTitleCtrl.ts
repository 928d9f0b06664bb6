/*
 * Keeps at most one title open over the battle and swaps it when the game mode switches. The
 * titles are gathered into a map by mode; the switch event closes the old one and opens the new
 * one, and update then passes each frame to it alone.
 */
import { BattleWorld } from "../../battle";
import { GAME_LEVEL_TYPE, GlobalEvent } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { titledFights } from "../dungeons/list";
import type { BattleNormallTitle } from "./BattleNormallTitle";
import type { IBossLevelTitle } from "./IBossLevelTitle";

/** Shows the title of the mode that is being fought. */
@component("BattleTitleCtrl")
export class BattleTitleCtrl extends Component {
	normalTitle!: BattleNormallTitle;
	/** In the order of the list of dungeons. */
	dungeonTitles: IBossLevelTitle[] = [];

	currMode = GAME_LEVEL_TYPE.Normal;
	currBossLevelTitle: IBossLevelTitle | null = null;
	gameModeTitles = new Map<GAME_LEVEL_TYPE, IBossLevelTitle>();

	override onLoad(): void {
		// Pairing goes by index: the third dungeon title belongs to the third titled fight, so
		// both lists must keep the same order.
		this.gameModeTitles = new Map<GAME_LEVEL_TYPE, IBossLevelTitle>([
			[GAME_LEVEL_TYPE.Normal, this.normalTitle],
			...titledFights.map(({ mode }, index) => [mode, this.dungeonTitles[index]!] as const),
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
		// A repeated event for the same mode leaves the open title alone.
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

/*
 * Shows a dungeon's name, its wave and its time. The wave is read from the mode again in each
 * frame, so no wave event is needed, and the two subclasses differ only in the name they are
 * registered under. dungeonName also serves the gold title.
 */
import { BattleWorld } from "../../battle";
import { Language } from "../../core";
import { component, type Label } from "../../engine";
import { DUNGEONS } from "../levels/dungeons";
import { MgrLevel } from "../levels/MgrLevel";
import { DungeonTitle, type TimedMode } from "./DungeonTitle";

/** Waves count from 0. */
interface WaveMode extends TimedMode {
	readonly currWave?: number;
	readonly curWave?: number;
	readonly maxWave: number;
}

/** The title of a dungeon that comes in waves. */
@component("BattleWaveTitle")
export class BattleWaveTitle extends DungeonTitle<WaveMode> {
	titleLabel!: Label;
	progressLabel!: Label;

	override onEnable(): void {
		this.titleLabel.string = dungeonName();
		this.showWave();
	}

	override updateDuration(): void {
		super.updateDuration();
		this.showWave();
	}

	private showWave(): void {
		// Modes spell the field in two ways: curWave wins, then currWave, then 0. With currWave 0
		// and maxWave 8 the label says 1/8.
		const { currWave, curWave = currWave ?? 0, maxWave } = this.mode;
		this.progressLabel.string = `${curWave + 1}/${maxWave}`;
	}
}

@component("BattleBossRushTitle")
export class BattleBossRushTitle extends BattleWaveTitle {}

@component("BattleCaveRushTitle")
export class BattleCaveRushTitle extends BattleWaveTitle {}

/** The name of the dungeon that is being fought, and its difficulty. */
export function dungeonName(): string {
	// The mode must be in DUNGEONS, or this throws.
	const mode = BattleWorld.Instance.currGameModeType;
	return `${Language.Instance.getLangByID(DUNGEONS.get(mode)!.texts.title)} ${MgrLevel.Instance.getCurDifficulty(mode)}`;
}

import { GAME_LEVEL_TYPE, GlobalEvent, Language } from "../../core";
import { component, globalEvents, type Label } from "../../engine";
import { MgrLevel } from "../levels/MgrLevel";
import { DungeonTitle, type TimedMode } from "./DungeonTitle";

/** Waves count from 0. */
interface WaveMode extends TimedMode {
	readonly currWave?: number;
	readonly curWave?: number;
	readonly maxWave: number;
}

/** The title of a dungeon that comes in waves. */
abstract class WaveTitle extends DungeonTitle<WaveMode> {
	titleLabel!: Label;
	progressLabel!: Label;

	protected abstract readonly type: GAME_LEVEL_TYPE;
	protected abstract readonly nameId: string;
	protected abstract readonly waveEvent: string;

	override onEnable(): void {
		globalEvents.on(this.waveEvent, this.refresh, this);
		this.refresh();
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private refresh(): void {
		const { currWave, curWave = currWave ?? 0, maxWave } = this.mode;
		this.titleLabel.string = dungeonName(this.nameId, this.type);
		this.progressLabel.string = `${curWave + 1}/${maxWave}`;
	}
}

@component("BattleBossRushTitle")
export class BattleBossRushTitle extends WaveTitle {
	protected readonly type = GAME_LEVEL_TYPE.BossRush;
	protected readonly nameId = "BOSS RUSH";
	protected readonly waveEvent = GlobalEvent.BossRushLevelChangeWave;
}

@component("BattleCaveRushTitle")
export class BattleCaveRushTitle extends WaveTitle {
	protected readonly type = GAME_LEVEL_TYPE.CaveRush;
	protected readonly nameId = "cave_Rush";
	protected readonly waveEvent = GlobalEvent.CaveRushLevelChangeWave;
}

/** A dungeon's name and the difficulty that is played. */
export function dungeonName(nameId: string, type: GAME_LEVEL_TYPE): string {
	return `${Language.Instance.getLangByID(nameId)} ${MgrLevel.Instance.getCurDifficulty(type)}`;
}

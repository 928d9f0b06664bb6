import { BATTLE_FAILED_REASON, BATTLE_STATE, IBattleCtrl } from "../../battle";
import { type GAME_LEVEL_TYPE, GlobalEvent } from "../../core";
import { globalEvents, sleep } from "../../engine";
import { FightMusic } from "../FightMusic";

/** Seconds between a victory and its reward. */
export const CHEER_TIME = 0.8;

/** A fight away from the campaign, with a clock that decides it if nobody else does. */
export abstract class TimedFight extends IBattleCtrl {
	abstract readonly gameLevelType: GAME_LEVEL_TYPE;
	/** Seconds that are left. */
	battleDuration = 0;
	protected readonly music = new FightMusic("Audios/bgm_rush");

	/** Seconds from the beginning. */
	protected abstract get timeLimit(): number;

	override get isTimed(): boolean {
		return true;
	}

	override enter(): void {
		this.battleDuration = this.timeLimit;
		this.state = BATTLE_STATE.Battle;
		this.music.begin();
		globalEvents.emit(GlobalEvent.BattleStart);
	}

	override exit(): void {
		globalEvents.targetOff(this);
		this.music.end();
		this.state = BATTLE_STATE.None;
		globalEvents.emit(GlobalEvent.BattleComplete);
	}

	override onEnemyDead(): void {}

	override fixUpdate(dt: number): void {
		if (this.paused || this.state !== BATTLE_STATE.Battle) return;
		this.battleDuration = Math.max(0, this.battleDuration - dt);
		if (this.battleDuration === 0) this.levelFailed(BATTLE_FAILED_REASON.TimeOut);
	}

	/** Leads back to the campaign when the player has seen the last one fall. */
	protected leaveVictorious(): void {
		void this.delegate.rebuild(() => sleep(this.delegate, CHEER_TIME));
		void this.delegate.exitBossLevel();
	}

	/** From here on nothing in this fight counts. */
	protected end(): void {
		this.state = BATTLE_STATE.Change;
		globalEvents.emit(GlobalEvent.BattleComplete);
	}
}

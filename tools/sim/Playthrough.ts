import { BattleNormal } from "../../src/modes";
import { type HeadlessGame, startHeadless, startWithViews } from "./headless";
import { players, withScreen } from "./players";
import type { Player } from "./SimulatedPlayer";

/** Thirty frames a second, as the game runs in its low-battery mode. */
const FRAME = 1 / 30;
const MINUTES_PER_DAY = 1440;

/** Somebody's time with the game, from the first start on. */
export class Playthrough {
	/** Since the first start, and how many of them were spent in the game. */
	minute = 0;
	played = 0;

	private constructor(
		readonly game: HeadlessGame,
		readonly player: Player,
	) {}

	/** `player` is one of those in `players`. */
	static async begin(seed: number, player = "keen"): Promise<Playthrough> {
		const game = await (withScreen.has(player) ? startWithViews : startHeadless)(seed);
		return new Playthrough(game, players[player]());
	}

	get day(): number {
		return this.minute / MINUTES_PER_DAY;
	}

	get level(): number {
		return BattleNormal.Instance.currLevel;
	}

	async play(minutes: number): Promise<void> {
		const end = this.played + minutes;
		while (this.played < end) {
			const seconds = await this.player.act();
			await this.game.run(seconds, FRAME);
			this.minute += seconds / 60;
			this.played += seconds / 60;
		}
	}

	/** The levels after so many minutes of play. */
	async levelsAfter(minutes: readonly number[]): Promise<number[]> {
		const levels: number[] = [];
		for (const minute of minutes) {
			await this.play(minute - this.played);
			levels.push(this.level);
		}
		return levels;
	}

	/** Closes the game, and comes back so many minutes after the first start. */
	returnAt(minute: number): void {
		this.game.leaveFor(minute - this.minute);
		this.minute = minute;
	}
}

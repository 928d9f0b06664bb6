import { BattleWorld } from "../../src/battle";
import { GAME_LEVEL_TYPE } from "../../src/core";
import type { Habit } from "./habits/habit";
import { takingGifts } from "./habits/parade";
import type { Signposts } from "./habits/signs";

/** Seconds between two looks at the screen. */
const GLANCE = 3;

export interface Player {
	/** Looks at the screen and does something, if there is anything to do. Answers after how many seconds he looks again. */
	act(): Promise<number>;
	/** What he was led to, if he follows signs. */
	readonly signposts?: Signposts;
}

/** Somebody with habits. Whoever he is, he does one thing at a time, and the battle goes on meanwhile. */
export class SimulatedPlayer implements Player {
	private readonly takeGift = takingGifts();

	constructor(
		/** What he does whenever he looks at the main screen. */
		private readonly reflexes: readonly Habit[],
		/** What he walks to other pages for, the dearest to him first. */
		private readonly errands: readonly Habit[],
		/** How many times as long as others he takes. */
		private readonly slowness = 1,
		/** What he was led to, if he needs to be led. */
		readonly signposts?: Signposts,
	) {}

	async act(): Promise<number> {
		// In a dungeon there is nothing but the fight.
		if (BattleWorld.Instance.currGameModeType !== GAME_LEVEL_TYPE.Normal) return (await this.takeGift()) || GLANCE;
		let seconds = GLANCE;
		for (const habit of this.reflexes) seconds += await habit();
		for (const habit of this.errands) {
			const taken = await habit();
			seconds += taken;
			if (taken > 0) break;
		}
		return this.slowness * seconds;
	}
}

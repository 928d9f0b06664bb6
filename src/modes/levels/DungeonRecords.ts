import { type GAME_LEVEL_TYPE, LocalStorage } from "../../core";
import { DUNGEONS } from "./dungeons";

const CURRENT_KEY = "user-curr-difficulty";
const HIGHEST_KEY = "user-max-difficulty";
const COUNTS_KEY = "boss_level_complete_count";
const TOTALS_KEY = "boss_level_complete_total_count";

type ByMode<T> = Partial<Record<GAME_LEVEL_TYPE, T>>;

/** How far the player is in each dungeon, and how often he came through. */
export class DungeonRecords {
	private current: ByMode<number> = {};
	private highest: ByMode<number> = {};
	/** By mode and difficulty; older ones may be missing or null. */
	private counts: ByMode<(number | null)[]> = {};
	private totals: ByMode<number> = {};

	/** A table may have fewer difficulties by now than the player has seen. */
	load(): void {
		this.current = LocalStorage.getItem(CURRENT_KEY, {});
		this.highest = LocalStorage.getItem(HIGHEST_KEY, {});
		this.counts = LocalStorage.getItem(COUNTS_KEY, {});
		this.totals = LocalStorage.getItem(TOTALS_KEY, {});
		for (const mode of Object.keys(this.highest).map(Number)) {
			const last = Math.max(1, highestDifficulty(mode));
			if (this.getHighest(mode) > last) this.setHighest(mode, last);
			if (this.getCurrent(mode) > last) this.setCurrent(mode, last);
		}
	}

	getCurrent(mode: GAME_LEVEL_TYPE): number {
		return this.current[mode] ?? 1;
	}

	setCurrent(mode: GAME_LEVEL_TYPE, difficulty: number): void {
		this.current[mode] = difficulty;
		LocalStorage.setItem(CURRENT_KEY, this.current);
	}

	getHighest(mode: GAME_LEVEL_TYPE): number {
		return this.highest[mode] ?? 1;
	}

	setHighest(mode: GAME_LEVEL_TYPE, difficulty: number): void {
		this.highest[mode] = difficulty;
		LocalStorage.setItem(HIGHEST_KEY, this.highest);
	}

	/** Opens the next difficulty to who plays the highest one. Answers whether there is one. */
	raise(mode: GAME_LEVEL_TYPE): boolean {
		const difficulty = this.getCurrent(mode);
		if (difficulty !== this.getHighest(mode) || difficulty >= highestDifficulty(mode)) return false;
		this.setCurrent(mode, difficulty + 1);
		this.setHighest(mode, difficulty + 1);
		return true;
	}

	getCount(mode: GAME_LEVEL_TYPE, difficulty: number): { count: number; totalCount: number } {
		return { count: this.counts[mode]?.[difficulty] ?? 0, totalCount: this.totals[mode] ?? 0 };
	}

	count(mode: GAME_LEVEL_TYPE, difficulty: number): void {
		const { count, totalCount } = this.getCount(mode, difficulty);
		const ofMode = (this.counts[mode] ??= []);
		ofMode[difficulty] = count + 1;
		this.totals[mode] = totalCount + 1;
		LocalStorage.setItem(COUNTS_KEY, this.counts);
		LocalStorage.setItem(TOTALS_KEY, this.totals);
	}
}

export function highestDifficulty(mode: GAME_LEVEL_TYPE): number {
	return DUNGEONS.get(mode)?.highestDifficulty() ?? 0;
}

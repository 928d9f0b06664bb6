import { form, type GAME_LEVEL_TYPE, Kept } from "../../core";
import { DUNGEONS } from "./dungeons";

const difficulties = form.byId(form.level(form.noTop));

/** How far the player is in each dungeon, and how often he came through. */
export class DungeonRecords {
	private readonly current = new Kept("user-curr-difficulty", difficulties);
	private readonly highest = new Kept("user-max-difficulty", difficulties);
	/** By mode and difficulty. */
	private readonly counts = new Kept("boss_level_complete_count", form.byId(form.list(form.number())));
	private readonly totals = new Kept("boss_level_complete_total_count", form.byId(form.number()));

	/** A table may have fewer difficulties by now than the player has seen. */
	load(): void {
		for (const mode of this.highest.value.keys()) {
			const last = Math.max(1, highestDifficulty(mode));
			if (this.getHighest(mode) > last) this.setHighest(mode, last);
			if (this.getCurrent(mode) > last) this.setCurrent(mode, last);
		}
	}

	getCurrent(mode: GAME_LEVEL_TYPE): number {
		return this.current.value.get(mode) ?? 1;
	}

	setCurrent(mode: GAME_LEVEL_TYPE, difficulty: number): void {
		this.current.change((levels) => levels.set(mode, difficulty));
	}

	getHighest(mode: GAME_LEVEL_TYPE): number {
		return this.highest.value.get(mode) ?? 1;
	}

	setHighest(mode: GAME_LEVEL_TYPE, difficulty: number): void {
		this.highest.change((levels) => levels.set(mode, difficulty));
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
		const count = this.counts.value.get(mode)?.[difficulty] ?? 0;
		return { count, totalCount: this.totals.value.get(mode) ?? 0 };
	}

	count(mode: GAME_LEVEL_TYPE, difficulty: number): void {
		const { count, totalCount } = this.getCount(mode, difficulty);
		this.counts.change((counts) => {
			const ofMode = counts.get(mode) ?? [];
			ofMode[difficulty] = count + 1;
			counts.set(mode, ofMode);
		});
		this.totals.change((totals) => totals.set(mode, totalCount + 1));
	}
}

export function highestDifficulty(mode: GAME_LEVEL_TYPE): number {
	return DUNGEONS.get(mode)?.highestDifficulty() ?? 0;
}

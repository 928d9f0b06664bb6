import { sessions } from "../economy/plan";
import { Diary } from "./Diary";
import { compareWithSchedule } from "./holdings";
import { Playthrough } from "./Playthrough";
import { rhythms } from "./players";

/** Minutes of play between two lines of the diary. */
const LINE_EVERY = 5;

export interface SimulationOptions {
	readonly minutes: number;
	readonly seed: number;
	/** One of those in `players.ts`. */
	readonly player: string;
}

/** Lets somebody play so many minutes, in sittings as the plan has them, and prints how far he comes. */
export async function simulate({ minutes, seed, player }: SimulationOptions): Promise<void> {
	const life = await Playthrough.begin(seed, player);
	const diary = new Diary();
	for (const { from, minutes: length } of sessions(Number.POSITIVE_INFINITY, rhythms[player])) {
		if (from > 0) life.returnAt(from);
		const end = Math.min(minutes, life.played + length);
		while (life.played < end) {
			await life.play(Math.min(end - life.played, LINE_EVERY));
			diary.note(life.day, life.played);
		}
		if (life.played >= minutes) break;
	}
	compareWithSchedule(life.day);
}

import { sessions } from "../economy/plan";
import { Diary } from "./Diary";
import { Playthrough } from "./Playthrough";

/** Minutes of play between two lines of the diary. */
const LINE_EVERY = 5;

/** Lets somebody play so many minutes, in sittings as the plan has them, and prints how far he comes. */
export async function simulate(minutes: number, seed: number): Promise<void> {
	const life = await Playthrough.begin(seed);
	const diary = new Diary();
	for (const { from, minutes: length } of sessions(Number.POSITIVE_INFINITY)) {
		if (from > 0) life.returnAt(from);
		for (let left = Math.min(length, minutes - life.played); left > 0.01; left -= LINE_EVERY) {
			await life.play(Math.min(left, LINE_EVERY));
			diary.note(life.day, life.played);
		}
		if (life.played > minutes - 0.01) break;
	}
}

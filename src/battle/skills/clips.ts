import type { Skeleton } from "../../engine";
import { battleSpeed } from "../speed";

/** Plays a clip once, at the pace of the battle unless another is given, and then goes on. */
export function playOnce(
	figure: Skeleton,
	clip: string,
	next: (() => void) | null = null,
	pace = battleSpeed.factor,
): void {
	play(figure, clip, false, pace);
	figure.setCompleteListener(
		next &&
			(() => {
				figure.setCompleteListener(null);
				next();
			}),
	);
}

export function playLoop(figure: Skeleton, clip: string, pace = battleSpeed.factor): void {
	play(figure, clip, true, pace);
	figure.setCompleteListener(null);
}

function play(figure: Skeleton, clip: string, loops: boolean, pace: number): void {
	figure.enabled = true;
	figure.timeScale = pace;
	figure.play(clip, loops);
}

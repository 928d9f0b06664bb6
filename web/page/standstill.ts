import { showStartFailure } from "./failure";

/** Seconds in sight without a sign of life. */
const PATIENCE = 30;

let seconds = 0;
let message: HTMLElement | null = null;

const watch = setInterval(() => {
	if (document.visibilityState !== "visible" || ++seconds !== PATIENCE) return;
	message = showStartFailure(`Nothing has come for ${PATIENCE} seconds`);
}, 1000);

/** A sign of life: a byte has come, or a step of the start is done. A start that was given up may still succeed. */
export function startMoves(): void {
	seconds = 0;
	message?.remove();
	message = null;
}

/** The player sees the game: from here on nobody watches. */
export function startEnds(): void {
	clearInterval(watch);
	startMoves();
}

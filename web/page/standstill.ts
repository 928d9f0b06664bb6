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

/** Scripts tell of no bytes; that one has come is a sign as well. What the message itself loads must not take it away. */
const arrivals = new PerformanceObserver(() => {
	if (!message) seconds = 0;
});
arrivals.observe({ type: "resource" });

/** The player sees the game: from here on nobody watches. */
export function startEnds(): void {
	clearInterval(watch);
	arrivals.disconnect();
	startMoves();
}

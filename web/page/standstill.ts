import { showStartFailure } from "./failure";
import { isSecondStart, startAnew } from "./secondStart";

/** Seconds in sight without a sign of life: until a missing script is asked for again, and until the player is told. */
const PATIENCE = { script: 10, player: 28 };
/** A second start has waited before. */
const BEGIN = isSecondStart ? PATIENCE.script : 0;

let seconds = BEGIN;
let message: HTMLElement | null = null;

const watch = setInterval(() => {
	if (document.visibilityState !== "visible") return;
	seconds++;
	if (seconds === PATIENCE.script) startAnew();
	if (seconds === PATIENCE.player) message = showStartFailure(`Nothing has come for ${PATIENCE.player} seconds`);
}, 1000);

/** A sign of life: a byte has come, or a step of the start is done. A start that was given up may still succeed. */
export function startMoves(): void {
	seconds = BEGIN;
	message?.remove();
	message = null;
}

/** Scripts tell of no bytes; that one has come is a sign as well. What the message itself loads must not take it away. */
const arrivals = new PerformanceObserver(() => {
	if (!message) seconds = BEGIN;
});
arrivals.observe({ type: "resource" });

/** The player sees the game: from here on nobody watches. */
export function startEnds(): void {
	clearInterval(watch);
	arrivals.disconnect();
	startMoves();
}

import { showStartFailure } from "./failure";

/*
 * The outer page. A game page that runs watches over its own start; until then this one does: it asks once more for a page
 * that was refused, broke off or stays silent, and then tells the player.
 */

/** Seconds in which the game page has to run. */
const PATIENCE = 12;
/** Seconds before it is asked for again. */
const PAUSE = 1;

const frame = document.querySelector("iframe")!;
let message: HTMLElement | null = null;
let isSecond = false;
let isRunning = false;
let timer = 0;

function wait(seconds: number, then: () => void): void {
	clearTimeout(timer);
	timer = window.setTimeout(then, seconds * 1000);
}

function giveUp(): void {
	if (isSecond) {
		message ??= showStartFailure("The game page has not come whole");
		return;
	}
	isSecond = true;
	wait(PAUSE, () => {
		frame.contentWindow?.location.replace(frame.src);
		wait(PATIENCE, giveUp);
	});
}

wait(PATIENCE, giveUp);
addEventListener("message", ({ source, data }) => {
	if (source !== frame.contentWindow || data !== "game-page-runs") return;
	isRunning = true;
	clearTimeout(timer);
	message?.remove();
	message = null;
});
frame.addEventListener("load", () => {
	if (!isRunning) giveUp();
	isRunning = false; // a page that takes its place, when the start begins anew, has to come whole as well
});

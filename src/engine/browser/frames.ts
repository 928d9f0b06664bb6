import { loop } from "../loop";
import { touch } from "../touch";
import { hideApp, showApp } from "../visibility";
import { countFrame } from "./statistics";

/** Runs the game's frames with the screen's, and tells the game when the page goes out of sight. */
export function runFrames(): void {
	const next = (time: number) => {
		requestAnimationFrame(next);
		const begin = performance.now();
		loop.tick(time);
		countFrame(begin);
	};
	requestAnimationFrame(next);

	const follow = () => {
		if (document.visibilityState === "visible") {
			showApp();
			return;
		}
		touch.cancelAll();
		hideApp();
	};
	document.addEventListener("visibilitychange", follow);
	// Some web views close a page without hiding it first.
	window.addEventListener("pagehide", hideApp);
	window.addEventListener("pageshow", follow);
	follow();
}

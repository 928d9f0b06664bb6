import { frame } from "../frame";

/** How often the figures change, in milliseconds. */
const PERIOD = 500;

let sign: HTMLElement | null = null;
let lastFrame = 0;
let since = 0;
let frames = 0;
let work = 0;

/** Shows in a corner of the page how many frames run in a second, and how long the script works on each. */
export function showStatistics(isShown: boolean): void {
	sign?.remove();
	sign = null;
	if (!isShown) return;
	sign = document.createElement("pre");
	sign.style.cssText =
		"position:fixed;left:4px;bottom:4px;margin:0;padding:4px;background:#000a;color:#fff;font:12px monospace;pointer-events:none";
	document.body.append(sign);
	since = performance.now();
	frames = work = 0;
}

/** Notes the frame that began then, if one ran at all. */
export function countFrame(begin: number): void {
	if (!sign || frame.number === lastFrame) return;
	lastFrame = frame.number;
	const now = performance.now();
	frames++;
	work += now - begin;
	if (now - since < PERIOD) return;
	sign.textContent = `${((frames * 1000) / (now - since)).toFixed(0)} fps  ${(work / frames).toFixed(1)} ms`;
	since = now;
	frames = work = 0;
}

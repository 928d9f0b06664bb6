import { type Insets, view } from "../view";
import type { FrameSize } from "./drawing/stage";

/** Pictures hold this many pixels per design pixel; a finer canvas would show nothing more. */
const FINEST = 2;

/** Keeps the drawing as large as the canvas on the page; tells the game and `changed` about each new size. */
export function fitToWindow(canvas: HTMLCanvasElement, changed: (size: FrameSize) => void): void {
	const fit = () => {
		const width = canvas.clientWidth;
		const height = canvas.clientHeight;
		if (width === 0 || height === 0) return;
		const density = Math.min(window.devicePixelRatio || 1, (FINEST * view.designSize.width) / width);
		changed({ width, height, density });
		view.resize({ width, height }, coveredEdges(canvas, view.designSize.width / width));
	};
	new ResizeObserver(fit).observe(canvas);
	fit();
}

const EDGES = ["top", "bottom", "left", "right"] as const;

/** What notches and rounded corners take, in design pixels. */
function coveredEdges(canvas: HTMLCanvasElement, scale: number): Insets {
	const style = getComputedStyle(canvas);
	// In a letterbox the canvas may begin behind them.
	const { top, left, bottom, right } = canvas.getBoundingClientRect();
	const distances = { top, left, bottom: window.innerHeight - bottom, right: window.innerWidth - right };
	const insets = { top: 0, bottom: 0, left: 0, right: 0 };
	for (const edge of EDGES) {
		// Only style sheets can ask for this; a property of our own brings the answer here.
		canvas.style.setProperty(`--covered-${edge}`, `env(safe-area-inset-${edge}, 0px)`);
		const covered = Number.parseFloat(style.getPropertyValue(`--covered-${edge}`)) || 0;
		insets[edge] = Math.max(0, covered - Math.max(0, distances[edge])) * scale;
	}
	return insets;
}

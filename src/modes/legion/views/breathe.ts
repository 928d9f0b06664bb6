import { type Node, stopTweens, tween } from "../../../engine";

/** Lets a light grow and fade for ever. */
export function breathe(light: Node, { low = 150, seconds = 1 } = {}): void {
	stopTweens(light);
	void tween(light)
		.forever(tween(light).to(seconds, { opacity: 255 }).to(seconds, { opacity: low }))
		.start();
}

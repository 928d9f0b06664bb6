import { type Node, stopTweens, tween } from "../../engine";

/** Lets something turn as long as it shows: the light behind presents. */
export function turnForever(node: Node, seconds = 5): void {
	stopTweens(node);
	void tween(node).by(seconds, { angle: -360 }).forever().start();
}

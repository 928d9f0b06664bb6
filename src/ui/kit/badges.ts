import { type RED_DOT, RedDotComponent } from "../../core";
import { Label, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { heading } from "./labels";
import { kitFrame } from "./pictures";
import type { Place } from "./place";

/** The red dot that says how much waits behind a button. */
export function badge(name: string, redId: RED_DOT, place: Place): NodeSource {
	return node(
		name,
		{ ...place },
		[use(RedDotComponent, { redId, redNodes: [at("./dot")], countLabel: at("./dot/count", Label) })],
		[
			node(
				"dot",
				{ active: false },
				[use(Sprite, { sizeMode: "raw", spriteFrame: kitFrame("badge") })],
				[heading("count", { size: 22, y: 1, box: [26, 26] })],
			),
		],
	);
}

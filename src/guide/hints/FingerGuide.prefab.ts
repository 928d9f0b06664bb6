import { UIPrefabs } from "../../core";
import { Sprite } from "../../engine";
import { type NodeProperties, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { kitFrame, picture, sentence } from "../../ui/kit";

const BUBBLE = { width: 340, height: 104 };
/** The bubble's tip takes this much of its height, and lies so far from its middle. */
const TIP = { height: 28, x: 98 };

/** What a hint says, above its place or below it. */
function bubble(name: string, side: "above" | "below", ground: NodeProperties = {}): NodeSource {
	const up = side === "above" ? 1 : -1;
	return node(
		name,
		{ active: false },
		[],
		[
			node("ground", { ...BUBBLE, scaleY: up, ...ground }, [
				use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("bubble") }),
			]),
			sentence("text", {
				size: 24,
				x: ground.x,
				y: (up * TIP.height) / 2,
				wrap: BUBBLE.width - 36,
				box: [BUBBLE.width - 36, BUBBLE.height - TIP.height - 12],
			}),
		],
	);
}

export default prefab(
	"Game",
	UIPrefabs.FingerGuide.url,
	node(
		"FingerGuide",
		{},
		[],
		[
			// For places near the right edge of the screen; it leaves the buttons there free.
			bubble("textDilalog", "below", { scaleX: -1, x: -TIP.x - 20 }),
			bubble("textDilalog2", "above"),
			bubble("textDilalog3", "below"),
			picture("mark", "bubble-small", { scale: 0 }),
			node(
				"finger",
				{},
				[],
				[
					node("hand", { anchorX: 0.08, anchorY: 0.94 }, [
						use(Sprite, { sizeMode: "raw", spriteFrame: kitFrame("finger") }),
					]),
				],
			),
		],
	),
);

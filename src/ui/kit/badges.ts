import { RED_DOT, RedDotComponent } from "../../core";
import { Label, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { heading } from "./labels";
import { kitFrame } from "./pictures";
import type { Place } from "./place";

/** Those that light by themselves when a wait is over. */
const TIMED = [RED_DOT.RouletteCount, RED_DOT.WholeShop, RED_DOT.SummonTab, RED_DOT.HeroMine, RED_DOT.MineResearchCnt];

/** The red dot that says how much waits behind a button. */
export function badge(name: string, redId: RED_DOT, place: Place): NodeSource {
	const refreshInterval = Number(TIMED.includes(redId));
	return node(
		name,
		{ ...place },
		[
			use(RedDotComponent, {
				redId,
				refreshInterval,
				redNodes: [at("./dot")],
				countLabel: at("./dot/count", Label),
			}),
		],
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

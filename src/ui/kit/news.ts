/*
 * Builds a full-screen announcement as a tree of nodes: a shade that fades, a stage that scales,
 * and confetti beside the stage, so that it doesn't scale along. The caller's components share the
 * root with the `ViewAnimCtrl`, and its children go between the ribbon and the tip.
 */
import { BlockInputEvents } from "../../engine";
import { type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { ViewAnimCtrl } from "../anim/ViewAnimCtrl";
import { ViewAnimFade } from "../anim/ViewAnimFade";
import { ViewAnimScale } from "../anim/ViewAnimScale";
import { ViewAnimTouchClose } from "../anim/ViewAnimTouchClose";
import { INK } from "./colors";
import { beams, confetti } from "./festive";
import { heading } from "./labels";
import { stretched } from "./pictures";
import { COVER } from "./place";
import { REVEAL_GRID } from "./reveal";

/** Good news over the darkened screen, with room for a `revealGrid` in its "stage". A tap anywhere takes it away. */
export function goodNews(
	name: string,
	title: string,
	components: ComponentSource[],
	children: NodeSource[],
): NodeSource {
	// Ribbon and tip take their places from the height of `REVEAL_GRID`, so a centred `revealGrid`
	// of the default size fits between them: the ribbon, 100 high with its middle 80 above the
	// grid, ends 30 above it.
	return node(
		name,
		COVER,
		[...components, use(ViewAnimCtrl), use(ViewAnimTouchClose), use(BlockInputEvents)],
		[
			stretched("shade", "white", { ...COVER, color: INK, opacity: 228, components: [use(ViewAnimFade)] }),
			node(
				"stage",
				{},
				[use(ViewAnimScale)],
				[
					beams("rays", { scale: 2.6, color: "#FFE27A", opacity: 90 }),
					stretched("ribbon", "ribbon-gold", { width: 520, height: 100, y: REVEAL_GRID.height / 2 + 80 }, [
						heading("title", { lang: title, size: 50, y: 5, box: [380, 66] }),
					]),
					...children,
					heading("tip", { lang: "cards_close_tip", size: 32, y: -REVEAL_GRID.height / 2 - 56 }),
				],
			),
			confetti({ y: REVEAL_GRID.height / 2 }),
		],
	);
}

import { BlockInputEvents, Sprite, Widget } from "../../engine";
import { type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { PopupShade } from "../anim/PopupShade";
import { ViewAnimCtrl } from "../anim/ViewAnimCtrl";
import { ViewAnimScale } from "../anim/ViewAnimScale";
import { LowScreen } from "../LowScreen";
import { INK } from "./colors";
import { confetti } from "./festive";
import { heading } from "./labels";
import { kitFrame, picture, type StretchedOptions, stretched } from "./pictures";
import { COVER } from "./place";

/** What a popup's title and a message take above its panel, with as much below. */
const RIBBON = 150;
/** Down to here a sheet is round. */
const SHEET_EDGE = 40;

export interface PanelOptions extends StretchedOptions {
	/** Language id of the title, which lies in "ribbon/title"; "" when the view writes it; none: no ribbon. */
	title?: string;
	ribbon?: "pink" | "blue" | "gold";
	/** What closes it: a `closeButton` or `closingCross`, which gets its place at the upper right corner. */
	cross?: NodeSource;
}

export interface PopupOptions extends PanelOptions {
	/** Seconds until it pops up: what it tells of may still be seen. */
	after?: number;
	/** Confetti flies when it is there: something was won, found or finished. */
	festive?: boolean;
}

/** The body of a popup: cream on a blue frame, with the title on a ribbon across the upper edge. */
export function panel(name: string, options: PanelOptions, children: NodeSource[] = []): NodeSource {
	const { title, ribbon = "pink", cross, width, height } = options;
	const parts = [...children];
	if (title !== undefined) parts.push(titleRibbon(title, ribbon, options));
	if (cross) parts.push({ ...cross, props: { ...cross.props, x: width / 2 - 26, y: height / 2 - 10 } });
	return stretched(name, "panel", options, parts);
}

function titleRibbon(title: string, color: string, { width, height, cross }: PanelOptions): NodeSource {
	const length = Math.min(width - (cross ? 130 : 60), 560);
	return stretched(
		"ribbon",
		color === "pink" ? "ribbon" : `ribbon-${color}`,
		{ width: length, height: 92, y: height / 2 - 6 },
		[heading("title", { lang: title || undefined, size: 50, y: 5, box: [length - 140, 66] })],
	);
}

/**
 * A whole popup: the dimmed ground that keeps touches from what lies behind, and a panel, named "panel", that pops up and
 * shrinks away. `components` go on the root, beside the popup's `ViewAnimCtrl`.
 */
export function popup(
	name: string,
	{ after = 0, festive, ...options }: PopupOptions,
	components: ComponentSource[],
	children: NodeSource[],
): NodeSource {
	return node(
		name,
		COVER,
		[...components, use(ViewAnimCtrl, { playOnLoadDelay: after }), use(BlockInputEvents)],
		[
			node("shade", COVER, [use(Sprite, { sizeMode: "custom", spriteFrame: kitFrame("shade") }), use(PopupShade)]),
			panel("panel", { ...options, components: [use(LowScreen, { margin: RIBBON }), use(ViewAnimScale)] }, children),
			...(festive ? [confetti({ y: options.height / 2 - 80, delay: after + 0.2 })] : []),
		],
	);
}

/** The ground of a page: cream with a blue upper edge and a pattern of drops. */
export function sheet(name: string, options: StretchedOptions, children: NodeSource[] = []): NodeSource {
	return stretched(name, "sheet", options, [drops(options, SHEET_EDGE), ...children]);
}

/** The pattern of drops on the ground of pages, from so far below their upper edge on. */
export function drops({ width, height }: { width: number; height: number }, top = 0): NodeSource {
	return node("pattern", { width, height: height - top }, [
		use(Sprite, { type: "tiled", sizeMode: "custom", spriteFrame: kitFrame("drops") }),
		use(Widget, { top, bottom: 0, left: 0, right: 0 }),
	]);
}

export interface RowOptions extends StretchedOptions {
	/** "own": the player's own row or the chosen one; "done": locked or finished; "painted": its view says in which colour. */
	look?: "own" | "done" | "painted";
}

/** One line of a list on a panel. */
export function row(name: string, options: RowOptions, children: NodeSource[] = []): NodeSource {
	return stretched(name, options.look ? `row-${options.look}` : "row", options, children);
}

/** A row with an edge that its view paints: the edge is on the node itself, the paper within it is "face". */
export function edgedRow(name: string, options: StretchedOptions, children: NodeSource[] = []): NodeSource {
	const { width, height } = options;
	const face = stretched("face", "row", { width: width - 6, height: height - 6 });
	return stretched(name, "row-edge", options, [face, ...children]);
}

/** Covers what isn't open yet, keeps touches from it, and says what it waits for. `UnlockCtrl.refreshUnlockNodeState` knows it. */
export function lockCover(size: { width: number; height: number }): NodeSource {
	const tag = Math.min(size.width - 60, 440);
	return node(
		"lock",
		size,
		[use(BlockInputEvents)],
		[
			stretched("veil", "panel-plain", { ...size, color: "#5A4880", opacity: 205 }),
			picture("icon", "lock", { y: 34, scale: 1.3 }),
			stretched("tag", "tag", { y: -49, width: tag, height: 52, color: INK }),
			heading("lockTip", { size: 30, y: -48, box: [tag - 40, 44] }),
		],
	);
}

/** A hollow in a panel that holds a list or a grid. */
export function inset(name: string, options: StretchedOptions, children: NodeSource[] = []): NodeSource {
	return stretched(name, "inset", options, children);
}

import { Layout, Mask, type Rect, ScrollView, type Vec2, Widget } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, prefabRef, use } from "../../engine/prefab";
import { ListView } from "../widgets/ListView";
import { MoreBelow } from "../widgets/MoreBelow";
import { type StretchedOptions, stretched } from "./pictures";
import { type Place, placeOf } from "./place";

/** Over so much, a list that goes on below fades into its ground. */
const FADE = 48;

export interface ScrollAreaOptions extends Place {
	width: number;
	/** With a `Widget` among the components, only the height that the gallery shows. */
	height: number;
	direction?: "vertical" | "horizontal";
	components?: ComponentSource[];
	/** The colour of its ground, unless that is a panel, a sheet or a hollow. */
	ground?: string;
	/** What goes on the content, such as a `Layout` that grows with its children. */
	content?: ComponentSource[];
}

/**
 * A window through which fingers scroll what is larger: its `ScrollView` is on the node, its content at "view/content". The
 * content begins at the upper left corner.
 */
export function scrollArea(name: string, options: ScrollAreaOptions, children: NodeSource[] = []): NodeSource {
	const { width, height, direction = "vertical", ground, components = [], content = [] } = options;
	const isVertical = direction === "vertical";
	const anchor = isVertical ? { anchorY: 1, y: height / 2 } : { anchorX: 0, x: -width / 2 };
	return node(
		name,
		{ ...placeOf(options), width, height },
		[use(ScrollView, { content: at("./view/content"), horizontal: !isVertical, vertical: isVertical }), ...components],
		[
			node(
				"view",
				{ width, height },
				[use(Mask), use(Widget, { top: 0, bottom: 0, left: 0, right: 0 })],
				[node("content", { width, height, ...anchor }, content, children)],
			),
			...(isVertical ? [moreBelow(width, height, ground)] : []),
		],
	);
}

/** Stands in the node of a `ScrollView`. */
export function moreBelow(width: number, height: number, ground = ""): NodeSource {
	const edge = { width, height: FADE, y: (FADE - height) / 2, scale: -1, opacity: 0 };
	const components = [use(MoreBelow, { ground }), use(Widget, { bottom: 0, left: 0, right: 0 })];
	return stretched("more", "fade-down", { ...edge, components });
}

/** Above the first line of a board, and below the last. */
export const BOARD_EDGE = 8;

/** A dark board for lines in light colours, which go to "lines/view/content". More than it shows can be scrolled. */
export function lineBoard(name: string, options: StretchedOptions, children: NodeSource[] = []): NodeSource {
	const { width, height } = options;
	return stretched(name, "toast", options, [
		scrollArea(
			"lines",
			{
				width,
				height: height - 2 * BOARD_EDGE,
				components: [use(Widget, { top: BOARD_EDGE, bottom: BOARD_EDGE })],
				content: [use(Layout, { type: "vertical", resize: "container", spacingY: 2 })],
			},
			children,
		),
	]);
}

export interface ListOptions extends Omit<ScrollAreaOptions, "content"> {
	/** Path of the prefab that shows one entry. */
	template: string;
	/** Entries side by side. */
	column?: number;
	spacing?: Vec2;
	/** x: left, y: top, width: right, height: bottom. */
	margin?: Rect;
}

/** A long list; its `ListView` is on the node, and wants an adapter. */
export function list(name: string, options: ListOptions): NodeSource {
	const { template, column = 1, spacing = { x: 0, y: 0 }, margin = { x: 0, y: 0, width: 0, height: 0 } } = options;
	const listView = use(ListView, {
		itemTemplate: prefabRef(template, "Game"),
		scrollView: at("./", ScrollView),
		column,
		spacing,
		margin,
	});
	return scrollArea(name, { ...options, components: [...(options.components ?? []), listView] });
}

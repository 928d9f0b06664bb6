import { BlockInputEvents, Widget } from "../../engine";
import { type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { ViewAnimAppear } from "../anim/ViewAnimAppear";
import { ViewAnimCtrl } from "../anim/ViewAnimCtrl";
import { SafeTop } from "../SafeTop";
import { closeButton } from "./buttons";
import { heading } from "./labels";
import { moneyCounters } from "./moneyCounters";
import { sheet } from "./panels";
import { stretched } from "./pictures";

/** What a page has on an ordinary phone, between the top of the screen and the menu. Long phones give it more. */
const PAGE = { width: 750, height: 1212 };
/** The upper edge of the sheet, from the top of the page. */
const SHEET_TOP = 130;
/** What a page's sheet has on an ordinary phone. */
export const SHEET = { width: PAGE.width, height: PAGE.height - SHEET_TOP };
const RIBBON = { width: 470, height: 92 };

export interface PageOptions {
	/** Language id of the title, which lies in "body/top/ribbon/title". */
	title?: string;
	/** Stands on the edge of the sheet in place of the title, left of the cross: the tabs of a page with several ones. */
	tabs?: NodeSource;
	/** The ground above the sheet: a hue of its own for each page. */
	color?: string;
}

/**
 * A whole page of the menu: coloured ground, the money, a title, the cross "body/top/close", and "body/sheet" with the
 * `children`. The sheet reaches down to the menu and is as high as the phone allows: stretch what lies in it with a `Widget`.
 * Its first 54 pixels lie below the title.
 */
export function menuPage(
	name: string,
	{ title = "", tabs, color = "#5B78E8" }: PageOptions,
	components: ComponentSource[],
	children: NodeSource[],
): NodeSource {
	return node(
		name,
		PAGE,
		[...components, filling(), use(ViewAnimCtrl), use(BlockInputEvents)],
		[
			stretched("ground", "white", { ...PAGE, color, components: [filling()] }),
			stretched("light", "fade-down", {
				width: PAGE.width,
				height: 200,
				color: "#2E2A78",
				opacity: 130,
				components: [use(Widget, { top: 0, left: 0, right: 0 })],
			}),
			node(
				"body",
				PAGE,
				[use(SafeTop), use(ViewAnimAppear)],
				[
					sheet("sheet", { ...SHEET, components: [filling(SHEET_TOP)] }, children),
					node(
						"top",
						{ width: PAGE.width, height: SHEET_TOP },
						[use(Widget, { top: 0, left: 0, right: 0 })],
						[moneyCounters("money"), tabs ?? ribbon(title), closeButton("close", { x: 322, y: -64 })],
					),
				],
			),
		],
	);
}

function ribbon(title: string): NodeSource {
	return stretched("ribbon", "ribbon", { ...RIBBON, y: -64 }, [
		heading("title", { lang: title, size: 48, y: 5, box: [RIBBON.width - 130, 62] }),
	]);
}

/** Keeps a node as large as its parent, below so much at its top. */
export function filling(top = 0, bottom = 0): ComponentSource {
	return use(Widget, { top, bottom, left: 0, right: 0 });
}

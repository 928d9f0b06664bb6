/*
 * Lays out the panel with the stats: a head with title and quest bar, and below it a masked list
 * that scrolls. The list starts without rows; UserPropView creates them at run time and puts them
 * into the node "rows".
 */
import { MENU_HEIGHT, PANEL_HEIGHT } from "../../battle/world/measures";
import { MainPlace } from "../../core";
import { Layout, Mask, ScrollView, Widget } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { ChildActiveWeakGuide, GuideTouch } from "../../guide";
import { questBar } from "../../quests/questBar/questBar";
import { heading, moreBelow, sheet } from "../../ui/kit";
import { UserPropView } from "./UserPropView";

/** Room for the skills that stand on the panel's edge, and for its title. */
const HEAD = 116;

/** What coins can train; fills the lower half of the screen while no page is open. */
export function statPanel(name: string): NodeSource {
	// Both "./list/rows" and "./rows" lead to the same node. It hangs from its top edge and grows
	// downwards with its rows: eight of 92 with gaps of 9 and the padding make 736 + 63 + 20 =
	// 819. What moreBelow gives stands beside "rows", so it is not among the children that
	// UserPropView sorts.
	return sheet(
		name,
		{
			width: 750,
			height: PANEL_HEIGHT,
			components: [
				use(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
				use(UserPropView, { content: at("./list/rows") }),
			],
		},
		[
			node(
				"head",
				{ height: HEAD },
				[use(Widget, { top: 0, left: 0, right: 0 })],
				[
					heading("title", { lang: "stats_title", size: 40, align: "left", x: -350, y: -24 }),
					questBar("quest", { width: 536, x: 89, y: -22, components: [use(GuideTouch, { id: MainPlace.QuestBar })] }),
				],
			),
			node(
				"list",
				{ anchorY: 1 },
				[
					use(Widget, { top: HEAD, bottom: MENU_HEIGHT, left: 0, right: 0, isAboveBar: true }),
					use(Mask),
					use(ScrollView, { content: at("./rows") }),
					use(ChildActiveWeakGuide, { checkNode: at("./rows") }),
				],
				[
					node("rows", { anchorY: 1, width: 750 }, [
						use(Layout, { type: "vertical", spacingY: 9, paddingTop: 4, paddingBottom: 16, resize: "container" }),
					]),
					moreBelow(750, 0),
				],
			),
		],
	);
}

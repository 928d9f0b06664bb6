import { Layout, Mask, ScrollView, Widget } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { heading, sentence, stretched } from "../../ui/kit";
import { MENU_HEIGHT, PANEL_HEIGHT } from "../measures";
import { UserPropView } from "./UserPropView";

/** Room for the skills that stand on the panel's edge, and for its title. */
const HEAD = 116;
const LIST_HEIGHT = PANEL_HEIGHT - MENU_HEIGHT - HEAD;

/** The lower half of the main screen while no page is open: what coins can train. */
export function statPanel(name: string): NodeSource {
	return stretched(
		name,
		"sheet",
		{
			width: 750,
			height: PANEL_HEIGHT,
			components: [use(Widget, { bottom: 0 }), use(UserPropView, { content: at("./list/rows") })],
		},
		[
			heading("title", { lang: "stats_title", size: 40, align: "left", x: -350, y: PANEL_HEIGHT / 2 - 82 }),
			sentence("hint", { lang: "stats_hint", size: 23, align: "right", x: 350, y: PANEL_HEIGHT / 2 - 84 }),
			node(
				"list",
				{ y: MENU_HEIGHT + LIST_HEIGHT / 2 - PANEL_HEIGHT / 2, width: 750, height: LIST_HEIGHT },
				[use(Mask), use(ScrollView, { content: at("./rows") })],
				[
					node("rows", { y: LIST_HEIGHT / 2, anchorY: 1, width: 750 }, [
						use(Layout, { type: "vertical", spacingY: 9, paddingTop: 4, paddingBottom: 16, resize: "container" }),
					]),
				],
			),
		],
	);
}

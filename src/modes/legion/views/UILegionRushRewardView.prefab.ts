/*
 * Lays out the popup for what a won parade brings: rays, the grid of gifts in front of them, and a
 * receive button below. The fields of UILegionRushRewardView are bound by node paths, so a renamed
 * node needs its path changed too.
 */
import { UIPrefabs } from "../../../core";
import { Button, Widget } from "../../../engine";
import { at, node, prefab, use } from "../../../engine/prefab";
import { ViewAnimClickClose } from "../../../ui";
import { beams, button, popup, revealFields, revealGrid, SMALL_REVEAL_GRID } from "../../../ui/kit";
import { UILegionRushRewardView } from "./UILegionRushRewardView";

/**
 * Grows with the grid; the 230 beyond it hold what surrounds it, such as the button.
 */
const HEIGHT = SMALL_REVEAL_GRID.height + 230;

export default prefab(
	"Game",
	UIPrefabs.LegionRushRewardView.url,
	popup(
		"UILegionRushRewardView",
		{ width: SMALL_REVEAL_GRID.width + 60, height: HEIGHT, title: "legion_presents", ribbon: "gold", festive: true },
		[
			use(UILegionRushRewardView, {
				...revealFields("panel/gifts/grid", UIPrefabs.DwarvenKingRewardItem.url),
				panel: at("panel"),
				receiveBtn: at("panel/receive", Button),
			}),
		],
		[
			node(
				"gifts",
				{},
				[use(Widget, { verticalCenter: 36 })],
				[beams("rays", { scale: 1.5 }), revealGrid("grid", { size: SMALL_REVEAL_GRID })],
			),
			button("receive", {
				lang: "dungeon_receive",
				width: 300,
				components: [use(ViewAnimClickClose), use(Widget, { bottom: 36 })],
			}),
		],
	),
);

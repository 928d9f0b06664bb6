import { UIPrefabs } from "../../../core";
import { Button } from "../../../engine";
import { at, prefab, use } from "../../../engine/prefab";
import { ViewAnimClickClose } from "../../../ui";
import { button, popup, REVEAL_GRID, revealFields, revealGrid } from "../../../ui/kit";
import { UILegionRushRewardView } from "./UILegionRushRewardView";

const HEIGHT = REVEAL_GRID.height + 230;

export default prefab(
	"Game",
	UIPrefabs.LegionRushRewardView.url,
	popup(
		"UILegionRushRewardView",
		{ width: REVEAL_GRID.width + 60, height: HEIGHT, title: "legion_presents", ribbon: "gold" },
		[
			use(UILegionRushRewardView, {
				...revealFields("panel/grid", UIPrefabs.DwarvenKingRewardItem.url),
				receiveBtn: at("panel/receive", Button),
			}),
		],
		[
			revealGrid("grid", { y: 30 }),
			button("receive", {
				...{ lang: "dungeon_receive", width: 300, y: 80 - HEIGHT / 2 },
				components: [use(ViewAnimClickClose)],
			}),
		],
	),
);

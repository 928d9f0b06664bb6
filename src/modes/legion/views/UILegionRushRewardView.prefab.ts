import { UIPrefabs } from "../../../core";
import { Button } from "../../../engine";
import { at, prefab, use } from "../../../engine/prefab";
import { ViewAnimClickClose } from "../../../ui";
import { beams, button, popup, revealFields, revealGrid, SMALL_REVEAL_GRID } from "../../../ui/kit";
import { UILegionRushRewardView } from "./UILegionRushRewardView";

const HEIGHT = SMALL_REVEAL_GRID.height + 230;

export default prefab(
	"Game",
	UIPrefabs.LegionRushRewardView.url,
	popup(
		"UILegionRushRewardView",
		{ width: SMALL_REVEAL_GRID.width + 60, height: HEIGHT, title: "legion_presents", ribbon: "gold", festive: true },
		[
			use(UILegionRushRewardView, {
				...revealFields("panel/grid", UIPrefabs.DwarvenKingRewardItem.url),
				receiveBtn: at("panel/receive", Button),
			}),
		],
		[
			beams("rays", { y: 24, scale: 1.5 }),
			revealGrid("grid", { y: 24, size: SMALL_REVEAL_GRID }),
			button("receive", {
				...{ lang: "dungeon_receive", width: 300, y: 80 - HEIGHT / 2 },
				components: [use(ViewAnimClickClose)],
			}),
		],
	),
);

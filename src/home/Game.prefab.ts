import { battleWorldNode } from "../battle/world/battleWorldNode";
import { UIPrefabs } from "../core";
import { Widget } from "../engine";
import { at, type ComponentSource, node, prefab, use } from "../engine/prefab";
import { battleTitles } from "../modes/titles/titleBars";
import { assetFlights } from "../ui/kit";
import { hud } from "./hud/hud";
import { MENU_HEIGHT } from "./measures";
import { bottomMenu } from "./menu/bottomMenu";
import { MenuPage } from "./menu/MenuPage";
import { skillBar } from "./skillBar/skillBar";
import { statPanel } from "./stats/statPanel";

function asLargeAsTheScreen(): ComponentSource {
	return use(Widget, { top: 0, bottom: 0, left: 0, right: 0 });
}

/** The main screen, from back to front. */
export default prefab(
	"Game",
	UIPrefabs.Game.url,
	node(
		"Game",
		{},
		[asLargeAsTheScreen()],
		[
			battleWorldNode(),
			statPanel("stats"),
			node("title", { width: 460, height: 90 }, [use(Widget, { top: 92 })], [battleTitles("bars")]),
			skillBar("skillBar"),
			hud("hud"),
			node("pages", {}, [
				use(Widget, { top: 0, bottom: MENU_HEIGHT, left: 0, right: 0 }),
				use(MenuPage, { userPropView: at("stats") }),
			]),
			bottomMenu("menu", "pages"),
			assetFlights("flights"),
			...[0, 1, 2].map((priority) => node(`priority${priority}`, {}, [asLargeAsTheScreen()])),
		],
	),
);

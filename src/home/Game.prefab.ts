import { BattleView, LowerHalf } from "../battle";
import { battleWorldNode } from "../battle/world/battleWorldNode";
import { MENU_HEIGHT } from "../battle/world/measures";
import { nameOfLayer, UIPrefabs, ViewLayer } from "../core";
import { Widget } from "../engine";
import { at, type ComponentSource, type NodeSource, node, prefab, use } from "../engine/prefab";
import { BossWeakGuide } from "../guide";
import { battleTitles } from "../modes/titles/titleBars";
import { assetFlights } from "../ui/kit";
import { battleChest } from "./chest/battleChestNode";
import { hud } from "./hud/hud";
import { MakesWay } from "./hud/MakesWay";
import { bottomMenu } from "./menu/bottomMenu";
import { MenuPage } from "./menu/MenuPage";
import { playerCard } from "./player/playerCard";
import { doubleSpeed } from "./rewards/doubleSpeed";
import { skillBar } from "./skillBar/skillBar";
import { statPanel } from "./stats/statPanel";
import { unlockNews } from "./unlocks/unlockNews";
import { ViewsAhead } from "./ViewsAhead";

function asLargeAsTheScreen(): ComponentSource {
	return use(Widget, { top: 0, bottom: 0, left: 0, right: 0 });
}

/** Holds the views that are opened on it. */
function viewLayer(layer: ViewLayer): NodeSource {
	return node(nameOfLayer(layer), {}, [asLargeAsTheScreen()]);
}

/** The main screen, from back to front. */
export default prefab(
	"Game",
	UIPrefabs.Game.url,
	node(
		"Game",
		{},
		[
			asLargeAsTheScreen(),
			use(ViewsAhead),
			use(BattleView, {
				normalNodes: ["hud/top/left", "hud/top/settings", "hud/top/right", "sky"].map((part) => at(part)),
			}),
		],
		[
			battleWorldNode(),
			// Where the sky is low, the chest flies behind the level's name.
			battleChest("sky"),
			node(
				"lower",
				{},
				[use(LowerHalf)],
				[
					statPanel("stats"),
					node(
						"edge",
						{ height: 84 },
						[use(Widget, { top: -40, left: 0, right: 0 })],
						[doubleSpeed("speed", { x: -322 }), skillBar("skills")],
					),
				],
			),
			hud("hud"),
			// Where the sky is low, what Wick says about the boss hangs down among the buttons.
			node(
				"title",
				{ width: 460, height: 90 },
				[use(Widget, { top: 92, isBelowNotch: true }), use(MakesWay)],
				[battleTitles("bars", { bossButton: [use(BossWeakGuide)] })],
			),
			// Over the title and the buttons: its bubble hangs down among them.
			node(
				"leader",
				{ height: 160 },
				[use(Widget, { top: 0, left: 0, right: 0, isBelowNotch: true })],
				[playerCard("player", { x: -321, y: 24 })],
			),
			// What belongs to the fight: its banners, and the coins that it pays. Pages cover it.
			viewLayer(ViewLayer.Banners),
			viewLayer(ViewLayer.Coins),
			node("pages", {}, [
				use(Widget, { top: 0, bottom: MENU_HEIGHT, left: 0, right: 0, isAboveBar: true }),
				use(MenuPage, { userPropView: at("lower/stats") }),
			]),
			bottomMenu("menu", "pages"),
			assetFlights("flights"),
			unlockNews("news", at("")),
			viewLayer(ViewLayer.Views),
		],
	),
);

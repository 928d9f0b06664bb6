/*
 * Lays out the popup for a reached plunder level: a header with star and bonus, the grid of
 * rewards and the button that closes it. UIRobLevelUpView changes the panel's height at run time,
 * so the header is pinned to the top and the button to the bottom.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, RichText, Widget } from "../../engine";
import { at, type NodeSource, node, prefab, prefabRef, use } from "../../engine/prefab";
import {
	button,
	gamePicture,
	heading,
	INK,
	picture,
	popup,
	REVEAL_GRID,
	revealFields,
	revealGrid,
	stretched,
} from "../../ui/kit";
import { UIRobLevelUpView } from "./UIRobLevelUpView";

const WIDTH = 700;
/**
 * Shrinks the reward grid. The grid is also set lower by a quarter of the height it loses: one 600
 * high would lose 84 and move down by 21, from -72 to -93.
 */
const GRID = 0.86;

/** The panel's height follows what the level brings, so everything in it holds on to an edge. */
const header: NodeSource = node(
	"header",
	{ width: WIDTH, height: 300 },
	[use(Widget, { top: 0 })],
	[
		picture("rays", "rays", { y: 14, scale: 1.1, color: "#FFC62E", opacity: 150 }),
		gamePicture("star", "UI/Images/Rob/level-star", { y: 16 }),
		heading("level", { y: 12, size: 50 }),
		stretched("ribbon", "ribbon-gold", { y: 144, width: 480, height: 92 }, [
			heading("title", { lang: "rob_level_up", size: 50, y: 5, box: [340, 66] }),
		]),
		stretched("bonus", "tag", { y: -114, width: 480, height: 48, color: "#8A5BE8" }, [
			node("text", { y: 1 }, [use(RichText, { fontSize: 27, outline: INK, align: "center" })]),
		]),
	],
);

/**
 * Kept apart so that a Widget can be added to the components the kit gives it; the spread below
 * needs that list to exist.
 */
const ok = button("close", { lang: "common_prompt_ok", width: 280 });

export default prefab(
	"Game",
	UIPrefabs.UIRobLevelUpView.url,
	popup(
		"UIRobLevelUpView",
		{ width: WIDTH, height: 1020, festive: true },
		[
			use(UIRobLevelUpView, {
				...revealFields("panel/rewards"),
				panel: at("panel"),
				closeBtn: at("panel/close", Button),
				normalRewardItemPrafab: prefabRef("UI/UIPrefabs/Rob/UIRobLevelUpRewardItem"),
				lvLabel: at("panel/header/level", Label),
				lvAddLabel: at("panel/header/bonus/text", RichText),
				skinNode: at("panel/header/rays"),
			}),
		],
		[
			header,
			revealGrid("rewards", { y: -72 - (REVEAL_GRID.height * (1 - GRID)) / 4, scale: GRID }),
			{ ...ok, components: [...ok.components!, use(Widget, { bottom: 34 })] },
		],
	),
);

/*
 * Lays out the hero list popup and ties its nodes to the fields of UIHeroListView. The upper half
 * shows the chosen hero: his stage on the left, and his name, level and buttons on the right.
 * Below them come his level gifts and skill, then the scrolling grid, which is empty here because
 * the view fills it with cards. Larger parts are built first as constants and then placed in the
 * popup, where the view finds them by path.
 */
import { UIPrefabs } from "../../core";
import { Button, HoldButton, Label, Layout, ProgressBar, Skeleton, Sprite, ToggleGroup } from "../../engine";
import { at, frame, type NodeSource, node, prefab, prefabRef, use } from "../../engine/prefab";
import { UIGradeLabel } from "../../ui";
import {
	type ButtonOptions,
	bar,
	button,
	closeButton,
	counter,
	heading,
	icon,
	picture,
	popup,
	scrollArea,
	sentence,
	stretched,
} from "../../ui/kit";
import { dailyVideoButton } from "../kit/dailyVideoButton";
import { breakStar, figure, gradeLetter, levelProps, skillInfo } from "../kit/heroParts";
import { UIHeroLevelProps } from "./UIHeroLevelProps";
import { UIHeroListView } from "./UIHeroListView";
import { UIHeroSkillInfo } from "./UIHeroSkillInfo";

const PANEL = { width: 726, height: 1236 };
/**
 * The panel's origin is its middle, so its upper edge is at 618 and heights are written as a
 * distance from there: TOP - 270 is 348.
 */
const TOP = PANEL.height / 2;
/** Of four cards side by side; what stands above them keeps to their edges. */
const ROW = 660;
/**
 * Its left edge is at -172 - 158 = -330, which is half of ROW, so it lines up with the cards
 * below.
 */
const STAGE = { x: -172, y: TOP - 270, width: 316, height: 300 };
/**
 * The column right of the stage: it runs from 2 to 330, so it ends with ROW and leaves 16 free
 * beside the stage, which ends at -14.
 */
const INFO = { x: 166, width: 328 };
/**
 * Leaves 18 on either side of the panel. Further down its y comes to 36 - 618 + 286 = -296, so the
 * list ends 36 above the panel's lower edge and begins at -10, below the skill.
 */
const LIST = { width: PANEL.width - 36, height: 572 };

/** A button whose text stands above what it costs. */
function priced(name: string, options: ButtonOptions, price: NodeSource[]): NodeSource {
	// Place and width come from INFO unless the options name their own, so callers need to give
	// little more than y and a text.
	const source = button(name, { ...INFO, ...options });
	// Relies on the label being the first child that the kit's button returns. It is copied with a
	// new height and place, not changed, and whatever else the button holds stays between it and
	// the price.
	const [label, ...others] = source.children!;
	return {
		...source,
		children: [
			{ ...label, props: { ...label.props, y: 20, height: 40 } },
			...others,
			node("price", { y: -20 }, [], price),
		],
	};
}

/** The chosen hero in a window, with his grade and how often he has broken through. */
const stage = stretched("stage", "cell-blue", STAGE, [
	picture("glow", "glow", { y: -10, scale: 1.4 }),
	picture("shadow", "shadow", { y: -104, scale: 1.25 }),
	figure("figure", { y: -100, scale: 1.25 }),
	gradeLetter("grade", 56, { x: 44 - STAGE.width / 2, y: STAGE.height / 2 - 42 }),
	breakStar("breaks", { x: STAGE.width / 2 - 40, y: STAGE.height / 2 - 42 }),
	picture("leader", "done", { x: STAGE.width / 2 - 40, y: 42 - STAGE.height / 2, scale: 1.3 }),
]);

/**
 * The plate under the level covers -164 to -58 and the bar -74 to 164, so they overlap by 16. The
 * plate comes after the bar to lie over its end, and the level's text comes last to stay readable.
 * Both texts are called "text"; their paths differ by "exp".
 */
const level = node(
	"level",
	{ ...INFO, y: TOP - 186 },
	[],
	[
		bar("exp", { x: 45, width: 238, color: "purple", trough: "light" }, [heading("text", { size: 21, y: 1 })]),
		node("ground", { x: -111, width: 106, height: 42 }, [
			use(Sprite, {
				type: "sliced",
				sizeMode: "custom",
				spriteFrame: frame("UI/Images/Icon/Icon/level-bg", "Game"),
			}),
		]),
		heading("text", { x: -111, size: 25, box: [92, 34] }),
	],
);

/**
 * Built in a function of its own because a component has to be added to what priced returns, and
 * the copy leaves the source as it was.
 */
const enhance = (() => {
	const source = priced("enhance", { y: TOP - 268, lang: "hero_raise" }, [
		icon("icon", "item_shard", { x: -44, size: 38 }),
		heading("count", { x: 24, size: 28, box: [110, 36] }),
	]);
	// The view listens for this component's hold events and asks for it by type to stop a hold, so
	// the button can't do without it.
	return { ...source, components: [...source.components!, use(HoldButton)] };
})();

/**
 * Each path below must match the names of the nodes that follow, so a renamed node needs its path
 * changed too. The part "price" in two of them comes from the node that priced adds. Enhance,
 * break, get and buy all stand at TOP - 268: the view switches them on and off by what the chosen
 * hero allows.
 */
export default prefab(
	"Game",
	UIPrefabs.HeroListView.url,
	popup(
		"UIHeroListView",
		{ ...PANEL, title: "hero_list_title", cross: closeButton("close") },
		[
			use(UIHeroListView, {
				prefab: prefabRef("UI/UIPrefabs/HeroView/UIHeroListItem"),
				spAnim: at("panel/stage/figure", Skeleton),
				gradeSprite: at("panel/stage/grade", UIGradeLabel),
				nameLabel: at("panel/name", Label),
				levelLabel: at("panel/level/text", Label),
				levelExpText: at("panel/level/exp/text", Label),
				levelExpProgress: at("panel/level/exp", ProgressBar),
				levelInfoNode: at("panel/level"),
				unownedNode: at("panel/unowned"),
				skillInfo: at("panel/skill", UIHeroSkillInfo),
				levelProps: at("panel/gifts", UIHeroLevelProps),
				heroListContent: at("panel/heroes/view/content", Layout),
				btnClose: at("panel/close", Button),
				btnEquip: at("panel/equip", Button),
				btnEnhance: at("panel/enhance", Button),
				btnGet: at("panel/get", Button),
				btnBuy: at("panel/buy", Button),
				btnExpAd: at("panel/video", Button),
				btnBreak: at("panel/break", Button),
				levelBuyPrice: at("panel/buy/price/count", Label),
				expCnt: at("panel/enhance/price/count", Label),
				expNumLabel: at("panel/shards/amount", Label),
				breakExpNumLabel: at("panel/spores/amount", Label),
				equipedNode: at("panel/stage/leader"),
				breakNode: at("panel/stage/breaks"),
				breakLevel: at("panel/stage/breaks/count", Label),
				breakLevelBg: at("panel/level/ground", Sprite),
			}),
		],
		[
			counter("shards", "item_shard", { x: -246, y: TOP - 86 }),
			counter("spores", "item_spore", { x: -76, y: TOP - 86 }),
			dailyVideoButton("video", {
				x: 236,
				y: TOP - 86,
				width: 176,
				reward: "item_shard",
				tagAt: { x: -124, y: 2 }, // the name is below
			}),
			stage,
			sentence("name", { x: INFO.x, y: TOP - 140, size: 38, box: [INFO.width, 46] }),
			level,
			sentence("unowned", { x: INFO.x, y: TOP - 188, size: 27, lang: "hero_unowned", box: [INFO.width, 40] }),
			enhance,
			button("break", { ...INFO, y: TOP - 268, color: "purple", lang: "hero_break" }),
			button("get", { ...INFO, y: TOP - 268, color: "yellow", lang: "hero_get" }),
			priced("buy", { y: TOP - 268, lang: "hero_buy" }, [
				icon("icon", "item_diamond", { x: -54, size: 38 }),
				heading("count", { x: 22, size: 28, box: [120, 36] }),
			]),
			button("equip", { ...INFO, y: TOP - 370, color: "blue" }),
			levelProps("gifts", { y: TOP - 460 }),
			skillInfo("skill", { y: TOP - 568, width: ROW }),
			scrollArea("heroes", {
				...LIST,
				y: 36 - TOP + LIST.height / 2,
				content: [
					use(ToggleGroup),
					use(Layout, {
						type: "grid",
						resize: "container",
						spacingX: 12,
						spacingY: 24,
						paddingTop: 30,
						paddingBottom: 16,
						align: "center",
					}),
				],
			}),
		],
	),
);

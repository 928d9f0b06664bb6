/*
 * Builds the popup in which a squad is put together, and the two prefabs that fill its lists: a
 * place in the squad and a hero's card. The scripts get their nodes by path, so the names given
 * here are a contract with the at() calls, and a renamed node needs its path changed too. Places
 * come from a pool on the squad's box, while the card prefab is handed to the view itself.
 */
import { UIPrefabs } from "../../../core";
import { Button, Label, Layout, ScrollView, Skeleton, Sprite } from "../../../engine";
import { at, type NodeSource, node, prefab, prefabRef, use } from "../../../engine/prefab";
import { UIPool } from "../../../ui";
import { heroCard } from "../../../ui/heroes/heroCard";
import {
	button,
	CARD,
	closeButton,
	gamePicture,
	heading,
	INK,
	icon,
	inset,
	picture,
	popup,
	scrollArea,
	sentence,
	stretched,
} from "../../../ui/kit";
import { UIAddedHeroListItem } from "./UIAddedHeroListItem";
import { UILegionAddHeroView } from "./UILegionAddHeroView";
import { UILegionSelectProgressItem } from "./UILegionSelectProgressItem";

/**
 * Each of these paths is used twice, to register a prefab and to refer to it, so the constants
 * keep both sides equal.
 */
const PLACE = "UI/UIPrefabs/LegionRush/UIAddedHeroListItem";
const HERO = "UI/UIPrefabs/LegionRush/UILegionHeroItem";

/**
 * Squad, sizes and button are placed from half of this height, so they keep their distance from
 * the popup's edges when it changes. The hero list has a fixed place and must be fitted by hand.
 */
const HEIGHT = 1110;
const WIDTH = 664;
/** Captain and members. */
const SQUAD = 9;
/**
 * From the middle of one size to the next. Nine sizes have eight gaps, so the road behind them is
 * 8 × 68 = 544 wide.
 */
const STEP = 68;
/**
 * The line below the list is derived from these: −118 − 588 / 2 = −412. The button's middle is at
 * 78 − 1110 / 2 = −477, so a taller list would soon run into it.
 */
const HEROES = { y: -118, width: 680, height: 588 };

/**
 * With a WIDTH of 664 a place is about 148 wide. Figure and sign share the middle, and
 * UIAddedHeroListItem shows one or the other.
 */
const place = node(
	"UIAddedHeroListItem",
	{ width: WIDTH / 4.5, height: 190 }, // half of the fifth place shows that there are more
	[
		use(UIAddedHeroListItem, {
			iconBg: at("ground"),
			sp: at("figure", Skeleton),
			emptyNode: at("empty"),
			captainNode: at("captain"),
		}),
	],
	[
		gamePicture("ground", "UI/Images/LegionRush/place", { y: -66 }),
		gamePicture("top", "UI/Images/LegionRush/place-top", { y: -66 }),
		node("figure", { y: -68, scale: 0.82 }, [use(Skeleton)]),
		node("empty", { y: -34 }, [], [picture("plus", "plus", { scale: 1.3 })]),
		stretched("captain", "tag", { y: 80, width: 112, height: 32, color: "#F0524A" }, [
			heading("text", { lang: "legion_captain", size: 21, box: [100, 26] }),
		]),
	],
);

/** A size of the squad, and what it does for the ring. */
function size(index: number): NodeSource {
	// Centres the row on 0: index 0 is at (0 − 4) × 68 = −272, index 4 at 0 and index 8 at 272.
	// Names count from 1, as do the paths in itemNodes. The orange light and the bonus badge start
	// hidden, so a size looks plain until a script turns them on.
	return node(
		`size${index + 1}`,
		{ x: (index - (SQUAD - 1) / 2) * STEP },
		[],
		[
			stretched("rim", "tag", { width: 42, height: 42, color: INK }),
			stretched("dot", "tag", { width: 34, height: 34, color: "#B48A5E" }),
			node(
				"fx-orange",
				{ active: false },
				[],
				[
					picture("light", "glow", { scale: 0.3, color: "#FFB52E" }),
					stretched("dot", "tag", { width: 34, height: 34, color: "#FF9A2E" }),
				],
			),
			node(
				"lvNode",
				{ y: 52, width: 56, height: 56, active: false },
				[],
				[
					node("quality", { width: 54, height: 54 }, [use(Sprite, { type: "sliced", sizeMode: "custom" })]),
					heading("addLv", { size: 28, y: 1 }),
					icon("ring", "ring_matchring", { x: 26, y: 20, size: 38 }),
				],
			),
		],
	);
}

/**
 * The popup refers to the two small prefabs by path, and all three are registered in the same
 * bundle. Children are drawn in their order, which is why the road comes before the sizes that lie
 * on it.
 */
export default [
	prefab("Game", PLACE, place),
	prefab(
		"Game",
		HERO,
		heroCard(
			"UILegionHeroItem",
			[
				stretched("ring", "ring", { width: CARD.width + 8, height: CARD.height + 8, color: "#7BE25A" }),
				picture("tick", "done", { x: CARD.width / 2 - 24, y: -40 }),
			],
			"hero_leads",
		),
	),
	prefab(
		"Game",
		UIPrefabs.LegionAddHeroView.url,
		popup(
			"UILegionAddHeroView",
			{ width: 720, height: HEIGHT, title: "legion_squad", cross: closeButton("close") },
			[
				use(UILegionAddHeroView, {
					prefab: prefabRef(HERO),
					addedHeroScrollView: at("panel/squad/places", ScrollView),
					addedHeroListContent: at("panel/squad/places/view/content", Layout),
					addHeroListPool: at("panel/squad", UIPool),
					heroListContent: at("panel/heroes/view/content", Layout),
					enterBtn: at("panel/enter", Button),
					closeBtn: at("panel/close", Button),
					selectProgressItem: at("panel/sizes", UILegionSelectProgressItem),
				}),
			],
			[
				inset(
					"squad",
					{ y: HEIGHT / 2 - 158, width: 680, height: 200, components: [use(UIPool, { prefab: prefabRef(PLACE) })] },
					[
						scrollArea("places", {
							width: WIDTH,
							height: 196,
							direction: "horizontal",
							content: [use(Layout, { type: "horizontal", resize: "container" })],
						}),
					],
				),
				node(
					"sizes",
					{ y: HEIGHT / 2 - 352 },
					[
						use(UILegionSelectProgressItem, {
							progressLabel: at("./count", Label),
							itemNodes: Array.from({ length: SQUAD }, (_, index) => at(`./size${index + 1}`)),
						}),
					],
					[
						stretched("road", "bar-light", { x: 0, width: (SQUAD - 1) * STEP, height: 26 }),
						...Array.from({ length: SQUAD }, (_, index) => size(index)),
						sentence("count", { x: -300, y: 52, size: 30 }),
					],
				),
				scrollArea("heroes", {
					...HEROES,
					content: [
						use(Layout, {
							type: "grid",
							resize: "container",
							spacingX: 10,
							spacingY: 30,
							align: "center",
							paddingTop: 34,
							paddingBottom: 20,
						}),
					],
				}),
				stretched("line", "line", { y: HEROES.y - HEROES.height / 2, width: WIDTH, height: 5 }),
				button("enter", { y: 78 - HEIGHT / 2, width: 320, lang: "legion_set_off" }),
			],
		),
	),
];

/*
 * Lays out the details of one building as a panel at the bottom of the screen: a description, two
 * rows of figures, a box for the worker and a button that raises the level. The root fills the
 * screen and carries the view component, while the panel inside it carries what places and moves
 * it. The view finds its parts by paths of node names, so the names used in measure and in the
 * hero box are part of those paths.
 */
import { Direction, UIPrefabs } from "../../core";
import { BlockInputEvents, Button, HoldButton, Label, Sprite, Widget } from "../../engine";
import { at, frame, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { Shake, UIIcon, ViewAnimCtrl, ViewAnimWidget } from "../../ui";
import {
	button,
	closeButton,
	filling,
	heading,
	inset,
	kitFrame,
	panel,
	picture,
	sentence,
	stretched,
} from "../../ui/kit";
import { homeFields, homeTag } from "./homeTag";
import { iconPlace } from "./iconPlace";
import { UIRobBuildDetailView } from "./UIRobBuildDetailView";

const WIDTH = 734;
const HEIGHT = 548;
/**
 * Half the height, as places count from the middle: `TOP - 152` is 152 below the upper edge and
 * `96 - TOP` is 96 above the lower one.
 */
const TOP = HEIGHT / 2;
/**
 * Centred at -128, a row reaches from -334 to 78, which leaves 22 free before the hero box begins
 * at 100.
 */
const ROW = 412;

/** What a cycle brings, or how much fits in. */
function measure(name: string, y: number, words: NodeSource): NodeSource {
	// The words are handed in because the two rows differ there: the view writes those of
	// "output", while those of "storage" are a fixed text. Coin and amount come after the tag in
	// the list, so they are drawn on top of it.
	return stretched(name, "row", { x: -128, y, width: ROW, height: 74 }, [
		words,
		stretched("tag", "pill", { x: 108, y: 2, width: 184, height: 46 }),
		iconPlace("coin", 50, { x: 32, y: 3 }),
		heading("amount", { x: 124, y: 3, size: 29, box: [126, 40] }),
	]);
}

/**
 * The whole place is one button, whatever it shows. Its children lie over each other in this
 * order: the plus of an empty place, the worker who covers it, the arrow for the output and the
 * lock above them all. The arrow's sprite takes the raw size of its frame, because the view is
 * given two frames for it.
 */
const hero = inset("hero", { x: 220, y: TOP - 240, width: 240, height: 270 }, [
	sentence("wanted", { lang: "rob_good_hero", x: 0, y: 84, size: 22, box: [210, 28] }),
	heading("level", { y: 55, size: 28, color: "#FFE45C" }),
	node(
		"place",
		{ y: -26, width: 116, height: 116 },
		[use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("cell-empty") }), use(Button)],
		[
			picture("plus", "plus", { scale: 1.3 }),
			node(
				"worker",
				{},
				[],
				[
					stretched("ground", "cell-gold", { width: 116, height: 116 }),
					iconPlace("icon", 102, { y: 2 }),
					iconPlace("home", 34, { x: -40, y: 40 }),
					heading("name", { y: -76, size: 24, box: [220, 32] }),
				],
			),
			node("output", { x: 50, y: -40, scale: 0.75 }, [
				use(Sprite, { sizeMode: "raw", spriteFrame: kitFrame("arrow-up") }),
			]),
			stretched("locked", "white", { width: 108, height: 108, color: "#6B5A86", opacity: 150 }, [
				picture("lock", "lock"),
			]),
		],
	),
]);

/**
 * BlockInputEvents stops touches on the panel from reaching what lies behind it. The raise button
 * keeps the kit's own components and gets Shake and HoldButton added; listing `components` without
 * the spread would drop the kit's. Its children are replaced altogether, so "label", "coin" and
 * "price" are the ones that the paths above find. The sentence "full" sits at the same height as
 * this button, so the two would overlap if both were shown.
 */
export default prefab(
	"Game",
	UIPrefabs.UIRobBuildDetailView.url,
	node(
		"UIRobBuildDetailView",
		{ width: 750, height: 1334 },
		[
			filling(),
			use(UIRobBuildDetailView, {
				titleLabel: at("panel/ribbon/title", Label),
				...homeFields("panel/home"),
				buildDescLabel: at("panel/about", Label),
				perSpeedDesc: at("panel/output/words", Label),
				perSpeedLabel: at("panel/output/amount", Label),
				coinIcon1: at("panel/output/coin", UIIcon),
				maxStorageLabel: at("panel/storage/amount", Label),
				coinIcon2: at("panel/storage/coin", UIIcon),
				heroSuoNode: at("panel/hero/place/locked"),
				heroNode: at("panel/hero/place/worker"),
				heroLvLabel: at("panel/hero/level", Label),
				heroNameLabel: at("panel/hero/place/worker/name", Label),
				heroTypeIcon: at("panel/hero/place/worker/home", UIIcon),
				heroIcon: at("panel/hero/place/worker/icon", UIIcon),
				heroBuff: at("panel/hero/place/output", Sprite),
				heroBuffFrames: [kitFrame("arrow-up"), frame("UI/Images/Land/less", "Game")],
				addHeroBtn: at("panel/hero/place", Button),
				lvUpBtn: at("panel/raise", Button),
				lvUpWord: at("panel/raise/label", Label),
				lvUpPriceIcon: at("panel/raise/coin", UIIcon),
				lvUpPriceLabel: at("panel/raise/price", Label),
				maxLvDescLabel: at("panel/full", Label),
				closeBtn: at("panel/close", Button),
			}),
			use(ViewAnimCtrl, { logicInDuration: 0.25, logicOutDuration: 0.15 }),
		],
		[
			panel(
				"panel",
				{
					cross: closeButton("close"),
					width: WIDTH,
					height: HEIGHT,
					title: "",
					ribbon: "blue",
					components: [
						use(Widget, { bottom: 8, isAboveBar: true }),
						use(BlockInputEvents),
						use(ViewAnimWidget, { dir: Direction.BOTTOM }),
					],
				},
				[
					sentence("about", { x: -128, y: TOP - 152, size: 24, wrap: 410 }),
					measure("output", TOP - 256, sentence("words", { x: -190, y: 3, size: 25, align: "left", box: [196, 36] })),
					measure(
						"storage",
						TOP - 338,
						sentence("words", { lang: "rob_storage", x: -190, y: 3, size: 25, align: "left", box: [196, 36] }),
					),
					hero,
					homeTag("home", { x: 220, y: TOP - 108 }),
					{
						...button("raise", { width: 430, y: 96 - TOP }),
						components: [...button("raise").components!, use(Shake), use(HoldButton)],
						children: [
							heading("label", { x: -88, y: 4, size: 38, box: [200, 60] }),
							iconPlace("coin", 58, { x: 58, y: 4 }),
							heading("price", { x: 140, y: 4, size: 36, box: [116, 50] }),
						],
					},
					sentence("full", { lang: "rob_full_level", y: 96 - TOP, size: 30, box: [560, 60] }),
				],
			),
		],
	),
);

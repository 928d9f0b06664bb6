/*
 * Lays out the whole alchemy screen: the kitchen above, the shelf below it, and over them the free
 * drops, the coin counter, the title and the closing cross. Each part carries the component that
 * runs it, and that component gets its nodes by path; a path with ./ starts at the part's own
 * node, one without it at the root of the prefab. Names of nodes are therefore part of the wiring,
 * and a renamed child needs its path changed too. The helpers at the end adapt ready-made buttons
 * by copying them.
 */
import { ASSET_TYPE, ButtonAudio, UIPrefabs } from "../../core";
import { BlockInputEvents, Button, Label, ProgressBar, RichText, Widget } from "../../engine";
import { at, type NodeSource, node, prefab, prefabRef, use } from "../../engine/prefab";
import { UIHeroSkillInfo } from "../../heroes";
import { skillInfo } from "../../heroes/kit/heroParts";
import { AddCoinLabel, ListView, RevolveList, SafeTop, ViewAnimClickClose, ViewAnimCtrl, ViewAnimFade } from "../../ui";
import {
	assetCounter,
	bar,
	button,
	closeButton,
	filling,
	gamePicture,
	heading,
	INK,
	icon,
	iconButton,
	list,
	pageArrow,
	picture,
	sentence,
	sheet,
	stretched,
	videoButton,
} from "../../ui/kit";
import { AlchemyMoneyInfo } from "./AlchemyMoneyInfo";
import { BelowWall } from "./BelowWall";
import { UIAlchemyShop } from "./UIAlchemyShop";
import { UIAlchemySlime } from "./UIAlchemySlime";
import { UIAlchemyView } from "./UIAlchemyView";

/**
 * The size for which all positions are worked out. With 880 for the kitchen, the shelf has 1334 −
 * 880 = 454 left.
 */
const SCREEN = { width: 750, height: 1334 };
/** What the kitchen takes, from the top of the screen; the shelf gets the rest. */
const KITCHEN = 880;
/** Where the front hero stands, from the middle of the kitchen. */
const RUG = -34;

/** Free drops that come with every morning. */
const today = stretched(
	"today",
	"button-yellow",
	{
		width: 212,
		height: 84,
		components: [use(Button), use(ButtonAudio), use(Widget, { top: 86, left: 11 })],
	},
	[
		icon("icon", "item_tincture", { x: -70, y: 6, size: 60 }),
		heading("word", { lang: "alchemy_free", x: 30, y: 18, size: 22, box: [136, 28] }),
		heading("amount", { x: 28, y: -12, size: 30, align: "right" }),
		heading("most", { x: 30, y: -14, size: 21, align: "left" }),
		picture("dot", "badge", { x: 104, y: 40 }),
	],
);

/** While a hero takes shape: how long it still takes, and a video that shortens it. */
const making = node(
	"making",
	{ y: 66 - KITCHEN / 2 },
	[],
	[
		stretched("ground", "button-purple", { x: -118, width: 470, height: 92 }),
		node("who", { x: -118, y: 20 }, [use(RichText, { fontSize: 25, outline: INK, align: "center" })]),
		heading("time", { x: -118, y: -16, size: 36 }),
		lifted(videoButton("faster", { lang: "alchemy_faster", x: 240, width: 226 })),
		heading("left", { x: 262, y: -20, size: 24 }),
	],
);

/**
 * The children given here replace those of the plain button, so the word needs its own label to
 * leave room for duration and price. At x 122 and 440 wide it reaches from −98 to 342, which
 * leaves a gap of 28 beside the recipes button, whose right edge is at −126.
 */
const brew: NodeSource = {
	...button("brew", { width: 440, x: 122, y: 66 - KITCHEN / 2 }),
	children: [
		heading("label", { lang: "alchemy_make", x: -68, y: 19, size: 38, box: [260, 46] }),
		heading("duration", { x: -68, y: -19, size: 22, box: [260, 28] }),
		icon("coin", "item_tincture", { x: 108, y: 4, size: 60 }),
		heading("price", { x: 166, y: 4, size: 38 }),
	],
};

/**
 * Kept apart because look needs the button's own children as well: it spreads them and adds the
 * dot, where a plain children entry would have dropped the label.
 */
const lid = button("look", { lang: "alchemy_confirm", color: "yellow", width: 380, y: 66 - KITCHEN / 2 });
/** Is there only while a finished brew waits. */
const look: NodeSource = { ...lid, children: [...lid.children!, picture("dot", "badge", { x: 180, y: 36 })] };

/**
 * Positions count from the middle of the kitchen, so y = 66 − 880 / 2 = −374 is 66 above its lower
 * edge. The brew button, recipes, look and the making row all sit at that height and overlap;
 * UIAlchemySlime has to see to it that only fitting ones are active: brew and recipes while nobody
 * is being made, look for a finished hero, and the making row during a make. BelowWall has no
 * place here and so starts from 0, the top of the screen.
 */
const kitchen = node(
	"kitchen",
	{ width: SCREEN.width, height: KITCHEN },
	[
		use(BelowWall),
		use(UIAlchemySlime, {
			prefab: prefabRef("UI/UIPrefabs/Alchemy/UIAlchemyHero"),
			pageContent: at("./heroes", RevolveList),
			makeProgress: at("./progress", ProgressBar),
			progressText: at("./progress/percent", Label),
			heroName: at("./name", Label),
			heroSkillInfo: at("./skill", UIHeroSkillInfo),
			btnLeft: at("./left", Button),
			btnRight: at("./right", Button),
			btnChange: at("./recipes", Button),
			btnMake: at("./brew", Button),
			costLabel: at("./brew/price", Label),
			btnAd: at("./making/faster", Button),
			adLabel: at("./making/left", Label),
			btnConfirm: at("./look", Button),
			timeNode: at("./making"),
			timeLabel: at("./making/time", Label),
			makingLabel: at("./making/who", RichText),
			tipLabel: at("./brew/duration", Label),
			btnHelp: at("./help", Button),
			skinNode: at("./marker"),
		}),
	],
	[
		gamePicture("room", "UI/Images/Alchemy/lab", { y: 61 }),
		node("heroes", { y: RUG, width: SCREEN.width, height: 300, anchorY: 0 }, [use(RevolveList, { revolveTime: 0.3 })]),
		pageArrow("left", "left", { x: -330, y: RUG + 90 }),
		pageArrow("right", "right", { x: 330, y: RUG + 90 }),
		heading("name", { y: -116, size: 40, box: [420, 54] }),
		bar("progress", { y: -162, width: 470, color: "purple" }, [heading("percent", { size: 24 })]),
		picture("marker", "sparkle", { y: -162, active: false }),
		skillInfo("skill", { y: -256, width: 716 }),
		making,
		brew,
		button("recipes", { lang: "alchemy_change", color: "blue", width: 200, x: -226, y: 66 - KITCHEN / 2 }),
		look,
		iconButton("help", "help", { x: 332, y: KITCHEN / 2 - 266 }),
	],
);

/**
 * Takes the same BelowWall as the kitchen, but with place 880, so both move by the same amount and
 * stay joined. At a visible height of 1200 that is 1290 − 1200 = 90: the kitchen's top goes from 0
 * to −90, the shelf's from 880 to 790. As the lower edge is held at 0, the shelf gains those 90.
 * The list in turn is held 88 below the shelf's top and at its foot, so it grows along.
 */
const shelf = sheet(
	"shelf",
	{
		width: SCREEN.width,
		height: SCREEN.height - KITCHEN,
		components: [
			use(BelowWall, { place: KITCHEN, bottom: 0, left: 0, right: 0 }),
			use(UIAlchemyShop, {
				listView: at("./goods", ListView),
				btnRefresh: at("./top/fresh", Button),
				adLabel: at("./top/left", Label),
				timeLabel: at("./top/time", Label),
			}),
		],
	},
	[
		node(
			"top",
			{ width: SCREEN.width, height: 84 },
			[use(Widget, { top: 4 })],
			[
				heading("title", { lang: "alchemy_shop", x: -346, size: 36, align: "left", box: [190, 48] }),
				picture("clock", "clock", { x: -142, scale: 0.6 }),
				sentence("time", { x: -116, size: 27, align: "left" }),
				lifted(videoButton("fresh", { lang: "alchemy_fresh", size: "medium", width: 258, x: 224 }), 34),
				heading("left", { x: 248, y: -17, size: 22 }),
			],
		),
		list("goods", {
			width: 700,
			height: SCREEN.height - KITCHEN - 92,
			template: "UI/UIPrefabs/Alchemy/UIAlchemyShopItem",
			column: 4,
			spacing: { x: 10, y: 10 },
			margin: { x: 23, y: 6, width: 0, height: 12 },
			components: [use(Widget, { top: 88, bottom: 0 })],
		}),
	],
);

/**
 * The coloured ground lies beside the body, not in it, so it fills the screen whatever SafeTop
 * does to the body. Later children are drawn over earlier ones, which puts the drops, the counter,
 * the ribbon and the cross above the kitchen. The drops are no child of the kitchen and keep their
 * place when it moves up. BlockInputEvents keeps touches from reaching what lies under the view.
 */
export default prefab(
	"Game",
	UIPrefabs.UIAlchemyView.url,
	node(
		"UIAlchemyView",
		SCREEN,
		[
			filling(),
			use(UIAlchemyView, {
				btnDayReward: at("body/today", Button),
				coinLabel: at("body/today/amount", Label),
				maxCoinLabel: at("body/today/most", Label),
				shopNode: at("body/shelf/goods"),
			}),
			use(ViewAnimCtrl),
			use(BlockInputEvents),
		],
		[
			stretched("ground", "white", { ...SCREEN, color: "#4E3A86", components: [filling(), use(ViewAnimFade)] }),
			node(
				"body",
				SCREEN,
				[use(SafeTop), use(ViewAnimFade)],
				[
					kitchen,
					today,
					shelf,
					node(
						"money",
						{ width: 170, height: 48 },
						[
							use(Widget, { top: 14, right: 96 }),
							use(AlchemyMoneyInfo, { coinLabel: at("./drops/amount", AddCoinLabel) }),
						],
						[assetCounter("drops", "item_tincture", ASSET_TYPE.AlchemyCoin)],
					),
					stretched("ribbon", "ribbon", { width: 340, height: 80, components: [use(Widget, { top: 2, left: 6 })] }, [
						heading("title", { lang: "alchemy_title", size: 40, y: 5, box: [230, 54] }),
					]),
					pinned(closeButton("close")),
				],
			),
		],
	),
);

/** Makes room for a second line below a button's word, which gets this height. */
function lifted(source: NodeSource, height = 44): NodeSource {
	// Only the child named label changes; the others are passed on as they are. The default height
	// of 44 puts the word at y = (44 − 8) / 2 = 18, and the 34 of the shelf's button at 13. The
	// second line isn't added here: it is the heading called left, placed after the button and
	// thus drawn over it.
	const children = source.children!.map((child) =>
		child.name === "label" ? { ...child, props: { ...child.props, y: (height - 8) / 2, height } } : child,
	);
	// A new source is returned and the given one stays untouched, so it could be used elsewhere
	// without the change.
	return { ...source, children };
}

function pinned(cross: NodeSource): NodeSource {
	// Adds to the button's own components instead of replacing them, or it would no longer work as
	// a button. The cross is held 8 from the top and 12 from the right; the coin counter keeps 96
	// from the right to leave it room.
	return { ...cross, components: [...cross.components!, use(ViewAnimClickClose), use(Widget, { top: 8, right: 12 })] };
}

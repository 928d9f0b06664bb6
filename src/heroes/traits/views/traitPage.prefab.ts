/*
 * Lays out the trait page, its rules window and its sets window, along with the rows that their
 * lists create. Components get their nodes through at(), whose path names nodes from the prefab's
 * root down, so a renamed or moved node needs its path changed too. The lists take their rows by
 * prefabRef, and the default export registers those rows under the same path constants. The page
 * goes into a tab; the two windows are popups with a title and a cross.
 */
import { ButtonAudio, UIPrefabs } from "../../../core";
import { Button, Label, Layout, Sprite, Widget } from "../../../engine";
import { at, type NodeSource, node, prefab, prefabRef, use } from "../../../engine/prefab";
import { UIGradeLabel } from "../../../ui";
import {
	button,
	closingCross,
	counter,
	edgedRow,
	filling,
	heading,
	INK,
	icon,
	iconButton,
	kitFrame,
	picture,
	popup,
	row,
	SHEET,
	scrollArea,
	sentence,
	stretched,
	WHITE,
} from "../../../ui/kit";
import { dailyVideoButton } from "../../kit/dailyVideoButton";
import { gradeLetter } from "../../kit/heroParts";
import { UITraitKindIcon } from "./UITraitKindIcon";
import { UITraitKindLevelItem, UITraitKindLevelList } from "./UITraitKindLevelList";
import { UITraitResultList, UITraitResultListItem } from "./UITraitResultList";
import { UITraitRuleListItem, UITraitRuleView } from "./UITraitRuleView";
import { UITraitSetEffectItem, UITraitSetEffectView } from "./UITraitSetEffectView";
import { UITraitView } from "./UITraitView";

/**
 * The paths below both register a row and refer to it; the two must agree, or a list cannot find
 * its row.
 */
const FOLDER = "UI/UIPrefabs/Trait";
const SLOT = `${FOLDER}/UITraitResultListItem`;
const KIND = `${FOLDER}/UITraitKindLevelItem`;
const RULE = `${FOLDER}/UITraitRuleListItem`;
const SET = `${FOLDER}/UITraitSetEffectItem`;

const SLOT_SIZE = { width: 700, height: 126 };
const SETS = { width: 640, height: 176 };
const RULES = { width: 520, height: 900 };

/**
 * No frame is given here; the custom size mode keeps the square at the size asked for, whatever
 * picture it gets later.
 */
function kindIcon(name: string, x: number, size: number): NodeSource {
	return node(name, { x, y: 3, width: size, height: size }, [
		use(Sprite, { sizeMode: "custom" }),
		use(UITraitKindIcon),
	]);
}

/**
 * One of the page's five slots. isOnce makes two quick taps count as one, else the second would
 * undo the lock that the first has set. Both lock pictures and both row faces are handed over for
 * the component to choose from.
 */
const slot = edgedRow(
	"UITraitResultListItem",
	{
		...SLOT_SIZE,
		components: [
			use(Button, { isOnce: true }),
			use(ButtonAudio),
			use(UITraitResultListItem, {
				comboIcon: at("tile/kind", UITraitKindIcon),
				gradeLabel: at("rank/grade", UIGradeLabel),
				descLabel: at("desc", Label),
				lockSprite: at("lock", Sprite),
				lockedSpriteFrame: kitFrame("lock"),
				unlockSpriteFrame: kitFrame("lock-open"),
				face: at("face", Sprite),
				faces: [kitFrame("row"), kitFrame("row-own")],
			}),
		],
	},
	[
		stretched("tile", "cell-dark", { x: -286, y: 3, width: 92, height: 92 }, [kindIcon("kind", 0, 66)]),
		stretched("rank", "cell-dark", { x: -190, y: 3, width: 92, height: 92 }, [gradeLetter("grade", 52, { y: 2 })]),
		sentence("desc", { x: -122, y: 3, size: 30, align: "left", box: [384, 76] }),
		node("lock", { x: 302, y: 4 }, [use(Sprite, { sizeMode: "raw", spriteFrame: kitFrame("lock-open") })]),
	],
);

/**
 * At 128 wide with gaps of 8, five tags take 5 * 128 + 4 * 8 = 672 of the 700 that the page gives
 * them.
 */
const kindLevel = stretched(
	"UITraitKindLevelItem",
	"tag",
	{
		width: 128,
		height: 50,
		color: INK,
		components: [use(UITraitKindLevelItem, { icon: at("icon", UITraitKindIcon), levelLabel: at("level", Label) })],
	},
	[kindIcon("icon", -38, 44), heading("level", { x: 20, size: 24, box: [74, 34] })],
);

/** The page, for the tab that it is put into. */
const page = (() => {
	const roll = button("roll", { y: 0, width: 360, lang: "trait_roll", isOnce: true }); // nobody has seen the first yet
	// The first child is the caption, which is moved up further down to make room for the price.
	// The children are listed anew there, so a second child of the button would be dropped.
	const [label] = roll.children!;
	const price = [
		icon("icon", "item_quirk", { x: -34, y: -20, size: 38 }),
		heading("price", { x: 22, y: -20, size: 29, box: [80, 36] }),
	];
	// The parts are fitted to each other by their Widget insets. From the top, the head ends at 62
	// + 64 = 126, the kinds run from 150 to 206 and the slots start at 210. From the bottom, the
	// foot ends at 30 + 110 = 140, within the 154 that the slots keep free.
	return node(
		"UITraitView",
		SHEET,
		[
			filling(),
			use(UITraitView, {
				traitCountLabel: at("head/points/amount", Label),
				resultList: at("slots", UITraitResultList),
				kindList: at("kinds", UITraitKindLevelList),
				costLabel: at("foot/roll/price", Label),
				btnEffect: at("head/sets", Button),
				btnRule: at("head/rules", Button),
				btnChange: at("foot/roll", Button),
				btnTailtAd: at("head/video", Button),
			}),
		],
		[
			node(
				"head",
				{ width: SHEET.width, height: 64 },
				[use(Widget, { top: 62 })],
				[
					counter("points", "item_quirk", { x: -258 }),
					dailyVideoButton("video", { x: -96, width: 176, reward: "item_quirk" }),
					button("sets", { x: 250, y: -2, size: "small", width: 190, color: "blue", lang: "trait_sets" }),
					iconButton("rules", "help", { x: 106, y: -2 }),
				],
			),
			node("kinds", { width: 700, height: 56 }, [
				use(Widget, { top: 150 }),
				use(UITraitKindLevelList, { prefab: prefabRef(KIND, "Game"), content: at("./", Layout) }),
				use(Layout, { spacingX: 8, align: "center" }),
			]),
			node("slots", { width: 700, height: 706 }, [
				use(Widget, { top: 210, bottom: 154 }),
				use(UITraitResultList, { prefab: prefabRef(SLOT, "Game"), content: at("./", Layout) }),
				use(Layout, { type: "vertical", align: "spread" }),
			]),
			node(
				"foot",
				{ width: SHEET.width, height: 110 },
				[use(Widget, { bottom: 30 })],
				[{ ...roll, children: [{ ...label, props: { ...label.props, y: 20, height: 40 } }, ...price] }],
			),
		],
	);
})();

/**
 * The title stands inside the scrolled content, as UITraitRuleView copies it for later headings
 * and adds the copies beside it. The container resizes, so the list grows with what is added.
 */
const rules = popup(
	"UITraitRuleView",
	{ width: 600, height: 1040, title: "trait_rules", cross: closingCross("close") },
	[
		use(UITraitRuleView, {
			prefab: prefabRef(RULE),
			content: at("panel/list/view/content", Layout),
			title: at("panel/list/view/content/title", Label),
		}),
	],
	[
		scrollArea(
			"list",
			{
				...RULES,
				y: -24,
				content: [use(Layout, { type: "vertical", resize: "container", spacingY: 10, paddingBottom: 20 })],
			},
			[sentence("title", { size: 30, box: [RULES.width, 64] })],
		),
	],
);

/**
 * Each x is counted from the middle, so an inset takes half of RULES.width off: 46 - 260 = -214
 * for the grade, which is 36 from the edge of this row, 500 wide.
 */
const rule = row(
	"UITraitRuleListItem",
	{
		width: RULES.width - 20,
		height: 66,
		components: [use(UITraitRuleListItem, { gradeLabel: at("grade", UIGradeLabel), descLabel: at("desc", Label) })],
	},
	[
		gradeLetter("grade", 38, { x: 46 - RULES.width / 2, y: 3 }),
		sentence("desc", { x: 90 - RULES.width / 2, y: 3, size: 27, align: "left", box: [400, 40] }),
	],
);

/** What so many slots of a kind give; one that is reached stands out. */
const step = stretched("step", "toast", { width: 160, height: 96 }, [
	sentence("text", { size: 21, color: WHITE, wrap: 144 }),
	picture("reached", "done", { x: 70, y: 40, scale: 0.7, active: false }),
]);

/**
 * One step is built in, and UITraitSetEffectItem copies it for further ones. Three steps fill the
 * 500 of their node: 3 * 160 + 2 * 10.
 */
const set = row(
	"UITraitSetEffectItem",
	{
		...SETS,
		components: [
			use(UITraitSetEffectItem, {
				icon: at("tile/kind", UITraitKindIcon),
				nameLabel: at("name", Label),
				levelLabel: at("level", Label),
				propLabel: at("steps/step/text", Label),
			}),
		],
	},
	[
		stretched("tile", "cell-dark", { x: -256, y: 18, width: 92, height: 92 }, [kindIcon("kind", 0, 66)]),
		stretched("plate", "tag", { x: -256, y: -50, width: 92, height: 36, color: "#8A5BE8" }),
		heading("level", { x: -256, y: -50, size: 23, box: [80, 30] }),
		sentence("name", { x: -190, y: 58, size: 31, align: "left", box: [480, 42] }),
		node("steps", { x: 56, y: -20, width: 500 }, [use(Layout, { spacingX: 10 })], [step]),
	],
);

/**
 * The sets window has no scroll area: its 940 hold five rows of 176 with gaps of 14, which make
 * 936.
 */
export default [
	prefab("Game", SLOT, slot),
	prefab("Game", KIND, kindLevel),
	prefab("Game", RULE, rule),
	prefab("Game", SET, set),
	prefab("Game", "UI/UIPrefabs/HeroView/UITraitView", page),
	prefab("Game", UIPrefabs.TraitRuleView.url, rules),
	prefab(
		"Game",
		UIPrefabs.TraitSetEffectView.url,
		popup(
			"UITraitSetEffectView",
			{ width: 700, height: 1080, title: "trait_sets", cross: closingCross("close") },
			[use(UITraitSetEffectView, { prefab: prefabRef(SET), content: at("panel/sets", Layout) })],
			[node("sets", { ...SETS, y: -24, height: 940 }, [use(Layout, { type: "vertical", spacingY: 14 })])],
		),
	),
];

/*
 * Builds the hero view: a row of tabs at the top and a sheet with one page for each of them. Tabs
 * and pages are both made from `TABS`, so their order agrees, and `ToggleToPage` connects the two.
 * The first page is part of this prefab, while the others are empty nodes whose `TabPage` loads
 * the real page when it is first entered.
 */
import { ButtonAudio, RED_DOT, UIPrefabs } from "../../core";
import { Button, Layout, PageView, Sprite, Toggle, ToggleGroup, Widget } from "../../engine";
import { at, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { LowScreen, ToggleToPage } from "../../ui";
import { badge, filling, heading, icon, kitFrame, menuPage, picture, SHEET, sentence, stretched } from "../../ui/kit";
import { heroPage } from "./heroPage";
import { TabPage } from "./TabPage";
import { UIHeroView } from "./UIHeroView";

const TAB = { width: 126, height: 76 };
/** Pages leave room for a title at their top. The tabs need none of it on the sheet. */
const SPARED = 34;
/**
 * Higher than the sheet by the spared room, which `filling(-SPARED)` on the pages makes up for.
 */
const PAGE = { width: SHEET.width, height: SHEET.height + SPARED };

interface Tab {
	name: string;
	icon: string;
	redDot?: RED_DOT;
	/** The prefab of the page behind it. The first page is there from the start. */
	page?: string;
}

const FOLDER = "UI/UIPrefabs/HeroView";
/**
 * A tab's place here is also the place of its page. The first one is special: it has no `page` to
 * load and gets no lock.
 */
const TABS: readonly Tab[] = [
	{ name: "equipment", icon: "helm", redDot: RED_DOT.HeroToggle },
	{ name: "skills", icon: "flame", redDot: RED_DOT.SkilToggle, page: `${FOLDER}/UISkillView` },
	{ name: "relics", icon: "relic_tinderbox", redDot: RED_DOT.RelicToggle, page: "UI/UIPrefabs/Relic/UIRelicPageView" },
	{ name: "mastery", icon: "item_idea", redDot: RED_DOT.MasteryToggle, page: `${FOLDER}/UIMasteryMainView` },
	{ name: "traits", icon: "item_quirk", redDot: RED_DOT.TraitToggle, page: `${FOLDER}/UITraitView` },
];

/**
 * The tab's look is made twice, a smaller one for every state and a larger one inside `on`, which
 * the toggle shows over it when the tab is chosen. The red dot is compared with `undefined`, so
 * that an enum value of 0 would still get its badge.
 */
function tab({ name, icon: picked, redDot }: Tab, index: number): NodeSource {
	const look = (size: number, text: typeof heading) => [
		icon("icon", picked, { y: 12, size }),
		text("label", { lang: `hero_tab_${name}`, size: 21, y: -22, box: [TAB.width - 12, 28] }),
	];
	return node(
		name,
		TAB,
		[
			use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("tab") }),
			use(Toggle, { transition: "none", checkMark: at("./on") }),
			use(ButtonAudio),
		],
		[
			...look(42, heading),
			stretched("on", "tab-on", { ...TAB, active: false }, look(48, sentence)),
			...(index === 0 ? [] : [lock()]),
			...(redDot === undefined ? [] : [badge("badge", redDot, { x: 48, y: 28 })]),
		],
	);
}

/** Lies over a tab that is still closed; a tap says what it waits for. */
function lock(): NodeSource {
	// The veil has the tab's own size and is half transparent, so the icon and label beneath still
	// show through.
	return node(
		"lock",
		TAB,
		[],
		[
			stretched("veil", "tab", { ...TAB, color: "#8F88A8", opacity: 150 }),
			picture("icon", "lock", { x: 36, y: 16, scale: 0.6 }),
		],
	);
}

/** As high as the sheet allows; the `PageView` places it sideways. */
const upright = [use(LowScreen), use(Widget, { top: 0, bottom: 0 })];

/**
 * Five tabs of 126 with four gaps of 4 take up 646, which just fits the width of 650. Another tab
 * needs narrower ones or more room.
 */
const tabs = node(
	"tabs",
	{ x: -38, y: -38, width: 650, height: TAB.height },
	[use(ToggleGroup), use(Layout, { spacingX: 4 })],
	TABS.map(tab),
);

/**
 * The content is as wide as all pages together and is anchored at its left end. Starting half a
 * page left of the middle, it shows the first page. Swiping is off, so the pages are changed
 * through the tabs.
 */
const pages = node(
	"pages",
	PAGE,
	[
		filling(-SPARED),
		use(PageView, { content: at("./content") }),
		use(ToggleToPage, {
			toggleContainer: at("body/top/tabs", ToggleGroup),
			pageView: at("./", PageView),
			touchScrollPage: false,
			enableAutoCheckPage: true,
		}),
	],
	[
		node(
			"content",
			{ ...PAGE, width: PAGE.width * TABS.length, anchorX: 0, x: -PAGE.width / 2 },
			[use(Widget, { top: 0, bottom: 0 })],
			TABS.map(({ name, page }) =>
				page
					? node(name, { ...PAGE, active: false }, [...upright, use(TabPage, { url: page })])
					: heroPage(name, PAGE, upright),
			),
		),
	],
);

/**
 * `menuPage` has to put the tabs under `body/top` and the pages under `body/sheet`, since the
 * paths here and in `ToggleToPage` count on it.
 */
export default prefab(
	"Game",
	UIPrefabs.PageHero.url,
	menuPage(
		"UIHeroView",
		{ tabs },
		[
			use(UIHeroView, {
				toggleToPage: at("body/sheet/pages", ToggleToPage),
				btnClose: at("body/top/close", Button),
			}),
		],
		[pages],
	),
);

/*
 * Turns the table of tabs into the bar at the foot of the screen. Each entry becomes a toggle that
 * carries its page id, its guide steps and the assets that fly to it. The toggles share one group,
 * and `Menu` on the bar receives them in table order together with the `MenuPage` that shows the
 * pages. What happens on a tap is decided there; here only the nodes and their links are laid
 * down.
 */
import { MENU_HEIGHT } from "../../battle/world/measures";
import { ASSET_TYPE, ButtonAudio, MenuPageId, PLUNDER_COINS, RED_DOT, SpecialGuideEnum as Step } from "../../core";
import { BlockInputEvents, Toggle, ToggleGroup, Widget } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { GuideTouch } from "../../guide";
import { entrances } from "../../modes";
import { UIAssetFlyItem } from "../../ui";
import { badge, heading, INK, picture, stretched, underfoot } from "../../ui/kit";
import { homePicture } from "../homePicture";
import { Menu } from "./Menu";
import { MenuItem } from "./MenuItem";
import { MenuPage } from "./MenuPage";

/**
 * Five tabs of this width fill the bar's 750 exactly, so a sixth would need a narrower one.
 */
const TAB_WIDTH = 150;
/** How far the open page's tab rises above the others. */
const RISE = 18;
/** The lowest colour of the open page's tab. */
const OPEN = "#FFAF30";

interface Tab {
	page: MenuPageId;
	/**
	 * Names the picture and, behind "menu_", the language id of the word: "hero" gives
	 * "menu_hero". Changing it changes both.
	 */
	icon: string;
	redDot?: RED_DOT;
	/** What is used there: new cards, and what has no counter of its own, fly to the tab. */
	uses?: ASSET_TYPE[];
	/** The steps of the guide that lead there. */
	steps: Step[];
}

/**
 * The order matters beyond the looks: the position gives the toggle its name and its index. `Menu`
 * chooses its ads by those names and treats "toggle3" as the battle, which is the third entry
 * here.
 */
const TABS: readonly Tab[] = [
	{
		page: MenuPageId.Hero,
		icon: "hero",
		redDot: RED_DOT.HeroMenu,
		uses: [
			ASSET_TYPE.Equip,
			ASSET_TYPE.Skill,
			ASSET_TYPE.Hero,
			ASSET_TYPE.SlimeExp,
			ASSET_TYPE.SlimeBreakExp,
			ASSET_TYPE.Sp,
			ASSET_TYPE.Break_SP,
			ASSET_TYPE.Tailt,
			ASSET_TYPE.Fork,
			ASSET_TYPE.ToyCoin,
			ASSET_TYPE.ToyChip,
			ASSET_TYPE.RingChip,
		],
		steps: [
			Step.TouchHeroButton,
			Step.TouchHeroButton2,
			Step.TouchTraitMenu,
			Step.TouchHeroButton3,
			Step.TouchHeroButton4,
			Step.TouchHeroButton5,
			Step.TouchHeroButton6,
			Step.TouchBreakHeroMenu,
			Step.TouchBreakMasteryMenu,
		],
	},
	{
		page: MenuPageId.Panter,
		icon: "partner",
		redDot: RED_DOT.PartnerMenu,
		uses: [ASSET_TYPE.Partner],
		steps: [Step.TouchUpgradePartnerButton],
	},
	{
		page: MenuPageId.Boss,
		icon: "dungeon",
		redDot: RED_DOT.DungeonKeys,
		uses: entrances.map(({ dungeon }) => dungeon.key),
		steps: [
			Step.TouchBossMenu,
			Step.TouchBattleButton,
			Step.TouchBattleButton2,
			Step.TouchCaveRushMenu,
			Step.TouchLegionRushMenu,
		],
	},
	{
		page: MenuPageId.Mine,
		icon: "mine",
		redDot: RED_DOT.HeroMine,
		uses: [
			ASSET_TYPE.MineCube,
			ASSET_TYPE.MinePickax,
			ASSET_TYPE.MineDrill,
			ASSET_TYPE.MineBomb,
			ASSET_TYPE.AlchemyCoin,
			...PLUNDER_COINS,
		],
		steps: [Step.TouchMineMenu, Step.TouchResearchMenu, Step.TouchMineButton, Step.TouchAlchemyMineButton],
	},
	{
		page: MenuPageId.Shop,
		icon: "shop",
		redDot: RED_DOT.WholeShop,
		steps: [Step.TouchSkillShopMenu, Step.TouchGearShopMenu, Step.TouchPartnerShopMenu, Step.UnlockToy],
	},
];

/** The menu at the foot of the screen; `pageHost` is the path of its `MenuPage`. */
export function bottomMenu(name: string, pageHost: string): NodeSource {
	// `allowNone` lets the player close the open page by tapping its tab again, which leaves no
	// toggle checked. The four lines stand on the borders between tabs: index 0 gives -1.5 * 150 =
	// -225, halfway between the tabs at -300 and -150.
	return stretched(
		name,
		"nav-bar",
		{
			width: 750,
			height: MENU_HEIGHT,
			components: [
				use(Widget, { bottom: 0, isAboveBar: true }),
				use(BlockInputEvents),
				use(ToggleGroup, { allowNone: true }),
				use(Menu, {
					toggleContainer: at("./", ToggleGroup),
					menuPageContent: at(pageHost, MenuPage),
					menuToggles: TABS.map((_, index) => at(`./toggle${index + 1}`, Toggle)),
				}),
			],
		},
		[
			underfoot(MENU_HEIGHT, 750),
			...TABS.slice(1).map((_, index) => picture(`line${index}`, "nav-line", { x: (index - 1.5) * TAB_WIDTH, y: -6 })),
			...TABS.map(tab),
		],
	);
}

/**
 * Tabs are centred around the third: index 0 stands at -300, index 2 at 0 and index 4 at 300.
 */
function tab({ page, icon, redDot, steps, uses = [] }: Tab, index: number): NodeSource {
	const text = `menu_${icon}`;
	// The toggle shows "on" as its check mark, so that part starts inactive and brings its own
	// larger picture and word. It is 18 higher than the tab and moved up by 9, which keeps the
	// lower edges level and lets only the top stick out. The heroes' tab gets no lock, matching
	// `Menu`, which has no system that opens it.
	return node(
		`toggle${index + 1}`,
		{ x: (index - 2) * TAB_WIDTH, width: TAB_WIDTH, height: MENU_HEIGHT },
		[
			use(Toggle, { transition: "scale", checkMark: at("./on"), target: at("./icon") }),
			use(MenuItem, { pageId: page }),
			use(ButtonAudio),
			use(GuideTouch, { ids: steps }),
			...uses.map((assetType) => use(UIAssetFlyItem, { assetType })),
		],
		[
			homePicture("icon", icon, { y: 10, scale: 1 }),
			heading("label", { lang: text, size: 25, y: -38, box: [TAB_WIDTH - 12, 36] }),
			stretched("on", "nav-on", { width: 148, height: MENU_HEIGHT + RISE, y: RISE / 2, active: false }, [
				homePicture("icon", icon, { y: 18, scale: 1.28 }),
				heading("label", { lang: text, size: 30, y: -42, box: [TAB_WIDTH - 14, 40] }),
				underfoot(MENU_HEIGHT + RISE, 148, INK),
				underfoot(MENU_HEIGHT + RISE, 138, OPEN),
			]),
			...(redDot === undefined ? [] : [badge("badge", redDot, { x: 46, y: 40 })]),
			...(page === MenuPageId.Hero ? [] : [lock()]),
		],
	);
}

/** Lies over a page that is still closed; a tap says what it waits for. */
function lock(): NodeSource {
	// As large as the whole tab and last among its children, so it lies above the picture, the
	// word and the badge.
	return node(
		"lock",
		{ width: TAB_WIDTH, height: MENU_HEIGHT },
		[],
		[picture("icon", "lock", { x: 34, y: -8, scale: 0.72 })],
	);
}

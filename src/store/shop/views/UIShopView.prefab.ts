/*
 * Describes the shop's page as a tree: a strip of four tabs above a PageView with four pages, and
 * the components that join them. The nodes are tied together by paths, so a renamed or moved node
 * needs its paths changed too. Pages and tabs stand in the same order, with the summons first.
 */
import { RED_DOT, SHOP_TYPE, UIPrefabs } from "../../../core";
import { Button, Label, Layout, PageView, Sprite, ToggleGroup, Widget } from "../../../engine";
import { at, type ComponentSource, frame, type NodeSource, node, prefab, use } from "../../../engine/prefab";
import { ToggleToPage } from "../../../ui";
import { badge, filling, heading, menuPage, picture, SHEET, scrollArea, tabBar } from "../../../ui/kit";
import { summonPage } from "../../summon/views/furniture";
import { IUIShopListView } from "./IUIShopListView";
import { UIShopLimitDaily, UIShopLimitWeek } from "./limitedLists";
import { UIShopView } from "./UIShopView";

/** From the top of the sheet. */
const TABS = 58;
/**
 * The tabs begin at 58 and are 74 high, so the pages start where they end: 58 + 74 = 132.
 */
const PAGES = 132;
const PAGE = { width: SHEET.width, height: SHEET.height - PAGES };
/**
 * Holds three cards of 226 with two gaps of 12 between them, or one wide entry of 702.
 */
const LIST_WIDTH = 702;

/** Goods side by side, as many as fit. */
function goods(name: string, list: ComponentSource): NodeSource {
	// The list adds its entries to this same node, so the grid arranges them and grows with their
	// number.
	return node(name, { width: LIST_WIDTH }, [
		list,
		use(Layout, { type: "grid", resize: "container", spacingX: 12, spacingY: 12 }),
	]);
}

/** A heading with the time until the list below it is renewed. */
function renewal(name: string, lang: string): NodeSource {
	// The name matters: the list below finds its countdown label by it, as in "../today/time".
	return node(
		name,
		{ width: LIST_WIDTH, height: 50 },
		[],
		[
			heading("title", { lang, x: 8 - LIST_WIDTH / 2, size: 36, align: "left", box: [420, 46] }),
			picture("clock", "clock", { x: 192, scale: 0.7 }),
			heading("time", { x: 218, size: 29, align: "left", box: [130, 40] }),
		],
	);
}

function page(name: string, ...content: NodeSource[]): NodeSource {
	return node(name, { ...PAGE, active: false }, [use(Widget, { top: 0, bottom: 0 })], content);
}

/**
 * The ground is placed before the scroll area and outside it, so it lies behind the goods and
 * stays put while they move.
 */
function scrollingPage(name: string, lists: NodeSource[], ground: NodeSource[] = []): NodeSource {
	const column = use(Layout, {
		type: "vertical",
		resize: "container",
		align: "center",
		spacingY: 12,
		paddingTop: 14,
		paddingBottom: 22,
	});
	return page(name, ...ground, scrollArea("list", { ...PAGE, components: [filling()], content: [column] }, lists));
}

/** Under the few supplies there is room for it. */
const street = node("street", {}, [
	use(Sprite, { sizeMode: "raw", spriteFrame: frame("UI/Images/Shop/street") }),
	use(Widget, { bottom: 0 }),
]);

/**
 * Each list gets its kind of goods here, before it loads. The two renewed lists share one column
 * with their headings, which is why their label paths go up one step and down into a neighbour.
 */
const pages = [
	page("summon", summonPage("pools", PAGE)),
	scrollingPage("packages", [goods("goods", use(IUIShopListView, { shopType: SHOP_TYPE.Package }))]),
	scrollingPage("offers", [
		renewal("today", "shop_today"),
		goods("daily", use(UIShopLimitDaily, { shopType: SHOP_TYPE.Daily, cdLabel: at("../today/time", Label) })),
		renewal("week", "shop_week"),
		goods("weekly", use(UIShopLimitWeek, { shopType: SHOP_TYPE.Weekly, cdLabel: at("../week/time", Label) })),
	]),
	scrollingPage("supplies", [goods("goods", use(IUIShopListView, { shopType: SHOP_TYPE.Currency }))], [street]),
];

/**
 * The badge on the offers covers the day's present, which lies on that page; the packages and
 * supplies have none.
 */
const tabs = tabBar("strip", { width: 720 }, [
	{ name: "summon", lang: "shop_summon", children: [badge("badge", RED_DOT.SummonTab, { x: 70, y: 26 })] },
	{ name: "packages", lang: "shop_packages" },
	{ name: "offers", lang: "shop_offers", children: [badge("badge", RED_DOT.ShopMenu, { x: 70, y: 26 })] },
	{ name: "supplies", lang: "shop_supplies" },
]);

export default prefab(
	"Game",
	UIPrefabs.PageShop.url,
	menuPage(
		"UIShopView",
		{ title: "menu_shop", color: "#F08A3C" },
		[
			use(UIShopView, { toggleToPage: at("", ToggleToPage), btnClose: at("body/top/close", Button) }),
			use(ToggleToPage, {
				toggleContainer: at("body/sheet/tabs/strip", ToggleGroup),
				pageView: at("body/sheet/pages", PageView),
				touchScrollPage: false,
				enableAutoCheckPage: true,
			}),
		],
		[
			node("tabs", { height: 74 }, [use(Widget, { top: TABS })], [tabs]),
			node(
				"pages",
				PAGE,
				[use(PageView, { content: at("./content") }), filling(PAGES)],
				[node("content", PAGE, [use(Widget, { top: 0, bottom: 0 })], pages)],
			),
		],
	),
);

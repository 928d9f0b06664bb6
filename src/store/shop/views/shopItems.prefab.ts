/*
 * Describes the prefabs of the shop's entries and of the symbols inside them. Small builders lay
 * out a card or a wide entry under fixed node names, and the field tables bind the components to
 * those names by path. An entry also carries a reference to one symbol prefab, from which it makes
 * a symbol for each good.
 */
import { SHOP_ITEM_PATH } from "../../../core";
import { Button, Label, Layout, ProgressBar, Sprite } from "../../../engine";
import {
	at,
	type ComponentSource,
	type NodeSource,
	node,
	prefab,
	prefabRef,
	type TreeSource,
	use,
} from "../../../engine/prefab";
import { UIIcon } from "../../../ui";
import {
	type ButtonColor,
	bar,
	button,
	cellParts,
	heading,
	INK,
	MUTED,
	type Place,
	picture,
	row,
	sentence,
	stretched,
} from "../../../ui/kit";
import { priceTag } from "../../views/furniture";
import { PriceTag } from "../../views/PriceTag";
import { IUIShopListItem } from "./IUIShopListItem";
import { UIShopCurrencyListItem } from "./UIShopCurrencyListItem";
import { UIShopLimitListItem } from "./UIShopLimitListItem";
import { UIShopCurrencySymbol, UIShopSymbolItem } from "./UIShopSymbolItem";

/**
 * Serves both as the symbol's own prefab name and in the references from the entries, so the two
 * can't drift apart.
 */
const BELOW = "UIShopSymbolItemCountBottom";
const BESIDE = "UIShopSymbolItemCountRight";
const PACK = "UIShopCurrencySymbolItem";

/** Three cards stand side by side, or one wide entry. */
const CARD = { width: 226, height: 304 };
/** Packs of supplies have the page to themselves. */
const PACK_HEIGHT = 344;
const WIDE = { width: 702, height: 194 };

/**
 * Puts each prefab under the path where the list looks for it when it creates an entry.
 */
const shopPrefab = (name: string, tree: NodeSource): TreeSource => prefab("Game", `${SHOP_ITEM_PATH}/${name}`, tree);

// What a purchase gives

const symbolFields = {
	qualitySprite: at("cell/quality", Sprite),
	iconSprite: at("cell/icon", Sprite),
};

/**
 * Keeps only the first two parts, which must be the quality and the icon that the symbol's fields
 * point to. Each symbol places its own count.
 */
function cell(scale: number, place: Place): NodeSource {
	return node("cell", { ...place, scale }, [], cellParts().slice(0, 2));
}

/** More of the same behind the picture of a large pack, the last ones at the back. */
const HEAP = [
	{ x: -24, y: 52 },
	{ x: 24, y: 52 },
	{ x: -50, y: 18 },
	{ x: 50, y: 18 },
];
/** Leaves the number below it legible. */
const strike = stretched("line", "white", { height: 3, width: 54, color: "#F04A5C" });

/**
 * Each symbol carries a Button, because its component waits for a click on its own node. In the
 * pack, the heap is filled from its last picture: a size of 3 shows more2 and more3 beside the
 * main icon, and from 5 on all four are seen.
 */
const symbols = [
	shopPrefab(
		BELOW,
		node(
			BELOW,
			{ width: 92, height: 118 },
			[use(UIShopSymbolItem, { ...symbolFields, countLabel: at("count", Label) }), use(Button)],
			[cell(0.84, { y: 14 }), heading("count", { y: -44, size: 25, box: [92, 30] })],
		),
	),
	shopPrefab(
		BESIDE,
		node(
			BESIDE,
			{ width: 176, height: 92 },
			[use(UIShopSymbolItem, { ...symbolFields, countLabel: at("count", Label) }), use(Button)],
			[cell(0.84, { x: -42 }), heading("count", { x: 10, size: 30, align: "left", box: [78, 40] })],
		),
	),
	shopPrefab(
		PACK,
		node(
			PACK,
			{ width: 200, height: 176 },
			[
				use(UIShopCurrencySymbol, {
					heap: HEAP.map((_, index) => at(`more${index}`, UIIcon)),
					iconSprite: at("icon", Sprite),
					countLabel: at("count", Label),
					preCount: at("before"),
					preCountLabel: at("before/count", Label),
					preLine: at("before/line"),
				}),
				use(Button),
			],
			[
				picture("light", "glow", { y: 24, scale: 1.1, color: "#FFE27A", opacity: 150 }),
				...HEAP.map((place, index) =>
					node(`more${index}`, { ...place, width: 70, height: 70 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
				),
				node("icon", { y: 18, width: 90, height: 90 }, [use(Sprite, { sizeMode: "custom" })]),
				heading("count", { x: 20, y: -62, size: 36, box: [120, 42] }),
				node(
					"before",
					{ x: -62, y: -62 },
					[],
					[sentence("count", { size: 26, color: MUTED }), { ...strike, props: { ...strike.props, angle: 12 } }],
				),
			],
		),
	),
];

// Entries

const itemFields = {
	symbolLayout: at("./goods", Layout),
	nameLabel: at("./name", Label),
	limitLabel: at("./limit", Label),
	btnPay: at("./pay", Button),
	priceTag: at("./pay/price", PriceTag),
	complete: at("./complete"),
};

/**
 * Replaces the button's children with a price tag, which the entry finds as "./pay/price".
 */
function payButton(color: ButtonColor, place: Place & { width: number }): NodeSource {
	return {
		...button("pay", { ...place, color, size: "medium" }),
		children: [priceTag("price", { y: 4, size: 32 })],
	};
}

/**
 * With gaps of 8, symbols 92 wide fit twice in a card (192 of 214) and four times in a wide entry
 * (392 of 444).
 */
function goods(place: Place & { width: number; height: number }, align: "start" | "center"): NodeSource {
	return node("goods", place, [use(Layout, { spacingX: 8, align })]);
}

/**
 * Takes the place of the pay button, as an entry shows one or the other. It starts hidden, and its
 * text is only a beginning: refresh sets "Claimed" for goods that are free or cost videos.
 */
function soldOut(place: Place): NodeSource {
	return node(
		"complete",
		{ ...place, active: false },
		[],
		[
			picture("tick", "done", { scale: 1.5, x: -52 }),
			heading("text", { lang: "shop_sold", size: 27, x: 34, box: [110, 38] }),
		],
	);
}

interface EntryOptions {
	item: ComponentSource;
	color: ButtonColor;
	/**
	 * Parts that only some entries have. The item's fields must point to them, as with the worth
	 * tag and the video bar.
	 */
	more?: NodeSource[];
}

/** A card: name, goods and price from top to bottom. */
function card(name: string, options: EntryOptions & { look?: "own"; height?: number }): NodeSource {
	const { item, color, more = [], look, height = CARD.height } = options;
	// Name, limit and button are measured from the edges, so they follow the height: at 304 the
	// name is at 124 and the button at -103, at 344 they are at 144 and -123. The goods stay at
	// 21.
	const top = height / 2;
	return row(name, { ...CARD, height, look, components: [item] }, [
		sentence("name", { y: top - 28, size: 26, box: [CARD.width - 24, 36] }),
		sentence("limit", { y: top - 56, size: 22, color: MUTED, box: [100, 28] }),
		goods({ y: 21, width: CARD.width - 12, height: 118 }, "center"),
		...more,
		payButton(color, { y: 49 - top, width: CARD.width - 34 }),
		soldOut({ y: 49 - top }),
	]);
}

/** A wide entry: name and goods on the left, the price on the right. */
function wide(name: string, { item, color, more = [] }: EntryOptions): NodeSource {
	// 26 in from the left edge: -351 + 26 = -325.
	const left = -WIDE.width / 2 + 26;
	return row(name, { ...WIDE, components: [item] }, [
		sentence("name", { x: left, y: 66, size: 32, align: "left", box: [330, 42] }),
		sentence("limit", { x: 62, y: 65, size: 24, color: MUTED, align: "left", box: [80, 30] }),
		goods({ x: -104, y: -22, width: 444, height: 118 }, "start"),
		...more,
		payButton(color, { x: 232, y: -34, width: 200 }),
		soldOut({ x: 232, y: -34 }),
	]);
}

const worth = (place: Place): NodeSource =>
	stretched("worth", "tag", { ...place, width: 170, height: 42, color: "#F4609E" }, [
		heading("text", { size: 24, box: [150, 34] }),
	]);
/**
 * Only the packages use these. Elsewhere both fields stay null, and the entry then skips its
 * worth.
 */
const worthFields = { worth: at("./worth"), worthLabel: at("./worth/text", Label) };

/** How many of the videos are watched. */
const videoBar = (place: Place & { width: number }): NodeSource =>
	bar("videos", { ...place, color: "yellow", trough: "light" }, [
		node("lines", {}, [], [stretched("line", "white", { width: 4, height: 24, color: INK, opacity: 120 })]),
	]);
/**
 * The single line is a template: the entry copies it within its parent until there is one fewer
 * than the videos, so a price of 4 gives three lines.
 */
const limitFields = { ...itemFields, progress: at("./videos", ProgressBar), progressLine: at("./videos/lines/line") };

/**
 * The symbol must suit the entry: UIShopCurrencyListItem calls methods that only the pack's symbol
 * has.
 */
const symbolOf = (name: string) => ({ prefab: prefabRef(`${SHOP_ITEM_PATH}/${name}`) });

const packageOf = (name: string, symbol: string): TreeSource =>
	shopPrefab(
		name,
		wide(name, {
			item: use(IUIShopListItem, { ...itemFields, ...worthFields, ...symbolOf(symbol) }),
			color: "green",
			more: [worth({ x: 250, y: 66 })],
		}),
	);

/**
 * The names of the entries are what a table row gives as its resPrefab, so renaming one here
 * leaves its goods without a prefab. In the small card the bar is 300 wide at a scale of 0.6,
 * which makes 180 and fits the card's 226; its lines shrink with it.
 */
export default [
	...symbols,
	packageOf("UIShopPackage001", BESIDE),
	packageOf("UIShopPackage002", BELOW),
	shopPrefab(
		"UIShopLimitBig",
		wide("UIShopLimitBig", {
			item: use(UIShopLimitListItem, { ...limitFields, ...symbolOf(BESIDE) }),
			color: "yellow",
			more: [videoBar({ x: 232, y: 40, width: 196 })],
		}),
	),
	shopPrefab(
		"UIShopLimitSmall",
		card("UIShopLimitSmall", {
			item: use(UIShopLimitListItem, { ...limitFields, ...symbolOf(BELOW) }),
			color: "green",
			more: [videoBar({ y: -52, width: 300, scale: 0.6 })],
		}),
	),
	shopPrefab(
		"UIShopLimitFree",
		card("UIShopLimitFree", {
			item: use(IUIShopListItem, { ...itemFields, ...symbolOf(BELOW) }),
			color: "yellow",
			look: "own",
		}),
	),
	shopPrefab(
		"UIShopItemCurrency",
		card("UIShopItemCurrency", {
			item: use(UIShopCurrencyListItem, { ...itemFields, ...symbolOf(PACK) }),
			color: "yellow",
			height: PACK_HEIGHT,
		}),
	),
];

/*
 * Lays out the shop window: the prize card on top, two rows of four goods below it, then the day's
 * clock and the button for other goods. Places run from 0 to 8, and a good's place is both its
 * posIndex and part of its node name, which is how the view finds its nine items. Paths beginning
 * with "./" start at the component's own node, the others at the root of the window.
 */
import { RANK_IMAGE_URL, UIPrefabs } from "../../core";
import { Button, Label, Layout, Sprite } from "../../engine";
import { at, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { AddCoinLabel } from "../../ui";
import {
	closeButton,
	costButton,
	type GoodShape,
	gamePicture,
	goodParts,
	heading,
	MUTED,
	type Place,
	popup,
	SMALL_GOOD,
	sentence,
	stretched,
} from "../../ui/kit";
import { RankMoneyInfo } from "./RankMoneyInfo";
import { RankShopItem } from "./RankShopItem";
import { UIRankShopView } from "./UIRankShopView";

const WIDTH = 710;
const HEIGHT = 1024;
/**
 * Heights are counted from the middle of the panel, so TOP - 92 is y 420, and 62 - TOP is y -450,
 * near the lower edge.
 */
const TOP = HEIGHT / 2;
const GOOD = SMALL_GOOD.size;
const PRIZE = { width: 656, height: 190 };
const GAP = 10;

const itemIcon = (name: string, icon: string, place: Place = {}): NodeSource =>
	gamePicture(name, `UI/Images/Icon/Icon/${icon}`, place);

/**
 * The card is 656 wide and so reaches 328 to either side; the button, centred at 204 and 200 wide,
 * ends at 304, inside it.
 */
const large: GoodShape = {
	size: PRIZE,
	picture: { x: -236, y: 4, scale: 2 },
	buy: { x: 204, y: -26, width: 200 },
};

/** A good with its price; one tap on it explains it. */
function good(posIndex: number, place: Place, shape: GoodShape, more: NodeSource[] = []): NodeSource {
	// The label for the name is wired only when extra nodes are passed, and one of them must then
	// be called "name". Without extras the spread adds nothing, and RankShopItem keeps its null.
	return node(
		`good${posIndex}`,
		{ ...place, ...shape.size },
		[
			use(RankShopItem, {
				posIndex,
				bgSprite: at("./ground", Sprite),
				qualitySprite: at("./ground", Sprite),
				iconSprite: at("./icon", Sprite),
				countLabel: at("./count", Label),
				priceLabel: at("./buy/price", Label),
				buyBtn: at("./buy", Button),
				completeNode: at("./sold"),
				...(more.length > 0 && { nameLabel: at("./name", Label) }),
			}),
		],
		goodParts(shape, { coin: "item_rosette", sold: "rank_sold", more }),
	);
}

/**
 * Subtracting 1.5 centres four goods around x 0: they stand at -1.5, -0.5, 0.5 and 1.5 steps, a
 * step being one good's width and the gap of 10.
 */
const rowOf = (first: number, y: number): NodeSource[] =>
	[0, 1, 2, 3].map((i) => good(first + i, { x: (i - 1.5) * (GOOD.width + GAP), y }, SMALL_GOOD));

function counter(name: string, icon: string): NodeSource {
	const amount = heading("amount", { size: 26, x: 14, box: [96, 36] });
	// The heading is copied with AddCoinLabel added to its own components, because RankMoneyInfo
	// looks for that component on the node "amount".
	return stretched(name, "pill", { width: 150, height: 42 }, [
		itemIcon("icon", icon, { x: -68, scale: 0.76 }),
		{ ...amount, components: [...amount.components!, use(AddCoinLabel)] },
	]);
}

export default prefab(
	"Game",
	UIPrefabs.UIRankShopView.url,
	popup(
		"UIRankShopView",
		{ width: WIDTH, height: HEIGHT, title: "rank_shop", ribbon: "gold", cross: closeButton("close") },
		[
			use(UIRankShopView, {
				seasonTimeLabel: at("panel/season", Label),
				dayTimeLabel: at("panel/day", Label),
				FreshBtn: at("panel/fresh", Button),
				freshLabel: at("panel/fresh/cost/count", Label),
				closeBtn: at("panel/close", Button),
				rankShopItems: Array.from({ length: 9 }, (_, place) => at(`panel/good${place}`, RankShopItem)),
			}),
		],
		[
			gamePicture("awning", `${RANK_IMAGE_URL}/awning`, { y: TOP - 92 }),
			node(
				"money",
				{ width: 330, y: TOP - 166 },
				[
					use(Layout, { align: "center", spacingX: 24 }),
					use(RankMoneyInfo, {
						coinsLabel: at("./ribbons/amount", AddCoinLabel),
						diamsLabel: at("./diamonds/amount", AddCoinLabel),
					}),
				],
				[counter("ribbons", "item_rosette"), counter("diamonds", "item_diamond")],
			),
			good(0, { y: TOP - 296 }, large, [sentence("name", { size: 36, align: "left", x: -130, y: 46, box: [440, 48] })]),
			sentence("season", { size: 23, color: MUTED, align: "left", x: -130, y: TOP - 322, box: [220, 34] }),
			...rowOf(1, TOP - 518),
			...rowOf(5, TOP - 518 - GOOD.height - GAP),
			sentence("day", { size: 24, color: MUTED, align: "left", x: -326, y: 62 - TOP, box: [300, 34] }),
			costButton("fresh", itemIcon("icon", "item_diamond"), {
				lang: "rank_fresh",
				color: "blue",
				size: "medium",
				width: 320,
				x: 164,
				y: 66 - TOP,
				isOnce: true,
			}),
		],
	),
);

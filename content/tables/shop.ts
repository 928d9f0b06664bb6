import {
	ASSET_TYPE,
	CYCLE_TYPE,
	GameConst,
	ITEM_TYPE,
	SHOP_GOODS_TYPE,
	SHOP_TRIGGER_ID,
	SHOP_TYPE,
	UNLOCKSYS_ID,
} from "../../src/core";
import type { ShopRow, Tables } from "../../src/tables";
import assets from "./assets";
import { byId } from "./curves/curve";
import { card } from "./curves/goods";

const {
	Diamond,
	SlimeExp: shard,
	GoldRushKey: piggykey,
	CaveRushKey: hollowkey,
	HeroLegion: baton,
	Tailt: quirk,
	Fork: fork,
	ToyCoin: token,
	AlchemyCoin: tincture,
	RingChip: shavings,
	ToyChip: cogs,
	SlimeBreakExp: spore,
	MinePickax: pickaxe,
	MineDrill: drill,
	MineBomb: firecracker,
} = ASSET_TYPE;
/** Hours of coins, and of takings. They come one at a time, so nothing may double them. */
const purse = 5001;
const sack = 5002;
const barrow = 5003;
const coach = 5013;

const { Hero, Mine, GoldRush, Trait, Relices, Toy, Alchemy, HeroRush, Rank, Rob } = UNLOCKSYS_ID;

interface Offer {
	/** Amounts by item. */
	readonly goods: Readonly<Record<number, number>>;
	/** What it costs: diamonds or videos. Neither for a present. */
	readonly diamonds?: number;
	readonly videos?: number;
	/** Purchases in a cycle of its page; one when left out. */
	readonly limit?: number;
	/** Lies on the counter from the day that this system opens. */
	readonly since?: UNLOCKSYS_ID;
	readonly more?: Partial<ShopRow>;
}
/** Offers by their names, from the top of the page down. */
type Page = Readonly<Record<string, Offer>>;

/** An entry with room for many goods. */
const large = { resPrefab: "UIShopPackage002" };

/** Once for each player, whenever something new opens. Nothing runs out while somebody thinks it over. */
const packages: Page = {
	lunchbox: { goods: { [Diamond]: 200, [sack]: 1 }, videos: 1 },
	schoolbag: { goods: { [shard]: 40 }, diamonds: 300, since: Hero },
	minerskit: {
		goods: { [pickaxe]: 40, [drill]: 3, [firecracker]: 3 },
		diamonds: 200,
		since: Mine,
		more: large,
	},
	attic: { goods: { [fork]: 150, [hollowkey]: 2 }, diamonds: 400, since: Relices },
	toychest: { goods: { [token]: 60, [cogs]: 100 }, diamonds: 400, since: Toy },
	chemistry: { goods: { [tincture]: 120 }, diamonds: 250, since: Alchemy },
	bandstand: { goods: { [baton]: 2, [shavings]: 100 }, diamonds: 500, since: HeroRush },
	goodcompany: {
		goods: { [card("fox")]: 3, [card("bomb")]: 3, [card("lampmace")]: 3, [card("lampplate")]: 3 },
		diamonds: 800,
		since: Rank,
		more: large,
	},
};

const daily: Page = {
	morning: { goods: { [Diamond]: 200 }, more: { resPrefab: "UIShopLimitFree" } },
	matinee: { goods: { [Diamond]: 100 }, videos: 1, limit: 2 },
	purse: { goods: { [purse]: 1 }, diamonds: 60, limit: 2 },
	shards: { goods: { [shard]: 5 }, diamonds: 100, limit: 2, since: Hero },
	pickaxes: { goods: { [pickaxe]: 15 }, diamonds: 80, limit: 2, since: Mine },
	piggykey: { goods: { [piggykey]: 1 }, diamonds: 150, since: GoldRush },
	quirks: { goods: { [quirk]: 30 }, diamonds: 60, since: Trait },
	hollowkey: { goods: { [hollowkey]: 1 }, diamonds: 200, since: Relices },
	tokens: { goods: { [token]: 10 }, videos: 2, since: Toy },
};

const weekly: Page = {
	filmnight: { goods: { [Diamond]: 400 }, videos: 5, more: { resPrefab: "UIShopLimitBig" } },
	barrow: { goods: { [barrow]: 1 }, diamonds: 250 },
	shardbox: { goods: { [shard]: 40 }, diamonds: 600, limit: 2, since: Hero },
	forks: { goods: { [fork]: 150 }, diamonds: 400, since: Relices },
	toybag: { goods: { [token]: 50, [cogs]: 50 }, diamonds: 500, since: Toy },
	tincture: { goods: { [tincture]: 60 }, diamonds: 250, since: Alchemy },
	coach: { goods: { [coach]: 1 }, diamonds: 200, since: Rob },
	// Once somebody has broken through, and knows what they are for.
	spores: { goods: { [spore]: 5 }, diamonds: 1200, limit: 3, more: { trigger: `${SHOP_TRIGGER_ID.SlimeLevel}|1` } },
};

/** For videos. The first of each a day counts twice, as its entry says. */
const currencies: Page = {
	handful: { goods: { [Diamond]: 60 }, videos: 1, limit: 3 },
	bowlful: { goods: { [Diamond]: 150 }, videos: 3 },
	bucketful: { goods: { [Diamond]: 300 }, videos: 5 },
	glow: { goods: { [shard]: 3 }, videos: 1, limit: 3, since: Hero },
	tools: { goods: { [pickaxe]: 10 }, videos: 1, limit: 3, since: Mine },
	tin: { goods: { [token]: 5 }, videos: 1, limit: 3, since: Toy },
};

/** The items of an offer, with every kind of purse as hours of coins. */
function contents({ goods }: Offer): [item: number, count: number][] {
	return Object.entries(goods).map(([item, count]) => {
		const { type, param } = assets[item];
		return type === ITEM_TYPE.ObtainCoin ? [purse, count * Number(param)] : [Number(item), count];
	});
}

const regular = [daily, weekly].flatMap((page) => Object.values(page));
/** The most diamonds that a video brings, day after day. */
const diamondsPerVideo = Math.max(...regular.map(({ goods, videos }) => (videos ? (goods[Diamond] ?? 0) / videos : 0)));
/** The least that one of an item costs in diamonds, week after week. */
const prices = new Map<number, number>([[Diamond, 1]]);
for (const offer of regular) {
	const [[item, count], ...others] = contents(offer);
	if (!offer.diamonds || others.length > 0) continue;
	prices.set(item, Math.min(prices.get(item) ?? Number.POSITIVE_INFINITY, offer.diamonds / count));
}

/** So many times its price is what an offer is worth, by what the rest of the counter asks; 0 when that is nothing to boast of. */
function worthOf(offer: Offer): number {
	const cost = offer.diamonds ?? (offer.videos ?? 0) * diamondsPerVideo;
	const value = contents(offer).reduce((sum, [item, count]) => sum + count * (prices.get(item) ?? 0), 0);
	return value >= 2 * cost ? Math.floor(value / cost) : 0;
}

/** How goods draw themselves, where they aren't plain items. */
const kinds: Readonly<Partial<Record<ITEM_TYPE, SHOP_GOODS_TYPE>>> = {
	[ITEM_TYPE.Gear]: SHOP_GOODS_TYPE.Gear,
	[ITEM_TYPE.Skill]: SHOP_GOODS_TYPE.Skill,
	[ITEM_TYPE.Partner]: SHOP_GOODS_TYPE.Partner,
};

function goodsText(goods: Offer["goods"]): string {
	const kindOf = (item: number) => kinds[assets[item].type] ?? SHOP_GOODS_TYPE.Asset;
	return Object.entries(goods)
		.map(([item, count]) => `${kindOf(Number(item))}|${item}|${count}`)
		.join();
}

function rows(first: number, page: Page, common: Pick<ShopRow, "type" | "limitCycle" | "resPrefab">): ShopRow[] {
	return Object.entries(page).map(([name, offer], index) => ({
		id: first + index,
		name: `shop_${name}`,
		goods: goodsText(offer.goods),
		currency: offer.videos ? ASSET_TYPE.Ad : Diamond,
		price: offer.videos ?? offer.diamonds ?? 0,
		limitCnt: offer.limit ?? 1,
		trigger: offer.since ? `${SHOP_TRIGGER_ID.Sys}|${offer.since}` : "",
		duration: 0,
		worth: page === packages ? worthOf(offer) : 0,
		priority: index + 1,
		...common,
		...offer.more,
	}));
}

/** Nothing here costs money. */
export default byId([
	{
		id: GameConst.PASS_SHOPID,
		name: "shop_pass",
		type: SHOP_TYPE.Pass,
		goods: "",
		currency: ASSET_TYPE.Ad,
		price: 5,
		limitCycle: CYCLE_TYPE.None,
		limitCnt: 0,
		duration: 0,
		worth: 0,
		priority: 0,
		resPrefab: "UIShopPackage001",
	},
	...rows(1001, packages, {
		type: SHOP_TYPE.Package,
		limitCycle: CYCLE_TYPE.Forever,
		resPrefab: "UIShopPackage001",
	}),
	...rows(GameConst.SHOP_FREE_ID, daily, {
		type: SHOP_TYPE.Daily,
		limitCycle: CYCLE_TYPE.Daily,
		resPrefab: "UIShopLimitSmall",
	}),
	...rows(3001, weekly, { type: SHOP_TYPE.Weekly, limitCycle: CYCLE_TYPE.Weekly, resPrefab: "UIShopLimitSmall" }),
	...rows(4001, currencies, {
		type: SHOP_TYPE.Currency,
		limitCycle: CYCLE_TYPE.Daily,
		resPrefab: "UIShopItemCurrency",
	}).map((row) => ({ ...row, firstDouble: true })),
]) satisfies Tables["shop"];

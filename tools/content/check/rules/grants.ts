/*
 * Works out which items the tables give to players, and checks that special items come only from
 * where they may. The map of sources turns each table, whatever its form, into pairs of item and
 * amount. One helper searches all sources except the permitted ones, the rule on single vouchers
 * reads just the permitted ones, and the rule on treasures pools them all. A table without an
 * entry in the map goes unnoticed by these searches, so a new way to give items needs one.
 */
import { ASSET_TYPE, ITEM_TYPE } from "../../../../src/core";
import type { Tables } from "../../../../src/tables";
import { type Rules, rowsOf, split } from "./rule";

/** An item that a row gives, with the amount as it is written. */
type Grant = readonly [item: number, amount: number | string];

/**
 * The item becomes a number but the amount stays text: "11001|5" gives [11001, "5"]. Whoever
 * compares amounts has to convert them first.
 */
const pairs = (texts: readonly string[]): Grant[] =>
	texts.map((text) => [Number(text.split("|")[0]), text.split("|")[1]]);
/**
 * Items and amounts belong together by position, so both lists need the same order and length.
 */
const sideBySide = (items: readonly number[], amounts: readonly number[]): Grant[] =>
	items.map((item, k) => [item, amounts[k]]);

/** What each table gives to players. */
const sources: { readonly [Name in keyof Tables]?: (table: Tables[Name]) => Grant[] } = {
	// Entries are separated by commas, and what stands before the first bar is cut off:
	// "1|11001|5" leaves "11001|5". Empty pieces are dropped first, because they would otherwise
	// count as item 0.
	shop: (shop) =>
		rowsOf(shop).flatMap(({ goods }) =>
			pairs(
				goods
					.split(",")
					.filter(Boolean)
					.map((entry) => entry.slice(entry.indexOf("|") + 1)),
			),
		),
	rankShop: (shop) => rowsOf(shop).map(({ rankShopId, rankShopNum }) => [rankShopId, rankShopNum]),
	alchemyShop: (shop) => rowsOf(shop).map(({ rankShopId, rankShopNum }) => [rankShopId, rankShopNum]),
	mailbox: (mails) => rowsOf(mails).flatMap(({ asset, count }) => sideBySide(asset, count)),
	pass: (passes) => rowsOf(passes).map(({ extraRewardId }) => [extraRewardId, 1]),
	passRewards: (passes) =>
		rowsOf(passes).flatMap((levels) =>
			rowsOf(levels).flatMap(({ itemId1, count1, itemId2, count2 }): Grant[] => [
				[itemId1, count1],
				[itemId2, count2],
			]),
		),
	quest: (quests) => rowsOf(quests).map(({ asset, count }) => [asset, count]),
	extraReward: (boxes) => rowsOf(boxes).flatMap(({ reward }) => pairs(reward)),
	sevenLogin: (days) => rowsOf(days).flatMap(({ name, count }) => sideBySide(name, count)),
	roulette: (places) => places.map(({ asset, count }) => [asset, count]),
	// One text can hold several pairs here, joined by semicolons: "11001|5;11002|1" gives two
	// grants. The lists of rankBoss hold one pair per text and need no such split.
	rank: (rankings) =>
		rowsOf(rankings).flatMap((row) =>
			[row.rank1Reward, row.rank2Reward, row.rank3Reward, row.rank4Reward, row.rank5Reward]
				.flat()
				.flatMap((text) => pairs(text.split(";").filter(Boolean))),
		),
	rankBoss: (levels) =>
		rowsOf(levels).flatMap((row) =>
			pairs([row.rank1Reward, row.rank2Reward, row.rank3Reward, row.rank4Reward, row.rank5Reward].flat()),
		),
	plunderLevel: (levels) => rowsOf(levels).flatMap(({ reward }) => pairs(reward)),
	plunderQuest: (quests) => rowsOf(quests).map(({ rewardId, coinNum }) => [rewardId, coinNum]),
	// Only ids above 0 count as items.
	mineReward: (finds) =>
		rowsOf(finds).flatMap(({ rewards }) =>
			rewards.filter(({ id }) => id > 0).map(({ id, count }): Grant => [id, count]),
		),
};

/** Where such an item is given although only these tables may. */
function strays(tables: Tables, isMeant: (item: number) => boolean, ...homes: (keyof Tables)[]): string[] {
	return (Object.keys(sources) as (keyof Tables)[])
		.filter((name) => !homes.includes(name))
		.flatMap((name) => {
			// TypeScript can't see that the function and the table belong to the same name, so the
			// cast to never makes the argument fit any of them. Using one name for both lookups
			// keeps the pair matched.
			const grants = sources[name]!(tables[name] as never);
			return grants.filter(([item]) => isMeant(item)).map(([item]) => `${item} in "${name}"`);
		});
}

/**
 * Takes the tables first and returns the test for an item. An id without an asset row is no
 * voucher.
 */
const isVoucher =
	({ assets }: Tables) =>
	(item: number) =>
		assets[item]?.type === ITEM_TYPE.ObtainCoin || assets[item]?.type === ITEM_TYPE.RobCoin;

/** Some items take effect at once, and only some features know how. */
export const grantRules: Rules = {
	"vouchers come by mail and from shops": (tables) =>
		strays(tables, isVoucher(tables), "mailbox", "shop", "rankShop", "alchemyShop"),
	"vouchers come one at a time": (tables) =>
		(["mailbox", "shop", "rankShop", "alchemyShop"] as const).flatMap((name) => {
			const grants = sources[name]!(tables[name] as never);
			// Number is needed because shop amounts are text, and "1" !== 1 would report every
			// voucher sold there.
			return grants.filter(([item, amount]) => isVoucher(tables)(item) && Number(amount) !== 1).map(([item]) => item);
		}),
	"boxes come from the pass, the challenge and plunder levels": (tables) =>
		strays(
			tables,
			(item) => tables.assets[item]?.useMethod === "summon",
			...(["pass", "passRewards", "extraReward", "plunderLevel"] as const),
		),
	"the ring of all keys comes from the ranking and alchemy shops": (tables) =>
		strays(tables, (item) => item === ASSET_TYPE.AllKey, "rankShop", "alchemyShop"),
	"treasures can be paid with what players get": (tables) => {
		const given = new Set(
			Object.entries(sources).flatMap(([name, of]) => of(tables[name as keyof Tables] as never).map(([item]) => item)),
		);
		// What buildings produce counts as obtainable too, although it isn't among the sources.
		const made = new Set(rowsOf(tables.building).map(({ outId }) => outId));
		const wanted = rowsOf(tables.treasureCost).flatMap(({ costNum }) => costNum.map((pair) => split(pair)[0]));
		// Many treasures cost the same items, so the set reports each unobtainable item once.
		return [...new Set(wanted)].filter((item) => !given.has(item) && !made.has(item));
	},
};

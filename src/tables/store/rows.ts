import {
	CYCLE_TYPE,
	IMAGE_ICON_PATH,
	QUEST_ACTIVE_ID,
	QUEST_TYPE,
	QUEST_VALUE_UPDATE_TYPE,
	SHOP_GOODS_TYPE,
	SHOP_ITEM_PATH,
	SHOP_TRIGGER_ID,
	SHOP_TYPE,
} from "../../core";
import {
	choice,
	entries,
	flag,
	frame,
	joined,
	key,
	language,
	list,
	number,
	optional,
	pair,
	prefab,
	type RowOf,
	rowOf,
	text,
	whole,
} from "../fields";

const icon = frame(IMAGE_ICON_PATH);
const item = rowOf("assets");

/** "condition|value" for every condition, separated by ",". */
const trigger = entries(joined(choice(SHOP_TRIGGER_ID), text));
export interface Trigger {
	readonly type: number;
	/** Missing when the condition has none. */
	readonly value: string | undefined;
}

export const shopRow = {
	id: key,
	/** The page that lists it. */
	type: choice(SHOP_TYPE),
	/** "kind|item|amount" for everything that one purchase gives, separated by ",". */
	goods: entries(joined(choice(SHOP_GOODS_TYPE), item, whole(1))),
	/** The item that pays; 0 real money, 99 rewarded videos. */
	currency: item,
	price: number(),
	limitCycle: choice(CYCLE_TYPE),
	/** Purchases in a cycle, 0 for no limit. */
	limitCnt: whole(),
	trigger: optional(trigger),
	/** Days that it stays open, 0 for no end. */
	duration: whole(),
	/** The first purchase of a cycle gives twice the goods. */
	firstDouble: optional(flag),
	/** Shown as "x5 value". */
	worth: number(),
	/** Place in its list, from the top. */
	priority: whole(),
	resPrefab: prefab(SHOP_ITEM_PATH),
	name: language,
};
export type ShopRow = RowOf<typeof shopRow>;
export interface ShopGoods {
	readonly type: number;
	readonly id: number;
	readonly count: number;
}
export type ShopInfo = Omit<ShopRow, "goods" | "trigger"> & {
	readonly goods: readonly ShopGoods[];
	readonly trigger: readonly Trigger[];
};

/** A season of the battle pass. */
export const passRow = {
	/** The box that is granted again and again after the last level. */
	extraRewardId: item,
};
export type PassRow = RowOf<typeof passRow>;

/** A level of the pass: the premium reward, then the free one. */
export const passRewardsRow = {
	itemId1: item,
	count1: whole(1),
	icon1: icon,
	itemId2: item,
	count2: whole(1),
	icon2: icon,
};
export type PassRewardsRow = RowOf<typeof passRewardsRow>;

export const questRow = {
	id: key,
	/** How saves know it: what it asks for. Ids move when a row is put between others. */
	key: optional(text),
	/** The id that it had in saves without such keys. */
	oldId: optional(whole()),
	type: choice(QUEST_TYPE),
	/** What the player does for it. */
	activeId: choice(QUEST_ACTIVE_ID),
	updateType: choice(QUEST_VALUE_UPDATE_TYPE),
	/** How much of it. */
	max: whole(1),
	asset: item,
	count: whole(1),
	/** The reward waits for a rewarded video. */
	ad: optional(flag),
	/** Pass quests: daily or weekly. */
	updateCycle: optional(choice(CYCLE_TYPE)),
	/** Pass quests: only the premium pass may take the reward. */
	receiveDep: optional(flag),
	trigger: optional(trigger),
	title: language,
};
export type QuestRow = RowOf<typeof questRow>;
export type QuestInfo = Omit<QuestRow, "trigger"> & { readonly trigger: readonly Trigger[] };

export const sevenChallengeRow = { id: key, day: whole(1), quest: rowOf("quest") };
export type SevenChallengeRow = RowOf<typeof sevenChallengeRow>;

/** A milestone box of the seven-day challenge. */
export const extraRewardRow = {
	/** Finished quests that open it. */
	number: whole(1),
	/** "item|amount" */
	reward: list(pair(item)),
};
export type ExtraRewardRow = RowOf<typeof extraRewardRow>;
export interface ExtraRewardInfo {
	readonly number: number;
	readonly ids: readonly number[];
	readonly nums: readonly number[];
}

/** What a day of signing in gives: items, and side by side their amounts. */
export const sevenLoginRow = { name: list(item), count: list(whole(1)) };
export type SevenLoginRow = RowOf<typeof sevenLoginRow>;

export const mailRow = {
	id: key,
	title: language,
	desc: language,
	/** Items, and side by side their amounts. */
	asset: list(item),
	count: list(whole(1)),
	/** Taken through a rewarded video. */
	ad: optional(flag),
	/** How often it comes, −1 for always. */
	times: whole(-1),
	/** 1 a normal level reached, 2 a chain quest passed. */
	receiveType: choice([1, 2]),
	receive: whole(),
	/** 0 always, 1 on a weekday, 2 on a date. */
	timeType: choice([0, 1, 2]),
	/** The weekday from 0 for Sunday, or the date. */
	time: text,
};
export type MailRow = RowOf<typeof mailRow>;

export const rouletteRow = {
	id: whole(),
	/** Weight in the draw. */
	widget: whole(),
	asset: item,
	count: whole(1),
};
export type RouletteRow = RowOf<typeof rouletteRow>;

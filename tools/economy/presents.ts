import assets from "../../content/tables/assets";
import extraReward from "../../content/tables/extraReward";
import mailbox from "../../content/tables/mailbox";
import passRewards from "../../content/tables/passRewards";
import quest from "../../content/tables/quest";
import roulette from "../../content/tables/roulette";
import sevenChallenge from "../../content/tables/sevenChallenge";
import sevenLogin from "../../content/tables/sevenLogin";
import shop from "../../content/tables/shop";
import { ASSET_TYPE, GameConst, QUEST_ACTIVE_ID, QUEST_TYPE, UNLOCKSYS_ID } from "../../src/core";
import type { QuestRow } from "../../src/tables";
import { type Claim, chainClaims } from "./chain";
import * as plan from "./plan";
import { at, type Moment } from "./player";
import { goldRushDays, type RushDay } from "./rush";
import { type Opening, openings } from "./unlocks";

/** What a player has seen of the game up to some day. */
interface Stay {
	readonly day: number;
	/** Days whose presents are taken, the running one by shares: that needs an hour and a half. */
	readonly mornings: number;
	readonly level: number;
	readonly claims: readonly Claim[];
	readonly openings: readonly Opening[];
	readonly rushes: readonly RushDay[];
}

/** Amounts of items, in the order in which they are given. */
type Gifts = readonly (readonly [item: number, count: number])[];

const rewards = (quests: readonly QuestRow[]): Gifts => quests.map(({ asset, count }) => [asset, count]);
const times = (gifts: Gifts, many: number): Gifts => gifts.map(([item, count]) => [item, count * many]);
const sideBySide = (items: readonly number[], counts: readonly number[]): Gifts =>
	items.map((item, index) => [item, counts[index]]);

/** Quests that need a video. */
const filmed = [QUEST_ACTIVE_ID.ReceiveBless, QUEST_ACTIVE_ID.ReceiveChest];

/** Challenges that are done by then: each on its own day, without videos. */
function challenges({ day }: Stay): QuestRow[] {
	return Object.values(sevenChallenge)
		.filter((row) => row.day - 0.5 <= day)
		.map((row): QuestRow => quest[row.quest])
		.filter(({ activeId }) => !filmed.includes(activeId));
}

/** Stamps of an average day: three quests of the day and two of the week. */
function stampsPerDay(): number {
	const average = (cycle: number) => {
		const some = Object.values<QuestRow>(quest).filter(
			({ updateCycle, receiveDep }) => updateCycle === cycle && !receiveDep,
		);
		return some.reduce((sum, { count }) => sum + count, 0) / some.length;
	};
	return 3 * average(1) + (2 * average(2)) / 7;
}

/** Everything that is given for playing, without a video. */
const sources: Readonly<Record<string, (stay: Stay) => Gifts>> = {
	chain: ({ claims, day }) => rewards(claims.filter((claim) => claim.day <= day).map((claim) => claim.quest)),
	daily: ({ mornings, openings }) =>
		Object.values<QuestRow>(quest)
			.filter(({ type, ad }) => type === QUEST_TYPE.Daily && !ad)
			.flatMap((one) => {
				const system = UNLOCKSYS_ID[Number(one.trigger?.split("|")[1])];
				const since = openings.find(({ name }) => name === system)?.day ?? 0;
				return times(rewards([one]), Math.max(0, mornings - Math.floor(since)));
			}),
	challenge: (stay) => rewards(challenges(stay)),
	boxes: (stay) =>
		Object.values(extraReward)
			.filter(({ number }) => number <= challenges(stay).length)
			.flatMap(({ reward }) => reward.map((pair) => pair.split("|").map(Number) as [number, number])),
	"signing in": ({ day }) =>
		Object.values(sevenLogin)
			.slice(0, Math.floor(day) + 1)
			.flatMap(({ name, count }) => sideBySide(name, count)),
	wheel: ({ mornings }) => {
		const all = roulette.reduce((sum, { widget }) => sum + widget, 0);
		return roulette.map(({ asset, count, widget }) => [asset, (mornings * count * widget) / all]);
	},
	pass: ({ day }) =>
		Object.values(passRewards[1])
			.slice(0, Math.floor((day * stampsPerDay()) / GameConst.PASS_MAX_EXP))
			.map(({ itemId2, count2 }) => [itemId2, count2]),
	letters: ({ day, level }) =>
		Object.values(mailbox)
			.filter(({ ad, timeType, receiveType, receive }) => !ad && !timeType && receiveType === 1 && receive <= level)
			// The post comes with the next start.
			.flatMap(({ asset, count }) => (day < 0.1 ? [] : sideBySide(asset, count))),
	shop: ({ mornings }) => {
		const [, item, count] = shop[GameConst.SHOP_FREE_ID].goods.split("|").map(Number);
		return [[item, mornings * count]];
	},
	"Snuffer's Gate": ({ mornings, rushes }) =>
		rushes.slice(0, Math.ceil(mornings)).map(({ difficulty }, day) => {
			const each = GameConst.BOSS_RUSH_BASE_REWARD_COUNT + 10 * difficulty;
			return [ASSET_TYPE.Diamond, Math.min(1, mornings - day) * GameConst.BOSS_AUTO_REPLENISHED_COUNT * each];
		}),
	mine: ({ day }) => times(plan.tileFinds, plan.tilesDug(day)),
};

/** What a player has been given by some day: amounts by item. */
export function presents(moments: readonly Moment[]): (day: number) => (item: number) => number {
	const common = {
		claims: chainClaims(moments),
		openings: openings(moments),
		rushes: goldRushDays(moments, Math.ceil(moments[moments.length - 1].day)),
	};
	return (day) => {
		const mornings = Math.floor(day) + Math.min(1, 16 * (day % 1));
		const stay = { ...common, day, mornings, level: at(moments, day).level };
		const all = Object.values(sources).flatMap((giftsOf) => giftsOf(stay));
		return (item) => all.reduce((sum, [given, count]) => sum + (given === item ? count : 0), 0);
	};
}

/** Diamonds for the cards that the schedule counts on, less those that are won or lie in boxes. */
export function priceOfCards(day: number, given: (item: number) => number): number {
	const boxes = [ASSET_TYPE.SummonBox, ASSET_TYPE.SummonBoxBig, ASSET_TYPE.SummonBoxSuper];
	const boxed = boxes.reduce((sum, box) => sum + given(box) * assets[box].param!, 0);
	const cardPrice = GameConst.SUMMON_PRICE_NORMAL / 11;
	return Math.max(0, 3 * plan.cardsDrawn(day) - plan.cardsWon(day) - boxed) * cardPrice;
}

/*
 * Checks the tables of shop, summoning, passes, quests and events against rules, each keyed by the
 * sentence that it proves. A rule takes the tables and answers with yes or no, or with a list of
 * what breaks it, which is empty when the rule holds. Shop and quests read their triggers through
 * the same two helpers. The order of the quest chain is judged by two maps: one from an activity
 * to the system it needs, one from a kind of condition to the activity that meets it.
 */
import {
	ASSET_TYPE,
	GameConst,
	MAX_QUALITY,
	QUEST_ACTIVE_ID,
	QUEST_TYPE,
	QUEST_VALUE_UPDATE_TYPE,
	SHOP_TRIGGER_ID,
	SHOP_TYPE,
	UIPrefabs,
	UNLOCKSYS_ID,
	UnlockSysType,
} from "../../../../src/core";
import type { Tables } from "../../../../src/tables";
import { count, every, isExactly, isRising, keysOf, missing, type Rules, repeated, rowsOf, span, sum } from "./rule";

const { Chain, Daily, Pass, SevenChallenge } = QUEST_TYPE;
const A = QUEST_ACTIVE_ID;

/** What players do of which the game knows the total, not only that it happened again. */
const MEASURED = [
	A.ClearStage,
	A.ClearBoss,
	A.ClearGold,
	A.SummonGear,
	A.SummonSkill,
	A.SummonPartner,
	...span(A.EnhanceAtk, A.EnhanceTriple),
	A.MineDig,
	A.MineResearch,
	A.ClearDwarvenKing,
	A.HeroLvup,
	A.ClearCaveRush,
	A.GetRelic,
	A.ObtainReceive,
	A.ClearLegionRush,
];

/** The prefabs that can stand in a list of the shop; the others are parts of these. */
const ENTRIES = UIPrefabs.ShopItems.map(({ url }) => url.split("/").at(-1)!).filter((name) => !name.includes("Symbol"));

/** Conditions of a text like "7|701,1|30". */
const conditionsOf = (trigger = "") =>
	trigger
		.split(",")
		.filter(Boolean)
		.map((piece) => piece.split("|"));

/** Whether what a condition waits for exists. */
function isReal([type, value]: string[], { hero, pass }: Tables): boolean {
	switch (Number(type)) {
		case SHOP_TRIGGER_ID.Sys:
			return Number(value) in UNLOCKSYS_ID;
		case SHOP_TRIGGER_ID.Hero:
			return value in hero;
		case SHOP_TRIGGER_ID.Pass:
			return value in pass;
		case SHOP_TRIGGER_ID.StartDate:
		case SHOP_TRIGGER_ID.CloseDate:
			return !Number.isNaN(Date.parse(value));
		// Other kinds wait for a number from 0 up. Text that is no number becomes NaN, as does the
		// missing value of a condition without a bar, and NaN >= 0 is false.
		default:
			return value !== "" && Number(value) >= 0;
	}
}

/** What must be open before a player can do these. */
const NEEDS: Readonly<Partial<Record<QUEST_ACTIVE_ID, UNLOCKSYS_ID>>> = {
	[A.ClearBoss]: UNLOCKSYS_ID.BossRush,
	[A.ClearGold]: UNLOCKSYS_ID.GoldRush,
	[A.ClearDwarvenKing]: UNLOCKSYS_ID.Trait,
	[A.ClearCaveRush]: UNLOCKSYS_ID.Relices,
	[A.ClearLegionRush]: UNLOCKSYS_ID.HeroRush,
	[A.SummonGear]: UNLOCKSYS_ID.Equip,
	[A.SummonSkill]: UNLOCKSYS_ID.Skill,
	[A.SummonPartner]: UNLOCKSYS_ID.Partner,
	[A.DailyQuest]: UNLOCKSYS_ID.Task,
	[A.EnhanceDouble]: UNLOCKSYS_ID.DoubleShotAtribute,
	[A.EnhanceTriple]: UNLOCKSYS_ID.TripleShotAtribute,
	[A.EnhanceGear]: UNLOCKSYS_ID.Equip,
	[A.EnhanceSkill]: UNLOCKSYS_ID.Skill,
	[A.MineDig]: UNLOCKSYS_ID.Mine,
	[A.MineResearch]: UNLOCKSYS_ID.Mine,
	[A.MineUsePickax]: UNLOCKSYS_ID.Mine,
	[A.ObtainReceive]: UNLOCKSYS_ID.Hangup,
	[A.HeroLvup]: UNLOCKSYS_ID.Hero,
	[A.GetRelic]: UNLOCKSYS_ID.Relices,
	[A.EnhanceRelic]: UNLOCKSYS_ID.Relices,
};

/** The quest that asks for what opens a system, by the kind of its condition. */
const OPENERS: Readonly<Partial<Record<UnlockSysType, QUEST_ACTIVE_ID>>> = {
	[UnlockSysType.Level]: A.ClearStage,
	[UnlockSysType.DoubleShot]: A.EnhanceAspd,
	[UnlockSysType.TripleShot]: A.EnhanceDouble,
};

/**
 * Comparing two yes-or-no answers works both ways: a second row of the pass type fails, and so
 * does the pass's own row with another type. The free row also fails when it is absent, since
 * undefined is not 0.
 */
export const shopRules: Rules = {
	"row 1 is the premium pass, and its price is a number of videos": ({ shop }) =>
		every(
			shop,
			({ type, price }, id) =>
				(type === SHOP_TYPE.Pass) === (id === GameConst.PASS_SHOPID) && (type !== 0 || price > 0),
		),
	"row 2001 is free": ({ shop }) => shop[GameConst.SHOP_FREE_ID]?.price === 0,
	"goods stand in the list with one of the six entries": ({ shop }) =>
		every(shop, ({ resPrefab }) => ENTRIES.includes(resPrefab)),
	"conditions wait for something that exists": (tables) =>
		every(tables.shop, ({ trigger }) => conditionsOf(trigger).every((condition) => isReal(condition, tables))),
	"every page has goods": ({ shop }) => span(1, 4).filter((page) => !rowsOf(shop).some(({ type }) => type === page)),
};

/**
 * With four counts, levels 1 to 5 need weights; without the constant, level 1 alone. The sum must
 * hit 1e6 exactly, so rounded shares that miss it by one are refused.
 */
export const summonRules: Rules = {
	"every summon level has weights, and no more": ({ summonWidget, const: { SUMMON_LVUP_COUNTS = [] } }) =>
		isExactly(summonWidget, span(1, SUMMON_LVUP_COUNTS.length + 1)),
	"up to seven weights make up 100 %": ({ summonWidget, summonExtra }) =>
		[summonWidget, summonExtra].flatMap((table) =>
			every(table, (weights) => weights.length <= MAX_QUALITY && sum(weights) === 1e6),
		),
	"every weight draws gear, partners and skills": ({ summonWidget, summonExtra, gear, partner, skill }) => {
		const kinds = [rowsOf(gear), rowsOf(partner), rowsOf(skill).filter(({ type }) => type === 2)];
		const isDrawable = (quality: number) => kinds.every((cards) => cards.some((card) => card.quality === quality));
		// Index 0 stands for quality 1. Weights of 600000, 0 and 400000 need cards of quality 1
		// and 3 in all three kinds, while quality 2 may be absent.
		return [summonWidget, summonExtra].flatMap((table) =>
			every(table, (weights) => weights.every((weight, index) => weight === 0 || isDrawable(index + 1))),
		);
	},
};

/**
 * Levels are counted, not compared by number. A season without rewards counts as 0 and fails
 * instead of throwing.
 */
export const passRules: Rules = {
	"every season has rewards for 30 levels": ({ pass, passRewards }) =>
		every(pass, (_row, id) => keysOf(passRewards[id] ?? {}).length === GameConst.PASS_MAX_LEVEL),
	"the reward after the last level is one that opens at once": ({ pass, assets }) =>
		every(pass, ({ extraRewardId }) => assets[extraRewardId]?.useMethod !== ""),
};

export const questRules: Rules = {
	"the chain runs from 20001 without gaps": ({ quest }) => {
		const chain = keysOf(quest).filter((id) => quest[id].type === Chain);
		// Each id is held against its position, so one gap lists all that follow it: of 20001,
		// 20002, 20004 and 20005, the last two are named.
		return chain.filter((id, index) => id !== 20001 + index);
	},
	"the chain asks for nothing before it has led there": ({ quest, levelUnlock }) => {
		// The highest goal that earlier quests of the chain have set for each activity. The filter
		// below fills this while it judges, so it depends on the rows coming in the order of the
		// chain.
		const reached: Partial<Record<QUEST_ACTIVE_ID, number>> = {};
		return rowsOf(quest)
			.filter(({ type }) => type === Chain)
			.filter(({ activeId, max }) => {
				// An activity without an entry in NEEDS finds no condition here; its threshold
				// stays undefined and the quest counts as open.
				const condition = rowsOf(levelUnlock).find(({ type }) => type === NEEDS[activeId]);
				const opener = condition && OPENERS[condition.unlockType];
				// A level opens what waits for the next one.
				const threshold = condition && condition.unlockValue - (opener === A.ClearStage ? 1 : 0);
				// A system that opens at level 20 has threshold 19, so an earlier quest must have
				// asked for stage 19 or more. A condition without an opener has 0 reached and
				// stays locked for thresholds above 0.
				const isLocked = threshold !== undefined && !((reached[opener!] ?? 0) >= threshold);
				// Noted after the judgement, so that a quest can't open its own system. The
				// maximum keeps a later, smaller goal from taking back what was reached.
				reached[activeId] = Math.max(reached[activeId] ?? 0, max);
				return isLocked;
			})
			.map(({ id }) => id);
	},
	"every kind of quest is there": ({ quest }) =>
		[Daily, Chain, Pass, SevenChallenge]
			.filter((kind) => !rowsOf(quest).some(({ type }) => type === kind))
			.map((kind) => QUEST_TYPE[kind]),
	// the game never reports these
	"nobody waits for levels of partners": ({ quest }) => every(quest, ({ activeId }) => activeId !== A.EnhancePartner),
	"quests for a total ask for something that has one": ({ quest }) =>
		every(
			quest,
			({ updateType, activeId }) => updateType !== QUEST_VALUE_UPDATE_TYPE.Set || MEASURED.includes(activeId),
		),
	"only daily quests wait for a video": ({ quest }) => every(quest, ({ ad, type }) => !ad || type === Daily),
	"pass quests, and no others, give pass experience": ({ quest }) =>
		every(quest, ({ asset, type }) => (asset === ASSET_TYPE.PassExp) === (type === Pass)),
	"pass quests come daily or weekly": ({ quest }) =>
		every(quest, ({ updateCycle, type }) => type !== Pass || updateCycle === 1 || updateCycle === 2),
	"conditions wait for something that exists": (tables) =>
		every(tables.quest, ({ trigger }) => conditionsOf(trigger).every((condition) => isReal(condition, tables))),
};

export const eventRules: Rules = {
	"the challenge has the quests that are made for it, each once": ({ sevenChallenge, quest }) => {
		const listed = rowsOf(sevenChallenge).map((row) => row.quest);
		const made = keysOf(quest).filter((id) => quest[id].type === SevenChallenge);
		// Compared in both directions, for quests listed but not made for it and the reverse. A
		// quest listed twice would pass both, so repeats are added.
		return [...missing(listed, made), ...missing(made, listed), ...repeated(listed)];
	},
	"the challenge opens something on each of seven days": ({ sevenChallenge }) =>
		missing(
			span(1, 7),
			rowsOf(sevenChallenge).map(({ day }) => day),
		),
	"at most seven boxes, each for more quests, the last within reach": ({ extraReward, sevenChallenge }) => {
		const steps = rowsOf(extraReward).map(({ number }) => number);
		// As the steps rise, the last is the highest and the only one to hold against the number
		// of quests. Without boxes it is undefined, and the rule fails.
		return steps.length <= 7 && isRising(steps) && steps.at(-1)! <= keysOf(sevenChallenge).length;
	},
	"signing in gives something on seven days": ({ sevenLogin }) => isExactly(sevenLogin, span(1, 7)),
	"every item has an amount": ({ sevenLogin, mailbox }) => [
		...every(sevenLogin, ({ name, count: amounts }) => name.length === amounts.length && name.length > 0),
		...every(mailbox, ({ asset, count: amounts }) => asset.length === amounts.length),
	],
	// months count from 0, as the game's calendar does
	"letters come on a weekday from 0 to 6 or on a date like 2027-0-31": ({ mailbox }) =>
		every(mailbox, ({ timeType, time }) => {
			const [year, month, day] = time.split("-").map(Number);
			// Date rolls over days that a month lacks: "2027-1-30" lands in March, so its month is
			// 2 instead of 1. A weekday like "3" has no month and gives false here, which type 1
			// doesn't ask for.
			const isDate = new Date(year, month, day).getMonth() === month && day > 0;
			return timeType === 0 || (timeType === 1 ? /^[0-6]$/.test(time) : isDate);
		}),
	"the wheel has nine places, each with an id of its own": ({ roulette }) =>
		roulette.length === 9 && repeated(roulette.map(({ id }) => id)).length === 0,
	"something can be won": ({ roulette }) => count(roulette, ({ widget }) => widget > 0) > 1,
};

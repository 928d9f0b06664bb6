import { LEGION_IMAGE_URL, LegionHeroRingAddType, LegionUpType, RANK_UP_TYPE } from "../../core";
import type { CardRewards } from "../battle/rows";
import {
	amount,
	choice,
	entries,
	frame,
	joined,
	key,
	language,
	list,
	number,
	type Pair,
	pair,
	type RowOf,
	rowOf,
	rowOrNone,
	text,
	whole,
} from "../fields";

/** "item|amount" */
const rewards = list(pair(rowOf("assets")));

/** A wave of a legion run. */
export const legionWaveRow = {
	/** 2 for a wave of strong enemies. */
	waveType: choice([1, 2]),
	/** Boons on offer before it. */
	propNum: whole(1),
};
export type LegionWaveRow = RowOf<typeof legionWaveRow>;

/** "enemy|count" for each of the groups that may come with a boon. */
const groups = list(list(pair(rowOf("enemy"))));

/** A boon of a legion run, and the enemies that come with it. */
export const legionRandRow = {
	name: language,
	icon: frame(LEGION_IMAGE_URL),
	/** The attribute it raises; 0 raises the quality of the ring. */
	propId: rowOrNone("prop"),
	propWeight: whole(),
	/** Whom it helps: the squad for this run, or the ring for good. */
	upType: choice(LegionUpType),
	/** The bonus at difficulty 1, and its growth per difficulty. */
	upNum: number(),
	upNumUP: number(),
	/** One of these groups comes in an ordinary wave … */
	enemies: groups,
	/** … and one of these in a strong one. */
	powerEnemies: groups,
};
export type LegionRandRow = RowOf<typeof legionRandRow>;
/** A boon as it is offered. */
export interface LegionOffer {
	id: number;
	propId: number;
	upType: LegionUpType;
	upNumValue: number;
	/** "enemy|count" for the wave that follows. */
	enemy: readonly Pair[];
	isPowerEnemy: boolean;
}

/** What the size of the squad does for the ring of the run. */
export const legionHeroRow = { id: key, ringAdd: choice(LegionHeroRingAddType), ringAddNum: whole() };
export type LegionHeroRow = RowOf<typeof legionHeroRow>;

/** A difficulty of the legion run. */
export const legionRushRow = {
	/** Factors of damage and health in the first wave, and by what each further wave multiplies them. */
	multiAtk: amount,
	multiHP: amount,
	multiAtkUP: number(1),
	multiHPUP: number(1),
	/** "quality|cards" for a won run. */
	reward: list(pair(whole(1, 7))),
};
export type LegionRushRow = RowOf<typeof legionRushRow>;
export type LegionRushInfo = Omit<LegionRushRow, "reward"> & CardRewards;

/** By place from the top: "item|amount" for everything that the place gives, separated by ";". */
const placeRewards = list(entries(pair(rowOf("assets")), ";"));

export const rankRow = {
	name: language,
	/** Places, the player's included. */
	rankPlayerNum: whole(2),
	/** Start of the first period: "YYYY-MM-DD HH:mm-ss". */
	rankStartTime: text,
	/** Days of a period. */
	rankTime: whole(1),
	/** Diamonds for the first boss ticket of a day, and what each further one costs more. */
	rankBossGemValue: whole(),
	rankBossGemUp: whole(),
	rankBossId: rowOf("enemy"),
	/** Which of the five reward lists counts. */
	type: whole(1, 5),
	rank1Reward: placeRewards,
	rank2Reward: placeRewards,
	rank3Reward: placeRewards,
	rank4Reward: placeRewards,
	rank5Reward: placeRewards,
};
export type RankRow = RowOf<typeof rankRow>;
type FiveRewards = `rank${1 | 2 | 3 | 4 | 5}Reward`;
export type RankInfo = Omit<RankRow, FiveRewards> & {
	readonly id: string;
	readonly rankRewards: readonly (readonly string[])[];
};

/** A rival that the game plays. */
export const rankAiNameRow = {
	id: key,
	enName: text,
	cnName: text,
	/** Points when it joins. */
	point: whole(),
};
export type RankAiNameRow = RowOf<typeof rankAiNameRow>;
/** A player of a ranking, as the save keeps it. */
export interface RankPlayer {
	/** 0 for the player. */
	id: number;
	enName: string;
	cnName: string;
	/** The name in every language but Chinese. */
	engName: string;
	point: number;
	refreshTimes: number;
	/** Game clock, in milliseconds. */
	lastRefreshStamp: number;
}

export const rankLeagueRow = {
	/** "move|first-last": where the places from first to last go at the end of a period. */
	upRank: list(joined(choice(RANK_UP_TYPE), text)),
	/** By place from the top, "place|n": how often a day the rival there scores at most … */
	aiTimeMax: list(pair(whole())),
	/** … and the chance in percent that it does. */
	aiTimeProbability: list(pair(whole(), whole(0, 100))),
	/** Leads of the player over the second place, and side by side by how much they raise its chance. */
	aiTimeCondition: list(whole()),
	aiTimeUp: list(whole()),
	/** Where the boss's level starts. */
	bossRealLevel: whole(),
};
export type RankLeagueRow = RowOf<typeof rankLeagueRow>;

/** The ranking boss at a level. */
export const rankBossRow = {
	id: key,
	/** In the first of ten stages, and by what each further stage multiplies it. */
	atk: amount,
	hp: amount,
	atkUp: number(1),
	hpUp: number(1),
	/** By league: points, coins, and what else a fight gives. */
	rank1Reward: rewards,
	rank2Reward: rewards,
	rank3Reward: rewards,
	rank4Reward: rewards,
	rank5Reward: rewards,
	/** From, to: a random bonus on every amount. */
	rewardUp: list(whole()),
	/** Share of the amounts for a lost fight. */
	failReward: number(0, 1),
};
export type RankBossRow = RowOf<typeof rankBossRow>;
export type RankBossInfo = Omit<RankBossRow, FiveRewards> & {
	/** By league, from 1. */
	readonly rankRewards: readonly (readonly Pair[])[];
};

/** A good of the ranking shop or of the alchemy shop. */
export const positionedGoodRow = {
	id: key,
	/** Places of the shop where it may stand. */
	rankShopPos: list(whole()),
	rankShopId: rowOf("assets"),
	rankShopNum: whole(1),
	rankShopCost: whole(),
	/** Weight in the draw for a place. */
	rankShopWeight: whole(),
};
export type RankShopRow = RowOf<typeof positionedGoodRow>;

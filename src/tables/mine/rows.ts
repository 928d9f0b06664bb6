import { IMAGE_ICON_PATH, ROB_IMAGE_URL } from "../../core";
import {
	amount,
	choice,
	factor,
	frame,
	key,
	language,
	layout,
	list,
	number,
	optional,
	pair,
	type RowOf,
	record,
	rowOf,
	rowOrNone,
	whole,
} from "../fields";
import { MINE_REWARD_TYPE } from "./MineRewardCfg";

/** A band of the mine, down to its key in metres. */
export const mineRow = {
	meter: key,
	/** The layout it begins with, and how many further ones follow in turn. */
	enter: layout,
	total: whole(0, 9),
	cfg1: optional(layout),
	cfg2: optional(layout),
	cfg3: optional(layout),
	cfg4: optional(layout),
	cfg5: optional(layout),
	cfg6: optional(layout),
	cfg7: optional(layout),
	cfg8: optional(layout),
	cfg9: optional(layout),
};
export type MineRow = RowOf<typeof mineRow>;
export type MineInfo = MineRow & {
	/** All layouts, the entry first. */
	readonly cfgs: readonly string[];
};
/** Item 0–14, tile 0–6, and the mark −1, 0 or 1 of blocks that cover several cells. */
export type MineCell = readonly [item: number, tile: number, mark: number];
/** Rows from top to bottom, six cells each. */
export type MineLayout = readonly (readonly MineCell[])[];

export const mineResearchRow = {
	id: key,
	name: language,
	icon: frame(IMAGE_ICON_PATH),
	propType: rowOf("prop"),
	/** The whole bonus at levels 1, 2, … */
	value: list(number()),
	/** Mine cubes from level 0, 1, … to the next; the last one holds for all further levels. */
	expend: list(whole()),
	/** Minutes of the first level; each further one takes twice as long. */
	researchTime: number(),
	/** Diamonds to finish at once, and for each minute more than these cover. */
	minFastComplete: whole(1),
	minuteFastComplete: whole(1),
	/** Researches that must be complete before. */
	pre: list(rowOf("mineResearch")),
};
export type MineResearchRow = RowOf<typeof mineResearchRow>;
export type MineResearchInfo = MineResearchRow & { readonly maxLevel: number };

/** What a find in the mine may hold; one of the rewards is drawn by weight. */
export const mineRewardRow = {
	rewards: list(
		record({
			type: choice(MINE_REWARD_TYPE),
			/** 0 for gear. */
			id: rowOrNone("assets"),
			count: whole(1),
			weight: whole(1),
		}),
	),
};
export type MineRewardRow = RowOf<typeof mineRewardRow>;
export interface MineReward {
	type: MINE_REWARD_TYPE;
	id: number;
	count: number;
}

/** Down to the key in metres: the weights of gear of quality 1, 2, … */
export const mineRewardGearRow = { widget: list(whole()) };
export type MineRewardGearRow = RowOf<typeof mineRewardGearRow>;

export const buildingRow = {
	id: key,
	name: language,
	desc: language,
	icon: frame(ROB_IMAGE_URL),
	/** The kind of hero that works best here. */
	buildingType: whole(1, 4),
	/** Seconds of a cycle. */
	time: whole(1),
	/** The coin it makes, and the plunder experience of a cycle. */
	outId: rowOf("assets"),
	outExpNum: whole(),
	/** What its levels cost. */
	levelUpId: rowOf("assets"),
	/** Plunder level that opens it. */
	unlockLevel: whole(1),
	/** Below this level a hero makes less. */
	goodLevel: whole(1),
};
export type BuildingRow = RowOf<typeof buildingRow>;

/** A level of a building; 0 is the building before it is built. */
export const buildingLevelRow = {
	buildingId: whole(4001, 4008),
	buildingLevel: whole(),
	/** Coins of a cycle, and the most that it holds. */
	outNum: amount,
	maxStock: amount,
	/** Price of the next level. */
	levelCost: amount,
};
export type BuildingLevelRow = RowOf<typeof buildingLevelRow>;

export const plunderLevelRow = {
	id: key,
	plunderLevel: key,
	/** Experience to the next level. */
	needExp: factor,
	/** Percent that this level adds to all buildings. */
	plunderAdd: number(),
	/** "item|amount" for reaching it. */
	reward: list(pair(rowOf("assets"))),
};
export type PlunderLevelRow = RowOf<typeof plunderLevelRow>;
export type PlunderLevelInfo = Omit<PlunderLevelRow, "reward"> & {
	readonly ids: readonly number[];
	readonly nums: readonly number[];
};

export const plunderQuestRow = {
	id: key,
	/** 1 a building's level, 2 the plunder level. */
	questType: choice([1, 2]),
	/** 0 for the plunder level. */
	buildingId: rowOrNone("assets"),
	needLevel: whole(1),
	rewardId: rowOf("assets"),
	coinNum: whole(1),
};
export type PlunderQuestRow = RowOf<typeof plunderQuestRow>;

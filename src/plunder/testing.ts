/*
 * Builds a small island for tests and starts a player on it. The tables, the heroes and a save in
 * the packed shape come from here, and a test lays its own tables and save over them.
 * startTestIsland starts the player, loads the heroes and hands over to openIsland, which reads
 * the island from the save. A test that wants another start calls openIsland by itself.
 */
import { ASSET_TYPE } from "../core";
import type { TestGame } from "../core/testing";
import { HeroData } from "../player";
import { playerTables, startTestPlayer, type TestPlayerOptions } from "../player/testing";
import type { SomeTables } from "../tables/testing";
import { MgrRob } from "./MgrRob";

const { RobCoin1: penny, RobCoin2: shilling, Diamond: diamond, SummonBox: box } = ASSET_TYPE;
const { RobBuild1: grove, RobBuild2: pond, RobBuild3: quarry } = ASSET_TYPE;

/** Heroes who like the grove and the pond. */
export const forester = 41101;
export const fisher = 41102;

/**
 * The given row is spread last, so it wins over these defaults. A hero of level 1 loses nothing
 * where goodLevel is 1. The pond asks for 4, so he is 3 levels short there, and plunderHero takes
 * 10 percent off the rate for that gap.
 */
const place = (id: number, row: object) => ({
	id,
	time: 10,
	buildingType: 1,
	outId: penny,
	outExpNum: 2,
	levelUpId: penny,
	unlockLevel: 1,
	goodLevel: 1,
	...row,
});
/**
 * Keys are 100 times the place plus the level: the pond, at place 2, gets 200, 201 and 202. Level
 * 0 has a row too, since a building is at 0 until it is built.
 */
const levelsOf = (buildingId: number, place: number, maxStock: string) =>
	[0, 1, 2].map((buildingLevel) => [
		100 * place + buildingLevel,
		{ buildingId, buildingLevel, outNum: "10", maxStock, levelCost: ["0", "50", "1A"][buildingLevel] },
	]);

/** Three buildings of two levels, three plunder levels and three quests. */
export const islandTables = {
	hero: {
		...playerTables.hero,
		[forester]: { ...playerTables.hero[41101], heroType: 1, grade: 1 },
		[fisher]: { ...playerTables.hero[41101], id: fisher, heroType: 2, grade: 1 },
	},
	building: {
		[grove]: place(grove, { name: "grove" }),
		[pond]: place(pond, { buildingType: 2, time: 600, goodLevel: 4 }),
		[quarry]: place(quarry, { buildingType: 4, outId: shilling, unlockLevel: 3 }),
	},
	buildingLevel: Object.fromEntries([
		...levelsOf(grove, 1, "100"),
		...levelsOf(pond, 2, "200"),
		...levelsOf(quarry, 3, "100"),
	]),
	plunderHero: { 1: 2, 2: 5, 3: 10 },
	plunderLevel: {
		1: { id: 1, plunderLevel: 1, needExp: 100, plunderAdd: 0, reward: [`${grove}|1`] },
		2: { id: 2, plunderLevel: 2, needExp: 200, plunderAdd: 5, reward: [`${diamond}|30`, `${penny}|7`] },
		3: { id: 3, plunderLevel: 3, needExp: 300, plunderAdd: 0, reward: [`${box}|1`] },
	},
	plunderQuest: {
		1: { id: 1, questType: 1, buildingId: grove, needLevel: 1, rewardId: diamond, coinNum: 5 },
		2: { id: 2, questType: 2, buildingId: 0, needLevel: 2, rewardId: penny, coinNum: 9 },
		3: { id: 3, questType: 1, buildingId: grove, needLevel: 2, rewardId: penny, coinNum: 9 },
	},
	assets: { ...playerTables.assets, [box]: { type: 1, useMethod: "summon", param: 11 } },
} satisfies SomeTables;

/**
 * The order is that of the fields in placeForm. In the same way, the window of a saved island
 * holds the end of the speed-up first and its beginning second.
 */
export type SavedBuilding = [
	level: number,
	heroId: number,
	startTime: number,
	coins: string,
	experience: string,
	storage: string,
];

/** How an island is saved. */
export const saved = (
	buildings: Record<number, SavedBuilding>,
	window = [-1, -1],
	level = 1,
	exp: string | number = 0,
) => ({ robDataKey: [buildings, ...window, level, exp] });

/** A player with two heroes and an island. */
export async function startTestIsland({ save, tables, ...options }: TestPlayerOptions = {}): Promise<TestGame> {
	const roster = { battleId: forester, heroDatas: { [forester]: [1, 0, 0], [fisher]: [1, 0, 0] }, battleMembers: [] };
	// Tables and save are merged by their top keys only: a test that passes `building` replaces
	// all three buildings, not one of them.
	const game = await startTestPlayer({
		...options,
		tables: { ...islandTables, ...tables },
		save: { "user-hero-data": roster, ...save },
	});
	// Heroes come before the island, because lossBy counts a hero without data as level 0 and so
	// finds too wide a gap.
	HeroData.Instance.load();
	await openIsland(game);
	return game;
}

/** Reads the save, as the start does. */
export async function openIsland({ app }: TestGame): Promise<MgrRob> {
	const rob = app.addComponent(MgrRob);
	await rob.loadData();
	rob.initLoadData();
	return rob;
}

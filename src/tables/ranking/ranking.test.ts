/*
 * Checks the lookups of leagues, bosses, rankings, rivals, the ranking shop and the legion run
 * against tiny tables. Each case hands its rows to useTables first and then asks the Instance of
 * the class. What the classes read of the player comes from the shared playerState, which cases
 * overwrite and a hook restores after each one.
 */
import { afterEach, beforeEach, describe, expect, it } from "vitest";
import { LegionHeroRingAddType, LegionUpType, RANK_UP_TYPE } from "../../core";
import { services } from "../../engine";
import * as tables from "../index";
import { useTables } from "../testing";

const { LegionHeroCfg, LegionRandCfg, RankAiNameCfg, RankBossCfg, RankCfg, RankLeagueCfg, RankShopCfg, playerState } =
	tables;
/**
 * Copied before a case can change anything. The hook writes the members back into the same object,
 * because the table classes hold a reference to that object.
 */
const neutral = { ...playerState };

afterEach(() => void Object.assign(playerState, neutral));

describe("a league", () => {
	beforeEach(() =>
		useTables({
			rankLeague: {
				1: {
					upRank: ["1|1-3", "2|4-7"],
					aiTimeMax: ["1|24", "2|12"],
					aiTimeProbability: ["1|50", "2|20"],
					aiTimeCondition: [100, 500],
					aiTimeUp: [5, 10],
				},
			},
		}),
	);

	// Places count from 0 but the ranges from 1: place 2 is the third and still within 1-3, place
	// 3 is the fourth. Place 7 is the eighth, beyond both ranges, and so moves down.
	it.each([
		[0, RANK_UP_TYPE.Up],
		[2, RANK_UP_TYPE.Up],
		[3, RANK_UP_TYPE.Keep],
		[7, RANK_UP_TYPE.Down],
	])("moves place %i by %i", (place, tag) => {
		expect(RankLeagueCfg.Instance.getUpRankTag(1, place)).toBe(tag);
	});

	it("lets rivals score by their place", () => {
		const { Instance: leagues } = RankLeagueCfg;
		// A day of 86400 seconds is split by 24 and by 12; place 2 has no entry and falls back to
		// one score a day.
		expect([0, 1, 2].map((place) => leagues.getRefreshDiff(1, place))).toEqual([3600, 7200, 86400]);
		expect([0, 1, 2].map((place) => leagues.getPlayerRefreshRate(1, place))).toEqual([50, 20, 0]);
	});

	// A lead must exceed a condition, so exactly 100 gives 0. From 101 the second place's own 20
	// percent gains 5, from 501 it gains 10.
	it.each([
		[100, 0],
		[101, 25],
		[501, 30],
	])("spurs the second place on when the player leads by %i", (lead, rate) => {
		const players = [player(0, 1000 + lead), player(7, 1000)];
		playerState.ranking = () => ({ rankType: 1, bossLevel: 0, playersData: players });
		expect(RankLeagueCfg.Instance.getSecondPlayerRefreshRate(1)).toBe(rate);
	});
});

function player(id: number, point: number): tables.RankPlayer {
	return { id, point, enName: "", cnName: "", engName: "", refreshTimes: 0, lastRefreshStamp: 0 };
}

it.each([
	[true, 1, { ids: [200], nums: [103] }],
	[false, 1, { ids: [200], nums: [53] }],
	[true, 9, { ids: [], nums: [] }],
])("rewards a boss fight by league (won: %s, league %i)", (isWin, league, reward) => {
	// The bonus lies between 3 and 4 and the sum is rounded down, so a win gives 100 + 3 and a
	// loss 50 + 3. League 9 has no list and gives nothing.
	useTables({ rankBoss: { 4: { id: 4, rank1Reward: ["200|100"], rewardUp: [3, 4], failReward: 0.5 } } });
	playerState.ranking = () => ({ rankType: league, bossLevel: 4, playersData: [] });
	expect(RankBossCfg.Instance.getLevelReward(1, isWin)).toEqual(reward);
	expect(RankBossCfg.Instance.getMaxLevel()).toBe(4);
});

it("rewards places up to the last of the list", () => {
	// Type 2 picks the second list, so the empty first one plays no part.
	useTables({ rank: { 1: { type: 2, rank1Reward: [], rank2Reward: ["2|500;201|30", "2|100"] } } });
	const rewards = [0, 1, 2].map((place) => RankCfg.Instance.getRankReward(1, place));
	expect(rewards).toEqual([
		{ ids: ["2", "201"], nums: [500, 30] },
		{ ids: ["2"], nums: [100] },
		{ ids: [], nums: [] },
	]);
});

it("lets a rival start again from its first points", () => {
	useTables({ rankAiName: { 3: { id: 3, enName: "Moth", cnName: "蛾", point: 50 } } });
	// Changing a created rival must not reach the table row, or the next one would start at 900.
	RankAiNameCfg.Instance.createAiData(3).point = 900;
	expect(RankAiNameCfg.Instance.createAiData(3)).toMatchObject({ id: 3, engName: "Moth", point: 50, refreshTimes: 0 });
	expect(RankAiNameCfg.Instance.createMyData()).toMatchObject({ id: 0, point: 0, lastRefreshStamp: 0 });
});

describe("a place of the shop", () => {
	const good = (id: number, rankShopWeight: number, rankShopPos = [0]) => ({
		id,
		rankShopId: id,
		rankShopPos,
		rankShopWeight,
	});

	beforeEach(() => useTables({ rankShop: { 1: good(1, 0), 2: good(2, 5), 3: good(3, 9, [1]) } }));

	// Place 0 weighs 0 + 5. A chance of 0 stops at good 1 despite its zero weight, as the running
	// sum 0 already reaches the draw; anything above goes on to good 2. A sole candidate is taken
	// without a draw.
	it.each<[number, number[], number, number]>([
		[0, [], 0.01, 2],
		[0, [], 0, 1],
		[0, [2], 0.5, 1],
		[0, [1, 2], 0.5, -1],
		[1, [], 0.5, 3],
		[2, [], 0.5, -1],
	])("%i without %j draws at %f good %i", (position, excluded, chance, id) => {
		services.random = () => chance;
		expect(RankShopCfg.Instance.getItemIdByPos(position, excluded)).toBe(id);
	});

	it("offers nothing that the player may not have yet", () => {
		playerState.isUnLockQuality = (item) => item !== 2;
		expect(RankShopCfg.Instance.getItemsByPos(0)).toEqual([1]);
	});
});

describe("the legion run", () => {
	it("adds up what smaller squads earn", () => {
		const { AddLevel, AddQuality, None } = LegionHeroRingAddType;
		const kinds = [None, AddLevel, AddQuality, AddLevel];
		useTables({
			legionHero: Object.fromEntries(kinds.map((ringAdd, i) => [i + 1, { id: i + 1, ringAdd, ringAddNum: i }])),
		});
		// ringAddNum runs from 0 to 3 and AddLevel sits at sizes 2 and 4: size 2 has earned 1,
		// size 4 has 1 + 3.
		const totals = [1, 2, 4].map((size) => LegionHeroCfg.Instance.getTotalAddValue(size, AddLevel));
		expect(totals).toEqual([0, 1, 4]);
	});

	it("offers a boon with the enemies of the wave", () => {
		const boon = {
			upType: LegionUpType.Ring,
			upNum: 5,
			upNumUP: 0.5,
			enemies: [["11001|5"]],
			powerEnemies: [["11021|1"]],
		} as const;
		useTables({ legionRand: { 1: { ...boon, propId: 0 }, 2: { ...boon, propId: 1 } } });
		const { Instance: boons } = LegionRandCfg;
		expect(boons.getDataWithOutAddLevelProp()).toEqual(["2"]);
		expect(boons.randData(1, 2, false)).toMatchObject({
			id: 2,
			upNumValue: 5,
			enemy: ["11001|5"],
			isPowerEnemy: false,
		});
		// Difficulty 5 adds four steps of 0.5 to 5.
		expect(boons.randData(5, 2, true)).toMatchObject({ upNumValue: 7, enemy: ["11021|1"], isPowerEnemy: true });
		// Every offer is a new object, even for equal arguments.
		expect(boons.randData(1, 2, false)).not.toBe(boons.randData(1, 2, false));
	});
});

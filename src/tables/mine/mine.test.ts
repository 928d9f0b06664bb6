/*
 * Checks the tables of the mine, its research and the plunder buildings on small tables that
 * `useTables` fills in. The rows go in as raw data, so the tests also cover what `loaded` derives
 * from them, such as `cfgs`, `maxLevel` and decoded amounts. Only the layout test starts a game,
 * because layouts come from a bundle.
 */
import { describe, expect, it } from "vitest";
import { startTestGame } from "../../core/testing";
import { JsonAsset, services } from "../../engine";
import * as tables from "../index";
import { useTables } from "../testing";

const { BuildingLevelCfg, MINE_REWARD_TYPE, MineCfg, MineResearchCfg, MineRewardCfg, MineRewardGearCfg } = tables;
const { PlunderHeroCfg, PlunderLevel } = tables;

describe("the mine", () => {
	const bands = {
		20: { meter: 20, enter: "mine001", total: 3, cfg1: "mine002", cfg2: "mine003", cfg3: "mine004" },
		50: { meter: 50, enter: "mine011", total: 0 },
		100: { meter: 100, enter: "mine021", total: 0 },
	};

	it.each([
		[0, 20],
		[20, 20],
		[21, 50],
		[100, 100],
		[150, 100],
	])("has at %i m the band down to %i m", (depth, meter) => {
		// A band includes its last depth: 20 m is still in the first and 21 m in the second. No
		// band reaches 150 m, so the last one serves.
		useTables({ mine: bands });
		expect(MineCfg.Instance.getWith(depth).meter).toBe(meter);
	});

	it("loads each layout once", async () => {
		const layout = new JsonAsset([[[0, 2, -1]]]);
		await startTestGame({ bundles: { Game: { "Cfgs/Mine/mine003": layout } } });
		useTables({ mine: bands });
		// `total` is 3, so `cfg1` to `cfg3` follow the entry layout, and index 2 below means
		// "mine003".
		expect(MineCfg.Instance.get(20)!.cfgs).toEqual(["mine001", "mine002", "mine003", "mine004"]);
		const loaded = await MineCfg.Instance.getMineCfgData(20, 2);
		expect(loaded).toEqual([[[0, 2, -1]]]);
		// `toBe` asks for the very same object, where `toEqual` would also accept a second copy.
		expect(await MineCfg.Instance.getMineCfgData(20, 2)).toBe(loaded);
	});

	it("draws what lies in a tile, and gear that suits the depth", () => {
		useTables({
			mineReward: {
				2: {
					rewards: [
						{ type: MINE_REWARD_TYPE.Asset, id: 2, count: 10, weight: 1 },
						{ type: MINE_REWARD_TYPE.Gear, id: 0, count: 1, weight: 3 },
					],
				},
			},
			mineRewardGear: { 20: { widget: [1] }, 50: { widget: [0, 1] } },
			gear: { 11101: { id: 11101, quality: 1, rate: 1 }, 11201: { id: 11201, quality: 2, rate: 1 } },
		});
		// Weights 1 and 3 put the border at 0.25, so 0.2 draws the first reward and 0.3 the
		// second.
		services.random = () => 0.2;
		expect(MineRewardCfg.Instance.randomReward(2)).toEqual({ type: MINE_REWARD_TYPE.Asset, id: 2, count: 10 });
		services.random = () => 0.3;
		expect(MineRewardCfg.Instance.randomReward(2)).toEqual({ type: MINE_REWARD_TYPE.Gear, id: 0, count: 1 });
		// Depth 20 still belongs to the first band, whose only weight is for quality 1. From 21 on
		// the weights [0, 1] leave only quality 2, and 900 falls back to the last band.
		expect([20, 21, 900].map((depth) => MineRewardGearCfg.Instance.randomReward(depth))).toEqual([11101, 11201, 11201]);
	});
});

describe("mine research", () => {
	// Taken before any table is filled, so the tests rely on `useTables` filling this same
	// instance.
	const { Instance: research } = MineResearchCfg;
	const row = {
		value: [3, 6, 9, 12, 15],
		expend: [5, 10, 20],
		researchTime: 3,
		minFastComplete: 10,
		minuteFastComplete: 2,
	};

	it("grows as a tree from one root", () => {
		const pres = [[], [1], [1], [2, 3]];
		useTables({ mineResearch: Object.fromEntries(pres.map((pre, i) => [i + 1, { ...row, id: i + 1, pre }])) });
		// Node 4 hangs below both 2 and 3, and either way leads to layer 2.
		expect([1, 2, 3, 4].map((id) => research.getIdLayer(id))).toEqual([0, 1, 1, 2]);
		expect([0, 1, 3].map((layer) => research.getLayerIds(layer))).toEqual([["1"], ["2", "3"], []]);
		expect([1, 4].map((id) => research.getUnlockSkills(id))).toEqual([[2, 3], undefined]);
	});

	it("costs and takes more from level to level", () => {
		useTables({ mineResearch: { 1: { ...row, id: 1, pre: [] } } });
		expect(research.get(1)!.maxLevel).toBe(5);
		expect([0, 1, 5].map((level) => research.getIncreaseValue(1, level))).toEqual([0, 3, 15]);
		// The list ends at index 2, so levels 3 and 7 both cost its last entry, 20.
		expect([1, 3, 7].map((level) => research.getExpend(1, level))).toEqual([10, 20, 20]);
		// Level 0 is the default: 3 minutes are 180 seconds, and two doublings make 720.
		expect([undefined, 2].map((level) => research.getLevelUpDuration(1, level))).toEqual([180, 720]);
		// The 10 diamonds cover 10 / 2 = 5 minutes. One second more begins a sixth minute and adds
		// 2, while no time left still costs the minimum.
		expect([300, 301, 0].map((seconds) => research.getCompleteNeedDiams(1, seconds))).toEqual([10, 12, 10]);
	});
});

describe("plunder", () => {
	it("finds the levels of a building", () => {
		const levels = [0, 1, 2].map((buildingLevel) => ({ buildingId: 4001, buildingLevel, outNum: "1A" }));
		useTables({ buildingLevel: Object.fromEntries(levels.map((row, index) => [index + 1, row])) });
		expect(BuildingLevelCfg.Instance.getCfg(4001, "0")).toMatchObject({ buildingLevel: 0, outNum: "1000" });
		expect(BuildingLevelCfg.Instance.getCfg(4001, 3)).toBeNull();
		// Building 4002 has no rows and gives 0.
		expect([4001, 4002].map((id) => BuildingLevelCfg.Instance.getBuildMaxLevel(id))).toEqual([2, 0]);
	});

	it("adds up the plunder levels", () => {
		const row = (plunderLevel: number, plunderAdd: number, reward: tables.Pair[]) => ({
			plunderLevel,
			plunderAdd,
			reward,
			needExp: plunderLevel * 10,
		});
		useTables({ plunderLevel: { 1: row(1, 5, []), 2: row(2, 5, ["2|10"]), 3: row(3, 10, ["2|20", "2000|1"]) } });
		const { Instance: levels } = PlunderLevel;
		expect([0, 2, 3].map((level) => levels.getAddRate(level))).toEqual([0, 10, 20]);
		expect([1, 3, 9].map((level) => levels.getNeedExp(level))).toEqual([10, 30, 30]);
		// Rewards keep the order asked for, level 7 without a row drops out, and item 2 stays
		// listed twice instead of being summed.
		expect(levels.getLevelsReward([3, 7, 2])).toEqual({ ids: [2, 2000, 2], nums: [20, 1, 10] });
		expect(levels.get(4)).toBeNull();
	});

	it("loses no more than the table says, however weak the hero", () => {
		useTables({ plunderHero: { 1: 5, 2: 10 } });
		// A gap of 0 has no row and loses nothing; 40 is cut to the last gap, 2.
		expect([0, 1, 2, 40].map((gap) => PlunderHeroCfg.Instance.get(gap))).toEqual([0, 5, 10, 10]);
	});
});

/*
 * Checks the lookups of relics, treasures, collections and rings against small tables. Each test
 * first hands its tables to `useTables` and then reads through the shared instances, so the
 * expected values show both how raw rows are decoded and what a missing key gives.
 */
import { expect, it } from "vitest";
import { COLLECTION_TYPE } from "../../core";
import {
	CollectionCfg,
	RelicCfg,
	RelicCostCfg,
	RelicLevelCfg,
	RingCfg,
	RingQualityLevelCfg,
	TeasureCfg,
} from "../index";
import { useTables } from "../testing";

it("finds relics by type and by the skill that they change", () => {
	useTables({
		relic: { 1: { id: 1, type: 1, owned: "1A", skillId: 0 }, 2: { id: 2, type: 1, skillId: 21103 } },
		relicCost: { 0: { cost: "5A", relicId: [1] } },
		relicLevel: { 1: { 1: "1.2B", 2: 30 } },
	});
	// Amounts are decoded on loading: "1A" is 1 × 1000, and it stays text.
	expect(RelicCfg.Instance.get(1)!.owned).toBe("1000");
	expect([1, 2].map((type) => RelicCfg.Instance.getTypeIds(type))).toEqual([[1, 2], []]);
	// Relic 1 has skill 0, yet asking for 0 finds nothing, since 0 stands for no skill.
	expect([21103, 0].map((skill) => RelicCfg.Instance.getSkillEffectId(skill))).toEqual([2, undefined]);
	expect(RelicCostCfg.Instance.get(0)).toEqual({ cost: "5000", relicId: [1] });
	// "1.2B" is 1.2 × 1000 × 1000, while a plain number such as 30 comes back as a number.
	expect([1, 2].map((level) => RelicLevelCfg.Instance.getCost(1, level))).toEqual(["1200000", 30]);
});

it.each([
	[
		[1, 1, 2, 2, 3],
		[1, 2, 3],
	],
	[
		[1, 2, 1],
		[1, 2, 1],
	],
])("lists the treasure types %j as %j", (rows, types) => {
	useTables({ treasure: Object.fromEntries(rows.map((type, id) => [id, { id, type, skillId: 21103 }])) });
	expect(TeasureCfg.Instance.getTypes()).toEqual(types);
	expect(TeasureCfg.Instance.getTypeIds(9)).toBeUndefined();
	// Ids count from 0 and all rows share one skill, so the last row wins: five rows give id 4.
	expect(TeasureCfg.Instance.getSkillEffectId(21103)).toBe(rows.length - 1);
});

it("finds the collections of a card among those of its kind", () => {
	const { Gear, Skill } = COLLECTION_TYPE;
	useTables({
		collection: {
			1: { id: 1, type: Gear, ids: [11101, 11102] },
			2: { id: 2, type: Skill, ids: [11101] },
			3: { id: 3, type: Gear, ids: [11101] },
		},
	});
	// Collection 2 holds card 11101 too, but it is of another kind and stays out.
	expect([11101, 11102, 9].map((card) => CollectionCfg.Instance.getSymbolCollections(Gear, card))).toEqual([
		[1, 3],
		[1],
		[],
	]);
	expect(CollectionCfg.Instance.getTypeCollections(COLLECTION_TYPE.Partner)).toEqual([]);
});

it("counts the strengthen levels of rings from 0", () => {
	useTables({
		ring: { 2201: { id: 2201, quality: 2 }, 2301: { id: 2301, quality: 3 } },
		ringQualityLevel: { 2: { 0: { costNum: 5, breakNum: 1 }, 1: { costNum: 0, breakNum: 3 } } },
	});
	expect(RingQualityLevelCfg.Instance.get(2, 0)!.costNum).toBe(5);
	// The highest level, not the number of levels: 0 and 1 give 1.
	expect(RingQualityLevelCfg.Instance.getMaxLevel(2)).toBe(1);
	expect(RingCfg.Instance.getOriginRingId()).toBe(2201);
	expect(RingCfg.Instance.getCfgsByQuality(7)).toEqual([]);
});

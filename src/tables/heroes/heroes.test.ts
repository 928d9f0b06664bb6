/*
 * Checks the lookups and draws of the hero tables on small tables that `useTables` fills in before
 * the shared instances are read. Chance and the wallet become predictable by replacing
 * `services.random` and `playerState.amountOf`.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { services } from "../../engine";
import {
	HeroExpCfg,
	MasteryCfg,
	playerState,
	ToyCfg,
	ToyLevelCfg,
	TraitCfg,
	TraitComboCfg,
	TraitLevelCfg,
} from "../index";
import { useTables } from "../testing";

it("arranges the nodes of a tree in layers", () => {
	useTables({
		Mastery: {
			1: { id: 1, layer: 1, pre: [] },
			2: { id: 2, layer: 2, pre: [1] },
			3: { id: 3, layer: 2, pre: [1] },
			4: { id: 4, layer: 3, pre: [2, 3] },
		},
	});
	const { Instance: mastery } = MasteryCfg;
	const layers = [1, 2, 3, 4].map((layer) => mastery.getLayers(layer)?.map(({ id }) => id));
	expect(layers).toEqual([[1], [2, 3], [4], undefined]);
	// The links of `pre` turned round: 1 opens 2 and 3, 2 helps to open 4, and the leaf 4 has no
	// entry.
	expect([1, 2, 4].map((id) => mastery.getUnlockIds(id))).toEqual([[2, 3], [4], undefined]);
});

describe("traits", () => {
	beforeEach(() =>
		useTables({
			trait: {
				1: { id: 1, quality: 1, propType: 2 },
				2: { id: 2, quality: 1, propType: 10 },
				3: { id: 3, quality: 3, propType: 2 },
			},
			traitLevel: { 1: { quality: 1, rate: 900000 }, 2: { quality: 3, rate: 100000 } },
			traitComb: {
				1: { id: 1, kind: 1, count: 2 },
				2: { id: 2, kind: 1, count: 3 },
				3: { id: 3, kind: 1, count: 5 },
				4: { id: 4, kind: 4, count: 2 },
			},
		}),
	);

	it("are found by quality and by attribute", () => {
		expect(TraitCfg.Instance.getQuailtyCfgs(1)).toEqual([1, 2]);
		expect(TraitCfg.Instance.getPropCfgs(2)).toEqual([1, 3]);
		expect(TraitCfg.Instance.getAllProps()).toEqual(["2", "10"]);
		expect(TraitCfg.Instance.random(3)).toBe(3);
		expect(TraitCfg.Instance.random(2)).toBeUndefined();
	});

	it.each([
		[0, 1],
		[0.89, 1],
		[0.91, 3],
	])("are drawn by the chance of their quality: %f gives %i", (chance, quality) => {
		// Rates of 900000 and 100000 put the border at 0.9, between the two chances tried here.
		services.random = () => chance;
		expect(TraitLevelCfg.Instance.random()).toBe(quality);
	});

	it.each([
		[1, 1, 0],
		[1, 2, 1],
		[1, 4, 2],
		[1, 5, 3],
		[2, 5, 0],
	])("of kind %i reach with %i slots the step %i", (kind, count, level) => {
		// Kind 1 has steps at 2, 3 and 5 slots, so 4 slots miss only the third and reach 2. Kind 2
		// has no steps and stays at 0.
		expect(TraitComboCfg.Instance.getComboLevel(kind, count)).toBe(level);
	});

	it("name the steps of a kind", () => {
		expect([0, 2, 3].map((index) => TraitComboCfg.Instance.getComboWithLevel(1, index))).toEqual([1, 3, undefined]);
		expect(TraitComboCfg.Instance.getAllKinds()).toEqual(["1", "4"]);
	});
});

describe("toys", () => {
	it("have the next id in the next quality, up to the highest", () => {
		useTables({ toy: { 5105: { id: 5105, quality: 6 }, 5106: { id: 5106, quality: 7 } } });
		expect([5105, 5106].map((id) => ToyCfg.Instance.getNextQulityToyCfgId(id))).toEqual([5106, -1]);
		expect(ToyCfg.Instance.getCfgsByQuality(2)).toEqual([]);
	});

	// Levels 1 to 3 cost 10, 20 and 30. With 59 chips the first two take 30 and the third no
	// longer fits; with plenty of chips growth ends at `maxLevel`, or at level 4, which has no
	// row.
	it.each([
		["9", 5, { count: 0, level: 1 }],
		["10", 5, { count: 10, level: 2 }],
		["59", 5, { count: 30, level: 3 }],
		["1000000000000000000000", 3, { count: 30, level: 3 }],
		["1000000000000000000000", 9, { count: 60, level: 4 }],
	])("grow with %s chips towards level %i as far as these reach", (chips, maxLevel, reached) => {
		useTables({ toyStrengLevel: { 1: { costNum: 10 }, 2: { costNum: 20 }, 3: { costNum: 30 } } });
		const { amountOf } = playerState;
		playerState.amountOf = () => chips;
		expect(ToyLevelCfg.Instance.getMaxLvCostData(1, maxLevel)).toEqual(reached);
		// The real method goes back, since the cases share one `playerState`.
		playerState.amountOf = amountOf;
	});
});

it("knows the last hero level", () => {
	useTables({ heroLevelExp: { 1: 50, 2: 60, 10: 900 } });
	expect(HeroExpCfg.Instance.get(2)).toBe(60);
	expect(HeroExpCfg.Instance.get(0)).toBeUndefined();
	// The keys have gaps, so this tells the highest key from the number of rows.
	expect(HeroExpCfg.Instance.getMaxLv()).toBe(10);
});

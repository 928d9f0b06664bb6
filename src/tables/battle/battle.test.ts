/*
 * Feeds small tables to the battle readers through `useTables` and checks what they make of them:
 * unpacked pairs, amounts as plain digits, level thresholds and row order. Each case sets its
 * tables before it reads from a reader.
 */
import { expect, it } from "vitest";
import { BossRushCfg, DwarvenKingCfg, GoldRushCfg, LevelCfg } from "../index";
import { useTables } from "../testing";

it("unpacks the waves and the idle gear of a level", () => {
	useTables({
		level: {
			1: {
				scene: "scene001",
				obtain: "1.5A",
				wave1: ["11001|4", "11002|2"],
				wave5: ["11021|1"],
				obtainWidget: ["11101|7"],
			},
			2: { multiHP: "2B" },
		},
	});
	const { Instance: levels } = LevelCfg;
	expect(levels.getWave(1, 0)).toEqual([
		{ id: 11001, cnt: 4 },
		{ id: 11002, cnt: 2 },
	]);
	// "1.5A" is 1.5 × 1000, and "11101|7" is split so that gear and weight share an index.
	expect(levels.get(1)).toMatchObject({ obtain: "1500", items: [11101], widgets: [7] });
	expect(levels.get(1)).not.toHaveProperty("wave1");
	// A level without waves or gear still has five waves, all empty, so callers can index them
	// without a check.
	expect(levels.get(2)).toMatchObject({ Waves: [[], [], [], [], []], items: [], widgets: [], multiHP: "2000000" });
	expect(levels.getMax()).toBe(2);
});

it("takes the highest difficulty by number, not by text", () => {
	// Compared as text, "2" would beat "10"; the key 10 shows which comparison is in use.
	useTables({ goldRush: { 1: { reward: "1A" }, 2: {}, 10: {} } });
	expect(GoldRushCfg.Instance.getMax()).toBe(10);
	expect(GoldRushCfg.Instance.get(1)).toMatchObject({ id: "1", reward: "1000" });
});

// The thresholds are 0, 100 and 500 (0.5 × 1000). Reaching one exactly is enough, and damage
// beyond the last stays at level 3.
it.each([
	["0", 1],
	["99.99", 1],
	["100", 2],
	["499", 2],
	["500", 3],
	["10000", 3],
])("takes the dwarven king with a damage of %s to level %i", (damage, level) => {
	useTables({
		dwarvenKing: { 1: { id: 1, hp: "0" }, 2: { id: 2, hp: 100 }, 3: { id: 3, hp: "0.5A", reward: ["3|2"] } },
	});
	expect(DwarvenKingCfg.Instance.getLevel(damage)).toBe(level);
	expect(DwarvenKingCfg.Instance.get(3)).toMatchObject({ qualities: [3], nums: [2] });
});

it("keeps the waves of the boss rush in their order", () => {
	useTables({ bossRush: [11031, 11032].map((enemy) => ({ enemy, multiAttack: 1, multiHP: 1 })) });
	expect(BossRushCfg.Instance.getAll()).toHaveLength(2);
	// The table is an array here, so its keys start at 0: key 1 is the second entry and key 2 is
	// absent.
	expect([1, 2].map((wave) => BossRushCfg.Instance.get(wave)?.enemy)).toEqual([11032, undefined]);
});

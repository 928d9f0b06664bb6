/*
 * Checks how relics and treasures are found, bought, raised, worn and asked about skills, against
 * small tables written out here. start builds a player from levels and currency and lets both
 * managers load him; a test that needs other belongings calls it again, which replaces both
 * managers. Every row names TestEffect, so the tests can see which effects are switched on and
 * when they are told to recalc.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { BattleWorld } from "../battle";
import { ASSET_TYPE, PROP_TYPE } from "../core";
import { captureLog } from "../core/testing";
import { Component, component, services } from "../engine";
import { MgrUser, RelicData, TreasureData, UserData } from "../player";
import { hear, startTestPlayer } from "../player/testing";
import type { SomeTables } from "../tables/testing";
import { MgrRelic } from "./MgrRelic";
import { MgrTeasure } from "./MgrTeasure";

const { Fork, RobCoin1, RobCoin2 } = ASSET_TYPE;
const { ATK } = PROP_TYPE;
/**
 * The first belongs to relic 1 and treasure 2, the second to no row at all.
 */
const [LINKED_SKILL, FREE_SKILL] = [21101, 21102];

/** Notes what it is asked to do. */
@component("TestEffect")
class TestEffect extends Component {
	/**
	 * Relics and treasures share this class, so it has a field for either id.
	 */
	relicId = 0;
	treasureId = 0;
	isActive = false;
	recalc = vi.fn();

	use(extra: number): number {
		// Shows both the state and the argument passed through: with 3 it answers 5 when active,
		// and 0 when not.
		return this.isActive ? 2 + extra : 0;
	}
}

const common = { maxLevel: 3, effect: "TestEffect", effectValue: 1, effectUp: 1, skillId: 0 };
/**
 * pre is the type that must be complete before this relic can be found, 0 for none. Level 1 gives
 * 2 percent, and each further level 1 more.
 */
const relic = (id: number, type: number, pre = 0) => ({
	...common,
	id,
	type,
	pre,
	rate: 1,
	props: [ATK],
	owned: "2",
	ownedUP: "1",
});
const treasure = (id: number) => ({
	...common,
	id,
	type: 1,
	ownedAtk: "2",
	ownedAtkUP: "1",
	ownedHp: "1",
	ownedHpUP: "1",
});

/** Two relics of type 1, one of type 2, and one of type 3 that waits for all of type 1. Relic 3 is kept for the last find. */
const tables = {
	relic: {
		1: { ...relic(1, 1), skillId: LINKED_SKILL },
		2: relic(2, 1),
		3: relic(3, 2),
		4: relic(4, 3, 1),
		5: relic(5, 2),
	},
	relicCost: Object.fromEntries(
		Array.from({ length: 28 }, (_, found) => [found, { cost: "1A", relicId: { 0: [2], 27: [3] }[found] ?? [] }]),
	),
	relicLevel: { 1: { 1: "10", 2: "20" } },
	treasure: { 1: treasure(1), 2: { ...treasure(2), skillId: LINKED_SKILL } },
	treasureCost: { 1: { costNum: [`${RobCoin1}|1A`, `${RobCoin2}|5`] } },
	treasureLevel: { 1: { 1: { cost: [`${RobCoin1}|20`] } } },
} satisfies SomeTables;

let relics: MgrRelic;
let treasures: MgrTeasure;

/**
 * The levels go to relics and treasures alike, so { 1: 1 } means relic 1 and treasure 1, and both
 * count in the bonus.
 */
async function start(levels: Record<number, number> = {}, held: Record<number, string> = {}): Promise<void> {
	const { app } = await startTestPlayer({
		tables,
		save: {
			"user-relic-data": { relicDatas: levels },
			"user-treasure-data": { treasureDatas: levels },
			"user-currency": held,
		},
	});
	// This world has a node and nothing else. An effect that asked for the hero or the enemies
	// would get undefined.
	BattleWorld.Instance = { node: app } as unknown as BattleWorld;
	relics = app.addComponent(MgrRelic);
	treasures = app.addComponent(MgrTeasure);
	for (const manager of [relics, treasures]) {
		await manager.loadData();
		manager.initLoadData();
	}
}

beforeEach(() => start());

const bonus = () => MgrUser.Instance.calcPropAddation(ATK);
/**
 * In the order in which the effects were first needed, not by id.
 */
const activeRelics = () => [...relics.effects].filter(([, effect]) => effect.isActive).map(([id]) => id);

describe("a find", () => {
	/** Every relic that a find may bring to somebody who has these. */
	async function possible(owned: readonly number[]): Promise<number[]> {
		const found = new Set<number>();
		// All rates are 1, so five chances spread over the range reach each candidate when there
		// are one or two.
		for (const chance of [0.1, 0.3, 0.5, 0.7, 0.9]) {
			// A find changes what is owned and what is held, so each chance begins with the same
			// player again.
			await start(Object.fromEntries(owned.map((id) => [id, 1])), { [Fork]: "1000" });
			services.random = () => chance;
			found.add(relics.findRelic());
		}
		return [...found].sort();
	}

	// With nothing owned, the cost row for 0 names relic 2. With relic 2 owned, its row names
	// none: 1 and 5 are open, 4 waits for type 1 to be complete, and 3 is named by row 27. With 1,
	// 2 and 5 owned, type 1 is complete and 4 is left.
	it.each([
		["begins with the relic that is meant for it", [], [2]],
		["waits for the type before, and for a whole type", [2], [1, 5]],
		["brings what all of a type lead to", [1, 2, 5], [4]],
	])("%s", async (_, owned, expected) => {
		expect(await possible(owned)).toEqual(expected);
	});

	it("costs Forks, and makes the hero stronger", async () => {
		// A find costs 1A, which is 1000, so 1500 pays for one and leaves 500. The second answers
		// -1 and takes nothing.
		await start({}, { [Fork]: "1500" });
		expect([relics.findEnable(), relics.findRelic(), relics.findEnable(), relics.findRelic()]).toEqual([
			true,
			2,
			false,
			-1,
		]);
		expect([UserData.Instance.getItem(Fork), bonus(), RelicData.Instance.getRelicCount()]).toEqual(["500", "2", 1]);
		// Finding alone makes no effect; that waits until the relic is worn, raised or asked about
		// its skill.
		expect(relics.effects.size).toBe(0);
	});

	it("costs nothing when there is nothing to find", async () => {
		// Relic 3 is the one not owned, and it is still kept back, so there are Forks enough but
		// no candidate.
		await start({ 1: 1, 2: 1, 4: 1, 5: 1 }, { [Fork]: "1000" });
		const log = captureLog();
		expect([relics.findRelic(), UserData.Instance.getItem(Fork), log.length]).toEqual([-1, "1000", 1]);
	});
});

describe("a relic", () => {
	it("rises for Forks up to its last level, and its effect with it", async () => {
		await start({ 1: 1 }, { [Fork]: "35" });
		const heard = hear("relic-lvup");
		// Relic 2 is not owned and cannot rise. Relic 1 pays 10 of its 35 Forks.
		expect([relics.lvupEnable(1), relics.lvupEnable(2), relics.lvup(1)]).toEqual([true, false, true]);
		expect([UserData.Instance.getItem(Fork), bonus(), heard]).toEqual([
			"25",
			"5",
			[["relic-lvup", 1]], // 3 percent of the relic, 2 of a treasure
		]);
		// Raising a relic that is not worn recalculates its effect but does not switch it on.
		expect(relics.effects.get(1)).toMatchObject({ relicId: 1, isActive: false });
		expect((relics.effects.get(1) as TestEffect).recalc).toHaveBeenCalledOnce();
		// From level 2 to 3 for 20 of the 25 Forks, and 3 is the last level.
		relics.lvup(1);
		expect(relics.lvupEnable(1)).toBe(false);
	});

	it("takes the place of the one that was worn of its type", async () => {
		await start({ 1: 1, 2: 1, 5: 1 });
		const heard = hear("relic-equiped-change");
		// Relic 5 is of another type and keeps its place, 2 drives out 1, the second 2 is worn
		// already, and 4 is not owned. The refusals send no event.
		expect([1, 5, 2, 2, 4].map((id) => relics.equip(id))).toEqual([true, true, true, false, false]);
		expect(activeRelics()).toEqual([5, 2]);
		expect(heard.map(([, id]) => id)).toEqual([1, 5, 2]);
	});

	it("is switched on when a fight begins, after a look at its level", async () => {
		await start({ 1: 1, 2: 1 });
		// Written straight into the player's data, past the manager, so nothing is active until
		// activeRelics reads it.
		RelicData.Instance.equip(2);
		relics.activeRelics();
		expect(activeRelics()).toEqual([2]);
		expect((relics.effects.get(2) as TestEffect).recalc).toHaveBeenCalledOnce();
	});

	it("answers for the skill that it is linked to, also when it is nobody's", async () => {
		// 0 comes from an effect that exists but is off, null from there being no effect. Relic 1
		// answers although nobody owns it.
		expect([relics.applySkill(LINKED_SKILL, 3), relics.applySkill(FREE_SKILL)]).toEqual([0, null]);
		relics.getSkillEffect(LINKED_SKILL)!.isActive = true;
		expect([relics.applySkill(LINKED_SKILL, 3), relics.getSkillEffect(FREE_SKILL)]).toEqual([5, null]);
	});

	it("may slow all enemies down", () => {
		expect(relics.applyEnemySpeed(100)).toBe(100);
		relics.enemySpeedAddation = 0.75;
		expect(relics.applyEnemySpeed(100)).toBe(75);
	});
});

describe("a treasure", () => {
	const coins = () => [RobCoin1, RobCoin2].map((coin) => UserData.Instance.getItem(coin));

	// The price is 1000 of one coin and 5 of the other. In the second case the 4 fall short, and
	// the first coin must stay untouched.
	it.each([
		["is bought once", "2000", "9", [true, false], ["1000", "4"]],
		["costs nothing when any of its price is short", "2000", "4", [false, false], ["2000", "4"]],
	])("%s", async (_, first, second, bought, left) => {
		await start({}, { [RobCoin1]: first, [RobCoin2]: second });
		expect([[treasures.buyTreasure(1), treasures.buyTreasure(1)], coins()]).toEqual([bought, left]);
		expect(treasures.getIsHaveTeasure()).toBe(bought[0]);
	});

	it("rises for its own price", async () => {
		await start({ 1: 1, 2: 3 }, { [RobCoin1]: "20" });
		// Treasure 1 can pay its 20, treasure 2 is at its last level, and 3 does not exist.
		expect([1, 2, 3].map((id) => treasures.lvUpEnable(id))).toEqual([true, false, false]);
		// The refusals come first, so a coin wrongly taken by them would be missing for treasure
		// 1.
		expect([2, 3, 1].map((id) => treasures.lvUp(id))).toEqual([false, false, true]);
		expect([TreasureData.Instance.getData(1)!.level, coins()[0]]).toEqual([2, "0"]);
	});

	it("can be taken off", async () => {
		await start({ 1: 1, 2: 1 });
		// Both are of type 1, so the second took the first one's place, and there is nothing left
		// to take off.
		expect([treasures.equip(1), treasures.equip(2), treasures.unEquip(1)]).toEqual([true, true, false]);
		expect([treasures.applySkill(LINKED_SKILL, 0), treasures.unEquip(2)]).toEqual([2, true]);
		treasures.activeTreasures();
		// Switching on after taking off finds an empty place, which reads as -1, and leaves the
		// effect off.
		expect([treasures.applySkill(LINKED_SKILL, 0), TreasureData.Instance.getEquip(1)]).toEqual([0, -1]);
		expect(treasures.effects.get(2)).toMatchObject({ treasureId: 2 });
	});
});

/*
 * Runs both mastery trees against one small table with a test player: buying, unlocking, bonuses,
 * resets and the condition that opens the second tree. A fresh game starts before each test, and
 * some tests start another with their own wallet or save. The helpers read the managers of the
 * latest start. Expected sums follow from the costs and bonuses in the table, so a change there
 * shifts them.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, LocalStorage, PROP_TYPE } from "../../core";
import { HeroData, MgrUser, neighbours, UserData } from "../../player";
import { hear, startTestPlayer } from "../../player/testing";
import { Toast } from "../../ui";
import { MgrHero } from "../MgrHero";
import { MgrBreakMastery } from "./MgrBreakMastery";
import { MgrMastery } from "./MgrMastery";

const { Sp, Break_SP, Diamond } = ASSET_TYPE;
const { ATK, CoinAdd, SkillHurtAdd } = PROP_TYPE;
const KEYS = { Mastery: "user-mastery-datas", breakMastery: "user-break-mastery-datas" };

/** A root, two nodes that together open a knot, and what lies beyond it. */
const tree = {
	1: { id: 1, layer: 1, pre: [], propType: [ATK], propAdd: [2], maxLevel: 2, costSp: 1 },
	2: { id: 2, layer: 2, pre: [1], propType: [CoinAdd, ATK], propAdd: [0.1, 1], maxLevel: 3, costSp: 1 },
	3: { id: 3, layer: 2, pre: [1], propType: [CoinAdd], propAdd: [1], maxLevel: 1, costSp: 1 },
	4: { id: 4, layer: 3, pre: [2, 3], propType: [ATK], propAdd: [9], maxLevel: 1, costSp: 2, resetLv: true },
	5: { id: 5, layer: 4, pre: [4], propType: [SkillHurtAdd], propAdd: [2], maxLevel: 3, costSp: 5 },
	6: { id: 6, layer: 5, pre: [5], propType: [SkillHurtAdd], propAdd: [2], maxLevel: 0, costSp: 1 },
} as const;
/**
 * The same shape with a flat 5 for the first level, so that the two bonus formulas give different
 * sums.
 */
const lantern = Object.fromEntries(Object.entries(tree).map(([id, row]) => [id, { ...row, propFirst: 5 }]));

let mastery: MgrMastery;
let breakMastery: MgrBreakMastery;

/**
 * A wallet that is passed in replaces the default one whole: currencies that it leaves out are not
 * filled in.
 */
async function start(wallet: Record<number, number> = { [Sp]: 100, [Break_SP]: 100, [Diamond]: 10 }, save = {}) {
	const game = await startTestPlayer({
		tables: { Mastery: tree, breakMastery: lantern },
		save: { "user-currency": wallet, ...save },
	});
	mastery = game.app.addComponent(MgrMastery);
	breakMastery = game.app.addComponent(MgrBreakMastery);
	for (const manager of [mastery, breakMastery, game.app.addComponent(MgrHero)]) await manager.loadData();
	// Adds up the bonuses of the loaded nodes; without it a restored save would count for nothing
	// until the next purchase or reset.
	for (const manager of [mastery, breakMastery]) manager.initLoadData();
	return game;
}

const buy = (manager: MgrMastery | MgrBreakMastery, ...ids: number[]) => ids.map((id) => manager.lvup(id));
/**
 * The default is read at each call, so after a restart it means the new manager.
 */
const nodes = (manager = mastery) =>
	[...manager.getAllDatas().values()].map(({ id, level, status }) => [id, level, status]);
const held = (id: number) => String(UserData.Instance.getItem(id));
const bonus = (prop: PROP_TYPE) => MgrUser.Instance.calcPropAddation(prop);

beforeEach(() => start());
afterEach(() => vi.restoreAllMocks());

describe("a node", () => {
	it("is open at the root alone, and nothing is saved before the first purchase", () => {
		expect([nodes(), LocalStorage.getItem(KEYS.Mastery)]).toEqual([[[1, 0, 1]], null]);
		// Node 2 is in the table but still waits for the root, and 99 is in no table: neither has
		// an entry yet, so both are refused before any point is spent.
		expect(buy(mastery, 2, 99, 1)).toEqual([false, false, true]);
		expect([held(Sp), LocalStorage.getItem(KEYS.Mastery)]).toEqual(["99", { 1: { level: 1, status: 1 } }]);
	});

	it("opens when the last of those below it is complete", () => {
		const heard = hear("mastery-unlock", "mastery-lvup");
		// Two levels complete the root, which opens 2 and 3. The unlock events come before the
		// level event of the same purchase, because unlocking happens inside the level-up.
		buy(mastery, 1, 1, 3);
		expect(heard).toEqual([
			["mastery-lvup", 1],
			["mastery-unlock", 2],
			["mastery-unlock", 3],
			["mastery-lvup", 1],
			["mastery-lvup", 3],
		]);
		// Node 4 needs both 2 and 3, so it is refused until the third level of 2; the root is
		// refused because it is complete.
		expect(buy(mastery, 4, 1, 2, 2, 2, 4)).toEqual([false, false, true, true, true, true]);
	});

	it("goes on where an update has added levels, and leaves alone what was opened before", async () => {
		// The root is saved as complete at level 1 of 2, so loading opens it again. Node 2 keeps
		// its level, and completing the root opens only 3.
		await start({ [Sp]: 100 }, { [KEYS.Mastery]: { 1: { level: 1, status: 2 }, 2: { level: 1, status: 1 } } });
		expect(buy(mastery, 1)).toEqual([true]);
		expect(nodes()).toEqual([
			[1, 2, 2],
			[2, 1, 1],
			[3, 0, 1],
		]);
	});

	it("opens when an update has put it behind complete ones, also where it has taken levels away", async () => {
		// Level 5 exceeds the root's top of 2 and counts as complete, so loading opens 3. Node 4
		// stays shut, since 3 has no level yet.
		await start({ [Sp]: 100 }, { [KEYS.Mastery]: { 1: { level: 5, status: 1 }, 2: { level: 3, status: 2 } } });
		expect(nodes()).toEqual([
			[1, 5, 2],
			[2, 3, 2],
			[3, 0, 1],
		]);
	});

	it("may have no top, and then opens nothing", () => {
		buy(mastery, 1, 1, 3, 2, 2, 2, 4, 5, 5, 5);
		// A top of 0 never counts as complete, so the node stays open through all 20 purchases.
		expect(buy(mastery, ...Array(20).fill(6))).not.toContain(false);
		expect(nodes().at(-1)).toEqual([6, 20, 1]);
	});

	it("says what is missing", async () => {
		await start({});
		const [warn, tip] = [vi.spyOn(Toast, "warn"), vi.spyOn(Toast, "tip")];
		expect([...buy(mastery, 1), ...buy(breakMastery, 1)]).toEqual([false, false]);
		expect([warn.mock.calls, tip.mock.calls]).toEqual([[["Not enough Sp"]], [["Not enough PP"]]]);
	});
});

it("each tree adds up what its levels give", async () => {
	buy(mastery, 1, 1, 2, 2, 2);
	// Attack is 2 × 2 from the root plus 3 × 1 from node 2; coins are 3 × 0.1.
	expect([bonus(ATK), bonus(CoinAdd)]).toEqual(["7", "0.3"]);
	buy(breakMastery, 1, 1, 2, 2);
	// The second tree adds 5 + 2 and 5 + 1 to attack, and 5 + 0.1 to coins.
	expect([bonus(ATK), bonus(CoinAdd)]).toEqual(["20", "5.4"]);
	const save = Object.fromEntries(Object.values(KEYS).map((key) => [key, LocalStorage.getItem(key)]));
	await start({}, save);
	expect([bonus(ATK), bonus(CoinAdd)]).toEqual(["20", "5.4"]);
});

describe("a reset", () => {
	const climb = () => buy(mastery, 1, 1, 3, 2, 2, 2, 4, 5, 5, 5, 6);

	it("gives back what was spent above the highest knot, and keeps the rest", () => {
		climb();
		// The climb costs 2 + 1 + 3 + 2 + 15 + 1 = 24 points. Nodes 5 and 6 give 3 × 2 + 1 × 2 =
		// 8.
		expect([held(Sp), bonus(SkillHurtAdd)]).toEqual(["76", "8"]);
		const heard = hear("mastery-lvup");
		mastery.reset();
		// Nodes 5 and 6 return 15 + 1 = 16 points, while knot 4 keeps its level. Node 5 stays open
		// because the knot leads straight to it; 6 closes.
		expect([held(Sp), held(Diamond), bonus(SkillHurtAdd)]).toEqual(["92", "0", "0"]);
		expect(nodes().slice(3)).toEqual([
			[4, 1, 2],
			[5, 0, 1],
			[6, 0, 0],
		]);
		expect([heard, mastery.getResetEnable()]).toEqual([
			[
				["mastery-lvup", 5],
				["mastery-lvup", 6],
			],
			false,
		]);
	});

	it("knows the highest knot after a restart", async () => {
		climb();
		// The wallet holds no points, so the 16 afterwards come from the reset alone.
		await start({ [Diamond]: 10 }, { [KEYS.Mastery]: LocalStorage.getItem(KEYS.Mastery) });
		mastery.reset();
		expect([held(Sp), nodes()[3]]).toEqual(["16", [4, 1, 2]]);
	});

	it("waits for the open knot to be complete, and for diamonds", async () => {
		buy(mastery, 1, 1);
		expect(mastery.getResetEnable()).toBe(false);
		buy(mastery, 3);
		expect(mastery.getResetEnable()).toBe(true);
		// Completing 2 opens knot 4, which becomes the new floor at once. It is not complete
		// itself, so no reset is possible until it is bought.
		buy(mastery, 2, 2, 2);
		expect(mastery.getResetEnable()).toBe(false);
		mastery.reset();
		expect(held(Diamond)).toBe("10");
		await start({ [Sp]: 100, [Diamond]: 9 });
		const tip = vi.spyOn(Toast, "tip");
		buy(mastery, 1, 1, 3);
		mastery.reset();
		// One diamond short: the three points spent stay spent, and the diamonds are untouched.
		expect([tip.mock.calls, held(Sp), held(Diamond)]).toEqual([[["Not enough Gem!"]], "97", "9"]);
	});
});

it("the lantern opens once a hero has gone beyond a broken cap", () => {
	const checkSpecial = vi.fn();
	neighbours.guide = { ...neighbours.guide, checkSpecial };
	const hero = HeroData.Instance.getData(41101)!;
	const opens = (level: number, breakNums: number) => {
		Object.assign(hero, { level, breakNums });
		breakMastery.checkGuide();
		return breakMastery.isUnlock();
	};
	// Breaking the cap is not enough at level 100; the guide is called only for the third case.
	expect([opens(100, 0), opens(100, 1), opens(101, 1)]).toEqual([false, false, true]);
	expect(checkSpecial.mock.calls).toEqual([[1901]]);
});

/*
 * Runs the summon manager inside a started test store and checks what a player would notice: what
 * is paid and granted, how levels count, which events are heard and when videos are open again.
 * Each test starts its own store, mostly from a save that puts the player just before the
 * interesting moment. Events are compared in their order, and `game.run` lets time pass, because
 * the word of a new level waits for the result view to close and a box tells of its cards a frame
 * late.
 */
import { afterEach, describe, expect, it, vi } from "vitest";
import { MgrGear, MgrPartner, MgrSkill } from "../../cards";
import {
	ASSET_TYPE,
	type ITEM_TYPE,
	LocalStorage,
	MgrUi,
	redDotCounts,
	SUMMON_TYPE,
	Tools,
	UNLOCKSYS_ID,
} from "../../core";
import { captureLog } from "../../core/testing";
import { MgrToy } from "../../heroes";
import { VideoStatus } from "../../platform";
import { UserData } from "../../player";
import { hear, type TestPlayerOptions } from "../../player/testing";
import "../index";
import { endVideosWith, startTestStore } from "../testing";
import { MgrSummon } from "./MgrSummon";

const { Skill, Partner, Gear, Weapon, Armor, Toy } = SUMMON_TYPE;
const { Diamond, ToyCoin } = ASSET_TYPE;
const MINUTE = 60;

/** Ten draws lead to the second summon level, twenty more to the last. */
function start(options: TestPlayerOptions = {}) {
	// The tables of a test are spread last, so one that brings its own `const` replaces these
	// level steps as a whole.
	return startTestStore({
		...options,
		tables: { const: { SUMMON_LVUP_COUNTS: [10, 20] }, ...options.tables },
	});
}
/**
 * Amounts are kept as text, which is why the tests compare them with "100" or "10".
 */
const wallet = (id: ASSET_TYPE, amount: number) => ({ "user-currency": { [id]: String(amount) } });

// Spies sit on shared instances such as `MgrToy.Instance` and would otherwise reach into the next
// test.
afterEach(() => vi.restoreAllMocks());

describe("a summon for diamonds", () => {
	it("pays, grants, and tells of the new level when the player has seen the cards", async () => {
		const game = await start({ save: wallet(Diamond, 600) });
		const heard = hear("quest-batch-commit", "summon-success", "summon-exp-change", "summon-level-change");
		const results = MgrSummon.Instance.DiamondSummon(Gear, 500)!;
		expect(results).toHaveLength(11);
		// Newness is asked for all ids before any is granted, so a second copy within the same
		// summon is new as well.
		expect(results.every(({ isNew }) => isNew)).toBe(true);
		// Eleven draws may bring the same card twice, so copies are summed instead of counting
		// entries.
		const copies = Object.values(MgrGear.Instance.getAllData()).reduce((sum, { total }) => sum + total, 0);
		expect([copies, UserData.Instance.diams]).toEqual([11, "100"]);
		// The gear quest comes first, with the draws and the pool's total. That total is already
		// 11, because the draws are counted before quests hear of them.
		const before = [
			["quest-batch-commit", 6, 11, 11],
			["quest-batch-commit", 5, 11],
			["summon-success", Gear],
		];
		await game.run(1);
		// After a second the view is still open, so nothing has been said of the level yet.
		expect(heard).toEqual(before);
		MgrUi.Instance.closeAll();
		await game.run(0.1);
		expect(heard).toEqual([...before, ["summon-level-change", Gear]]);
		// Eleven draws fill the step of 10 and leave 1 for the second level.
		expect(LocalStorage.getItem("summon-levels")[Gear]).toEqual({ level: 2, count: 1, total: 11 });
	});

	it.each([
		["a beginner each that he can pay", 99, 500],
		["others the largest only", 100, 1500],
	])("lights the shop: shows %s", async (_, total, price) => {
		const unlocks = { [UNLOCKSYS_ID.Shop]: 1, [UNLOCKSYS_ID.Equip]: 1 };
		const levels = { "summon-levels": { [Gear]: { level: 1, count: 0, total } } };
		// One diamond short of the price, so that the single one added below makes the difference.
		await start({ save: { ...wallet(Diamond, price - 1), "user-unlock-data": unlocks, ...levels } });
		const badges = () => [redDotCounts.calcShopTabCount!(), redDotCounts.calcSummonTabCount!()];
		const [tab, page] = badges().map(Number);
		UserData.Instance.addItem(Diamond, 1);
		expect(badges()).toEqual([tab + 1, page + 1]);
		MgrSummon.Instance.DiamondSummon(Gear, price);
		// In the second case the player starts with 1499 diamonds and ends with none, yet the
		// counts are equal: being able to pay 500 lit nothing there.
		expect(badges()).toEqual([tab, page]);
	});

	it.each([
		["a price that doesn't exist", 700, 5000],
		["too few diamonds", 1500, 1499],
	])("does nothing for %s", async (_, price, diamonds) => {
		await start({ save: wallet(Diamond, diamonds) });
		captureLog();
		// 700 buys no draws, so it logs an error and ends before the wallet is touched; 1499
		// diamonds fail at the payment itself.
		expect(MgrSummon.Instance.DiamondSummon(Skill, price)).toBeNull();
		expect([UserData.Instance.diams, MgrSkill.Instance.getOwnedCount()]).toEqual([String(diamonds), 0]);
	});
});

it("pays for toys with tokens, and gives those of the quality above", async () => {
	await start({ save: wallet(ToyCoin, 110) });
	const addToys = vi.spyOn(MgrToy.Instance, "addToys").mockReturnValue(undefined as never);
	// The first quality of the odds is looked up as 2 in the toys' table. Toys count as owned from
	// the start, so none is new.
	expect(MgrSummon.Instance.ToyCoinSummon(Toy, 100)).toEqual(Array(10).fill({ id: 1, isNew: false }));
	expect(addToys).toHaveBeenCalledWith(Array(10).fill(1));
	expect(UserData.Instance.getItem(ToyCoin)).toBe("10");
});

it.each([
	["within a level", [1, 0], [9], [1, 9]],
	["what is left over counts on", [1, 0], [35], [2, 25]],
	["one level at a time", [1, 0], [35, 1], [3, 20]],
	["the last level stays full", [3, 20], [50], [3, 20]],
])("summon levels: %s", async (_, [level, count], draws, after) => {
	// With steps of 10 and 20, 35 draws at level 1 leave 25 at level 2, because one call raises
	// one level at most. The next single draw makes 26, which reaches level 3, and the count is
	// set to 20.
	await start({ save: { "summon-levels": { [Skill]: { level, count, total: 0 } } } });
	for (const some of draws) MgrSummon.Instance.addExp(Skill, some);
	const risen = MgrSummon.Instance.getLvData(Skill);
	expect([risen.level, risen.count]).toEqual(after);
	// The total grows even at the last level, where the count stands still.
	expect(risen.total).toBe(draws.reduce((sum, some) => sum + some));
});

it("draws weapons and armours for themselves, by their rates, on the level of gear", async () => {
	const gear = {
		1: { id: 1, type: 1, quality: 1, rate: 30 },
		2: { id: 2, type: 1, quality: 1, rate: 10 },
		3: { id: 3, type: 2, quality: 1, rate: 1000 },
	} as const;
	await start({ tables: { gear } });
	const drawn = MgrSummon.Instance.doSummon(Weapon, [1], 4000).map(({ id }) => id);
	// The rate of 1000 would make the armour win nearly every draw if it were among the
	// candidates.
	expect(drawn).not.toContain(3);
	// 30 of 40 is 0.75, and the check allows less than 0.05 either way, far more than chance moves
	// 4000 draws.
	expect(drawn.filter((id) => id === 1).length / drawn.length).toBeCloseTo(0.75, 1);
	MgrSummon.Instance.addExp(Armor, 3);
	// The 4000 draws above don't show here, since `doSummon` grants without counting towards a
	// level.
	expect([Gear, Weapon, Armor].map((type) => MgrSummon.Instance.getLvData(type).total)).toEqual([3, 3, 3]);
});

describe("a box", () => {
	it("grants its cards before anything can go wrong, and tells of them a frame later", async () => {
		const cards = {
			11101: 2,
			11102: 2,
			11201: 2,
			12101: 2,
			21101: 3,
			21102: 3,
			31101: 5,
			31102: 5,
		};
		const assets = Object.fromEntries(Object.entries(cards).map(([id, type]) => [id, { type: type as ITEM_TYPE }]));
		// The neighbours pass cards on to the real managers, where the test can count them.
		const game = await start({
			tables: { assets },
			neighbours: {
				gear: { isUnLockQuality: () => true, addGear: (id, count) => MgrGear.Instance.addGear(id, count) },
				skills: {
					heroSkillId: -1,
					isUnLockQuality: () => true,
					addSkill: (id, count) => MgrSkill.Instance.addSkill(id, count),
				},
				partners: {
					getProp: () => ({ atk: 0, aspd: 0 }),
					isUnLockQuality: () => true,
					addPartner: (id, count) => MgrPartner.Instance.addPartner(id, count),
				},
			},
		});
		const heard = hear("summon-success", "summon-exp-change", "summon-level-change", "quest-batch-commit");
		const box = MgrSummon.Instance.randomSummon(8);
		const owned = [MgrGear, MgrSkill, MgrPartner].flatMap(({ Instance }) => Object.values(Instance.getAllData()));
		expect(owned.reduce((sum, { total }) => sum + total, 0)).toBe(8);
		expect(new Set(owned.map(({ id }) => id))).toEqual(new Set(box.map(({ id }) => id)));
		expect(heard).toEqual([]);
		await game.run(0.1);
		// One for each of the five types, toys included. Eight draws can't fill a step of 10, so
		// no level change takes the place of any.
		expect(heard.filter(([name]) => name === "summon-exp-change")).toHaveLength(5);
		expect(heard.filter(([name]) => name === "summon-success").map(([, type]) => type)).toEqual(
			box.map(({ type }) => type),
		);
		expect(heard.at(-1)).toEqual(["quest-batch-commit", 5, 8]);
	});
});

describe("summons for videos", () => {
	it("grow by a card each time, wait eight minutes, and end after three a day", async () => {
		const game = await start({ now: new Date(2024, 4, 1, 9).getTime() });
		endVideosWith(VideoStatus.Success);
		const summon = MgrSummon.Instance;
		expect(await summon.adSummon(Partner)).toHaveLength(11);
		// The wait is told in seconds, so eight minutes are 480.
		expect([summon.getAdCd(Partner), summon.getAdCount(Partner)]).toEqual([8 * MINUTE, 2]);
		await game.run(8 * MINUTE - 1, 1 / 10);
		expect(await summon.adSummon(Partner)).toBe(false);
		await game.run(1.1);
		expect(await summon.adSummon(Partner)).toHaveLength(12);
		await game.run(8 * MINUTE + 1, 1 / 10);
		expect(await summon.adSummon(Partner)).toHaveLength(13);
		await game.run(8 * MINUTE + 1, 1 / 10);
		// The wait is over by now, so it is the day's count that refuses the fourth.
		expect([await summon.adSummon(Partner), summon.getAdCount(Partner)]).toEqual([false, 0]);
	});

	it("begin anew at eight, whatever was watched just before", async () => {
		const game = await start({ now: new Date(2024, 4, 1, 7, 59, 50).getTime() });
		endVideosWith(VideoStatus.Success);
		await MgrSummon.Instance.adSummon(Gear);
		await game.run(11);
		// Eleven seconds lead from 7:59:50 into the new day. Weapons and armours are asked because
		// they share the videos of gear.
		expect([MgrSummon.Instance.getAdCd(Weapon), MgrSummon.Instance.getAdCount(Armor)]).toEqual([0, 3]);
	});

	it("cost nothing when the video isn't seen to its end", async () => {
		await start();
		endVideosWith(VideoStatus.Cancel);
		// A video is counted and paid out in `onSucceed` alone, so a cancelled one leaves the
		// day's three untouched.
		expect(await MgrSummon.Instance.adSummon(Skill)).toBe(false);
		expect([MgrSummon.Instance.getAdCount(Skill), MgrSkill.Instance.getOwnedCount()]).toEqual([3, 0]);
	});

	it("don't wait for a clock that was set back", async () => {
		const now = new Date(2024, 4, 1, 12).getTime();
		const last = new Date(now + 3_600_000).toISOString();
		await start({ now, save: { "summon-ad-datas": { [Gear]: { last, dayCnts: {}, total: 30 } } } });
		// A moment one hour ahead would make the wait 4080 seconds by the formula. 480 means that
		// loading has moved it back to now.
		expect(MgrSummon.Instance.getAdCd(Gear)).toBe(8 * MINUTE);
		// 11 and 30 would make 41, but the limit is 35.
		expect(MgrSummon.Instance.calcAdSummonCnt(Gear)).toBe(35);
		Tools.serverTime += 5 * MINUTE * 1000;
		MgrSummon.Instance.load();
		// Had the later moment still been in the save, this load would start the eight minutes
		// over. Three left means that the corrected one was kept.
		expect(MgrSummon.Instance.getAdCd(Gear)).toBe(3 * MINUTE);
	});

	it("are counted by the badges of what is open", async () => {
		await start({ save: { "user-unlock-data": { [UNLOCKSYS_ID.Skill]: 1, [UNLOCKSYS_ID.Equip]: 1 } } });
		endVideosWith(VideoStatus.Success);
		expect(redDotCounts.calceSummonAdCount!()).toBe(6);
		await MgrSummon.Instance.adSummon(Gear);
		const counts = [Weapon, Skill, Partner, undefined].map((type) => redDotCounts.calcSummonItemCount!(type));
		// Gear has two videos left but must wait for the next, so it counts none; partners aren't
		// open.
		expect(counts).toEqual([0, 3, 0, 0]);
	});
});

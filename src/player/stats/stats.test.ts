/*
 * Checks the stats that coins buy: their values and prices, the choice of the best one, single
 * purchases and purchases by a held button. Each test starts a player with a given purse, and some
 * with saved levels or tables of their own. `UserProp` does the buying; `HeldUpgrade` calls it
 * again and again as frames pass, and tells a mocked listener what came of it.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, assetItemChange, GlobalEvent, LocalStorage, PROP_TYPE, UnlockSysType } from "../../core";
import { globalEvents } from "../../engine";
import { hear, startTestPlayer, type TestPlayerOptions } from "../testing";
import { UserData } from "../wallet/UserData";
import { HeldUpgrade } from "./HeldUpgrade";
import { UserProp } from "./UserProp";

const { ATK, HP, HPRecovery, ASPD, CriticalHitChance, CriticalHitDamage, DoubleShot, TripleShot } = PROP_TYPE;

/**
 * The purse is spread before the test's own save, so a test that saves "user-currency" itself
 * replaces it whole.
 */
const start = (coins: string, options: TestPlayerOptions = {}) =>
	startTestPlayer({ ...options, save: { "user-currency": { 1: coins }, ...options.save } });

// A value is the base plus one step for each level after the first: HP at level 3 is 100 + 2 × 10.
// Up to level 100 the price is the table's 10; from 101 on the curve takes over, for ATK 155 ×
// 1.0053 = 155.8215.
it.each([
	[ATK, 1, "10", "10"],
	[ATK, 100, "1000", "10"],
	[ATK, 101, "1010", "155.8215"],
	[HP, 3, "120", "10"],
	[HPRecovery, 11, "9", "10"],
	[ASPD, 11, "1.3", "10"],
	[CriticalHitChance, 21, "3", "10"],
	[CriticalHitDamage, 200, "349", "130.6"],
	[DoubleShot, 101, "11", "1015000"],
	[TripleShot, 101, "11", "16848000000000"],
])("stat %i is worth %3$s at level %i, and the next level costs %4$s", async (type, level, value, needCoins) => {
	await start("0", { save: { [`user_prop_${type}`]: { level, totalCost: "7" } } });
	const stat = UserProp.Instance.getData(type)!;
	expect(stat).toMatchObject({ level, value, totalCost: "7" });
	expect(Number(stat.needCoins)).toBeCloseTo(Number(needCoins), 1);
});

// Only stats that the purse can raise by a level compete. In the second case ATK at level 300
// costs about 446, far more than 60, while the untrained stats still cost 10. In the fourth, ASPD
// is out because 281 is its last level.
it.each([
	["recovery, for who only hits", "9000", { [ATK]: 183, [HP]: 87, [HPRecovery]: 65 }, HPRecovery],
	["speed, when nothing else is that cheap", "60", { [ATK]: 300, [HP]: 300, [HPRecovery]: 300 }, ASPD],
	[
		"critical hits, for who has trained all else",
		"20000",
		{ [ATK]: 443, [HP]: 199, [HPRecovery]: 244, [ASPD]: 28, [CriticalHitDamage]: 131 },
		CriticalHitChance,
	],
	[
		"what can still rise",
		"1000000",
		{ [ASPD]: 281, [CriticalHitChance]: 1001, [CriticalHitDamage]: 90, [HP]: 3000, [HPRecovery]: 3000, [ATK]: 3000 },
		CriticalHitDamage,
	],
	["nothing, without the coins for it", "3", { [ATK]: 60 }, undefined],
])("coins do most for %s", async (_, coins, levels, best) => {
	// The total cost is a filler: the choice rests on levels and coins alone.
	const trained = Object.entries(levels).map(([type, level]) => [`user_prop_${type}`, { level, totalCost: "1" }]);
	await start(coins, { save: Object.fromEntries(trained) });
	expect(UserProp.Instance.findBest()).toBe(best);
});

describe("an upgrade", () => {
	it("buys as many levels as coins and cap allow", async () => {
		// This replaces the whole `prop` table, not single rows. A `levelMax` of 0 means that
		// there is no last level.
		await start("35", { tables: { prop: { [ATK]: { base: 10, levelMax: 0 }, [HP]: { base: 100, levelMax: 2 } } } });
		const stats = UserProp.Instance;
		const heard: string[] = [];
		globalEvents.on(assetItemChange(ASSET_TYPE.Coin), () => heard.push(UserData.Instance.coins));
		// HP stops at its cap after one level, which leaves 25 coins. ATK then gets two of the
		// five levels asked for, and 5 coins remain.
		expect([stats.levelUp(HP, 5), stats.levelUp(HP), stats.levelUp(ATK, 5)]).toEqual([["10"], [], ["10", "10"]]);
		// The wallet's event comes once for each call that bought something, not for each level,
		// hence 25 and 5 without the 15 between.
		expect([stats.getData(ATK)!.totalCost, heard, stats.levelUpEnable(ATK)]).toEqual(["20", ["25", "5"], false]);
		expect([stats.isMaxLevel(HP, 2), stats.isMaxLevel(ATK, 999), stats.getCurEquipString()]).toEqual([
			true,
			false,
			"3|2|1|1|1|1|1|1",
		]);
	});
});

describe("a held button", () => {
	const listener = { onBought: vi.fn(), onShort: vi.fn() };
	// The listener is shared by all tests of this group, so its calls must be cleared.
	beforeEach(() => vi.clearAllMocks());

	// Plays 60 frames a second and leaves the button held, so the caller decides whether to end
	// it. With 0 seconds only the press itself counts.
	function hold(type: PROP_TYPE, seconds: number): HeldUpgrade {
		const upgrade = new HeldUpgrade(type, listener);
		upgrade.begin();
		for (let frame = 0; frame < seconds * 60; frame++) upgrade.update(1 / 60);
		return upgrade;
	}

	const bought = () => listener.onBought.mock.calls.map(([levels]) => levels);

	it("buys at once, then faster and faster, then more at a time", async () => {
		await start("1000000");
		hold(ATK, 0.45).end();
		expect(bought()).toEqual([1]);
		listener.onBought.mockClear();
		hold(ATK, 0.5 + 0.55).end();
		expect(bought().length).toBeGreaterThanOrEqual(8);
		listener.onBought.mockClear();
		hold(ATK, 10).end();
		// An attempt buys 1 + 0.03 × n levels, rounded down, where n counts attempts at full
		// speed. So 2 is first reached at n = 34, and the slower attempts before full speed come
		// on top.
		expect(bought().indexOf(2)).toBe(42);
		expect(Math.max(...bought())).toBeLessThanOrEqual(11);
	});

	it("saves each level and tells who waits for it", async () => {
		await start("20");
		const heard = hear(GlobalEvent.PropChange, GlobalEvent.QuestBatchCommit, GlobalEvent.UnlockValueChange);
		hold(ASPD, 0).end();
		// The quest's id is the stat's number plus 10, here 4 + 10; then come the levels bought
		// and the level reached. ASPD also reports its level as progress towards DoubleShot.
		expect(heard).toEqual([
			["prop-change", ASPD],
			["quest-batch-commit", 14, 1, 2],
			["unlock-change", UnlockSysType.DoubleShot, 2],
		]);
		expect(LocalStorage.getItem("user_prop_4")).toEqual({ level: 2, totalCost: "10" });
	});

	it("ends with a word when the coins run out", async () => {
		await start("25");
		// No `end` here: the third attempt finds 5 coins for a price of 10 and ends the hold
		// itself, so the remaining frames don't call `onShort` again.
		hold(ATK, 3);
		expect([bought(), listener.onShort.mock.calls.length, UserData.Instance.coins]).toEqual([[1, 1], 1, "5"]);
	});

	it("does nothing for a stat at its last level, and ends quietly when it gets there", async () => {
		await start("1000", { tables: { prop: { [HP]: { base: 100, levelMax: 3 } } } });
		hold(HP, 3).end();
		// The first hold ends at level 3 without `onShort`, as coins aren't what is missing. The
		// second isn't even begun.
		hold(HP, 3).end();
		expect([bought(), listener.onShort.mock.calls]).toEqual([[1, 1], []]);
	});
});

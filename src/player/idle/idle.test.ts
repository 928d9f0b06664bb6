/*
 * Checks what idling earns: coins by the minute, gear by the roll, and the separate bonus. Each
 * test starts a player with a two-level table, lets time pass either with `run`, while the game is
 * watched, or with `sleep`, while the page is hidden, and then reads the store, the wallet or the
 * save. `start` replaces the shared `idle` and `gears`, so a test may start the game again from
 * its own save.
 */
import { expect, it } from "vitest";
import { LocalStorage, PROP_TYPE, TimeUtil, Tools, UNLOCKSYS_ID } from "../../core";
import { appEvents, services } from "../../engine";
import { PropAddation } from "../attributes/PropAddation";
import { neighbours, neutralNeighbours } from "../neighbours";
import { hear, startTestPlayer, type TestPlayerOptions } from "../testing";
import { UnlockCtrl } from "../unlocks/UnlockCtrl";
import { UserData } from "../wallet/UserData";
import { MgrObtain } from "./MgrObtain";

const SAVE_KEY = "obtain_info";
const HOUR = 3600;
const OPEN = { "user-unlock-data": { [UNLOCKSYS_ID.Hangup]: 1 } };

let idle: MgrObtain;
/**
 * Filled by the fake `addGear`, which sets a count instead of adding to it, so it shows the last
 * hand-out of each gear.
 */
let gears: Record<number, number>;

/** Level 1 pays 30 coins a minute and level 2 ten times that; each roll finds gear. */
async function start(options: TestPlayerOptions = {}) {
	gears = {};
	const row = { obtainGearRate: 100, obtainWidget: ["11001|3", "11002|1"] as const };
	// A test's own save is spread after `OPEN`, so an empty "user-unlock-data" closes the idle
	// system again. Tables and neighbours come after `options` and can't be replaced through it.
	const game = await startTestPlayer({
		...options,
		save: { ...OPEN, ...options.save },
		tables: { level: { 1: { ...row, obtain: "30" }, 2: { ...row, obtain: "300" } } },
		neighbours: {
			levels: { currNormalLevel: 1, unlockLevel: 1 },
			gear: { ...neutralNeighbours().gear, addGear: (id, count) => void (gears[id] = count) },
		},
	});
	idle = MgrObtain.Instance;
	return { ...game, sleep: sleeper(game) };
}

/** Hides the page for so many seconds: no frame runs meanwhile, and the game catches up when it is shown. */
function sleeper({ hide, show }: { hide(): void; show(): void }) {
	return (seconds: number): void => {
		hide();
		// The clock in use is kept and wrapped, so that several sleeps add up. Calling
		// `services.now` inside the new function would recurse without end.
		const now = services.now;
		services.now = () => now() + seconds * 1000;
		show();
		Tools.catchUp();
		appEvents.emit("game-resume");
	};
}

/**
 * Which gear a roll finds is random, but the number of finds isn't, so tests compare the sum.
 */
const gearCount = () => Object.values(idle.getIdleInfo().items).reduce((sum, count) => sum + count, 0);

it("pays every minute that has begun", async () => {
	const { run } = await start();
	const coins = [];
	// The readings fall at 3, 30, 59 and 62 seconds. The first minute is paid as soon as it has
	// begun, and the next payment comes only once 60 seconds are past.
	for (const seconds of [3, 27, 29, 3]) {
		await run(seconds);
		coins.push(idle.getIdleInfo().coins);
	}
	expect(coins).toEqual(["30", "30", "30", "60"]);
	expect([idle.getCollectTime(), idle.getCollectSpeed()]).toEqual([120, "30"]);
});

it("earns through the night, hidden or closed, up to twelve hours", async () => {
	const { sleep } = await start();
	sleep(8 * HOUR);
	expect([idle.getIdleInfo().coins, gearCount()]).toEqual([String(480 * 30), 48]);
	const save = LocalStorage.getItem(SAVE_KEY);
	// Eight hours are already paid, and the clock now stands at thirteen. The cap of 720 minutes
	// leaves 240 to add, with 24 more rolls at one per ten minutes.
	await start({ save: { [SAVE_KEY]: save }, now: Date.parse(save.receivedTime) + 13 * HOUR * 1000 });
	expect([idle.getIdleInfo().coins, gearCount(), idle.getCollectTime()]).toEqual([String(720 * 30), 72, 43200]);
});

it("pays no minute twice, however often the game starts", async () => {
	const { run } = await start();
	await run(3);
	for (let starts = 0; starts < 5; starts++) {
		const save = LocalStorage.getItem(SAVE_KEY);
		// At 30 seconds the record already holds 60 paid ones. If loading took that for a wrong
		// clock and moved `receivedTime` back, each of the five starts would pay another minute.
		const { run } = await start({ save: { [SAVE_KEY]: save }, now: Date.parse(save.receivedTime) + 30_000 });
		await run(3);
	}
	expect(idle.getIdleInfo().coins).toBe("30");
});

it("finds gear while somebody watches, too", async () => {
	const { run } = await start();
	// 1202 seconds begin the 21st minute, hence 1260. Rolls are the difference between two running
	// totals, so payments of a single minute still find gear at 600 and 1200 seconds.
	await run(1202, 0.1);
	expect([idle.getCollectTime(), gearCount()]).toEqual([1260, 2]);
});

it("pays each minute at the rate of its own level", async () => {
	const { run } = await start();
	await run(30);
	// The first minute was paid at 30 coins and isn't revalued; the second begins at level 2 and
	// adds 300.
	neighbours.levels = { currNormalLevel: 1, unlockLevel: 2 };
	await run(60);
	expect(idle.getIdleInfo().coins).toBe("330");
});

it("hands out the store once, and loses nothing if the page closes on the way", async () => {
	const { sleep, run, hide } = await start();
	// 3599 seconds count as 60 begun minutes, or 1800 coins, which the 10 percent bonus below
	// raises to 1980.
	sleep(HOUR - 1);
	const bonus = new PropAddation().setProp(PROP_TYPE.CoinAdd);
	bonus.value = 10;
	bonus.active();
	const heard = hear("obtain-idle-reward-received", "quest-commit");
	// Copied beforehand, because `receiveIdle` empties the store.
	const found = { ...idle.getIdleInfo().items };
	expect([idle.receiveIdle({ x: 0, y: 0 }), idle.receiveIdle({ x: 0, y: 0 })]).toEqual([true, false]);
	expect(heard).toEqual([["obtain-idle-reward-received"], ["quest-commit", 25, 1]]);
	expect([gears, UserData.Instance.coins]).toEqual([found, "0"]);
	// One frame is too short to begin a new paid minute, so the store must still be empty in the
	// save.
	await run(1 / 60);
	hide();
	expect([LocalStorage.getItem("user-currency")[1], UserData.Instance.coins]).toEqual(["1980", "1980"]);
	expect(LocalStorage.getItem(SAVE_KEY)).toMatchObject({ collectTime: 0, idleCoins: "0", idleItems: {} });
});

it("prepares a bonus that may be taken once an hour", async () => {
	const { run } = await start();
	expect(idle.getBonusEnable()).toBe(true);
	const { coins, items } = idle.getBunusInfo();
	// The bonus is worth 360 minutes: 360 × 30 coins and 36 rolls.
	expect([coins, Object.values(items).reduce((sum, count) => sum + count, 0)]).toEqual(["10800", 36]);
	expect(idle.receiveBouns()).toBe(true);
	expect([UserData.Instance.coins, gears, idle.getBunusInfo().coins]).toEqual(["10800", items, "10800"]);
	await run(59 * 60, 0.1);
	expect(idle.getBonusEnable()).toBe(false);
	// This makes 3601 seconds since the bonus; the comparison is strict, so exactly 3600 wouldn't
	// do.
	await run(61, 0.1);
	expect(idle.getBonusEnable()).toBe(true);
});

it("begins when the system opens, with the time since the first start", async () => {
	const { run, sleep } = await start({ save: { "user-unlock-data": {} } });
	await run(100);
	sleep(100);
	expect(idle.getIdleInfo().coins).toBe("0");
	UnlockCtrl.Instance.unlockSys(UNLOCKSYS_ID.Hangup);
	// Nothing was paid while the system was closed, but `receivedTime` was set at the first load.
	// The 200 seconds since then begin four minutes, paid at 30 each.
	expect(idle.getIdleInfo().coins).toBe("120");
});

it("is up to date for whoever looks when the game is back, also on the day on which it opened", async () => {
	const { sleep } = await start({ save: { "user-unlock-data": {} } });
	let seen = 0;
	// Registered after the manager's own listener from `load`, so it runs second. Had the manager
	// subscribed only on opening, this would read the time before the update.
	appEvents.on("game-resume", () => (seen = idle.getCollectTime()));
	UnlockCtrl.Instance.unlockSys(UNLOCKSYS_ID.Hangup);
	sleep(HOUR);
	expect(seen).toBe(HOUR);
});

it("earns on when the store was last emptied by a clock that was ahead", async () => {
	const nextYear = TimeUtil.toIso(Date.UTC(2025, 0, 1));
	// Loading moves `receivedTime` to 600 seconds before now, which fits the ten minutes already
	// paid. The hour adds 60 more; with the future date kept, the elapsed time would be negative
	// and pay nothing.
	const { sleep } = await start({
		save: { obtain_info: { receivedTime: nextYear, collectTime: 600, idleCoins: "300" } },
	});
	sleep(HOUR);
	expect(idle.getIdleInfo().coins).toBe(String(70 * 30));
});

it("writes its record only when a minute has been paid", async () => {
	const { run } = await start();
	await run(2);
	const write = LocalStorage.setItem;
	const written: string[] = [];
	// Records each key and still passes the write on, so the game behaves as usual.
	LocalStorage.setItem = (key, value) => {
		written.push(key);
		write.call(LocalStorage, key, value);
	};
	// Ends at 52 seconds, inside the minute already paid, so `accrue` returns before it changes
	// the record.
	await run(50);
	LocalStorage.setItem = write;
	expect(written).toEqual([]);
});

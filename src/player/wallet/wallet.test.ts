/*
 * Pins down what the wallet promises its callers: amounts are whole and exact, coins granted with
 * a `sourcePos` reach the balance only when their flight ends, and the save already holds what is
 * still flying. `start` opens a player with 10 coins and 30 diamonds and puts mocks in place of
 * the neighbours that take cards or reports. Change events are noted in `heard` with the balance
 * at that moment, so one comparison checks their number, order and timing. Tests move time with
 * `run`, and the visibility of the page with `hide` and `show`.
 */
import { expect, it, vi } from "vitest";
import { ASSET_TYPE, assetItemChange, ITEM_TYPE, LocalStorage } from "../../core";
import { captureLog } from "../../core/testing";
import { globalEvents, storage } from "../../engine";
import { neutralNeighbours } from "../neighbours";
import { startTestPlayer, type TestPlayerOptions } from "../testing";
import { AssetGetType } from "./reasons";
import { UserData } from "./UserData";

const { Coin, Diamond } = ASSET_TYPE;
const [GEAR, HERO] = [11001, 41102];
const sourcePos = { x: 0, y: 0 };

const saved = () => LocalStorage.getItem("user-currency");

/**
 * The options are spread last, so a test's own `save` or `neighbours` replaces the whole default,
 * not single entries of it.
 */
async function start(options: TestPlayerOptions = {}) {
	const heroes = { ...neutralNeighbours().heroes, unlock: vi.fn(() => true) };
	const gear = { ...neutralNeighbours().gear, addGear: vi.fn() };
	const reports = { ...neutralNeighbours().reports, reportGoldGet: vi.fn(), reportGemUse: vi.fn() };
	const game = await startTestPlayer({
		save: { "user-currency": { [Coin]: "10", [Diamond]: "30" } },
		tables: { assets: { [Diamond]: { type: 1 }, [GEAR]: { type: ITEM_TYPE.Gear }, [HERO]: { type: ITEM_TYPE.Hero } } },
		neighbours: { heroes, gear, reports },
		...options,
	});
	const wallet = UserData.Instance;
	const heard: string[] = [];
	for (const id of [Coin, Diamond, GEAR, HERO]) {
		// The balance is read inside the listener: an event sent before the change is booked would
		// show the old amount.
		globalEvents.on(assetItemChange(id), () => heard.push(`${id}: ${wallet.getItem(id)}`));
	}
	return { ...game, wallet, heard, heroes, gear, reports };
}

it("grants in whole amounts and tells of every change", async () => {
	const { wallet, heard, reports } = await start();
	const callback = vi.fn();
	// 10 + 2.5 is credited as 13, while the report keeps the 2.5 that was granted.
	wallet.addItem(Coin, 2.5, { type: AssetGetType.Basic, callback });
	// Far above 2^53, where a plain number would lose the last digits; the sum with the 30 held
	// must stay exact.
	wallet.addItem(Diamond, "12345678901234567890");
	expect(heard).toEqual(["1: 13", "2: 12345678901234567920"]);
	expect(callback).toHaveBeenCalledOnce();
	expect(reports.reportGoldGet).toHaveBeenCalledWith({ GetGoldNum: "2.5", GetType: "Basic" });
});

it("takes nothing away by a grant", async () => {
	const { wallet, heard } = await start();
	for (const amount of [0, -5, "-0.1"]) wallet.addItem(Diamond, amount);
	wallet.addCoin(-5);
	wallet.addCoin("-5", { sourcePos });
	expect([wallet.coins, wallet.diams, heard]).toEqual(["10", "30", []]);
});

it("hands cards to those who keep them", async () => {
	const { wallet, heard, gear, heroes } = await start();
	wallet.addItem(GEAR, "3");
	wallet.addItem(HERO, 1);
	expect(gear.addGear).toHaveBeenCalledWith(GEAR, 3);
	expect(heroes.unlock).toHaveBeenCalledWith(HERO);
	expect(heard).toEqual(["11001: 0", "41102: 0"]);
});

it("spends only what is there", async () => {
	const { wallet, heard, reports } = await start();
	// 31 is more than the 30 held, and a negative price is refused. A price of 0 succeeds and
	// still sends an event, the `1: 10` below.
	expect([wallet.decDiams(31), wallet.subItem(Diamond, -1), wallet.subItem(Coin, "0")]).toEqual([false, false, true]);
	expect(wallet.decDiams("29.6")).toBe(true);
	expect(heard).toEqual(["1: 10", "2: 0"]);
	expect(reports.reportGemUse).toHaveBeenCalledOnce();
});

it("credits coins when they land, whatever shows their flight", async () => {
	const { wallet, heard, run } = await start();
	// The callback runs after the credit, so it must already find 10 + 5 coins.
	const options = { sourcePos, callback: vi.fn(() => expect(wallet.coins).toBe("15")) };
	wallet.addItem(Coin, 5, options);
	await run(0.5);
	expect([wallet.coins, heard, options.callback.mock.calls.length]).toEqual(["10", [], 0]);
	await run(0.5);
	expect([heard, options.callback.mock.calls.length]).toEqual([["1: 15"], 1]);
	// The options belong to the caller and may be used again, so the wallet must not add keys to
	// them.
	expect(Object.keys(options)).toEqual(["sourcePos", "callback"]);
});

it("flies many grants at once, each on its own", async () => {
	const { wallet, heard, run } = await start();
	// The 100 take off only when the first coin lands, so they come last: 11, then 13, then 113.
	wallet.addCoin(1, { sourcePos, callback: () => wallet.addCoin(100, { sourcePos }) });
	await run(0.4);
	wallet.addCoin(2, { sourcePos });
	wallet.addItem(Diamond, 5, { sourcePos });
	// Diamonds count at once even with a `sourcePos`; only their event waits, and comes between
	// the coins.
	expect(wallet.diams).toBe("35");
	await run(2);
	expect(heard).toEqual(["1: 11", "1: 13", "2: 35", "1: 113"]);
});

it("loses no coin in flight when the page closes", async () => {
	const { wallet, run, hide } = await start();
	wallet.addCoin(5, { sourcePos });
	wallet.addCoin("2.5", { sourcePos });
	await run(1 / 60);
	// One frame later the save holds 18 with both grants, though the balance still shows 10.
	expect([wallet.coins, saved()]).toEqual(["10", { 1: "18", 2: "30" }]);
	wallet.addCoin(4, { sourcePos });
	hide();
	// Hiding the page ends the flights: the 4 coins and the earlier ones are in the balance at
	// once.
	expect([wallet.coins, saved()]).toEqual(["22", { 1: "22", 2: "30" }]);
	// Loads the 22 and lets time pass: a flight that went on would pay its coins twice.
	wallet.load();
	await run(2);
	expect(wallet.coins).toBe("22");
});

it("saves at once what is granted while the page is hidden", async () => {
	const { wallet, hide, show } = await start();
	hide();
	wallet.addItem(Diamond, 100);
	wallet.addCoin(5, { sourcePos });
	wallet.addCoin(1);
	// The 5 in flight are in the save, 10 + 5 + 1, but not yet in the balance, 10 + 1.
	expect([saved(), wallet.coins]).toEqual([{ 1: "16", 2: "130" }, "11"]);
	show();
	expect(wallet.coins).toBe("16");
});

it("goes on when the end of one flight fails", async () => {
	const { wallet, run } = await start({ toleratesErrors: true });
	captureLog();
	const fail = () => {
		throw new Error("broken view");
	};
	// The failing callback comes first, so its error must not keep the 2 coins behind it from
	// landing.
	wallet.addCoin(1, { sourcePos, callback: fail });
	wallet.addCoin(2, { sourcePos });
	await run(1);
	expect(wallet.coins).toBe("13");
});

it("writes the wallet only after a change", async () => {
	const { wallet, run } = await start({ save: {} });
	await run(0.1);
	// Reading an item that was never held answers "0" and causes no write.
	expect([saved(), wallet.getItem(ASSET_TYPE.MineBomb)]).toEqual([null, "0"]);
	wallet.setItem(Diamond, 7);
	await run(0.1);
	expect(saved()).toEqual({ 1: "0", 2: "7" });
});

it.each([
	[null, true, true],
	[null, false, false],
	["false", true, false],
	["true", false, true],
])("with low battery stored as %j on a weak device (%j) saves battery: %j", async (stored, isWeak, expected) => {
	const device = { getIsIos: () => isWeak, checkIsLowPhone: () => false };
	const { wallet } = await start({ neighbours: { device } });
	// Written after the start, so the setting has to be read when it is asked for. A stored value
	// wins over the device, in both directions.
	if (stored) storage.setItem("low-battery", stored);
	expect(wallet.modeLow).toBe(expected);
	wallet.modeLow = !expected;
	expect([wallet.modeLow, storage.getItem("low-battery")]).toEqual([!expected, String(!expected)]);
});

/*
 * Plays alchemy through its two managers on a test game: making heroes, the daily coins and the
 * shop. `start` sets up a save with a given balance, and `restart` opens the managers again on the
 * same game, which shows what survives in the save. Time moves only as far as a test pushes
 * `Tools.serverTime`; `pass` also runs the game so that the managers' timer notices.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, GlobalEvent, gameDayStart, LocalStorage, Tools } from "../core";
import type { TestGame } from "../core/testing";
import { HeroData, UserData } from "../player";
import { hear } from "../player/testing";
import { Toast } from "../ui";
import { FRESH_BY_DAY, FRESH_BY_VIDEO, MAKE_STATUS, type MgrAlchemy, type MgrAlchemyShop } from "./index";
import { challenger, dancer, gardener, letChallengeRun, NOW, openKitchen, startTestKitchen } from "./testing";

const { AlchemyCoin: drops, BossRushKey } = ASSET_TYPE;
const HOUR = 3600 * 1000;

let game: TestGame;
let alchemy: MgrAlchemy;
let shop: MgrAlchemyShop;

async function start(coins = 0, save: Record<string, unknown> = {}): Promise<void> {
	game = await startTestKitchen({ save: { "user-currency": { [drops]: `${coins}` }, ...save } });
	restart();
}

function restart(): void {
	({ alchemy, shop } = openKitchen(game));
}

const coins = () => UserData.Instance.getItem(drops);
const pass = async (hours: number) => {
	Tools.serverTime += hours * HOUR;
	// `fixUpdate` is scheduled once a second, so a little more than a second makes it due.
	await game.run(1.1, 0.1);
};

describe("making a hero", () => {
	it("takes thirty coins and sixteen hours, an hour less for each video, and then waits to be looked at", async () => {
		await start(70);
		const heard = hear(GlobalEvent.MakeHero, GlobalEvent.FinishMakeHero, GlobalEvent.ConfirmMakeHero);
		alchemy.makeHero(dancer);
		expect([coins(), alchemy.getMakeHeroRemainTime()]).toEqual(["40", 16 * HOUR]);
		alchemy.speedUp(dancer);
		alchemy.speedUp(dancer);
		// Two videos cut sixteen hours to fourteen, so 0.01 hours, or 36 seconds, are still
		// missing and the make goes on.
		await pass(13.99);
		expect(alchemy.getHeroData(dancer).status).toBe(MAKE_STATUS.Making);
		Tools.serverTime += HOUR;
		// No game time runs after this jump of the clock, so the make is finished by the check in
		// `initLoadData` and not by the timer.
		restart();
		expect(alchemy.getHeroData(dancer)).toMatchObject({ status: MAKE_STATUS.Done, makeStamp: -1, speedUpNums: 0 });
		expect([alchemy.isMaking(), alchemy.getMakeHeroRemainTime(), alchemy.getFinishedRedPointCount()]).toEqual([
			false,
			-1,
			1,
		]);
		alchemy.confirmMakeHero(dancer);
		// One confirmed make of this hero is worth 34 percent; the red dot counts only makes in
		// state Done, so confirming clears it.
		expect([alchemy.getHeroProgress(dancer), alchemy.getFinishedRedPointCount()]).toEqual([34, 0]);
		expect(heard).toEqual(
			[GlobalEvent.MakeHero, GlobalEvent.FinishMakeHero, GlobalEvent.ConfirmMakeHero].map((name) => [name, dancer]),
		);
	});

	it("adds up to the whole hero", async () => {
		await start();
		// Progress depends on confirmed makes alone, so no coins or waiting are needed here. Three
		// makes of the dancer come to 3 * 34 = 102, which is capped at 100.
		for (const id of [gardener, gardener, dancer, dancer, dancer]) alchemy.confirmMakeHero(id);
		expect([gardener, dancer].map((id) => alchemy.getHeroProgress(id))).toEqual([100, 100]);
		expect(alchemy.getFinishedHeroNum()).toBe(2);
		alchemy.getHero(dancer);
		expect(HeroData.Instance.getData(dancer)?.level).toBe(1);
	});

	it("needs the coins", async () => {
		await start(29);
		const tip = vi.spyOn(Toast, "tip");
		// One coin short of thirty: the tip is shown and the method returns before it changes the
		// record or the balance.
		alchemy.makeHero(dancer);
		expect([coins(), alchemy.isMaking(), tip.mock.calls.length]).toEqual(["29", false, 1]);
	});

	it("is for those who can't be met elsewhere", async () => {
		await start();
		const offered = () => alchemy.getHeroListData().map(({ id }) => id);
		expect(offered()).toEqual([challenger, gardener, dancer]);
		letChallengeRun(true);
		expect(offered()).toEqual([gardener, dancer]);
		alchemy.getHero(challenger); // who has won him there
		// He is whole now, but the count covers only heroes on offer, and the running challenge
		// keeps him off that list.
		expect(alchemy.getFinishedHeroNum()).toBe(0);
		// State Done counts as begun, which puts him back on the list although the challenge still
		// runs.
		alchemy.finishMakeHero(challenger);
		expect(offered()).toEqual([challenger, gardener, dancer]);
	});
});

describe("the alchemy day", () => {
	it("begins at eight with free coins and new goods", async () => {
		await start();
		// Moves no hours; it just gives the timer a chance to run, which must not start another
		// day.
		await pass(0);
		expect(alchemy.getData().lastDayResetTimeStamp).toBe(gameDayStart(NOW));
		expect(alchemy.getDayFreeCoin()).toBe(100);
		expect([alchemy.isDayCoinFree(), alchemy.getDayFreeCoin(), coins()]).toEqual([false, 0, "100"]);
		shop.freshShop(FRESH_BY_VIDEO);
		// The day ends 23 hours after `NOW`, so this stops 36 seconds before the change and the
		// next step crosses it.
		await pass(22.99);
		expect([alchemy.isDayCoinFree(), shop.getFreshTimes()]).toEqual([false, 1]);
		await pass(0.01);
		expect([alchemy.isDayCoinFree(), shop.getFreshTimes()]).toEqual([true, 0]);
		expect(alchemy.getDayResetRemainTime() / HOUR).toBeCloseTo(24, 2);
	});

	it("goes on when a clock that was ahead is right again, and so does a make", async () => {
		// Both stamps lie 9000 hours ahead. Taken as they are, the make would need 9016 hours
		// more; `initLoadData` passes them through `storedMoment` first.
		const heroDatas = { [dancer]: { makeStamp: NOW + 9000 * HOUR, status: MAKE_STATUS.Making } };
		const lastDayResetTimeStamp = gameDayStart(NOW + 9000 * HOUR);
		const record = { curMakeHeroId: dancer, heroDatas, freeRewardNums: 1, lastDayResetTimeStamp };
		await start(0, { alchemyDataKey: JSON.stringify(record) });
		await pass(15.9);
		expect([alchemy.isDayCoinFree(), alchemy.isMaking()]).toEqual([false, true]);
		// 15.9 + 7.1 = 23 hours, which is past the sixteen of the make and reaches the end of the
		// day.
		await pass(7.1);
		expect([alchemy.isDayCoinFree(), alchemy.isMaking()]).toEqual([true, false]);
	});

	it("is there for who has made a hero that the game has no more", async () => {
		// `HeroCfg` has no hero 99, so `recordForm` reads the running make as nobody's.
		await start(0, { alchemyDataKey: JSON.stringify({ curMakeHeroId: 99, heroDatas: { 99: { makeNums: 3 } } }) });
		expect([alchemy.isMaking(), alchemy.getFinishedHeroNum()]).toEqual([false, 0]);
	});

	// Each row is balance, heroes owned and coins given. Every further hero adds 15 to the basic
	// 100, up to 20 in all, so four heroes give 120 and not 145. The balance is filled to 300 at
	// most: 250 leaves room for 50, and 320 for none.
	it.each([
		[0, 1, 100],
		[0, 2, 115],
		[0, 4, 120],
		[250, 1, 50],
		[320, 1, 0],
	])("gives somebody with %i coins and %i heroes %i more", async (balance, heroes, expected) => {
		await start(balance);
		// The player starts with one hero, so one fewer is unlocked.
		for (const id of [challenger, gardener, dancer].slice(0, heroes - 1)) HeroData.Instance.unlock(id);
		expect(alchemy.isWillOverMaxAlchemyCoin()).toBe(balance >= 250);
		alchemy.getDayFreeCoin();
		expect(coins()).toBe(`${balance + expected}`);
	});
});

describe("the shop", () => {
	beforeEach(() => start(100));

	it("fills its places without gaps, with nothing twice", () => {
		const goods = shop.getItemsData();
		// Twelve places are tried but three goods are found, and they are numbered by their order
		// among those found.
		expect(goods.map(({ pos, buyTimes }) => [pos, buyTimes])).toEqual([1, 2, 3].map((pos) => [pos, 0]));
		expect(goods.map(({ id }) => id).sort()).toEqual([1, 2, 4]);
		expect(LocalStorage.getItem("alchemyShopDataKey")).toEqual({ itemData: goods, freshTimes: 0 });
	});

	it("sells each good once, for coins", () => {
		const key = shop.getItemsData().find(({ id }) => id === 4)!.pos;
		shop.buyItem(key);
		// The second call returns early because `buyTimes` is already 1, so only 40 of the 100
		// coins are gone.
		shop.buyItem(key);
		expect([coins(), UserData.Instance.getItem(BossRushKey), shop.isLimitBuy(key)]).toEqual(["60", "2", true]);
		shop.buyItem(1);
		expect([coins(), shop.canBuyItem(2)]).toEqual(["20", false]);
		shop.buyItem(2);
		expect(coins()).toBe("20");
		restart();
		expect(shop.isLimitBuy(key)).toBe(true);
		// A redraw sets `buyTimes` back to 0; one for a new day leaves the count of videos alone.
		shop.freshShop(FRESH_BY_DAY);
		expect([shop.isLimitBuy(key), shop.getFreshTimes()]).toEqual([false, 0]);
	});

	it("has new goods for two videos a day", () => {
		shop.freshShop(FRESH_BY_VIDEO);
		expect(shop.canFreshShop()).toBe(true);
		shop.freshShop(FRESH_BY_VIDEO);
		// The limit is 2 and the comparison is strict: 1 < 2 allows another video, 2 < 2 doesn't.
		expect(shop.canFreshShop()).toBe(false);
	});
});

it("opens its shop with the system", async () => {
	// With nothing unlocked, `initLoadData` doesn't open the shop, and a closed shop answers null.
	await start(0, { "user-unlock-data": {} });
	expect(shop.getData()).toBeNull();
});

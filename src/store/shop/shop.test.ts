/*
 * Runs the shop inside a small test game and checks when goods are on sale, how often they can be
 * bought, what a purchase costs and gives, and what survives in a save. Each test calls start
 * first, which puts a new game in the shared variable that runTo then drives. The answer of
 * requestBuy tells the outcomes apart: undefined for goods that aren't on sale, null for a limit
 * that is used up, false for too few diamonds, and the goods themselves after a purchase.
 */
import { afterEach, describe, expect, it, vi } from "vitest";
import {
	ASSET_TYPE,
	CYCLE_TYPE,
	GameConst,
	ITEM_TYPE,
	LocalStorage,
	redDotCounts,
	SHOP_TRIGGER_ID,
	SHOP_TYPE,
	TimeUtil,
	Tools,
	UNLOCKSYS_ID,
} from "../../core";
import type { TestGame } from "../../core/testing";
import { SdkBridge, VideoStatus } from "../../platform";
import { UserData } from "../../player";
import { hear } from "../../player/testing";
import type { ShopRow } from "../../tables";
import { Toast, UIAssetReceiveView } from "../../ui";
import "../index";
import { neighbours } from "../neighbours";
import { endVideosWith, startTestStore } from "../testing";
import { MgrShop } from "./MgrShop";
import { SHOP_STATUS } from "./record";

const { Cash, Diamond, Fork, Ad, RobCoin1 } = ASSET_TYPE;
const { Interval, Level, PayLower, StartDate, CloseDate, Sys } = SHOP_TRIGGER_ID;
const FREE = GameConst.SHOP_FREE_ID;
const ID = 100;
const COACH = 5013;
const DAY = 24 * 3_600_000;
/**
 * Texts need a time of day: with one and no zone, Date reads them as local time, while a bare date
 * would count as UTC.
 */
const at = (text: string) => new Date(text).getTime();

let game: TestGame;

/** A shop with ten forks for 100 diamonds, unless the row says otherwise, and a daily present. */
async function start(row: Partial<ShopRow> = {}, now = at("2024-05-08T12:00"), save = {}): Promise<void> {
	// Shared by both rows. The row under test is spread after it and after the other defaults, so
	// a test names only what differs.
	const common = { type: SHOP_TYPE.Currency, goods: `1|${Fork}|10`, currency: Diamond, duration: 0 };
	game = await startTestStore({
		now,
		tables: {
			shop: {
				[ID]: { ...common, id: ID, price: 100, limitCycle: CYCLE_TYPE.None, limitCnt: 0, ...row },
				[FREE]: { ...common, id: FREE, price: 0, limitCycle: CYCLE_TYPE.Daily, limitCnt: 1 },
			},
			assets: {
				[Diamond]: { type: ITEM_TYPE.Asset, name: "Diamonds" },
				[Fork]: { type: ITEM_TYPE.Asset },
				[RobCoin1]: { type: ITEM_TYPE.Asset },
				[COACH]: { type: ITEM_TYPE.RobCoin, param: 12 },
			},
		},
		save: { "user-currency": { [Diamond]: "1000" }, ...save },
		neighbours: { plunder: { getAllBuildReward: (hours) => ({ [RobCoin1]: 5 * hours }) } },
	});
}
/** Lets the shop look at its clock at this time. */
async function runTo(time: number): Promise<void> {
	// Adds the gap between the wanted moment and the present one, so callers give absolute times
	// whatever earlier calls did.
	Tools.runningTime += time - Tools.GetNowTime();
	await game.run(1.1);
}
const shop = () => MgrShop.Instance;
const forks = () => Number(UserData.Instance.getItem(Fork));
const isOpen = () => shop().getData(ID)!.status === SHOP_STATUS.Open;

// The spies sit on objects that outlive a test, such as Toast and SdkBridge, and would reach into
// the next one.
afterEach(() => vi.restoreAllMocks());

// Each list answers four moments: two on Thursday before eight, Thursday at eight, and Monday at
// eight. A daily limit of one is therefore free again at the third, a weekly one only at the
// fourth.
it.each([
	["without a limit", CYCLE_TYPE.None, SHOP_TYPE.Package, [true, true, true, true]],
	["once a day, from eight to eight", CYCLE_TYPE.Daily, SHOP_TYPE.Package, [true, false, true, true]],
	["once a week, with the week's offers", CYCLE_TYPE.Weekly, SHOP_TYPE.Weekly, [true, false, false, true]],
	["once for as long as it is on sale", CYCLE_TYPE.Month, SHOP_TYPE.Package, [true, false, false, false]],
	["once for ever", CYCLE_TYPE.Forever, SHOP_TYPE.Package, [true, false, false, false]],
])("sells %s, also to who comes back in between", async (_, limitCycle, type, sold) => {
	await start({ limitCycle, type, limitCnt: 1 }, at("2024-05-09T07:58"));
	const answers = [];
	for (const time of ["2024-05-09T07:58", "2024-05-09T07:59", "2024-05-09T08:00", "2024-05-13T08:00"]) {
		await runTo(at(time));
		answers.push((await shop().requestBuy(ID)) !== null);
		// Reads the save again, as for a player who returns, so a purchase that was counted only
		// in memory would be sold twice.
		shop().load();
	}
	expect(answers).toEqual(sold);
});

describe("on sale", () => {
	// It is noon on 8 May in these cases. A date alone means eight o'clock, and a time of day is
	// added to that: "05:00" gives 13:00, which is still to come. Spending exactly 20 meets the
	// lower bound of 20, and conditions joined by a comma must all hold.
	it.each([
		["an open system", `${Sys}|${UNLOCKSYS_ID.Mine}`, true],
		["a locked one", `${Sys}|${UNLOCKSYS_ID.Rob}`, false],
		["two conditions, of which one fails", `${Sys}|${UNLOCKSYS_ID.Mine},${Level}|2`, false],
		["money spent", `${PayLower}|20`, true],
		["a date, from eight on", `${StartDate}|2024-05-08`, true],
		["a date to come", `${StartDate}|2024-05-08 05:00`, false],
		["an end", `${CloseDate}|2024-05-08`, false],
		["a condition that nobody knows", "0|1", false],
	])("for %s", async (_, trigger, isOnSale) => {
		// Passing undefined keeps the default noon, on which the dates above rely.
		await start({ trigger }, undefined, { "user-unlock-data": { [UNLOCKSYS_ID.Mine]: 1 }, "user-shop-total-pay": 20 });
		await game.run(1.1);
		expect([isOpen(), (await shop().requestBuy(ID)) !== undefined]).toEqual([isOnSale, isOnSale]);
	});

	it("for two days in each week", async () => {
		const begin = at("2024-05-08T09:00");
		await start({ trigger: `${Interval}|7`, duration: 2 }, begin);
		const days = [];
		// Counted from the start, the goods are open from day 0 up to day 2, then from 7 up to 9,
		// then from 14 on. The trigger for the interval is true at any time, so the closed days
		// must come from the duration and the interval's length.
		for (const day of [1, 3, 6, 7, 8, 10, 14.1]) {
			await runTo(begin + day * DAY);
			days.push(isOpen());
		}
		expect(days).toEqual([true, false, false, true, true, false, true]);
	});
});

it("begins the week on Monday at eight, and the day at eight", async () => {
	const sunday = at("2024-05-12T09:00");
	await start({ type: SHOP_TYPE.Weekly }, sunday);
	// Listens only after the start, so events sent while the game begins are not in the list.
	const heard = hear("shop-week-refresh", "shop-daily-refresh");
	expect(shop().getData(ID)!.openDate).toBe(sunday);
	// On a Sunday the week's moment already lies ahead, on the next morning. That is why Monday
	// the 13th brings only the daily event, and the weekly one is first heard on the 20th.
	expect(shop().weekOpenMoment).toBe(at("2024-05-13T08:00"));
	await runTo(at("2024-05-13T08:00"));
	expect(heard.flat()).toEqual(["shop-daily-refresh"]);
	await runTo(at("2024-05-20T08:00"));
	expect(heard.flat()).toEqual(["shop-daily-refresh", "shop-week-refresh", "shop-daily-refresh"]);
	expect(LocalStorage.getItem("user-week-open-moment")).toBe(TimeUtil.toIso(at("2024-05-20T08:00")));
});

// The moment is the saved start of the week, and the number is the forks from a second purchase. A
// start seven hours later than expected is still the same week, so the limit holds; one a whole
// week later makes the offers new and gives ten.
it.each([
	["begins on a Sunday and comes back the same day", "2024-05-13T08:00", 0],
	["has flown seven hours east", "2024-05-13T15:00", 0],
	["has put his clock right, which was a week ahead", "2024-05-20T08:00", 10],
])("a week's offers, for who bought them and %s", async (_who, weekOpened, bought) => {
	const row = { type: SHOP_TYPE.Weekly, limitCycle: CYCLE_TYPE.Weekly, limitCnt: 1 };
	await start(row, at("2024-05-12T09:00"));
	await shop().requestBuy(ID);
	// Only the purchases and the week's moment are carried over. The currencies are set afresh by
	// start, so the forks counted below come from the second purchase alone.
	const save = {
		"user-shop-data": LocalStorage.getItem("user-shop-data"),
		"user-week-open-moment": TimeUtil.toIso(at(weekOpened)),
	};
	await start(row, at("2024-05-12T10:00"), save);
	await shop().requestBuy(ID);
	expect(forks()).toBe(bought);
});

describe("a purchase", () => {
	it("costs diamonds, and gives twice as much the first time a day", async () => {
		await start({ limitCycle: CYCLE_TYPE.Daily, limitCnt: 5, firstDouble: true });
		const heard = hear("shop-purchase-success", `shop-purchase-success${ID}`);
		// Takes the place of the view that shows the goods, and records the amounts it was given.
		const open = vi.spyOn(UIAssetReceiveView, "open").mockResolvedValue(null);
		await shop().requestBuy(ID);
		await shop().requestBuy(ID);
		// 20 for the doubled purchase and 10 for the next make 30 forks, while the price stays at
		// 100 each time: 1000 - 200 = 800.
		expect([forks(), UserData.Instance.diams]).toEqual([30, "800"]);
		expect(open.mock.calls).toEqual([20, 10].map((count) => [[{ id: Fork, count }], "Shop"]));
		expect(heard).toEqual(
			[true, false].flatMap((isDoubled) => [
				["shop-purchase-success", ID, isDoubled],
				[`shop-purchase-success${ID}`, isDoubled],
			]),
		);
	});

	it("needs enough of them, and says so", async () => {
		await start({ price: 1001 });
		const warn = vi.spyOn(Toast, "warn");
		expect([await shop().requestBuy(ID), forks(), UserData.Instance.diams]).toEqual([false, 0, "1000"]);
		expect(warn).toHaveBeenCalledTimes(1);
	});

	it("may take several videos, which wait for one another", async () => {
		await start({ currency: Ad, price: 2 });
		const answers = [];
		// The count goes to 1, stays there through the cancelled video, and reaches the price of 2
		// with the last. Then the forks are given and the count returns to 0. Loading in between
		// shows that it is saved.
		for (const status of [VideoStatus.Success, VideoStatus.Cancel, VideoStatus.Success]) {
			endVideosWith(status);
			answers.push(Boolean(await shop().requestBuy(ID)));
			shop().load();
		}
		expect([answers, forks(), shop().getData(ID)!.adCnt]).toEqual([[false, false, true], 10, 0]);
	});

	it("counts a video that ends when the game has begun anew", async () => {
		await start({ currency: Ad, price: 2 });
		vi.spyOn(SdkBridge, "showVideo").mockImplementation(async ({ onSucceed }) => {
			// A second shop is loaded while the video of the first still runs, and only then is
			// success reported. The count has to reach the data that MgrShop.Instance holds
			// afterwards.
			const next = game.app.addComponent(MgrShop);
			next.load();
			onSucceed?.();
			return VideoStatus.Success;
		});
		await shop().requestBuy(ID);
		// With a price of 2, one video leaves a visible 1; with a price of 1 it would already be
		// spent.
		expect(shop().getData(ID)!.adCnt).toBe(1);
	});

	it.each([true, false])("for money counts when it is paid: %s", async (isPaid) => {
		await start({ currency: Cash, price: 4.99 });
		vi.spyOn(neighbours.payment, "requestBuy").mockResolvedValue(isPaid);
		expect([Boolean(await shop().requestBuy(ID)), forks()]).toEqual([isPaid, isPaid ? 10 : 0]);
		expect(LocalStorage.getItem("user-shop-total-pay", 0)).toBe(isPaid ? 4.99 : 0);
	});

	it("of takings gives what the buildings make, however many it says", async () => {
		// The item stands for 12 hours of takings and the buildings make 5 an hour, so 60 are
		// given; the 5 in the goods changes nothing.
		await start({ goods: `1|${COACH}|5` });
		expect(await shop().requestBuy(ID)).toEqual([{ id: RobCoin1, count: 60 }]);
		expect(UserData.Instance.getItem(RobCoin1)).toBe("60");
	});
});

it("lets the badges point to today's present, then to the videos", async () => {
	await start({}, undefined, { "user-unlock-data": { [UNLOCKSYS_ID.Shop]: 1, [UNLOCKSYS_ID.Skill]: 1 } });
	const badges = () => [redDotCounts.calceShopCount!(), redDotCounts.calceMenuShopAdCount!()];
	// The menu's number includes the summons, which are taken off to leave the shop's own share.
	// The present counts there, the videos don't: it falls to 0 while the second badge shows 3.
	const menuBeyondSummons = () => Number(redDotCounts.calcWholeShop!()) - Number(redDotCounts.calcSummonTabCount!());
	expect([badges(), menuBeyondSummons()]).toEqual([[1, 0], 1]);
	await shop().requestBuy(FREE);
	expect([badges(), menuBeyondSummons()]).toEqual([[0, 3], 0]);
});

it("reads the purchases of an older save", async () => {
	const now = at("2024-05-08T12:00");
	// An older save lists the time of each purchase. The first was at noon yesterday, before
	// today's eight o'clock, so the day's count is 2 and the total 3.
	const payList = [now - DAY, now - 2000, now - 1000];
	const old = { openDate: TimeUtil.toIso(now - 5 * DAY), status: 1, adCnt: 1, payList };
	await start({ limitCycle: CYCLE_TYPE.Daily }, now, { "user-shop-data": { [ID]: old } });
	expect([shop().getCyclePayCount(ID), shop().getData(ID)!.totalCnt, shop().getData(ID)!.adCnt]).toEqual([2, 3, 1]);
});

/*
 * Plays through the shop page as a player would: opens it, taps its buttons, lets game time run
 * and reads labels and nodes back. Before each test `start` builds a new game with small tables
 * and a save, and `open` then shows the page and returns the node that holds its tabs. Time passes
 * only through `game.run` or by moving `Tools.runningTime`, so the length of each run has to cover
 * the loading and animation before it.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import {
	ASSET_TYPE,
	AssetMgr,
	AssetPool,
	BUNDLE_NAMES,
	DAY,
	GameConst,
	GlobalEvent,
	ITEM_TYPE,
	MgrUi,
	SHOP_TYPE,
	SUMMON_TYPE,
	ToggleShopType,
	Tools,
	UIPrefabs,
	UNLOCKSYS_ID,
} from "../../core";
import type { TestGame } from "../../core/testing";
import { globalEvents, Label, type Node, ProgressBar, ScrollView, wait } from "../../engine";
import { MgrToy } from "../../heroes";
import { VideoStatus } from "../../platform";
import { UserData } from "../../player";
import { Alert } from "../../ui";
import resultCell from "../../ui/rewards/UISummonResultItem.prefab";
import { bundlesOf } from "../../ui/testing";
import levelToast from "../../ui/toast/ToastSummonLvup.prefab";
import "../index";
import shopItems from "../shop/views/shopItems.prefab";
import shopPage from "../shop/views/UIShopView.prefab";
import { MgrSummon } from "../summon/MgrSummon";
import rateView from "../summon/views/UISummonRateView.prefab";
import resultView from "../summon/views/UISummonResultView.prefab";
import { endVideosWith, startTestStore } from "../testing";

const { Diamond, Fork, Ad } = ASSET_TYPE;
const { Gear } = SUMMON_TYPE;
/**
 * `Date` counts months from 0. Noon is far from midnight, so the day changes only where a test
 * moves the clock.
 */
const NOON = new Date(2024, 4, 8, 12).getTime();

/**
 * Both are shared by the tests: `start` replaces the game each time, and `page` holds the shop
 * that was opened last.
 */
let game: TestGame;
let page: Node;

/** Today's present, forks for diamonds or three videos, and packs that hold twice as much the first time. */
async function start(): Promise<void> {
	// The last field of `goods` is the amount: one purchase brings 10 forks.
	const row = {
		goods: `1|${Fork}|10`,
		duration: 0,
		worth: 0,
		priority: 1,
		limitCycle: 1,
		limitCnt: 1,
		currency: Diamond,
	};
	// The priorities 1, 2 and 3 put the present first, then the entry for videos, then the one for
	// 100 diamonds. The tests pick the entries by this order.
	const daily = { ...row, type: SHOP_TYPE.Daily, resPrefab: "UIShopLimitSmall" };
	const asset = { type: ITEM_TYPE.Asset, icon: "icon", name: "name" };
	game = await startTestStore({
		now: NOON,
		bundles: bundlesOf([shopPage, ...shopItems, levelToast, resultView, resultCell, ...rateView]),
		tables: {
			shop: {
				[GameConst.SHOP_FREE_ID]: { ...daily, id: GameConst.SHOP_FREE_ID, price: 0, resPrefab: "UIShopLimitFree" },
				2002: { ...daily, id: 2002, price: 100, priority: 3 },
				2003: { ...daily, id: 2003, price: 3, currency: Ad, priority: 2 },
				4001: {
					...row,
					id: 4001,
					price: 50,
					type: SHOP_TYPE.Currency,
					limitCnt: 2,
					firstDouble: true,
					resPrefab: "UIShopItemCurrency",
				},
			},
			assets: { [Diamond]: asset, [Fork]: asset, [ASSET_TYPE.ToyCoin]: asset, [Ad]: asset },
			const: { SUMMON_LVUP_COUNTS: [20, 60] },
		},
		save: {
			"user-currency": { [Diamond]: "2000" },
			"user-unlock-data": { [UNLOCKSYS_ID.Equip]: 1, [UNLOCKSYS_ID.Shop]: 1 },
		},
	});
	// The pool is filled through `AssetMgr`, so each prefab listed here must also be among the
	// bundles above.
	for (const { url } of [...UIPrefabs.ShopItems, UIPrefabs.ToastSummonLvup]) {
		AssetPool.Instance.addPrefab(await AssetMgr.Instance.loadPrefabAsync(BUNDLE_NAMES.Game, url), url);
	}
}
const text = (root: Node, path: string) => root.getChildByPath(path)!.getComponent(Label)!.string;
/**
 * Without `data` the shop chooses its own tab; the tests that pass a value ask for a certain one.
 */
const open = async (data?: ToggleShopType) => {
	page = (await MgrUi.Instance.openViewAsync(UIPrefabs.PageShop, { data }))!;
	await game.run(0.5);
	return page.getChildByPath("body/sheet/pages/content")!;
};

beforeEach(start);
afterEach(() => vi.restoreAllMocks());

describe("the shop", () => {
	it("opens where today's present lies, and sells it out", async () => {
		const daily = (await open()).getChildByPath("offers/list/view/content/daily")!;
		const [present, ...others] = daily.children;
		expect(others.map((entry) => text(entry, "pay/price/amount"))).toEqual(["shop_price_desc", "100"]);
		game.tap(present.getChildByName("pay")!);
		await game.run(0.1);
		expect([UserData.Instance.getItem(Fork), text(present, "limit")]).toEqual(["10", "(1/1)"]);
		const states = () => ["complete", "pay"].map((name) => present.getChildByName(name)!.active);
		expect(states()).toEqual([true, false]);
		MgrUi.Instance.closeAll();
		// With the present taken, the shop opens at the summon instead of the offers.
		expect((await open()).getChildByName("summon")!.active).toBe(true);

		MgrUi.Instance.closeAll();
		await open(ToggleShopType.LimitedShop);
		// A day later the present can be taken again. `states` still reads the node found at the
		// first opening, so this also relies on the shop using its nodes again.
		Tools.runningTime += DAY;
		await game.run(1.5);
		expect(states()).toEqual([false, true]);
	});

	it("counts videos towards a price", async () => {
		const entry = (await open()).getChildByPath("offers/list/view/content/daily")!.children[1];
		endVideosWith(VideoStatus.Success);
		for (const count of [1, 2]) {
			game.tap(entry.getChildByName("pay")!);
			await game.run(0.1);
			// The price is three videos, so the bar stands at 1/3 and then 2/3, and no forks have
			// come yet.
			expect(entry.getChildByName("videos")!.getComponent(ProgressBar)!.progress).toBe(count / 3);
		}
		expect(UserData.Instance.getItem(Fork)).toBe("0");
	});

	it("shows that the first pack of a day is twice as large", async () => {
		const [pack] = (await open(3)).getChildByPath("supplies/list/view/content/goods")!.children;
		const counts = () => {
			const [symbol] = pack.getChildByName("goods")!.children;
			return [symbol.getChildByName("before")!.active, text(symbol, "count")];
		};
		// `firstDouble` turns the 10 forks into 20 and shows the former amount beside them. After
		// one purchase the plain 10 is left, and `limitCnt` 2 still allows another.
		expect(counts()).toEqual([true, "x20"]);
		game.tap(pack.getChildByName("pay")!);
		await game.run(0.1);
		expect(counts()).toEqual([false, "x10"]);
	});
});

describe("the summon", () => {
	it("draws, shows what came, and then how far the pool has risen, for as long as the shop is open", async () => {
		const pool = (await open(0)).getChildByPath("summon/pools/view/content/gear")!;
		// Bound before the spy takes its place; otherwise `slowly` would end up calling itself.
		const load = AssetMgr.Instance.loadPrefabAsync.bind(AssetMgr.Instance);
		const slowly: typeof load = (...which) => wait(1).then(() => load(...which));
		vi.spyOn(AssetMgr.Instance, "loadPrefabAsync").mockImplementation(slowly);
		// Loading now takes a second, so the second tap and the tap on the large button fall
		// before the result is on screen. Only the first may draw: 11 cards, not 22 or 46.
		await game.doubleTap(pool.getChildByName("small")!);
		game.tap(pool.getChildByName("large")!); // nobody pays again before he has seen what came
		await game.run(3);
		const view = MgrUi.Instance.getView(UIPrefabs.SummonResult.url)!;
		expect(view.getChildByPath("stage/grid/view/content/cells")!.children).toHaveLength(11);
		// The 11 are drawn, but the bar behind the popup waits until the results are closed.
		expect(text(pool, "progress/text")).toBe("0/20");
		game.tap(view.getChildByPath("stage/options/large")!);
		await game.run(3);
		expect(MgrSummon.Instance.getLvData(Gear).total).toBe(46);
		// Summoning again closes the first popup and opens another, so the view must be looked up
		// anew.
		const next = MgrUi.Instance.getView(UIPrefabs.SummonResult.url)!;
		expect(next.getChildByPath("stage/grid/view/content/cells")!.children).toHaveLength(35);
		game.tap(next.getChildByPath("stage/close")!);
		await game.run(1);
		// 11 + 35 = 46 draws. The first 20 complete level 1, and the other 26 count towards the 60
		// of level 2.
		expect([text(pool, "level/text"), text(pool, "progress/text")]).toEqual(["LV2", "26/60"]);
		const toast = () => MgrUi.Instance.getView(UIPrefabs.ToastSummonLvup.url);
		expect(toast()).not.toBeNull();
		MgrUi.Instance.closeView(page);
		expect(toast()).toBeNull();
	});

	it("asks for room in a full bag of toys, whatever the player can pay", async () => {
		vi.spyOn(MgrToy.Instance, "isCanSummonNewToys").mockReturnValue(false);
		// The stub's `confirm` drops its callback, so the view for merging toys does not open.
		const ask = vi.spyOn(Alert, "open").mockReturnValue({ confirm() {} } as never);
		// Sent before the shop opens, this makes the page scroll to the toys, its last pool.
		globalEvents.emit(GlobalEvent.GuideScrollToSummonLast);
		const pool = (await open(0)).getChildByPath("summon/pools/view/content/toys")!;
		// The cover lies over the buttons, so it is put away before they are tapped.
		pool.getChildByName("lock")!.active = false;
		for (const button of ["small", "large", "video"]) game.tap(pool.getChildByName(button)!);
		// Each button asks once. The save holds no toy coins, which shows that room is checked
		// before the price.
		expect(ask).toHaveBeenCalledTimes(3);
	});

	it("counts the minutes to the next video", async () => {
		const pools = (await open(0)).getChildByPath("summon/pools/view/content")!;
		const pool = pools.getChildByName("gear")!;
		endVideosWith(VideoStatus.Success);
		game.tap(pool.getChildByName("video")!);
		await game.run(2);
		MgrUi.Instance.closeView(UIPrefabs.SummonResult.url);
		expect(text(pool, "video/left")).toBe("(2/3)");
		// The wait is eight minutes, and about two seconds of it have gone by; the pattern leaves
		// some slack in the seconds.
		expect(text(pool, "video/wait/time")).toMatch(/^07:5\d$/);
		Tools.runningTime += 8 * 60_000;
		await game.run(1);
		expect(pool.getChildByPath("video/wait")!.active).toBe(false);
		// The save unlocks only the equipment and the shop, so the skills stay locked.
		expect(pools.getChildByPath("skills/lock")!.active).toBe(true);
	});

	it.each(["before", "while"])("begins with the toys for who was sent to them %s it opened", async (moment) => {
		const send = () => globalEvents.emit(GlobalEvent.GuideScrollToSummonLast);
		if (moment === "before") send();
		const opening = MgrUi.Instance.openViewAsync(UIPrefabs.PageShop, { data: 0 });
		// 0.05 seconds is less than the 0.1 that `UISummonView` waits before it listens, so the
		// event comes while nobody on the page hears it. It must be remembered in
		// `areToysAwaited`, as in the case before opening.
		if (moment === "while") void opening.then(() => game.run(0.05)).then(send);
		page = (await opening)!;
		await game.run(1);
		const scroll = page.getChildByPath("body/sheet/pages/content/summon/pools")!.getComponent(ScrollView)!;
		expect(scroll.getScrollOffset().y).toBeCloseTo(scroll.getMaxScrollOffset().y);
	});

	it("tells the odds of every level", async () => {
		const pool = (await open(0)).getChildByPath("summon/pools/view/content/gear")!;
		game.tap(pool.getChildByName("help")!);
		await game.run(0.5);
		const panel = MgrUi.Instance.getView(UIPrefabs.UISummonRateView.url)!.getChildByName("panel")!;
		const rates = () => {
			const odds = panel.getChildByPath("odds/content")!;
			// Takes the last digit of the label, which is enough for levels below 10.
			const level = Number(text(panel, "level").slice(-1));
			return odds.children[level - 1].children.map((line) => text(line, "rate"));
		};
		// A weight of 1,000,000 divided by 10,000 reads as 100%. Level 1 also lists the second
		// quality with 0%, because the highest level can draw it.
		expect([rates(), panel.getChildByName("left")!.active]).toEqual([["100%", "0%"], false]);
		game.tap(panel.getChildByName("right")!);
		await game.run(0.5);
		expect([rates(), panel.getChildByName("left")!.active]).toEqual([["0%", "100%"], true]);
	});
});

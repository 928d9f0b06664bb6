/*
 * Plays the plunder island through `MgrRob`, with a clock that starts at `NOW`. Many tests write a
 * save and open the island, so that loading counts the time since the saved start, and then read
 * the result with `stockOf`. Output comes in whole cycles: with the forester, the grove makes 15
 * coins and 2 experience in 10 seconds, while a cycle of the pond takes 10 minutes. `game` and
 * `rob` are shared and set anew by `start`; `restart` keeps the game but replaces `rob`, which
 * shows what was really saved.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, GlobalEvent, LocalStorage, Tools } from "../core";
import type { TestGame } from "../core/testing";
import { appEvents } from "../engine";
import { HeroData, UserData } from "../player";
import { hear, type TestPlayerOptions } from "../player/testing";
import { MgrRob, RobQuestState } from "./index";
import { fisher, forester, openIsland, type SavedBuilding, saved, startTestIsland } from "./testing";

const { RobCoin1: penny, SummonBox: box } = ASSET_TYPE;
const { RobBuild1: grove, RobBuild2: pond, RobBuild3: quarry } = ASSET_TYPE;
/**
 * Months count from 0, so 4 is May. The moment is a full hour, which keeps the cycle arithmetic
 * below in whole seconds.
 */
const NOW = new Date(2024, 4, 1, 9).getTime();
const MINUTE = 60 * 1000;

let game: TestGame;
let rob: MgrRob;

async function start(save: Record<string, unknown> = {}, options: TestPlayerOptions = {}): Promise<void> {
	game = await startTestIsland({ now: NOW, save, ...options });
	rob = MgrRob.Instance;
}

async function restart(): Promise<void> {
	// `rob` has to be replaced, or the tests would go on asking the manager from before the
	// restart.
	rob = await openIsland(game);
}

/**
 * Coins, experience, and the start of the running cycle in seconds after `NOW`; a negative start
 * lies before it.
 */
const stockOf = (id: number) => {
	const { stockCoin, stockExp, startTime } = rob.getBuildInfo(id)!;
	return [stockCoin, stockExp, (startTime - NOW) / 1000];
};

describe("a new player", () => {
	beforeEach(() => start());

	it("has a land to build on", () => {
		// Each building is stored as level, hero, start, coins, experience and limit. Then follow
		// the end and the begin of the speed-up, the plunder level and its experience; -1 stands
		// for nobody or never.
		expect(LocalStorage.getItem("robDataKey")).toEqual([
			{
				[grove]: [0, -1, -1, "0", "0", "100"],
				[pond]: [0, -1, -1, "0", "0", "200"],
				[quarry]: [0, -1, -1, "0", "0", "100"],
			},
			-1,
			-1,
			1,
			0,
		]);
		expect([rob.isOutCoin(), rob.showRedPoint(), rob.getUnlockBuildNum()]).toEqual([false, false, 2]);
		// Nobody works yet, so the first building is taken as the example: 360 cycles of 10
		// seconds with 10 coins each.
		expect(rob.getAllBuildReward(1)).toEqual({ [penny]: "3600" });
	});

	it("builds the first place for nothing, and pays for more", () => {
		expect([rob.LvUpBuild(grove), rob.LvUpBuild(grove)]).toEqual([true, false]);
		UserData.Instance.addItem(penny, 60);
		expect([rob.LvUpBuild(grove), rob.LvUpBuild(grove)]).toEqual([true, false]);
		UserData.Instance.addItem(penny, 5000);
		// A refused step takes nothing: 60 - 50 + 5000 = 5010.
		expect([rob.LvUpBuild(grove), UserData.Instance.getItem(penny)]).toEqual([false, "5010"]);
	});

	it("earns a coin at the end of every cycle, until the place is full", async () => {
		rob.changeBuildHero(grove, forester);
		// `fixUpdate` pays only when the time since the start is an exact multiple of the cycle,
		// so the clock moves in steps of 0.1, like its timer.
		await game.run(9, 0.1);
		expect(stockOf(grove)).toEqual(["0", "0", 0]);
		await game.run(12, 0.1);
		expect(stockOf(grove)).toEqual(["30", "4", 20]);
		await game.run(100, 0.1);
		// Ten cycles of 15 fill the place at second 100. A full building is skipped, so its start
		// stays there although 121 seconds have passed.
		expect(stockOf(grove)).toEqual(["150", "20", 100]);
		expect(rob.showRedPoint()).toBe(true);
	});
});

describe("output", () => {
	it("depends on who works there, and on the plunder level", async () => {
		await start(saved({ [pond]: [1, fisher, NOW, "0", "0", "100"] }, undefined, 2));
		const building = rob.getBuildInfo(pond)!;
		// 0.5 for this hero at this place, 0.1 lost because he is below the level asked for, 0.05
		// from plunder level 2. The limit follows: 200 * 1.45 = 290.
		expect(rob.getAllRate(building)).toBeCloseTo(1 + 0.5 - 0.1 + 0.05);
		expect([rob.getBaseOutCoin(building), rob.getBaseMaxStock(building), rob.getHeroAddRate(pond)]).toEqual([
			"15",
			"290",
			0.9,
		]);
		// Two hours hold 12 cycles of 10 minutes, and 12 * 15 = 180.
		expect(rob.getAllBuildReward(2)).toEqual({ [penny]: "180" });
	});

	it("rises with the hero, but a full place keeps its limit", async () => {
		await start(saved({ [pond]: [1, fisher, NOW, "0", "0", "140"], [grove]: [1, forester, NOW, "99", "0", "99"] }));
		HeroData.Instance.addExp(fisher, 100);
		HeroData.Instance.addExp(forester, 100);
		// The pond has room, so its limit is worked out again: 200 * 1.45. The grove is full with
		// 99 of 99 and keeps its limit until it is emptied.
		expect([rob.getBuildInfo(pond)!.maxStock, rob.getBuildInfo(grove)!.maxStock]).toEqual(["290", "99"]);
	});

	it("a hero has one place of work, and leaves what he made", async () => {
		await start(saved({ [grove]: [1, forester, NOW, "80", "3", "150"], [pond]: [1, fisher, NOW, "220", "1", "280"] }));
		rob.changeBuildHero(pond, forester);
		expect(rob.getBuildInfo(grove)).toMatchObject({ heroId: -1, startTime: -1, stockCoin: "80", maxStock: "100" });
		// A change of hero sets the limit anew even in a full place: 200 * 0.9 = 180. The 220
		// coins made before stay, above the limit, and the place counts as full.
		expect(rob.getBuildInfo(pond)).toMatchObject({ heroId: forester, stockCoin: "220", maxStock: "180" });
		expect([rob.isHeroEquiped(fisher), rob.isMaxStockCoin(pond)]).toEqual([false, true]);
	});
});

describe("time away", () => {
	// Negative seconds give a moment ahead of `NOW`.
	const before = (seconds: number) => NOW - 1000 * seconds;

	// 95 seconds are 9 whole cycles, 9 * 15 = 135, and the 5 left over stay in the running cycle,
	// hence the start at -5, even where nobody works. From 149 a single cycle fills the place, so
	// it brings one coin and the experience of one cycle. In the last case the window is end, then
	// begin: 3 normal cycles, 12 halved ones in the hour, 3 normal again, 18 * 9 = 162.
	it.each<[name: string, id: number, building: SavedBuilding, window: number[] | undefined, expected: unknown[]]>([
		["whole cycles count", grove, [1, forester, before(95), "0", "0", "150"], undefined, ["135", "18", -5]],
		["nobody, nothing", grove, [1, -1, before(95), "7", "1", "100"], undefined, ["7", "1", -5]],
		["the last one fills it", grove, [1, forester, before(95), "149", "0", "150"], undefined, ["150", "2", -5]],
		["full before", grove, [1, forester, before(95), "150", "5", "150"], undefined, ["150", "5", -5]],
		["a locked place is empty", quarry, [1, forester, before(95), "9", "9", "150"], undefined, ["0", "0", -5]],
		["a clock set back costs nothing", grove, [1, forester, before(-95), "9", "1", "150"], undefined, ["9", "1", 0]],
		[
			"twice as many in a speed-up, even if it is over",
			pond,
			[1, forester, before(7200), "0", "0", "180"],
			[before(1800), before(5400)],
			["162", "36", 0],
		],
	])("%s", async (_name, id, building, window, expected) => {
		await start(saved({ [id]: building }, window));
		expect(stockOf(id)).toEqual(expected);
	});

	it("is counted when the game comes back", async () => {
		await start(saved({ [grove]: [1, forester, NOW, "0", "0", "150"] }));
		game.hide();
		// Moves the clock without running the timers, so the 3 cycles found below can only come
		// from the count on `GameResume`.
		Tools.serverTime += 34 * 1000;
		game.show();
		appEvents.emit(GlobalEvent.GameResume);
		expect(stockOf(grove)).toEqual(["45", "6", 30]);
	});
});

describe("a speed-up", () => {
	it("halves the cycles for an hour, and can last three", async () => {
		await start(saved({ [grove]: [1, forester, NOW, "0", "0", "9999"] }));
		const heard = hear(GlobalEvent.RobSpeedUp);
		rob.addSpeedUp();
		// The cycle drops from 10 seconds to 5, and 60 of at most 180 minutes are used.
		expect([rob.isSpeedUp(), rob.getOutTime(grove), rob.getSpeedUpProgress()]).toEqual([true, 5, 1 / 3]);
		await game.run(6, 0.1);
		expect(stockOf(grove)).toEqual(["15", "2", 5]);
		rob.addSpeedUp();
		rob.addSpeedUp();
		// Three hours less the 6 seconds that have run.
		expect(rob.getSpeedUpRemainTime()).toBeCloseTo(179.9, 1);
		expect(rob.canSpeedUp()).toBe(false);
		// At the limit this changes nothing and sends no event, which is why only three `true` are
		// heard.
		rob.addSpeedUp();
		Tools.serverTime += 180 * MINUTE;
		// The end is noticed by a timer, so it has to tick once after the clock has jumped.
		await game.run(1.1, 0.1);
		expect(heard).toEqual([...Array(3).fill(["rob-speed-up", true]), ["rob-speed-up", false]]);
		expect([rob.isSpeedUp(), rob.getOutTime(grove), rob.getSpeedUpRemainTime()]).toEqual([false, 10, 0]);
	});

	it("that was begun by a clock a year ahead lasts no longer than any other", async () => {
		const begin = NOW + 365 * 24 * 60 * MINUTE;
		await start(saved({}, [begin + 60 * MINUTE, begin]));
		// The saved window is an hour long, and that hour is what remains, not the year until its
		// begin.
		expect(rob.getSpeedUpRemainTime()).toBe(60);
	});
});

describe("the plunder level", () => {
	it("rises with what is collected, and each level pays once, even after a restart", async () => {
		const cards = [{ type: 2, id: 1 }];
		const summon = { randomSummon: vi.fn(() => cards) };
		await start(saved({ [grove]: [1, forester, NOW, "40", "350", "150"] }), { neighbours: { summon } });
		// 350 experience pays for two levels at once, 300 together, and leaves 50. The third
		// building opens with them.
		expect(rob.receiveOutCoinAndExp(grove)).toEqual({ coin: "40", exp: "350", coinType: penny, levelUpList: [2, 3] });
		expect([rob.getRobDataInfo().robExp, UserData.Instance.getItem(penny), rob.getUnlockBuildNum()]).toEqual([
			"50",
			"40",
			3,
		]);
		// null says only that there was no box, so the balances below have to show that the second
		// call paid nothing: 40 + 7 = 47.
		expect([rob.payLevelReward(2), rob.payLevelReward(2)]).toEqual([null, null]);
		expect([UserData.Instance.diams, UserData.Instance.getItem(penny)]).toEqual(["30", "47"]);
		await restart();
		// Level 3 was reached but not shown, so it must still be owed after the restart.
		expect(rob.getOwedLevels()).toEqual([3]);
		expect([rob.payLevelReward(3), rob.payLevelReward(3)]).toEqual([cards, null]);
		// The box is opened at once, by a single summon, and none is left in the wallet.
		expect([summon.randomSummon.mock.calls, UserData.Instance.getItem(box)]).toEqual([[[11]], "0"]);
		// Experience goes on adding up, 50 + 1000, though it brings no further level.
		expect([rob.addRobExp(1000), rob.getRobDataInfo().robExp]).toEqual([[], "1050"]);
	});
});

describe("quests", () => {
	const states = () => [1, 2, 3].map((id) => rob.getQuestState(id));
	const { NotComplete, Complete, Receive } = RobQuestState;

	it("follow each other, and pay once", async () => {
		await start();
		expect(LocalStorage.getItem("robQuestKey")).toEqual({ cid: 1, data: { 1: 0 } });
		expect(rob.payQuest({ x: 0, y: 0 })).toBe(false);
		UserData.Instance.addItem(penny, 50);
		rob.LvUpBuild(grove);
		rob.LvUpBuild(grove);
		// The free step and the one for 50 coins complete quest 3 before its turn. It can't be
		// received while quest 1 is the current one.
		expect(states()).toEqual([Complete, NotComplete, Complete]);
		expect([rob.receiveQuest(3), rob.payQuest({ x: 0, y: 0 }), UserData.Instance.diams]).toEqual([false, true, "5"]);
		expect(LocalStorage.getItem("robQuestKey")).toEqual({ cid: 2, data: { 2: 0 } });
		await restart();
		// Only the current quest is stored, so quest 3 is not complete after the restart, while
		// those before the current one count as received.
		expect(states()).toEqual([Receive, NotComplete, NotComplete]);
	});

	it("end", async () => {
		await start({ robQuestKey: { cid: 3, data: { 3: 1 } } });
		expect([rob.payQuest({ x: 0, y: 0 }), rob.payQuest({ x: 0, y: 0 })]).toEqual([true, false]);
		// The id moves past the last quest and no data is left; that alone makes all three count
		// as received after the restart.
		expect(LocalStorage.getItem("robQuestKey")).toEqual({ cid: 4, data: {} });
		await restart();
		expect(states()).toEqual([Receive, Receive, Receive]);
	});
});

it("reads saves of the older form", async () => {
	// Here the buildings and quests are objects with named fields, saved as JSON text, instead of
	// the short lists and keys seen above. The negative experience is read as 0.
	const building = { id: grove, level: 2, heroId: -1, startTime: -1, stockCoin: "5", stockExp: "1", maxStock: "100" };
	const plunder = { buildInfo: [building], speedUpEndTime: -1, lastSpeedUpTime: -1, robLevel: 2, robExp: -4 };
	const quests = { questData: [{ id: 2, state: 1 }], curQuestId: 2 };
	await start({ robDataKey: JSON.stringify(plunder), robQuestKey: JSON.stringify(quests) });
	expect([rob.getBuildInfo(grove)!.level, rob.getRobDataInfo().robExp, rob.getQuestState(2)]).toEqual([2, 0, 1]);
});

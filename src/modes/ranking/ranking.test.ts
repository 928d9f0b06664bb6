/*
 * Drives the fair through its manager, with small tables and a clock that the tests push on by
 * adding to Tools.runningTime. Nearly all tests go through start(), which builds a fresh player
 * and ranking and loads the fair; a later start may take over an earlier save. Then a test moves
 * time, sends global events or calls the manager, and reads places, points and records back. The
 * ranking variable is shared, so a new start replaces it for the helpers too. The last two tests
 * turn to the boss fight itself, one in a running campaign and one on a bare object.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import {
	ASSET_TYPE,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	LocalStorage,
	MgrUi,
	RANK_TYPE,
	redDotCounts,
	Tools,
	UNLOCKSYS_ID,
} from "../../core";
import { globalEvents, services } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { introduce, neighbours as playerNeighbours, RankActData, UnlockCtrl, UserData } from "../../player";
import { startTestPlayer } from "../../player/testing";
import { RankLeagueCfg } from "../../tables";
import type { SomeTables } from "../../tables/testing";
import { Toast } from "../../ui";
import { MgrLevel } from "..";
import { startTestCampaign } from "../testing";
import { BattleRankActivity } from "./BattleRankActivity";
import { MgrRankAct } from "./MgrRankAct";
import "./count";
import { DAY, fairTables, HOUR, START } from "./testing";

let ranking: MgrRankAct;

/** The first day of the first fair, unless another moment is given. */
async function start(now = START + HOUR, save: Record<string, unknown> = {}, tables: SomeTables = fairTables) {
	// The player comes first, because initLoadData reads his record, the tables and the clock.
	// Windows are replaced by a stub: getView answers null, so none counts as open, and
	// openViewAsync keeps its calls for tests that look at what a window was given.
	const game = await startTestPlayer({ now, tables, save });
	ranking = game.app.addComponent(MgrRankAct);
	introduce(playerNeighbours, { ranking });
	ranking.initLoadData();
	vi.spyOn(MgrUi, "Instance", "get").mockReturnValue({ openViewAsync: vi.fn(), getView: () => null } as never);
	return game;
}

/**
 * Fetched anew at each call, since another start or a settlement may have changed the data
 * meanwhile.
 */
const record = () => RankActData.Instance.getData(1);
const points = () => ranking.getPlayerData(1)!.point;

beforeEach(() => void vi.restoreAllMocks());

describe("the fair", () => {
	it.each([
		[HOUR, 1, 7 * DAY - HOUR, false],
		[7 * DAY, 2, 7 * DAY, false],
		[20 * DAY, 3, DAY, false],
	])("%i ms after its first morning is in week %i", async (passed, week, left, isOver) => {
		await start(START + passed);
		expect([ranking.getCurRankPeriod(1), ranking.getRankRemainTime(1) * 1000]).toEqual([week, left]);
		expect(ranking.checkRandEnd(1)).toBe(isOver);
	});

	it("has no presents for who was let in after it closed", async () => {
		await start();
		// The clock passes the end while the list still belongs to week 1. The unlock event makes
		// refreshRankUnlockState reset that list to the running week, so settle finds nothing left
		// to pay.
		Tools.runningTime += 7 * DAY;
		globalEvents.emit(GlobalEvent.UnlockRank, UNLOCKSYS_ID.Rank);
		expect(ranking.settle(1)).toBeNull();
	});

	it("begins with the first fight, also for who was let in long before", async () => {
		await start();
		Tools.runningTime += 7 * DAY;
		// The boss level is still 0, so endRankBattle settles the old week before it adds the
		// reward. In the other order the 20 points would be wiped with the old list.
		globalEvents.emit(GlobalEvent.RankBattleEnd, 1, true);
		expect([points(), ranking.settle(1)]).toEqual([20, null]);
	});

	it("lets rivals rest until the player has fought, and then win as often as their place allows", async () => {
		await start();
		const later = (hours: number) => {
			// Moves the rivals' last tries back instead of the clock on, so neither the day nor
			// the week ends and only the waiting time counts.
			RankActData.Instance.change(1, ({ rankIndexData }) => {
				for (const slot of Object.values(rankIndexData)) slot.refreshTimeStamp -= hours * HOUR;
			});
			ranking.fixUpdate();
			return record()
				.playersData.filter(({ id }) => id !== 0)
				.map(({ point }) => point);
		};
		// Gives a draw of 40 out of 100, below the 50 percent of the tables, so a try succeeds.
		// The first call still brings nothing, because letRivalsFight stops at boss level 0.
		services.random = () => 0.4;
		expect(later(20)).toEqual(Array(9).fill(0));
		// From level 1 on rivals run. The 20 hours already waited hold three pauses of six hours,
		// and each is worth the 20 points of a win at this level: 60. The others need 24 hours and
		// stay at 0.
		RankActData.Instance.addBossLevel(1);
		// six hours make a try for the first place: three of them at once, as they were missed
		expect(later(0)).toEqual([60, ...Array(8).fill(0)]);
		// A draw of 60 fails, but fight() still sets the time of the last try to now. That is why
		// a lucky draw five hours later finds even the first place short of its six hours.
		services.random = () => 0.6;
		expect(later(24)).toEqual([60, ...Array(8).fill(0)]);
		services.random = () => 0.4;
		expect(later(5)).toEqual([60, ...Array(8).fill(0)]); // tried in vain, they wait again
	});

	it("makes each ticket of a day dearer", async () => {
		await start();
		UserData.Instance.setItem(ASSET_TYPE.Diamond, 260);
		// The price is 100 plus 50 for each ticket bought today: 100 and 150 leave 10 of the 260
		// diamonds, and the third, at 200, is refused without taking any.
		expect([ranking.buyTicket(1), ranking.buyTicket(1), ranking.buyTicket(1)]).toEqual([100, 150, null]);
		expect(UserData.Instance.diams).toBe("10");
		RankActData.Instance.change(1, (fair) => {
			fair.lastDayResetTimeStamp -= DAY;
		});
		ranking.fixUpdate();
		expect(ranking.getTicketPrice(1)).toBe(100);
	});

	it("pays for every fight what it shows, and sends a tougher champion after a defeat of his, or after the first fight", async () => {
		await start();
		const report = vi.spyOn(AnalyticsManager.getInstance(), "reportRankBossFinish");
		// Compares three accounts of one fight: what the player's purse gained, what the window
		// was given, and what was reported. The report carries the points from before the fight,
		// because endRankBattle sends it ahead of paying.
		const fight = (isWin: boolean) => {
			const [before, ribbons] = [points(), Number(UserData.Instance.getItem(ASSET_TYPE.RankCoin))];
			globalEvents.emit(GlobalEvent.RankBattleEnd, 1, isWin);
			const opened = vi.mocked(MgrUi.Instance.openViewAsync).mock.lastCall![1]!.data as { reward: { nums: number[] } };
			const won = [points() - before, Number(UserData.Instance.getItem(ASSET_TYPE.RankCoin)) - ribbons];
			expect(opened.reward.nums).toEqual(won);
			expect(report.mock.lastCall).toMatchObject([
				{ Rank_MyPoint: before, RankPoint_Get: won[0], RankCoin_Get: won[1] },
			]);
			return [record().bossLevel, ...won];
		};
		// Each row is boss level, points, ribbons. The level rises before the reward is read, so
		// the first defeat is paid at level 1: half of 20 and of 4. The second defeat keeps the
		// level, wins lead to 30 and 40, and the last one stays at level 3.
		expect([fight(false), fight(false), fight(true), fight(true), fight(true)]).toEqual([
			[1, 10, 2],
			[1, 10, 2],
			[2, 30, 4],
			[3, 40, 4],
			[3, 40, 4],
		]);
	});

	it("hands out its presents once, moves the player and begins anew", async () => {
		await start();
		ranking.addPoints(1, ranking.getMyRank(1), 70);
		// Points alone don't change a place; without this sort the player would not be first at
		// the settlement.
		ranking.sortPlayers(1);
		// With no ticket left, the red dot can come only from presents that wait.
		UserData.Instance.setItem(ASSET_TYPE.RankTicket, 0);
		expect([ranking.settle(1), redDotCounts.calcRankRedDot!(null)]).toEqual([null, 0]);
		Tools.runningTime += 7 * DAY;
		expect(redDotCounts.calcRankRedDot!(null)).toBe(1);
		expect(ranking.settle(1)).toEqual({
			rankId: 1,
			place: 0,
			league: RANK_TYPE.HeiTie,
			nextLeague: RANK_TYPE.QingTong,
			ids: [ASSET_TYPE.RankCoin, ASSET_TYPE.Diamond],
			nums: [500, 30],
		});
		expect([UserData.Instance.diams, points(), record().bossLevel]).toEqual(["30", 0, 1]);
		expect(ranking.settle(1)).toBeNull();
		expect(UserData.Instance.diams).toBe("30");
	});

	it("leaves everybody where the last evening found them, however long the player is away", async () => {
		const rivals = async (days: number) => {
			services.random = () => 0;
			await start(START + HOUR);
			RankActData.Instance.addBossLevel(1);
			Tools.runningTime += days * DAY;
			// Both absences run past the end of the week, and tries are counted up to that end,
			// not up to now. The check for a value above 0 keeps two lists of zeros from passing
			// as equal.
			for (let second = 0; second < 3; second++) ranking.fixUpdate();
			return record().playersData.map(({ point }) => point);
		};
		const [soon, late] = [await rivals(8), await rivals(27)];
		expect(Math.max(...soon)).toBeGreaterThan(0);
		expect(late).toEqual(soon);
	});

	it("goes on for a player whose clock was a year ahead, without more presents", async () => {
		await start(START + 365 * DAY);
		RankActData.Instance.addBossLevel(1);
		// Loads the save of the later year at an earlier moment. The noted period start and day
		// lie ahead, and initLoadData pulls them back to the running ones; otherwise no day would
		// end and no week could be settled for a year.
		await start(START + HOUR, { "user-rankact-data": LocalStorage.getItem("user-rankact-data") });
		RankActData.Instance.addBuyTicketNum(1);
		expect(ranking.settle(1)).toBeNull();
		Tools.runningTime += DAY;
		ranking.fixUpdate();
		expect([record().buyTicketNum, record().rankIndexData[0].refreshTimes]).toEqual([0, 0]);
		Tools.runningTime += 6 * DAY;
		expect(ranking.settle(1)).not.toBeNull();
	});

	it.each([
		["west", "2026-01-06 01:00-00", 17],
		["east", "2026-01-04 15:00-00", -17],
	])("ends once a week, on Monday morning, also for who flies %s", async (_way, rankStartTime, hoursLater) => {
		await start();
		Tools.runningTime += 7 * DAY;
		expect(ranking.settle(1)).not.toBeNull();
		// A flight is played by moving the table's start, which is read by the player's own clock:
		// 17 hours later in the west, 17 earlier in the east. The saved start then lies 17 hours
		// off a week's edge, and periodNumber rounds it to the same week.
		const there = { ...fairTables, rank: { 1: { ...fairTables.rank[1], rankStartTime } } };
		const endsBy = async (moment: number) => {
			await start(moment, { "user-rankact-data": LocalStorage.getItem("user-rankact-data") }, there);
			return ranking.settle(1) !== null;
		};
		expect([await endsBy(START + 7 * DAY + 2 * HOUR), await endsBy(START + 8 * DAY)]).toEqual([false, false]);
		const monday = START + 14 * DAY + hoursLater * HOUR;
		expect([await endsBy(monday - HOUR), await endsBy(monday)]).toEqual([false, true]);
	});

	it.each([
		[RANK_TYPE.ZunaShi, 0, RANK_TYPE.ZunaShi],
		[RANK_TYPE.BaiYing, 1, RANK_TYPE.HuangJin],
		[RANK_TYPE.BaiYing, 5, RANK_TYPE.BaiYing],
		[RANK_TYPE.BaiYing, 9, RANK_TYPE.QingTong],
		[RANK_TYPE.HeiTie, 9, RANK_TYPE.HeiTie],
	])("leads from league %i and place %i to league %i", async (league, place, next) => {
		await start();
		// Places count from 0 here but from 1 in the table: 0 and 1 go up, 5 is sixth and stays, 9
		// is in no range and goes down. The first and last rows meet the ends of the leagues.
		Object.assign(record(), { rankType: league });
		expect(ranking.getNextLeague(1, place)).toBe(next);
	});
});

it("the champion is as strong as his level and his league make him, gets angrier each time he gets up, and wins with the clock", async () => {
	const { app, world, run } = await startTestCampaign();
	// Needed before initLoadData, which asks UnlockCtrl whether the shop may open.
	app.addComponent(UnlockCtrl);
	ranking = app.addComponent(MgrRankAct);
	ranking.initLoadData();
	Object.assign(record(), { rankType: RANK_TYPE.HuangJin, bossLevel: 30 });
	ranking.setCurBattleRankId(1);
	await MgrLevel.Instance.enterBossLevel(GAME_LEVEL_TYPE.RankActivity);
	await run(2);
	const champion = world.enemys[0]!;
	const level = 30 + RankLeagueCfg.Instance.get(RANK_TYPE.HuangJin)!.bossRealLevel;
	const [first, second] = [0, 1].map((stage) => MgrLevel.Instance.calCaveRankActivityData(level, stage));
	expect([champion.maxHp, champion.damage]).toEqual([first!.totalHp, first!.damage]);
	// Takes exactly the first stage's share of the total health, which must bring on the second
	// stage and its damage.
	champion.decHp(first!.hp);
	expect([BattleRankActivity.Instance.bloodStage, champion.damage]).toEqual([1, second!.damage]);

	const said = vi.spyOn(Toast, "tip");
	// Hands over the whole time limit in one step.
	BattleRankActivity.Instance.fixUpdate(GameConst.RANKBOSS_TIME);
	expect(said.mock.calls).toEqual([["Time's up"], ["You have been defeated by the enemy."]]);
});

it("the champion gets up with a blow that fells him exactly, and for the last time at the tenth", () => {
	const fight = new BattleRankActivity();
	Object.assign(fight, { stages: ["100", "200", "400"], maxStage: 3 });
	// Each row is stage, health left, health of that stage. 250 damage uses up the first 100 and
	// takes 150 of the next 200, leaving 50. Anything from 700, the sum of all three, stays at 0
	// in the last stage.
	expect([0, 99, 100, 250, 700, 9999].map((damage) => Object.values(fight.getHurtStage(damage)))).toEqual([
		[1, "100", "100"],
		[1, "1", "100"],
		[2, "200", "200"],
		[2, "50", "200"],
		[3, "0", "400"],
		[3, "0", "400"],
	]);
});

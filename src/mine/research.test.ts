/*
 * Checks the life of a mine research through `MgrMineResearch`: it is paid for in cubes, runs for
 * a time, waits to be collected and may then open others. `start` brings up a game with a wallet,
 * the mine unlocked and, where a test needs it, stored records. The tests then move time with
 * `run`, shorten it with videos or diamonds, or start from saves that no longer match the tables
 * or the clock. In the tables used here a research has levels costing 5 and 10 cubes, and a first
 * level takes 60 seconds, a second one 120.
 */
import { afterEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, LocalStorage, PROP_TYPE, redDotCounts, UNLOCKSYS_ID } from "../core";
import { SdkBridge, VideoStatus } from "../platform";
import { MgrUser, UserData } from "../player";
import { hear } from "../player/testing";
import { Toast } from "../ui";
import { MgrMineResearch } from "./MgrMineResearch";
import { MINE_RESEARCH_STATUS } from "./research";
import { startTestMine } from "./testing";

const { Close, Open, Upgrading, MaxLevel } = MINE_RESEARCH_STATUS;
const NOW = new Date(2024, 4, 1, 10, 20, 30).getTime();
const DATA = "mine-research-level-data";

/**
 * 15 cubes are just enough for both levels of one research, 5 + 10. `save` is spread last, so a
 * test may also replace the wallet or the unlocks.
 */
async function start(save: Record<string, unknown> = {}, cubes = 15, gems = 10) {
	const wallet = { [ASSET_TYPE.MineCube]: String(cubes), [ASSET_TYPE.Diamond]: String(gems) };
	const unlocks = { [UNLOCKSYS_ID.Mine]: 1 };
	const { run } = await startTestMine({
		now: NOW,
		save: { "user-currency": wallet, "user-unlock-data": unlocks, ...save },
	});
	return { run, research: MgrMineResearch.Instance };
}

const balance = (id: ASSET_TYPE) => UserData.Instance.getItem(id);
/**
 * The first number is the badge of the whole page, the second that of research 1.
 */
const badges = () => [redDotCounts.calcMineResearchCount!(null), redDotCounts.calcMineResearchItemEnable!(1)];

afterEach(() => vi.restoreAllMocks());

it("goes through the levels of a research and opens the next one", async () => {
	const { research, run } = await start();
	const heard = hear("mine-research-upgrading", "complete-research", "mine-research-unlock", "mine-research-complete");
	// Evaluated from left to right: the badges are read before anything starts. Research 2 is
	// refused because 1 comes before it, and the second call for 1 because it is already under
	// way.
	expect([badges(), research.lvup(2), research.lvup(1), research.lvup(1)]).toEqual([[1, 1], false, true, false]);
	expect([balance(ASSET_TYPE.MineCube), research.getLvupLastTime(1), badges()]).toEqual(["10", 60, [0, 0]]);
	await run(61, 0.1);
	expect([research.isCompleteCur(), badges()]).toEqual([true, [1, 0]]);
	research.complete();
	// Collecting twice must not give two levels; the record below is still at level 1.
	research.complete();
	expect([research.getData(1), MgrUser.Instance.calcPropAddation(PROP_TYPE.CubeAdd)]).toEqual([
		expect.objectContaining({ level: 1, status: Open }),
		"10",
	]);
	research.lvup(1);
	await run(121, 0.1);
	research.complete();
	// Research 3 waits for both 1 and 2, so finishing 1 opens only 2.
	expect([1, 2, 3].map((id) => research.getData(id).status)).toEqual([MaxLevel, Open, Close]);
	expect(MgrUser.Instance.calcPropAddation(PROP_TYPE.CubeAdd)).toBe("25");
	const round = ["mine-research-upgrading", "complete-research", "mine-research-complete"];
	// Only the second round finishes the research, so only there something is unlocked, and this
	// is told before the completion.
	expect(heard.map(([name]) => name)).toEqual([...round, ...round.slice(0, 2), "mine-research-unlock", round[2]]);
	// Research 3 is still closed and has no record, and a research at rest is stored without start
	// and videos.
	expect([LocalStorage.getItem(DATA), LocalStorage.getItem("mine-research-total-count")]).toEqual([
		{ 1: { id: 1, level: 2, status: MaxLevel }, 2: { id: 2, level: 0, status: Open } },
		2,
	]);
});

it("is faster with research speed, also under way", async () => {
	const { research } = await start({
		[DATA]: { 2: { id: 2, level: 1, status: MaxLevel }, 1: { id: 1, level: 1, status: Open } },
	});
	// Research 2 at level 1 adds 25 % speed, which divides the time: 60 / 1.25 = 48 and 120 / 1.25
	// = 96.
	expect([0, 1].map((level) => research.getUpgradingNeedTime(1, level))).toEqual([48, 96]);
});

it("runs on while the game is closed, and waits to be collected without a word", async () => {
	const running = { id: 1, level: 1, status: Upgrading, start: new Date(NOW - 121_000).toISOString(), adCnt: 0 };
	// Listens before the game starts, so an event sent while loading would be caught too.
	const heard = hear("complete-research");
	// The second level needs 120 seconds and began 121 ago. The table has no research 99, and its
	// record must not stop the loading.
	const { research, run } = await start({ [DATA]: { 1: running, 99: { id: 99, level: 1, status: Open } } });
	await run(1);
	expect([research.currUpgradingId, research.isCompleteCur(), heard]).toEqual([1, true, []]);
	research.complete();
	expect(research.getData(1).status).toBe(MaxLevel);
});

it("goes on where an update has added levels, and leaves alone what was opened before", async () => {
	// Both are stored as finished at level 1, but the table gives research 1 two levels, so it is
	// read as open again. Research 2 keeps its level although what it depends on is unfinished
	// once more.
	const { research, run } = await start({
		[DATA]: { 1: { id: 1, level: 1, status: MaxLevel }, 2: { id: 2, level: 1, status: MaxLevel } },
	});
	expect(research.lvup(1)).toBe(true);
	await run(121, 0.1);
	research.complete();
	expect([1, 2].map((id) => research.getData(id).level)).toEqual([2, 1]);
});

it("opens what an update has put behind finished ones, also where it has taken levels away", async () => {
	const { research } = await start({ [DATA]: { 1: { id: 1, level: 3, status: Open } } });
	expect([1, 2, 3].map((id) => research.getData(id).status)).toEqual([MaxLevel, Open, Close]);
	research.lvup(2);
	// The table ends at level 2. Saving after another research has changed must not lower the
	// stored 3.
	expect(LocalStorage.getItem(DATA)[1].level).toBe(3);
});

it("counts from now when the clock was set back", async () => {
	const later = new Date(NOW + 3600_000).toISOString();
	const { research } = await start({
		[DATA]: { 1: { id: 1, level: 0, status: Upgrading, start: later, adCnt: 0 } },
		"mine-research-last-ad-time": later,
	});
	// Both moments lie an hour ahead. Neither adds to the wait: the full 60 and 600 seconds are
	// left, not more.
	expect([research.getLvupLastTime(1), research.getAdCd()]).toEqual([60, 600]);
});

it("a video saves half an hour, and the next one has to wait", async () => {
	const { research, run } = await start();
	const show = vi.spyOn(SdkBridge, "showVideo").mockImplementation(async ({ onCancel }) => {
		onCancel?.();
		return VideoStatus.Cancel;
	});
	research.lvup(1);
	// The stub calls back before its promise settles, so the outcome can be checked without
	// awaiting. A cancelled video neither shortens the research nor starts the wait.
	void research.adSkip(1);
	expect([research.getLvupLastTime(1), research.getAdCd()]).toEqual([60, 0]);
	show.mockImplementation(async ({ onSucceed }) => {
		onSucceed?.();
		return VideoStatus.Success;
	});
	// Research 2 is not under way, so no video is shown for it: the two calls are the cancelled
	// one and the one for research 1.
	void research.adSkip(2);
	void research.adSkip(1);
	expect([research.getLvupLastTime(1), research.getAdCd(), show.mock.calls.length]).toEqual([0, 600, 2]);
	await run(10.5);
	expect(research.getAdCd()).toBe(590);
});

it("finishes at once for diamonds, if there are enough", async () => {
	const { research, run } = await start({}, 15, 19);
	const warn = vi.spyOn(Toast, "warn");
	research.lvup(1);
	research.fastSkip(1);
	await run(0.2);
	expect([balance(ASSET_TYPE.Diamond), research.isCompleteCur()]).toEqual(["9", true]);
	// It is already over, so this neither charges nor warns, although 9 diamonds would not pay for
	// another skip.
	research.fastSkip(1);
	expect([balance(ASSET_TYPE.Diamond), warn.mock.calls.length]).toEqual(["9", 0]);
	research.complete();
	research.lvup(1);
	// The second level is running now, and the 9 diamonds left are fewer than the 10 of
	// `minFastComplete`: one warning, nothing taken.
	research.fastSkip(1);
	expect([balance(ASSET_TYPE.Diamond), research.isCompleteCur(), warn.mock.calls.length]).toEqual(["9", false, 1]);
});

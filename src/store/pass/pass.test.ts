/*
 * Drives the pass manager through a started test store, with small tables, a saved season and a
 * clock that start() sets. A typical case hands start() the running season with a few fields
 * changed, acts on MgrPass.Instance, then checks its state, the events heard or the save. Time
 * passes only where a case runs the game or starts the store again with another moment. The mocks
 * are shared by the whole module and are put back after each case.
 */
import { afterEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, ITEM_TYPE, LocalStorage, redDotCounts, TimeUtil } from "../../core";
import { captureLog } from "../../core/testing";
import { Label, Node } from "../../engine";
import { VideoStatus } from "../../platform";
import { HeroData, UserData } from "../../player";
import { hear } from "../../player/testing";
import "../index";
import { AssetCfg, PassRewardsCfg } from "../../tables";
import { neighbours } from "../neighbours";
import { endVideosWith, startTestStore } from "../testing";
import { MgrPass } from "./MgrPass";
import { UIPassHudMenu } from "./UIPassHudMenu";

const { Diamond, SummonBox } = ASSET_TYPE;
/**
 * Months count from 0, so this is noon on 10 May 2024, local time.
 */
const NOON = new Date(2024, 4, 10, 12).getTime();
const DAY = 86_400_000;
const here = { x: 0, y: 0 };
const EVENTS = ["pass-exp-change", "pass-level-change", "pass-extra-exp-change"];

/** Two seasons; each level has diamonds for everybody and a box on the premium side, which takes two videos. */
function start(pass: Record<string, unknown> = {}, now = NOON) {
	// The first item is the premium reward, the second the free one: a claim on the free side adds
	// 50 diamonds.
	const reward = { itemId1: SummonBox, count1: 1, itemId2: Diamond, count2: 50 };
	// Keys 1 to 30 are the levels, and both seasons share these rows.
	const rewards = Object.fromEntries(Array.from({ length: 30 }, (_, index) => [index + 1, reward]));
	return startTestStore({
		now,
		tables: {
			pass: { 1: { extraRewardId: SummonBox }, 2: { extraRewardId: SummonBox } },
			passRewards: { 1: rewards, 2: rewards },
			shop: { 1: { id: 1, price: 2 } },
			assets: {
				[Diamond]: { type: ITEM_TYPE.Asset },
				[SummonBox]: { type: ITEM_TYPE.Asset, useMethod: "summon", param: 11 },
			},
		},
		save: { "user-pass-datas": pass },
		neighbours: { summon: { randomSummon } },
	});
}
const randomSummon = vi.fn(() => []);
/**
 * Five days are left at noon; cases spread this and override what they need.
 */
const running = { passId: 1, active: true, resetTime: TimeUtil.toIso(NOON + 5 * DAY) };

afterEach(() => {
	vi.restoreAllMocks();
	// One mock serves all cases, so its calls are cleared here; otherwise the case that expects
	// two summons would also count those of earlier cases.
	randomSummon.mockClear();
});

// The game day turns at eight. 7:59 on 10 May still belongs to 9 May, and thirty days on from
// there is 8 June; a minute later the season ends on 9 June.
it.each([
	["just before eight", new Date(2024, 4, 10, 7, 59), new Date(2024, 5, 8, 8)],
	["at eight", new Date(2024, 4, 10, 8), new Date(2024, 5, 9, 8)],
])("a season that begins %s ends after thirty game days", async (_, begin, end) => {
	await start({}, begin.getTime());
	const { passActive, passId, level, resetPassTime } = MgrPass.Instance;
	expect([passActive, passId, level, resetPassTime]).toEqual([true, 1, 0, end.getTime()]);
});

it("goes on in the first season when the saved one is gone", async () => {
	// No table has a season 9, so the form falls back to the first id; the level is read on its
	// own and stays 3.
	await start({ ...running, passId: 9, level: 3 });
	expect([MgrPass.Instance.passId, MgrPass.Instance.level]).toEqual([1, 3]);
});

// A level takes 20 points, so 50 from nothing make two levels and leave 10. Levelling stops at 30:
// 15 + 45 = 60 pay for that last level, and the other 40 stay as experience for extra rewards.
it.each([
	["within a level", [3, 10], 5, [3, 15], ["pass-exp-change"]],
	["over two levels", [0, 0], 50, [2, 10], ["pass-level-change"]],
	["to the last level", [29, 15], 45, [30, 40], ["pass-extra-exp-change", "pass-level-change"]],
	["beyond it", [31, 0], 7, [31, 7], ["pass-extra-exp-change"]],
])("experience %s", async (_, [level, exp], amount, after, events) => {
	await start({ ...running, level, exp });
	const heard = hear(...EVENTS);
	MgrPass.Instance.addExp(amount);
	expect([MgrPass.Instance.level, MgrPass.Instance.exp]).toEqual(after);
	expect(heard.flat()).toEqual(events);
	// The save holds no level data here, so entries for levels reached earlier have to be filled
	// in. Levels beyond 30 get none: level 31 still has 30 entries.
	expect(Object.keys(MgrPass.Instance.getAllLevelData())).toHaveLength(Math.min(after[0], 30));
});

it("gives the reward of a reached level once, and notes it in the same frame", async () => {
	await start({ ...running, level: 2 });
	captureLog();
	// The second claim of level 2 fails because it was taken, the one of level 3 because it is not
	// reached.
	const claims = [2, 2, 3].map((level) => MgrPass.Instance.receiveNormallReward(level, here));
	expect([claims, UserData.Instance.diams]).toEqual([[true, false, false], "50"]);
	expect(LocalStorage.getItem("user-pass-datas").data[2].normalReceived).toBe(true);
});

it("gives diamonds in place of a hero who is there already", async () => {
	const hero = 41101;
	await start({ ...running, level: 2 });
	const row = PassRewardsCfg.Instance.getLevel(1, 2)!;
	vi.spyOn(PassRewardsCfg.Instance, "getLevel").mockReturnValue({ ...row, itemId2: hero, count2: 1 });
	const assets = vi.spyOn(AssetCfg.Instance, "get");
	// Read while the spy still calls through; the mocked get below builds its rows from this one.
	const diamonds = AssetCfg.Instance.get(Diamond)!;
	assets.mockImplementation((id) => ({ ...diamonds, type: id === hero ? ITEM_TYPE.Hero : ITEM_TYPE.Asset }));
	const owned = vi.spyOn(HeroData.Instance, "getData").mockReturnValue(undefined);
	expect(MgrPass.Instance.rewardOf("normal", 2)).toEqual({ id: hero, count: 1 });
	// From here on the hero counts as owned, so the same reward turns into 2000 diamonds, and it
	// still reads so after the claim.
	owned.mockReturnValue({} as never);
	MgrPass.Instance.receiveNormallReward(2, here);
	expect(UserData.Instance.diams).toBe("2000");
	expect(MgrPass.Instance.rewardOf("normal", 2)).toEqual({ id: Diamond, count: 2000 });
});

it("opens the premium side for videos that were seen to their end", async () => {
	await start({ ...running, level: 1 });
	captureLog();
	const heard = hear("pass-active-premium");
	// The level is reached, but the premium side is still closed.
	expect(MgrPass.Instance.receivePremiumReward(1, here)).toBe(false);
	// The cancelled video adds nothing: three successes make a count of 3, while the opening is
	// announced once.
	for (const status of [VideoStatus.Success, VideoStatus.Cancel, VideoStatus.Success, VideoStatus.Success]) {
		endVideosWith(status);
		await MgrPass.Instance.requestActivePremium();
	}
	expect([heard.length, MgrPass.Instance.getAdCount()]).toEqual([1, 3]);
	expect(MgrPass.Instance.receivePremiumReward(1, here)).toBe(true);
	expect(randomSummon).toHaveBeenCalledWith(11);
});

it("gives a box for every twenty points beyond the last level", async () => {
	await start({ ...running, level: 30, exp: 45, premium: true });
	// Thirty free and thirty premium rewards wait, and 45 points hold two full twenties.
	expect(redDotCounts.calcPassCount!()).toBe(30 + 30 + 2);
	const claims = [1, 2, 3].map(() => MgrPass.Instance.receiveExtralRewsrd());
	// A box costs 20 points and raises the level by one: 45, 25, then 5, which is too little for a
	// third.
	expect([claims, MgrPass.Instance.level, MgrPass.Instance.exp]).toEqual([[true, true, false], 32, 5]);
	expect(randomSummon).toHaveBeenCalledTimes(2);
});

it("begins the next season when one ends, with nothing of the old one", async () => {
	const genAll = vi.spyOn(neighbours.passQuests, "genAll");
	const resetTime = TimeUtil.toIso(NOON + 2000);
	const game = await start({ ...running, passId: 2, level: 12, exp: 3, premium: true, resetTime });
	await game.run(1);
	// One second in, the old season still stands: 12 levels with two open rewards each make 24.
	expect([MgrPass.Instance.level, genAll.mock.calls.length, redDotCounts.calcPassCount!()]).toEqual([12, 0, 24]);
	const heard = hear("pass-level-change", "pass-active-premium");
	await game.run(3);
	expect([heard.length, redDotCounts.calcPassCount!()]).toEqual([2, 0]);
	const { passId, level, exp, premiumActive, resetPassTime } = MgrPass.Instance;
	// Season 2 is the last in the table, so season 1 follows it.
	expect([passId, level, exp, premiumActive, MgrPass.Instance.getAllLevelData()]).toEqual([1, 0, 0, false, {}]);
	expect([resetPassTime, genAll.mock.calls.length]).toEqual([new Date(2024, 5, 9, 8).getTime(), 1]);
});

it("shortens a season that a changed clock has made too long", async () => {
	await start({ ...running, level: 15, resetTime: TimeUtil.toIso(NOON + 40 * DAY) });
	expect(MgrPass.Instance.resetPassTime).toBe(new Date(2024, 4, 30, 8).getTime());
});

it("goes on with the season when a clock that was years back is right again", async () => {
	await start({ ...running, level: 15 }, NOON - 1000 * DAY);
	expect(MgrPass.Instance.resetPassTime).toBeLessThan(NOON - 900 * DAY);
	// Each start reads what the one before has saved, so the later end must survive two loads
	// before the right clock brings it back.
	await start(LocalStorage.getItem("user-pass-datas", {}), NOON - 990 * DAY);
	await start(LocalStorage.getItem("user-pass-datas", {}));
	expect([MgrPass.Instance.level, MgrPass.Instance.resetPassTime]).toEqual([15, NOON + 5 * DAY]);
});

it("counts the season's hours beside the battle", async () => {
	const game = await start({ ...running, resetTime: TimeUtil.toIso(NOON + 2 * DAY) });
	const tag = new Node("tag");
	const label = tag.addComponent(Label);
	tag.addComponent(UIPassHudMenu).cdLabel = label;
	// Entering the canvas enables the component, which writes to cdLabel at once; the label has to
	// be set before.
	game.canvas.addChild(tag);
	expect(label.string).toBe("48:00:00");
	MgrPass.Instance.resetPassTime = NOON + 9 * 3_600_000;
	// Just over a second lets the timer tick once, a little under nine hours before the end.
	await game.run(1.1);
	expect(label.string).toMatch(/^8:59:5\d$/);
});

/*
 * Plays MgrHero's rules for shards, breaks, purchases and the leading hero against small rosters
 * with round numbers. `start` sets up a player from tables and a save written on the spot, adds
 * the manager and loads it; the tests then call the manager and read the outcome from HeroData,
 * UserData, events and the log. Those are shared instances, so a test calls `start` first and
 * changes the wallet or sets its spies afterwards. `./counts` is imported only for its side
 * effect: it registers the count that one test reads.
 */
import { describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, PROP_TYPE, redDotCounts, UNLOCKSYS_ID } from "../core";
import { captureLog } from "../core/testing";
import { AnalyticsManager } from "../platform";
import { HeroData, neighbours, PropAddation, UnlockData, UserData } from "../player";
import { hear, startTestPlayer } from "../player/testing";
import { HeroCfg } from "../tables";
import "./counts";
import { MgrHero } from "./MgrHero";

const { SlimeExp, Sp } = ASSET_TYPE;
/**
 * The ids rise in this order, and MgrHero sorts its roster by id, so FIRST comes before THIRD in
 * every expected list.
 */
const [FIRST, SECOND, THIRD] = [41101, 41102, 41103];
/** Where heroes stand before their first break, and where all end. */
const [CAP, TOP] = [100, 210];

/**
 * The tuple goes into the save as it stands, so the order of its parts is that of the saved
 * format.
 */
type Hero = readonly [level: number, exp: number, breaks: number];

/** Heroes who need 100 experience for each level, and whom nothing opens on the way. */
async function start(heroes: Readonly<Record<number, Hero>> = { [FIRST]: [1, 0, 0] }, shards = 0) {
	const row = { maxLevel: CAP, props: [], unlockPropLvs: [], propValues: [], skillId: 1, skillUnlockLv: 0, grade: 3 };
	const game = await startTestPlayer({
		tables: {
			hero: Object.fromEntries([FIRST, SECOND, THIRD].map((id) => [id, { ...row, id }])),
			heroLevelExp: Object.fromEntries(Array.from({ length: TOP }, (_, index) => [index + 1, 100])),
		},
		save: {
			"user-hero-data": { battleId: FIRST, heroDatas: heroes, battleMembers: [SECOND] },
			"user-currency": { [SlimeExp]: String(shards) },
		},
	});
	const manager = game.app.addComponent(MgrHero);
	await manager.loadData();
	return manager;
}

describe("a shard", () => {
	// A shard is worth 50 here and a level takes 100: 60 + 50 = 110 lifts level 1 to 2 and leaves
	// 10. Both refusals at a limit have a shard in hand, which shows that the check comes before
	// the payment.
	it.each([
		["adds its experience", [1, 0, 0], 1, true, [1, 50, 0]],
		["lifts over a level", [1, 60, 0], 1, true, [2, 10, 0]],
		["stays unspent without one", [1, 60, 0], 0, false, [1, 60, 0]],
		["stays unspent where the first break waits", [CAP, 100, 0], 1, false, [CAP, 100, 0]],
		["stays unspent at the end of the road", [TOP, 0, 6], 1, false, [TOP, 0, 6]],
		["still counts after a break", [CAP, 60, 1], 1, true, [CAP + 1, 10, 1]],
	] as const)("%s", async (_, before, shards, isSpent, after) => {
		const heroes = await start({ [FIRST]: before }, shards);
		expect(heroes.enhance(FIRST)).toBe(isSpent);
		const { level, exp, breakNums } = HeroData.Instance.getData(FIRST)!;
		expect([level, exp, breakNums]).toEqual(after);
		expect(UserData.Instance.getItem(SlimeExp)).toBe(String(shards - Number(isSpent)));
	});

	it("pays for each level it lifts over, and is reported once", async () => {
		const heroes = await start({ [FIRST]: [1, 60, 0] }, 3);
		const report = vi.spyOn(AnalyticsManager.getInstance(), "reportHeroLevelUp");
		// The bonus makes one shard worth several levels. With 60 already there, ending at level 4
		// takes a gain of at least 240 and less than 340.
		new PropAddation().setProp(PROP_TYPE.HeroExpAdd).active().value = 415;
		heroes.enhance(FIRST);
		expect([HeroData.Instance.getData(FIRST)!.level, UserData.Instance.getItem(Sp)]).toEqual([4, "3"]);
		// One report covers all three levels and names the last. It says "2" shards because the
		// third was taken before the experience was added.
		expect(report.mock.calls).toEqual([
			[{ Hero_ID: FIRST, Hero_Level: 4, Hero_Quality: 3, HeroExp_Num: "2", Hero_Star: 0 }],
		]);
	});

	it("is offered to heroes who would rise", async () => {
		const roster = { [THIRD]: [5, 1, 0], [FIRST]: [5, 0, 0], [SECOND]: [TOP, 99, 6] } as const;
		// The gain must exceed what is missing, not just equal it. Two shards give 100: 1 + 100 is
		// more than 100, 0 + 100 isn't. SECOND is at the last level, so his 99 never counts.
		expect((await start(roster, 2)).lvupEnableHeros()).toEqual([THIRD]);
		expect((await start(roster, 3)).lvupEnableHeros()).toEqual([FIRST, THIRD]);
		expect((await start(roster)).lvupEnableHeros()).toEqual([]);
	});
});

// Each break moves the limit by 20 levels, and only the exact level counts: 100 + 1 × 20 = 120 is
// ready after one break, 110 isn't. After six breaks the limit would be 220, beyond the last
// level.
it.each([
	[CAP - 1, 0, false],
	[CAP, 0, true],
	[CAP + 10, 1, false],
	[CAP + 20, 1, true],
	[CAP + 100, 5, true],
	[CAP + 100, 6, false],
	[TOP, 4, false],
])("at level %i after %i breaks, a hero may break through: %j", async (level, breaks, isReady) => {
	expect((await start({ [FIRST]: [level, 0, breaks] })).isCanBreak(FIRST)).toBe(isReady);
});

it("knows the roster's breaks and their prices", async () => {
	const heroes = await start({ [SECOND]: [CAP, 0, 0], [FIRST]: [CAP, 0, 0], [THIRD]: [CAP + 7, 0, 2] });
	expect([heroes.getFirstBreakHeroId(), heroes.getOver100HeroId()]).toEqual([FIRST, THIRD]);
	expect([heroes.getBreakTotalNums(), heroes.getBreakLevel(THIRD), heroes.getBreakLevel(9)]).toEqual([2, 2, 0]);
	// Prices rise evenly with the breaks already made: 20 + 5 × 5 = 45 material and 10000 + 5 ×
	// 10000 = 60000 diamonds for the sixth.
	expect([0, 1, 5].map((n) => heroes.getBreakNeedBreakExpNum(n))).toEqual([20, 25, 45]);
	expect([0, 1, 5].map((n) => heroes.getBreakNeedDiamsNum(n))).toEqual([10000, 20000, 60000]);
});

it("takes no diamonds for a hero who is there, nor for a break that isn't due", async () => {
	const heroes = await start({ [FIRST]: [CAP, 0, 1] });
	Object.assign(HeroCfg.Instance.get(SECOND)!, { unlockCost: 300 });
	UserData.Instance.setItem(ASSET_TYPE.Diamond, 90_000);
	UserData.Instance.setItem(ASSET_TYPE.SlimeBreakExp, 100);
	// The wallet could pay 25 material and 20000 diamonds for FIRST's second break, so the refusal
	// comes from his level alone: he would have to stand at 120. Only the first purchase costs
	// anything, 90000 − 300 = 89700.
	expect([heroes.buy(SECOND), heroes.buy(SECOND), heroes.breakThrough(FIRST)]).toEqual([true, false, false]);
	expect(UserData.Instance.diams).toBe("89700");
});

it("lights up for who can rise or pay his break, not for who only waits", async () => {
	const heroes = await start({ [FIRST]: [5, 0, 0], [SECOND]: [CAP, 99, 0], [THIRD]: [CAP + 20, 99, 1] }, 9);
	UnlockData.Instance.unlock(UNLOCKSYS_ID.Hero);
	const count = () => redDotCounts.calcHeroEnhanceExpCount!();
	// Nine shards would lift all three by experience, but SECOND and THIRD stand at a break they
	// can't pay, so only FIRST counts.
	expect([heroes.lvupEnableHeros().length, count()]).toEqual([3, 1]);
	UserData.Instance.setItem(ASSET_TYPE.SlimeBreakExp, 20);
	UserData.Instance.setItem(ASSET_TYPE.Diamond, 10_000);
	// Now SECOND's price is covered. It isn't free, since THIRD has broken through before; THIRD's
	// own would cost 25 and 20000.
	expect(count()).toBe(2);
	heroes.breakThrough(SECOND);
	UserData.Instance.setItem(SlimeExp, 0);
	// SECOND's break has emptied the wallet, and without shards FIRST can't rise either.
	expect(count()).toBe(0);
});

it("points at the first break only when it is near", async () => {
	const guideOf = async (roster: Readonly<Record<number, Hero>>) => {
		const heroes = await start(roster);
		const checkSpecial = vi.fn();
		// Only `checkSpecial` is replaced, with a fresh mock for each roster, so calls don't add
		// up across the three cases.
		neighbours.guide = { ...neighbours.guide, checkSpecial };
		heroes.checkGuide();
		return checkSpecial.mock.calls;
	};
	expect(await guideOf({ [FIRST]: [CAP - 1, 0, 0] })).toEqual([]);
	expect(await guideOf({ [FIRST]: [CAP, 0, 0] })).toEqual([[1801]]);
	// One break anywhere in the roster silences the hint, even though FIRST still waits for his.
	expect(await guideOf({ [FIRST]: [CAP, 0, 0], [SECOND]: [CAP, 0, 1] })).toEqual([]);
});

it("lets only owned heroes lead, and owns each once", async () => {
	const heroes = await start();
	const log = captureLog();
	const heard = hear("user-hero-unlock", "user-change-battle-hero");
	expect([heroes.equip(SECOND), heroes.unlock(SECOND), heroes.unlock(SECOND)]).toEqual([false, true, false]);
	expect([heroes.equip(SECOND), heroes.equip(SECOND)]).toEqual([true, false]);
	// `equip` itself sets only `battleId`; that the old leader takes the new one's place among the
	// members is HeroData's doing.
	expect([HeroData.Instance.battleId, HeroData.Instance.battleMembers]).toEqual([SECOND, [FIRST]]);
	// The refused calls send no event. Equipping the hero who already leads doesn't even write to
	// the log.
	expect(heard).toEqual([["user-hero-unlock", SECOND], ["user-change-battle-hero"]]);
	expect(log).toEqual(["未拥有该角色", "已经拥有该角色"]);
});

/*
 * Checks how a roster of heroes levels up, breaks through, changes leaders and survives a reload,
 * with three heroes that share one table row. A fresh player is started before each test and
 * `heroes` is pointed at its data; tests that need a particular save call `start` again. Results
 * are read back from bonuses, wallet items, events, the neighbours and the stored save.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { GlobalEvent, LocalStorage, MgrUi, PROP_TYPE } from "../../core";
import { captureLog } from "../../core/testing";
import { MgrUser } from "../attributes/MgrUser";
import { neighbours, neutralNeighbours } from "../neighbours";
import { hear, startTestPlayer } from "../testing";
import { UserData } from "../wallet/UserData";
import { HeroData } from "./HeroData";

const { ATK, HP, CoinAdd } = PROP_TYPE;
/** A bonus at level 2, two at level 3, the skill at level 2. */
const ROW = {
	maxLevel: 5,
	skillUnlockLv: 2,
	atkBreak: 20,
	unlockType: 2 as const,
	grade: 4,
	unlockCost: 500,
	props: [ATK, CoinAdd, HP],
	unlockPropLvs: [2, 3, 3],
	propValues: [10, 30, 5],
};
/**
 * The last two digits become the skill id, so an expected skill 2 can only be that of 41102.
 */
const [FIRST, SECOND, THIRD] = [41101, 41102, 41103];
const SAVE_KEY = "user-hero-data";

let heroes: HeroData;

/**
 * Leaving level n costs 10 × n exp, and the costs end at level 8. The `checkGuide` spy is made
 * anew here, so its count begins at zero after each start.
 */
async function start(roster?: unknown): Promise<void> {
	await startTestPlayer({
		tables: {
			hero: Object.fromEntries([FIRST, SECOND, THIRD].map((id) => [id, { ...ROW, id, skillId: id % 100 }])),
			heroLevelExp: Object.fromEntries(Array.from({ length: 8 }, (_, index) => [index + 1, 10 * (index + 1)])),
		},
		save: roster ? { [SAVE_KEY]: roster } : {},
		neighbours: { breakMastery: { checkGuide: vi.fn() } },
	});
	heroes = HeroData.Instance;
	heroes.load();
}

/**
 * Reads ATK, HP, CoinAdd, which isn't the order of `ROW.props`: level 3 gives 10, 5, 30 here.
 */
const bonuses = () => [ATK, HP, CoinAdd].map((prop) => MgrUser.Instance.calcPropAddation(prop));

beforeEach(() => start());

it("begins with the default hero", () => {
	expect([heroes.battleId, heroes.totalLevel, heroes.battleSkillId]).toEqual([FIRST, 1, -1]);
	expect(bonuses()).toEqual(["0", "0", "0"]);
	// Compared as text because `toEqual` would accept another key order. A hero is stored as
	// level, exp and break count.
	expect(JSON.stringify(LocalStorage.getItem(SAVE_KEY))).toBe(
		`{"battleId":${FIRST},"heroDatas":{"${FIRST}":[1,0,0]},"battleMembers":[]}`,
	);
});

it("pays for each level of one gain", () => {
	const heard = hear("quest-commit", "user-hero-unlock-prop", "user-hero-unlock-skill", "user-hero-level-change");
	// 10 buys level 2, 20 buys level 3, and 5 stay towards the next.
	heroes.addExp(FIRST, 10 + 20 + 5);
	expect(heroes.getData(FIRST)).toMatchObject({ level: 3, exp: 5 });
	// Each level commits its quest step before its unlocks are announced; the level change is
	// announced once for both levels.
	expect(heard).toEqual([
		["quest-commit", 33, 2],
		["user-hero-unlock-prop", FIRST, { prop: ATK, value: "10" }],
		["user-hero-unlock-skill", FIRST, 1],
		["quest-commit", 33, 3],
		["user-hero-unlock-prop", FIRST, { prop: CoinAdd, value: "30" }],
		["user-hero-unlock-prop", FIRST, { prop: HP, value: "5" }],
		["user-hero-level-change", FIRST],
	]);
	expect(bonuses()).toEqual(["10", "5", "30"]);
	expect([UserData.Instance.getItem(10), neighbours.skills.heroSkillId]).toEqual(["2", 1]);
});

it("has the same bonuses after a restart", async () => {
	// 100 is exactly 10 + 20 + 30 + 40, which ends at level 5 with nothing left. Of the 60 after
	// the first break, 50 buy level 6. Two breaks at 20 each make the 40 expected below.
	heroes.addExp(FIRST, 100);
	heroes.break(FIRST);
	heroes.addExp(FIRST, 60);
	heroes.break(FIRST);
	heroes.unlock(SECOND);
	const before = [bonuses(), MgrUser.Instance.calcAtk(), heroes.totalLevel, heroes.getAllHeroBreakPropValue()];
	await start(LocalStorage.getItem(SAVE_KEY));
	expect([bonuses(), MgrUser.Instance.calcAtk(), heroes.totalLevel, heroes.getAllHeroBreakPropValue()]).toEqual(before);
	expect(heroes.getAllHeroBreakPropValue()).toBe(40);
});

it("stops at the hero's last level until it breaks through", () => {
	const log = captureLog();
	heroes.addExp(FIRST, 10000);
	// Levels 2 to 5 cost 100 together, yet the exp kept at the cap is 40 and not the remaining
	// 9900.
	expect(heroes.getData(FIRST)).toMatchObject({ level: 5, exp: 40 });
	heroes.addExp(FIRST, 1);
	heroes.addExp(SECOND, 1);
	expect(log).toEqual([`已经达到最大等级${FIRST}`, `还每解锁：${SECOND}`]);
	heroes.break(FIRST);
	expect(heroes.getData(FIRST)).toMatchObject({ level: 5, exp: 0, breakNums: 1 });
	heroes.addExp(FIRST, 50);
	expect(neighbours.breakMastery.checkGuide).toHaveBeenCalledOnce();
	heroes.addExp(FIRST, 10000);
	expect(heroes.getData(FIRST)!.level).toBe(8);
	// The four levels up to 5 paid item 10, the three behind the break paid item 24.
	expect([UserData.Instance.getItem(10), UserData.Instance.getItem(24)]).toEqual(["4", "3"]);
});

it("clears the screen at the first level behind a break, and asks for the lesson about it", () => {
	const closeAll = vi.fn();
	MgrUi.Instance = { closeAll, openViewAsync: vi.fn() } as never;
	heroes.addExp(FIRST, 10000);
	heroes.break(FIRST);
	expect(closeAll).not.toHaveBeenCalled();
	heroes.addExp(FIRST, 50);
	// Put back before the last assertions, so that a failure in them doesn't leave the fake in
	// place.
	MgrUi.Instance = null!;
	expect(closeAll).toHaveBeenCalledOnce();
	expect(neighbours.breakMastery.checkGuide).toHaveBeenCalledOnce();
});

it("lets a new leader change places with the old one", () => {
	for (const id of [SECOND, THIRD]) heroes.unlock(id);
	// The empty places, null and 0, are dropped from the party.
	heroes.battleMembers = [THIRD, null, 0, SECOND];
	heroes.addExp(SECOND, 10);
	heroes.battleId = SECOND;
	expect([heroes.battleId, heroes.battleMembers, neighbours.skills.heroSkillId]).toEqual([SECOND, [THIRD, FIRST], 2]);
	// The old leader takes the very place that the new one leaves, here the first. The skill falls
	// back to −1 because this hero is still at level 1.
	heroes.battleId = THIRD;
	expect([heroes.battleMembers, neighbours.skills.heroSkillId]).toEqual([[SECOND, FIRST], -1]);
	expect(LocalStorage.getItem(SAVE_KEY)).toMatchObject({ battleId: THIRD, battleMembers: [SECOND, FIRST] });
});

it("reads older and larger rosters", async () => {
	// Mixes a pair without a break count, a hero stored as an object, an id that the table lacks,
	// and eleven party members, of which the unknown one goes and eight remain.
	await start({
		battleId: SECOND,
		heroDatas: { [FIRST]: [3, 7], [SECOND]: { level: 2, exp: 5, breakNums: 1 }, 49999: [10, 0, 0] },
		battleMembers: [49999, ...Array(10).fill(THIRD)],
	});
	expect([[...heroes.getAllDatas().keys()], heroes.battleSkillId]).toEqual([[FIRST, SECOND], 2]);
	expect(heroes.totalLevel).toBe(3 + 2 + 10); // whoever isn't in the game any more was raised all the same
	expect(heroes.isBreaked(SECOND)).toBe(true);
	expect(LocalStorage.getItem(SAVE_KEY).battleMembers).toEqual(Array(8).fill(THIRD));
});

it.each([
	[{ 49999: [10, 0, 0], [SECOND]: [2, 0, 0] }, SECOND],
	[{ 49999: [10, 0, 0] }, FIRST],
])("sends another hero when the leader %j is none any more", async (heroDatas, leader) => {
	// An owned hero that the table knows takes over; if there is none, the default hero is added
	// to the roster.
	await start({ battleId: 49999, heroDatas, battleMembers: [] });
	expect([heroes.battleId, heroes.getData(leader)?.id]).toEqual([leader, leader]);
});

it("reports a gain", async () => {
	const reports = { ...neutralNeighbours().reports, reportHeroGet: vi.fn() };
	neighbours.reports = reports;
	heroes.unlock(SECOND);
	expect(reports.reportHeroGet).toHaveBeenCalledWith({
		Hero_ID: SECOND,
		Hero_Type: 2,
		Hero_Quality: 4,
		Hero_Cost: "500",
	});
	expect(hear(GlobalEvent.HeroTotalLevelChange)).toEqual([]);
});

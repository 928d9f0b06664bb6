/*
 * Runs the player's records against small made-up tables and saves, and checks both what they
 * answer and what lands in storage. Each group has its own start function, which sets up a test
 * player first and then loads the record, because loading looks things up in the tables. Several
 * tests start a second time from what was stored, to show that nothing needed is lost on the way.
 */
import { describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, COLLECTION_TYPE, LocalStorage, PROP_TYPE, Tools } from "../../core";
import { MgrUser } from "../attributes/MgrUser";
import { startTestPlayer, type TestPlayerOptions } from "../testing";
import { UserData } from "../wallet/UserData";
import { BattleChestData } from "./BattleChestData";
import { BlessData } from "./BlessData";
import { CollectionData } from "./CollectionData";
import { ExtralRewardData } from "./ExtralRewardData";
import { RankActData } from "./RankActData";
import { TraitData } from "./TraitData";

const { ATK, HP } = PROP_TYPE;
/**
 * Asks MgrUser and not the record, so a wrong sum shows as well as one that never reaches the
 * player's attributes.
 */
const bonus = (prop: PROP_TYPE) => MgrUser.Instance.calcPropAddation(prop);

describe("traits", () => {
	/** One kind, one grade and one trait: every re-roll gives the same. Kind 2 is only in saves. */
	async function start(save: Record<string, unknown> = {}): Promise<TraitData> {
		// Two, three or five slots of kind 1 give 10, 20 or 30 health, as levels 1, 2 and 3.
		const steps = [2, 3, 5].map((count, index) => ({ id: index + 1, kind: 1, count, value: 10 * (index + 1) }));
		await startTestPlayer({
			save,
			tables: {
				trait: {
					1: { id: 1, quality: 1, propType: ATK, propAdd: 5 },
					2: { id: 2, quality: 2, propType: HP, propAdd: 7 },
				},
				traitKind: { 1: { kind: 1, prop: HP } },
				traitLevel: { 1: { quality: 1, rate: 100 } },
				traitComb: Object.fromEntries(steps.map((step) => [step.id, step])),
			},
		});
		// load fills the slots up to five, and init then sums up what is in them.
		TraitData.Instance.load();
		TraitData.Instance.init();
		return TraitData.Instance;
	}

	it("begin with empty slots and a few points", async () => {
		const traits = await start();
		expect([UserData.Instance.getItem(ASSET_TYPE.Tailt), bonus(ATK), traits.getAllCombo()]).toEqual(["10", "0", []]);
		// The filled-up slots are in storage although save was never called.
		expect(LocalStorage.getItem("user-trait-datas")).toEqual(Array(5).fill({ id: -1, kind: -1, lock: false }));
	});

	it("are drawn anew unless they are locked, and add up by kind", async () => {
		const locked = { id: 2, kind: 2, lock: true };
		const traits = await start({ "user-trait-datas": [locked, locked, { id: 2, kind: 2, lock: false }] });
		// Three slots with trait 2 give 3 * 7 = 21 health. Kind 2 has no row in traitKind, so it
		// adds no set bonus.
		expect([bonus(ATK), bonus(HP)]).toEqual(["0", "21"]);
		// The two locked slots keep 2 * 7 = 14 health. The other three draw trait 1 for 3 * 5 = 15
		// attack, and their set adds 20 health, which makes 34.
		traits.change();
		// three of kind 1 reach its second step
		expect([bonus(ATK), bonus(HP)]).toEqual(["15", "34"]);
		// Kinds come in the order of their first slot, so the locked kind 2 leads, even at level
		// 0.
		expect(traits.getAllCombo()).toEqual([
			{ kind: 2, level: 0 },
			{ kind: 1, level: 2 },
		]);
		expect(traits.getSlotData(0)).toEqual(locked);
		await start({ "user-trait-datas": LocalStorage.getItem("user-trait-datas") });
		expect([bonus(ATK), bonus(HP)]).toEqual(["15", "34"]);
	});
});

describe("collections", () => {
	async function start(save: Record<string, unknown> = {}): Promise<CollectionData> {
		const row = { type: COLLECTION_TYPE.Skill, ids: [1, 2], prop: ATK, addBaseValue: 2 };
		await startTestPlayer({ save, tables: { collection: { 3: { ...row, id: 3 }, 4: { ...row, id: 4 } } } });
		CollectionData.Instance.load();
		CollectionData.Instance.init();
		CollectionData.Instance.activeProps();
		return CollectionData.Instance;
	}

	it("rise as far as their cards allow", async () => {
		const collections = await start({ "user-collection-data": { 3: 1 } });
		// Only the level is stored. After loading, the limit is 0 until unlock sets it, so level 1
		// can't rise yet.
		expect(collections.lvup(3)).toBe(false);
		collections.unlock(3, 3);
		// Makes a record at level 0 with limit 0, which is stored but not offered for raising.
		collections.unlock(4, 0);
		expect(collections.getLvupEnableItems(COLLECTION_TYPE.Skill).map(({ id }) => id)).toEqual([3]);
		// The first call takes collection 3 from level 1 straight to 3, and the second finds it at
		// its limit. Collection 4 has limit 0, and 5 has no record, which counts as 0 of 0.
		expect([collections.lvup(3), collections.lvup(3), collections.lvup(4), collections.lvup(5)]).toEqual([
			true,
			false,
			false,
			false,
		]);
		// Level 3 adds 3 * 2 = 6. The 8 is for level 4, which calcAddationValue works out without
		// regard to the present level.
		expect([bonus(ATK), collections.calcAddationValue(3, 4)]).toEqual(["6", "8"]);
		expect(LocalStorage.getItem("user-collection-data")).toEqual({ 3: 3, 4: 0 });
		await start({ "user-collection-data": { 3: 3, 4: 0 } });
		expect(bonus(ATK)).toBe("6");
	});
});

describe("blessings", () => {
	async function start(record?: object): Promise<BlessData> {
		// Both levels ask for 3 points, and level 2 is the last.
		const levels = { 1: { exp: 3, addition: 10 }, 2: { exp: 3, addition: 20 } };
		await startTestPlayer({
			save: record ? { "user-bless-data": { 2: record } } : {},
			tables: { blessLevel: { 2: levels } },
		});
		BlessData.Instance.load();
		return BlessData.Instance;
	}

	// One point is added in each case: 0 + 1 stays below 3, 2 + 1 reaches it and exp drops to 0,
	// and 7 + 1 is kept because no level follows.
	it.each([
		["run their full time again", { level: 1, exp: 0, remainTime: 100 }, false, { level: 1, exp: 1 }],
		["rise a level at a time", { level: 1, exp: 2, remainTime: 0 }, true, { level: 2, exp: 0 }],
		["gather on at the last level", { level: 2, exp: 7, remainTime: 0 }, false, { level: 2, exp: 8 }],
	])("%s", async (_, stored, isRaised, expected) => {
		const blessings = await start({ type: 2, ...stored });
		expect(blessings.addExp(2, 1)).toBe(isRaised);
		// The time is set and not added to: the case that starts with 100 seconds left also ends
		// at 1200.
		expect(LocalStorage.getItem("user-bless-data")[2]).toEqual({ type: 2, remainTime: 1200, ...expected });
		expect(blessings.getRemainTime(2)).toBe(1200000);
	});

	it("need a record first", async () => {
		const blessings = await start();
		expect(blessings.addExp(2, 1)).toBe(false);
		expect(blessings.getData(2)).toBe(blessings.getData(2));
		// Answers false like the first call, but for another reason: getData has made the record
		// by now, and 1 point is short of the 3 needed.
		expect(blessings.addExp(2, 1)).toBe(false);
		expect(blessings.getData(2).exp).toBe(1);
	});
});

describe("rankings", () => {
	// Shared by every start in this group; load calls it when the rankings were not stored yet.
	const tickets = vi.fn();

	/** Nine rivals for ten places, and a boss of at most level 4. */
	async function start(save: Record<string, unknown> = {}, options: TestPlayerOptions = {}): Promise<RankActData> {
		// Points run 0, 10, 20, 30, 40 and then 0, 10, 20, 30, so there are ties at every height
		// but the top.
		const rivals = Array.from({ length: 9 }, (_, index) => [
			index + 1,
			{ enName: `R${index}`, cnName: `C${index}`, point: 10 * (index % 5) },
		]);
		await startTestPlayer({
			...options,
			save,
			tables: {
				rank: { 1: { rankPlayerNum: 10 } },
				rankLeague: { 1: { bossRealLevel: 3 }, 2: { bossRealLevel: 1 } },
				rankBoss: { 4: {} },
				rankAiName: Object.fromEntries(rivals),
			},
			neighbours: { ranking: { firstOpenAddRankActTickets: tickets, getLastRewardTime: () => 5000 } },
		});
		RankActData.Instance.load();
		RankActData.Instance.createRanksData();
		return RankActData.Instance;
	}

	it("draw every rival once and put the player behind those with as many points", async () => {
		const rankings = await start();
		const players = rankings.getRankPlayersData(1);
		expect([players.length, new Set(players.map(({ id }) => id)).size]).toEqual([10, 10]);
		expect(players.map(({ point }) => point)).toEqual([40, 30, 30, 20, 20, 10, 10, 0, 0, 0]);
		// The player is appended after the rivals and the sort is stable, so among those with 0
		// points the player comes last.
		expect(players[9]).toMatchObject({ id: 0, enName: "Player" });
		expect(tickets).toHaveBeenCalledOnce();
		const record = rankings.getData(1);
		expect(record).toMatchObject({ rankType: 1, bossLevel: 3, getRewardTimeStamp: 5000, lastDayResetTimeStamp: 5000 });
		expect(Object.keys(record.rankIndexData).length).toBe(9);
		// Slots are made for the nine rivals, places 0 to 8. Asking for place 9 makes the missing
		// one.
		expect(rankings.getRankIndexData(1, 9)).toMatchObject({ rank: 9, refreshTimes: 0 });
	});

	it("are kept in a short form, and read in the older one too", async () => {
		const rankings = await start();
		rankings.addBossLevel(1);
		// The first call goes from 3 to 4, the highest boss level here, and this one changes
		// nothing.
		rankings.addBossLevel(1);
		rankings.addBuyTicketNum(1);
		// A detached copy, so that later edits to the live record can't reach the expected value.
		const record = structuredClone(rankings.getData(1));
		const saved = LocalStorage.getItem("user-rankact-data");
		// Values stand in the order of the form's fields: id, league, boss level, then the players
		// at index 3.
		expect(saved[1].slice(0, 3)).toEqual([1, 1, 4]);
		expect(saved[1][3][9]).toEqual([0, "Player", "Player", 0, 0, 0]);
		// No table row exists for ranking 9. Its entry must still be in storage after saving,
		// while ranking 1 is rewritten in the short form.
		const gone = { ...record, id: 9 };
		for (const form of [saved, { 1: record, 9: gone }]) {
			await start({ "user-rankact-data": form });
			expect(rankings.getData(1)).toEqual(record);
			rankings.save();
			expect(LocalStorage.getItem("user-rankact-data")).toEqual({ ...form, ...saved });
		}
	});

	it("always have the player in them", async () => {
		await start();
		const { 1: fair } = LocalStorage.getItem("user-rankact-data");
		// Cuts off the tenth entry, which is the player; loading has to append it again.
		const others = fair[3].slice(0, 9);
		const rankings = await start({ "user-rankact-data": { 1: fair.with(3, others) } });
		expect(rankings.getRankPlayersData(1)).toHaveLength(10);
		expect(rankings.getRankPlayersData(1)[9]).toMatchObject({ id: 0, point: 0 });
	});

	it("begin anew with each period", async () => {
		const rankings = await start();
		const record = rankings.getData(1);
		rankings.change(1, (fair) => {
			fair.playersData.find(({ id }) => id === 0)!.point = 500;
			fair.rankIndexData[0]!.refreshTimes = 3;
		});
		// Writes to the live record itself, which the later calls then work on.
		Object.assign(record, { rankType: 2, bossLevel: 4, getRewardTimeStamp: 0, lastDayResetTimeStamp: 0 });
		// Goes by the record's present league: league 2 starts at boss level 1. resetData leaves
		// both league and boss level alone.
		rankings.resetBossLevel(1);
		rankings.resetData(1);
		expect(record).toMatchObject({ rankType: 2, bossLevel: 1, getRewardTimeStamp: 5000 });
		expect(record.playersData[9]).toMatchObject({ id: 0, point: 0 });
		// resetData doesn't touch lastDayResetTimeStamp, so it is still 0 and the answer falls
		// back to the reward time, 5000.
		expect([rankings.getRankIndexData(1, 0).refreshTimes, rankings.getLastDayResetTimeStamp(1)]).toEqual([0, 5000]);
	});
});

it("starts the wait for the flying chest anew, and keeps its kind", async () => {
	await startTestPlayer({ save: { "user-battlechest-data": { type: 1, state: 1, timePoint: 5 } } });
	BattleChestData.Instance.load();
	expect(BattleChestData.Instance.getData()).toEqual({ type: 1, state: 0, timePoint: Tools.GetNowTime() });
});

it("keeps which milestones were paid out", async () => {
	await startTestPlayer({ save: { "user-extral-reward-data": { 2: { id: 2, status: 1 } } } });
	const milestones = ExtralRewardData.Instance;
	milestones.load();
	// Milestone 1 is not in the save and reads as 0.
	expect([1, 2].map((id) => milestones.getData(id).status)).toEqual([0, 1]);
	milestones.setStatus(1, 1);
	expect(LocalStorage.getItem("user-extral-reward-data")).toEqual({ 1: { id: 1, status: 1 }, 2: { id: 2, status: 1 } });
});

/*
 * These tests run MgrLevel on a started test player with small tables of their own, and check
 * dungeon keys, entries for a video, difficulties and enemy strengths. `start` builds the game and
 * its managers, and `run` moves the clock on so that the timer from `initLoadData` can bring the
 * daily keys. Importing the dungeon list fills DUNGEONS, which nearly everything here reads.
 * Player data is reached through singletons such as `UserData.Instance`, so each test calls
 * `start` first and then sets the amounts it depends on.
 */
import { describe, expect, it, vi } from "vitest";
import { BattleWorld } from "../../battle";
import {
	ASSET_TYPE,
	assetItemChange,
	ENEMY_TYPE,
	GAME_LEVEL_TYPE,
	GlobalEvent,
	LocalStorage,
	MgrRed,
	RED_DOT,
	UNLOCKSYS_ID,
} from "../../core";
import { globalEvents } from "../../engine";
import { AdsManager, MgrAds } from "../../platform";
import { UnlockData, UserData } from "../../player";
import { hear, startTestPlayer, type TestPlayerOptions } from "../../player/testing";
import { Alert, AlertView } from "../../ui";
import { MgrLevel } from "./MgrLevel";
import "../dungeons/list";

const { BossRush, GoldRush, DwarvenKing, LegionRush } = GAME_LEVEL_TYPE;

/**
 * Small numbers that can be checked by hand; "1A" stands for 1000. The four goldRush rows give
 * both GoldRush and BossRush four difficulties, while the single dwarvenKing row leaves that
 * dungeon with one.
 */
const tables = {
	goldRush: Object.fromEntries([1, 2, 3, 4].map((id) => [id, { multiHP: `${id}A`, multiAttack: id, reward: "2B" }])),
	level: { 1: { multiHP: "1A", multiAttack: 50, multiGold: 3, multiBossHP: 10, multiBossAttack: 5 } },
	enemy: {
		11001: { hp: 100, damage: 10, gold: 10, type: ENEMY_TYPE.Normal },
		11019: { hp: 100, damage: 10, gold: 60, type: ENEMY_TYPE.Boss },
	},
	dwarvenKing: { 1: { id: 1, atkMulit: "2A" } },
};

/** Half an hour before a game day ends, by the player's own clock. */
const EVENING = new Date(2024, 0, 2, 7, 30).getTime();

async function start(options: TestPlayerOptions = {}) {
	// `tables` comes last, so no test can replace it by its options, while `now` can be
	// overridden.
	const game = await startTestPlayer({ now: EVENING, ...options, tables });
	// `completeBossLevel` ends with a call on `MgrAds.Instance`, so the tests that win a dungeon
	// need this component.
	game.app.addComponent(MgrAds);
	const levels = game.app.addComponent(MgrLevel);
	await levels.loadData();
	// Starts the timer that looks for new keys and lets the menu's badge follow key and unlock
	// events. Without it, `run` would bring no keys.
	levels.initLoadData();
	return { ...game, levels };
}

/**
 * Amounts may be kept as strings, as in the saves below, so they are turned into numbers before
 * they are compared.
 */
const keysOf = (...keys: ASSET_TYPE[]) => keys.map((key) => Number(UserData.Instance.getItem(key)));

describe("keys", () => {
	it("are there at the first start, and rise to the daily number at eight in the morning", async () => {
		const { levels, run } = await start();
		expect(keysOf(ASSET_TYPE.BossRushKey, ASSET_TYPE.HeroLegion, ASSET_TYPE.RankTicket)).toEqual([2, 1, 2]);
		UserData.Instance.setItem(ASSET_TYPE.BossRushKey, 0);
		UserData.Instance.setItem(ASSET_TYPE.GoldRushKey, 5);
		const heard = hear(assetItemChange(ASSET_TYPE.BossRushKey), assetItemChange(ASSET_TYPE.GoldRushKey));
		// 1795 seconds after 7:30 it is 7:59:55, still the old game day, so nothing may change
		// yet.
		await run(1795, 0.1);
		expect(keysOf(ASSET_TYPE.BossRushKey, ASSET_TYPE.GoldRushKey)).toEqual([0, 5]);
		// Another 6.1 seconds lead to just after eight. BossRush rises from 0 to 2, but the 5
		// GoldRush keys stay: the daily number is a floor to fill up to, not an amount to add.
		await run(6.1, 0.1);
		expect(keysOf(ASSET_TYPE.BossRushKey, ASSET_TYPE.GoldRushKey)).toEqual([2, 5]);
		// Just the BossRush key was announced, as the number of GoldRush keys didn't change.
		expect(heard).toHaveLength(1);
		// It is the start of the game day that is noted, not the moment of the check about a
		// second later.
		expect(levels.lastAutoReplenished).toBe(new Date(2024, 0, 2, 8).getTime());
	});

	it("count for the menu where their dungeon is open", async () => {
		const { app } = await start({
			save: { "user-unlock-data": { [UNLOCKSYS_ID.BossRush]: 1, [UNLOCKSYS_ID.HeroRush]: 1 } },
		});
		const badges = app.addComponent(MgrRed);
		badges.load();
		const count = () => badges.getNode(RED_DOT.DungeonKeys)!.getResult();
		// Two BossRush keys and one for HeroRush. The GoldRush keys are in the bag too, but don't
		// count while that dungeon is locked.
		expect(count()).toBe(3);
		UserData.Instance.subItem(ASSET_TYPE.BossRushKey, 2);
		expect(count()).toBe(1);
		UnlockData.Instance.unlock(UNLOCKSYS_ID.GoldRush);
		// The badge counts anew on this event. By then the unlock has to be noted already, because
		// the count asks which dungeons are open.
		globalEvents.emit(GlobalEvent.UnlockGoldRush, UNLOCKSYS_ID.GoldRush);
		expect(count()).toBe(3);
	});

	it("come once after several days away, and not again on the same day", async () => {
		const save = {
			"user-dungeon-auto-replenished": "2023-12-20T08:00:00+00:00",
			"user-dungeon-ad-replenished": { [GoldRush]: 2 },
			"user-currency": { [ASSET_TYPE.GoldRushKey]: "0" },
		};
		const { levels } = await start({ save });
		// Almost two weeks have passed since the saved morning, yet the keys rise to 2 once and
		// not for each day missed.
		expect(keysOf(ASSET_TYPE.GoldRushKey)).toEqual([2]);
		// The same top-up forgets the two videos that were watched before.
		expect(levels.getAdCount(GoldRush)).toBe(0);
		UserData.Instance.setItem(ASSET_TYPE.GoldRushKey, 0);
		// Loading again on the same game day must not refill keys that were spent, or a restart
		// would give free entries.
		levels.load();
		expect(keysOf(ASSET_TYPE.GoldRushKey)).toEqual([0]);
	});

	it("come the next morning to who was once far ahead of the day", async () => {
		const save = {
			"user-dungeon-auto-replenished": "2031-01-01T08:00:00+00:00",
			"user-currency": { [ASSET_TYPE.GoldRushKey]: "0" },
		};
		const { run } = await start({ save });
		// The saved morning lies years ahead of the clock, so no keys are due at the start.
		expect(keysOf(ASSET_TYPE.GoldRushKey)).toEqual([0]);
		// Passes eight o'clock by about a second. The keys come then, so a date in the future
		// doesn't hold them back until 2031.
		await run(1801.1, 0.1);
		expect(keysOf(ASSET_TYPE.GoldRushKey)).toEqual([2]);
	});
});

describe("a dungeon", () => {
	/** Enters without a key; the player answers the offer of a video. */
	async function enter(
		levels: MgrLevel,
		answer: "confirmAd" | "cancel",
		outcome: "onSucceed" | "onCancel" = "onSucceed",
	) {
		const switchGameMode = vi.fn();
		// Only `switchGameMode` is needed of the world: its calls tell whether a fight was begun,
		// and for which mode.
		BattleWorld.Instance = { switchGameMode } as unknown as BattleWorld;
		const alert = new AlertView();
		// The callback is put off to a microtask, so the manager can finish setting up both
		// buttons of the alert before one of them answers. The button that isn't chosen never
		// calls back.
		vi.spyOn(alert, answer).mockImplementation((callback) => void Promise.resolve().then(callback));
		const asked = vi.spyOn(Alert, "open").mockReturnValue(alert);
		vi.spyOn(AdsManager.getInstance(), "showRewardedVideo").mockImplementation(async (video) => {
			// Stands for the end of the video: `onSucceed` earns the key, `onCancel` leaves the
			// player without one.
			video[outcome]?.();
			return 0;
		});
		const isEntered = await levels.enterBossLevel(GoldRush);
		const wasAsked = asked.mock.calls.length > 0;
		// Takes the spies down, so that the next entry counts its own alerts and not those of
		// earlier ones.
		vi.restoreAllMocks();
		return { isEntered, wasAsked, switches: switchGameMode.mock.calls.flat() };
	}

	it("opens for a key, then for two videos a day", async () => {
		const { levels } = await start();
		// With two keys in hand there is no offer, so the answer "cancel" is never used.
		expect(await enter(levels, "cancel")).toEqual({ isEntered: true, wasAsked: false, switches: [GoldRush] });
		expect(keysOf(ASSET_TYPE.GoldRushKey)).toEqual([2]); // spent at the end

		UserData.Instance.setItem(ASSET_TYPE.GoldRushKey, 0);
		expect(await enter(levels, "cancel")).toEqual({ isEntered: false, wasAsked: true, switches: [] });
		// Agreeing to a video isn't enough: breaking it off adds no key and doesn't use up one of
		// the day's videos.
		expect(await enter(levels, "confirmAd", "onCancel")).toEqual({ isEntered: false, wasAsked: true, switches: [] });
		expect([levels.getAdCount(GoldRush), ...keysOf(ASSET_TYPE.GoldRushKey)]).toEqual([0, 0]);
		for (const count of [1, 2]) {
			expect((await enter(levels, "confirmAd")).isEntered).toBe(true);
			expect(levels.getAdCount(GoldRush)).toBe(count);
			// The video's key is really in the bag, and spending it here empties the bag again, so
			// the next round has to ask for a video once more.
			expect(UserData.Instance.subItem(ASSET_TYPE.GoldRushKey, 1)).toBe(true);
		}
		// After two videos the limit is checked before any offer, so the player is refused without
		// an alert.
		expect(await enter(levels, "confirmAd")).toEqual({ isEntered: false, wasAsked: false, switches: [] });
	});

	it("opens its next difficulty only to who wins at the highest one, up to the end of the table", async () => {
		const { levels } = await start();
		const opened = hear(GlobalEvent.BossLevelUnlockDifficulty);
		const win = (mode: GAME_LEVEL_TYPE) => {
			levels.completeBossLevel(mode);
			return [levels.getCurDifficulty(mode), levels.getMaxDifficulty(mode)];
		};
		// A win at the highest difficulty opens the next one and also moves the current one there,
		// from 1 to 2.
		expect(win(BossRush)).toEqual([2, 2]);
		levels.setCurDifficulty(BossRush, 1);
		// Winning below the highest difficulty opens nothing and leaves the choice at 1.
		expect(win(BossRush)).toEqual([1, 2]);
		// Both wins count for difficulty 1, though the first one moved the player on to 2: a win
		// is counted before the difficulty is raised.
		expect(levels.getBossLevelCompleteCount(BossRush, 1)).toEqual({ count: 2, totalCount: 2 });
		levels.setCurDifficulty(BossRush, 4);
		levels.setMaxDifficulty(BossRush, 4);
		// The table ends at 4, so this win raises nothing, and neither does the king's with his
		// single row. That is why `opened` holds one event.
		expect(win(BossRush)).toEqual([4, 4]);
		expect(win(DwarvenKing)).toEqual([1, 1]);
		expect(opened).toEqual([[GlobalEvent.BossLevelUnlockDifficulty, BossRush]]);
		expect(levels.calcRewardCount(BossRush)).toBe("2|540");
		expect(levels.calcRewardCount(LegionRush)).toBe("");
	});

	it("takes a saved difficulty back that its table doesn't have", async () => {
		const save = {
			"user-max-difficulty": { [GoldRush]: 9, [DwarvenKing]: 3, [BossRush]: 2.5 },
			"user-curr-difficulty": { [GoldRush]: 7, [BossRush]: -5 },
		};
		const { levels } = await start({ save });
		// A fraction is rounded down, 2.5 to 2, and a difficulty below the first becomes 1.
		expect([levels.getCurDifficulty(BossRush), levels.getMaxDifficulty(BossRush)]).toEqual([1, 2]);
		expect([levels.getCurDifficulty(GoldRush), levels.getMaxDifficulty(GoldRush)]).toEqual([4, 4]);
		expect(levels.getMaxDifficulty(DwarvenKing)).toBe(1);
		// The corrected value is written back to the save, not merely corrected when it is read.
		expect(LocalStorage.getItem("user-curr-difficulty")).toMatchObject({ [GoldRush]: 4 });
	});
});

describe("enemies", () => {
	it("of the campaign have the boss's strength, ordinary ones a share of it", async () => {
		const { levels } = await start();
		// Damage is 10 × 50 = 500, health 100 × 1000 = 100000 and gold 60 × 3 = 180.
		expect(levels.calcEnemyData(11019, 1)).toEqual({ damage: "500", hp: "100000", gold: "180" });
		// Damage 500 is divided by 5 and health 100000 by 10, but gold is not divided: 10 × 3 =
		// 30.
		expect(levels.calcEnemyData(11001, 1)).toEqual({ damage: "100", hp: "10000", gold: "30" });
	});

	it("of dungeons follow their difficulty, but for the king's", async () => {
		const { levels } = await start();
		levels.setCurDifficulty(GoldRush, 3);
		expect(levels.calcGoldRushLevelData(11019)).toEqual({ damage: "30", hp: "300000" });
		// The king's damage is 10 × 2000. His health is the enemy's 100 times a fixed factor that
		// no table row changes.
		expect(levels.calcDwarvenkingRushLevelData(11019, 1)).toEqual({ damage: "20000", hp: `853${"0".repeat(31)}` });
	});
});

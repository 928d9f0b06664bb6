/*
 * Plays the timed dungeons in a real campaign and checks what they pay, cost and show. enter()
 * starts a campaign, enters one mode and waits for its field; fellAll() then clears a wave, or a
 * test strikes, kills or runs the clock itself. Balances are compared through held(), mostly
 * before and after. Where the way back matters, settle() waits for the normal field.
 */
import { describe, expect, it, vi } from "vitest";
import { BATTLE_STATE, EntityEvent } from "../../battle";
import { HpDisplay, HpMgr } from "../../battle/fighters";
import {
	ASSET_TYPE,
	ENEMY_TYPE,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	LocalStorage,
	MgrUi,
	QUEST_ACTIVE_ID,
	UIPrefabs,
} from "../../core";
import { Node } from "../../engine";
import { UserData } from "../../player";
import { hear } from "../../player/testing";
import { BossRushCfg, CaveRushCfg, DwarvenKingCfg, GoldRushCfg } from "../../tables";
import { Toast } from "../../ui";
import { MgrLevel } from "../levels/MgrLevel";
import { settle, startTestCampaign, type TestCampaign } from "../testing";
import { BattleCaveRush } from "./BattleCaveRush";
import { BattleDwarvenKing } from "./BattleDwarvenKing";
import { BattleGoldRush } from "./BattleGoldRush";
import type { TimedFight } from "./TimedFight";

const { BossRush, GoldRush, CaveRush, DwarvenKing, Normal } = GAME_LEVEL_TYPE;
/**
 * Level 30 is saved so that a return to the campaign can be told from a fresh start at some other
 * level.
 */
const LEVEL = { save: { "user-normal-curr-level": 30, "user-normal-unlock-level": 30 } };

/**
 * Amounts may be strings, hence the conversion before any arithmetic.
 */
const held = (item: ASSET_TYPE) => Number(UserData.Instance.getItem(item));

async function enter(mode: GAME_LEVEL_TYPE): Promise<TestCampaign & { fight: TimedFight }> {
	const game = await startTestCampaign(LEVEL);
	// A refused entry fails here, and not as a timeout in settle().
	expect(await MgrLevel.Instance.enterBossLevel(mode)).toBe(true);
	await settle(game, mode);
	return { ...game, fight: game.world.currBattleCtrl as TimedFight };
}

async function fellAll({ world, run }: TestCampaign): Promise<void> {
	// Walks over a copy, since the dead may leave world.enemys during the loop. The short run
	// afterwards gives the next wave time to appear.
	for (const enemy of [...world.enemys]) enemy.kill();
	await run(0.2);
}

describe("a rush", () => {
	it.each([
		{ mode: BossRush, waves: 8, quest: QUEST_ACTIVE_ID.ClearBoss, item: ASSET_TYPE.Diamond, reward: () => 510 },
		{
			mode: GoldRush,
			waves: 1,
			quest: QUEST_ACTIVE_ID.ClearGold,
			item: ASSET_TYPE.Coin,
			// A function, because the cases are built while the tests are collected, before
			// startTestCampaign() has loaded the tables.
			reward: () => Number(GoldRushCfg.Instance.get(1)!.reward),
		},
		{
			mode: CaveRush,
			waves: 5,
			quest: QUEST_ACTIVE_ID.ClearCaveRush,
			item: ASSET_TYPE.Fork,
			reward: () => Number(CaveRushCfg.Instance.get(1)!.reward),
		},
	])("$mode pays at once when its last guest has fallen, and leads back to the campaign", async (rush) => {
		const game = await enter(rush.mode);
		const quests = hear(GlobalEvent.QuestCommit);
		const key = MgrLevel.Instance.getBossLevelKey(rush.mode);
		const [before, keys] = [held(rush.item), held(key)];
		for (let wave = 0; wave < rush.waves; wave++) {
			// Checked before each wave falls, so a payment made ahead of the last one would fail
			// the test.
			expect(held(rush.item)).toBe(before);
			await fellAll(game);
		}
		expect([held(rush.item) - before, held(key) - keys]).toEqual([rush.reward(), -1]);
		// The quest carries difficulty 1, the one that was won, although the next line finds 2:
		// win() commits the quest before it completes the level.
		expect(quests).toContainEqual([GlobalEvent.QuestCommit, rush.quest, 1]);
		expect(MgrLevel.Instance.getCurDifficulty(rush.mode)).toBe(2);

		await settle(game, Normal);
		expect([game.mode.currLevel, game.mode.state]).toEqual([30, BATTLE_STATE.Battle]);
		expect(game.world.enemys.length).toBeGreaterThan(0);
		// Asked again after the return, to show that the reward was not booked twice.
		expect(held(rush.item) - before).toBe(rush.reward());
	});

	it.each([
		["the clock", ({ fight }: { fight: TimedFight }) => fight.fixUpdate(fight.battleDuration)],
		["the hero's end", ({ world }: TestCampaign) => world.hero.kill()],
		["flight", ({ world }: TestCampaign) => void world.exitBossLevel()],
	])("costs nothing when it ends by %s", async (_reason, lose) => {
		const game = await enter(GoldRush);
		const { hp } = game.world.enemys[0]!;
		// Nine tenths of the health go, which leaves the pig alive and the fight undecided; the
		// progress may differ from 0.9 by less than 0.05.
		game.world.enemys[0]!.decHp(Math.floor(Number(hp) * 0.9));
		expect(BattleGoldRush.Instance.getGoldProgress()).toBeCloseTo(0.9, 1);
		lose(game);
		await settle(game, Normal);
		// Two keys and difficulty 1 are what the player has on entering, so neither was touched.
		expect([held(ASSET_TYPE.GoldRushKey), MgrLevel.Instance.getCurDifficulty(GoldRush)]).toEqual([2, 1]);
	});

	it("that was lost ends with advice, above whatever opens behind it", async () => {
		const game = await enter(BossRush);
		LocalStorage.setItem("bossWeakGuide", 1);
		// The stub keeps the popup from opening and records the call instead.
		const shown = vi.spyOn(MgrUi.Instance, "showUntilClosed").mockResolvedValue();
		// Stands in for a page that is already open, over which the advice must still be shown.
		MgrUi.Instance.viewList.push(new Node("page of dungeons"));
		game.world.hero.kill();
		await game.run(3);
		// Comparing the whole list also rules out a second popup.
		expect(shown.mock.calls).toEqual([[UIPrefabs.GameLost]]);
	});

	it("shows above each boss what he has left", async () => {
		const game = await enter(BossRush);
		const bars = HpMgr.instance!.content!.children;
		for (let wave = 1; wave <= BossRushCfg.Instance.getAll().length; wave++) {
			const boss = game.world.enemys.at(-1)!;
			expect(bars.filter((bar) => bar.getComponent(HpDisplay)?.entity === boss)).toHaveLength(1);
			await fellAll(game);
		}
	});

	it("of caves hides one behind the first guest of every wave, of whose ruin one sees each blow", async () => {
		const { world } = await enter(CaveRush);
		const types = world.enemys.map(({ enemyType }) => enemyType);
		expect(types.indexOf(ENEMY_TYPE.House)).toBe(1);
		expect([types.length, BattleCaveRush.Instance.maxWave]).toEqual([6, 5]);
	});
});

describe("the king", () => {
	it("takes all blows, pays for them at the end, and remembers the best fight", async () => {
		const game = await enter(DwarvenKing);
		const king = game.world.enemys[0]!;
		const blows = hear(GlobalEvent.DwarvenKingBossHurt);
		king.decHp("123456789");
		king.decHp("11");
		// Each event carries the damage of its own blow as text, not the running total.
		expect([king.isAlive(), ...blows.map(([, damage]) => damage)]).toEqual([true, "123456789", "11"]);
		const { totalDamage, curLevel } = BattleDwarvenKing.Instance;
		// 123456789 + 11 = 123456800, and the table puts that at level 3.
		expect([totalDamage, curLevel]).toEqual(["123456800", 3]);

		// One step as long as the whole limit brings the clock to 0, and the loss is settled
		// within this call. The gifts can therefore be checked without waiting.
		game.fight.fixUpdate(GameConst.LIMITTIME_DWARVENKING);
		expect([held(ASSET_TYPE.DwarvenKing), held(ASSET_TYPE.Tailt)]).toEqual([1, DwarvenKingCfg.Instance.get(3)!.tailt]);
		expect(UserData.Instance.getDwarvenKingDamageRecord()).toBe("123.46B");
		await settle(game, Normal);
		// Still one key: leaving the level after the defeat takes no second one.
		expect(held(ASSET_TYPE.DwarvenKing)).toBe(1);
	});

	it("tells the end of the time, and then the player's", async () => {
		const { fight } = await enter(DwarvenKing);
		const said = vi.spyOn(Toast, "tip");
		fight.fixUpdate(GameConst.LIMITTIME_DWARVENKING);
		// The order matters as well: the clock's message comes first, the defeat's second.
		expect(said.mock.calls).toEqual([["Time's up"], ["You have been defeated by the enemy."]]);
	});

	it("walks up to the hero and lets him strike for a while before he strikes back", async () => {
		const { world, run } = await enter(DwarvenKing);
		const blows = vi.fn();
		world.hero.node.on(EntityEvent.Hurt, blows);
		await run(7);
		// Proves that he already stands within reach, so the missing blows are due to his waiting
		// and not to the distance.
		expect(world.enemys[0]!.ai.chackRange(world.hero)).toBe(true);
		expect(blows).not.toHaveBeenCalled();
		await run(2);
		expect(blows).toHaveBeenCalled();
	});

	it("strikes harder when he takes the player more seriously", async () => {
		const king = (await enter(DwarvenKing)).world.enemys[0]!;
		const before = Number(king.damage);
		// Exactly the health named in row 5 is enough to reach level 5, so the threshold itself
		// counts.
		king.decHp(DwarvenKingCfg.Instance.get(5)!.hp);
		expect(BattleDwarvenKing.Instance.curLevel).toBe(5);
		expect(Number(king.damage)).toBeGreaterThan(before);
	});
});

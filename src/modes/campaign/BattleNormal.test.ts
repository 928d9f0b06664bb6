/*
 * Plays the campaign through startTestCampaign from a given save, and checks level, wave, loop
 * flag, events and stored values. A test acts by killing fighters, calling challengeBoss or
 * leaving the fight, and then lets game time pass with run, because BattleNormal takes its next
 * step in fixUpdate and rebuilds the field asynchronously. How long a test runs is therefore part
 * of its meaning: a short run reaches the next ordinary wave, while a boss, a new level or a
 * restart needs REBUILD seconds.
 */
import { beforeAll, describe, expect, it, vi } from "vitest";
import { BATTLE_STATE, battleModes, EntityEvent, IBattleCtrl } from "../../battle";
import {
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	LocalStorage,
	MgrUi,
	NumberPlus,
	QUEST_ACTIVE_ID,
	Stage,
	UIPrefabs,
} from "../../core";
import { component, globalEvents, Node } from "../../engine";
import { UserData } from "../../player";
import { hear } from "../../player/testing";
import { LevelCfg } from "../../tables";
import { Toast } from "../../ui";
import { MgrLevel } from "../levels/MgrLevel";
import { startTestCampaign, type TestCampaign } from "../testing";

/**
 * The unlocked level goes along with the current one. Further saved keys, such as
 * normal_level_loop, come last and would override both.
 */
const at = (level: number, more: object = {}) => ({
	save: { "user-normal-curr-level": level, "user-normal-unlock-level": level, ...more },
});

/** Long enough for any rebuild of the field, with the boss's entrance. */
const REBUILD = 4;

/** An empty dungeon. */
@component("EmptyDungeon")
class EmptyDungeon extends IBattleCtrl {
	init(): void {}
	enter(): void {
		this.state = BATTLE_STATE.Battle;
	}
	exit(): void {}
	async loadRes(): Promise<void> {}
	getSceneInfo(): string {
		return "scene001";
	}
	loadEnemyIds(): number[] {
		return [];
	}
	bornEnemy(): void {}
	waveComplete(): void {}
	onEnemyDead(): void {}
	onLevelFailed(): void {}
	fixUpdate(): void {}
}

// Makes switchGameMode(BossRush) lead to the class above; visitDungeon relies on it.
beforeAll(() => void battleModes.set(GAME_LEVEL_TYPE.BossRush, EmptyDungeon));

/** Everybody on the field falls; then what follows has its time. */
async function clearWave({ world, run }: TestCampaign): Promise<void> {
	// Goes through a copy, so that each enemy is reached even if a death changes the list.
	for (const enemy of [...world.enemys]) enemy.kill();
	// Enough for the tick that turns NextWave into fresh enemies, but not for the boss's entrance
	// or a new level; after those a test runs REBUILD as well.
	await run(0.2);
}

async function clearWaves(game: TestCampaign, count: number): Promise<void> {
	for (let wave = 0; wave < count; wave++) await clearWave(game);
}

async function loseHero(game: TestCampaign): Promise<void> {
	game.world.hero.kill();
	await game.run(REBUILD);
}

describe("a level", () => {
	it("leads through four waves to a boss with a time limit, and on to the next level", async () => {
		const game = await startTestCampaign(at(6));
		const { mode, world } = game;
		const heard = hear(GlobalEvent.ChangeLevelWave, GlobalEvent.ChangeLevelToBoss, GlobalEvent.ChangeLevel);
		const kinds = [];
		for (let wave = 0; wave < 4; wave++) {
			expect([mode.currWave, mode.bossWave]).toEqual([wave, false]);
			// Taken before the kill, and sorted because loadEnemyIds shuffles the wave.
			const standing = world.enemys.filter((enemy) => enemy.isAlive());
			kinds.push(standing.map(({ cfgId }) => cfgId).sort());
			await clearWave(game);
		}
		const waves = LevelCfg.Instance.get(6)!.Waves.slice(0, 4);
		// The table groups enemies: an entry with id 5 and cnt 3 becomes 5, 5, 5. Both sides use
		// the same default sort, so they can be compared.
		expect(kinds).toEqual(waves.map((wave) => wave.flatMap(({ id, cnt }) => Array(cnt).fill(id)).sort()));

		await game.run(REBUILD);
		expect(world.enemys).toHaveLength(1);
		expect(world.enemys[0].isBoss).toBe(true);
		// The limit is set when the boss is created and runs from then on, so at most REBUILD
		// seconds of it can be gone.
		expect(mode.bossWaveDuration).toBeGreaterThan(GameConst.LIMITTIME_STAGE - REBUILD);
		await clearWave(game);
		await game.run(REBUILD);
		expect([mode.currLevel, mode.currWave, mode.bossWave, mode.loop]).toEqual([7, 0, false, false]);
		expect(MgrLevel.Instance.unlockLevel).toBe(7);
		// Waves 1 to 3 give the three ChangeLevelWave. ChangeLevelToBoss comes as soon as the
		// field starts to clear, and the fourth ChangeLevelWave when the boss has been created.
		expect(heard.map(([name]) => name)).toEqual([
			...Array(3).fill(GlobalEvent.ChangeLevelWave),
			GlobalEvent.ChangeLevelToBoss,
			GlobalEvent.ChangeLevelWave,
			GlobalEvent.ChangeLevel,
		]);
	});

	it("keeps whatever comes by itself away from its boss until he has fallen", async () => {
		const game = await startTestCampaign(at(6, { normal_level_loop: true }));
		const come = vi.fn();
		game.mode.challengeBoss();
		Stage.Instance.whenQuiet(come);
		// The two extra seconds give the waiting callback time to come too early, if it could.
		await game.run(REBUILD + 2);
		expect([game.world.enemys[0]!.isAlive(), come.mock.calls.length]).toEqual([true, 0]);
		await clearWave(game);
		await game.run(2 * REBUILD);
		expect([game.mode.currLevel, come.mock.calls.length]).toEqual([7, 1]);
	});

	it("pays for every enemy", async () => {
		const game = await startTestCampaign(at(1));
		// Summed before the kill, since the next wave brings enemies with gold of their own.
		const due = game.world.enemys.reduce((sum, { gold }) => sum + Number(gold), 0);
		expect(due).toBeGreaterThan(0);
		await clearWave(game);
		await game.run(2);
		expect(Number(UserData.Instance.coins)).toBe(due);
	});

	it.each([
		["closes the game", (game: TestCampaign) => game.hide()],
		["changes the language", () => globalEvents.emit(GlobalEvent.Restart)],
	])("counts as won for who %s over the fallen boss", async (_what, leave) => {
		const game = await startTestCampaign(at(6));
		await clearWaves(game, 4);
		await game.run(REBUILD);
		// No time passes between the kill and leaving: the level is marked as cleared, but the
		// next one hasn't begun. Only keepVictory can have moved the save to 7.
		for (const enemy of [...game.world.enemys]) enemy.kill();
		leave(game);
		expect(LocalStorage.getItem("user-normal-curr-level")).toBe(7);
		game.show();
		await game.run(REBUILD);
		// The victory counts once. keepVictory clears the mark, so the change of level that still
		// follows begins 7 and doesn't go on to 8.
		expect([game.mode.currLevel, game.mode.currWave, game.mode.state]).toEqual([7, 0, BATTLE_STATE.Battle]);
	});

	it("comes again when it is the last one", async () => {
		const last = 800;
		const game = await startTestCampaign(at(last));
		// Pins the end of the table; with a longer one, level 800 would simply lead on to 801.
		expect(LevelCfg.Instance.getMax()).toBe(last);
		await clearWaves(game, 4);
		await game.run(REBUILD);
		await clearWave(game);
		await game.run(REBUILD);
		expect([game.mode.currLevel, game.mode.currWave]).toEqual([last, 0]);
	});

	it("that the table doesn't have any more becomes the last one", async () => {
		const { mode, world } = await startTestCampaign(at(900));
		expect([mode.currLevel, MgrLevel.Instance.unlockLevel]).toEqual([800, 800]);
		// Without an entry in the table a level has no waves, so enemies on the field show that a
		// real level was loaded.
		expect(world.enemys.length).toBeGreaterThan(0);
	});
});

describe("a defeat", () => {
	it("by an ordinary wave costs a level; the waves then repeat until the boss is called and beaten", async () => {
		const game = await startTestCampaign(at(7));
		const { mode } = game;
		await clearWaves(game, 2);
		await loseHero(game);
		// The defeat in wave 2 of level 7 leads to wave 0 of level 6, with the loop on.
		expect([mode.currLevel, mode.currWave, mode.loop, mode.state]).toEqual([6, 0, true, BATTLE_STATE.Battle]);
		expect(game.world.hero.isAlive()).toBe(true);

		const stages = hear(GlobalEvent.QuestCommit);
		// After wave 3 the loop skips the boss: the wave is set to −1, and the next tick raises it
		// to 0.
		await clearWaves(game, 4);
		expect(stages.filter(([, activity]) => activity === QUEST_ACTIVE_ID.ClearStage)).toHaveLength(1);
		expect([mode.currWave, mode.bossWave]).toEqual([0, false]);

		mode.challengeBoss();
		// The first call has already set the state to Change, so the second one returns at once.
		mode.challengeBoss();
		await game.run(REBUILD);
		expect(game.world.enemys).toHaveLength(1);
		expect([mode.currWave, mode.bossWave]).toEqual([4, true]);
		await clearWave(game);
		await game.run(REBUILD);
		expect([mode.currLevel, mode.loop]).toEqual([7, false]);
		expect(LocalStorage.getItem("normal_level_loop")).toBe(false);
	});

	it("is told, also to who reads a page above the fight", async () => {
		const said = vi.spyOn(Toast, "tip");
		const game = await startTestCampaign(at(7));
		MgrUi.Instance.viewList.push(new Node("page"));
		await loseHero(game);
		expect(said.mock.calls).toEqual([["You have been defeated by the enemy."]]);
	});

	it.each([
		["advice to who watches", [], [[UIPrefabs.GameLost]]],
		["none to who reads, nor later", [new Node("page")], []],
	])("brings %s", async (_what, pages, advice) => {
		const game = await startTestCampaign(at(7, { bossWeakGuide: 1 }));
		// Resolves at once, so nothing waits for a view that nobody closes here.
		const shown = vi.spyOn(MgrUi.Instance, "showUntilClosed").mockResolvedValue();
		MgrUi.Instance.viewList.push(...pages);
		await loseHero(game);
		// The page is gone from now on; advice that was held back because of it must not be made
		// up for in the next seconds.
		MgrUi.Instance.viewList = [];
		await game.run(7);
		expect(shown.mock.calls).toEqual(advice);
	});

	it("brings no advice to who has called the boss by then", async () => {
		const game = await startTestCampaign(at(7, { bossWeakGuide: 1 }));
		const shown = vi.spyOn(MgrUi.Instance, "showUntilClosed").mockResolvedValue();
		game.world.hero.kill();
		// Goes frame by frame to the moment when the waves begin again. The state alone wouldn't
		// do, as it can still be Battle from before the defeat; the loop turns on only with the
		// defeat.
		while (!game.mode.loop || game.mode.state !== BATTLE_STATE.Battle) await game.run(1 / 60);
		await game.run(0.1);
		game.mode.challengeBoss();
		await game.run(REBUILD);
		expect([game.mode.bossWave, shown.mock.calls]).toEqual([true, []]);
	});

	it("by the boss keeps the level, and so does one in the first level", async () => {
		const game = await startTestCampaign(at(7, { normal_level_loop: true }));
		game.mode.challengeBoss();
		await game.run(REBUILD);
		await loseHero(game);
		// A defeat by the boss raises his count instead of lowering the level, and leads back to
		// the ordinary waves.
		expect([game.mode.currLevel, game.mode.boosFailTimes, game.mode.bossWave]).toEqual([7, 1, false]);

		const first = await startTestCampaign(at(1));
		await loseHero(first);
		expect([first.mode.currLevel, first.mode.loop]).toEqual([1, true]);
	});

	// Who loses his health first, the level afterwards, and the defeats by the boss.
	it.each([
		["boss", 8, 0],
		["hero", 7, 1],
	])("is for the %s when his health ends first, if only by a blow", async (first, level, defeats) => {
		const { mode, world, run } = await startTestCampaign(at(7, { normal_level_loop: true }));
		mode.challengeBoss();
		await run(REBUILD);
		const hits = [world.enemys[0]!, world.hero];
		// Both blows fall without time between them. reverse() turns the array itself round, so
		// hits stays in the order of the blows, and below the first is dead and the second alive
		// in either case.
		for (const fighter of first === "boss" ? hits : hits.reverse()) fighter.decHp(fighter.maxHp);
		await run(0.1);
		expect(hits.map((fighter) => fighter.isAlive())).toEqual([false, true]);
		await run(2 * REBUILD);
		expect([mode.currLevel, mode.boosFailTimes]).toEqual([level, defeats]);
	});

	it("comes once when hero and time run out in one frame", async () => {
		const game = await startTestCampaign(at(7, { normal_level_loop: true }));
		const { mode, world } = game;
		mode.challengeBoss();
		await game.run(REBUILD);
		// Lets the time limit run out just as the fallen hero disappears. A second defeat counted
		// after the first would no longer find a boss wave and would cost a level, giving 6.
		world.hero.node.once(EntityEvent.Disapear, () => {
			mode.bossWaveDuration = 0;
		});
		await loseHero(game);
		expect([mode.currLevel, mode.boosFailTimes]).toEqual([7, 1]);
	});

	it("leaves the boss on his feet, however hard he is hit after the hero's fall", async () => {
		const { mode, world, run } = await startTestCampaign(at(7, { normal_level_loop: true }));
		mode.challengeBoss();
		await run(REBUILD);
		const [boss] = world.enemys;
		boss.hp = NumberPlus.div(boss.maxHp, 2);
		world.hero.kill();
		await run(0.1);
		expect(mode.bossHealth).toBe(0.5);
		boss.decHp(boss.maxHp);
		await run(0.1);
		// bossHealth shows at least 0.01 unless his hp is exactly "0", so this value also says
		// that the blow left him some.
		expect([mode.bossHealth, boss.isAlive()]).toEqual([0.01, true]);
	});

	it("comes when the boss outlasts his time, which doesn't run before he is there", async () => {
		const game = await startTestCampaign(at(300, { normal_level_loop: true }));
		const { mode, world } = game;
		mode.challengeBoss();
		await game.run(1.5);
		// He is still being announced: the limit is set together with his creation, so there is
		// nothing to count down yet.
		expect([world.enemys.length, mode.bossWaveDuration]).toEqual([0, 0]);
		while (world.enemys.length === 0) await game.run(0.1);
		world.enemys[0].ai!.pause(); // he only stands there
		// Stops a second short of the limit, when the fight must still be on; the next run crosses
		// it and leaves time for the restart.
		await game.run(GameConst.LIMITTIME_STAGE - 1);
		expect(mode.bossWave).toBe(true);
		await game.run(REBUILD);
		expect([mode.bossWave, mode.boosFailTimes, mode.currLevel]).toEqual([false, 1, 300]);
	});
});

describe("a dungeon in between", () => {
	async function visitDungeon({ world, run }: TestCampaign): Promise<void> {
		world.switchGameMode(GAME_LEVEL_TYPE.BossRush);
		await run(REBUILD);
		expect(world.currBattleCtrl).toBeInstanceOf(EmptyDungeon);
		// Not awaited; the run that follows gives the way back its time.
		void world.exitBossLevel();
		await run(REBUILD);
	}

	it("takes nothing from who has just beaten a boss or a wave", async () => {
		const game = await startTestCampaign(at(6));
		const { mode, world } = game;
		// Leaves while the next wave is still due. exit() then moves on from wave 0 to 1, so the
		// beaten wave needn't be fought again.
		for (const enemy of [...world.enemys]) enemy.kill();
		await visitDungeon(game);
		expect([mode.currLevel, mode.currWave]).toEqual([6, 1]);

		await clearWaves(game, 3);
		await game.run(REBUILD);
		for (const enemy of [...world.enemys]) enemy.kill();
		await visitDungeon(game);
		expect([mode.currLevel, mode.currWave, mode.bossWave, mode.state]).toEqual([7, 0, false, BATTLE_STATE.Battle]);
		// More than one enemy means an ordinary wave, not the boss again.
		expect(world.enemys.length).toBeGreaterThan(1);
	});

	it("doesn't begin with the name of the campaign's next level", async () => {
		const game = await startTestCampaign(at(6, { normal_level_loop: true }));
		game.mode.challengeBoss();
		await game.run(REBUILD);
		game.world.enemys[0]!.kill();
		// Waits out the boss's fall, until the change to the next level is under way. The dungeon
		// then interrupts that change, whose last step would show the level's name.
		while (game.mode.state !== BATTLE_STATE.Change) await game.run(0.1);
		const opened = vi.spyOn(MgrUi.Instance, "openViewAsync");
		await visitDungeon(game);
		expect(game.mode.currLevel).toBe(7);
		expect(opened.mock.calls.filter(([entry]) => entry === UIPrefabs.LevelTip)).toEqual([]);
	});

	it("breaks off the boss's entrance, which comes again afterwards", async () => {
		const game = await startTestCampaign(at(6, { normal_level_loop: true }));
		game.mode.challengeBoss();
		// One second is in the middle of the entrance, before he stands on the field. bossWave
		// outlasts the visit, so enter() announces him anew.
		await game.run(1);
		await visitDungeon(game);
		expect([game.mode.bossWave, game.mode.state]).toEqual([true, BATTLE_STATE.Battle]);
		expect(game.world.enemys).toHaveLength(1);
	});
});

it("takes the same course with the same seed", async () => {
	const courses = [];
	for (const seed of [7, 7, 8]) {
		const { run, world, mode } = await startTestCampaign({ ...at(3), seed });
		await run(40);
		const places = world.enemys.map(({ node }) => node.x);
		// The places come last, so a different number of enemies makes two courses unequal too.
		courses.push([mode.currLevel, mode.currWave, mode.killCount, world.hero.hp, world.hero.node.x, ...places]);
	}
	expect(courses[0]).toEqual(courses[1]);
	// Seed 8 must differ, or the equality above could come from values that no seed touches.
	expect(courses[2]).not.toEqual(courses[0]);
});

/*
 * Starts a playable fight for tests, with a plain battle mode registered in place of the game's
 * own. The mode reads its enemies, HP and damage from static fields at the moment it needs them,
 * so a test may change them in mid-fight. BattleWorld drives the mode through its state, and the
 * mode counts what happened for the tests to read.
 */
import { type Amount, GAME_LEVEL_TYPE } from "../core";
import { useBuiltContent } from "../core/builtContent";
import { startTestGame, type TestGame } from "../core/testing";
import { component, instantiate, Prefab, type Vec2 } from "../engine";
import { prefab } from "../engine/prefab";
import type { TestEngineOptions } from "../engine/testing";
import { MgrAds } from "../platform";
import { HeroData, MgrUser } from "../player";
import { EnemyCfg, MgrCfg } from "../tables";
import { BATTLE_STATE, BATTLE_STATUS, BattleWorld, battleModes, type EnemyEntity, Factory, IBattleCtrl } from ".";
import { battleWorldNode } from "./world/battleWorldNode";

const SCENE = "scene001";

/** Waves of the same enemies, one after another, and a new try after each defeat. */
@component("TestMode")
export class TestMode extends IBattleCtrl {
	/** Who comes in each wave. */
	static enemies: readonly number[] = [];
	/**
	 * Read at each birth, so a new value counts for the enemies born after it.
	 */
	static hp: Amount = "100";
	static damage: Amount = "1";

	/**
	 * Goes up when the next wave is created, so it is still 0 during the first one.
	 */
	wave = 0;
	fallen = 0;
	defeats = 0;

	override init(): void {}
	override enter(): void {
		this.state = BATTLE_STATE.Battle;
	}
	override exit(): void {
		this.state = BATTLE_STATE.None;
	}
	override async loadRes(): Promise<void> {
		await Promise.all([Factory.Instance.loadScene(SCENE), Factory.Instance.loadEnemys(TestMode.enemies)]);
	}
	override getSceneInfo(): string {
		return SCENE;
	}
	override loadEnemyIds(): readonly number[] {
		return TestMode.enemies;
	}
	override bornEnemy(entity: EnemyEntity, position: Vec2, bulletId: number): void {
		entity.born(position, TestMode.hp, TestMode.damage, bulletId);
	}
	/**
	 * Only marks the end. The world reports the death to onEnemyDead right after this, and the
	 * next fixUpdate creates the new wave.
	 */
	override waveComplete(): void {
		this.state = BATTLE_STATE.NextWave;
	}
	override onEnemyDead(): void {
		this.fallen++;
	}
	/**
	 * Nobody waits for the restart here. The world calls no fixUpdate while it rebuilds, and the
	 * state is Battle again once that has settled.
	 */
	override onLevelFailed(): void {
		this.defeats++;
		void this.delegate.restartLevel().then(() => {
			this.state = BATTLE_STATE.Battle;
		});
	}
	override fixUpdate(): void {
		if (this.state !== BATTLE_STATE.NextWave) return;
		this.state = BATTLE_STATE.Battle;
		this.wave++;
		this.delegate.createEnemys();
	}
}

/** A dungeon with the same rules. */
@component("TestDungeon")
export class TestDungeon extends TestMode {}

export interface TestBattle extends TestGame {
	world: BattleWorld;
	mode: TestMode;
}

export interface TestBattleOptions extends TestEngineOptions {
	/** By default two of the first enemies. */
	enemies?: readonly number[];
	hp?: Amount;
	damage?: Amount;
}

/** A fight with the game's real tables and fighters. It is built when this settles. */
export async function startTestBattle(options: TestBattleOptions = {}): Promise<TestBattle> {
	const game = await startTestGame(options);
	await useBuiltContent();
	await game.app.addComponent(MgrCfg).load();
	game.app.addComponent(MgrAds);
	const user = game.app.addComponent(MgrUser);
	user.load();
	HeroData.Instance.load();
	user.initLoadData();
	// The modes must be known before the battlefield joins the canvas, because BattleWorld asks
	// for the Normal one in its onLoad.
	battleModes.set(GAME_LEVEL_TYPE.Normal, TestMode);
	battleModes.set(GAME_LEVEL_TYPE.BossRush, TestDungeon);
	// All three are set at each start, so that nothing remains from an earlier test.
	TestMode.enemies = options.enemies ?? Object.keys(EnemyCfg.Instance.cfg).slice(0, 2).map(Number);
	TestMode.hp = options.hp ?? "100";
	TestMode.damage = options.damage ?? "1";
	await Promise.all([Factory.Instance.loadHpBar(), Factory.Instance.loadHpDamage(), Factory.Instance.loadHurtEffect()]);
	game.canvas.addChild(instantiate(new Prefab(prefab("Game", "battle", battleWorldNode()).root, "Game")));
	const world = BattleWorld.Instance;
	// The world builds its first field by itself once it is enabled, and that takes frames. Until
	// the hero stands there, the status is None or Load.
	while (world.battleStatus !== BATTLE_STATUS.Battle) await game.run(1 / 60);
	return { ...game, world, mode: world.getBattleCtrl(GAME_LEVEL_TYPE.Normal) as TestMode };
}

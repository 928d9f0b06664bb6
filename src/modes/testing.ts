/*
 * Builds a playable campaign for tests and waits for its field to change modes. The order of the
 * start matters: saved values, then managers and their data, then the hero, then the effects, and
 * the battle field last, because each step may rely on those before it. Tests advance time
 * themselves through run().
 */
import { BATTLE_STATUS, BattleWorld, Factory } from "../battle";
import { battleWorldNode } from "../battle/world/battleWorldNode";
import { type GAME_LEVEL_TYPE, LocalStorage, type MgrBase, MgrUi } from "../core";
import { useBuiltContent } from "../core/builtContent";
import { startTestGame, type TestGame } from "../core/testing";
import { type ComponentClass, instantiate, Prefab } from "../engine";
import { prefab } from "../engine/prefab";
import type { TestEngineOptions } from "../engine/testing";
import { MgrAds } from "../platform";
import { HeroData, introduce, MgrUser, neighbours } from "../player";
import { MgrCfg } from "../tables";
import { BattleNormal, MgrLevel } from ".";

export interface TestCampaign extends TestGame {
	world: BattleWorld;
	mode: BattleNormal;
}

export interface TestCampaignOptions extends TestEngineOptions {
	/** What is saved, by key. */
	save?: Readonly<Record<string, unknown>>;
}

/** The campaign with the game's own tables and fighters, and a hero without any cards. The field is built when this settles. */
export async function startTestCampaign({ save = {}, ...options }: TestCampaignOptions = {}): Promise<TestCampaign> {
	const game = await startTestGame(options);
	await useBuiltContent();
	// Written before the managers load, so that they find these values as if left by an earlier
	// session.
	for (const [key, value] of Object.entries(save)) LocalStorage.setItem(key, value);
	introduce(neighbours, {
		// A getter, because MgrLevel is added to the app only further down; its instance is looked
		// up at the time of use.
		get levels() {
			return MgrLevel.Instance;
		},
	});
	const kinds = [MgrUi, MgrCfg, MgrAds, MgrUser, MgrLevel] as readonly ComponentClass<MgrBase>[];
	const managers = kinds.map((kind) => game.app.addComponent(kind));
	// One after another in the order of the list, so a later manager can build on the data of an
	// earlier one. initLoadData() follows when all have loaded.
	for (const manager of managers) await manager.loadData();
	HeroData.Instance.load();
	for (const manager of managers) manager.initLoadData();
	await Promise.all([Factory.Instance.loadHpBar(), Factory.Instance.loadHpDamage(), Factory.Instance.loadHurtEffect()]);
	game.canvas.addChild(instantiate(new Prefab(prefab("Game", "battle", battleWorldNode()).root, "Game")));
	// Nothing moves between runs, so frames are stepped until the field reports that the battle is
	// on.
	while (BattleWorld.Instance.battleStatus !== BATTLE_STATUS.Battle) await game.run(1 / 60);
	return { ...game, world: BattleWorld.Instance, mode: BattleNormal.Instance };
}

/** Waits until the field has been rebuilt for a mode. */
export async function settle({ world, run }: TestCampaign, mode: GAME_LEVEL_TYPE): Promise<void> {
	// Up to 100 steps of 0.1, about ten seconds of game time.
	for (let i = 0; i < 100; i++) {
		await run(0.1);
		// Both conditions are needed: the status alone could still belong to the field that is
		// being left.
		if (world.currGameModeType === mode && world.battleStatus === BATTLE_STATUS.Battle) return;
	}
	throw new Error("The field is never ready");
}

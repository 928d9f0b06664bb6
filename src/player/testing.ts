import { ASSET_TYPE, ITEM_TYPE, LocalStorage, PROP_TYPE } from "../core";
import { startTestGame, type TestGame } from "../core/testing";
import { event, globalEvents } from "../engine";
import type { TestEngineOptions } from "../engine/testing";
import { type SomeTables, useTables } from "../tables/testing";
import { helps, MgrObtain, MgrUser, UnlockCtrl } from "./index";
import { introduce, type Neighbours, neighbours, neutralNeighbours } from "./neighbours";

export interface TestPlayerOptions extends TestEngineOptions {
	/** In place of the player's own few rows. */
	tables?: SomeTables;
	/** What is saved, by key. */
	save?: Readonly<Record<string, unknown>>;
	neighbours?: Partial<Neighbours>;
}

/** The stats at level 1, each level of them for 10 coins; the wallet's items; and the first hero. */
export const playerTables = {
	prop: {
		[PROP_TYPE.ATK]: { base: 10, levelMax: 0 },
		[PROP_TYPE.HP]: { base: 100, levelMax: 0 },
		[PROP_TYPE.HPRecovery]: { base: 2, levelMax: 0 },
		[PROP_TYPE.ASPD]: { base: 1.2, levelMax: 281 },
		[PROP_TYPE.CriticalHitChance]: { base: 1, levelMax: 701 },
		[PROP_TYPE.CriticalHitDamage]: { base: 150, levelMax: 0 },
		[PROP_TYPE.DoubleShot]: { base: 1, levelMax: 991 },
		[PROP_TYPE.TripleShot]: { base: 1, levelMax: 491 },
	},
	propLevel: Object.fromEntries(
		Array.from({ length: 100 }, (_, index) => [
			index + 1,
			{
				ATK: 10,
				HP: 10,
				"HP Recovery": 10,
				ASPD: 10,
				"Critical Hit Chance": 10,
				"Critical Hit Damage": 10,
				"Double Shot": 10,
				"Triple Shot": 10,
			},
		]),
	),
	assets: Object.fromEntries(
		Object.values(ASSET_TYPE)
			.filter((id) => typeof id === "number" && id < ASSET_TYPE.Equip)
			.map((id) => [id, { type: ITEM_TYPE.Asset }]),
	),
	hero: {
		41101: {
			id: 41101,
			maxLevel: 100,
			props: [],
			unlockPropLvs: [],
			propValues: [],
			skillId: 24101,
			skillUnlockLv: 10,
			atkBreak: 50,
			atk: 20,
			atkUP: 1,
			aspd: 1,
		},
	},
	heroLevelExp: Object.fromEntries(Array.from({ length: 200 }, (_, index) => [index + 1, 100])),
} satisfies SomeTables;

/** A fresh game with a player in it: the managers of this room are loaded and started. */
export async function startTestPlayer(options: TestPlayerOptions = {}): Promise<TestGame> {
	const game = await startTestGame(options);
	useTables({ ...playerTables, ...options.tables });
	introduce(neighbours, { ...neutralNeighbours(), ...options.neighbours });
	for (const [key, value] of Object.entries(options.save ?? {})) LocalStorage.setItem(key, value);
	const { app } = game;
	const managers = [app.addComponent(MgrUser), app.addComponent(UnlockCtrl), app.addComponent(MgrObtain)];
	for (const manager of managers) await manager.loadData();
	for (const manager of managers) manager.initLoadData();
	return game;
}

/** Notes these events from now on, each with its arguments. */
export function hear(...names: string[]): unknown[][] {
	const heard: unknown[][] = [];
	for (const name of names) {
		globalEvents.on(event<unknown[]>(name), (...args) =>
			heard.push([name, ...args.filter((arg) => arg !== undefined)]),
		);
	}
	return heard;
}

/** For `beforeEach`, where the features that offer helps aren't there. */
export function withoutHelps(): () => void {
	const all = { ...helps };
	const clear = () => {
		for (const help of Object.keys(helps)) delete helps[help];
	};
	clear();
	return () => {
		clear();
		Object.assign(helps, all);
	};
}

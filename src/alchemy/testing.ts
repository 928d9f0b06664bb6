/*
 * Starts a test game whose player may use the kitchen, on tables cut down to four heroes and four
 * shop goods. startTestKitchen comes first: it closes the challenge, starts the player and loads
 * his heroes. openKitchen then adds both managers to that same app and makes the alchemy manager
 * read the save, so whatever a test wants in the save must be there by then.
 */
import { vi } from "vitest";
import { ASSET_TYPE, ITEM_TYPE, MgrUi, UNLOCKSYS_ID } from "../core";
import type { TestGame } from "../core/testing";
import { MgrSevenChallenge } from "../events";
import { MgrHero } from "../heroes";
import { HeroData } from "../player";
import { playerTables, startTestPlayer, type TestPlayerOptions } from "../player/testing";
import type { SomeTables } from "../tables/testing";
import { MgrAlchemy } from "./MgrAlchemy";
import { MgrAlchemyShop } from "./MgrAlchemyShop";

const { Diamond, AllKey, BossRushKey } = ASSET_TYPE;
const GEAR = 11101;
const starter = 41101;

/** Heroes who can be made; the last may also be won elsewhere. */
export const gardener = 41501;
export const dancer = 41502;
export const challenger = 41201;

/** An hour after the day has begun. */
export const NOW = new Date(2024, 4, 1, 9).getTime();

/**
 * Rows differ from the starter's only in these three fields, so all share his skillId and one
 * skill row is enough for them.
 */
const hero = (id: number, unlockType: 0 | 1 | 5, grade: number) => ({
	...playerTables.hero[starter],
	id,
	unlockType,
	grade,
});
const good = (rankShopId: number, rankShopPos: number[]) => ({
	rankShopId,
	rankShopPos,
	rankShopNum: 2,
	rankShopCost: 40,
	rankShopWeight: 1,
});

export const kitchenTables = {
	hero: {
		[starter]: hero(starter, 0, 1),
		[challenger]: hero(challenger, 1, 1),
		[gardener]: hero(gardener, 5, 1),
		[dancer]: hero(dancer, 5, 2),
	},
	skill: { [playerTables.hero[starter].skillId]: { icon: "", name: "", desc: "", baseValue: 1 } },
	alchemyHero: { 1: 50, 2: 34 },
	assets: { ...playerTables.assets, [GEAR]: { type: ITEM_TYPE.Gear } },
	alchemyShop: {
		1: { id: 1, ...good(Diamond, [1, 2]) },
		2: { id: 2, ...good(AllKey, [1, 2]) },
		3: { id: 3, ...good(GEAR, [3]) },
		4: { id: 4, ...good(BossRushKey, [12]) },
	},
} satisfies SomeTables;

/** A player who may make heroes. */
export async function startTestKitchen({ save, ...options }: TestPlayerOptions = {}): Promise<TestGame> {
	// The challenge is a shared instance, so it is closed anew on every start, and a test that
	// opened it earlier has no effect here.
	letChallengeRun(false);
	// Options may replace now and tables, but not the neighbours. The save is joined by its top
	// keys only: a test that passes its own user-unlock-data has to unlock alchemy itself.
	const game = await startTestPlayer({
		now: NOW,
		tables: kitchenTables,
		...options,
		neighbours: { gear: { addGear: vi.fn(), isUnLockQuality: () => false } },
		save: { "user-unlock-data": { [UNLOCKSYS_ID.Alchemy]: 1 }, ...save },
	});
	HeroData.Instance.load();
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrHero);
	return game;
}

/** Reads the save, as the start does. */
export function openKitchen({ app }: TestGame): { alchemy: MgrAlchemy; shop: MgrAlchemyShop } {
	const alchemy = app.addComponent(MgrAlchemy);
	const shop = app.addComponent(MgrAlchemyShop);
	alchemy.initLoadData();
	return { alchemy, shop };
}

/** Heroes of the seven-day challenge are made only while it is closed. */
export function letChallengeRun(isOpen: boolean): void {
	MgrSevenChallenge.Instance = { isOpen: () => isOpen } as MgrSevenChallenge;
}

import { ASSET_TYPE, SHOP_TRIGGER_ID, UNLOCKSYS_ID } from "../../../src/core";
import type { QuestRow } from "../../../src/tables";
import type { Task } from "./task";

const { Diamond, SlimeExp: shard, Tailt: quirk, Fork, ToyCoin: token, MineCube: cube } = ASSET_TYPE;

/** Hidden until the player can do it. */
const since = (system: UNLOCKSYS_ID) => ({ trigger: `${SHOP_TRIGGER_ID.Sys}|${system}` });

/**
 * A bit of everything, each done in passing by whoever plays a little three times a day. Any five of them earn the big
 * reward, so everybody may leave out what they don't like.
 */
export const daily: readonly (readonly [...Task, more?: Partial<QuestRow>])[] = [
	["daily", 5, Diamond, 400],
	["pop", 200, Diamond, 80],
	["idle", 1, shard, 3, since(UNLOCKSYS_ID.Hangup)],
	["draw", 11, Diamond, 100, since(UNLOCKSYS_ID.Shop)],
	["pickaxes", 25, cube, 10, since(UNLOCKSYS_ID.Mine)],
	["piggy", 1, Diamond, 100, since(UNLOCKSYS_ID.GoldRush)],
	["grumbles", 1, quirk, 20, since(UNLOCKSYS_ID.Trait)],
	["hollow", 1, Fork, 20, since(UNLOCKSYS_ID.Relices)],
	["gearup", 2, token, 10, since(UNLOCKSYS_ID.Toy)],
	// For those who like videos.
	["rounds", 25, Diamond, 150, { ad: true }],
];

import { BULLET_TRACK, ENEMY_TYPE, GAME_SCENE_PATH, GAME_SPINE_PATH } from "../../core";
import {
	amount,
	choice,
	effect,
	factor,
	key,
	list,
	number,
	optional,
	pair,
	prefab,
	type RowOf,
	rowOf,
	rowOrNone,
	skeleton,
	sound,
	whole,
} from "../fields";

/** "enemy|count" */
const wave = list(pair(rowOf("enemy")));
const waves = {
	wave1: optional(wave),
	wave2: optional(wave),
	wave3: optional(wave),
	wave4: optional(wave),
	/** The boss. */
	wave5: optional(wave),
};

/** A level of the campaign. */
export const levelRow = {
	/** Grade of the campaign, and the level's number in it. */
	difficulty: whole(1, 16),
	level: whole(1),
	scene: prefab(GAME_SCENE_PATH),
	...waves,
	/** Coins per idle minute while this is the highest level. */
	obtain: amount,
	/** Chance in percent that an idle roll finds gear, and "gear|weight" for what it may find. */
	obtainGearRate: number(0, 100),
	obtainWidget: optional(list(pair(rowOf("gear")))),
	/** Factors of the enemies' damage, health and coins. */
	multiAttack: amount,
	multiHP: amount,
	multiGold: amount,
	/** Common enemies have so many times less than the boss. */
	multiBossHP: factor,
	multiBossAttack: factor,
};
export type LevelRow = RowOf<typeof levelRow>;
export interface WaveEnemies {
	readonly id: number;
	readonly cnt: number;
}
type Consumed = "wave1" | "wave2" | "wave3" | "wave4" | "wave5" | "obtainWidget";
export type LevelInfo = Omit<LevelRow, Consumed> & {
	/** Always five; the last one is the boss. */
	readonly Waves: readonly (readonly WaveEnemies[])[];
	/** Gear of the idle rolls, and side by side its weights. */
	readonly items: readonly number[];
	readonly widgets: readonly number[];
};

export const enemyRow = {
	viewUrl: prefab(),
	type: choice(ENEMY_TYPE),
	/** Scale of its picture. */
	multi: number(0.1),
	/** 0 for enemies that strike. */
	bulletId: rowOrNone("bullet"),
	speed: number(),
	/** Attacks per second. */
	fre: number(),
	range: number(),
	/** Before the factors of the level. */
	damage: factor,
	hp: factor,
	gold: factor,
	/** Clip of its strike; empty for the usual one. */
	hurtEffect: optional(effect),
	/** The rig that announces the boss; "monster1" when left out. */
	uiAnim: optional(skeleton(`${GAME_SPINE_PATH}/monster`)),
};
export type EnemyRow = RowOf<typeof enemyRow>;

export const bulletRow = {
	viewUrl: prefab(),
	speed: number(1),
	track: choice(BULLET_TRACK),
	/** Reach of the burst, 0 to hit the target alone. */
	range: number(),
	/** Clip of each hit. */
	bomb: effect,
	/** Scale of its picture. */
	multi: number(0.1),
	fireSound: optional(sound),
	hurtSound: optional(sound),
};
export type BulletRow = RowOf<typeof bulletRow>;

/** The fighter that a summoning skill calls; its key is the skill's id. */
export const helperRow = {
	viewUrl: prefab(),
	bulletId: rowOrNone("bullet"),
	speed: number(),
	/** Shots spread over `duration` seconds. */
	fireCount: whole(),
	duration: number(),
	range: number(),
};
export type HelperRow = RowOf<typeof helperRow>;

/** A wave of the boss rush. */
export const bossRushRow = { enemy: rowOf("enemy"), multiAttack: factor, multiHP: factor };
export type BossRushRow = RowOf<typeof bossRushRow>;

/** A difficulty of the gold rush; its factors serve the boss rush too. */
export const goldRushRow = {
	enemy: rowOf("enemy"),
	/** Coins. */
	reward: amount,
	multiAttack: amount,
	multiHP: amount,
};
export type GoldRushRow = RowOf<typeof goldRushRow>;
export type GoldRushInfo = GoldRushRow & { readonly id: string };

/** A difficulty of the cave rush; the waves are those of the first row. */
export const caveRushRow = {
	...waves,
	caveId: rowOf("enemy"),
	/** Forks. */
	reward: amount,
	multiAttack: amount,
	multiHP: amount,
	caveHP: amount,
};
export type CaveRushRow = RowOf<typeof caveRushRow>;
export type CaveRushInfo = CaveRushRow & { readonly id: string };

/** Random cards, side by side: a quality, and how many cards of it. */
export interface CardRewards {
	readonly qualities: readonly number[];
	readonly nums: readonly number[];
}

/** A level of the dwarven king. */
export const dwarvenKingRow = {
	id: key,
	/** Damage that takes the fight to this level. */
	hp: amount,
	atkMulit: amount,
	/** "quality|cards" */
	reward: list(pair(whole(1, 7))),
	/** Trait points. */
	tailt: whole(),
};
export type DwarvenKingRow = RowOf<typeof dwarvenKingRow>;
export type DwarvenKingInfo = Omit<DwarvenKingRow, "reward"> & CardRewards;

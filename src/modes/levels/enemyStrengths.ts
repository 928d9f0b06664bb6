/*
 * Works out how strong an enemy is in each mode by multiplying its base values from EnemyCfg with
 * the factors of a level, wave or difficulty; the ranking's boss alone takes his base values from
 * RankBossCfg. The functions keep no state and read the tables at each call. MgrLevel passes them
 * the level or the player's current difficulty.
 */
import { type Amount, ENEMY_TYPE, NumberPlus } from "../../core";
import {
	BossRushCfg,
	CaveRushCfg,
	DwarvenKingCfg,
	EnemyCfg,
	type EnemyRow,
	GoldRushCfg,
	LevelCfg,
	RankBossCfg,
} from "../../tables";

export interface Strength {
	readonly damage: Amount;
	readonly hp: Amount;
}

/** Nobody brings the king down: he is there to be hit. */
const KINGS_HEALTH = NumberPlus.decode("85.3J");
/** So many times the ranking's boss rises again. */
const RANK_BOSS_STAGES = 10;

/**
 * Taken off NumberPlus and called on their own, so these two must not depend on `this`.
 */
const { mul, div } = NumberPlus;

function enemyOf(id: number): EnemyRow {
	// An id without a row isn't caught here; it would fail where the callers take the row apart.
	return EnemyCfg.Instance.get(id)!;
}

/** Levels are made for their boss; ordinary enemies get a share of it. */
export function campaignEnemy(id: number, level: number): Strength & { readonly gold: Amount } {
	const { damage, hp, gold, type } = enemyOf(id);
	const { multiAttack, multiHP, multiGold, multiBossAttack, multiBossHP } = LevelCfg.Instance.get(level)!;
	const boss = { damage: mul(damage, multiAttack), hp: mul(hp, multiHP), gold: mul(gold, multiGold) };
	// Every type but Normal keeps the full strength. Gold is never divided, so a normal enemy pays
	// its own gold times `multiGold`.
	if (type !== ENEMY_TYPE.Normal) return boss;
	return { ...boss, damage: div(boss.damage, multiBossAttack), hp: div(boss.hp, multiBossHP) };
}

export function bossRushEnemy(id: number, wave: number, difficulty: number): Strength {
	const { damage, hp } = enemyOf(id);
	const ofWave = BossRushCfg.Instance.get(wave)!;
	// The difficulty's factors come from the gold rush table, so a change there makes both
	// dungeons harder or easier. They multiply with those of the wave.
	const ofDifficulty = GoldRushCfg.Instance.get(difficulty)!;
	return {
		damage: mul(damage, mul(ofWave.multiAttack, ofDifficulty.multiAttack)),
		hp: mul(hp, mul(ofWave.multiHP, ofDifficulty.multiHP)),
	};
}

export function goldRushEnemy(id: number, difficulty: number): Strength {
	const { damage, hp } = enemyOf(id);
	const { multiAttack, multiHP } = GoldRushCfg.Instance.get(difficulty)!;
	return { damage: mul(damage, multiAttack), hp: mul(hp, multiHP) };
}

export function caveRushEnemy(id: number, difficulty: number): Strength {
	const { damage, hp, type } = enemyOf(id);
	const { multiAttack, multiHP, caveHP } = CaveRushCfg.Instance.get(difficulty)!;
	// Houses deal no damage and have a health factor of their own, apart from that of the other
	// enemies.
	if (type === ENEMY_TYPE.House) return { damage: "0", hp: mul(hp, caveHP) };
	return { damage: mul(damage, multiAttack), hp: mul(hp, multiHP) };
}

export function dwarvenKing(id: number, level: number): Strength {
	const { damage, hp } = enemyOf(id);
	// The level changes the damage alone; health is the same at each level.
	return { damage: mul(damage, DwarvenKingCfg.Instance.get(level)!.atkMulit), hp: mul(hp, KINGS_HEALTH) };
}

/** The ranking's boss at a stage from 0, and the health of all its stages. */
export function rankBoss(bossLevel: number, stage: number): Strength & { readonly totalHp: Amount } {
	const { Instance: levels } = RankBossCfg;
	// Levels beyond the table use its last row, so the boss stops growing there.
	const { atk, atkUp, hp, hpUp } = levels.get(Math.min(bossLevel, levels.getMaxLevel()))!;
	// Each stage multiplies by the step once more, and stage 0 is the base itself. A base of 1000
	// with a step of 2 makes 8000 at stage 3.
	const risen = (base: Amount, step: Amount, stages: number) => mul(NumberPlus.decode(base), Number(step) ** stages);
	// Covers all stages, whichever `stage` was asked for. The number of stages has to agree with
	// `maxStage` in BattleRankActivity.
	const hpOfStages = Array.from({ length: RANK_BOSS_STAGES }, (_, each) => risen(hp, hpUp, each));
	return {
		damage: risen(atk, atkUp, stage),
		hp: risen(hp, hpUp, stage),
		totalHp: hpOfStages.reduce((total, health) => NumberPlus.add(total, health)),
	};
}

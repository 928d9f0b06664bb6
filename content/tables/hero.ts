import { HeroSource, PROP_TYPE } from "../../src/core";
import type { HeroRow, Tables } from "../../src/tables";
import { type HeroEntry, heroes, nameId, shotOf } from "../world";
import { planFor, rounded } from "./curves/curve";

const {
	ATK,
	HP,
	HPRecovery,
	ASPD,
	CriticalHitChance,
	CriticalHitDamage,
	CoinAdd,
	SkillHurtAdd,
	PartnerAspd,
	PartnerAtk,
	BossDamageAmount,
	SkillCd,
	HeroExpAdd,
	NormalAtk,
	BossBattleTime,
	PickaxSpeed,
	PickaxMax,
	CubeAdd,
	ResearchSpeedAdd,
} = PROP_TYPE;

/** A gift on the way up: from this hero level on, so much of this attribute, whoever leads. */
type Gift = readonly [level: number, prop: PROP_TYPE, value: number];

interface Character {
	readonly speed: number;
	readonly range: number;
	/** Attacks per second in the squad. */
	readonly aspd: number;
	/**
	 * Every hero has one idea, and the gifts follow it. All owned heroes give theirs, so even a weak hero is worth
	 * raising for the one gift that nobody else has.
	 */
	readonly gifts: readonly Gift[];
	/** Diamonds, or the season's pass. */
	readonly unlockCost?: number;
}

const characters: Readonly<Record<string, Character>> = {
	// The boy who never goes out: a little of everything, and the first coins.
	wick: {
		speed: 230,
		range: 230,
		aspd: 1,
		gifts: [
			[5, ATK, 3],
			[10, HP, 5],
			[20, CoinAdd, 10],
			[30, HPRecovery, 10],
			[45, ATK, 4],
			[60, CriticalHitDamage, 20],
			[80, HP, 10],
			[100, ATK, 8],
		],
	},
	// Gardener: everything grows back.
	nettle: {
		speed: 220,
		range: 260,
		aspd: 0.9,
		gifts: [
			[5, HP, 4],
			[10, HPRecovery, 8],
			[20, CubeAdd, 5],
			[30, HP, 6],
			[45, ATK, 4],
			[60, HPRecovery, 12],
			[80, PickaxMax, 5],
			[100, HP, 12],
		],
	},
	// Drummer: the others march faster.
	tam: {
		speed: 225,
		range: 240,
		aspd: 1.2,
		gifts: [
			[5, PartnerAtk, 4],
			[10, HP, 4],
			[20, PartnerAspd, 5],
			[30, ATK, 3],
			[45, PartnerAtk, 8],
			[60, HP, 8],
			[80, PartnerAspd, 8],
			[100, ATK, 7],
		],
	},
	// Scout: sees the weak spot.
	thistle: {
		speed: 250,
		range: 300,
		aspd: 1.2,
		gifts: [
			[5, CriticalHitChance, 1],
			[10, ATK, 3],
			[20, CriticalHitDamage, 15],
			[30, HP, 5],
			[45, CriticalHitChance, 1.5],
			[60, ATK, 5],
			[80, CriticalHitDamage, 30],
			[100, CriticalHitChance, 2.5],
		],
	},
	// Cooper: whatever is large falls hardest.
	cooper: {
		speed: 210,
		range: 220,
		aspd: 0.7,
		unlockCost: 2000,
		gifts: [
			[5, HP, 5],
			[10, BossDamageAmount, 4],
			[20, ATK, 3],
			[30, BossBattleTime, 1],
			[45, HP, 8],
			[60, BossDamageAmount, 8],
			[80, ATK, 6],
			[100, BossDamageAmount, 12],
		],
	},
	// Fencer: one touch, and another.
	swan: {
		speed: 245,
		range: 230,
		aspd: 1.4,
		unlockCost: 1,
		gifts: [
			[5, NormalAtk, 4],
			[10, ASPD, 2],
			[20, ATK, 4],
			[30, CriticalHitChance, 1],
			[45, NormalAtk, 8],
			[60, ASPD, 3],
			[80, HP, 8],
			[100, NormalAtk, 14],
		],
	},
	// Bell ringer: skills answer sooner.
	belle: {
		speed: 225,
		range: 280,
		aspd: 0.9,
		gifts: [
			[5, SkillHurtAdd, 4],
			[10, HP, 5],
			[20, SkillCd, 2],
			[30, ATK, 4],
			[45, SkillHurtAdd, 8],
			[60, HP, 8],
			[80, SkillCd, 3],
			[100, SkillHurtAdd, 14],
		],
	},
	// Apothecary: studies everything, himself included.
	pestle: {
		speed: 220,
		range: 290,
		aspd: 0.9,
		unlockCost: 5000,
		gifts: [
			[5, HeroExpAdd, 4],
			[10, HPRecovery, 10],
			[20, ResearchSpeedAdd, 5],
			[30, ATK, 4],
			[45, HeroExpAdd, 6],
			[60, HP, 10],
			[80, ResearchSpeedAdd, 10],
			[100, HeroExpAdd, 10],
		],
	},
	// Star gazer: patience, then a rain of stars.
	stella: {
		speed: 220,
		range: 340,
		aspd: 1,
		unlockCost: 12000,
		gifts: [
			[5, SkillHurtAdd, 5],
			[10, ATK, 4],
			[20, CriticalHitDamage, 25],
			[30, SkillCd, 2],
			[45, SkillHurtAdd, 10],
			[60, ATK, 6],
			[80, CriticalHitDamage, 40],
			[100, SkillHurtAdd, 18],
		],
	},
	// Miner: digs while the others talk.
	flint: {
		speed: 215,
		range: 230,
		aspd: 0.9,
		gifts: [
			[5, PickaxSpeed, 5],
			[10, ATK, 4],
			[20, PickaxMax, 5],
			[30, HP, 8],
			[45, CubeAdd, 10],
			[60, ATK, 6],
			[80, PickaxSpeed, 10],
			[100, ATK, 10],
		],
	},
	// Lamplighter: where there is light, there is trade.
	puddle: {
		speed: 235,
		range: 290,
		aspd: 1,
		unlockCost: 2,
		gifts: [
			[5, CoinAdd, 6],
			[10, HP, 6],
			[20, ATK, 5],
			[30, CoinAdd, 10],
			[45, HPRecovery, 15],
			[60, ATK, 7],
			[80, CoinAdd, 15],
			[100, CoinAdd, 25],
		],
	},
	// Knight: stands in front of everybody.
	lantern: {
		speed: 215,
		range: 220,
		aspd: 0.8,
		unlockCost: 30000,
		gifts: [
			[5, HP, 8],
			[10, ATK, 5],
			[20, HPRecovery, 15],
			[30, BossBattleTime, 1],
			[45, HP, 15],
			[60, ATK, 8],
			[80, BossDamageAmount, 12],
			[100, HP, 30],
		],
	},
	// Ghost light: quick, cold, gone.
	wisp: {
		speed: 240,
		range: 310,
		aspd: 1.3,
		gifts: [
			[5, ASPD, 2],
			[10, SkillHurtAdd, 8],
			[20, ATK, 6],
			[30, CriticalHitChance, 1.5],
			[45, ASPD, 4],
			[60, SkillHurtAdd, 15],
			[80, ATK, 9],
			[100, SkillCd, 4],
		],
	},
	// Queen: commands, and is obeyed.
	ember: {
		speed: 225,
		range: 300,
		aspd: 1,
		unlockCost: 3,
		gifts: [
			[5, ATK, 6],
			[10, PartnerAtk, 12],
			[20, CriticalHitDamage, 40],
			[30, HP, 12],
			[45, ATK, 8],
			[60, PartnerAspd, 8],
			[80, PartnerAtk, 25],
			[100, ATK, 15],
		],
	},
	// Dancer: never where the blow lands.
	luna: {
		speed: 250,
		range: 280,
		aspd: 1.4,
		gifts: [
			[5, NormalAtk, 10],
			[10, ASPD, 3],
			[20, ATK, 7],
			[30, CriticalHitChance, 2],
			[45, NormalAtk, 18],
			[60, HP, 15],
			[80, ASPD, 5],
			[100, NormalAtk, 30],
		],
	},
	// The sun comes up, and that is that.
	dawn: {
		speed: 240,
		range: 320,
		aspd: 1.2,
		unlockCost: 100000,
		gifts: [
			[5, ATK, 8],
			[10, HP, 12],
			[20, BossDamageAmount, 15],
			[30, ATK, 10],
			[45, CriticalHitDamage, 60],
			[60, SkillHurtAdd, 25],
			[80, HP, 25],
			[100, ATK, 20],
		],
	},
};

const sources = {
	start: HeroSource.Start,
	challenge: HeroSource.SevenDays,
	diamonds: HeroSource.Diamonds,
	pass: HeroSource.Pass,
	alchemy: HeroSource.Alchemy,
} as const;

function row(hero: HeroEntry): HeroRow {
	const { speed, range, aspd, gifts, unlockCost = 0 } = planFor(characters, hero);
	return {
		id: hero.id,
		name: nameId("hero", hero),
		icon: nameId("hero", hero),
		uiAnim: String(hero.id),
		viewUrl: `Hero/Prefabs/${hero.id}`,
		bulletId: shotOf(hero),
		speed,
		range,
		grade: hero.grade,
		maxLevel: 100,
		skillId: hero.skill,
		// The first hero shows what a skill is at once; the others earn theirs with a handful of shards.
		skillUnlockLv: hero.from === "start" ? 1 : 10,
		props: gifts.map(([, prop]) => prop),
		unlockPropLvs: gifts.map(([level]) => level),
		propValues: gifts.map(([, , value]) => value),
		unlockType: sources[hero.from],
		unlockCost,
		atkBreak: 6 + 2 * hero.grade,
		heroType: hero.home,
		// In the squad a hero strikes with a share of the leader's attack, at level 100 about twice that of level 1.
		atk: 30 + 5 * hero.grade,
		atkUP: rounded(0.3 + 0.05 * hero.grade),
		aspd,
	};
}

export default Object.fromEntries(heroes.map((hero) => [hero.id, row(hero)])) satisfies Tables["hero"];

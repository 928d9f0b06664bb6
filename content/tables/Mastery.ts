import { PROP_TYPE } from "../../src/core";
import type { Tables } from "../../src/tables";
import { byId } from "./curves/curve";
import { grow, type Layer } from "./curves/mastery";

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
	HPRecoveryRate,
} = PROP_TYPE;

/*
 * The candle, from the wick's foot to the flame. A hero brings a point a level, 99 in all, so the first hero pays for the
 * lower third and all sixteen for the whole candle.
 *
 * Through the middle runs the wick: attack, and nothing but the wick opens the next knot. What hangs to its sides is a
 * matter of taste: whoever climbs fast takes the knots' big gifts early, whoever dresses the sides gets more for each
 * point. Everything above the last knot can be taken back for a few diamonds, so trying costs nothing.
 */
const candle: readonly Layer[] = [
	{ "first spark": { prop: ATK, add: 2, levels: 5, cost: 1 } },

	// Kindling: what everybody needs.
	{
		"warm hands": { prop: HP, add: 2, levels: 5, cost: 1 },
		"steady flame": { prop: ATK, add: 2, levels: 5, cost: 1 },
		"loose change": { prop: CoinAdd, add: 2, levels: 5, cost: 1 },
	},
	{
		"hot soup": { prop: HPRecovery, add: 5, levels: 3, cost: 2, after: ["warm hands"] },
		"quick study": { prop: HeroExpAdd, add: 4, levels: 3, cost: 2, after: ["loose change"] },
	},
	{ "first knot": { prop: ATK, add: 12, levels: 1, cost: 6, after: ["steady flame"], isKnot: true } },

	// Sparks: one good hit, or many.
	{
		"sharp eye": { prop: CriticalHitDamage, add: 6, levels: 5, cost: 2 },
		"brighter flame": { prop: ATK, add: 3, levels: 5, cost: 2 },
	},
	{
		"lucky strike": { prop: CriticalHitChance, add: 1, levels: 3, cost: 4, after: ["sharp eye"] },
		"follow through": { prop: NormalAtk, add: 4, levels: 5, cost: 2, after: ["sharp eye"] },
		"longer wick": { prop: ATK, add: 4, levels: 3, cost: 3, after: ["brighter flame"] },
		"light feet": { prop: ASPD, add: 1.5, levels: 4, cost: 3, after: ["brighter flame"] },
	},
	{ "second knot": { prop: ATK, add: 20, levels: 1, cost: 12, after: ["longer wick"], isKnot: true } },

	// Friends: the company you keep.
	{
		"shared supper": { prop: PartnerAtk, add: 5, levels: 5, cost: 3 },
		"tall flame": { prop: ATK, add: 4, levels: 5, cost: 3 },
		"thick wax": { prop: HP, add: 4, levels: 5, cost: 3 },
	},
	{
		"marching song": { prop: PartnerAspd, add: 4, levels: 4, cost: 4, after: ["shared supper"] },
		"taller flame": { prop: ATK, add: 5, levels: 4, cost: 4, after: ["tall flame"] },
		"slow burn": { prop: HPRecoveryRate, add: 0.2, levels: 5, cost: 4, after: ["thick wax"] },
	},
	{ "third knot": { prop: BossBattleTime, add: 3, levels: 1, cost: 25, after: ["taller flame"], isKnot: true } },

	// Tricks: skills, and who they are for.
	{
		"loud bang": { prop: SkillHurtAdd, add: 5, levels: 5, cost: 4 },
		"white flame": { prop: ATK, add: 5, levels: 6, cost: 5 },
		"big game": { prop: BossDamageAmount, add: 4, levels: 5, cost: 4 },
		"good shovel": { prop: PickaxSpeed, add: 5, levels: 5, cost: 3 },
	},
	{
		"second breath": { prop: SkillCd, add: 2, levels: 4, cost: 8, after: ["loud bang"] },
		"whiter flame": { prop: ATK, add: 6, levels: 5, cost: 6, after: ["white flame"] },
	},
	{ "fourth knot": { prop: ATK, add: 35, levels: 1, cost: 40, after: ["whiter flame"], isKnot: true } },

	// Glory: more of what has served you well.
	{
		"cruel edge": { prop: CriticalHitDamage, add: 12, levels: 5, cost: 6 },
		"blue flame": { prop: ATK, add: 7, levels: 5, cost: 8 },
		"golden drip": { prop: CoinAdd, add: 6, levels: 5, cost: 5 },
	},
	{
		"true aim": { prop: CriticalHitChance, add: 1, levels: 5, cost: 9, after: ["cruel edge"] },
		"quick hand": { prop: NormalAtk, add: 8, levels: 5, cost: 7, after: ["blue flame"] },
		"bluest flame": { prop: ATK, add: 8, levels: 5, cost: 10, after: ["blue flame"] },
		"wax armour": { prop: HP, add: 10, levels: 5, cost: 6, after: ["golden drip"] },
	},
	{ "fifth knot": { prop: ATK, add: 50, levels: 1, cost: 60, after: ["bluest flame"], isKnot: true } },

	// The flame itself.
	{
		thunderous: { prop: SkillHurtAdd, add: 10, levels: 5, cost: 12 },
		everlasting: { prop: ATK, add: 10, levels: 6, cost: 15 },
		unforgiving: { prop: BossDamageAmount, add: 8, levels: 5, cost: 12 },
	},
	{
		"dawn in a candle": {
			prop: ATK,
			add: 80,
			levels: 4,
			cost: 150,
			after: ["thunderous", "everlasting", "unforgiving"],
		},
	},
];

export default byId(grow(candle)) satisfies Tables["Mastery"];

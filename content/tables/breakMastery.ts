import { PROP_TYPE } from "../../src/core";
import type { BreakMasteryRow, Tables } from "../../src/tables";
import { byId } from "./curves/curve";
import { grow, type Layer } from "./curves/mastery";

const {
	ATK,
	HP,
	CriticalHitDamage,
	CoinAdd,
	SkillHurtAdd,
	PartnerAtk,
	PartnerAspd,
	BossDamageAmount,
	SkillCd,
	NormalAtk,
	BossBattleTime,
	CubeAdd,
	ResearchSpeedAdd,
	DoubleShot,
	HPRecoveryRate,
} = PROP_TYPE;

/*
 * The lantern: what a hero learns who has been through the fire once. Each level beyond the break brings a point, 20 for
 * every break, so points are few and every node counts. Three panes, three ways to fight; the frame between them holds
 * attack for all.
 */
const lantern: readonly Layer[] = [
	// The first point pays for it: its lesson begins with the first level beyond a break.
	{ "glowing ash": { prop: ATK, add: 5, levels: 3, cost: 1 } },

	// The handle.
	{
		"iron will": { prop: HP, add: 5, levels: 4, cost: 2 },
		"second flame": { prop: ATK, add: 5, levels: 4, cost: 3 },
	},
	{
		"scar tissue": { prop: HPRecoveryRate, add: 0.3, levels: 3, cost: 3, after: ["iron will"] },
		salvage: { prop: CubeAdd, add: 6, levels: 4, cost: 2, after: ["iron will"] },
		"grim grin": { prop: CriticalHitDamage, add: 15, levels: 4, cost: 3, after: ["second flame"] },
	},
	{ "the frame": { prop: ATK, add: 25, levels: 1, cost: 12, after: ["second flame"], isKnot: true } },

	// The panes: red for blades, blue for spells, green for friends.
	{
		"red glass": { prop: NormalAtk, add: 8, levels: 4, cost: 4 },
		"blue glass": { prop: SkillHurtAdd, add: 8, levels: 4, cost: 4 },
		"green glass": { prop: PartnerAtk, add: 10, levels: 4, cost: 4 },
	},
	{
		"red light": { prop: DoubleShot, add: 8, levels: 4, cost: 5, after: ["red glass"] },
		"blue light": { prop: SkillCd, add: 3, levels: 3, cost: 6, after: ["blue glass"] },
		"green light": { prop: PartnerAspd, add: 8, levels: 3, cost: 5, after: ["green glass"] },
	},
	// Any one pane lit would do for a lantern; the hinge only asks for the glass.
	{
		"the hinge": {
			prop: BossBattleTime,
			add: 4,
			levels: 1,
			cost: 20,
			after: ["red glass", "blue glass", "green glass"],
			isKnot: true,
		},
	},

	// The crown.
	{
		"old grudge": { prop: BossDamageAmount, add: 10, levels: 4, cost: 7 },
		"tempered flame": { prop: ATK, add: 10, levels: 4, cost: 8 },
	},
	{
		"deep pockets": { prop: CoinAdd, add: 12, levels: 4, cost: 6, after: ["old grudge"] },
		"cold blood": { prop: CriticalHitDamage, add: 30, levels: 4, cost: 8, after: ["old grudge"] },
		"night reading": { prop: ResearchSpeedAdd, add: 10, levels: 4, cost: 5, after: ["tempered flame"] },
		"broad back": { prop: HP, add: 15, levels: 4, cost: 7, after: ["tempered flame"] },
	},
	{ "the ring": { prop: ATK, add: 40, levels: 1, cost: 40, after: ["tempered flame"], isKnot: true } },
	{
		"no more fear": { prop: HP, add: 30, levels: 3, cost: 15 },
		"no more dark": { prop: ATK, add: 15, levels: 4, cost: 20 },
	},
	{ "lantern for all": { prop: ATK, add: 100, levels: 1, cost: 100, after: ["no more fear", "no more dark"] } },
];

export default byId(
	// Every level adds the same, the first one too.
	grow(lantern).map((row): BreakMasteryRow => ({ ...row, propFirst: row.propAdd[0] })),
) satisfies Tables["breakMastery"];

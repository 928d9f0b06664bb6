import { PROP_TYPE } from "../../src/core";
import type { MineResearchRow, Tables } from "../../src/tables";
import { nameId, researches } from "../world";
import { rounded } from "./curves/curve";

const {
	ATK,
	HP,
	HPRecovery,
	CriticalHitDamage,
	CoinAdd,
	SkillHurtAdd,
	PartnerAspd,
	PartnerAtk,
	BossDamageAmount,
	HeroExpAdd,
	PickaxSpeed,
	PickaxMax,
	CubeAdd,
	ResearchSpeedAdd,
} = PROP_TYPE;

/** What it is for, the bonus of its fifth level, and what must be complete before. */
type Study = readonly [name: string, prop: PROP_TYPE, top: number, before: string];

/**
 * From the first lamp down to the ember, layer by layer. The left side keeps the mine going, the right side the fighters,
 * and every layer has a study for either, so a player always chooses between more cubes tomorrow and more punch today.
 */
const layers: readonly (readonly Study[])[] = [
	[["hatlamp", ATK, 12, ""]],
	[
		["whetstone", PickaxSpeed, 25, "hatlamp"],
		["canary", HP, 20, "hatlamp"],
	],
	[
		["rack", PickaxMax, 25, "whetstone"],
		["sieve", CubeAdd, 30, "whetstone"],
		["soup", HPRecovery, 60, "canary"],
	],
	[
		["abacus", ResearchSpeedAdd, 30, "rack sieve"],
		["pockets", CoinAdd, 30, "soup"],
	],
	[
		["burningglass", CriticalHitDamage, 40, "abacus"],
		["school", HeroExpAdd, 25, "abacus pockets"],
		["whistle", PartnerAtk, 30, "pockets"],
	],
	[
		["forge", ATK, 25, "burningglass school"],
		["beams", HP, 30, "whistle"],
	],
	[
		["cart", PickaxSpeed, 35, "forge"],
		["alembic", SkillHurtAdd, 30, "forge beams"],
		["boltgun", BossDamageAmount, 30, "beams"],
	],
	[
		["lodestone", CubeAdd, 50, "cart"],
		["library", ResearchSpeedAdd, 50, "alembic boltgun"],
	],
	[["worksong", PartnerAspd, 25, "lodestone library"]],
	[["heart", ATK, 50, "worksong"]],
];

/** Shares of the fifth level's bonus: its step is the largest of the first five. */
const steps = [0.16, 0.32, 0.48, 0.68, 1, 1.5, 2.1, 3, 4];
/** Cubes for the levels in the first layer. */
const prices = [3, 5, 8, 12, 20, 40, 75, 140, 260];
/** So many times that in each layer. From the sixth on studies take days, so they use up what is dug meanwhile. */
const priceFactors = [1, 1.9, 3.6, 6.9, 13, 31, 73, 170, 330, 630];
/** The last study takes half a year, and the cubes that nothing else needs by then. */
const levelsIn = (layer: number) => (layer === layers.length - 1 ? 9 : 5);
/** Minutes of the first level, by layer. Every further level takes twice as long as the one before it. */
const minutes = [1, 3, 10, 25, 50, 90, 170, 300, 480, 720];

const idOf = (name: string) => researches.find(({ key }) => key === name)!.id;

function row([name, propType, top, before]: Study, layer: number): MineResearchRow {
	const id = idOf(name);
	const textId = nameId("research", { key: name });
	return {
		id,
		name: textId,
		icon: textId,
		propType,
		value: steps.slice(0, levelsIn(layer)).map((share) => Math.round(top * share)),
		expend: prices.slice(0, levelsIn(layer)).map((price) => rounded(Math.round(price * priceFactors[layer]), 2)),
		researchTime: minutes[layer],
		minFastComplete: 10,
		minuteFastComplete: 1,
		pre: before.split(" ").filter(Boolean).map(idOf),
	};
}

export default Object.fromEntries(
	layers.flatMap((studies, layer) => studies.map((study) => row(study, layer))).map((study) => [study.id, study]),
) satisfies Tables["mineResearch"];

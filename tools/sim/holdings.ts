/*
 * Sets what a simulated player has reached beside what the economy's model plans for the same day.
 * Each entry of holdings reads the running managers at the moment it is called, and its name picks
 * the planning function of the same name. So the game must be started and its managers loaded
 * before the table is printed.
 */
import { MgrGear, MgrPartner, MgrSkill } from "../../src/cards";
import { GAME_LEVEL_TYPE, GameConst, PROP_TYPE } from "../../src/core";
import { MgrToy } from "../../src/heroes";
import { MgrMine, MgrMineResearch } from "../../src/mine";
import { MgrLevel } from "../../src/modes";
import { HeroData, RelicData, TraitData, TreasureData } from "../../src/player";
import { MgrRing } from "../../src/relics";
import { HeroExpCfg } from "../../src/tables";
import * as plan from "../economy/plan";

const { ATK } = PROP_TYPE;
const percentOf = (...bonuses: readonly { readonly value: string | number }[]) =>
	bonuses.reduce((sum, { value }) => sum + Number(value), 0);

/** What the player has of everything that the economy's model takes from its written schedule, by the names there. */
const holdings = {
	cardsDrawn: () => {
		const cards = [MgrGear.Instance, MgrPartner.Instance, MgrSkill.Instance].map((kind) => kind.getAllData());
		// The mean for the three kinds: totals of 300, 150 and 150 give 200.
		return cards.flatMap((owned) => Object.values(owned)).reduce((sum, { total }) => sum + total, 0) / 3;
	},
	shards: () => {
		const heroes = [...HeroData.Instance.getAllDatas().values()];
		// Experience used up by earlier levels counts too: a hero at level 3 with 50 towards the
		// next adds the needs of levels 1 and 2, plus 50.
		const experience = heroes.reduce((sum, { level, exp }) => sum + experienceUpTo(level) + exp, 0);
		return experience / GameConst.INITIAL_EXP;
	},
	traitPercent: () => percentOf(TraitData.Instance.getPropObj(ATK), TraitData.Instance.getComboPropObj(ATK)),
	toyLevel: () => MgrToy.Instance.getToyData(MgrToy.Instance.getEquipToyId())?.toyLevel ?? 0,
	relicPercent: () => percentOf(RelicData.Instance.getPropObj(ATK)),
	treasurePercent: () => percentOf(TreasureData.Instance.getPropObj(ATK)),
	ringPercent: () => {
		const ring = MgrRing.Instance.getEquipRingId();
		// A negative id stands for no ring worn.
		return ring < 0 ? 0 : MgrRing.Instance.getAtkUp(ring);
	},
	mineDepth: () => MgrMine.Instance.digDeep,
	tilesDug: () => MgrMine.Instance.digTotalCnt,
	researches: () => MgrMineResearch.Instance.researchTotalCnt,
	relicsFound: () => RelicData.Instance.getRelicCount(),
	hollowDifficulty: () => MgrLevel.Instance.getMaxDifficulty(GAME_LEVEL_TYPE.CaveRush),
	paradeDifficulty: () => MgrLevel.Instance.getMaxDifficulty(GAME_LEVEL_TYPE.LegionRush),
} satisfies Partial<Record<keyof typeof plan, () => number>>;

/** Prints what the schedule of the economy's model has for a day, and beside it what the player has come to. */
export function compareWithSchedule(day: number): void {
	console.log("\nWhat tools/economy/plan.ts counts on by now, and what there is:");
	// Typed by the keys of holdings, so a name without a planning function fails the type check.
	const schedule: Record<keyof typeof holdings, (day: number) => number> = plan;
	const rows = Object.entries(holdings).map(([name, count]) => {
		const planned = schedule[name as keyof typeof holdings](day);
		return [name, { planned: figure(planned), played: figure(count()) }];
	});
	console.table(Object.fromEntries(rows));
}

/**
 * Keeps three significant digits: 1234.5 becomes 1230, and 0.04567 becomes 0.0457.
 */
const figure = (value: number) => Number(value.toPrecision(3));

function experienceUpTo(level: number): number {
	// Level 1 gives an empty list and so 0; the table needs an entry for each level below the
	// given one.
	return Array.from({ length: level - 1 }, (_, index) => HeroExpCfg.Instance.get(index + 1)!).reduce(
		(sum, need) => sum + need,
		0,
	);
}

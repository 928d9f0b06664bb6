import { type Curve, through as steady } from "../../content/tables/curves/curve";

const HOUR = 1 / 24;

/** A curve over the days since the first start. Days count by shares too: as much happens in an hour as later in a month. */
function through(points: Readonly<Record<number, number>>): Curve {
	const logarithm = (day: number) => Math.log(Math.max(day, 1 / 1440));
	const curve = steady(
		Object.fromEntries(Object.entries(points).map(([day, value]) => [logarithm(Number(day)), value])),
	);
	return (day) => curve(logarithm(day));
}

/**
 * What each source should add to the hero by when, in percent, with the days since the first start on the left. The
 * sources multiply: this is the plan that the enemies are made for, and the measure for whoever fills those tables.
 * A source that opens later starts with a sliver.
 */
export const attackPlan: Readonly<Record<string, Curve>> = {
	/** Worn weapon and all owned ones; armour does as much for health. */
	weapons: through({ [HOUR / 6]: 5, [HOUR]: 30, 1: 120, 7: 700, 30: 3000, 180: 30000 }),
	/** All owned partners. */
	partners: through({ [HOUR / 6]: 1, [HOUR]: 5, 1: 30, 7: 150, 30: 500, 180: 3000 }),
	/** All owned skill cards. */
	skills: through({ [HOUR / 6]: 1, [HOUR]: 5, 1: 30, 7: 150, 30: 500, 180: 3000 }),
	heroes: through({ [HOUR]: 0.5, 1: 5, 7: 25, 30: 80, 180: 600 }),
	mastery: through({ [HOUR]: 0.5, 1: 10, 7: 50, 30: 120, 180: 300 }),
	breakMastery: through({ 7: 0.5, 30: 40, 180: 200 }),
	traits: through({ [HOUR]: 0.5, 1: 10, 7: 40, 30: 90, 180: 150 }),
	toys: through({ [HOUR]: 0.5, 1: 5, 7: 30, 30: 100, 180: 250 }),
	relics: through({ [HOUR]: 0.1, 1: 5, 7: 40, 30: 150, 180: 1500 }),
	treasures: through({ 1: 0.1, 7: 20, 30: 100, 180: 800 }),
	rings: through({ 1: 0.1, 7: 10, 30: 60, 180: 300 }),
	collections: through({ [HOUR]: 0.5, 1: 5, 7: 30, 30: 80, 180: 200 }),
};

/** Damage of the five partners and the skills in battle, in hero attacks per second. */
export const companyPlan: Readonly<Record<string, Curve>> = {
	partners: through({ [HOUR / 6]: 0.2, [HOUR]: 0.5, 1: 1.2, 7: 3, 30: 6, 180: 12 }),
	skills: through({ [HOUR / 6]: 0.8, [HOUR]: 1.2, 1: 2, 7: 5, 30: 11, 180: 25 }),
};

/** How much harder every hit lands on bosses and otherwise, in percent: boss damage, skill damage and the like. */
export const edgePlan: Curve = through({ [HOUR]: 1, 1: 8, 7: 25, 30: 60, 180: 150 });

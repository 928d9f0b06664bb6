import { type Curve, through } from "../../content/tables/curves/curve";

const HOUR = 1 / 24;

/** Percent by points in time, in days; a curve of its own needs figures above 0. */
function grows(points: Readonly<Record<number, number>>): Curve {
	return through(points);
}

/**
 * What each source should add to the hero by when, in percent, with the days since the first start on the left. The
 * sources multiply: this is the plan that the enemies are made for, and the measure for whoever fills those tables.
 * A source that is open for play later starts with a sliver.
 */
export const attackPlan = {
	/** Worn weapon and all owned ones. */
	weapons: grows({ [HOUR / 6]: 5, [HOUR]: 30, 1: 120, 7: 700, 30: 3000, 180: 30000 }),
	/** All owned partners. */
	partners: grows({ [HOUR / 6]: 1, [HOUR]: 5, 1: 30, 7: 150, 30: 500, 180: 3000 }),
	/** All owned skill cards. */
	skills: grows({ [HOUR / 6]: 1, [HOUR]: 5, 1: 30, 7: 150, 30: 500, 180: 3000 }),
	relics: grows({ [HOUR]: 0.1, 1: 5, 7: 40, 30: 150, 180: 1500 }),
	treasures: grows({ 1: 0.1, 7: 20, 30: 100, 180: 800 }),
	rings: grows({ 1: 0.1, 7: 10, 30: 60, 180: 300 }),
	collections: grows({ [HOUR]: 0.5, 1: 5, 7: 30, 30: 80, 180: 200 }),
} as const;

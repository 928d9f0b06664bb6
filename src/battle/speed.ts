/** How fast the fight runs: 2 while double speed lasts, else 1. Read it at each use, it changes at any time. */
export const battleSpeed = { factor: 1 };

const LONGEST_STEP = 0.2;
const STEP_AFTER_HITCH = 0.04;

/** The seconds that a step counts for: after a hitch the fight goes on as if little had happened. */
export function withoutHitch(dt: number): number {
	return dt > LONGEST_STEP ? STEP_AFTER_HITCH : dt;
}

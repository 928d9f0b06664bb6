import type { Tables } from "../../src/tables";

/**
 * Percent of a hero that one make finishes, by grade. Two nights for the gardener next door, a season for the dancer of
 * the moths.
 */
export default { 1: 50, 2: 34, 3: 20, 4: 10, 5: 5, 6: 4, 7: 2 } satisfies Tables["alchemyHero"];

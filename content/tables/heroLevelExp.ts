import type { Tables } from "../../src/tables";
import { eachLevel, rounded, through } from "./curves/curve";

/**
 * Experience to the next level; a shard brings 50. The first levels take a shard each, the way to the first break a week
 * of digging, and each of the five breaks after it about as much again.
 */
const experience = through({ 1: 50, 20: 100, 60: 270, 99: 500, 120: 900, 160: 2200, 200: 5000 });

export default eachLevel(1, 200, (level) => Math.round(rounded(experience(level), 2))) satisfies Tables["heroLevelExp"];

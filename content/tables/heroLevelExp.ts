import type { Tables } from "../../src/tables";
import { eachLevel, rounded, through } from "./curves/curve";

/**
 * Experience to the next level; a shard brings 50. The first levels take a shard each, the way to the first break a week
 * of digging, and each of the five breaks after it about as much again.
 */
const experience = through({ 1: 50, 20: 80, 60: 180, 99: 330, 120: 600, 160: 1500, 200: 3500 });

export default eachLevel(1, 200, (level) => Math.round(rounded(experience(level), 2))) satisfies Tables["heroLevelExp"];

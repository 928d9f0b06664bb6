import type { Tables } from "../../src/tables";
import { eachLevel } from "./curves/curve";

/** The oldest place asks for level 80, so nobody can lack more than this. */
const widestGap = 99;

/** Every missing level costs a little; even a beginner brings home a quarter. */
export default eachLevel(1, widestGap, (gap) => Math.min(75, 1.5 * gap)) satisfies Tables["plunderHero"];

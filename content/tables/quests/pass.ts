import { ASSET_TYPE, CYCLE_TYPE } from "../../../src/core";
import type { QuestRow } from "../../../src/tables";
import type { Task } from "./task";

const { PassExp: stamp } = ASSET_TYPE;
const day = { updateCycle: CYCLE_TYPE.Daily };
const week = { updateCycle: CYCLE_TYPE.Weekly };

/**
 * Three of a day's and two of a week's are drawn at a time. Together they fill the 600 stamps of a season in three weeks,
 * so who leaves some out every day still meets the guest on the last page. The pass opens after all that they ask for.
 */
export const pass: readonly (readonly [...Task, more: Partial<QuestRow>])[] = [
	["pop", 250, stamp, 8, day],
	["rounds", 12, stamp, 8, day],
	["idle", 2, stamp, 8, day],
	["draw", 11, stamp, 8, day],
	["pickaxes", 20, stamp, 8, day],
	["piggy", 1, stamp, 8, day],
	["daily", 25, stamp, 25, week],
	["draw", 100, stamp, 25, week],
	["pop", 3000, stamp, 25, week],
	["gate", 8, stamp, 50, { ...week, receiveDep: true }],
];

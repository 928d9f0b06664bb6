/*
 * Numbers the challenge days from 1 and hands out consecutive quests from `firstChallenge`, both
 * by position.
 */
import type { Tables } from "../../src/tables";
import { byId } from "./curves/curve";
import { challengeDays, firstChallenge } from "./quests/challenge";

export default byId(
	challengeDays.map((day, index) => ({ id: index + 1, day, quest: firstChallenge + index })),
) satisfies Tables["sevenChallenge"];

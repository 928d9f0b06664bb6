/*
 * Turns four lists of tasks into quest rows and joins them in one table by id.
 */
import { QUEST_TYPE } from "../../src/core";
import type { Tables } from "../../src/tables";
import constants from "./const";
import { byId } from "./curves/curve";
import { chain } from "./quests/chain";
import { challenges, firstChallenge } from "./quests/challenge";
import { daily } from "./quests/daily";
import { pass } from "./quests/pass";
import { questRows } from "./quests/task";

/**
 * Ids follow a task's place in its list: the ten daily ones take 10001 to 10010, and one put in
 * between shifts all after it.
 */
export default byId([
	...questRows(QUEST_TYPE.Daily, 10001, daily),
	...questRows(QUEST_TYPE.Chain, constants.CHAIN_QUEST_DEFAULT_ID, chain),
	...questRows(QUEST_TYPE.Pass, 30001, pass),
	...questRows(QUEST_TYPE.SevenChallenge, firstChallenge, challenges),
]) satisfies Tables["quest"];

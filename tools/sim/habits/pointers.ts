import { MgrRed, type QUEST_ACTIVE_ID, type RED_DOT } from "../../../src/core";
import type { Habit } from "./habit";
import { askedFor } from "./quests";

/** What on the main screen leads to a feature. */
export interface Pointers {
	readonly badges?: readonly RED_DOT[];
	/** What the quest bar asks for. */
	readonly quests?: readonly QUEST_ACTIVE_ID[];
}

export const isLit = (badge: RED_DOT): boolean => (MgrRed.Instance.getNode(badge)?.getResult() ?? 0) > 0;

export function isPointedAt({ badges = [], quests = [] }: Pointers): boolean {
	return quests.includes(askedFor()?.activity ?? 0) || badges.some(isLit);
}

/** Does something only while the main screen points at it. */
export function whenPointedAt(pointers: Pointers, habit: Habit): Habit {
	return () => (isPointedAt(pointers) ? habit() : 0);
}

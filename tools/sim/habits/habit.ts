import { UnlockCtrl, UserData } from "../../../src/player";

/**
 * What a player does about one feature when he thinks of it. Answers the seconds that it took him, 0 when there was nothing
 * to do.
 */
export type Habit = () => number | Promise<number>;

/** Seconds for a tap on something in sight, and for a walk to a page, what is done there, and back. */
export const TAP = 2;
export const VISIT = 8;

export const isOpen = (system: number): boolean => UnlockCtrl.Instance.isUnlock(system);
export const amountOf = (item: number): number => Number(UserData.Instance.getItem(item));

/** Where flights begin that nobody sees. */
export const NOWHERE = { x: 0, y: 0 };

/** Does something as long as it works, and answers how often it did. */
export function repeat(attempt: () => unknown): number {
	let times = 0;
	while (attempt()) times++;
	return times;
}

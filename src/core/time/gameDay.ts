import { Tools } from "./Tools";

const DAY_START = 8 * 60 * 60 * 1000;

/** The latest 08:00 local time at or before a moment: daily limits, quests and offers begin anew there. */
export function gameDayStart(time = Tools.GetNowTime()): number {
	return new Date(time - DAY_START).setHours(0, 0, 0, 0) + DAY_START;
}

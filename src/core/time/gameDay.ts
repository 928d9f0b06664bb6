import { Tools } from "./Tools";
import { DAY, HOUR } from "./units";

/** From midnight. */
export const DAY_START = 8 * HOUR;

/** The latest 08:00 local time at or before a moment: daily limits, quests and offers begin anew there. */
export function gameDayStart(time = Tools.GetNowTime()): number {
	return new Date(time - DAY_START).setHours(0, 0, 0, 0) + DAY_START;
}

/** The 08:00 at which the game day begins that comes so many days after today. */
export function gameDayIn(days: number): number {
	const today = new Date(gameDayStart());
	return today.setDate(today.getDate() + days);
}

/** 08:00 on the Monday of the week of a moment. Weeks begin on Sundays. */
export function gameWeekStart(time = Tools.GetNowTime()): number {
	const date = new Date(time);
	date.setDate(date.getDate() - date.getDay() + 1);
	return date.setHours(0, 0, 0, 0) + DAY_START;
}

/** Whether the game day is over that began at a moment. */
export function isDayOver(start: number): boolean {
	return Tools.GetNowTime() - start >= DAY;
}

import { fact } from "../save/facts";
import { Tools } from "./Tools";

/** The hour at which the game's day begins, by the clock on the wall: where that is changed, days aren't equally long. */
export const DAWN = 8;

/** The latest 08:00 local time at or before a moment: daily limits, quests and offers begin anew there. */
export function gameDayStart(time?: number): number {
	if (time === undefined) return fact(gameDayStart, () => gameDayStart(Tools.GetNowTime()));
	const date = new Date(time);
	if (date.getHours() < DAWN) date.setDate(date.getDate() - 1);
	return date.setHours(DAWN, 0, 0, 0);
}

/** The 08:00 at which the game day begins that comes so many days after today. */
export function gameDayIn(days: number): number {
	return daysLater(gameDayStart(), days);
}

/** 08:00 on the Monday of the week of a moment. Weeks begin on Sundays. */
export function gameWeekStart(time = Tools.GetNowTime()): number {
	const date = new Date(time);
	date.setDate(date.getDate() - date.getDay() + 1);
	return date.setHours(DAWN, 0, 0, 0);
}

/** When the game day ends that began at a moment. */
export function endOfDay(start: number): number {
	return daysLater(start, 1);
}

/** When the game week ends that began at a moment. */
export function endOfWeek(start: number): number {
	return daysLater(start, 7);
}

/** Whether the game day is over that began at a moment. */
export function isDayOver(start: number): boolean {
	return fact(`day from ${start}`, () => Tools.GetNowTime() >= endOfDay(start));
}

function daysLater(time: number, days: number): number {
	const date = new Date(time);
	return date.setDate(date.getDate() + days);
}

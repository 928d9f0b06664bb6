import { DAY_SECONDS, Language, TimeUtil, Tools } from "../../core";

const DAY = 1000 * DAY_SECONDS;

/** "3d" while more than a day is left until a moment, then "02:00:00". */
export function timeLeft(end: number): string {
	const left = end - Tools.GetNowTime();
	return left > DAY ? daysOf(left) : TimeUtil.msToHMS(left);
}

/** "3d 02:00:00", the last day without days. */
export function preciseTimeLeft(end: number): string {
	const left = end - Tools.GetNowTime();
	return left > DAY ? `${daysOf(left)} ${TimeUtil.msToHMS(left % DAY)}` : TimeUtil.msToHMS(left);
}

function daysOf(time: number): string {
	return Math.floor(time / DAY) + Language.Instance.getLangByID("days");
}

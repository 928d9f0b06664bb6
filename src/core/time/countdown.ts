import { Language } from "../language/Language";
import { TimeUtil } from "./TimeUtil";
import { DAY } from "./units";

/** How long it takes yet, in milliseconds: "3d" while it is more than a day, then "02:00:00". */
export function roughCountdown(left: number): string {
	return left > DAY ? daysOf(left) : TimeUtil.msToHMS(left);
}

/** "3d 02:00:00", the last day without days. */
export function countdown(left: number): string {
	return left > DAY ? `${daysOf(left)} ${TimeUtil.msToHMS(left % DAY)}` : TimeUtil.msToHMS(left);
}

function daysOf(time: number): string {
	return Math.floor(time / DAY) + Language.Instance.getLangByID("days");
}

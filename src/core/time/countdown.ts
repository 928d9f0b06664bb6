import { Language } from "../language/Language";
import { textOf } from "../language/textOf";
import { TimeUtil } from "./TimeUtil";
import { DAY, HOUR, MINUTE } from "./units";

/** How long it takes yet, in milliseconds: "3d" while it is more than a day, then "02:00:00". */
export function roughCountdown(left: number): string {
	return left > DAY ? daysOf(left) : TimeUtil.msToHMS(left);
}

/** "3d 02:00:00", the last day without days. */
export function countdown(left: number): string {
	return left > DAY ? `${daysOf(left)} ${TimeUtil.msToHMS(left % DAY)}` : TimeUtil.msToHMS(left);
}

/** How long something took, to the minute: "10 h 44 min". */
export function duration(time: number): string {
	const hours = Math.floor(time / HOUR);
	const minutes = Math.floor((time % HOUR) / MINUTE);
	const parts = [
		hours > 0 && textOf("hours_long", { count: hours }),
		(minutes > 0 || hours === 0) && textOf("minutes_long", { count: minutes }),
	];
	return parts.filter(Boolean).join(" ");
}

function daysOf(time: number): string {
	return Math.floor(time / DAY) + Language.Instance.getLangByID("days");
}

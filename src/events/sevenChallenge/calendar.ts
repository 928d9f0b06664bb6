import { DAY, fact, form, Kept, MINUTE, storedMoment, TimeUtil, Tools, UNLOCKSYS_ID } from "../../core";
import { UnlockCtrl } from "../../player";

const opened = new Kept("user-seven-chanllenge-open-time", form.text());

/** The date of the challenge's first day, as "Tue Mar 05 2024"; −1 before it. */
export function firstDay(): string | -1 {
	return opened.value || -1;
}

export function startToday(): void {
	opened.value = Tools.GetNowDate().toDateString();
}

/** Which day of the challenge it is, from 1 and on without end. Days begin at midnight. */
export function today(): number {
	return fact(today, countDays);
}

function countDays(): number {
	const first = firstDay();
	if (first === -1) return 1;
	const begin = storedMoment(first, TimeUtil.getTargetTimestamp())!;
	const elapsed = localTime(Tools.GetNowDate()) - localTime(new Date(begin));
	return Math.trunc(elapsed / DAY) + 1;
}

export function isUnlocked(): boolean {
	return UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.SevenChallenge);
}

/** Milliseconds by the clock on the wall, which summer time moves. */
function localTime(date: Date): number {
	return date.getTime() - date.getTimezoneOffset() * MINUTE;
}

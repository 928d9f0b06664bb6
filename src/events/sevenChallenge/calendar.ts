import { DAY, LocalStorage, MINUTE, storedMoment, TimeUtil, Tools, UNLOCKSYS_ID } from "../../core";
import { UnlockCtrl } from "../../player";

const SAVE_KEY = "user-seven-chanllenge-open-time";

/** The date of the challenge's first day, as "Tue Mar 05 2024"; −1 before it. */
export function firstDay(): string | -1 {
	return LocalStorage.getItem<string | -1>(SAVE_KEY, -1);
}

export function startToday(): void {
	LocalStorage.setItem(SAVE_KEY, Tools.GetNowDate().toDateString());
}

/** Which day of the challenge it is, from 1 and on without end. Days begin at midnight. */
export function today(): number {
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

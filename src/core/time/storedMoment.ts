import { LocalStorage } from "../save/LocalStorage";
import { Tools } from "./Tools";

/** What moments that a clock noted ahead of time count as, by those moments. */
const CORRECTIONS_KEY = "moments-ahead";

/**
 * Reads a moment of a save, in the form of `TimeUtil.toIso` or in milliseconds; null when it holds none.
 *
 * One that lies beyond `latest` was noted while the device's clock was ahead, and whoever waited for it would wait for
 * months. It counts as `latest` from now on: the save remembers that, so that it gets older from one start to the next.
 */
export function storedMoment(stored: number, latest?: number): number;
export function storedMoment(stored: string | number | null | undefined, latest?: number): number | null;
export function storedMoment(stored: string | number | null | undefined, latest = Tools.GetNowTime()): number | null {
	const moment = typeof stored === "number" ? stored : Date.parse(stored ?? "");
	if (Number.isNaN(moment)) return null;
	if (moment <= latest) return moment;
	const corrections = LocalStorage.getItem<Record<string, number>>(CORRECTIONS_KEY, {});
	const known = corrections[moment];
	if (known !== undefined) return Math.min(known, latest);
	const inUse = Object.entries(corrections).filter(([ahead]) => Number(ahead) > Tools.GetNowTime());
	LocalStorage.setItem(CORRECTIONS_KEY, { ...Object.fromEntries(inUse), [moment]: latest });
	return latest;
}

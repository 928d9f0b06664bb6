import { DAY_SECONDS, SECOND, Tools } from "../../core";
import { RankCfg } from "../../tables";

/** When the first period began, in milliseconds. The table writes it as "YYYY-MM-DD HH:mm-ss", by the player's own clock. */
export function firstStart(ranking: number): number {
	const [year, month, day, hour, minute, second] = RankCfg.Instance.get(ranking)!.rankStartTime.split(/\D/).map(Number);
	return new Date(year, month - 1, day, hour, minute, second).getTime();
}

/** How long a period is, in seconds. */
export function periodLength(ranking: number): number {
	return RankCfg.Instance.get(ranking)!.rankTime * DAY_SECONDS;
}

/** Seconds since the running period began; below 0 before the first. */
export function elapsed(ranking: number): number {
	return ((Tools.GetNowTime() - firstStart(ranking)) / SECOND) % periodLength(ranking);
}

/** When the running period began, in milliseconds. */
export function periodStart(ranking: number): number {
	return Math.floor(Tools.GetNowTime() - SECOND * elapsed(ranking));
}

/** When the period ends that began at a moment, in milliseconds. */
export function periodEnd(ranking: number, start: number): number {
	return start + periodLength(ranking) * SECOND;
}

/** The number of the period that began at a moment, from 1. For who has flown since it began some hours earlier or later. */
export function periodNumber(ranking: number, start: number): number {
	return Math.round((start - firstStart(ranking)) / SECOND / periodLength(ranking)) + 1;
}

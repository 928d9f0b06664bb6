import { DAWN, SHOP_TRIGGER_ID } from "../../core";
import { MgrHero } from "../../heroes";
import { HeroData, UnlockCtrl } from "../../player";
import { MgrPass } from "../pass/MgrPass";

export interface Customer {
	readonly now: number;
	/** All the money that the player has spent. */
	readonly payTotal: number;
}

/** The conditions of the goods. What isn't listed keeps its goods off the counter. */
export const triggers: Readonly<Partial<Record<number, (value: string, customer: Customer) => boolean>>> = {
	[SHOP_TRIGGER_ID.Level]: (value) => HeroData.Instance.totalLevel >= Number(value),
	[SHOP_TRIGGER_ID.Login]: () => true,
	[SHOP_TRIGGER_ID.StartDate]: (value, { now }) => now > openingOf(value),
	[SHOP_TRIGGER_ID.CloseDate]: (value, { now }) => now < openingOf(value),
	[SHOP_TRIGGER_ID.PayLower]: (value, { payTotal }) => payTotal >= Number(value),
	[SHOP_TRIGGER_ID.PayUpper]: (value, { payTotal }) => payTotal <= Number(value),
	[SHOP_TRIGGER_ID.Sys]: (value) => UnlockCtrl.Instance.isUnlock(Number(value)),
	[SHOP_TRIGGER_ID.Hero]: (value) => (HeroData.Instance.getData(Number(value))?.level ?? 0) > 0,
	[SHOP_TRIGGER_ID.Pass]: (value) => MgrPass.Instance.passId !== Number(value),
	[SHOP_TRIGGER_ID.Interval]: () => true, // says how often the days of sale come again
	[SHOP_TRIGGER_ID.SlimeLevel]: () => MgrHero.Instance.getBreakTotalNums() > 0,
};

/** When the shop opens on a date like "2024-05-01", by the player's own clock; a time of day may follow. */
export function openingOf(date: string): number {
	const [year, month, ...rest] = date.split(/\D+/).map(Number);
	const [day, hours = 0, minutes = 0, seconds = 0] = rest;
	return new Date(year, month - 1, day, DAWN + hours, minutes, seconds).getTime();
}

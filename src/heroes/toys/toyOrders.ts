import { ToyCfg } from "../../tables";
import type { ToyInfoData } from "./toy";

type Order = (a: ToyInfoData, b: ToyInfoData) => number;

const byHero: Order = (a, b) => heroOf(a) - heroOf(b);
const byLevel: Order = (a, b) => b.toyLevel - a.toyLevel;
const byQuality: Order = (a, b) => b.quality - a.quality;

/** How a player can have the bag sorted: by hero, by level, by quality. */
export const toyOrders: readonly Order[] = [
	byHero,
	(a, b) => byLevel(a, b) || byQuality(a, b) || byHero(a, b),
	(a, b) => byQuality(a, b) || byLevel(a, b) || byHero(a, b),
];

function heroOf({ id }: ToyInfoData): number {
	return ToyCfg.Instance.get(id)!.heroId;
}

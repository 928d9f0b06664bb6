import { type Amount, ASSET_TYPE, GameConst, HOUR_SECONDS, NumberPlus } from "../core";
import { HeroData } from "../player";
import { BuildingCfg, BuildingLevelCfg, HeroCfg, PlunderHeroCfg, PlunderLevel } from "../tables";
import { type Building, NEVER, NOBODY, type Plunder } from "./buildings";

const STEP = 500;

/** The nearest half second: every cycle begins and ends there. */
export function onGrid(time: number): number {
	return STEP * Math.floor(time / STEP + 0.5);
}

/** The share of its output that a building loses with this hero, who is below the level that it asks for. */
export function lossBy(buildingId: number, heroId: number): number {
	const gap = BuildingCfg.Instance.get(buildingId)!.goodLevel - (HeroData.Instance.getData(heroId)?.level ?? 0);
	return gap > 0 ? PlunderHeroCfg.Instance.get(gap) / 100 : 0;
}

/** The factor of a building's output and storage. */
export function rateOf({ id, heroId }: Building, robLevel: number): number {
	let rate = 1;
	if (heroId !== NOBODY) {
		const isAtHome = HeroCfg.Instance.get(heroId)?.heroType === BuildingCfg.Instance.get(id)!.buildingType;
		if (isAtHome) rate += GameConst.PLUNDER_BUILDINGTYPE_ADD / 100;
		rate -= lossBy(id, heroId);
	}
	return Math.max(0, rate + PlunderLevel.Instance.getAddRate(robLevel) / 100);
}

/** Coins of a cycle, or all that a building can hold. */
export function measureOf(building: Building, robLevel: number, measure: "outNum" | "maxStock"): string {
	const row = BuildingLevelCfg.Instance.getCfg(building.id, building.level)!;
	return NumberPlus.toFixed(NumberPlus.mul(row[measure], rateOf(building, robLevel)), 0);
}

export function isFull({ stockCoin, maxStock }: Building): boolean {
	return NumberPlus.compare(stockCoin, maxStock);
}

/** Cycles until a building is full. */
export function cyclesToFill(building: Building, robLevel: number): number {
	const output = measureOf(building, robLevel, "outNum");
	if (output === "0") return 0;
	const room = NumberPlus.sub(measureOf(building, robLevel, "maxStock"), building.stockCoin);
	return Math.max(0, Math.ceil(Number(NumberPlus.div(room, output))));
}

/** Coins that will be there at a moment, if nobody takes any. */
export function coinsAt(time: number, building: Building, plunder: Plunder): string {
	const { heroId, stockCoin } = building;
	if (heroId === NOBODY || isFull(building)) return stockCoin;
	const made = NumberPlus.mul(cyclesUntil(time, building, plunder), measureOf(building, plunder.robLevel, "outNum"));
	const coins = NumberPlus.add(stockCoin, made);
	const most = measureOf(building, plunder.robLevel, "maxStock");
	return NumberPlus.compare(coins, most) ? most : coins;
}

/** The same for experience. A full building teaches nobody. */
export function expAt(time: number, building: Building, plunder: Plunder): string {
	const { id, heroId, stockExp } = building;
	if (heroId === NOBODY) return stockExp;
	const cycles = Math.min(cyclesUntil(time, building, plunder), cyclesToFill(building, plunder.robLevel));
	return NumberPlus.toFixed(NumberPlus.add(stockExp, cycles * BuildingCfg.Instance.get(id)!.outExpNum), 0);
}

/** What all buildings make in so many hours, by coin; with nobody at work, what the first one would. */
export function outputOf({ buildInfo, robLevel }: Plunder, hours: number): Record<string, string> {
	const reward: Record<string, string> = {};
	const add = (id: number, output: Amount) => {
		const { outId, time } = BuildingCfg.Instance.get(id)!;
		const coins = NumberPlus.mul(Math.floor((hours * HOUR_SECONDS) / time), output);
		reward[outId] = NumberPlus.add(reward[outId] ?? 0, coins);
	};
	const busy = buildInfo.filter(({ heroId }) => heroId !== NOBODY);
	for (const building of busy) add(building.id, measureOf(building, robLevel, "outNum"));
	const { RobBuild1 } = ASSET_TYPE;
	if (busy.length === 0) add(RobBuild1, BuildingLevelCfg.Instance.getCfg(RobBuild1, 1)!.outNum);
	return reward;
}

/** Whole cycles since the last one that was counted. Those that a speed-up cuts, at its start or end, are lost. */
function cyclesUntil(time: number, { id, startTime }: Building, { lastSpeedUpTime, speedUpEndTime }: Plunder): number {
	const seconds = BuildingCfg.Instance.get(id)!.time;
	const speedUp = speedUpEndTime === NEVER ? [] : [lastSpeedUpTime, speedUpEndTime];
	const cuts = [startTime, ...speedUp.filter((cut) => cut > startTime && cut < time), time];
	return cuts.slice(1).reduce((cycles, end, index) => {
		const start = cuts[index];
		const isFast = speedUp.length > 0 && start >= lastSpeedUpTime && end <= speedUpEndTime;
		const cycle = 1000 * (isFast ? seconds / GameConst.PLUNDER_SPEEDUP_NUM : seconds);
		return cycles + Math.max(0, Math.floor((end - start) / cycle));
	}, 0);
}

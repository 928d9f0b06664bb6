import type { BuildingLevelRow, Tables } from "../../src/tables";
import { buildings } from "../world";
import building from "./building";
import { amount, rounded } from "./curves/curve";

const levels = 20;

/** Coins of a cycle at level 1, and how they and the prices rise with each level. */
const firstOutput = 10;
const outputGrowth = 1.17;
const priceGrowth = 1.55;

/** Hours until a place is full: a night's sleep, with a little left for breakfast. */
const storage = 9;

/** Coins from level 1 to 2, by place. Building it costs a little less, and nothing at all for the first one. */
const firstPrice = [120, 360, 720, 2400, 600, 1500, 4800, 1200];

function row(place: number, level: number): BuildingLevelRow {
	const { id, time } = building[buildings[place].id];
	// Before it is built, a place already shows what it will bring.
	const output = Math.round(firstOutput * outputGrowth ** (Math.max(1, level) - 1));
	const hourly = 3600 / time;
	const price = firstPrice[place] * priceGrowth ** (level - 1);
	return {
		buildingId: id,
		buildingLevel: level,
		outNum: amount(output),
		maxStock: amount(rounded(output * hourly * storage, 2)),
		levelCost: place === 0 && level === 0 ? "0" : amount(rounded(price, 2)),
	};
}

export default Object.fromEntries(
	buildings.flatMap((_building, place) =>
		Array.from({ length: levels + 1 }, (_, level) => [100 * (place + 1) + level, row(place, level)] as const),
	),
) satisfies Tables["buildingLevel"];

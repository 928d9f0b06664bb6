import type { MineRow, Tables } from "../../src/tables";

/**
 * The layouts of each band, by its last metre. The first one opens the band, then they follow one another in a circle.
 * Deeper down familiar places come back among the new ones, as they do in dreams.
 */
const bands: Readonly<Record<number, readonly string[]>> = {
	63: ["mine001", "mine002", "mine003", "mine004"],
	161: ["mine005", "mine006", "mine007", "mine008"],
	350: ["mine010", "mine011", "mine012", "mine013"],
	700: ["mine015", "mine008", "mine016", "mine011", "mine025"],
	1400: ["mine026", "mine013", "mine030", "mine016", "mine012", "mine015"],
	2800: ["mine101", "mine025", "mine010", "mine026", "mine030", "mine011", "mine016"],
};

function row(meter: number, [enter, ...further]: readonly string[]): MineRow {
	return {
		meter,
		enter,
		total: further.length,
		...Object.fromEntries(further.map((layout, index) => [`cfg${index + 1}`, layout])),
	};
}

export default Object.fromEntries(
	Object.entries(bands).map(([meter, layouts]) => [meter, row(Number(meter), layouts)]),
) satisfies Tables["mine"];

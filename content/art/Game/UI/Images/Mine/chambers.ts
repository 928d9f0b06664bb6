/*
 * Draws the chambers of the mine, stores two cells high and two to six cells wide. The function
 * chamber derives frame, wall, lights, posts and shelves from the number of columns, while the
 * trimming arrives as a finished string. The small helpers below it make such trimming and must be
 * given coordinates that fit the chamber's own grid.
 */
import { sparkle } from "../../../../../drawing/lights";
import { picture } from "../../../../../drawing/picture";
import { withFills } from "../../../../../drawing/scenery/place";
import { mix } from "../../../../../rigs/kit/colors";
import { flat, large, line, oval, place, small } from "../../../../../rigs/kit/shapes";

/**
 * Equal to the size of a single mine tile, so a chamber covers whole cells. The 200 or 300 in an
 * exported key doesn't set the size: two columns give 210, three give 315.
 */
const CELL = 105;
const HEIGHT = 2 * CELL;

interface Chamber {
	readonly columns: number;
	/** Back wall, above and below. */
	readonly wall: readonly [string, string];
	readonly frame: string;
	/** What stands on the lintel or hangs from it, between the cells so that it hides no find. */
	readonly trimming: string;
}

/** A store that somebody has left behind: two shelves, and for each cell a place on them. */
function chamber({ columns, wall, frame, trimming }: Chamber): string {
	const width = columns * CELL;
	const dark = mix(frame, "#3B1F4A", 0.35);
	// The upper shelf starts at 92 and the lower at 192, near the foot of each row of cells.
	// Beneath the 11 units of board lie 6 of shade.
	const shelf = (y: number) =>
		small(frame, `M10 ${y}H${width - 10}V${y + 11}H10Z`) + flat(dark, `M14 ${y + 11}H${width - 14}V${y + 17}H14Z`, 0.5);
	// Two glows for each column, one in each row, centred on the cell. They are 108 wide and so
	// just touch their neighbours.
	const lights = Array.from({ length: columns }, (_, i) =>
		[54, 154].map((y) => flat("~#FFF3C0", oval((i + 0.5) * CELL, y, 54, 46), 0.4)).join(""),
	);
	// Posts stand only on the borders between cells: two columns give one post, from x 101 to 109.
	const posts = Array.from({ length: columns - 1 }, (_, i) => {
		const x = (i + 1) * CELL;
		return small(dark, `M${x - 4} 16H${x + 4}V196H${x - 4}Z`);
	});
	// Posts come after the glows and before the shelves, so the boards run across them. The
	// trimming is last and hides whatever it overlaps.
	return picture(
		width,
		HEIGHT,
		withFills(
			[
				`<g class="ink">${large(frame, `M2 18Q2 3 18 3H${width - 18}Q${width - 2} 3 ${width - 2} 18V${HEIGHT - 16}Q${width - 2} ${HEIGHT - 3} ${width - 18} ${HEIGHT - 3}H18Q2 ${HEIGHT - 3} 2 ${HEIGHT - 16}Z`)}</g>`,
				flat(
					`${wall[0]} ${wall[1]}`,
					`M14 22Q14 15 22 15H${width - 22}Q${width - 14} 15 ${width - 14} 22V${HEIGHT - 14}H14Z`,
				),
				...lights,
				...posts,
				shelf(92),
				shelf(HEIGHT - 18),
				trimming,
			].join(""),
		),
	);
}

/** Candle ends that burn on, and wax that has run down. */
const stump = (x: number, y: number, height: number) =>
	small("#FFF1D6", `M${x - 7} ${y}V${y - height}Q${x} ${y - height - 5} ${x + 7} ${y - height}V${y}Z`) +
	flat(
		"#FFB52E",
		`M${x} ${y - height - 22}C${x + 9} ${y - height - 11} ${x + 7} ${y - height - 2} ${x} ${y - height - 2}C${x - 7} ${y - height - 2} ${x - 8} ${y - height - 11} ${x} ${y - height - 22}Z`,
	) +
	flat("#FFF6C8", oval(x, y - height - 7, 3, 4.5));

const drips = (from: number, to: number, color: string) => {
	// The gap is split into whole drips of about 20 units, and the step is stretched to fit. From
	// 20 to 190 that is 8.5, rounded to 9 drips of 18.9 each.
	const count = Math.round((to - from) / 20);
	const step = (to - from) / count;
	const path = Array.from({ length: count }, (_, i) => {
		// Lengths repeat after five drips: 8, 16, 24, 12, 20.
		const length = 8 + ((i * 7) % 5) * 4;
		// Runs down by the length over half a step and back up over the other half, so each drip
		// ends at the height where the next begins.
		return `q2 ${length} ${step / 2} ${length}t${step / 2} ${-length}`;
	});
	return small(color, `M${from} 14${path.join("")}V6H${from}Z`);
};

const lantern = (x: number, y: number) =>
	line("#5A3A68", 3, `M${x} ${y - 16}V${y - 6}`) +
	place(
		x,
		y,
		0,
		small("#F4A53A", "M-9 -6H9L11 14H-11Z") +
			flat("#FFF3B8", oval(0, 5, 5, 7)) +
			small("#6A4A78", "M-12 -9H12V-4H-12ZM-12 13H12V18H-12Z"),
	);

/**
 * Lanterns and candle stumps sit at multiples of CELL, on the borders between cells. A stump's y
 * of 92 is the top of the upper shelf.
 */
export default {
	mine_tile_unique_200x200_00: chamber({
		columns: 2,
		wall: ["#7A4A5C", "#5A3454"],
		frame: "#C98A4C",
		trimming: drips(20, 190, "#FFF1D6"),
	}),
	mine_tile_unique_300x200_00: chamber({
		columns: 3,
		wall: ["#3F6A84", "#33487A"],
		frame: "#8FA8C8",
		trimming: lantern(CELL, 34) + lantern(2 * CELL, 34),
	}),
	mine_tile_unique_400x200_00: chamber({
		columns: 4,
		wall: ["#4A7A5C", "#2F5460"],
		frame: "#A8B85A",
		trimming: drips(20, 400, "#9CF0B8") + stump(2 * CELL, 92, 22),
	}),
	mine_tile_unique_600x200_00: chamber({
		columns: 6,
		wall: ["#8A4A8C", "#54307C"],
		frame: "#F2B33C",
		trimming: [
			drips(20, 610, "#FFE7A8"),
			...[1, 3, 5].map((column) => stump(column * CELL, 92, 24)),
			...[2, 4].map((column) => lantern(column * CELL, 34)),
			sparkle(3 * CELL, 150, 0.5, "#FFF6C8", 0.9),
		].join(""),
	}),
};

import type { MineCell, MineLayout } from "../../../src/tables";

/*
 * A piece of the mine, drawn as one sees it: rows of six tiles between two bars.
 *
 *     |: e # : . :|      :  soil      #  rock      .  open
 *     |:[W = =]: :|      [  ]  a large thing, two rows high and 2, 3, 4 or 6 tiles wide
 *     |:[= = B]p :|
 *
 * Letters are finds: small ones lie in the soil, capitals in large things.
 */

const soil = 2;
const plain: Readonly<Record<string, number>> = { ".": 0, "#": 1, ":": soil };
/** Finds in the soil, as the game numbers them. */
const small = {
	f: 1, // firecracker
	"?": 2, // box with gear
	b: 3, // bronze
	c: 4, // coins
	d: 5, // drill
	e: 6, // experience
	"*": 7, // diamonds
	g: 8, // gold
	p: 9, // pickaxes
	s: 10, // silver
} as Readonly<Record<string, number>>;
/** Finds in large things: wax cubes, loose or in cages of bronze, silver and gold. */
const large = { "=": 0, W: 11, B: 12, G: 13, S: 14 } as Readonly<Record<string, number>>;

/** Kinds of large things by their width. */
const kinds: Readonly<Record<number, number>> = { 2: 3, 3: 4, 4: 5, 6: 6 };

/** One row: its tiles stand at the odd places, what separates them at the even ones. */
function readRow(row: string, above: readonly MineCell[] = []): MineCell[] {
	const cells: MineCell[] = [];
	let kind = 0;
	for (let column = 0; column < 6; column++) {
		const sign = row[2 * column + 1];
		const isLeft = row[2 * column] === "[";
		if (isLeft) kind = kinds[(row.indexOf("]", 2 * column) - 2 * column) / 2];
		if (sign in large) cells.push([large[sign], kind, isLeft ? (isTop(above[column]) ? 1 : 0) : -1]);
		else cells.push(sign in plain ? [0, plain[sign], -1] : [small[sign], soil, -1]);
	}
	return cells;
}

/** The left end of a large thing's upper row: what stands under it is the lower one. */
function isTop(cell: MineCell | undefined): boolean {
	return cell !== undefined && cell[1] > soil && cell[2] === 0;
}

export function drawn(picture: string): MineLayout {
	const rows: MineCell[][] = [];
	for (const line of picture.trim().split("\n")) rows.push(readRow(line.trim(), rows.at(-1)));
	return rows;
}

/** Where a piece of furniture stands; every piece takes these. */
export interface Place {
	x?: number;
	y?: number;
	scale?: number;
	opacity?: number;
	active?: boolean;
}

/** Only the place, out of a piece's options. */
export function placeOf({ x, y, scale, opacity, active }: Place): Place {
	const given = Object.entries({ x, y, scale, opacity, active }).filter(([, value]) => value !== undefined);
	return Object.fromEntries(given);
}

/** Covers the screen of any phone, however long it is. */
export const COVER = { width: 750, height: 2000 };

/*
 * Checks by surface that the cover drawn around a hole fills exactly the rest of the area: the
 * corners are collected, cut into quads of four, and the fully opaque ones summed.
 */
import { expect, test } from "vitest";
import { drawAroundHole } from "./shapes";

const area = { left: 0, bottom: 0, right: 100, top: 100 };

/** The opacity that the corners of a cover give to a surface, summed up over its quads. */
function coverOf(hole: { left: number; bottom: number; right: number; top: number; radius: number }, feather: number) {
	const corners: [number, number, number][] = [];
	drawAroundHole(area, hole, feather, (...corner) => corners.push(corner));
	let solid = 0;
	for (let i = 0; i < corners.length; i += 4) {
		const quad = corners.slice(i, i + 4);
		if (quad.some(([, , opacity]) => opacity < 1)) continue;
		let surface = 0;
		quad.forEach(([x, y], k) => {
			const [nextX, nextY] = quad[(k + 1) % 4]!;
			surface += (x * nextY - nextX * y) / 2;
		});
		// Corners run clockwise with y up, so the sum is negative; a triangle's repeated last
		// corner adds zero.
		solid += Math.abs(surface);
	}
	return solid;
}

test("a round hole leaves the rest of the area solid", () => {
	const circle = { left: 30, bottom: 30, right: 70, top: 70, radius: 20 };
	// Precision -2 accepts a difference below 50, room for the arcs being polygons: about 8747
	// against 8743.
	expect(coverOf(circle, 5)).toBeCloseTo(10000 - Math.PI * 400, -2);
	expect(coverOf({ ...circle, radius: 0 }, 0)).toBe(8400);
});

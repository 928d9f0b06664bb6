import { expect, test } from "vitest";
import { drawAroundHole, withoutHoles } from "./shapes";

const area = { left: 0, bottom: 0, right: 100, top: 100 };
const sizeOf = (boxes: { left: number; bottom: number; right: number; top: number }[]) =>
	boxes.reduce((sum, box) => sum + (box.right - box.left) * (box.top - box.bottom), 0);

test.each([
	{ name: "no hole", holes: [], left: 10000 },
	{ name: "a hole inside", holes: [{ left: 10, bottom: 10, right: 30, top: 20 }], left: 9800 },
	{
		name: "holes that overlap each other and the edge",
		holes: [
			{ left: -10, bottom: 0, right: 20, top: 10 },
			{ left: 10, bottom: 0, right: 30, top: 10 },
		],
		left: 9700,
	},
	{ name: "a hole as large as all", holes: [{ left: -1, bottom: -1, right: 101, top: 101 }], left: 0 },
	{ name: "a hole outside", holes: [{ left: 200, bottom: 0, right: 300, top: 50 }], left: 10000 },
])("a cover with $name", ({ holes, left }) => {
	expect(sizeOf(withoutHoles(area, holes))).toBe(left);
});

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
		solid += Math.abs(surface);
	}
	return solid;
}

test("a round hole leaves the rest of the area solid", () => {
	const circle = { left: 30, bottom: 30, right: 70, top: 70, radius: 20 };
	expect(coverOf(circle, 5)).toBeCloseTo(10000 - Math.PI * 400, -2);
	expect(coverOf({ ...circle, radius: 0 }, 0)).toBe(8400);
});

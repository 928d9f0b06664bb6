/*
 * Paints a 40 by 20 picture, mostly into a box of 100 by 50, and reads the quads back from the
 * Picture. `quads` reduces each quad to its area, its extent and its range of texture coordinates,
 * which the tests compare with the expected numbers. In the box y grows upwards, while v grows
 * downwards from the picture's top edge.
 */
import { expect, test } from "vitest";
import { drawBar, drawSector, drawSliced, drawStretched, drawTiled, type FramePixels } from "./frames";
import { Picture } from "./picture";

const box = { left: 0, bottom: 0, right: 100, top: 50 };
const whole: FramePixels = {
	page: {},
	look: "tinted",
	pixels: { u0: 0, v0: 0, u1: 1, v1: 1 },
	rawWidth: 40,
	rawHeight: 20,
	drawn: { left: 0, bottom: 0, right: 40, top: 20 },
};

interface Quad {
	area: number;
	left: number;
	right: number;
	bottom: number;
	top: number;
	u: [number, number];
	v: [number, number];
}

function quads(paint: (picture: Picture) => void): Quad[] {
	const picture = new Picture();
	paint(picture);
	return picture.lists.slice(0, picture.listCount).flatMap((list) =>
		Array.from({ length: list.quadCount }, (_, quad) => {
			const corners = Array.from({ length: 4 }, (_, corner) => {
				// A corner takes four numbers, x, y, u and v, and a quad four corners, so corner 2
				// of quad 1 begins at 24.
				const at = (quad * 4 + corner) * 4;
				return [...list.corners.subarray(at, at + 4)] as [number, number, number, number];
			});
			const [xs, ys, us, vs] = [0, 1, 2, 3].map((k) => corners.map((corner) => corner[k]!)) as [
				number[],
				number[],
				number[],
				number[],
			];
			// The shoelace formula gives a sign that depends on the direction of the corners,
			// hence the absolute value below.
			let area = 0;
			for (let i = 0; i < 4; i++) area += (xs[i]! * ys[(i + 1) % 4]! - xs[(i + 1) % 4]! * ys[i]!) / 2;
			return {
				area: Math.abs(area),
				left: Math.min(...xs),
				right: Math.max(...xs),
				bottom: Math.min(...ys),
				top: Math.max(...ys),
				u: [Math.min(...us), Math.max(...us)],
				v: [Math.min(...vs), Math.max(...vs)],
			};
		}),
	);
}

/**
 * Overlapping quads count twice, so either a gap or an overlap alone moves the sum away from the
 * box's 5000.
 */
const areaOf = (list: Quad[]) => list.reduce((sum, { area }) => sum + area, 0);

test("a tiled picture keeps its size, and is cut at the far edges", () => {
	const tiles = quads((picture) => drawTiled(picture, whole, box));
	// Columns of 40, 40 and 20 by rows of 20, 20 and 10, beginning at the upper left.
	expect([tiles.length, areaOf(tiles)]).toEqual([9, 5000]);
	expect(tiles[0]).toMatchObject({ left: 0, right: 40, bottom: 30, top: 50, u: [0, 1], v: [0, 1] });
	expect(tiles.at(-1)).toMatchObject({ left: 80, right: 100, bottom: 0, top: 10, u: [0, 0.5], v: [0, 0.5] });
});

test("trimmed edges keep their share of a stretched picture", () => {
	const trimmed = { ...whole, drawn: { left: 10, bottom: 0, right: 30, top: 10 } };
	const [quad] = quads((picture) => drawStretched(picture, trimmed, box));
	// Stretching by 2.5 takes 10 to 25 and 30 to 75; u and v still run from 0 to 1, as they belong
	// to the trimmed pixels.
	expect(quad).toMatchObject({ left: 25, right: 75, bottom: 0, top: 25, u: [0, 1], v: [0, 1] });
});

test("what is drawn beyond the picture's own size is shown beyond the node", () => {
	const glowing = { ...whole, drawn: { left: -4, bottom: -2, right: 48, top: 20 } };
	const [quad] = quads((picture) => drawStretched(picture, glowing, box));
	expect(quad).toMatchObject({ left: -10, right: 120, bottom: -5, top: 50, u: [0, 1], v: [0, 1] });
	const parts = quads((picture) => drawSliced(picture, { ...glowing, slice: [0, 10, 0, 10] }, box));
	// The side margins aren't stretched, so the overhang stays 4 on the left and 8 on the right,
	// instead of 10 and 20.
	expect(Math.min(...parts.map(({ left }) => left))).toBe(-4);
	expect(Math.max(...parts.map(({ right }) => right))).toBe(108);
	expect(parts).toHaveLength(3);
});

test("the margins of a sliced picture keep their size, and shrink alike in a box too small for them", () => {
	const sliced = { ...whole, slice: [5, 10, 5, 10] as const };
	const large = quads((picture) => drawSliced(picture, sliced, box));
	expect(large).toHaveLength(9);
	expect(areaOf(large)).toBeCloseTo(5000);
	const corner = large.find(({ left, top }) => left === 0 && top === 50);
	expect(corner).toMatchObject({ right: 10, bottom: 45, u: [0, 0.25], v: [0, 0.25] });
	// Side margins of 10 and 10 must share a width of 10, so each gets 5; the height suffices, so
	// the upper margin stays 5.
	const small = quads((picture) => drawSliced(picture, sliced, { ...box, right: 10 }));
	expect(small.find(({ left, top }) => left === 0 && top === 50)).toMatchObject({ right: 5, bottom: 45 });
});

test("trimmed edges of a sliced picture lie inside its margins", () => {
	const sliced = { ...whole, slice: [5, 10, 5, 10] as const, drawn: { left: 4, bottom: 0, right: 36, top: 20 } };
	const parts = quads((picture) => drawSliced(picture, sliced, box));
	expect(Math.min(...parts.map(({ left }) => left))).toBe(4);
	expect(Math.max(...parts.map(({ right }) => right))).toBe(96);
});

test.each([
	{ direction: "horizontal" as const, start: 0, range: 0.25, part: { left: 0, right: 25, u: [0, 0.25] } },
	{ direction: "horizontal" as const, start: 1, range: -0.25, part: { left: 75, right: 100, u: [0.75, 1] } },
	{ direction: "vertical" as const, start: 0, range: 0.5, part: { bottom: 0, top: 25, v: [0.5, 1] } },
	{ direction: "horizontal" as const, start: 0, range: 7, part: { left: 0, right: 100 } },
])("a bar filled $direction from $start by $range", ({ part, ...fill }) => {
	// A negative range fills backwards, from 1 down to 0.75, and a range of 7 stops at the box's
	// edge. The list around `part` also demands exactly one quad.
	expect(quads((picture) => drawBar(picture, whole, box, fill))).toMatchObject([part]);
});

test("an empty bar draws nothing", () => {
	expect(quads((picture) => drawBar(picture, whole, box, { direction: "vertical", start: 0, range: 0 }))).toEqual([]);
});

test.each([
	{ start: 0, range: 0.25, share: 0.25, part: { left: 50, bottom: 25 } },
	{ start: 0.25, range: -0.5, share: 0.5, part: { left: 50, bottom: 0 } },
	{ start: 0.1, range: 1, share: 1, part: { left: 0, bottom: 0 } },
	{ start: 0, range: 0, share: 0, part: null },
])("a sector from $start by $range covers $share", ({ start, range, share, part }) => {
	// Start and range are shares of a full turn, counted anticlockwise from the right: from 0.25
	// back by 0.5 sweeps the right half.
	const parts = quads((picture) => drawSector(picture, whole, box, { start, range }));
	expect(areaOf(parts)).toBeCloseTo(5000 * share, 1);
	// An empty sector has no extent to compare, since Math.min of nothing is Infinity.
	if (!part) return;
	expect(Math.min(...parts.map(({ left }) => left))).toBeCloseTo(part.left);
	expect(Math.min(...parts.map(({ bottom }) => bottom))).toBeCloseTo(part.bottom);
});

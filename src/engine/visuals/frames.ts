import type { SpriteFrame } from "../assets/asset";
import { clamp, mix } from "./numbers";
import type { Edges, Look, Picture, PixelBox, PixelPage } from "./picture";

/** Where a frame's pixels lie: the part of its page, and the part of the untrimmed picture that they fill. */
export interface FramePixels {
	page: PixelPage;
	look: Look;
	pixels: PixelBox;
	/** The untrimmed size, in design pixels. */
	rawWidth: number;
	rawHeight: number;
	/** The drawn part inside the untrimmed picture, from its lower left corner. */
	drawn: Edges;
	/** Margins that keep their size when the picture is stretched: top, right, bottom, left. */
	slice?: readonly [number, number, number, number] | undefined;
}

/** `isTrimmed`: what was trimmed away doesn't count as part of the picture. */
export function framePixels(frame: SpriteFrame | null, look: Look, isTrimmed: boolean): FramePixels | null {
	const texture = frame?.texture;
	if (!frame?.isValid || !texture?.isValid || !texture.isReady) return null;
	const { x, y, w, h } = frame.shape;
	const left = isTrimmed ? 0 : (frame.rawWidth - frame.width) / 2 + frame.offsetX;
	const bottom = isTrimmed ? 0 : (frame.rawHeight - frame.height) / 2 + frame.offsetY;
	return {
		page: texture,
		look,
		pixels: {
			u0: x / texture.width,
			v0: y / texture.height,
			u1: (x + w) / texture.width,
			v1: (y + h) / texture.height,
		},
		rawWidth: isTrimmed ? frame.width : frame.rawWidth,
		rawHeight: isTrimmed ? frame.height : frame.rawHeight,
		drawn: { left, bottom, right: left + frame.width, top: bottom + frame.height },
		slice: frame.slice,
	};
}

/** One axis of a stretched picture: places in the node and the matching places on the page, both rising. */
interface Axis {
	at: number[];
	pixel: number[];
}

export type BarDirection = "horizontal" | "vertical";

/** Draws a frame over `box`. Transparent margins that were trimmed away count as part of the picture. */
export function drawStretched(picture: Picture, frame: FramePixels, box: Edges): void {
	drawGrid(picture, frame, columns(frame, box, false), rows(frame, box, false));
}

/** Draws a frame over `box` so that its margins keep their size. */
export function drawSliced(picture: Picture, frame: FramePixels, box: Edges): void {
	drawGrid(picture, frame, columns(frame, box, true), rows(frame, box, true));
}

/** Repeats a frame over `box` in its own size, from the upper left corner on. */
export function drawTiled(picture: Picture, frame: FramePixels, box: Edges): void {
	const { rawWidth, rawHeight } = frame;
	for (let top = box.top; top > box.bottom; top -= rawHeight) {
		for (let left = box.left; left < box.right; left += rawWidth) {
			const tile = { left, bottom: top - rawHeight, right: left + rawWidth, top };
			const x = cut(columns(frame, tile, false), box.left, box.right);
			const y = cut(rows(frame, tile, false), box.bottom, box.top);
			drawGrid(picture, frame, x, y);
		}
	}
}

/** Draws the part of a stretched frame from `start` on, `range` long; both are shares of the box, a negative range runs back. */
export function drawBar(
	picture: Picture,
	frame: FramePixels,
	box: Edges,
	fill: { direction: BarDirection; start: number; range: number },
): void {
	const from = clamp(Math.min(fill.start, fill.start + fill.range), 0, 1);
	const to = clamp(Math.max(fill.start, fill.start + fill.range), 0, 1);
	let x = columns(frame, box, false);
	let y = rows(frame, box, false);
	if (fill.direction === "horizontal") x = cut(x, mix(box.left, box.right, from), mix(box.left, box.right, to));
	else y = cut(y, mix(box.bottom, box.top, from), mix(box.bottom, box.top, to));
	drawGrid(picture, frame, x, y);
}

/** Draws a sector of a stretched frame; angles are shares of a turn from the right, counter-clockwise. */
export function drawSector(
	picture: Picture,
	frame: FramePixels,
	box: Edges,
	fill: { start: number; range: number },
): void {
	const range = Math.max(-1, Math.min(1, fill.range));
	if (range === 0) return;
	const from = (range < 0 ? fill.start + range : fill.start) * 2 * Math.PI;
	const to = from + Math.abs(range) * 2 * Math.PI;
	const { at: xs, pixel: us } = columns(frame, box, false);
	const { at: ys, pixel: vs } = rows(frame, box, false);
	const [left, right, bottom, top] = [xs[0]!, xs[1]!, ys[0]!, ys[1]!];
	if (right <= left || top <= bottom) return;
	const centerX = clamp((box.left + box.right) / 2, left, right);
	const centerY = clamp((box.bottom + box.top) / 2, bottom, top);
	const corner = (x: number, y: number) =>
		picture.corner(
			x,
			y,
			mix(us[0]!, us[1]!, (x - left) / (right - left)),
			mix(vs[0]!, vs[1]!, (y - bottom) / (top - bottom)),
		);
	const edge = (angle: number) => {
		const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
		const reachX = dx > 0 ? (right - centerX) / dx : dx < 0 ? (left - centerX) / dx : Infinity;
		const reachY = dy > 0 ? (top - centerY) / dy : dy < 0 ? (bottom - centerY) / dy : Infinity;
		const reach = Math.min(reachX, reachY);
		corner(centerX + dx * reach, centerY + dy * reach);
	};
	const turns = [from, ...boxCornerAngles(centerX, centerY, left, right, bottom, top, from, to), to];
	picture.use(frame.page, frame.look);
	for (let i = 1; i < turns.length; i++) {
		corner(centerX, centerY);
		edge(turns[i - 1]!);
		edge(turns[i]!);
		edge(turns[i]!);
	}
}

/** The angles between `from` and `to` at which a ray from the centre meets a corner of the box, rising. */
function boxCornerAngles(
	x: number,
	y: number,
	left: number,
	right: number,
	bottom: number,
	top: number,
	from: number,
	to: number,
): number[] {
	const turn = 2 * Math.PI;
	const angles: number[] = [];
	for (const cornerX of [left, right]) {
		for (const cornerY of [bottom, top]) {
			const angle = Math.atan2(cornerY - y, cornerX - x);
			const next = angle + Math.ceil((from - angle) / turn) * turn;
			if (next > from && next < to) angles.push(next);
		}
	}
	return angles.sort((a, b) => a - b);
}

function columns(frame: FramePixels, box: Edges, sliced: boolean): Axis {
	const [, right, , left] = (sliced && frame.slice) || noSlice;
	const { u0, u1 } = frame.pixels;
	return axis(frame.drawn.left, frame.drawn.right, u0, u1, stretch(frame.rawWidth, left, right, box.left, box.right));
}

function rows(frame: FramePixels, box: Edges, sliced: boolean): Axis {
	const [top, , bottom] = (sliced && frame.slice) || noSlice;
	const { v0, v1 } = frame.pixels;
	return axis(frame.drawn.bottom, frame.drawn.top, v1, v0, stretch(frame.rawHeight, bottom, top, box.bottom, box.top));
}

const noSlice = [0, 0, 0, 0] as const;

/** Pairs of a place in the untrimmed picture and its place in the node. */
function stretch(size: number, low: number, high: number, from: number, to: number): [number, number][] {
	if (low === 0 && high === 0) {
		return [
			[0, from],
			[size, to],
		];
	}
	// A box too small for both margins shrinks them alike.
	const scale = Math.min(1, (to - from) / (low + high));
	return [
		[0, from],
		[low, from + low * scale],
		[size - high, to - high * scale],
		[size, to],
	];
}

/** The drawn part alone, with where it lies on the page. It may also reach beyond the picture's own size, as lights do. */
function axis(drawnFrom: number, drawnTo: number, pixelFrom: number, pixelTo: number, bends: [number, number][]): Axis {
	const inner = bends.slice(1, -1).map(([place]) => place);
	const places = [drawnFrom, ...inner.filter((place) => place > drawnFrom && place < drawnTo), drawnTo];
	return {
		at: places.map((place) => placeInNode(bends, place)),
		pixel: places.map((place) => mix(pixelFrom, pixelTo, (place - drawnFrom) / (drawnTo - drawnFrom))),
	};
}

function placeInNode(bends: [number, number][], place: number): number {
	let i = 1;
	while (i < bends.length - 1 && place > bends[i]![0]) i++;
	const [from, nodeFrom] = bends[i - 1]!;
	const [to, nodeTo] = bends[i]!;
	return from === to ? nodeFrom + place - from : mix(nodeFrom, nodeTo, (place - from) / (to - from));
}

function cut(axis: Axis, from: number, to: number): Axis {
	const last = axis.at.length - 1;
	const result: Axis = { at: [], pixel: [] };
	const low = clamp(from, axis.at[0]!, axis.at[last]!);
	const high = clamp(to, axis.at[0]!, axis.at[last]!);
	if (high <= low) return result;
	for (const place of [low, ...axis.at.filter((at) => at > low && at < high), high]) {
		let i = 1;
		while (i < last && axis.at[i]! < place) i++;
		const share = (place - axis.at[i - 1]!) / (axis.at[i]! - axis.at[i - 1]!);
		result.at.push(place);
		result.pixel.push(mix(axis.pixel[i - 1]!, axis.pixel[i]!, share));
	}
	return result;
}

function drawGrid(picture: Picture, frame: FramePixels, x: Axis, y: Axis): void {
	if (x.at.length < 2 || y.at.length < 2) return;
	picture.use(frame.page, frame.look);
	for (let row = 1; row < y.at.length; row++) {
		for (let column = 1; column < x.at.length; column++) {
			picture.box(
				{ left: x.at[column - 1]!, right: x.at[column]!, bottom: y.at[row - 1]!, top: y.at[row]! },
				{ u0: x.pixel[column - 1]!, u1: x.pixel[column]!, v0: y.pixel[row]!, v1: y.pixel[row - 1]! },
			);
		}
	}
}

/** Points and outlines for drawings. Units are those of the art guide: the hero is 234 high. */
export type Point = readonly [x: number, y: number];

/** A volume under 50 units: lit from the upper left, shaded below. */
export const small = (fill: string, d: string) => `<path class="c1" fill="${fill}" d="${d}"/>`;
/** A volume of 50 to 150 units. */
export const large = (fill: string, d: string) => `<path class="c2" fill="${fill}" d="${d}"/>`;
/** A volume over 150 units. */
export const huge = (fill: string, d: string) => `<path class="c3" fill="${fill}" d="${d}"/>`;
/** A flat patch: contact shadows, marks, glints. */
export const flat = (fill: string, d: string, opacity = 1) =>
	`<path fill="${fill}" d="${d}"${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;
/** Strokes with round ends. */
export const line = (color: string, width: number, d: string, opacity = 1) =>
	`<path fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${d}"${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;

export const oval = (x: number, y: number, rx: number, ry = rx) =>
	`M${num(x - rx)} ${num(y)}a${num(rx)} ${num(ry)} 0 1 1 ${num(2 * rx)} 0a${num(rx)} ${num(ry)} 0 1 1 ${num(-2 * rx)} 0Z`;

const num = (value: number) => String(Math.round(value * 10) / 10);

/** Moves, turns and scales a drawing around 0,0. */
export const place = (x: number, y: number, angle: number, drawing: string, scale = 1) =>
	`<g transform="translate(${num(x)} ${num(y)}) rotate(${angle})${scale === 1 ? "" : ` scale(${scale})`}">${drawing}</g>`;

/** Fluff: round bumps on an ellipse. */
export function puff(x: number, y: number, rx: number, ry: number, bumps: number, bulge = 1.1): string {
	let path = "";
	let last: Point = [0, 0];
	for (let i = 0; i <= bumps; i++) {
		const turn = (i / bumps) * 2 * Math.PI;
		const point: Point = [x + rx * Math.cos(turn), y + ry * Math.sin(turn)];
		const r = num((Math.hypot(point[0] - last[0], point[1] - last[1]) / 2) * bulge);
		path += i ? `A${r} ${r} 0 0 1 ${num(point[0])} ${num(point[1])}` : `M${num(point[0])} ${num(point[1])}`;
		last = point;
	}
	return `${path}Z`;
}

/** Fur or burrs: tufts that lean and differ in length, so that they don't look like a cog. */
export function tufts(
	x: number,
	y: number,
	rx: number,
	ry: number,
	count: number,
	length: number,
	lean = 0.35,
): string {
	const at = (turn: number, out: number) =>
		`${num(x + (rx + out) * Math.cos(turn))} ${num(y + (ry + out) * Math.sin(turn))}`;
	const step = (2 * Math.PI) / count;
	let path = `M${at(-Math.PI / 2, 0)}`;
	for (let i = 0; i < count; i++) {
		const start = -Math.PI / 2 + i * step;
		const tip = length * (0.86 + 0.28 * ((i * 5) % 7) * (1 / 6));
		path += `Q${at(start + step * 0.28, tip * 0.42)} ${at(start + step * (0.5 + lean), tip)}`;
		path += `Q${at(start + step * (0.78 + lean * 0.4), tip * 0.36)} ${at(start + step, 0)}`;
	}
	return `${path}Z`;
}

/** A soft closed outline through points. A third value 1 makes that point a sharp corner. */
export function soft(...points: (readonly [x: number, y: number, corner?: 0 | 1])[]): string {
	const count = points.length;
	const point = (i: number) => points[(i + count) % count];
	const handle = (i: number, sign: 1 | -1): Point => {
		const [x, y, corner] = point(i);
		if (corner) return [x, y];
		const [before, after] = [point(i - 1), point(i + 1)];
		const [dx, dy] = [after[0] - before[0], after[1] - before[1]];
		const next = point(i + sign);
		const reach = Math.hypot(next[0] - x, next[1] - y) / 3 / (Math.hypot(dx, dy) || 1);
		return [x + dx * reach * sign, y + dy * reach * sign];
	};
	let path = `M${num(points[0][0])} ${num(points[0][1])}`;
	for (let i = 0; i < count; i++) {
		const [a, b, end] = [handle(i, 1), handle(i + 1, -1), point(i + 1)];
		path += `C${num(a[0])} ${num(a[1])} ${num(b[0])} ${num(b[1])} ${num(end[0])} ${num(end[1])}`;
	}
	return `${path}Z`;
}

export function star(x: number, y: number, outer: number, inner = outer * 0.5, points = 5, turn = 0): string {
	const corners = Array.from({ length: points * 2 }, (_, i) => {
		const angle = -Math.PI / 2 + turn + (i * Math.PI) / points;
		const r = i % 2 ? inner : outer;
		return `${num(x + r * Math.cos(angle))} ${num(y + r * Math.sin(angle))}`;
	});
	return `M${corners.join("L")}Z`;
}

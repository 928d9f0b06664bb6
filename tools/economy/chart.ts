/** A chart as an SVG picture: lines over two axes, each named at its end. */

export interface Axis {
	readonly title: string;
	/**
	 * The first and the last tick also set the range of the axis, so there must be at least two
	 * with different values, and on a logarithmic axis these must be above zero.
	 */
	readonly ticks: readonly (readonly [value: number, text: string])[];
	readonly isLogarithmic?: boolean;
}

export interface Line {
	readonly name: string;
	readonly color: string;
	/**
	 * In the units of the axes and in drawing order; the name goes beside the last point that is
	 * visible.
	 */
	readonly points: readonly (readonly [x: number, y: number])[];
	readonly isDashed?: boolean;
	/** Dots instead of a line. */
	readonly isDotted?: boolean;
}

export interface Chart {
	readonly title: string;
	/** What one should see. */
	readonly subtitle: string;
	readonly x: Axis;
	readonly y: Axis;
	readonly lines: readonly Line[];
}

const width = 1100;
const height = 640;
/**
 * The wide right margin holds the names of the lines, the left one the labels of the y ticks.
 */
const frame = { left: 90, right: width - 210, top: 126, bottom: height - 70 };
const ink = "#3B1F4A";
const faint = "#E4D5C0";
const font = "'Baloo 2', 'DejaVu Sans', sans-serif";

export const colors = {
	red: "#D2452F",
	blue: "#2F6FB5",
	green: "#3A8F4A",
	gold: "#C98A12",
	purple: "#8A4BB0",
} as const;

/** The drawing with its ground and its headings; what is inside comes from the caller. */
export function picture(title: string, subtitle: string, content: readonly string[], size = { width, height }): string {
	return `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" font-family="${font}" fill="${ink}">
<rect width="100%" height="100%" fill="#FFF8EC"/>
${text(30, 42, title, { size: 26, weight: 700 })}
${text(30, 70, subtitle, { size: 16, color: "#7A6580" })}
${content.join("\n")}
</svg>
`;
}

interface TextStyle {
	readonly size?: number;
	readonly weight?: number;
	readonly color?: string;
	readonly anchor?: "start" | "middle" | "end";
}

export function text(
	x: number,
	y: number,
	words: string,
	{ size = 14, weight = 400, color = ink, anchor = "start" }: TextStyle = {},
): string {
	// The ampersand has to go first, otherwise the one in "&lt;" would be escaped again.
	const escaped = words.replaceAll("&", "&amp;").replaceAll("<", "&lt;");
	return `<text x="${fixed(x)}" y="${fixed(y)}" font-size="${size}" font-weight="${weight}" fill="${color}" text-anchor="${anchor}">${escaped}</text>`;
}

const fixed = (value: number) => value.toFixed(1);

/** Where a value lies between the first and the last tick of an axis. */
function place({ ticks, isLogarithmic }: Axis, from: number, to: number): (value: number) => number {
	const on = (value: number) => (isLogarithmic ? Math.log(value) : value);
	const first = on(ticks[0][0]);
	const last = on(ticks[ticks.length - 1][0]);
	// On a logarithmic axis from 1 to 100, the value 10 lands halfway between `from` and `to`.
	// Values beyond the ticks land outside that range; nothing is clamped here.
	return (value) => from + ((on(value) - first) / (last - first)) * (to - from);
}

/** Names at the ends of lines that end close together, moved apart. */
function spread(ends: readonly number[], gap = 19): number[] {
	// Sorts indices instead of heights, so that the result keeps the order of the lines it was
	// given.
	const order = ends.map((_, index) => index).toSorted((a, b) => ends[a] - ends[b]);
	const placed = [...ends];
	order.forEach((index, rank) => {
		// Names are only pushed down, from the topmost on: ends at 100, 105 and 300 become 100,
		// 119 and 300. Each is measured against the already moved one above it, so a push carries
		// on through a tight group.
		if (rank > 0) placed[index] = Math.max(placed[index], placed[order[rank - 1]] + gap);
	});
	return placed;
}

export function drawChart({ title, subtitle, x, y, lines }: Chart): string {
	const placeX = place(x, frame.left, frame.right);
	// Bottom comes before top because y grows downwards in SVG.
	const placeY = place(y, frame.bottom, frame.top);
	// Zero has no logarithm, so such points go before they are placed. What then lies more than a
	// pixel outside the frame is dropped, not cut at the edge, and a line joins the neighbours
	// that remain. The pixel of tolerance keeps points on the border in spite of rounding.
	const inside = lines.map((line) => ({
		...line,
		points: line.points
			.filter(([, value]) => value > 0 || !y.isLogarithmic)
			.map(([at, value]) => [placeX(at), placeY(value)] as const)
			.filter(
				([px, py]) => px >= frame.left - 1 && px <= frame.right + 1 && py <= frame.bottom + 1 && py >= frame.top - 1,
			),
	}));
	// A line without visible points still gets its name, at the bottom of the frame.
	const names = spread(inside.map(({ points }) => points[points.length - 1]?.[1] ?? frame.bottom));
	return picture(title, subtitle, [
		...x.ticks.flatMap(([value, label]) => [
			`<path d="M${fixed(placeX(value))} ${frame.top}V${frame.bottom}" stroke="${faint}"/>`,
			text(placeX(value), frame.bottom + 22, label, { anchor: "middle" }),
		]),
		...y.ticks.flatMap(([value, label]) => [
			`<path d="M${frame.left} ${fixed(placeY(value))}H${frame.right}" stroke="${faint}"/>`,
			text(frame.left - 10, placeY(value) + 5, label, { anchor: "end" }),
		]),
		text((frame.left + frame.right) / 2, height - 18, x.title, { anchor: "middle", color: "#7A6580" }),
		text(30, frame.top - 16, y.title, { color: "#7A6580" }),
		...inside.map(({ points, color, isDashed, isDotted }) => {
			if (isDotted)
				return points.map(([px, py]) => `<circle cx="${fixed(px)}" cy="${fixed(py)}" r="6" fill="${color}"/>`).join("");
			// Two points give "M90.0 570.0L120.0 540.0": the first is the start, each "L" draws on
			// to the next.
			const path = points.map(([px, py]) => `${fixed(px)} ${fixed(py)}`).join("L");
			return `<path d="M${path}" fill="none" stroke="${color}" stroke-width="3" stroke-linejoin="round"${isDashed ? ' stroke-dasharray="7 6"' : ""}/>`;
		}),
		...inside.map(({ name, color, points }, index) =>
			text((points[points.length - 1]?.[0] ?? frame.right) + 12, names[index] + 5, name, { weight: 700, color }),
		),
	]);
}

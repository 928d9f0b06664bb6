import type { Part } from "./figure";
import { flat, line, oval, type Point } from "./shapes";

export interface Eye {
	readonly at: Point;
	readonly rx: number;
	readonly ry: number;
}

export interface FaceStyle {
	readonly eyes: readonly Eye[];
	/** Towards which side the figure looks: the light in its eyes sits there. */
	readonly looks: "right" | "left";
	/** Drawn over the eyes in every look but "out": brows, spectacles. */
	readonly over?: string;
	/** Drawn behind the eyes: rings on dark fur. */
	readonly under?: string;
	/** Colour of the eyes; bosses have yellow ones with small pupils. */
	readonly color?: string;
	/** Strokes of closed eyes; light on dark faces. */
	readonly stroke?: string;
	readonly mouth: Mouth;
	readonly on: string;
}

export interface Mouth {
	readonly at: Point;
	/** Half of its width. */
	readonly size: number;
	readonly kind: keyof typeof mouths;
}

/** The charm of a figure: a tall dark oval with a large light towards the viewing side and a small one across. */
function eye({ at: [x, y], rx, ry }: Eye, looks: "right" | "left", color = "$eye"): string {
	const side = looks === "right" ? 0.3 : -0.3;
	return (
		flat(color, oval(x, y, rx, ry)) +
		flat("$white", oval(x + side * rx, y - 0.45 * ry, 0.48 * rx)) +
		flat("$white", oval(x - side * rx, y + 0.48 * ry, 0.23 * rx))
	);
}

/** Squeezed shut: > <, pointing at the nose. */
function squeezed(eyes: readonly Eye[], color: string): string {
	const middle = eyes.reduce((sum, { at }) => sum + at[0], 0) / eyes.length;
	const strokes = eyes.map(({ at: [x, y], rx, ry }) => {
		const way = x < middle ? 1 : -1;
		return `M${x - way * rx} ${y - ry * 0.6}L${x + way * rx * 0.8} ${y}L${x - way * rx} ${y + ry * 0.6}`;
	});
	return line(color, 6, strokes.join(""));
}

function crossed(eyes: readonly Eye[], color: string): string {
	const strokes = eyes.map(({ at: [x, y], rx }) => {
		const r = rx * 0.85;
		return `M${x - r} ${y - r}L${x + r} ${y + r}M${x + r} ${y - r}L${x - r} ${y + r}`;
	});
	return line(color, 6, strokes.join(""));
}

/** Mouths around 0,0, 10 units to each side. */
const mouths = {
	smile: [
		flat("$lip", "M-10 -5Q0 1 10 -5Q10 9 .5 9Q-9 9 -10 -5Z"),
		flat("$tongue", "M-6 5Q.5 0 7 5Q4 9 .5 9Q-4 9 -6 5Z"),
	].join(""),
	small: flat("$lip", "M-7 -4Q0 1 7 -4Q7 7 0 7Q-7 7 -7 -4Z"),
	line: line("$ink", 4, "M-8 -1Q0 5 8 -1"),
	wide: line("$ink", 1.9, "M-10 -1.5Q0 4.5 10 -2.5M-11 -3L-9.4 -.4M11 -4L9.4 -1.4"),
	sulk: line("$ink", 4.5, "M-9 2Q0 -4 9 2"),
	flat: line("$ink", 4.5, "M-8 0H8"),
	fang: flat("$lip", "M-10 -4Q0 2 11 -3Q10 11 0 10Q-9 9 -10 -4Z") + flat("$white", "M-6 -3l4 6 4 -4Z"),
	teeth:
		flat("#7A1F3A", "M-10 -1.5Q0 -6 10.5 -2Q9.5 6 0 6Q-8.7 6 -10 -1.5Z") +
		flat("$white", "M-7.5 -2.4l2.2 4 2.2 -4.8ZM3 -3.6l2.2 4.4 2.2 -4Z"),
	grin:
		flat("#7A1F3A", "M-10 -4Q0 -1 10 -4Q9 7 0 7Q-9 7 -10 -4Z") +
		flat("$white", "M-8.6 -3.4Q0 -.6 8.6 -3.4L8 .4Q0 2.6 -8 .4Z"),
	beak: "",
	none: "",
} as const;

const round = flat("$lip", oval(0, 2, 7, 8));
const shouting =
	flat("$lip", "M-14 -7Q0 -2 14 -7Q16 14 0 14Q-16 14 -14 -7Z") + flat("$tongue", "M-9 8Q0 1 9 8Q6 14 0 14Q-6 14 -9 8Z");

/** Eyes and mouth as two parts that change with the look. */
export function face(style: FaceStyle): Part[] {
	const { eyes, looks, mouth, on, over = "", under = "", color, stroke = "$ink" } = style;
	const calm = under + eyes.map((each) => eye(each, looks, color)).join("") + over;
	const at = (drawing: string, size = mouth.size) =>
		`<g transform="translate(${mouth.at[0]} ${mouth.at[1]}) scale(${size / 10})">${drawing}</g>`;
	// The wider a mouth, the less it grows when it opens.
	const open = Math.min(mouth.size, 10 + (mouth.size - 10) * 0.3);
	const x = eyes.reduce((sum, each) => sum + each.at[0], 0) / eyes.length;
	const y = eyes.reduce((sum, each) => sum + each.at[1], 0) / eyes.length;
	const parts: Part[] = [
		{
			name: "eyes",
			on,
			pivot: [x, y],
			line: 0,
			drawing: { calm, hurt: under + squeezed(eyes, stroke) + over, out: under + crossed(eyes, stroke) },
		},
	];
	if (mouths[mouth.kind]) {
		parts.push({
			name: "mouth",
			on,
			pivot: mouth.at,
			line: 0,
			drawing: { calm: at(mouths[mouth.kind]), shout: at(shouting, open), hurt: at(round, open), out: at(round, open) },
		});
	}
	return parts;
}

export interface BossEye {
	readonly at: Point;
	/** Radius of the yellow, some 22. */
	readonly r: number;
}

/** Eyes of bosses: yellow, with small pupils below heavy brows. Drawn looking left. */
export function bossEyes(eyes: readonly BossEye[], options: { brow?: string; glow?: string; on?: string } = {}): Part {
	const { brow = "$brow", glow = "#FFE95A", on = "body" } = options;
	const middle = eyes.reduce((sum, { at }) => sum + at[0], 0) / eyes.length;
	const sockets = eyes.map(({ at: [x, y], r }) => flat("$ink", oval(x, y, r * 1.22)));
	const balls = eyes.map(
		({ at: [x, y], r }) =>
			`<path class="c1" fill="${glow}" d="${oval(x, y, r)}"/>` +
			flat("#34183F", oval(x - r * 0.4, y + r * 0.16, r * 0.42, r * 0.54)) +
			flat("$white", oval(x - r * 0.28, y - r * 0.06, r * 0.19)),
	);
	const brows = eyes.map(({ at: [x, y], r }) => {
		const side = x < middle ? 1 : -1;
		const at = (dx: number, dy: number) => `${Math.round(x + side * dx * r)} ${Math.round(y + dy * r)}`;
		const d = `M${at(-1.7, -1.5)}C${at(-0.8, -1.7)} ${at(0.6, -1.1)} ${at(1.3, -0.3)}L${at(1, 0.2)}C${at(0.2, -0.4)} ${at(-0.8, -0.8)} ${at(-1.7, -0.6)}Q${at(-2.2, -1.1)} ${at(-1.7, -1.5)}Z`;
		return `<path class="c1" fill="${brow}" d="${d}"/>`;
	});
	const over = brow === "none" ? "" : `<g class="ink">${brows.join("")}</g>`;
	const closed = (strokes: (x: number, y: number, r: number, side: number) => string) =>
		eyes.map(({ at: [x, y], r }) => strokes(x, y, r, x < middle ? 1 : -1)).join("");
	return {
		name: "eyes",
		on,
		pivot: [middle, eyes[0].at[1]],
		line: 0,
		drawing: {
			calm: sockets.join("") + balls.join("") + over,
			hurt:
				line(
					"$ink",
					11,
					closed(
						(x, y, r, side) =>
							`M${x - side * r * 0.8} ${y - r * 0.7}L${x + side * r * 0.7} ${y}L${x - side * r * 0.8} ${y + r * 0.7}`,
					),
				) + over,
			out: line(
				"$ink",
				11,
				closed(
					(x, y, r) =>
						`M${x - r * 0.7} ${y - r * 0.7}L${x + r * 0.7} ${y + r * 0.7}M${x + r * 0.7} ${y - r * 0.7}L${x - r * 0.7} ${y + r * 0.7}`,
				),
			),
		},
	};
}

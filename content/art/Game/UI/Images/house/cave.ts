/*
 * Draws one cave in five states, from whole to ruined, and exports them under numbered keys.
 * `cave` compares the step with the `until` of every stone and tooth, and adds rubble, light and
 * finally a candle as the arch falls. Shapes name their colours as `$stone` or `$dark`; `paint`
 * resolves these against `COLORS` and returns the gradients that the picture must carry with it.
 */
import { glow, picture } from "../../../../../drawing/picture";
import { paint } from "../../../../../rigs/kit/colors";
import { flat, line, oval, place, small, soft } from "../../../../../rigs/kit/shapes";
import { candle } from "../../../../../rigs/parts/hats";

const WIDTH = 300;
const HEIGHT = 270;
/** From whole to ruined. */
const STEPS = 5;

const COLORS = { stone: "#D3C9EA #8477AE", mossy: "#B5E07A #5FA05A", dark: "#3E2858" };
const LIGHT = glow("light", [0, "#FFF6C8", 0.95], [0.5, "#FFC46A", 0.55], [1, "#FFB04A", 0]);

interface Stone {
	readonly at: readonly [x: number, y: number];
	/**
	 * Measured from the middle outwards, so 50 makes a stone about 100 wide.
	 */
	readonly size: readonly [width: number, height: number];
	readonly turn?: number;
	/** The last step in which it still stands. */
	readonly until: number;
	readonly moss?: boolean;
}

/** The arch from the ground up; later ones lie on earlier ones. */
const ARCH: readonly Stone[] = [
	{ at: [250, 214], size: [50, 50], until: 4, turn: 8 },
	{ at: [46, 218], size: [50, 46], until: 4, turn: -6 },
	{ at: [256, 144], size: [42, 44], until: 3, turn: -8 },
	{ at: [40, 150], size: [42, 42], until: 4, turn: 10 },
	{ at: [228, 82], size: [46, 40], until: 2, turn: 16 },
	{ at: [66, 92], size: [46, 40], until: 3, turn: -14 },
	{ at: [118, 56], size: [46, 38], until: 1, turn: -8, moss: true },
	{ at: [176, 48], size: [50, 40], until: 2, turn: 6, moss: true },
];

/** Pointed stones in the mouth: where, which way, how long, until when. */
const TEETH: readonly (readonly [x: number, y: number, length: number, until: number])[] = [
	[104, 112, 44, 1],
	[136, 94, 50, 0],
	[168, 92, 44, 2],
	[200, 106, 48, 1],
	[98, 260, -40, 3],
	[150, 262, -50, 1],
	[202, 260, -38, 2],
];

function stone({ at: [x, y], size: [width, height], turn = 0, moss }: Stone, isCracked: boolean): string {
	const [w, h] = [width, height];
	// Outline, moss and crack are all built around 0, 0, since `place` turns and moves them
	// together afterwards.
	const shape = soft(
		[-w, 4],
		[-w * 0.72, -h * 0.8],
		[0, -h],
		[w * 0.78, -h * 0.74],
		[w, 6],
		[w * 0.7, h * 0.86],
		[-w * 0.1, h],
		[-w * 0.78, h * 0.8],
	);
	const cover = soft(
		[-w * 0.86, -h * 0.5],
		[-w * 0.5, -h * 0.98],
		[w * 0.2, -h * 1.04],
		[w * 0.84, -h * 0.6],
		[w * 0.5, -h * 0.34],
		[w * 0.1, -h * 0.5],
		[-w * 0.3, -h * 0.26],
	);
	const crack = line(
		"$stone:dark",
		4,
		`M${-w * 0.3} ${-h * 0.5}L${-w * 0.05} ${-h * 0.1}L${-w * 0.25} ${h * 0.2}L0 ${h * 0.6}`,
		0.6,
	);
	const drawing = `<path class="c2" fill="$stone" d="${shape}"/>${moss ? small("$mossy", cover) : ""}${isCracked ? crack : ""}`;
	return `<g class="ink">${place(x, y, turn, drawing)}</g>`;
}

/**
 * A positive length hangs down, a negative one rises. The sign also makes the root bulge away from
 * the tip: for 104, 112, 44 the tip is at y = 156 and the control point at 102.
 */
const tooth = ([x, y, length]: (typeof TEETH)[number]) =>
	`<g class="ink">${small("$stone", `M${x - 15} ${y}L${x} ${y + length}L${x + 15} ${y}Q${x} ${y - Math.sign(length) * 10} ${x - 15} ${y}Z`)}</g>`;

/** Something lives in there, and worries more with every stone. */
function eyes(step: number): string {
	// Steps 0 and 1 show round eyes under slanted brows, 2 and 3 eyes squeezed into > and <, and
	// step 4 none, as the candle appears instead.
	const places = [128, 178];
	if (step >= 4) return "";
	if (step >= 2) {
		const strokes = places.map((x, i) =>
			i ? `M${x + 12} 162L${x - 8} 172L${x + 12} 182` : `M${x - 12} 162L${x + 8} 172L${x - 12} 182`,
		);
		return line("#FFE95A", 7, strokes.join(""));
	}
	const balls = places.map((x) => flat("#FFE95A", oval(x, 172, 15, 16)) + flat("$dark", oval(x - 4, 174, 6, 8)));
	return balls.join("") + line("$dark", 10, "M108 152L142 166M198 152L164 166");
}

/**
 * Two more stones with each step from 2 on: 0, 0, 2, 4, 6. Without the `Math.max`, step 0 would
 * slice to -2 and show four. `until` is there for the type; `stone` doesn't read it.
 */
const rubble = (step: number) =>
	[
		[112, 250, 20, 13],
		[190, 252, 24, 14],
		[150, 240, 26, 20],
		[86, 246, 18, 15],
		[222, 250, 16, 12],
		[168, 254, 18, 12],
	]
		.slice(0, Math.max(0, step - 1) * 2)
		.map(([x, y, w, h], i) => stone({ at: [x, y], size: [w, h], turn: i * 17, until: STEPS }, false))
		.join("");

/** The Dark Hollow: the more of it has fallen, the more light comes out. */
function cave(step: number): string {
	const standing = ({ until }: Stone) => step <= until;
	// One height for each step, growing as the roof sinks. It must have as many entries as
	// `STEPS`, or the path would contain NaN.
	const top = [88, 96, 104, 140, 196][step];
	const hollow = flat("$dark", `M62 262C54 ${top + 60} 96 ${top} 150 ${top}C206 ${top} 246 ${top + 60} 238 262Z`);
	const light = step < 2 ? "" : `<path fill="url(#g-light)" d="${oval(150, 228, 44 + step * 18, 20 + step * 10)}"/>`;
	const flame = step < 4 ? "" : `<g class="ink">${place(150, 234, 0, candle, 1.4)}</g>`;
	// Darkness, light and eyes lie behind teeth and arch. Cracks go by the index after filtering,
	// so they can move to other stones between steps: step 1 cracks the odd four of eight, step 4
	// the first and third of three.
	const { drawing, gradients } = paint(
		`<g class="ink">${hollow}</g>${light}${eyes(step)}${flame}` +
			TEETH.filter(([, , , until]) => step <= until)
				.map(tooth)
				.join("") +
			ARCH.filter(standing)
				.map((each, i) => stone(each, step > 0 && (i + step) % 2 === 0))
				.join("") +
			rubble(step),
		COLORS,
	);
	return picture(WIDTH, HEIGHT, `<defs>${gradients}${LIGHT}</defs>${drawing}`, { margin: 60 });
}

/**
 * The keys run from `shi1-0`, the whole cave, to `shi1-4`.
 */
export default Object.fromEntries(Array.from({ length: STEPS }, (_, step) => [`shi1-${step}`, cave(step)]));

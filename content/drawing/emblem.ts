import { createRequire } from "node:module";
import { ICONS } from "./icons";
import { picture } from "./picture";
import { THINGS } from "./things";

/** A package of flat pictures under the MIT licence; our line, light and shade make them ours in look. */
const FLAT_ICONS = createRequire(import.meta.url)("@iconify-json/fluent-emoji-flat/icons.json") as {
	icons: Record<string, { body: string }>;
};

interface Place {
	/** Turns all colours, in degrees of the colour circle. */
	hue?: number;
	x?: number;
	y?: number;
	/** Length of a side, in a drawing of 64 by 64. */
	size?: number;
	angle?: number;
}

/** A flat picture of the package with light and shade, without the ink line around it. */
export function flatIcon(name: string, { hue = 0, x = 0, y = 0, size = 64, angle = 0 }: Place = {}): string {
	const icon = FLAT_ICONS.icons[name];
	if (!icon) throw new Error(`There is no flat icon "${name}"`);
	// told by its place, so that a drawing stays the same text whatever is drawn before it
	const own = `${name}-${x}-${y}`;
	const body = icon.body
		.replaceAll(/\bid="([^"]+)"/g, `id="${own}-$1"`)
		.replaceAll(/url\(#([^)]+)\)/g, `url(#${own}-$1)`)
		.replaceAll(/#(?:[\da-f]{6}|[\da-f]{3})\b/gi, (color) => (hue ? turned(color, hue) : color));
	const middle = `${x + size / 2} ${y + size / 2}`;
	return `<g class="c1" transform="rotate(${angle} ${middle})"><svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 32 32">${body}</svg></g>`;
}

/** The same colour at another place of the colour circle, as light as it was. */
export function turned(color: string, degrees: number): string {
	const digits = color.length === 4 ? [...color.slice(1)].map((digit) => digit + digit).join("") : color.slice(1);
	const [red, green, blue] = [0, 2, 4].map((at) => Number.parseInt(digits.slice(at, at + 2), 16)) as [
		number,
		number,
		number,
	];
	const angle = (degrees * Math.PI) / 180;
	const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
	const third = (1 - cos) / 3;
	const shift = Math.sqrt(1 / 3) * sin;
	const mixed = [
		red * (cos + third) + green * (third - shift) + blue * (third + shift),
		red * (third + shift) + green * (cos + third) + blue * (third - shift),
		red * (third - shift) + green * (third + shift) + blue * (cos + third),
	];
	return `#${mixed
		.map((value) =>
			Math.max(0, Math.min(255, Math.round(value)))
				.toString(16)
				.padStart(2, "0"),
		)
		.join("")}`;
}

/** An icon of 64 by 64 from parts that are drawn one over the other, each with a line of its own. */
export function emblem(...parts: readonly string[]): string {
	return picture(64, 64, parts.map((part) => `<g class="ink">${part}</g>`).join(""));
}

/** A sign in the lower right corner that tells relatives apart. */
export const sign = (name: string, hue = 0): string => flatIcon(name, { hue, x: 32, y: 32, size: 34 });

/** A picture of the package, with a smaller one as its sign where needed. */
export function iconOf(name: string, options: { hue?: number; with?: string; signHue?: number } = {}): string {
	const { hue, signHue } = options;
	if (!options.with) return emblem(flatIcon(name, { hue }));
	return emblem(flatIcon(name, { hue, x: -2, y: -2, size: 56 }), sign(options.with, signHue));
}

/** Something on the end of a handle: hammers, torches, staves. */
export function onHandle(head: string, place: Place = {}, wood = "#A8643C"): string {
	return emblem(
		`<path class="c1" fill="${wood}" d="M5 54L36 21L43 28L10 60Q3 62 5 54Z"/>`,
		flatIcon(head, { x: 20, y: 0, size: 44, ...place }),
	);
}

/** A sword from the lower left to the upper right. */
export function sword(blade: string, edge: string, guard = "#FFC62E", shape: keyof typeof BLADES = "straight"): string {
	return emblem(
		`<path class="c1" fill="${blade}" d="${BLADES[shape]}"/><path fill="${edge}" d="${EDGES[shape]}"/>`,
		`<path class="c1" fill="#8E4B32" d="M15 41L23 49L11 61Q6 63 3 60Q1 57 4 52Z"/><path class="c1" fill="${guard}" d="M8 32Q12 27 17 32L33 48Q37 53 32 57Q28 59 24 55L9 40Q5 36 8 32Z"/>`,
	);
}

const BLADES = {
	straight: "M50 4L60 4L60 14L29 47L17 35Z",
	broad: "M42 3L62 2L61 22L31 50L14 33Z",
	curved: "M61 4C66 28 48 46 30 49L16 36C30 34 48 26 61 4Z",
	thin: "M62 2L56 14L27 43L21 37L50 8Z",
	flame:
		"M62 2C60 14 56 16 58 24C52 24 50 28 50 36C44 33 40 38 38 44L29 48L16 35L24 28C24 20 30 22 30 14C36 16 40 14 42 7C48 9 56 8 62 2Z",
	thorny: "M50 4L60 4L60 14L54 20L58 27L47 27L42 32L45 39L35 39L29 47L17 35L25 29L24 20L32 22L37 17L36 8L44 10Z",
};
const EDGES = {
	straight: "M58 6L27 42L23 39Z",
	broad: "M59 5L30 46L24 41Z",
	curved: "M61 10C60 28 46 42 30 46L26 43C42 38 54 28 61 10Z",
	thin: "M60 4L26 41L24 39Z",
	flame: "M58 8C54 16 52 22 48 26C40 30 34 36 29 44L24 40C32 34 42 24 58 8Z",
	thorny: "M58 6L27 42L23 39Z",
};

/** A thing of this world, with one of the small things of the art guide as its sign where needed. */
export function thing(name: keyof typeof THINGS, mark?: keyof typeof ICONS): string {
	return emblem(...THINGS[name], ...(mark ? [ownSign(mark)] : []));
}

/** The same as `sign`, of the art guide's small things. */
export const ownSign = (name: keyof typeof ICONS): string =>
	`<g transform="translate(32 32) scale(.53)">${ICONS[name]}</g>`;

/** A piece of clothing with its trimming; `sign` says what it is made of. */
export function garment(shape: keyof typeof GARMENTS, cloth: string, trim: string, mark?: string): string {
	return emblem(
		`<path class="c1" fill="${cloth}" d="${GARMENTS[shape]}"/><path fill="${trim}" d="${TRIMS[shape]}"/>`,
		...(mark ? [mark] : []),
	);
}

const GARMENTS = {
	plate: "M13 6Q20 12 24 8Q32 16 40 8Q44 12 51 6Q60 10 60 20Q52 24 53 34L50 56Q32 64 14 56L11 34Q12 24 4 20Q4 10 13 6Z",
	coat: "M22 4H42Q54 7 58 18L63 40L53 44L49 30L52 60H12L15 30L11 44L1 40L6 18Q10 7 22 4Z",
	robe: "M23 4H41Q52 6 56 18L62 34L52 39L48 30L56 61H8L16 30L12 39L2 34L8 18Q12 6 23 4Z",
	cloak: "M22 5Q32 12 42 5Q56 14 60 58Q46 54 42 61Q32 54 22 61Q18 54 4 58Q8 14 22 5Z",
};
const TRIMS = {
	plate: "M30 14H34V58H30Z M13 34Q32 42 51 34L50.500 40Q32 48 13.500 40Z",
	coat: "M24 4Q32 18 40 4L44 5Q34 24 34 60H30Q30 24 20 5Z",
	robe: "M24 4Q32 18 40 4L44 5Q36 22 32 24Q28 22 20 5Z M9 54H55L56 61H8Z",
	cloak: "M20 7Q32 18 44 7L47 10Q32 26 17 10Z",
};

/** A ring that carries something. */
export function ringWith(metal: string, inner: string, gem: string, hue = 0): string {
	return emblem(
		`<path class="c1" fill-rule="evenodd" fill="${metal}" d="M32 20A21 21 0 1 1 31.900 20ZM32 30A12 12 0 1 0 32.100 30Z"/><path fill="${inner}" d="M22 42A10 10 0 0 1 32 31.500V29A13 13 0 0 0 19 42Z"/>`,
		flatIcon(gem, { x: 15, y: -3, size: 34, hue }),
	);
}

/** A drum with its sticks; the package's own can't be read when it is small. */
export function drum(...marks: readonly string[]): string {
	return emblem(
		'<path class="c1" fill="#F04A5C" d="M6 26H58V48Q58 62 32 62Q6 62 6 48Z"/><path fill="#FFE27A" d="M6 40L19 58L32 44L45 58L58 40V46L46 62L32 50L18 62L6 46Z"/><ellipse class="c1" cx="32" cy="26" rx="27" ry="11" fill="#FFF5E4"/>',
		'<path class="c1" fill="#B5643C" d="M4 3L9 0L34 20L30 25Z M60 3L55 0L30 20L34 25Z"/>',
		...marks,
	);
}

import { INK } from "../../../../../drawing/colors";
import { emblem, thing } from "../../../../../drawing/emblem";
import { box, gradient, picture } from "../../../../../drawing/picture";
import { gift } from "../../../../../drawing/things/boxes";

/** Light, middle and dark of each league, from the first. */
const LEAGUES = [
	["#B9B2D6", "#79729B", "#544D78"],
	["#FFB98A", "#D88447", "#A2562A"],
	["#D6F1FF", "#95CBE2", "#5A93B8"],
	["#FFE58A", "#F6C53D", "#C98A1C"],
	["#B5FFF4", "#4FE0D2", "#1FA3A8"],
] as const;

const WIDTH = 690;

/** A string of flags along an edge. */
function flags(y: number, colors: readonly string[]): string {
	const count = 18;
	const step = WIDTH / count;
	const each = Array.from({ length: count }, (_, i) => {
		const x = i * step;
		const sag = (at: number) => y + 16 * Math.sin((((at / WIDTH) * 3) % 1) * Math.PI);
		return `<path fill="${colors[i % colors.length]}" d="M${x + 3} ${sag(x + 3)}L${x + step - 3} ${sag(x + step - 3)}L${x + step / 2} ${sag(x + step / 2) + 26}Z"/>`;
	});
	return each.join("");
}

type Colors = (typeof LEAGUES)[number];

/** The upper part of a league's window: the stripes of a tent under strings of flags. */
function top([light, middle, dark]: Colors): string {
	const height = 150;
	const stripes = [0, 2, 4, 6, 8, 10]
		.map((i) => i * 60)
		.map(
			(x) => `<path fill="#fff" opacity=".14" d="M${x - 20} ${height}L${x + 20} 0H${x + 78}L${x + 38} ${height}Z"/>`,
		);
	return picture(
		WIDTH,
		height,
		gradient("tent", light, middle) +
			`<clipPath id="window"><rect width="${WIDTH}" height="${height}" rx="22"/></clipPath>` +
			`<g clip-path="url(#window)">${box(0, 0, WIDTH, height, 0, "url(#g-tent)")}${stripes.join("")}` +
			`${flags(2, ["#fff", dark, "#FF8A5C", "#FF8FB0"])}${box(0, height - 8, WIDTH, 8, 0, dark, 0.55)}</g>` +
			`<rect x="1.5" y="1.5" width="${WIDTH - 3}" height="${height - 3}" rx="20.5" fill="none" stroke="${INK}" stroke-width="3"/>`,
		{ bleed: "all" },
	);
}

/** The lower part, behind the buttons. */
const foot = ([light, middle, dark]: Colors) =>
	picture(
		100,
		110,
		gradient("foot", light, middle) +
			box(0, 0, 100, 110, 22, INK) +
			box(3, 3, 94, 104, 19, dark) +
			box(3, 3, 94, 97, 19, "url(#g-foot)"),
		{ slice: [30, 30, 30, 30], bleed: "all" },
	);

/** A ribbon for the first places; the others have a plain one, which the view paints. `size`: times that of a list's. */
function rosette(petals: string, middle: string, tails: string | null, size = 1): string {
	const scaled = (path: string) => path.replace(/\d+/g, (number) => String(Number(number) * size));
	const [x, y] = [32 * size, 30 * size];
	const petal = Array.from(
		{ length: 12 },
		(_, i) =>
			`<ellipse cx="${x}" cy="${11 * size}" rx="${8.5 * size}" ry="${10 * size}" transform="rotate(${i * 30} ${x} ${y})"/>`,
	).join("");
	const ends = tails
		? `<path class="c1" fill="${tails}" d="${scaled("M20 38L12 62L22 57L28 64L33 42Z M44 38L52 62L42 57L36 64L31 42Z")}"/>`
		: "";
	return picture(
		64 * size,
		64 * size,
		`<g class="ink">${ends}<g class="c1" fill="${petals}">${petal}<circle cx="${x}" cy="${y}" r="${20 * size}"/></g></g>` +
			`<circle cx="${x}" cy="${y}" r="${17.5 * size}" fill="${middle}"/>`,
	);
}

const GOLD = ["#FFC93C", "#FFF0B8", "#F0643C"] as const;
const SILVER = ["#B9CBE6", "#F2F8FF", "#4A7DF0"] as const;
const BRONZE = ["#E69A5C", "#FFE2C4", "#4FB04A"] as const;
/** Where the fair ends, the player's own is shown large. */
const LARGE = 3;

/** The ground of a place: gold, silver and bronze, everybody else, and the player. */
function row(edge: string, lip: string, face: string): string {
	return picture(
		106,
		96,
		box(0, 0, 106, 96, 23, edge) +
			box(3, 3, 100, 90, 20, lip) +
			box(3, 3, 100, 84, 20, face) +
			box(18, 6, 70, 4, 2, "#fff", 0.6),
		{ slice: [26, 26, 26, 26] },
	);
}

/** The roof of the stalls. */
function awning(): string {
	const count = 11;
	const step = WIDTH / count;
	const cloth = Array.from({ length: count }, (_, i) => {
		const [x, fill] = [i * step, i % 2 ? "#FFF6E0" : "#F0546A"];
		return `<path class="c1" fill="${fill}" d="M${x} 0H${x + step}V62Q${x + step / 2} 96 ${x} 62Z"/>`;
	});
	return picture(WIDTH, 90, `<g class="ink">${cloth.join("")}</g>`);
}

const arrow = (fill: string, angle: number) =>
	picture(
		48,
		48,
		`<g class="ink"><path class="c1" fill="${fill}" transform="rotate(${angle} 24 24)" d="M24 3L45 25H33V44H15V25H3Z"/></g>`,
	);

export default {
	...Object.fromEntries(
		LEAGUES.flatMap((colors, i) => [
			[`top-${i + 1}`, top(colors)],
			[`foot-${i + 1}`, foot(colors)],
		]),
	),
	"place-1": rosette(...GOLD),
	"place-2": rosette(...SILVER),
	"place-3": rosette(...BRONZE),
	"place-other": rosette("#FFFFFF", "#FFFFFF", null),
	// in the colour of a league, with a middle that keeps its own
	rosette: rosette("#FFFFFF", "#FFFFFF", null, LARGE),
	"rosette-middle": picture(106, 106, `<circle cx="53" cy="53" r="52" fill="#FFF4DC"/>`),
	"row-1": row("#C98526", "#F2B544", "#FFEBA6"),
	"row-2": row("#7E8FB4", "#B4C4E0", "#EEF4FF"),
	"row-3": row("#A8683A", "#DE9C66", "#FFE3C8"),
	"row-other": row("#B98D62", "#E9C998", "#FFFBF0"),
	"row-me": row("#3F8A3A", "#7ED06A", "#E2F9CF"),
	"box-1": emblem(gift("#F04A5C", "#B02A4C", "#FFC62E")),
	"box-2": emblem(gift("#9A5FE8", "#6A3AB4", "#FFF5E4")),
	"box-3": emblem(gift("#5FC84A", "#2E8B4A", "#FFF5E4")),
	"move-1": arrow("#6BE25A", 0),
	"move-2": arrow("#FFC93C", 90),
	"move-3": arrow("#FF7A6E", 180),
	awning: awning(),
	applause: thing("clappingHands"),
};

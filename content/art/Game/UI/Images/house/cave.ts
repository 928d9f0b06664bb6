import { picture } from "../../../../../drawing/picture";
import { flat, huge, large, line, oval, type Point, place, soft } from "../../../../../rigs/kit/shapes";

const ROCK = "#9C9AC8";
const MOSS = "#6FC65A";
const DARK = "#2B1A45";
const CRACK = "#5B4F86";

type Corner = readonly [x: number, y: number, corner?: 0 | 1];

/** The hill with the cave mouth, from whole to ruin. It stands on y 0. */
interface Hill {
	readonly outline: readonly Corner[];
	readonly mouth: readonly Corner[];
	/** Where stone teeth hang. */
	readonly teeth: readonly Point[];
	readonly cracks: string;
	readonly moss: string;
}

const whole: readonly Corner[] = [
	...([
		[-112, 0, 1],
		[-116, -58],
		[-92, -122],
		[-38, -164],
		[28, -168],
		[88, -130],
		[116, -62],
		[112, 0, 1],
	] as const),
];
const opening: readonly Corner[] = [
	[-62, 0, 1],
	[-64, -48],
	[-36, -96],
	[8, -102],
	[48, -84],
	[64, -40],
	[62, 0, 1],
];
const cap =
	"M-92 -122Q-72 -158 -38 -166Q0 -180 40 -166Q74 -154 92 -124Q76 -134 66 -120Q50 -142 30 -134Q14 -146 -4 -134Q-26 -146 -40 -128Q-62 -140 -72 -114Q-84 -122 -92 -122Z";

const hills: readonly Hill[] = [
	{
		outline: whole,
		mouth: opening,
		teeth: [
			[-34, -92],
			[-8, -100],
			[20, -99],
			[44, -84],
		],
		cracks: "",
		moss: cap,
	},
	{
		outline: whole,
		mouth: opening,
		teeth: [
			[-34, -92],
			[-8, -100],
			[44, -84],
		],
		cracks: "M24 -164L14 -142L28 -126L16 -108M-104 -70L-84 -64L-78 -46M96 -100L80 -90L84 -70",
		moss: cap,
	},
	{
		outline: [
			[-112, 0, 1],
			[-116, -58],
			[-92, -120],
			[-52, -148],
			[-30, -126, 1],
			[-6, -134, 1],
			[10, -118, 1],
			[34, -152, 1],
			[84, -128],
			[114, -62],
			[112, 0, 1],
		],
		mouth: opening,
		teeth: [
			[-34, -92],
			[44, -84],
		],
		cracks: "M8 -118L16 -106M-104 -70L-84 -64L-78 -46L-90 -30M96 -100L80 -90L84 -70L74 -58M-52 -146L-46 -118L-58 -100",
		moss: "M-92 -120Q-76 -144 -52 -150Q-44 -142 -42 -136Q-54 -140 -60 -124Q-76 -132 -78 -112Q-86 -120 -92 -120ZM34 -152Q66 -146 86 -126Q74 -132 66 -118Q54 -138 38 -130Q34 -142 34 -152Z",
	},
	{
		outline: [
			[-112, 0, 1],
			[-114, -54],
			[-94, -104],
			[-70, -112, 1],
			[-56, -84, 1],
			[-36, -72, 1],
			[-14, -80, 1],
			[12, -62, 1],
			[40, -74, 1],
			[56, -98, 1],
			[84, -104],
			[110, -54],
			[110, 0, 1],
		],
		mouth: [
			[-58, 0, 1],
			[-58, -36],
			[-30, -58],
			[10, -52],
			[44, -56],
			[58, -30],
			[56, 0, 1],
		],
		teeth: [],
		cracks: "M-94 -84L-80 -68L-88 -46L-76 -30M92 -80L78 -64L86 -40M-30 -72L-34 -60M26 -66L22 -54",
		moss: "M-96 -102Q-84 -114 -70 -112L-66 -102Q-80 -104 -84 -92ZM56 -98Q74 -108 86 -102Q80 -100 76 -92Q66 -96 58 -88Z",
	},
	{
		outline: [
			[-112, 0, 1],
			[-110, -34],
			[-88, -58],
			[-70, -42, 1],
			[-48, -48, 1],
			[-30, -26, 1],
			[2, -34, 1],
			[26, -22, 1],
			[50, -44, 1],
			[78, -60],
			[104, -32],
			[110, 0, 1],
		],
		mouth: [
			[-30, 0, 1],
			[-26, -14],
			[4, -20],
			[24, -12],
			[30, 0, 1],
		],
		teeth: [],
		cracks: "M-92 -40L-80 -26L-86 -12M80 -44L72 -28L84 -14M-50 -42L-56 -24",
		moss: "M-104 -44Q-98 -56 -88 -58L-80 -50Q-92 -52 -94 -40Z",
	},
];

const tooth = ([x, y]: Point) =>
	flat(ROCK, `M${x - 14} ${y - 14}L${x - 10} ${y + 4}L${x + 2} ${y + 32}L${x + 12} ${y + 2}L${x + 14} ${y - 14}Z`) +
	flat("#C9C7EA", `M${x - 10} ${y + 4}L${x + 2} ${y + 32}L${x - 2} ${y - 2}Z`);

/** Somebody looks out as long as there is a roof. */
const eyes = [-15, 15]
	.map((x) => flat("#FFE24A", oval(x, -46, 8, 7)) + flat(DARK, oval(x - 3, -45, 2.6, 4.4)))
	.join("");
const brows = line(DARK, 7, "M-27 -58L-8 -51M27 -58L8 -51");

const rubble = (x: number, size: number) =>
	place(x, -size * 8, 0, large("#8785B5", soft([-16, 8], [-12, -8], [4, -12], [16, -2], [14, 9])), size);

function hill({ outline, mouth, teeth, cracks, moss }: Hill, state: number): string {
	const fallen = [rubble(-92, 0.9), rubble(84, 1.1), rubble(-58, 0.8), rubble(40, 0.9)].slice(
		0,
		Math.max(0, state - 1),
	);
	const drawing =
		huge(ROCK, soft(...outline)) +
		flat(MOSS, moss) +
		(cracks && line(CRACK, 5, cracks)) +
		flat(DARK, soft(...mouth)) +
		(state < 3 ? eyes + brows : "") +
		teeth.map(tooth).join("") +
		fallen.join("");
	return picture(240, 180, `<g transform="translate(120 178)"><g class="ink">${drawing}</g></g>`);
}

/** A standing stone beside the mouth, with less and less left of it. */
function stone(width: number, height: number, state: number): string {
	const [w, h] = [width / 2, height * [1, 1, 0.74, 0.46, 0.24][state]];
	const top: Corner[] =
		state < 2
			? [
					[-w * 0.7, -h * 0.8],
					[-w * 0.1, -h],
					[w * 0.6, -h * 0.78],
				]
			: [
					[-w * 0.8, -h, 1],
					[-w * 0.2, -h * 0.78, 1],
					[w * 0.2, -h * 0.96, 1],
					[w * 0.75, -h * 0.7, 1],
				];
	const cracks =
		state > 0 && state < 4
			? line(CRACK, 4.5, `M${-w * 0.1} ${-h * 0.7}L${w * 0.15} ${-h * 0.5}L${-w * 0.1} ${-h * 0.28}`)
			: "";
	const grass = flat(
		MOSS,
		`M${-w} 0Q${-w * 0.9} -12 ${-w * 0.6} -5Q${-w * 0.4} -14 ${-w * 0.1} -4Q${w * 0.2} -13 ${w * 0.4} -4Q${w * 0.8} -13 ${w} 0Z`,
	);
	const rest = state > 1 ? rubble(w * 0.9, 0.6) : "";
	const drawing = large("#B4B2DA", soft([-w, 0, 1], ...top, [w, 0, 1])) + cracks + grass + rest;
	return picture(
		width + 30,
		height + 6,
		`<g transform="translate(${(width + 30) / 2} ${height + 4})"><g class="ink">${drawing}</g></g>`,
	);
}

export default Object.fromEntries(
	hills.flatMap((shape, state) => [
		[`shi1-${state}`, hill(shape, state)],
		[`shi2-${state}`, stone(52, 78, state)],
		[`shi3-${state}`, stone(62, 60, state)],
	]),
);

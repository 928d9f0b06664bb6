/*
 * Gathers the figures of all enemies under the keys by which cast looks them up. Each entry gives
 * one of the body builders its colours and whatever differs from the plain body: a head, a face, a
 * weapon or extra parts. Extras name a slot relative to another part, and that part may itself be
 * an extra, as with wolfling's scarf and its loose end. A colour value can hold one tone, several
 * tones, or the name of another colour. The bosses are spread in last, so a boss would replace an
 * enemy with the same key.
 */
import { animal } from "./bodies/animal";
import { ball } from "./bodies/ball";
import { blob } from "./bodies/blob";
import { cap, SULKY_BROWS } from "./bodies/cap";
import { flyer } from "./bodies/flyer";
import { human } from "./bodies/human";
import { quad } from "./bodies/quad";
import { bosses } from "./bosses";
import type { Figure, Part } from "./kit/figure";
import { flat, large, line, oval, place, puff, small, star, tufts } from "./kit/shapes";
import { beasts, ears } from "./parts/beasts";
import { candle, hats } from "./parts/hats";
import { mothFeelers, mothWings } from "./parts/moth";
import { outfits } from "./parts/outfits";
import { toppers } from "./parts/toppers";
import { weapons } from "./parts/weapons";

/** Size of those who are built like people but are none. */
const IMP = 0.46;

/**
 * Gives the snuffling its ears, put in behind the head so that the head covers their inner edge.
 * The drawing lies between x 16 and 80, but the pivot is at x 126: the ear swings around a point
 * well inside the head and not around its own root. A looseness of 0.2 keeps that swing small
 * beside the 0.6 to 1 of tails and scarves here. The paints are "$skin:far" and "$blush", so
 * changing those two colours of the figure recolours the ears with it.
 */
const pointedEars: Part = {
	name: "ears",
	on: "head",
	pivot: [126, 110],
	loose: 0.2,
	drawing:
		small("$skin:far", "M80 92C58 74 36 70 16 76C26 100 50 120 78 122Z") +
		flat("$blush", "M72 100C58 88 46 84 34 84C44 98 58 108 72 110Z", 0.6),
};

/**
 * Two brows that fall towards the middle: y grows downwards, so the inner ends at 105 lie 11 units
 * lower than the outer ones at 94. They are fitted to the hoodling, whose eye whites have their
 * centres at (128, 117) and (164, 117) and reach up to 117 - 16.5 = 100.5. Above x 128 the left
 * brow is at about 100.8 and above x 164 the right one is at 100, so both rest on the upper rim of
 * the eyes. Moving the eyes means moving these numbers.
 */
const angry = line("$ink", 6.5, "M112 94L138 105M154 105L176 94");

/**
 * Makes one arm of a stump, drawn as the left one and flipped around its own shoulder when
 * mirrored. The path reaches from -46 to 8 around the origin, so the arm at x 28 covers -18 to 36,
 * and the mirrored one at x 146 covers 138 to 192. The translate has to stand before the scale, or
 * the flip would also turn x negative. The shoulder is drawn at y 112 and swings around y 110.
 * Each call needs a name of its own, since part names must be unique in a figure, and the figure
 * must have a "bark" colour.
 */
const stumpArm = (name: string, x: number, mirrored: boolean): Part => ({
	name,
	on: "body",
	pivot: [x, 110],
	drawing: `<g transform="translate(${x} 112)${mirrored ? " scale(-1 1)" : ""}">${small("$bark", "M6 -10C-12 -12 -30 4 -36 24L-46 30L-34 36L-36 46L-26 40L-18 46L-16 34C-12 22 0 14 8 10Z")}</g>`,
});

/** The enemies by key. */
export const enemies: Record<string, Figure> = {
	dripling: blob({
		colors: { wax: "#A5F7C2 #35C79A", melt: "#E2FFEC", cheek: "#1FA888", fire: "#E9FDFF #5FDCFF@.6 #3B9BF5" },
		topper: toppers.wick,
	}),
	capling: cap({ colors: { cap: "#6FE0F5 #2E86E0" } }),
	burrkin: ball({
		colors: { fur: "#FFC24A #D8702A" },
		body:
			large(
				"$fur",
				"M90 32Q99.9 18.2 111 15.3Q111.1 30.3 116 37.2Q131.1 28.4 142.5 29.9Q136 43.7 137.6 51.9Q155.2 49.5 164.9 55.3Q153 65.4 150.9 73.5Q168 78.1 174.3 87Q159.1 91.7 153.6 98.3Q167.3 109 169.2 119.6Q153.3 118.1 145.4 122Q153.2 137 150.4 147.4Q136.5 140 127.6 140.5Q128.2 157.2 121.1 165.6Q111.6 153.5 103.3 150.7Q96.6 166.1 86.5 171.1Q83.1 156.5 76.7 150.7Q63.9 162.3 52.4 162.9Q55.7 148.3 52.4 140.5Q35.7 146.2 24.9 142.5Q34.3 130.3 34.6 122Q16.8 120.8 8.6 113.3Q22.5 105.7 26.4 98.3Q10.7 90.4 6.4 80.4Q22.3 78.8 29.1 73.5Q18.2 60.3 18.7 49.6Q33.9 54.1 42.4 51.9Q38.1 35.7 43.2 26Q55.2 36 64 37.2Q67.1 20.8 75.9 13.9Q82.5 27.6 90 32Z",
			) + small("#FFE2A8", oval(78, 102, 47, 42)),
		attack: "spin",
	}),
	mothling: flyer({
		colors: {
			wing: "#FFB3E6 #A66BF0",
			wingFar: "#8E55D8",
			fluff: "#FFFDF2 #FFD9EC",
			feeler: "#B678F2",
			tail: "#FFC8E4",
		},
		body:
			large(
				"$fluff",
				"M135 121.1A14.7 14.7 0 0 1 121.3 144.1A15.7 15.7 0 0 1 95.8 156.8A16.1 16.1 0 0 1 66.5 155.3A15.5 15.5 0 0 1 42.8 140.1A14.5 14.5 0 0 1 32.2 115.9A14.3 14.3 0 0 1 38 90.5A15.2 15.2 0 0 1 58.4 71.9A16.1 16.1 0 0 1 87 66.1A15.9 15.9 0 0 1 114.6 74.8A15 15 0 0 1 132.5 95.3A14.3 14.3 0 0 1 135 121.1Z",
			) +
			flat("#FF8AB8", oval(45, 126, 7, 5), 0.8) +
			flat("#FF8AB8", oval(112, 132, 9, 5.5), 0.8),
		wings: mothWings,
		attack: "spit",
		extras: [
			[
				"behind body",
				{
					name: "tail",
					on: "body",
					pivot: [120, 120],
					loose: 0.6,
					drawing:
						small("$tail", "M112 108C140 104 168 122 172 146C160 162 126 160 104 140Z") +
						line("#E58AC0", 5, "M134 112q-2 18 -12 34M154 124q-2 14 -10 28"),
				},
			],
			["before mouth", mothFeelers],
		],
	}),
	sootling: ball({
		colors: { fur: "#B5A6DC #6E5AA6", boot: "#5C4A8C" },
		body:
			large("$fur", puff(88, 96, 66, 60, 13, 1.12)) +
			flat("$fur:light", "M44 66C52 48 68 40 84 40C72 50 62 58 56 72C52 78 42 74 44 66Z", 0.6),
		face: {
			eyes: [
				{ at: [58, 96], rx: 16, ry: 20 },
				{ at: [104, 98], rx: 17, ry: 21 },
			],
			under: flat("$white", `${oval(58, 96, 19, 23)}${oval(104, 98, 20, 24)}`),
			over: "",
			mouth: { at: [80, 130], size: 8, kind: "sulk" },
		},
		soft: 1,
	}),
	snuffling: human({
		colors: {
			skin: "#BFE87A",
			blush: "#6FB84A",
			hairShade: "#7FAE4A",
			cloth: "#A8503C",
			cape: "#A8503C",
			shirt: "#E8C48A",
			boot: "#7A4B3A",
			spoon: "$iron",
		},
		hat: hats.snuffer,
		face: { over: "", mouth: { at: [147, 139], size: 10, kind: "grin" } },
		weapon: weapons.ladle,
		cape: null,
		scale: IMP,
		extras: [["behind head", pointedEars]],
	}),
	puffcap: cap({
		colors: { cap: "#FF8A72 #DB3448", spots: "#FFF3E0", boot: "#8E4A7A" },
		cap:
			large("$cap", "M6 98C0 44 44 8 96 8C148 8 190 46 184 98C180 116 158 122 94 122C30 122 10 114 6 98Z") +
			small("$spots", `${oval(64, 46, 20, 15)}${oval(124, 40, 16, 12)}${oval(152, 82, 18, 16)}`) +
			small("$spots", `${oval(96, 86, 16, 12)}${oval(34, 84, 15, 14)}`) +
			flat("$cap:dark", `${oval(94, 14, 12, 4)}${oval(72, 18, 6, 3)}${oval(116, 18, 6, 3)}`, 0.5),
		face: { mouth: { at: [85, 158], size: 8, kind: "small" }, over: SULKY_BROWS },
		attack: "spit",
		soft: 1.2,
	}),
	mudlop: blob({
		colors: { wax: "#C99A6E #8A5A44", melt: "#E2BC8C", cheek: "#6E4233", shell: "#FFC9A0 #E0785A" },
		topper: toppers.shell,
		face: { mouth: { at: [82, 143], size: 11, kind: "sulk" } },
		height: 22,
	}),
	thornrat: quad({
		colors: { coat: "#C7B6E6 #8878B4", limb: "#FFB4B8", thorn: "#9ED66A #4A9A56", fur: "#F1EAFF" },
		head:
			small("$coat", oval(132, 62, 20, 22)) +
			flat("#FFB3B8", oval(132, 64, 11, 13)) +
			large(
				"$coat",
				"M112 106C110 76 134 60 160 62C184 64 200 82 214 100C226 106 234 114 232 122C218 134 184 140 156 138C130 136 114 126 112 106Z",
			) +
			small("#FF8FA0", oval(230, 114, 10, 8.5)) +
			small("$white", "M196 132L198 144L206 144L208 130Z"),
		tail: line("#FFB4B8", 11, "M44 150C14 160 -14 148 -22 120C-28 100 -14 92 -6 102"),
		face: { over: line("$ink", 5.5, "M146 72L166 80M182 78L200 72"), mouth: { at: [200, 124], size: 8, kind: "flat" } },
		extras: [
			[
				"behind body",
				{
					name: "thorns",
					on: "body",
					pivot: [100, 120],
					drawing:
						large(
							"$thorn",
							"M36 140L10 112L38 116L26 76L56 96L58 50L84 82L102 38L118 80L144 52L142 92L170 84L162 140Z",
						) + line("$thorn:dark", 4, "M58 104L60 78M92 96L98 66M124 96L134 74", 0.4),
				},
			],
		],
	}),
	batkin: flyer({
		colors: { fur: "#FFB0CC #E8588E", wing: "#A0407E", inner: "#FFD9E8" },
		body:
			large(
				"$fur",
				"M40 84C24 60 18 30 26 4C48 14 66 36 74 60C84 57 96 57 106 60C114 36 134 14 158 6C164 34 154 64 138 86C150 110 138 152 88 154C40 152 28 112 40 84Z",
			) +
			flat("$inner", "M46 68C38 50 34 34 36 20C48 32 58 46 62 60ZM130 68C140 52 146 36 146 22C134 32 124 46 118 60Z") +
			flat("$blush", `${oval(46, 130, 9, 6)}${oval(124, 132, 10, 6)}`, 0.7),
		wings: [
			place(
				16,
				-4,
				0,
				large(
					"$wing:far",
					"M118 92C140 56 176 34 214 40C204 52 204 62 208 72C194 70 186 78 184 88C170 84 162 92 160 104C144 100 128 100 118 92Z",
				),
			),
			place(
				18,
				0,
				0,
				large(
					"$wing",
					"M112 104C136 60 182 36 232 48C218 62 216 76 222 90C202 86 192 96 190 110C174 104 162 112 158 128C142 120 122 118 112 104Z",
				) + line("$wing:dark", 4, "M128 102C154 80 186 62 216 54M136 106C156 98 172 96 186 98", 0.4),
			),
		],
		face: { mouth: { at: [82, 134], size: 10, kind: "fang" } },
		beat: 0.13,
	}),
	frostdrip: blob({
		colors: { wax: "#CDF3FF #5AA8F0", melt: "#FFFFFF", cheek: "#3F86D8", ice: "#F2FDFF #8FD0F8" },
		topper: toppers.icicle,
		soft: 0.6,
		face: { mouth: { at: [82, 143], size: 11, kind: "flat" }, over: line("$ink", 5.5, "M48 98L72 105M94 110L120 104") },
	}),
	crowkin: flyer({
		colors: { plume: "#9A78D8 #5A3E9E", wing: "#6A4AB4", beak: "#FFC24A", band: "#E8504F" },
		body:
			large(
				"$plume",
				"M36 112C34 78 58 56 88 54C92 40 104 32 118 32C112 42 114 50 118 58C136 70 144 90 140 112C150 124 166 134 186 136C176 150 152 156 134 148C122 160 104 162 86 160C56 158 38 140 36 112Z",
			) + flat("$blush", oval(112, 132, 10, 6), 0.5),
		wings: [
			large(
				"$wing:far",
				"M116 96C128 60 156 34 190 28C188 42 190 50 196 56C182 60 178 70 178 80C160 100 132 108 116 96Z",
			),
			place(
				22,
				4,
				6,
				large(
					"$wing",
					"M108 108C124 66 164 42 210 44C204 56 204 66 210 76C194 76 186 84 186 96C174 96 168 104 166 114C144 122 120 122 108 108Z",
				),
			),
		],
		face: {
			eyes: [
				{ at: [62, 100], rx: 10.5, ry: 14 },
				{ at: [102, 102], rx: 11.5, ry: 15 },
			],
			under: flat("$white", `${oval(62, 100, 13.5, 17)}${oval(102, 102, 14.5, 18)}`),
			over: line("$ink", 6, "M46 80L72 88M90 90L118 82"),
			mouth: { at: [70, 126], size: 8, kind: "none" },
		},
		extras: [
			[
				"before eyes",
				{
					name: "beak",
					on: "body",
					pivot: [66, 124],
					drawing:
						small("$beak:far", "M28 132C44 134 62 134 82 130C74 146 46 148 28 132Z") +
						small("$beak", "M6 128C24 110 62 108 86 126C64 138 34 138 6 128Z"),
				},
			],
			[
				"before body",
				{
					name: "loot",
					on: "body",
					pivot: [92, 160],
					loose: 0.8,
					drawing: place(78, 204, 12, candle) + line("$beak", 6, "M76 158L74 176M92 160L90 176"),
				},
			],
		],
		attack: "spit",
		feet: [96, 200],
	}),
	woodknock: ball({
		colors: { bark: "#C58A5C #7E4E3A", wood: "#FFD9A0", boot: "#6B4032" },
		body:
			large(
				"$bark",
				"M28 64C24 40 150 36 150 62C148 96 152 126 166 158C142 150 134 168 116 160C100 170 78 170 64 160C46 168 34 152 10 160C26 126 32 96 28 64Z",
			) +
			small("$wood", "M28 60C26 36 152 34 150 60C146 80 34 82 28 60Z") +
			line("#D89A5C", 4, "M48 60C50 48 126 46 130 58C126 70 58 72 52 62M72 60C76 54 104 54 106 58") +
			line("$bark:dark", 4, "M36 104C40 118 38 130 32 142M142 96C140 110 144 122 148 132M104 148L106 158", 0.5),
		face: {
			over: line("$ink", 7, "M38 84L68 94M88 94L120 84"),
			eyes: [
				{ at: [56, 107], rx: 10.5, ry: 13 },
				{ at: [104, 107], rx: 11.5, ry: 14 },
			],
			mouth: { at: [98, 148], size: 11, kind: "sulk" },
		},
		extras: [
			["behind body", stumpArm("armB", 146, true)],
			["front", stumpArm("armF", 28, false)],
			[
				"before eyes",
				{
					name: "nose",
					on: "body",
					pivot: [80, 120],
					drawing:
						small("$bark", "M88 142C66 148 34 144 8 134C4 126 12 122 20 124C44 130 70 130 88 128Z") +
						small("$leaf", "M20 124C8 116 6 104 14 96C26 102 28 114 20 124Z"),
				},
			],
		],
		soft: 0.35,
		height: 20,
		scale: 0.54,
	}),
	lampjaw: ball({
		colors: {
			scale: "#6FE0CE #1F8F9E",
			belly: "#E4FFF0",
			fin: "#FFB05A #EE6A3C",
			boot: "#1F7A8A",
			lamp: "#FFF8B8 #FFC83A",
		},
		body:
			large("$scale", tufts(90, 96, 62, 58, 12, 15, 0.05)) +
			flat("$belly", "M36 118C60 132 120 132 144 116C138 140 116 152 90 152C62 152 42 140 36 118Z") +
			flat("$scale:dark", `${oval(124, 62, 7, 5)}${oval(108, 52, 5, 4)}${oval(138, 80, 5, 4)}`, 0.35),
		face: {
			over: "",
			eyes: [
				{ at: [56, 84], rx: 12, ry: 15 },
				{ at: [102, 84], rx: 13, ry: 16 },
			],
			under: flat("$white", `${oval(56, 84, 15.5, 18.5)}${oval(102, 84, 16.5, 19.5)}`),
			mouth: { at: [76, 118], size: 30, kind: "teeth" },
		},
		extras: [
			[
				"behind body",
				{
					name: "lure",
					on: "body",
					pivot: [104, 40],
					loose: 0.9,
					drawing:
						line("$scale", 7, "M108 46C112 10 76 -14 44 2C36 6 32 12 32 18") +
						small("$lamp", oval(32, 32, 15)) +
						flat("$white", oval(27, 27, 5), 0.9),
				},
			],
			[
				"behind body",
				{
					name: "finB",
					on: "body",
					pivot: [150, 96],
					loose: 0.6,
					drawing: small(
						"$fin",
						"M146 84C164 70 184 66 196 72C190 82 190 90 196 98C190 106 190 114 194 122C178 126 160 118 146 108Z",
					),
				},
			],
		],
		soft: 1,
	}),
	hoodling: human({
		colors: {
			hat: "#6FB87A #2F7A5C",
			trim: "#A8E08A",
			cape: "#2F7A5C",
			cloth: "#2F7A5C",
			shirt: "#C4A878",
			sleeve: "#4A9A6E",
			boot: "#5A4A3E",
			mask: "#3F5A64",
			stone: "#C9CFE4 #8A93B8",
		},
		hat: hats.plainHood,
		cheeks: flat("$mask", "M74 104C100 94 156 94 187 102L186 130C154 134 104 136 74 130Z"),
		face: {
			under: flat("$white", `${oval(128, 117, 12.5, 16.5)}${oval(164, 117, 11, 16.5)}`),
			over: angry,
			mouth: { at: [148, 144], size: 8, kind: "flat" },
		},
		weapon: place(0, 0, 0, weapons.rock, 0.8),
		lean: 0,
		attack: "throw",
		scale: IMP,
	}),
	saltling: ball({
		colors: { salt: "#FFE4EE #F59AC0", facet: "#FFFFFF", boot: "#B8628E" },
		body:
			large("$salt", "M88 14L128 34L134 60L164 78L158 130L120 160H58L20 132L14 84L44 66L50 34Z") +
			flat("$facet", "M88 14L50 34L44 66L86 56ZM44 66L14 84L20 132L50 110Z", 0.55) +
			flat("#D9689C", "M134 60L164 78L158 130L126 112Z", 0.35),
		face: { over: line("$ink", 5.5, "M44 78L68 85M86 85L112 78"), mouth: { at: [78, 128], size: 9, kind: "sulk" } },
		soft: 0.25,
	}),
	rustkin: human({
		colors: {
			plate: "#E89A6A #A8503C",
			trim: "#7FA8B8",
			cloth: "#7FA8B8",
			collar: "#7FA8B8",
			sleeve: "#C9704E",
			cuff: "$trim",
			hand: "#8A4038",
			boot: "#8A4038",
			spoon: "$iron",
		},
		head:
			large("$plate", "M64 150C52 92 76 40 128 38C180 40 202 92 192 148C160 162 96 162 64 150Z") +
			flat("#4A2438", "M92 96C120 90 166 90 192 96V132C164 138 120 138 92 132Z") +
			small("$trim", "M120 40C122 20 130 8 142 2C150 14 150 30 146 44Z") +
			flat("$trim", `${oval(80, 96, 5)}${oval(78, 122, 5)}${oval(84, 142, 4)}`) +
			flat("#5E2E34", `${oval(104, 64, 11, 6)}${oval(170, 74, 7, 9)}`, 0.3),
		cheeks: "",
		top: outfits.armor,
		collar: outfits.gorget,
		cape: null,
		face: {
			color: "#FFE9A0",
			stroke: "#FFE9A0",
			over: "",
			eyes: [
				{ at: [128, 115], rx: 8, ry: 12 },
				{ at: [164, 115], rx: 7.5, ry: 12 },
			],
			mouth: { at: [147, 144], size: 8, kind: "none" },
		},
		weapon: weapons.bentSpoon,
		lean: 24,
		scale: IMP,
	}),
	owlbear: animal({
		colors: { coat: "#C9A0E0 #8A62B4", fur: "#FFF0DC", limb: "#7A54A0", beak: "#FFC24A", tip: "#FFFFFF" },
		ears: large(
			"$coat",
			"M62 66C50 44 46 22 50 6C74 12 94 28 104 46ZM134 44C144 26 164 10 186 6C190 26 184 50 170 70Z",
		),
		head:
			large("$coat", puff(120, 94, 66, 52, 13, 1.1)) +
			flat("$fur", "M84 102C82 72 122 64 140 86C152 66 188 72 190 100C190 128 160 134 142 120C126 136 86 132 84 102Z") +
			`<g class="ink">${small("$beak", "M130 112C140 102 156 102 164 110C160 124 152 134 146 138C138 132 132 122 130 112Z")}</g>`,
		collar: null,
		tail: large("$coat", puff(62, 182, 18, 16, 7, 1.2)),
		weapon: null,
		face: {
			eyes: [
				{ at: [114, 98], rx: 11, ry: 15 },
				{ at: [166, 96], rx: 10, ry: 14.5 },
			],
			mouth: { at: [147, 140], size: 6, kind: "none" },
		},
		attack: "thrust",
		scale: 0.5,
	}),
	emberdrip: blob({
		colors: { wax: "#FFE06A #F2602E", melt: "#8A4A5E #5E3048", cheek: "#C9304A" },
		topper: toppers.ember,
		attack: "spit",
		face: { over: line("$ink", 6, "M46 100L72 107M92 112L122 105") },
	}),
	gearbug: ball({
		colors: { brass: "#FFE88A #E8A030@.55 #B8662A", trim: "#C9704E", boot: "#8A4A3A", steel: "#DDE8F8 #9AB0D4" },
		body:
			large("$brass", "M22 110C18 62 52 28 98 28C144 28 172 66 168 112C166 142 134 154 96 154C56 154 26 142 22 110Z") +
			line("$brass:dark", 5, "M96 30C110 60 114 110 106 152M132 40C150 62 158 90 156 120", 0.4) +
			flat("$trim", "M24 104C20 82 30 62 46 52C66 66 84 88 88 118C88 136 78 150 62 148C40 142 28 128 24 104Z") +
			small("$gold", `${oval(128, 70, 6)}${oval(136, 104, 6)}${oval(122, 134, 5)}`),
		face: {
			over: line("$ink", 5.5, "M30 84L52 92M64 92L86 86"),
			eyes: [
				{ at: [44, 108], rx: 9, ry: 13 },
				{ at: [72, 110], rx: 10, ry: 13.5 },
			],
			under: flat("$cream", `${oval(44, 108, 12, 16)}${oval(72, 110, 13, 16.5)}`),
			mouth: { at: [60, 134], size: 8, kind: "flat" },
		},
		extras: [
			[
				"behind body",
				{
					name: "key",
					on: "body",
					pivot: [150, 70],
					loose: 0.8,
					drawing: place(
						148,
						72,
						40,
						small("$steel", "M-5 6V-26H5V6Z") +
							small(
								"$steel",
								"M0 -26C-14 -22 -34 -30 -32 -46C-30 -62 -8 -62 0 -48C8 -62 30 -62 32 -46C34 -30 14 -22 0 -26ZM-18 -46a6 6 0 1 0 .1 0ZM18 -46a6 6 0 1 0 .1 0Z",
							),
					),
				},
			],
			[
				"behind body",
				{
					name: "feelers",
					on: "body",
					pivot: [52, 56],
					loose: 0.8,
					drawing:
						line("$brass:dark", 6, "M48 60C42 38 30 26 14 22M66 50C64 32 56 18 42 10") +
						small("$steel", `${oval(12, 20, 8)}${oval(40, 8, 8)}`),
				},
			],
		],
		soft: 0.3,
	}),
	ghostling: flyer({
		colors: { sheet: "#FFFFFF #C6D4F4", patch: "#9AC4F5", patch2: "#FFC4DC" },
		body:
			large(
				"$sheet",
				"M22 110C20 60 48 30 88 30C130 30 156 62 154 108C154 134 164 150 178 160C164 166 152 162 144 154C138 168 124 172 112 160C102 176 84 176 76 162C66 174 48 172 42 156C34 162 26 160 20 154C24 140 22 126 22 110Z",
			) +
			flat("$patch", "M112 58L138 64L132 90L106 84Z") +
			line("$ink", 3, "M112 62L110 66M122 60V65M134 66L130 68M134 80L130 79M122 86L123 82M110 82L112 78", 0.45) +
			flat("$patch2", "M38 132L58 128L62 148L42 152Z") +
			flat("$blush", `${oval(40, 116, 8, 5.5)}${oval(118, 118, 10, 6)}`, 0.7),
		face: {
			eyes: [
				{ at: [58, 94], rx: 11, ry: 16 },
				{ at: [98, 96], rx: 12, ry: 17 },
			],
			mouth: { at: [78, 122], size: 9, kind: "small" },
		},
		hover: 60,
		feet: [92, 176],
	}),
	ashmonk: human({
		colors: {
			hat: "#C9C6DC #817C9E",
			trim: "#E4E0F0",
			cape: "#817C9E",
			cloth: "#817C9E",
			dress: "#B8B4CE #7A7598",
			hem: "#E4E0F0",
			belt: "#C9704E",
			sleeve: "#A5A0C0",
			boot: "#6A6488",
			skin: "#7E6A9A",
			hairShade: "#5E4A80",
			blush: "#A08AC0",
			pot: "#E89A5A #A8503C",
		},
		hat: hats.plainHood,
		top: outfits.dress,
		face: { color: "#FFE48A", stroke: "#FFE48A", over: "", mouth: { at: [147, 140], size: 8, kind: "none" } },
		weapon: weapons.smokingBowl,
		lean: 0,
		attack: "cast",
		scale: IMP,
	}),
	dreadcap: cap({
		colors: { cap: "#8A62C8 #4E2F8A", spots: "#FFF1D6", stem: "#E4D4F8 #B89ADA", boot: "#5E3A8E" },
		cap:
			large(
				"$cap",
				"M4 100C10 70 34 50 50 34C58 10 84 -8 110 -14C112 2 120 10 130 16C156 34 182 68 186 100C180 118 158 122 94 122C30 122 10 116 4 100Z",
			) +
			small("$spots", "M62 66C60 42 120 36 124 62C126 76 118 82 114 84L112 98H76L74 86C66 82 62 76 62 66Z") +
			flat("#4E2F8A", `${oval(80, 66, 9, 10)}${oval(106, 64, 9, 10)}`) +
			line("#4E2F8A", 4, "M86 88V97M94 88V97M102 88V97"),
		face: { mouth: { at: [85, 158], size: 10, kind: "fang" } },
	}),
	wolfling: quad({
		colors: { coat: "#8FA0DC #4E5CA4", fur: "#E4EAFF", limb: "#5F6CB4", glowing: "#FFF3A0 #FF9A4A" },
		head:
			large(
				"$coat",
				"M112 62C108 40 110 20 118 6C134 16 146 32 152 52ZM166 52C172 32 186 16 202 10C206 28 202 50 192 66Z",
			) +
			large(
				"$coat",
				"M100 104C98 70 126 50 158 50C186 50 204 66 210 86C226 94 236 106 232 116C220 132 188 142 156 142C130 142 114 138 106 130L90 132L98 118L84 110Z",
			) +
			flat(
				"$fur",
				"M106 130L90 132L98 119L88 112C108 116 128 110 142 118C160 130 184 118 204 110C220 104 232 108 231 116C220 132 188 141 156 141C130 141 114 137 106 130Z",
			) +
			small("#34183F", oval(228, 104, 9, 8)),
		tail:
			large("$coat", "M50 148C24 158 -10 140 -14 104C-14 88 2 82 10 92C16 108 34 118 54 120Z") +
			small("$fur", "M-14 108C-14 88 2 82 10 92C12 100 16 106 22 110C12 116 0 116 -14 108Z"),
		face: {
			under: flat("$fur", `${oval(158, 92, 12, 16)}${oval(192, 88, 11, 15.5)}`),
			over: line("$ink", 5.5, "M144 74L168 81M184 80L202 72"),
			mouth: { at: [206, 122], size: 9, kind: "fang" },
		},
		extras: [
			[
				"behind head",
				{
					name: "scarf",
					on: "body",
					pivot: [140, 130],
					drawing: small(
						"$glowing",
						"M112 112C126 104 164 120 170 138C166 154 150 156 136 148C120 140 106 128 112 112Z",
					),
				},
			],
			[
				"behind scarf",
				{
					name: "scarfEnd",
					on: "body",
					pivot: [118, 128],
					loose: 1,
					drawing: small(
						"$glowing",
						"M124 118C100 108 70 112 44 96C46 108 50 114 58 120C46 122 38 128 34 136C64 142 98 142 124 138Z",
					),
				},
			],
		],
	}),
	starbane: flyer({
		colors: { night: "#7C86F0 #3A3A9E", star: "#FFF6B0 #FFC23A", arm: "#6A6AE0 #3A3A9E" },
		body:
			large(
				"$night",
				"M16 116C10 64 46 28 90 28C136 28 168 66 164 116C154 134 142 124 132 130C122 138 114 126 104 130C94 140 84 128 74 132C62 138 54 126 44 130C32 134 20 130 16 116Z",
			) +
			flat(
				"$white",
				`${star(40, 62, 6, 2.4, 4)}${star(140, 84, 6, 2.4, 4)}${star(118, 44, 5, 2, 4)}${oval(58, 46, 2.5)}${oval(148, 106, 2.5)}`,
			) +
			small("$star", star(96, 68, 22, 11)),
		face: {
			eyes: [
				{ at: [60, 104], rx: 10, ry: 13 },
				{ at: [102, 106], rx: 11, ry: 14 },
			],
			under: flat("$white", `${oval(60, 104, 13, 16.5)}${oval(102, 106, 14, 17.5)}`),
			over: line("$ink", 5.5, "M44 86L70 92M92 94L118 88"),
			mouth: { at: [80, 126], size: 7, kind: "flat" },
		},
		extras: [30, 66, 102, 138].map(
			(x, i) =>
				[
					"behind body",
					{
						name: `arm${i}`,
						on: "body",
						pivot: [x, 122],
						loose: 1,
						drawing: small(
							"$arm",
							`M${x - 9} 120C${x - 14} 142 ${x + 8} 152 ${x - 2} 178C${x - 4} 188 ${x + 8} 188 ${x + 11} 178C${x + 18} 150 ${x + 2} 142 ${x + 9} 122Z`,
						),
					},
				] as const,
		),
		attack: "spit",
		feet: [92, 190],
		hover: 90,
	}),
	obsidian: ball({
		colors: { glass: "#E08AB8 #7E2F66", facet: "#FFD4EA", crack: "#FFD24A", boot: "#6A2858", bark: "$glass" },
		body:
			large("$glass", "M60 20L112 12L146 44L170 88L154 146L112 164H56L16 140L8 86L30 46Z") +
			flat("$facet", "M60 20L30 46L8 86L44 78L70 50ZM112 12L60 20L70 50L104 40Z", 0.45) +
			line("$crack", 7, "M146 56L126 74L138 96L118 120L126 144"),
		face: {
			over: line("$ink", 7, "M36 84L66 94M86 94L116 84"),
			mouth: { at: [76, 134], size: 11, kind: "flat" },
			eyes: [
				{ at: [54, 106], rx: 10.5, ry: 13 },
				{ at: [98, 106], rx: 11.5, ry: 14 },
			],
			under: flat("$white", `${oval(54, 106, 13.5, 16)}${oval(98, 106, 14.5, 17)}`),
		},
		extras: [
			[
				"behind body",
				{
					name: "armB",
					on: "body",
					pivot: [156, 104],
					drawing: small("$glass", "M148 92L184 100L192 134L172 150L156 132Z"),
				},
			],
			[
				"front",
				{
					name: "armF",
					on: "body",
					pivot: [22, 108],
					drawing:
						small("$glass", "M28 94L-4 108L-12 140L10 154L28 134Z") + flat("$facet", "M28 94L-4 108L8 116Z", 0.5),
				},
			],
		],
		soft: 0.2,
		height: 18,
		scale: 0.54,
	}),
	nightling: human({
		colors: {
			skin: "#6FC0C4",
			hairShade: "#3F8A98",
			blush: "#F08AA8",
			hair: "#3F8FA0 #245470",
			hairLine: "#6FC0C4",
			rags: "#4FA0A8 #2A5E7A",
			cloth: "#357A90",
			sleeve: "#458F9E",
			iron: "#C9CFE4 #8A93B8",
		},
		hair: large(
			"$hair",
			"M88 128C74 136 58 124 62 108C44 104 36 84 44 66C56 74 62 72 64 62C66 38 86 18 112 12C110 26 116 32 126 32C136 18 154 14 172 22C164 32 168 40 176 46C194 58 198 84 188 110C182 96 176 88 168 82C148 98 122 102 102 100C96 108 92 118 88 128Z",
		),
		top: outfits.rags,
		cape: null,
		face: { color: "#FFFFFF", stroke: "#FFFFFF", over: "", mouth: { at: [147, 140], size: 8, kind: "sulk" } },
		weapon: weapons.deadLantern,
		lean: 0,
		scale: IMP,
	}),
	pilfer: animal({
		colors: { coat: "#B9C2D6 #7C88A8", fur: "#FFFFFF", limb: "#5A6486", scarf: "#FF8A4A", sack: "#F0D09A #C4955A" },
		ears: ears.round("#8B96B4"),
		head: beasts.raccoon,
		tail:
			large("$coat", "M88 194C50 208 6 190 -4 150C-8 126 14 118 24 134C34 154 62 164 90 168Z") +
			flat(
				"$limb",
				"M-4 150C-6 138 -2 128 6 126C14 136 20 146 26 152C18 160 8 164 0 164ZM22 184C28 176 34 168 42 162L60 168C54 178 48 188 44 196Z",
			),
		weapon: null,
		face: {
			under: flat("$fur", `${oval(114, 104, 12.5, 16.5)}${oval(164, 96, 10.5, 15.5)}`),
			mouth: { at: [174, 130], size: 10, kind: "grin" },
		},
		extras: [
			[
				"behind tail",
				{
					name: "sack",
					on: "body",
					pivot: [92, 150],
					loose: 0.5,
					drawing:
						place(8, 62, -24, candle) +
						place(34, 50, -4, candle) +
						place(58, 58, 16, candle) +
						large("$sack", "M12 70C22 58 58 56 72 66C98 92 102 146 74 166C44 180 -6 172 -20 142C-28 112 -8 88 12 70Z") +
						line("$leather", 7, "M14 76C30 84 56 82 72 72") +
						line("$sack:dark", 4, "M16 100C10 112 8 126 12 140M58 96C66 108 70 120 68 134", 0.4),
				},
			],
		],
		scale: 0.52,
	}),
	...bosses,
};

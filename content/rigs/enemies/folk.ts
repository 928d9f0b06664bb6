/*
 * Builds a table of figures, each from one call to human that takes a palette, drawings for the
 * parts that differ and a few pose settings. The shared drawings hold names such as "$skin" rather
 * than fixed colours, so one hat or weapon takes on the colours of whoever wears it once paint
 * looks them up. The constants come first because the table reads them while the module loads. The
 * enemies index spreads this table after flyers and before beastlings and bosses, so a key
 * repeated in a later table replaces the one here.
 */
import { human } from "../bodies/human";
import type { Figure, Part } from "../kit/figure";
import { flat, large, line, oval, place, small } from "../kit/shapes";
import { hats } from "../parts/hats";
import { outfits } from "../parts/outfits";
import { weapons } from "../parts/weapons";

/**
 * The scale shared by snuffling, hoodling, rustkin, ashmonk and nightling, so a change here
 * resizes all five. The one called ladle sets 0.78 instead, about 1.7 times as much.
 */
const IMP = 0.46;

/**
 * A single ear shape with its inner side painted after it, and so on top. Snuffling and ladle
 * share this object and put it behind the head. Its colours stay names until paint: snuffling's
 * "#BFE87A" goes 0.32 of the way to ink for "$skin:far" and becomes "#95A86B".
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
 * Two brow strokes whose inner ends, at y 105, lie lower than the outer ones at 94, which makes
 * the frown. As a face's "over" they show in the calm and hurt looks but not in "out". They are
 * fixed in place: at x 128 the left stroke is near y 101, right on the top edge of hoodling's
 * white ring (117 - 16.5 = 100.5), so eyes that move need strokes that move too.
 */
const angry = line("$ink", 6.5, "M112 94L138 105M154 105L176 94");

/** Those who were people once, or would like to be. */
export const folk: Record<string, Figure> = {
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
	ladle: human({
		colors: {
			skin: "#A8DE6A",
			blush: "#5FA846",
			hairShade: "#6F9E42",
			cloth: "#5B3AB8",
			cape: "#7A48D0",
			shirt: "#FFD76A",
			boot: "#4A2A5E",
			spoon: "$iron",
		},
		hat: hats.snuffer,
		face: { over: angry, mouth: { at: [147, 141], size: 13, kind: "grin" } },
		weapon: place(0, 0, 0, weapons.ladle, 1.25),
		scale: 0.78,
		extras: [["behind head", pointedEars]],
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
};

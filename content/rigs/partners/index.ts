import { ANIMAL_EYES, animal, EYE_RINGS } from "../bodies/animal";
import { bird, blush } from "../bodies/bird";
import { human } from "../bodies/human";
import { snail } from "../bodies/snail";
import { stub } from "../bodies/stub";
import type { Figure } from "../kit/figure";
import { flat, large, line, oval, place, puff, small, soft, star, tufts } from "../kit/shapes";
import { beasts, ears } from "../parts/beasts";
import { hair, hairBehind } from "../parts/hair";
import { candle, hats } from "../parts/hats";
import { outfits } from "../parts/outfits";
import { antler, castle, jarHat, spectacles } from "../parts/props";
import { weapons } from "../parts/weapons";
import { dragonfly, golem, heron, jelly } from "./wonders";

/** The partners by key. */
export const partners: Record<string, Figure> = {
	badger: animal({
		colors: {},
		ears: ears.round("#6F82A8"),
		head: beasts.badger,
		face: { under: EYE_RINGS },
		weapon: weapons.mallet,
	}),
	sparrow: bird({
		colors: { plume: "#D99A62 #A8663F", belly: "#FFEBCB", wing: "#9A5A3C", cap: "#7A4330" },
		body: undefined,
		face: { under: blush },
		weapon: weapons.slingshot,
		lean: 44,
		extras: [
			[
				"before body",
				{
					name: "cap",
					on: "body",
					pivot: [120, 60],
					line: 0,
					drawing: flat(
						"$cap",
						"M64 92C70 66 92 54 122 54C152 54 172 66 182 90C160 82 140 90 128 84C110 92 88 82 64 92Z",
					),
				},
			],
			[
				"before eyes",
				{
					name: "crest",
					on: "body",
					pivot: [120, 54],
					loose: 0.8,
					drawing: small(
						"$cap",
						soft([106, 56, 1], [98, 40], [82, 30, 1], [102, 28], [110, 34], [112, 16, 1], [124, 30], [132, 56, 1]),
					),
				},
			],
		],
	}),
	stub: stub({ weapon: weapons.match }),
	mage: human({
		colors: {
			hair: "#FF9BC4 #F0559A",
			hat: "#6FF0DC #1E9BB0",
			brim: "#37C4C4",
			cloth: "#22A6B3",
			shirt: "#FFF6E6",
			boot: "#7A4A9E",
			belt: "#7A4A9E",
			gem: "#FF8AC0",
		},
		hair: hair.underHat,
		hairBehind: hairBehind.long,
		hat: hats.witch,
		cape: null,
		weapon: weapons.crystalWand,
		attack: "cast",
		scale: 0.6,
	}),
	hedgehog: animal({
		colors: {
			coat: "#A87858 #7F5240",
			fur: "#FFE9C8",
			limb: "#C98F68",
			scarf: "#E86A4F",
			spike: "#B88A66 #74493C",
			bow: "$timber",
			fletch: "#E86A4F",
		},
		head: beasts.hedgehog,
		hat: place(
			124,
			44,
			-8,
			large("$leaf", "M-58 14C-40 -30 10 -48 62 -34C54 -4 14 28 -58 14Z") +
				line("$leaf:dark", 4, "M-50 12C-20 6 20 -10 52 -30M-10 2L-6 -16M14 -8L22 4", 0.4),
		),
		tail: null,
		weapon: place(0, -6, 0, weapons.bow, 0.66),
		lean: 4,
		attack: "shoot",
		extras: [
			[
				"back",
				{
					name: "spikes",
					on: "head",
					pivot: [104, 110],
					drawing: large("$spike", tufts(92, 104, 58, 62, 15, 24, 0.2)),
				},
			],
		],
	}),
	frog: animal({
		colors: { coat: "#8FE06A #3FA862", fur: "#F4FFD0", limb: "#5FBF62", scarf: "#FF9AC4", pad: "#5FCFA0 #2E9A7E" },
		head: beasts.frog,
		tail: null,
		hat:
			large(
				"$pad",
				"M72 44C64 26 96 10 130 12C162 12 186 26 178 42C172 56 150 58 132 58L126 44L116 58C96 58 78 56 72 44Z",
			) +
			small("#FF9AC4", puff(138, 14, 17, 13, 7, 1.25)) +
			flat("$gold", oval(138, 14, 7, 6)),
		face: {
			eyes: [
				{ at: [86, 72], rx: 10, ry: 12 },
				{ at: [166, 68], rx: 9, ry: 12 },
			],
			mouth: { at: [130, 112], size: 30, kind: "wide" },
		},
		weapon: weapons.blowpipe,
		lean: -18,
		attack: "shoot",
	}),
	rabbit: animal({
		colors: { coat: "#FFFFFF #D5DCF2", fur: "#FFFFFF", limb: "#E4E9F8", scarf: "#FF6F5E", lens: "#BDEBFF #6FB6EE" },
		ears: ears.long("$coat"),
		head: beasts.rabbit,
		tail: large("$white", puff(62, 176, 20, 19, 8, 1.15)),
		hat:
			line("$leather", 9, "M54 82C84 62 150 58 186 72") +
			small("$brass", `${oval(112, 62, 24, 19)}${oval(160, 60, 20, 18)}`) +
			small("$lens", `${oval(112, 62, 15, 11.5)}${oval(160, 60, 12.5, 11)}`),
		face: {
			eyes: ANIMAL_EYES.map((eye) => ({ ...eye, at: [eye.at[0], eye.at[1] + 6] as const })),
			mouth: { at: [172, 132], size: 9, kind: "smile" },
		},
		weapon: weapons.boomerang,
		lean: 34,
		attack: "throw",
	}),
	snail: snail({
		colors: { slime: "#FFD9A0 #E8A25C", stone: "#C9D3EE #8E9CC8", cloth: "#E8504F" },
		shell: castle,
	}),
	baker: human({
		colors: {
			hair: "#C98A4E #9A5F34",
			hat: "#FFFFFF #E4E6F4",
			apron: "#FFFFFF",
			shirt: "#8FC4F0",
			cloth: "#E8605A",
			brow: "#8A5230",
			boot: "#8A5A3A",
		},
		hair: hair.underHat,
		hat: hats.chef,
		top: outfits.apron,
		cape: null,
		weapon: weapons.bun,
		lean: 0,
		attack: "throw",
		scale: 0.6,
	}),
	owl: bird({
		colors: {
			plume: "#C79468 #8E5A42",
			belly: "#FFE9C8",
			wing: "#7F4E3C",
			disc: "#FFF1D6",
			cap: "#5566C8 #36428F",
			leg: "#F09A3A",
		},
		body: beasts.owl,
		tail: null,
		face: {
			eyes: [
				{ at: [116, 108], rx: 11, ry: 14 },
				{ at: [164, 106], rx: 10, ry: 14 },
			],
			over: spectacles,
		},
		hat:
			large("$cap", "M84 52C84 66 166 64 166 48L164 30H86Z") +
			large("$cap", "M48 32L124 6L204 24L130 52Z") +
			line("$gold", 4, "M128 28C100 34 74 38 66 50V62") +
			small("$gold", "M59 58H73L76 80H56Z"),
		weapon: weapons.quill,
		lean: 28,
		attack: "cast",
	}),
	fox: animal({
		colors: {
			coat: "#FF9A5A #E0562E",
			fur: "#FFF4E4",
			limb: "#6E3B4A",
			scarf: "#4FB870",
			bow: "#8E5A3C",
			fletch: "#4FB870",
		},
		ears: ears.pointed("$coat"),
		head: beasts.fox,
		tail:
			large("$coat", "M88 192C56 204 14 192 2 150C-4 124 8 100 26 92C26 118 44 134 62 142C78 150 90 160 90 172Z") +
			small("$fur", "M3 152C-4 124 8 100 26 92C26 108 32 120 42 130C28 130 14 138 3 152Z"),
		hat:
			large(
				"$leaf",
				"M44 122C30 76 62 34 116 32C156 32 178 52 182 78C158 64 116 66 96 90C84 106 84 122 78 136C62 142 48 136 44 122Z",
			) + line("$leaf:dark", 4, "M112 34C88 46 68 70 60 104M142 38C156 44 166 52 172 62", 0.4),
		weapon: place(0, -14, 0, weapons.bow, 0.82),
		lean: 6,
		attack: "shoot",
	}),
	mole: animal({
		colors: {
			coat: "#A695C8 #6F5E9A",
			fur: "#E4D8F4",
			limb: "#FFB4B0",
			scarf: "#FFB43A",
			hat: "#FFD75A #EE9A2C",
			stone: "#C9CFE4 #8A93B8",
		},
		head: beasts.mole,
		tail: null,
		hat:
			place(118, 24, -2, candle) +
			large("$hat", "M58 72C54 34 82 16 114 16C150 16 176 38 174 66C148 82 88 86 58 72Z") +
			large("$hat", "M46 76C42 64 54 62 62 66C92 80 146 78 174 60C188 54 198 64 190 72C160 94 72 98 46 76Z"),
		face: {
			eyes: [
				{ at: [122, 106], rx: 8.5, ry: 11.5 },
				{ at: [164, 102], rx: 7.5, ry: 11 },
			],
			under: flat("$fur", `${oval(122, 106, 12, 15)}${oval(164, 102, 10.5, 14.5)}`),
			mouth: { at: [176, 130], size: 10, kind: "smile" },
		},
		weapon: weapons.rock,
		lean: 0,
		attack: "throw",
		extras: [
			[
				"before handB",
				{
					name: "claws",
					on: "handB",
					pivot: [188, 190],
					drawing: small("$bone", "M176 196L170 212L182 202ZM184 200L184 218L192 202ZM194 198L202 212L200 192Z"),
				},
			],
			[
				"before armF",
				{
					name: "paw",
					on: "armF",
					pivot: [74, 198],
					drawing:
						small("$limb", oval(74, 200, 15, 12)) +
						small("$bone", "M62 204L54 218L68 210ZM70 208L68 224L78 210ZM80 206L86 220L88 202Z"),
				},
			],
		],
	}),
	stag: animal({
		colors: { coat: "#E0A066 #B06A42", fur: "#FFF0D8", limb: "#7A4B3A", moss: "#A8DC6A #5C9E48", blossom: "#FFC4DC" },
		ears: antler(-1, 88) + antler(1, 146) + ears.leaf("#D08E5A"),
		head: beasts.stag,
		collar: large("$moss", puff(120, 152, 50, 17, 11, 1.15)),
		tail: large("$moss", "M96 150C66 160 44 184 34 208C46 204 52 210 58 216C66 208 76 210 84 216L130 180Z"),
		attack: "thrust",
		weapon: null,
	}),
	jelly,
	tinker: human({
		colors: {
			hair: "#F4F4FF #B9BEDC",
			dress: "#B8805A #8E5A44",
			hem: "#FFD98A",
			shirt: "#E8C49A",
			sleeve: "#D9A05E",
			cloth: "#C2557A",
			collar: "#C2557A",
			belt: "$gold",
			brow: "#9A9EC0",
			boot: "#6B4A3E",
		},
		hair:
			large("$hair", puff(112, 18, 30, 26, 10, 1.15)) +
			hair.underHat +
			line("$hairLine", 4, "M98 14C104 6 116 6 122 12M84 74C96 66 110 62 124 62", 0.4),
		hat:
			line("$leather", 9, "M62 92C90 74 150 68 190 80") +
			small("$brass", `${oval(122, 74, 24, 19)}${oval(166, 74, 20, 18)}`) +
			small("#C9F0FF", `${oval(122, 74, 15, 11.5)}${oval(166, 74, 12, 11)}`),
		top: outfits.dress,
		cape: null,
		weapon: place(0, -10, 0, weapons.cutleryBow, 0.8),
		lean: -8,
		attack: "shoot",
		scale: 0.6,
	}),
	bear: animal({
		colors: {
			coat: "#FFCB5A #E08F2E",
			fur: "#FFF0C8",
			limb: "#C9762A",
			scarf: "#E8605A",
			jar: "#E4F6FF #A9D4F0",
			honey: "#FFC23A #F0902A",
		},
		ears: ears.round("#F0A83E", 58, 158),
		head: beasts.bear,
		hat: jarHat,
		tail: large("$coat", oval(60, 180, 18, 17)),
		weapon: weapons.hiveFlail,
		lean: 30,
	}),
	heron,
	golem,
	dragonfly,
	salamander: animal({
		colors: {
			coat: "#FF7A5E #D8344A",
			fur: "#FFE08A",
			limb: "#B82A4A",
			scarf: "$gold",
			mane: "#FFF08A #FFB02E@.4 #FF6A2A",
		},
		head: beasts.salamander,
		face: { under: flat("$fur", `${oval(114, 104, 13, 17)}${oval(164, 96, 11.5, 16)}`) },
		collar: null,
		tail:
			large("$coat", "M92 196C60 214 14 206 0 172C-8 148 8 130 22 138C24 160 50 172 90 168Z") +
			small("$mane", "M4 176C-16 160 -14 134 6 112C8 124 16 126 22 124C30 130 32 142 26 152C20 162 12 168 4 176Z"),
		weapon: weapons.coalHammer,
		lean: 44,
		extras: [
			[
				"behind head",
				{
					name: "mane",
					on: "head",
					pivot: [92, 110],
					loose: 0.7,
					drawing: large(
						"$mane",
						"M130 40C136 18 124 0 104 -12C104 4 96 12 86 16C80 4 66 -4 48 -4C56 10 52 22 46 30C32 26 16 30 6 42C20 46 26 56 26 66C14 70 2 82 0 98C14 94 26 100 30 108C22 118 20 134 28 148C38 138 52 138 62 144L130 120Z",
					),
				},
			],
		],
	}),
	moonhare: animal({
		colors: { coat: "#EEF2FF #A9B4E4", fur: "#FFFFFF", limb: "#8F9AD4", scarf: "#5A5FC8", moon: "#FFFBD6 #FFD966" },
		ears: ears.crescent("$coat"),
		head: beasts.rabbit,
		tail: large("$white", puff(62, 176, 20, 19, 8, 1.15)),
		face: { mouth: { at: [172, 132], size: 9, kind: "smile" }, under: flat("$moon", star(146, 64, 16, 6, 4)) },
		weapon: weapons.moonDisk,
		lean: 62,
		attack: "throw",
	}),
};

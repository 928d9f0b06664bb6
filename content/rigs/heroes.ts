/*
 * Builds a table of figures by passing human a palette, a choice of shared drawings and pose
 * settings for each hero. Colours reach the drawings by name, so the same hair, hat or weapon
 * looks different on each wearer, and a value like "$trim" makes one colour follow another.
 * Anything beyond the usual body goes into extras, as pairs of a place in the drawing order and a
 * part. The constants above the table are used while it is being built and must stay above it. The
 * mothWings here is a local function, separate from the export of that name in parts/moth; it is
 * given "$wing" or "$wingFar" because paint rejects a gradient written straight into a fill.
 */
import { human, STERN_BROWS } from "./bodies/human";
import type { Figure, Part } from "./kit/figure";
import { flat, large, line, oval, place, small, star } from "./kit/shapes";
import { hair, hairBehind, soot } from "./parts/hair";
import { hats } from "./parts/hats";
import { lanternHead } from "./parts/heads";
import { fern } from "./parts/moth";
import { outfits } from "./parts/outfits";
import { weapons } from "./parts/weapons";

/**
 * Ties a drawing to the front arm, with the pivot at 84,201. The drawing is not moved here, so it
 * must already be in the figure's own coordinates: tam's stick is first placed at 84,201 and
 * turned by 52, while the shield's path is simply drawn around that point. The part says what it
 * moves with, not when it is painted. That is up to the entry in extras, "behind armF" for the
 * stick and "front" for the shield.
 */
const onHand = (name: string, drawing: string): Part => ({ name, on: "armF", pivot: [84, 201], drawing });

/**
 * Painted from back to front: straps, shell, zigzag cord, then the skin on top. The order matters,
 * because the skin hides the lower ends of the straps at y 178 and the upper edge of the shell.
 * That edge dips to y 188 in the middle and the skin reaches down to 189, so there is about one
 * unit to spare; moving one shape without the other can open a gap. The pivot, 128,180, is the
 * middle of the skin, so that point stays put when the drum turns. The shell uses "$cloth" and
 * therefore matches tam's clothes.
 */
const drum: Part = {
	name: "drum",
	on: "body",
	pivot: [128, 180],
	loose: 0.3,
	drawing:
		line("$belt", 7, "M98 158L112 178M152 158L146 178") +
		large("$cloth", "M88 182C100 190 156 190 168 182L166 214C152 222 104 222 90 214Z") +
		line("$gold", 4, "M94 190L106 214L118 192L130 216L142 192L152 214L162 190") +
		small("$cream", "M86 180C88 168 168 168 170 180C168 192 88 192 86 180Z"),
};

/**
 * Brass rims with pale glass over them, used as the "under" of pestle's face. Face paints that
 * before the eyes in all three looks, so the pupils, or the strokes of shut eyes, stay visible on
 * the glass; as "over" the glass would cover them. Each rim is drawn as two half arcs, since an
 * SVG arc that ends where it starts draws nothing. The left rim runs from x 110 to 146 around 128,
 * and glass of radius 13 inside 18 leaves 5 units of brass at the sides and 4 above and below. The
 * right rim starts at 147, so the two nearly touch.
 */
const goggles =
	small("$brass", "M110 117a18 20 0 1 0 36 0a18 20 0 1 0 -36 0ZM147 117a17 20 0 1 0 34 0a17 20 0 1 0 -34 0Z") +
	flat("#DFF6FF", oval(128, 117, 13, 16)) +
	flat("#DFF6FF", oval(164, 117, 12.5, 16));

/**
 * The hand's pivot at 84,201 falls inside the outline, so the shield turns about a point within
 * itself rather than swinging around from a distance. The star is added last to lie on top, and
 * with a radius of 17 around y 188 it spans about 171 to 205, well within the shield's 156 to 230.
 * "$gold" is among the common colours but "$shield" is not; lantern supplies it as two stops
 * without offsets, which paint spreads to 0 and 1. A figure that borrows this part needs a
 * "shield" colour too, or paint throws.
 */
const kiteShield: Part = onHand(
	"shield",
	large("$shield", "M62 158C78 164 100 162 112 156C118 184 108 214 86 230C66 216 56 188 62 158Z") +
		small("$gold", star(87, 188, 17, 9)),
);

/** Two wings of a moth on one side, with their eyes. */
const mothWings = (fill: string) =>
	large(fill, "M122 172C88 160 50 96 -2 74C-26 70 -24 108 -8 128C6 148 40 172 122 172Z") +
	large(fill, "M122 168C90 158 34 156 12 176C-2 196 18 226 48 224C86 218 112 196 122 168Z") +
	small("#FFE9A0", oval(18, 112, 15)) +
	flat("#C77BE8", oval(18, 112, 7)) +
	small("#FFE9A0", oval(42, 198, 9));

/** The heroes by key. */
export const heroes: Record<string, Figure> = {
	wick: human({
		colors: { hairLine: "#E04A22", hairShine: "#FFF6C2" },
		hair: hair.flame,
		weapon: weapons.sword,
	}),
	nettle: human({
		colors: {
			hair: "#B9E86A #5DB84A",
			hat: "#FFE79A #EDB04A",
			band: "#E86A6A",
			cloth: "#F08A4B",
			apron: "#8CCB5E",
			can: "#7CC9E8 #4A93CF",
			brow: "#4E8A3A",
			boot: "#8A6A4A",
		},
		hairBehind: hairBehind.bob,
		hair: hair.underHat,
		hat: hats.straw,
		top: outfits.apron,
		cape: null,
		weapon: weapons.wateringCan,
		lean: -6,
		attack: "cast",
	}),
	tam: human({
		colors: {
			hair: "#9A5A3A #7A3F2E",
			hat: "#FF7A66 #E03E4A",
			trim: "#FFF1D6",
			cloth: "#E84A4F",
			brow: "#7A3F2E",
			boot: "#4F6FB8",
		},
		hair: hair.underHat,
		hat: hats.bobble,
		cheeks: flat("$blush", oval(110, 137, 14, 10), 0.85) + flat("$blush", oval(173, 137, 9, 8), 0.85),
		cape: null,
		weapon: weapons.drumStick,
		lean: 30,
		extras: [
			["before collar", drum],
			["behind armF", onHand("stick", place(84, 201, 52, weapons.drumStick))],
		],
	}),
	thistle: human({
		colors: {
			hair: "#D79BFF #8E4FE0",
			collar: "#7FD06A #3F9E5A",
			cloth: "#5E9A4A",
			cape: "#4F8F55",
			brow: "#6B35B0",
			shirt: "#E9F2C8",
			boot: "#6A5080",
		},
		hair: hair.spikes,
		collar: outfits.thorns,
		weapon: weapons.crookedStaff,
		face: { over: STERN_BROWS },
		lean: 12,
		attack: "cast",
	}),
	cooper: human({
		colors: {
			hair: "#FFFFFF #D5DCEE",
			beard: "#FFFFFF #CBD3EA",
			beardLine: "#8E97BC",
			apron: "#C47A4A",
			cloth: "#3E8E7E",
			shirt: "#5FB8A0",
			brow: "#F4F6FF",
			boot: "#7A4B3A",
			hairShade: "$skin",
		},
		hair: hair.tufts,
		top: outfits.apron,
		cape: null,
		collar: null,
		weapon: weapons.hatchet,
		lean: 30,
		face: {
			over: `<g class="ink">${small("$brow", "M108 92C112 78 130 78 139 88C133 95 120 94 108 96ZM152 88C158 78 174 80 181 90C174 95 162 94 152 94Z")}</g>`,
			mouth: { at: [148, 153], size: 7, kind: "small" },
		},
		extras: [["before eyes", { name: "beard", on: "head", pivot: [140, 130], loose: 0.3, drawing: hair.beard }]],
	}),
	swan: human({
		colors: {
			hair: "#FFFFFF #C9D8F4",
			hairLine: "#8FA6D6",
			coat: "#3FC4BC #1E8E9E",
			trim: "#FFE9A8",
			cloth: "#1E8E9E",
			sleeve: "#35B3B0",
			cuff: "$trim",
			collar: "#FFFFFF",
			brow: "#8FA6D6",
			boot: "#5A6B9A",
		},
		hairBehind: hairBehind.toTheWaist,
		hair: hair.swept,
		top: outfits.coat,
		collar: outfits.ruff,
		cape: null,
		weapon: weapons.rapier,
		attack: "thrust",
		face: { mouth: { at: [147, 139], size: 9, kind: "line" } },
	}),
	belle: human({
		colors: {
			hair: "#FFB05A #EE6A2C",
			ribbon: "#5FC8F0",
			dress: "#6FA8F5 #3F6FD8",
			hem: "#FFF1D6",
			cloth: "#3F6FD8",
			sleeve: "#FFF1D6",
			belt: "$gold",
			brow: "#C4501F",
			boot: "#8A4B3A",
		},
		hairBehind: hairBehind.plaits,
		hair: hair.underHat,
		hat: hats.bell,
		top: outfits.dress,
		cape: null,
		weapon: weapons.handBell,
		lean: 30,
		attack: "cast",
	}),
	pestle: human({
		colors: {
			hair: "#7FE0A8 #2FA07E",
			apron: "#EEF4FF",
			shirt: "#F4C95E",
			cloth: "#EE7FA8",
			glass: "#E4FAFF #A8DCF5",
			brew: "#FF6FC0",
			bubble: "#FF9AD4",
			boot: "#5F6FA8",
		},
		hair: hair.mop,
		top: outfits.apron,
		cape: null,
		weapon: weapons.flask,
		lean: 26,
		attack: "throw",
		face: { under: goggles, over: "" },
	}),
	stella: human({
		colors: {
			hair: "#FFFFFF #C4CCF2",
			hat: "#5A6BE0 #34359A",
			trim: "#FFD95E",
			cape: "#4450C0",
			cloth: "#4450C0",
			dress: "#8FA0FF #5566E0",
			hem: "#FFD95E",
			belt: "$gold",
			sleeve: "#8FA0FF",
			brow: "#8A93C8",
			boot: "#34359A",
		},
		hair: hair.underHat,
		hat: hats.hood,
		top: outfits.dress,
		weapon: weapons.starWand,
		attack: "cast",
	}),
	flint: human({
		colors: {
			hair: "#FF8A66 #D93F34",
			hat: "#FFD75A #EE9A2C",
			cloth: "#7A5AA8",
			shirt: "#9FB8D8",
			belt: "#7A4B3A",
			boot: "#6B4A6E",
			brow: "#A83A2A",
		},
		hairBehind: hairBehind.curls,
		hair: hair.underHat,
		hat: hats.helmet,
		cheeks: soot,
		cape: null,
		weapon: weapons.sparkHammer,
		lean: 30,
		face: { mouth: { at: [147, 138], size: 10, kind: "grin" } },
	}),
	puddle: human({
		colors: {
			hair: "#7FC4FF #3F7FE8",
			hat: "#FFE566 #F5B52E",
			coat: "#FFE566 #F0AE2A",
			trim: "#FFF6C8",
			cloth: "#3F9AD8",
			sleeve: "#FFD94A",
			cuff: "#FFF6C8",
			brow: "#3F6FC0",
			boot: "#4A8FE0",
		},
		hair: hair.underHat,
		hat: hats.rain,
		top: outfits.coat,
		cape: null,
		weapon: weapons.lampPole,
		lean: 10,
	}),
	lantern: human({
		colors: {
			plate: "#B48AE8 #7A4FC0",
			trim: "#FFCB3D",
			cloth: "#E8504F",
			sleeve: "#9A6AD8",
			cuff: "$trim",
			hand: "#7A4FC0",
			shield: "#FF8A5A #DD3F4A",
			boot: "#6B45AE",
			brow: "#C4501F",
		},
		head: lanternHead,
		cheeks: "",
		top: outfits.armor,
		collar: outfits.gorget,
		weapon: weapons.mace,
		lean: 46,
		extras: [["front", kiteShield]],
	}),
	wisp: human({
		colors: {
			skin: "#E4FBFF",
			hair: "#F4FFFF #7FE4FF@.4 #3F9CF5",
			hairLine: "#3F8FE0",
			hairShade: "#7FC8F5",
			rags: "#C9CFE6 #8089B4",
			cloth: "#8089B4",
			sleeve: "#A8B0D0",
			blush: "#7FB8FF",
			cover: "#8A5BE0 #5B36AE",
			brow: "#3F8FE0",
		},
		hair: hair.flame,
		top: outfits.rags,
		legs: null,
		cape: null,
		weapon: weapons.book,
		lean: 6,
		attack: "cast",
		hover: 26,
	}),
	ember: human({
		colors: {
			hair: "#FFD45E #FF6A34@.45 #C9264A",
			hairLine: "#B01F3A",
			dress: "#7A5580 #4A3060",
			hem: "#FFCB3D",
			cloth: "#5A3A70",
			belt: "$gold",
			collar: "#FFCB3D",
			sleeve: "#6A4878",
			cuff: "$gold",
			brow: "#B01F3A",
			boot: "#4A3060",
		},
		hair: hair.pile,
		top: outfits.dress,
		collar: outfits.ruff,
		cape: null,
		weapon: weapons.coalSceptre,
		attack: "cast",
		face: { over: STERN_BROWS },
		extras: [
			[
				"before hair",
				{
					name: "crown",
					on: "hair",
					pivot: [130, 52],
					drawing: place(129, 34, 4, hats.crown, 0.62).replace("translate(129 34)", "translate(50 26)"),
				},
			],
		],
	}),
	luna: human({
		colors: {
			wing: "#E9FFD0 #9AE0A8",
			wingFar: "#B4E8B0 #6FC494",
			hair: "#FFFFFF #D4E8C8",
			hairLine: "#8FBF94",
			dress: "#FFFFFF #CFF0D8",
			hem: "#F5C4E8",
			belt: "#F59AC8",
			cloth: "#F59AC8",
			sleeve: "#FFFFFF",
			fan: "#F9B8E4 #C77BE8",
			feeler: "#FFE08A",
			brow: "#7FA884",
			boot: "#C77BB8",
		},
		hairBehind: hairBehind.bob,
		hair: hair.bob,
		top: outfits.dress,
		collar: outfits.ruff,
		cape: null,
		weapon: weapons.fan,
		lean: 48,
		attack: "throw",
		extras: [
			["back", { name: "wingF", on: "body", pivot: [116, 170], loose: 0.7, drawing: mothWings("$wing") }],
			[
				"back",
				{
					name: "wingB",
					on: "body",
					pivot: [124, 166],
					loose: 0.9,
					drawing: place(124, 168, 26, place(-122, -170, 0, mothWings("$wingFar"))),
				},
			],
			[
				"before hair",
				{
					name: "feelers",
					on: "head",
					pivot: [130, 52],
					loose: 0.6,
					drawing: fern(112, 58, -34, "$feeler") + fern(146, 54, 16, "$feeler"),
				},
			],
		],
	}),
	dawn: human({
		colors: {
			hair: "#FF8AC0 #FFB26A@.5 #FFE873",
			hairLine: "#E8689A",
			hairShine: "#FFE4F0",
			plate: "#FFFFFF #D4DCF5",
			trim: "#FFCB3D",
			cloth: "#FF8A7A",
			cape: "#FFC04A #FF7FA0",
			sleeve: "#FFFFFF",
			cuff: "$trim",
			blade: "#FFFFFF #FFE07A",
			boot: "#E8ECFA",
			brow: "#D8688A",
		},
		hairBehind: hairBehind.streaming,
		hair: hair.swept,
		top: outfits.armor,
		collar: outfits.gorget,
		weapon: weapons.sunBlade,
		extras: [
			[
				"back",
				{
					name: "halo",
					on: "head",
					pivot: [128, 104],
					drawing: large("$gold", star(124, 92, 104, 82, 14)) + flat("#FFF0A8", oval(124, 92, 78)),
				},
			],
		],
	}),
};

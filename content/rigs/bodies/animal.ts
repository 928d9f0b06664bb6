/*
 * Puts together a two-legged animal from a style: drawings that are given replace the defaults,
 * and the result is a list of named parts with the clips of a human. The parts hang on each other
 * by name, such as the weapon on "handB" and that on "body", so renaming one means renaming it
 * wherever it is used. All coordinates belong to one drawing that faces right and stands on
 * 124,219.
 */
import type { Palette } from "../kit/colors";
import { type FaceStyle, face } from "../kit/face";
import { type Figure, type Part, type Place, withParts } from "../kit/figure";
import { flat, large, oval, place, small } from "../kit/shapes";
import { type Attack, humanClips } from "./humanClips";

/** An animal that walks on two legs. What is left out is the badger's. */
export interface AnimalStyle {
	/** "coat", "fur" (face and belly), "limb" and "scarf". */
	readonly colors: Palette;
	/** Head without ears, around 118,92. */
	readonly head: string;
	readonly ears?: string;
	/** Ears in front of the head. */
	readonly hat?: string;
	/**
	 * Left out gives TAIL, null gives none: a default only steps in for undefined.
	 */
	readonly tail?: string | null;
	readonly top?: string;
	/**
	 * Works like the tail: null takes off the scarf.
	 */
	readonly collar?: string | null;
	/** Drawn upright with the hand at 0,0. */
	readonly weapon?: string | null;
	/**
	 * Handed to place together with the weapon; without a weapon it does nothing.
	 */
	readonly lean?: number;
	readonly attack?: Attack;
	readonly face?: Partial<FaceStyle>;
	readonly extras?: readonly (readonly [Place, Part])[];
	readonly scale?: number;
}

const TAIL = large("$coat", "M86 190C60 196 36 182 34 160C34 148 46 146 52 154C62 166 76 168 90 164Z");

const SCARF =
	small("$scarf", "M78 138C92 128 150 128 162 138C168 154 150 164 120 164C90 164 72 154 78 138Z") +
	small("$scarf", "M84 150C74 158 66 172 68 184C76 182 80 184 86 190C94 180 98 168 98 156Z");

const BELLY =
	large("$coat", "M84 130C66 156 66 186 78 198C100 210 146 210 162 198C174 180 170 152 152 130Z") +
	small("$fur", "M104 158C96 178 100 196 112 203C130 206 150 203 158 196C164 178 160 160 150 150Z");

export const ANIMAL_EYES = [
	{ at: [114, 104], rx: 9.5, ry: 13.5 },
	{ at: [164, 96], rx: 8, ry: 13 },
] as const;

/**
 * On the same centres as ANIMAL_EYES, and 2.5 to 3 larger each way: 9.5 by 13.5 becomes 12.5 by
 * 16.5. Move both together.
 */
export const EYE_RINGS = flat("$fur", oval(114, 104, 12.5, 16.5)) + flat("$fur", oval(164, 96, 10.5, 15.5));

const WIDE_MOUTH = flat("$lip", "M158 124Q170 130 184 120Q182 137 170 137Q160 136 158 124Z");

export function animal(style: AnimalStyle): Figure {
	const { collar = SCARF, tail = TAIL, lean = 24 } = style;
	// Gives a list of one part or of none, so that what is missing can be spread into the parts
	// without a trace.
	const optional = (
		name: string,
		on: string,
		pivot: readonly [number, number],
		drawing: string | null | undefined,
		loose?: number,
	): Part[] => (drawing ? [{ name, on, pivot, drawing, loose }] : []);
	// Only the first two parts of the face are kept. A field in style.face replaces the default as
	// a whole, so a mouth given there needs its own place and size.
	const [eyes, mouth] = face({
		on: "head",
		looks: "right",
		eyes: ANIMAL_EYES,
		mouth: { at: [171, 129], size: 11, kind: "smile" },
		...style.face,
	});
	// From back to front: the weapon comes before the hand that covers it, although it hangs on
	// that hand. WIDE_MOUTH takes the place of the calm mouth alone, and only if the style brings
	// no mouth; the other looks stay as face drew them.
	const parts: Part[] = [
		...optional("tail", "body", [76, 176], tail, 0.8),
		...optional("legB", "root", [140, 190], small("$limb:far", "M128 186h26v14q14 0 14 12q0 6 -6 6h-36Z")),
		...optional("legF", "root", [98, 190], small("$limb", "M84 186h26v14q14 0 14 12q0 6 -6 6h-36Z")),
		...optional("body", "root", [118, 196], style.top ?? BELLY),
		...optional(
			"armB",
			"body",
			[146, 152],
			small("$coat:far", "M140 146C156 142 176 156 186 176C184 190 170 196 160 190C148 180 138 162 140 146Z"),
		),
		...optional("collar", "body", [118, 146], collar),
		...optional("ears", "head", [110, 64], style.ears, 0.25),
		...optional("head", "body", [118, 144], style.head),
		eyes,
		...(mouth
			? [style.face?.mouth ? mouth : { ...mouth, drawing: { ...(mouth.drawing as object), calm: WIDE_MOUTH } }]
			: []),
		...optional("hat", "head", [118, 66], style.hat, 0.2),
		...optional("weapon", "handB", [188, 190], style.weapon && place(188, 190, lean, style.weapon)),
		...optional("handB", "body", [160, 172], small("$limb", oval(188, 190, 14))),
		...optional(
			"armF",
			"body",
			[94, 156],
			large("$coat", "M100 156C82 148 62 164 60 186C60 204 84 208 92 196C96 184 108 172 100 156Z"),
		),
	];
	return {
		parts: withParts(parts, ...(style.extras ?? [])),
		clips: humanClips(style.attack ?? "swing", 74),
		colors: { coat: "#8FA2BF #5F7196", fur: "#F7F9FF", limb: "#4F5F86", scarf: "#41C46B", ...style.colors },
		feet: [124, 219],
		faces: "right",
		scale: style.scale ?? 0.6,
		shadow: 150,
	};
}

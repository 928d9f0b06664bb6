import type { Palette } from "../kit/colors";
import { type FaceStyle, face } from "../kit/face";
import { type Figure, type Part, type Place, withParts } from "../kit/figure";
import { flat, large, line, oval, place, small } from "../kit/shapes";
import { type Attack, humanClips } from "./humanClips";

/** Everything that one can choose for a person; what is left out is Wick's. */
export interface HumanStyle {
	readonly colors: Palette;
	/** On the head, down to the neck; hair under a hat is flat on top. */
	readonly hair?: string;
	/** Hair that falls behind the shoulders. */
	readonly hairBehind?: string;
	readonly hat?: string;
	/** In place of a bare head. */
	readonly head?: string;
	readonly top?: string;
	/** Far and near leg; null for those who float or wear a gown to the ground. */
	readonly legs?: readonly [far: string, near: string] | null;
	readonly collar?: string | null;
	readonly cape?: string | null;
	/** Drawn upright with the hand at 0,0. */
	readonly weapon?: string | null;
	/** How far the weapon leans forward: 22 degrees, wide ones 38 so that they clear the face. */
	readonly lean?: number;
	readonly attack?: Attack;
	readonly face?: Partial<Pick<FaceStyle, "eyes" | "over" | "under" | "mouth" | "color" | "stroke">>;
	/** Marks on the skin under the eyes. */
	readonly cheeks?: string;
	readonly extras?: readonly (readonly [Place, Part])[];
	readonly scale?: number;
	readonly hover?: number;
}

const COLORS: Palette = {
	shirt: "#FFF1D6",
	cloth: "#4A7DF0",
	cape: "$cloth",
	collar: "$cloth",
	cuff: "$cloth",
	sleeve: "$shirt",
	hand: "$skin",
	belt: "$leather",
	boot: "$leather",
	hair: "$flame",
	hairLine: "$hair:dark",
	hairShine: "$hair:light",
};

const CAPE = large("$cape", "M100 156C76 164 52 184 36 208C48 206 54 210 60 218C70 210 82 212 90 220L140 180Z");
const SCARF = small("$collar", "M88 150C98 140 154 140 165 150C171 164 158 173 127 173C98 173 82 165 88 150Z");

const TUNIC = [
	large("$shirt", "M104 148C94 166 90 186 89 202C108 212 144 212 161 202C160 186 154 166 146 148Z"),
	flat("#7A4BC0", "M98 160C112 178 142 178 152 160L146 146H104Z", 0.28),
	small("$belt", "M91 184C110 193 142 193 159 184l1.5 11C142 204 110 204 89.5 195Z"),
	small("$gold", "M122 185h10q5 0 5 5v7q0 5 -5 5h-10q-5 0 -5 -5v-7q0 -5 5 -5Z"),
].join("");

const boots = (color = "$boot"): readonly [string, string] => [
	small(`${color}:far`, "M130 192h22v16c10 0 17 6 17 15q0 5 -6 5h-33Z"),
	small(color, "M96 192h22v16c10 0 17 6 17 15q0 5 -6 5h-33Z"),
];

const CHEEKS = flat("$blush", oval(113, 137, 11, 6.5), 0.75) + flat("$blush", oval(171, 137, 7, 5.5), 0.75);

/** Dark on the forehead, where the hair hangs over it. */
const HAIR_SHADE = flat(
	"$hairShade",
	"M88 122C96 118 98 108 104 104C122 108 140 100 149 88C152 92 153 98 152 103C164 102 170 96 172 90C180 94 184 102 186 110L187 84L140 56L80 70Z",
	0.55,
);

const BARE_HEAD =
	large("$skin", "M70 106C70 74 94 56 126 56C160 56 187 76 187 110C187 142 162 157 129 157C94 157 70 142 70 106Z") +
	HAIR_SHADE;

const BROWS = line("$brow", 4.5, "M118 99q9 -5 18 -1M158 98q7 -4 14 0");
export const STERN_BROWS = line("$brow", 5, "M117 97L137 103M156 103L173 96");

/** A person of Tumblewick: big head, tiny body, mitten hands. Hats and hair are drawn around the head at 128,106. */
export function human(style: HumanStyle): Figure {
	const { legs = boots(), collar = SCARF, cape = CAPE, weapon, lean = 22 } = style;
	const part = (name: string, on: string, pivot: readonly [number, number], drawing: string, loose?: number): Part => ({
		name,
		on,
		pivot,
		drawing,
		loose,
	});
	const optional = (drawing: string | null | undefined, make: (drawing: string) => Part) =>
		drawing ? [make(drawing)] : [];

	const parts: Part[] = [
		...optional(style.hairBehind, (drawing) => part("hairBehind", "head", [112, 128], drawing, 0.7)),
		...optional(cape, (drawing) => part("cape", "body", [110, 160], drawing, 1)),
		...optional(legs?.[0], (drawing) => part("legB", "root", [140, 196], drawing)),
		...optional(legs?.[1], (drawing) => part("legF", "root", [110, 196], drawing)),
		part("body", "root", [126, 196], style.top ?? TUNIC),
		part("armB", "body", [148, 164], ARM_B),
		...optional(collar, (drawing) => part("collar", "body", [126, 156], drawing)),
		part("head", "body", [126, 152], (style.head ?? BARE_HEAD) + (style.cheeks ?? CHEEKS)),
		...face({
			on: "head",
			looks: "right",
			eyes: [
				{ at: [128, 117], rx: 9.5, ry: 14.5 },
				{ at: [164, 117], rx: 8.5, ry: 14.5 },
			],
			over: BROWS,
			mouth: { at: [147, 138], size: 10, kind: "smile" },
			...style.face,
		}),
		...optional(style.hair, (drawing) => part("hair", "head", [126, 100], drawing, 0.18)),
		...optional(style.hat, (drawing) => part("hat", "head", [126, 80], drawing, 0.14)),
		...optional(weapon, (drawing) => part("weapon", "handB", [177, 203], place(177, 203, lean, drawing))),
		part("handB", "body", [160, 172], small("$hand", oval(177, 203, 13))),
		part("armF", "body", [102, 166], ARM_F),
	];
	return {
		parts: withParts(parts, ...(style.extras ?? [])),
		clips: humanClips(style.attack ?? "swing"),
		colors: { ...COLORS, ...style.colors },
		feet: [130, 229],
		faces: "right",
		scale: style.scale ?? 0.72,
		shadow: 150,
		hover: style.hover,
	};
}

const ARM_B =
	small("$sleeve", "M142 156C156 154 170 168 176 186C174 196 162 202 152 198C144 190 138 172 142 156Z") +
	small("$cuff", "M152 194C160 196 170 192 176 184l4 8C174 202 164 206 155 204Z");

const ARM_F =
	small("$hand", oval(84, 201, 12.5)) +
	small(
		"$sleeve",
		"M108 164C100 155 86 162 79 175C75 183 73 189 74 194C82 200 92 200 99 196C102 188 112 176 108 164Z",
	) +
	small("$cuff", "M73 188C82 195 93 196 101 191l1 8C92 205 80 204 72 198Z");

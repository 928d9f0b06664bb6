import { cap, SULKY_BROWS } from "../bodies/cap";
import type { Figure } from "../kit/figure";
import { flat, large, line, oval, place, small } from "../kit/shapes";
import { toppers } from "../parts/toppers";

/** Mushrooms. */
export const caps: Record<string, Figure> = {
	capling: cap({ colors: { cap: "#6FE0F5 #2E86E0" } }),
	crowncap: cap({
		colors: { cap: "#7FA8FF #3A4FD0", boot: "#5B3AB8" },
		extras: [
			[
				"before cap",
				{ name: "crown", on: "cap", pivot: [84, 20], drawing: place(-12, 6, -14, toppers.crown), loose: 0.2 },
			],
		],
		face: { mouth: { at: [85, 158], size: 12, kind: "fang" } },
		scale: 0.85,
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
};

import { flat, large, line, oval, place, small, soft } from "../kit/shapes";
import { sprout } from "./hats";

/** Things on a monster's head, for the drop whose top lies at 104,46. */
export const toppers = {
	wick:
		flat("#6B4436", "M100 48q-3 -14 0 -28h7q-2 14 2 28Z") +
		small("$fire", "M108 -18C108 -6 124 2 123 17C121 32 88 32 87 16C87 4 104 0 108 -18Z"),
	crown: place(
		104,
		46,
		-4,
		small("$gold", "M-42 6L-50 -44L-22 -24L0 -58L22 -24L50 -44L42 6Q0 20 -42 6Z") + small("$ruby", oval(0, -10, 8)),
	),
	sprout: place(104, 44, -6, sprout),
	horns: place(
		104,
		50,
		0,
		small(
			"$bone",
			"M-26 14C-50 6 -62 -18 -54 -44C-44 -44 -38 -22 -14 -4ZM26 14C50 6 62 -18 54 -44C44 -44 38 -22 14 -4Z",
		),
	),
	icicle:
		small("$ice", "M84 52L78 8L96 26L108 -26L120 24L138 6L128 52Z") + flat("$white", "M106 -10L100 40L108 42Z", 0.7),
	/** An empty snail shell, worn with pride. */
	shell:
		large("$shell", "M62 54C58 20 84 -6 114 -4C144 -2 160 24 152 54C132 66 84 68 62 54Z") +
		line("$shell:dark", 6, "M142 44C144 20 124 4 104 8C86 12 78 30 86 42C94 52 112 48 112 36C112 28 102 26 98 32", 0.6),
	ember:
		small(
			"$flame",
			soft(
				[104, 54, 1],
				[74, 44],
				[70, 20],
				[82, 6, 1],
				[90, 16],
				[104, -24, 1],
				[112, 4],
				[126, 0, 1],
				[138, 26],
				[132, 46],
			),
		) + flat("$glow", soft([104, 48], [90, 36], [104, 12, 1], [118, 34])),
};

import { ball } from "./bodies/ball";
import { blob } from "./bodies/blob";
import { brute } from "./bodies/brute";
import { cap } from "./bodies/cap";
import { flyer } from "./bodies/flyer";
import type { Figure } from "./kit/figure";
import { flat, large, line, oval, small } from "./kit/shapes";
import { snufferParts } from "./parts/snuffer";
import { toppers } from "./parts/toppers";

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
	}),
	mothling: flyer({
		colors: { wing: "#FFB3E6 #A66BF0", fluff: "#FFFDF2 #FFD9EC" },
		body:
			large(
				"$fluff",
				"M135 121.1A14.7 14.7 0 0 1 121.3 144.1A15.7 15.7 0 0 1 95.8 156.8A16.1 16.1 0 0 1 66.5 155.3A15.5 15.5 0 0 1 42.8 140.1A14.5 14.5 0 0 1 32.2 115.9A14.3 14.3 0 0 1 38 90.5A15.2 15.2 0 0 1 58.4 71.9A16.1 16.1 0 0 1 87 66.1A15.9 15.9 0 0 1 114.6 74.8A15 15 0 0 1 132.5 95.3A14.3 14.3 0 0 1 135 121.1Z",
			) +
			flat("#FF8AB8", oval(45, 126, 7, 5), 0.8) +
			flat("#FF8AB8", oval(112, 132, 9, 5.5), 0.8),
		wings: [
			large("#8E55D8", "M118 92C120 50 140 18 172 14C196 16 196 62 176 86C160 102 132 104 118 92Z"),
			`<g transform="translate(14 -4)">${
				large(
					"$wing",
					"M112 104C122 62 158 30 200 32C226 38 220 84 196 104C206 116 198 138 178 138C150 140 122 128 112 104Z",
				) +
				small("#FFF1A8", oval(184, 66, 17, 19)) +
				flat("#6B3BB8", oval(185, 67, 8, 10)) +
				flat("#FFF1A8", oval(172, 116, 9, 8))
			}</g>`,
		],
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
						small("#FFC8E4", "M112 108C140 104 168 122 172 146C160 162 126 160 104 140Z") +
						line("#E58AC0", 5, "M134 112q-2 18 -12 34M154 124q-2 14 -10 28"),
				},
			],
			[
				"before mouth",
				{
					name: "feelers",
					on: "body",
					pivot: [84, 72],
					loose: 0.7,
					drawing: small(
						"#B678F2",
						"M72 72C66 52 52 38 32 34C24 34 24 44 32 46C46 50 56 60 62 76ZM94 68C94 48 86 30 70 18C62 14 57 23 63 29C74 38 82 54 84 70Z",
					),
				},
			],
		],
	}),
	snuffer: brute({ colors: { fur: "#A77BF2 #5B3AB8" }, parts: snufferParts }),
};

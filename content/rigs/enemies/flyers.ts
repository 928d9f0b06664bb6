import { flyer } from "../bodies/flyer";
import type { Figure } from "../kit/figure";
import { flat, large, line, oval, place, small, star } from "../kit/shapes";
import { candle } from "../parts/hats";
import { mothFeelers, mothWings } from "../parts/moth";

/** Those who never touch the ground. */
export const flyers: Record<string, Figure> = {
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
};

/*
 * Builds a lookup of three figures, two on the brute body and one on the quad body, from colours
 * and SVG strings assembled when the module loads. Each drawing names its colours as "$key", and
 * shapes later in a sum cover earlier ones, which is how the king's crown band hides the feet of
 * his candles. Parts attach by name, so the king's mouth belongs to his beard and the weapons to
 * armF, and a renamed parent must be renamed in its children too. The same keys in
 * content/rigs/bosses.ts have their own separate literals, so a change made here does not reach
 * that table.
 */
import { brute } from "../bodies/brute";
import { quad } from "../bodies/quad";
import { bossEyes } from "../kit/face";
import type { Figure } from "../kit/figure";
import { flat, huge, large, line, oval, place, small, soft, star } from "../kit/shapes";
import { body, farArm, feet, limbs, nearArm, prop } from "../parts/giants";
import { candle } from "../parts/hats";

/** Those whom one challenges. */
export const fair: Record<string, Figure> = {
	king: brute({
		colors: {
			plate: "#7FA8E8 #4560B0",
			beard: "#FFA05A #C9502E",
			beardLine: "#8E3420",
			skin: "#FFCFA8",
			cloth: "#D8405A",
			trim: "#FFCB3D",
			boot: "#8A5A48",
		},
		parts: [
			farArm(limbs.farArm("$plate")),
			...feet(...limbs.boots("$boot")),
			body(
				huge(
					"$plate",
					"M62 336C36 268 48 174 98 128C142 92 258 92 302 128C348 176 356 270 330 336C300 362 92 362 62 336Z",
				) +
					large("$cloth", "M58 300C120 328 272 328 336 298L330 334C270 358 120 358 64 334Z") +
					large("$trim", "M172 306H224V348H172Z"),
			),
			prop(
				"face",
				"body",
				[180, 190],
				large(
					"$skin",
					"M94 174C92 130 132 108 186 108C242 108 280 130 280 174C280 216 240 236 186 236C134 236 96 216 94 174Z",
				),
			),
			prop(
				"beard",
				"body",
				[180, 206],
				huge(
					"$beard",
					"M84 190C104 214 130 216 150 212C172 200 206 204 224 212C246 216 270 208 286 184C310 232 300 288 262 310C254 326 246 342 232 362C218 350 210 336 206 326C196 344 186 358 174 370C160 356 152 340 148 328C140 340 130 350 118 356C108 340 104 324 104 308C72 282 68 232 84 190Z",
				) +
					small("$trim", "M106 306H146V320H106ZM152 318H200V333H152ZM210 308H256V322H210Z") +
					line(
						"$beardLine",
						6,
						"M112 252L126 264L140 252M112 274L126 286L140 274M162 272L176 284L190 272M162 292L176 304L190 292M218 252L232 264L246 252M218 274L232 286L246 274",
						0.5,
					),
				0.25,
			),
			prop(
				"nose",
				"body",
				[166, 196],
				large("$skin", oval(168, 196, 27, 19)) + flat("$blush", oval(160, 200, 13, 8), 0.5),
				0.05,
			),
			{
				name: "mouth",
				on: "beard",
				pivot: [180, 240],
				line: 4.2,
				drawing:
					flat("#5E1638", "M150 238C166 232 200 232 214 240C212 262 154 262 150 238Z") +
					flat("$white", "M156 237L208 238L204 246L160 245Z"),
			},
			bossEyes(
				[
					{ at: [136, 168], r: 19 },
					{ at: [214, 168], r: 21 },
				],
				{ brow: "$beard" },
			),
			prop(
				"hat",
				"body",
				[190, 116],
				[-78, -28, 24, 76]
					.map((x, i) => place(190 + x, 74 - (i === 1 || i === 2 ? 8 : 0), x / 8, candle, 1.35))
					.join("") +
					large("$trim", "M92 128L84 66L122 88L150 58L188 84L226 54L254 86L294 60L288 124C240 148 140 150 92 128Z") +
					small("$ruby", oval(190, 116, 11)) +
					flat("#5FD9FF", `${oval(140, 114, 7)}${oval(242, 112, 7)}`),
				0.08,
			),
			prop(
				"weapon",
				"armF",
				[34, 300],
				place(
					36,
					296,
					-14,
					large("$timber", "M-10 70L-9 -120H9L10 70Q0 76 -10 70Z") +
						large(
							"$iron",
							"M-84 -170H64C78 -166 84 -152 72 -144C52 -138 46 -128 46 -112H-46C-46 -130 -62 -140 -88 -146C-96 -156 -94 -168 -84 -170Z",
						) +
						small("$trim", "M-14 -174H14V-106H-14Z"),
				),
			),
			nearArm(limbs.nearArm("$plate")),
		],
	}),
	champion: brute({
		colors: {
			hide: "#D08A6A #8E4A48",
			suit: "#FFFFFF #E4E4F4",
			stripe: "#E8405A",
			horn: "#FFF1D6",
			mask: "#4A7DF0 #2F55C0",
			boot: "#E8405A",
		},
		parts: [
			farArm(limbs.farArm("$hide") + small("$stripe", "M350 268L390 254L392 272L352 288Z")),
			...feet(...limbs.boots("$boot")),
			body(
				huge(
					"$hide",
					"M54 300C40 236 52 160 98 122C144 92 256 92 302 122C350 160 360 238 342 300C320 352 80 352 54 300Z",
				) +
					huge(
						"$suit",
						"M84 250C110 230 130 262 196 264C262 262 290 228 318 246C334 272 338 310 316 336C290 360 102 360 78 336C58 312 66 272 84 250Z",
					) +
					flat(
						"$stripe",
						"M70 284C120 304 280 304 332 280L334 302C280 326 120 326 68 306ZM82 336C130 352 270 352 312 334C300 356 100 358 82 336Z",
					),
			),
			prop(
				"medal",
				"body",
				[240, 216],
				small("$stripe", "M224 200L262 196L254 244L236 246Z") +
					large("$gold", oval(246, 258, 22)) +
					flat("#FFF3A8", star(246, 258, 13, 6)),
				0.6,
			),
			prop(
				"horns",
				"body",
				[180, 110],
				large(
					"$horn",
					"M106 112C60 112 24 86 24 36C26 20 42 22 46 36C52 62 78 76 118 74ZM262 108C308 104 342 74 338 24C334 10 318 12 316 28C312 54 286 70 248 70Z",
				),
			),
			prop(
				"head",
				"body",
				[180, 150],
				huge(
					"$hide",
					"M92 118C92 66 136 46 184 46C234 46 274 66 272 120C272 152 260 170 252 190C248 222 216 236 176 236C136 236 108 222 106 190C98 168 92 150 92 118Z",
				) +
					large(
						"$mask",
						"M90 116C88 64 136 42 184 42C236 42 276 64 274 118C272 144 262 158 246 158C226 158 208 142 182 142C158 142 140 160 122 158C102 156 92 142 90 116Z",
					) +
					large(
						"#FFB4A0",
						"M108 192C110 170 146 164 176 164C208 164 246 170 250 192C248 222 214 234 176 234C138 234 110 222 108 192Z",
					) +
					flat("$ink", `${oval(146, 186, 9, 7)}${oval(206, 186, 9, 7)}`, 0.7),
			),
			prop("ring", "body", [176, 196], line("$gold", 8, "M160 196C156 222 196 222 192 196"), 0.4),
			bossEyes(
				[
					{ at: [142, 116], r: 19 },
					{ at: [218, 116], r: 21 },
				],
				{ brow: "$mask:far" },
			),
			prop(
				"weapon",
				"armF",
				[34, 300],
				large("$iron", "M-64 288H132V306H-64Z") +
					[-92, 160]
						.map((x) => huge("$iron", oval(x, 297, 42)) + flat("$white", oval(x - 13, 282, 10, 7), 0.7))
						.join(""),
			),
			nearArm(limbs.nearArm("$hide") + small("$stripe", "M36 268L74 300L62 312L26 280Z")),
		],
	}),
	piggy: quad({
		colors: { coat: "#FFF08A #F5B02E@.6 #D9822A", limb: "#D9822A", coin: "#FFE45C #F0A030" },
		rolls: true,
		scale: 1.15,
		line: 3.4,
		shadow: 190,
		// Called with a leg's centre x and fill, it returns a wheel as one string: rim, then gold
		// hub, then cross. That order matters, because the rim would otherwise cover the smaller
		// shapes. For x 150 the rim spans 129 to 171 and the path becomes "M140 198H160M150
		// 188V208", so each arm of the cross is 10 long and stops just inside the hub's radius of
		// 11. Only the rim takes the given fill; hub and cross keep their own colours on every
		// wheel. The y values are fixed, so the wheels share one ground level at 219 whatever x
		// is. Each coin below is drawn around 0, 0, which lets place tilt the disc and its star
		// together about their common centre.
		leg: (x, fill) =>
			small(fill, oval(x, 198, 21)) +
			small("$gold", oval(x, 198, 11)) +
			line("$ink", 3, `M${x - 10} 198H${x + 10}M${x} 188V208`, 0.4),
		body:
			large("$coat", "M14 126C10 74 52 44 108 44C166 44 202 76 200 126C198 172 158 192 106 192C54 192 18 172 14 126Z") +
			flat("$ink", "M78 54C92 48 118 48 132 52L130 60C116 56 94 57 80 62Z", 0.75) +
			flat("$white", "M36 96C40 76 56 64 74 60C60 72 52 84 48 98C44 106 34 104 36 96Z", 0.85),
		tail: line("$coat", 9, "M22 118C2 118 -8 100 6 94C18 92 16 108 2 108"),
		head:
			small("$coat", soft([142, 62, 1], [136, 40], [150, 22, 1], [170, 36], [176, 58, 1])) +
			small("$coat", soft([186, 62, 1], [192, 36], [212, 26, 1], [216, 48], [206, 70, 1])) +
			large(
				"$coat",
				"M122 104C120 72 146 54 178 54C210 54 230 74 230 104C230 134 208 150 178 150C146 150 124 134 122 104Z",
			) +
			small("#FFC9A0", oval(210, 116, 21, 16)) +
			flat("#B8622A", `${oval(204, 116, 4, 6)}${oval(218, 115, 4, 6)}`) +
			flat("$blush", oval(150, 122, 10, 7), 0.7),
		face: {
			eyes: [
				{ at: [162, 94], rx: 8.5, ry: 12 },
				{ at: [198, 91], rx: 7.5, ry: 11.5 },
			],
			mouth: { at: [190, 138], size: 8, kind: "line" },
		},
		extras: [
			[
				"behind body",
				prop(
					"coinB",
					"body",
					[120, 48],
					place(122, 34, 14, small("$coin", oval(0, 0, 20)) + flat("#C9761E", star(0, 0, 10, 5), 0.6)),
					0.2,
				),
			],
			[
				"behind body",
				prop(
					"coinF",
					"body",
					[94, 48],
					place(92, 28, -10, small("$coin", oval(0, 0, 20)) + flat("#C9761E", star(0, 0, 10, 5), 0.6)),
					0.2,
				),
			],
		],
	}),
};

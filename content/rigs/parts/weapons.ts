import { flat, large, line, oval, puff, small, soft, star } from "../kit/shapes";

/** Turns a drawing of a weapon in the hero's hand upright, with the hand at 0,0. */
const fromHand = (drawing: string) => `<g transform="rotate(-22) translate(-177 -203)">${drawing}</g>`;

const grip = (color = "$wood") => small(color, "M-6 24L-5 -24H5L6 24Q0 29 -6 24Z");
const shaft = (top: number, bottom = 34, color = "$wood") =>
	small(color, `M-5 ${bottom}L-4.5 ${top}H4.5L5 ${bottom}Q0 ${bottom + 4} -5 ${bottom}Z`);

/** Weapons stand upright with the hand at 0,0. */
export const weapons = {
	sword: fromHand(
		small("#7A4B3A", "M172 188l12 4 -7 22q-8 2 -12 -4Z") +
			small("$steel", "M179 176L202 106C208 92 222 80 236 76C240 90 236 106 230 118L205 186Z") +
			line("#86ABE0", 4, "M194 174L219 106") +
			small("$gold", "M162 174q4 -11 15 -7l32 11q10 5 6 14q-5 8 -15 4l-32 -11q-9 -3 -6 -11Z") +
			flat("$ruby", oval(189, 182, 5.5)),
	),
	crystalWand: fromHand(
		`<g transform="rotate(14 182 204) translate(4 12)">${
			small("$wood", "M176 228L190 122l9 1L186 229Z") +
			small("$gold", "M174 122C170 92 222 92 216 126C208 138 182 136 174 122Z") +
			small("$gem", "M196 70L214 92L200 120L182 96Z")
		}</g>`,
	),
	mallet: `<g transform="translate(12 6) rotate(-24) translate(-188 -190)"><g transform="rotate(24 178 186)">${
		small("#C97B45", "M172 212L196 110l12 3L184 215Z") +
		large("$timber", "M168 72L236 88q8 2 6 10l-7 30q-2 8 -10 6L158 118q-8 -2 -6 -10l7 -30q2 -8 9 -6Z") +
		small(
			"#C6D6EE",
			"M168 72l14 3 -11 46 -13 -3q-8 -2 -6 -10l7 -30q2 -8 9 -6ZM222 85l14 3q8 2 6 10l-7 30q-2 8 -10 6l-14 -3Z",
		)
	}</g></g>`,

	/** Held by its handle, the spout ahead. */
	wateringCan:
		small("$can", "M40 -6C54 -14 62 -32 72 -44L82 -38C74 -20 62 4 44 16Z") +
		small("$can:far", "M62 -48C70 -60 86 -52 90 -40C88 -32 80 -30 76 -34Z") +
		line("$can:far", 8, "M4 -4C0 -34 36 -36 42 -12") +
		large("$can", "M-2 -14C10 -20 38 -20 50 -14L54 24C40 32 10 32 -4 24Z") +
		small("$gold", "M-3 4C12 10 38 10 52 4L53 14C38 20 12 20 -4 14Z"),
	drumStick: small("$timber", "M-4 14L-3 -42C-12 -48 -8 -64 1 -64C10 -64 12 -48 4 -42L5 14Q0 18 -4 14Z"),
	crookedStaff:
		small(
			"$wood",
			"M-6 34C-2 8 -10 -14 -4 -38C0 -56 -10 -70 -2 -88C6 -106 34 -108 42 -90C48 -74 34 -62 22 -70C30 -70 32 -80 26 -84C16 -90 8 -82 8 -72C8 -58 10 -50 6 -34C2 -16 8 10 6 34Q0 38 -6 34Z",
		) +
		small("$leaf", "M-4 -42C-20 -40 -28 -52 -26 -62C-14 -62 -4 -54 -4 -42Z") +
		small("$hair", star(20, -78, 10, 5, 6)),
	/** A cooper's own: as tall as himself. */
	hatchet:
		small("$wood", "M-6 30L-5 -104H6L7 30Q0 36 -6 30Z") +
		large("$steel", "M2 -100C22 -126 56 -124 72 -106C82 -82 80 -50 62 -30C46 -48 24 -56 2 -54Z") +
		small("$iron", "M2 -100C-12 -104 -22 -98 -24 -88V-66C-18 -56 -10 -54 2 -54Z") +
		small("$gold", "M-11 -98H13V-56H-11Z"),
	rapier:
		small("$steel", "M-4 -26L-2 -118L1 -128L4 -118L5 -26Z") +
		small("$gold", "M-20 -22C-16 -34 16 -34 20 -22C16 -12 -16 -12 -20 -22Z") +
		line("$gold", 5, "M16 -18C24 -2 16 14 4 18") +
		grip("$trim"),
	handBell:
		grip("$wood") +
		small("$iron", oval(0, -80, 8)) +
		large(
			"$brass",
			"M-32 -66C-20 -62 -14 -48 -12 -36C-8 -26 8 -26 12 -36C14 -48 20 -62 32 -66C38 -80 -38 -80 -32 -66Z",
		) +
		small("$gold", "M-36 -68C-38 -80 38 -80 36 -68C20 -60 -20 -60 -36 -68Z") +
		small("$gold", oval(0, -28, 7)),
	flask:
		flat("$bubble", oval(-10, -90, 7)) +
		flat("$bubble", oval(8, -104, 5)) +
		large("$glass", "M-9 -64L-8 -42C-36 -34 -36 14 0 14C36 14 36 -34 8 -42L9 -64Z") +
		flat("$brew", "M-25 -18C-12 -24 10 -12 25 -20C28 -2 16 8 0 8C-16 8 -28 -2 -25 -18Z") +
		flat("$white", "M-17 -22C-18 -28 -12 -33 -8 -33C-10 -28 -12 -24 -12 -18Z", 0.9) +
		small("$timber", "M-12 -76H12V-60H-12Z"),
	starWand: shaft(-60, 30, "$trim") + large("$gold", star(0, -84, 34, 17)) + flat("$glow", star(-3, -87, 15, 7)),
	sparkHammer:
		shaft(-70) +
		large(
			"$iron",
			"M-34 -104H30C38 -104 40 -98 40 -92V-76C40 -68 36 -64 30 -64H-34C-42 -64 -44 -70 -44 -76V-92C-44 -98 -40 -104 -34 -104Z",
		) +
		small("$gold", "M-10 -108H10V-60H-10Z") +
		flat("$glow", star(46, -84, 17, 6, 6)),
	/** A pole to reach the lamps, with one of them on it. */
	lampPole:
		shaft(-112, 46) +
		line("$iron", 6, "M0 -110C4 -124 28 -126 34 -112") +
		small("$iron", "M22 -106L34 -116L46 -106Z") +
		small("$flame", "M24 -104H44L47 -76H21Z") +
		flat("$glow", oval(34, -88, 7, 9)) +
		small("$iron", "M18 -78H50V-70H18Z"),
	mace:
		shaft(-58, 26, "$trim") +
		large("$iron", star(0, -80, 38, 25, 8)) +
		small("$steel", oval(0, -80, 21)) +
		small("$gold", "M-9 -58H9V-46H-9Z"),
	/** Open, with pages that glow. */
	book:
		large("$cover", "M-34 -44C-20 -50 -6 -48 2 -40C12 -48 28 -50 42 -44L40 2C26 -4 12 -2 4 6C-4 -2 -18 -4 -32 2Z") +
		small("$wax", "M-28 -48C-16 -52 -4 -50 3 -42C12 -50 24 -52 36 -48L34 -6C24 -10 12 -8 3 0C-6 -8 -16 -10 -27 -6Z") +
		line(
			"$ink",
			3,
			"M3 -40V-2M-20 -38C-14 -39 -10 -38 -6 -36M-20 -26C-14 -27 -10 -26 -6 -24M13 -36C18 -38 24 -39 28 -38M13 -24C18 -26 24 -27 28 -26",
			0.35,
		),
	/** A sceptre whose head is a coal that never cools. */
	coalSceptre:
		shaft(-66, 30, "$gold") +
		small("$gold", "M-20 -66C-14 -54 14 -54 20 -66L26 -84L12 -76L0 -90L-12 -76L-26 -84Z") +
		large("#7B4A6B", soft([0, -118], [18, -108], [20, -90], [6, -76], [-14, -78], [-22, -96], [-14, -112])) +
		flat("$flame", "M-10 -106L0 -98L-4 -88L8 -80L14 -92L6 -100L12 -110Z"),
	fan:
		large(
			"$fan",
			"M0 4L-44 -62C-36 -70 -28 -74 -22 -74C-18 -82 -8 -86 0 -86C10 -86 18 -82 22 -74C30 -74 38 -70 44 -62Z",
		) +
		line("$fan:dark", 3.5, "M0 -4L-22 -66M0 -4V-76M0 -4L22 -66", 0.4) +
		flat("$glow", oval(-16, -62, 6)) +
		flat("$glow", oval(16, -62, 6)) +
		flat("$glow", oval(0, -70, 6)) +
		small("$gold", oval(0, 0, 8)),
	/** A blade that the sun looks out of. */
	sunBlade:
		small("$blade", "M-13 -30L-15 -108C-12 -124 -4 -134 1 -140C6 -134 14 -124 16 -108L13 -30Z") +
		flat("$white", "M-4 -36L-5 -106L0 -120L3 -106L3 -36Z", 0.8) +
		large("$gold", star(0, -24, 26, 17, 10)) +
		small("$flame", oval(0, -24, 11)) +
		grip("$trim"),
	ladle:
		small("$spoon", "M-5 26L-5 -70H5L6 26Q0 31 -5 26Z") +
		large("$spoon", "M-28 -92C-28 -74 -14 -62 4 -62C20 -62 32 -74 32 -92Z") +
		small("$spoon", "M-30 -90C-30 -102 34 -102 34 -90C28 -82 -24 -82 -30 -90Z"),
	bentSpoon:
		small(
			"$spoon",
			"M-6 26C-2 0 -12 -20 -4 -44C2 -58 14 -62 22 -68L28 -60C18 -54 8 -50 5 -38C0 -20 8 0 6 26Q0 31 -6 26Z",
		) + large("$spoon", soft([22, -66], [20, -92], [40, -108], [60, -98], [58, -76], [40, -62])),
	/** It smells of what it has put out. */
	smokingBowl:
		flat("$white", puff(44, -40, 15, 13, 7), 0.85) +
		flat("$white", puff(62, -66, 11, 10, 6), 0.7) +
		flat("$white", puff(54, -88, 7, 6, 5), 0.5) +
		large("$pot", "M-10 -18H62C62 10 46 24 26 24C6 24 -10 10 -10 -18Z") +
		small("$pot", "M-14 -18C-14 -28 66 -28 66 -18C60 -10 -8 -10 -14 -18Z") +
		flat("$flame", "M4 -20C12 -26 40 -26 48 -20C40 -15 12 -15 4 -20Z"),
	deadLantern:
		line("$iron", 6, "M-16 -2C-14 -18 30 -18 32 -2") +
		small("$iron", "M-20 14L8 -8L36 14Z") +
		small("#6A7AA8", "M-16 16H32L28 52H-12Z") +
		flat("#3E4A78", oval(8, 34, 10, 12)) +
		small("$iron", "M-18 50H34V60H-18Z"),
	bun:
		large("$timber", "M-30 -8C-32 -40 32 -40 32 -8C32 8 -30 8 -30 -8Z") +
		line("#FFE9C0", 5, "M-14 -24L-6 -14M2 -28L10 -18M17 -22L22 -15"),

	slingshot:
		small(
			"$wood",
			"M-6 24L-5 -22C-18 -30 -24 -42 -24 -58L-13 -60C-13 -46 -8 -38 0 -34C8 -38 13 -46 13 -60L24 -58C24 -42 18 -30 5 -22L6 24Q0 29 -6 24Z",
		) +
		line("#E8605A", 5, "M-18 -56C-14 -70 -40 -72 -46 -62M18 -56C10 -74 -30 -80 -46 -62") +
		small("$iron", oval(-46, -62, 8)),
	match:
		small("$timber", "M-4 36L-3.5 -92H4L5 36Q0 40 -4 36Z") +
		small("#FF5E5A", "M0 -116C12 -110 14 -92 1 -86C-12 -90 -12 -110 0 -116Z"),
	/** Drawn, with an arrow on the string; the hand holds the bow. */
	bow:
		line("$white", 3.5, "M-14 -66L-34 0L-14 66") +
		small("$timber", "M-36 -3H52V3H-36Z") +
		small("$steel", "M48 -10L72 0L48 10Z") +
		small("$fletch", "M-40 -10L-22 -9L-28 0L-22 9L-40 10Z") +
		small(
			"$bow",
			"M-16 -76C18 -58 30 -26 14 0C30 26 18 58 -16 76C-22 74 -22 68 -16 64C6 48 12 24 2 0C12 -24 6 -48 -16 -64C-22 -68 -22 -74 -16 -76Z",
		),
	blowpipe:
		small("$timber", "M-14 -7H86V7H-14Z") + small("$leaf", "M62 -10H74V10H62Z") + small("$gold", "M84 -11H94V11H84Z"),
	boomerang:
		large(
			"$timber",
			"M-10 8C-20 -8 -14 -50 8 -76C18 -82 28 -74 24 -62C16 -44 14 -30 18 -20C30 -18 46 -22 62 -30C74 -34 80 -22 72 -14C48 4 14 18 -10 8Z",
		) + line("#E8605A", 6, "M8 -56L20 -50M52 -26L56 -14"),
	quill:
		large("$white", "M-2 14L-6 -20C-28 -50 -16 -98 26 -122C40 -80 36 -40 6 -18L4 14Z") +
		line("$ink", 3.5, "M2 8C2 -30 10 -70 22 -104M6 -46L20 -56M4 -30L-10 -44M10 -66L24 -78M8 -54L-6 -70", 0.28) +
		small("$gold", "M-5 10L5 10L2 34L-1 34Z"),
	rock:
		large("$stone", soft([-24, -2], [-22, -26, 1], [-4, -38], [20, -32, 1], [30, -10], [18, 6, 1], [-8, 8])) +
		line("$stone:dark", 4, "M-8 -24L2 -18L0 -8", 0.5),
	/** A hive on a stick, tenants included. */
	hiveFlail:
		small("$wood", "M-6 30L-5 -46H5L6 30Q0 35 -6 30Z") +
		line("$iron", 6, "M0 -46C8 -56 14 -56 20 -60") +
		large(
			"$brass",
			"M22 -122C40 -122 50 -112 52 -102C64 -96 66 -82 60 -74C60 -60 44 -52 24 -52C4 -52 -10 -60 -12 -74C-18 -84 -14 -96 -4 -102C-2 -114 8 -122 22 -122Z",
		) +
		line("$brass:dark", 4, "M-2 -100C14 -94 38 -94 52 -100M-12 -80C10 -70 40 -70 60 -80", 0.45) +
		flat("$ink", oval(24, -84, 9, 10)),
	trident:
		shaft(-86, 46, "$gold") +
		small("$steel", "M-5 -80L-4 -116L0 -134L5 -116L5 -80Z") +
		small("$steel", "M-26 -118L-18 -96C-16 -86 16 -86 18 -96L26 -118L32 -92C30 -70 -30 -70 -32 -92Z") +
		small("$gem", oval(0, -80, 9)),
	lance:
		small("$trim", "M-6 34L-9 -26H9L6 34Q0 38 -6 34Z") +
		large("$lance", "M-15 -28L-3 -142Q0 -148 3 -142L15 -28Z") +
		line("$lance:dark", 4, "M-11 -58L12 -70M-7 -92L8 -102", 0.4) +
		small("$gold", "M-24 -26C-22 -40 22 -40 24 -26C18 -16 -18 -16 -24 -26Z"),
	coalHammer:
		shaft(-66) +
		large(
			"#7B4A6B",
			soft(
				[-40, -72],
				[-42, -104, 1],
				[-20, -116],
				[14, -112],
				[42, -118, 1],
				[46, -90],
				[38, -66, 1],
				[4, -62],
				[-22, -64],
			),
		) +
		line("#FFC24A", 6, "M-30 -96L-12 -88L-16 -76M8 -104L14 -90L32 -86") +
		small("$gold", "M-8 -66H8V-52H-8Z"),
	moonDisk:
		large(
			"$moon",
			"M6 -78C-22 -74 -42 -50 -38 -20C-34 8 -8 26 18 20C38 16 52 0 54 -18C40 -4 18 -2 4 -16C-12 -34 -10 -62 6 -78Z",
		) + flat("$white", star(26, -44, 13, 5, 4)),
	/** Spoons for arms, and a fork on the string. */
	cutleryBow:
		line("$white", 3.5, "M30 -58L-6 0L30 58") +
		small("$timber", "M-26 -9H54C62 -9 62 9 54 9H-26C-34 9 -34 -9 -26 -9Z") +
		small(
			"$steel",
			"M36 -6C44 -24 42 -38 32 -48L38 -54C54 -42 56 -22 48 -4ZM36 6C44 24 42 38 32 48L38 54C54 42 56 22 48 4Z",
		) +
		small("$steel", `${oval(28, -62, 12, 16)}${oval(28, 62, 12, 16)}`) +
		small("$steel", "M-8 -4H62L70 -17H102L104 -11L80 -9V-4H106V4H80V9L104 11L102 17H70L62 4H-8Z"),
};

import { flat, large, line, oval, place, puff, small, soft, star } from "../kit/shapes";

const sprout =
	flat("$stem", "M-4 8Q-6 -14 0 -26L7 -24Q3 -10 5 8Z") +
	small(
		"$leaf",
		"M2 -22C-8 -46 -34 -50 -46 -40C-44 -22 -20 -12 2 -22ZM4 -22C10 -50 36 -58 50 -48C50 -28 26 -14 4 -22Z",
	);

/** A candle with its flame, standing on 0,0. */
export const candle =
	small("$wax", "M-9 2L-8 -24Q0 -30 8 -24L9 2Q0 6 -9 2Z") +
	small("$flame", "M1 -58C4 -48 13 -44 12 -34C11 -26 -11 -26 -12 -34C-12 -42 -2 -46 1 -58Z") +
	flat("$glow", "M0 -44C3 -40 6 -38 5 -34C4 -30 -5 -30 -5 -34C-5 -38 -1 -40 0 -44Z");

/** Hats for the head at 128,106; their brims lie around 66. */
export const hats = {
	witch:
		large(
			"$hat",
			"M78 70C84 40 96 10 124 -12C138 -24 164 -24 182 -8C188 0 182 8 174 6C162 2 154 6 154 14C160 32 170 46 176 66C150 88 100 90 78 70Z",
		) +
		small("$gold", "M76 60C104 78 148 76 175 56l4 14C150 92 100 92 74 74Z") +
		large("$brim", "M46 84C40 72 56 66 72 68C104 86 152 84 180 64C198 58 212 66 206 78C180 106 84 114 46 84Z") +
		small("#FFF3B0", star(118, 50, 20, 10)),

	/** Straw, with a sprout that nobody planted. */
	straw:
		place(132, 20, 6, sprout) +
		large("$hat", "M78 66C76 32 98 14 128 14C160 14 180 32 178 62C152 86 104 88 78 66Z") +
		small("$band", "M78 54C104 74 152 72 178 50l1 14C152 88 104 90 78 68Z") +
		large("$hat", "M32 84C26 68 50 60 74 66C104 84 154 82 180 60C204 54 228 62 220 78C188 110 74 118 32 84Z") +
		line(
			"$hat:dark",
			3.5,
			"M52 82C60 88 72 92 84 94M176 86C190 82 200 78 206 74M100 26C96 34 94 42 94 48M128 22V30M156 28C160 36 160 42 160 46",
			0.35,
		),

	/** Knitted, with a bobble that swings. */
	bobble:
		large("$trim", puff(116, 2, 20, 19, 9, 1.2)) +
		large("$hat", "M64 80C56 36 88 12 126 12C168 12 196 40 188 76C152 96 104 98 64 80Z") +
		line("$hat:dark", 4, "M92 30C84 42 80 54 80 66M126 20V34M160 30C168 42 170 52 170 62", 0.3) +
		large("$trim", "M58 72C88 92 158 90 190 66C200 64 204 86 196 90C160 112 90 114 58 98C50 94 50 70 58 72Z") +
		line("$ink", 3, "M78 84V100M100 90V106M124 92V108M148 90V104M172 80V96", 0.16),

	/** A bell that she rings by nodding. */
	bell:
		small("$gold", "M128 -18a14 14 0 1 1 -.1 0ZM128 -10a6 6 0 1 0 .1 0Z") +
		large(
			"$brass",
			"M62 84C74 74 74 52 80 36C88 14 106 4 128 4C152 4 170 14 178 36C184 52 184 68 196 78C160 104 98 106 62 84Z",
		) +
		large("$gold", "M50 92C44 80 56 74 66 78C100 96 160 94 192 72C204 68 214 78 206 88C176 116 84 120 50 92Z") +
		line("$white", 8, "M96 62C98 46 102 34 110 26", 0.7),

	/** Midnight with stars, falling into a point behind. */
	hood:
		large(
			"$hat",
			"M56 146C34 118 30 70 58 44C48 34 34 32 22 36C34 16 64 8 90 20C134 4 196 32 198 92C198 108 196 120 190 130C192 104 176 80 148 78C114 76 96 98 98 144C90 160 66 160 56 146Z",
		) +
		line("$trim", 6, "M94 148C90 98 114 70 150 73C178 76 194 98 192 126") +
		small("$gold", star(66, 92, 12, 6)) +
		small("$gold", star(114, 42, 14, 7)) +
		flat("$white", star(84, 62, 6, 2.4, 4)) +
		flat("$white", star(150, 44, 6, 2.4, 4)) +
		flat("$white", star(68, 126, 5, 2, 4)),

	/** A miner's helmet with a candle on it. */
	helmet:
		place(148, 28, 6, candle) +
		large("$hat", "M64 82C56 38 88 16 128 16C170 16 198 42 192 76C152 96 104 98 64 82Z") +
		line("$hat:dark", 5, "M126 18C122 36 120 56 122 76", 0.35) +
		small("$iron", soft([136, 44], [158, 40], [164, 56], [150, 64], [136, 58])) +
		large("$hat", "M50 86C46 74 56 70 66 74C100 92 160 90 192 68C208 62 218 74 210 84C180 110 84 114 50 86Z"),

	/** Against rain from all sides: long at the neck. */
	rain:
		large("$hat", "M72 72C70 34 94 16 128 16C164 16 186 36 184 68C152 88 106 90 72 72Z") +
		line("$hat:dark", 4, "M128 18C124 36 122 54 124 74M98 26C90 38 88 52 90 66M158 26C166 36 168 48 166 60", 0.3) +
		large(
			"$hat",
			"M26 116C28 92 46 72 68 68C104 88 158 86 184 62C204 60 222 72 216 84C184 106 116 112 82 104C66 112 48 122 26 116Z",
		),

	chef:
		large(
			"$hat",
			"M76 58C50 54 46 20 72 14C74 -10 104 -18 120 -4C136 -22 170 -14 172 8C200 10 204 46 178 54L176 76C148 90 106 92 78 80Z",
		) +
		line("$ink", 4, "M104 30C106 40 106 48 106 56M146 28C146 38 146 46 144 54", 0.18) +
		large("$hat", "M68 66C100 84 154 82 184 60C192 60 194 80 188 86C154 104 102 106 72 94C64 90 62 66 68 66Z"),

	/** Brass, from Old Snuffer's own workshop. */
	snuffer:
		small("$brass", "M130 -40a11 11 0 1 1 -.1 0ZM130 -34a5 5 0 1 0 .1 0Z") +
		large("$brass", "M66 80C92 56 108 22 118 -12C122 -22 138 -22 142 -12C154 22 168 50 192 72C160 98 100 100 66 80Z") +
		large("#FFDF7A", "M54 88C48 76 58 72 68 76C100 94 160 92 192 68C206 64 214 76 206 84C176 112 84 116 54 88Z") +
		line("$white", 7, "M104 58C114 40 122 20 126 4", 0.7),

	crown:
		small("$gold", "M90 52L80 6L106 26L130 -10L156 24L184 0L178 48Q132 68 90 52Z") +
		small("$ruby", oval(132, 36, 8)) +
		flat("#5FD9FF", oval(106, 38, 5)) +
		flat("#5FD9FF", oval(158, 35, 5)),
};

export { sprout };

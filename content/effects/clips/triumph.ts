/*
 * Plays a burst in one clip of 1.6 seconds: three small blasts crackle, then at BURST come a big
 * blast, a flash, a ring and sparks, while the beams begin to show 0.1 earlier. Later shifts
 * ready-made blasts along the clip, and coin works out a whole flight as keys. Nearly all times
 * hang on BURST and LENGTH, but the small blasts have fixed starts, so moving BURST leaves them
 * behind.
 */
import { flat, oval } from "../../rigs/kit/shapes";
import { blast } from "../kit/blast";
import type { Effect, EffectKey, EffectPiece } from "../kit/effect";
import { coarse, fling, moved, pop } from "../kit/pieces";

const LENGTH = 1.6;
/** When he bursts; before that it only crackles. */
const BURST = 0.62;

const GRAVITY = 1500;
const COINS = 16;

function later(seconds: number, pieces: readonly EffectPiece[]): EffectPiece[] {
	// Copies pieces and keys, so the list passed in keeps its own times.
	return pieces.map((piece) => ({ ...piece, keys: piece.keys.map((key) => ({ ...key, at: key.at + seconds })) }));
}

/** Thrown up, it turns in the air and falls out of sight. */
function coin(index: number): EffectPiece {
	const start = BURST + 0.02 * (index % 4);
	// The sideways speeds lie evenly around 0, from -390 to 390, and more coins would spread
	// wider. Coin 3 gets 830 upward, so it is highest after 830 / 1500 = 0.55 seconds, about 230
	// above its start.
	const [aside, up] = [(index - (COINS - 1) / 2) * 52, 560 + 90 * ((index * 5) % 4)];
	const air = LENGTH - start;
	const keys = Array.from({ length: 13 }, (_, step): EffectKey => {
		const time = (step / 12) * air;
		// The width follows the turn but stays at 0.25 or more, so a coin seen edge-on does not
		// vanish. Adding the index keeps the coins out of step.
		const width = Math.max(0.25, Math.abs(Math.cos(time * 11 + index)));
		return {
			at: start + time,
			x: aside * time,
			y: -40 - up * time + (GRAVITY * time ** 2) / 2,
			size: [width, 1],
			opacity: step === 12 ? 0 : 1,
		};
	});
	return { picture: "prize", keys };
}

/**
 * Twelve of these, 30 degrees apart, close the circle. The fill needs the gradient with the id
 * beam, whose radius of 250 is the beam's length.
 */
const beam = (turn: number) => `<path transform="rotate(${turn})" fill="url(#beam)" d="M-5 0L-30 -250H30L5 0Z"/>`;

/** The end of a boss: it crackles, he bursts into light and smoke, and it rains coins. The middle is his breast. */
export default {
	pictures: {
		beams: coarse(
			'<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="250"><stop offset="0" stop-color="#FFF6C2" stop-opacity=".95"/><stop offset=".5" stop-color="#FFD65A" stop-opacity=".6"/><stop offset="1" stop-color="#FFC840" stop-opacity="0"/></radialGradient>' +
				Array.from({ length: 12 }, (_, i) => beam(i * 30)).join(""),
		),
		shockwave: coarse('<circle r="120" fill="none" stroke="#FFF3B8" stroke-width="12"/>'),
		prize:
			flat("#3B1F4A", oval(0, 0, 18)) +
			flat("#F7A823", oval(0, 0, 15)) +
			flat("#FFD94F", oval(-1, -1, 12)) +
			flat("#F08A1C", "M0 -9C6 -3 6 7 0 8C-6 7 -6 -1 0 -9Z"),
	},
	clips: {
		triumph: {
			length: LENGTH,
			pieces: [
				moved(
					"beams",
					[
						{ at: BURST - 0.1, size: 0.2, opacity: 0 },
						{ at: BURST + 0.14, size: 1.15, angle: 6, ease: "out" },
						{ at: BURST + 0.55, size: 1.25, angle: 18 },
						{ at: LENGTH, size: 1.3, angle: 28, opacity: 0 },
					],
					{ glows: true },
				),
				...later(0.04, blast(0.45, { length: 0.42, x: -70, y: 30 })),
				...later(0.22, blast(0.5, { length: 0.42, x: 66, y: -50 })),
				...later(0.4, blast(0.55, { length: 0.42, x: -30, y: -90 })),
				...later(BURST, blast(1.55, { length: 0.75 })),
				moved("shockwave", [
					{ at: BURST, size: 0.3 },
					{ at: BURST + 0.4, size: 2.3, opacity: 0, ease: "out" },
				]),
				pop("flash", 1.6, { at: BURST, length: 0.2, glows: true }),
				...fling("gleam", { count: 10, reach: 230, size: 1.5, spin: 120, at: BURST + 0.06, length: 0.8 }),
				...Array.from({ length: COINS }, (_, index) => coin(index)),
			],
		},
	},
} satisfies Effect;

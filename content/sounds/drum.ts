/*
 * Four strokes, each a thump with a short burst, follow at shrinking gaps.
 */
import type { Sound } from "./kit/sound";
import { burst, thump } from "./kit/voices";

const strokes = [0, 0.055, 0.105, 0.15];

/** "Trrrum": a short roll on a toy drum. */
export default {
	length: 0.32,
	loudness: 0.45,
	tones: strokes.flatMap((at, i) => {
		// Volumes climb 0.4, 0.48, 0.56, then jump to 1 for the final accent.
		const volume = i === strokes.length - 1 ? 1 : 0.4 + i * 0.08;
		return [
			thump([330, 220], { at, length: 0.14, volume }),
			burst([4200, 1400], { at, length: 0.05, volume: volume * 0.5, above: 700 }),
		];
	}),
} satisfies Sound;

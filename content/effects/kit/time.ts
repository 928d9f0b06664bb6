/*
 * Works out how a piece stands between its keys, and uses that to cut pieces of a loop in two
 * where they outlast it.
 */
import type { EffectKey, EffectPiece } from "./effect";

const FRAME = 1 / 60;

/** How a piece stands at a moment. */
export function keyAt(
	{ keys, slows }: EffectPiece,
	at: number,
): Required<EffectKey> & { size: readonly [number, number] } {
	const next = keys.findIndex((key) => key.at > at);
	// Before the first key next is 0, after the last it is -1, and both pick one key twice, so the
	// piece rests there. Otherwise from.at <= at < to.at, so the division below never meets a span
	// of 0.
	const [from, to] = next <= 0 ? [keys.at(next)!, keys.at(next)!] : [keys[next - 1], keys[next]];
	const share = to === from ? 0 : (at - from.at) / (to.at - from.at);
	// Halfway in time, a piece that slows has already gone 0.75 of the way.
	const done = slows ? 1 - (1 - share) ** 2 : share;
	const mix = (read: (key: EffectKey) => number) => read(from) + (read(to) - read(from)) * done;
	return {
		at,
		x: mix(({ x = 0 }) => x),
		y: mix(({ y = 0 }) => y),
		angle: mix(({ angle = 0 }) => angle),
		size: [
			mix(({ size = 1 }) => (typeof size === "number" ? size : size[0])),
			mix(({ size = 1 }) => (typeof size === "number" ? size : size[1])),
		],
		opacity: mix(({ opacity = 1 }) => opacity),
	};
}

/** Pieces of a loop that last beyond its end: what is left of each is shown at the beginning. */
export function wrapped(length: number, pieces: readonly EffectPiece[]): EffectPiece[] {
	return pieces.flatMap((piece) => {
		const end = piece.keys[piece.keys.length - 1].at;
		// The margin keeps rounding from splitting a piece that ends with the loop.
		if (end <= length + 1e-6) return [piece];
		const part = (start: number, stop: number, shift: number): EffectPiece => {
			const count = Math.round((stop - start) / FRAME);
			const keys = Array.from({ length: count + 1 }, (_, frame) => {
				const key = keyAt(piece, start + frame * FRAME);
				return { ...key, at: key.at - shift };
			});
			// The sampled keys already contain the slowing, which would otherwise be applied
			// twice.
			return { ...piece, slows: false, keys };
		};
		// In a loop of 3 seconds, a piece that ends at 3.4 plays its last 0.4 seconds from 0.
		return [part(piece.keys[0].at, length, 0), part(length, end, length)];
	});
}

import { type Clip, type Ease, turnAt } from "../../rigs/kit/motion";
import { FRAMES_PER_SECOND } from "../../rigs/kit/swing";
import type { EffectKey, EffectPicture, EffectPiece } from "./effect";
import { keyAt } from "./time";

/** A large shape without fine edges, drawn with a share of the usual pixels. */
export const coarse = (drawing: string, detail = 0.5): EffectPicture => ({ drawing, detail });

interface When {
	at?: number;
	length?: number;
	x?: number;
	y?: number;
	angle?: number;
	glows?: boolean;
}

/** Springs up, then fades while it grows a little further. */
export function pop(picture: string, size: number, when: When = {}): EffectPiece {
	const { at = 0, length = 0.26, x = 0, y = 0, angle = 0, glows } = when;
	const place = { x, y, angle };
	return {
		picture,
		glows,
		keys: [
			{ ...place, at, size: size * 0.45 },
			{ ...place, at: at + length * 0.25, size: size * 1.08 },
			{ ...place, at: at + length * 0.5, size },
			{ ...place, at: at + length, size: size * 1.12, opacity: 0 },
		],
	};
}

interface Flight extends When {
	count: number;
	/** Pixels from the middle to where they end. */
	reach: number;
	size?: number;
	/** Degrees that each turns on its way. */
	spin?: number;
	/** Pixels that they sink, or rise when below 0. */
	sink?: number;
	/** Where the first flies to, and how much of the circle they share. */
	from?: number;
	arc?: number;
	/** Turned the way they fly. */
	pointed?: boolean;
}

/** Pieces that fly apart in even steps, every second one a little less far. */
export function fling(picture: string, flight: Flight): EffectPiece[] {
	const { count, reach, size = 1, spin = 0, sink = 0, from = -90, arc = 360, pointed, glows } = flight;
	const { at = 0, length = 0.3, x = 0, y = 0 } = flight;
	return Array.from({ length: count }, (_, i) => {
		const degrees = from + (arc * i) / (arc === 360 ? count : Math.max(1, count - 1));
		const way = i % 2 ? reach * 0.78 : reach;
		const [dx, dy] = [Math.cos((degrees * Math.PI) / 180) * way, Math.sin((degrees * Math.PI) / 180) * way];
		const turn = pointed ? degrees + 90 : 0;
		const own = i % 2 ? size * 0.8 : size;
		return {
			picture,
			glows,
			slows: true,
			keys: [
				{ at, x: x + dx * 0.15, y: y + dy * 0.15, angle: turn, size: own * 0.5 },
				{ at: at + length * 0.45, x: x + dx * 0.8, y: y + dy * 0.8 + sink * 0.2, angle: turn + spin * 0.6, size: own },
				{ at: at + length, x: x + dx, y: y + dy + sink, angle: turn + spin, size: own * 0.55, opacity: 0 },
			],
		};
	});
}

/** A key that says how its piece gets there: evenly unless told otherwise. */
export type Move = EffectKey & { readonly ease?: Ease };

/** One picture on a way with its own temper. */
export function moved(picture: string, moves: readonly Move[], look: Pick<EffectPiece, "glows"> = {}): EffectPiece {
	const [{ at: start }] = moves;
	const end = moves[moves.length - 1].at;
	const clip: Clip = {
		length: end - start,
		keys: moves.map(({ at, x = 0, y = 0, angle = 0, size = 1, ease = "linear" }) => {
			const [sx, sy] = typeof size === "number" ? [size, size] : size;
			return { at: at - start, pose: { it: { x, y, a: angle, sx, sy } }, ease };
		}),
	};
	const plain: EffectPiece = { picture, keys: moves };
	const count = Math.max(1, Math.round(clip.length * FRAMES_PER_SECOND));
	const keys = Array.from({ length: count + 1 }, (_, frame): EffectKey => {
		const time = (frame / count) * clip.length;
		const { a, x, y, sx, sy } = turnAt(clip, "it", time);
		return { at: start + time, x, y, angle: a, size: [sx, sy], opacity: keyAt(plain, start + time).opacity };
	});
	return { picture, keys, ...look };
}

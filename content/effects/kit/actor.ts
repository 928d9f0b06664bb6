import type { Figure, Look, Part } from "../../rigs/kit/figure";
import type { Clip, Turn } from "../../rigs/kit/motion";
import { type Bone, FRAMES_PER_SECOND, frames, inOrder } from "../../rigs/kit/swing";
import type { EffectKey, EffectPicture, EffectPiece } from "./effect";

/** A figure that plays a part in effects, or anything else with joints. Its pictures carry its name. */
export interface Role extends Pick<Figure, "parts" | "colors"> {
	readonly name: string;
	/** Design pixels for each unit, 1 by default. */
	readonly scale?: number;
	/** What of the drawing stands where the role stands; 0,0 by default. */
	readonly feet?: Figure["feet"];
}

type Matrix = readonly [a: number, b: number, c: number, d: number, x: number, y: number];

const DEGREES = 180 / Math.PI;
/** From the pivot of a loose part to its middle, in units: flames and the like stand upright. */
const LOOSE_WEIGHT = [0, -40] as const;

const drawingOf = ({ drawing }: Part, look: Look): string =>
	typeof drawing === "string" ? drawing : (drawing[look] ?? drawing.calm);
const pictureName = ({ name }: Role, part: Part, look: Look): string =>
	`${name}-${part.name}${typeof part.drawing === "string" ? "" : `-${look}`}`;

/** The pictures that a figure needs to act with these looks on its face. */
export function costume(role: Role, ...looks: readonly Look[]): Record<string, EffectPicture> {
	const { parts, scale = 1, colors } = role;
	const pictures = parts.flatMap((part) =>
		looks.map((look) => {
			const [x, y] = part.pivot;
			const drawing = `<g transform="translate(${-x} ${-y})">${drawingOf(part, look)}</g>`;
			return [pictureName(role, part, look), { drawing, line: part.line ?? 4.2, scale, colors }] as const;
		}),
	);
	return Object.fromEntries(pictures);
}

interface Entrance {
	/** Seconds into the effect. */
	readonly at?: number;
	readonly look?: Look;
	/** Where its feet are when the clip has them at rest. */
	readonly x?: number;
	readonly y?: number;
	/** Larger or smaller than its figure. */
	readonly size?: number;
}

/** Has a figure play a clip: every part of it becomes a piece of the effect. */
export function act(role: Role, clip: Clip, entrance: Entrance = {}): EffectPiece[] {
	const { at = 0, look = "calm", x = 0, y = 0, size = 1 } = entrance;
	const { parts, scale = 1, feet = [0, 0] } = role;
	const root: Bone = { name: "root", parent: null, x: 0, y: 0, weight: [0, 0], loose: 0 };
	const bones = inOrder(parts).map(({ name, on, pivot, loose = 0 }): Bone => {
		const [px, py] = [pivot[0] - feet[0], pivot[1] - feet[1]];
		return { name, parent: on, x: px, y: py, weight: LOOSE_WEIGHT, loose };
	});
	const all = [root, ...bones];
	const turns = frames(clip, all);
	const places = turns.get("root")!.map((_, frame) => worldOf(all, turns, frame));
	return parts.map((part) => {
		let angle = 0;
		const keys = places.map((worlds, frame): EffectKey => {
			const [a, b, c, d, px, py] = worlds.get(part.name)!;
			const width = Math.hypot(a, b);
			const turned = Math.atan2(b, a) * DEGREES;
			angle += ((((turned - angle) % 360) + 540) % 360) - 180;
			return {
				at: at + frame / FRAMES_PER_SECOND,
				x: x + px * scale * size,
				y: y + py * scale * size,
				angle,
				size: [width * size, ((a * d - b * c) / width) * size],
			};
		});
		return { picture: pictureName(role, part, look), keys };
	});
}

/** Where every bone is in a frame. */
function worldOf(
	bones: readonly Bone[],
	turns: ReadonlyMap<string, Required<Turn>[]>,
	frame: number,
): Map<string, Matrix> {
	const worlds = new Map<string, Matrix>();
	for (const { name, parent, x, y } of bones) {
		const above = parent === null ? null : bones.find((bone) => bone.name === parent)!;
		const [a, b, c, d, ox, oy]: Matrix = above ? worlds.get(above.name)! : [1, 0, 0, 1, 0, 0];
		const turn = turns.get(name)![frame];
		const [dx, dy] = [x - (above?.x ?? 0) + turn.x, y - (above?.y ?? 0) + turn.y];
		const [cos, sin] = [Math.cos(turn.a / DEGREES), Math.sin(turn.a / DEGREES)];
		const [m, n, o, p] = [cos * turn.sx, sin * turn.sx, -sin * turn.sy, cos * turn.sy];
		worlds.set(name, [
			a * m + c * n,
			b * m + d * n,
			a * o + c * p,
			b * o + d * p,
			a * dx + c * dy + ox,
			b * dx + d * dy + oy,
		]);
	}
	return worlds;
}

import type { Look } from "./figure";

/** How a bone stands away from rest: degrees clockwise, units, scale. Written for figures that face right. */
export interface Turn {
	readonly a?: number;
	readonly x?: number;
	readonly y?: number;
	readonly sx?: number;
	readonly sy?: number;
}

/** Bones by name, a plain number being an angle. Bones that a figure doesn't have are passed over, others are at rest. */
export type Pose = Readonly<Record<string, number | Turn>>;

/** The way into a key: evenly, gathering speed, slowing down, both, past the mark and back, or as a thing that falls. */
export type Ease = "linear" | "in" | "out" | "inOut" | "over" | "fall";

export interface Key {
	/** Seconds from the start of the clip. */
	readonly at: number;
	readonly pose: Pose;
	readonly ease?: Ease;
	readonly look?: Look;
}

export interface Clip {
	readonly length: number;
	/** Goes back to the first key at its end. */
	readonly loops?: boolean;
	readonly keys: readonly Key[];
	/** When the eyes close for a moment. */
	readonly blinks?: readonly number[];
}

export type ClipName = "standby" | "run" | "play" | "be_hit" | "dead";
export type Clips = Readonly<Record<ClipName, Clip>>;

const eases: Record<Ease, (t: number) => number> = {
	linear: (t) => t,
	in: (t) => t * t,
	out: (t) => 1 - (1 - t) ** 2,
	inOut: (t) => t * t * (3 - 2 * t),
	over: (t) => 1 + 2.7 * (t - 1) ** 3 + 1.7 * (t - 1) ** 2,
	fall: (t) => t ** 2.4,
};

export const REST: Required<Turn> = { a: 0, x: 0, y: 0, sx: 1, sy: 1 };
const CHANNELS = ["a", "x", "y", "sx", "sy"] as const;
const BLINK = 0.08;

function turnOf(pose: Pose, bone: string): Required<Turn> {
	const turn = pose[bone];
	return typeof turn === "number" ? { ...REST, a: turn } : { ...REST, ...turn };
}

/** How a bone stands at a moment of the clip. */
export function turnAt(clip: Clip, bone: string, time: number): Required<Turn> {
	const { keys, length, loops } = clip;
	const at = loops ? ((time % length) + length) % length : Math.min(time, length);
	let next = keys.findIndex((key) => key.at > at);
	if (next < 0 && !loops) return blink(clip, bone, at, turnOf(keys[keys.length - 1].pose, bone));
	if (next < 0) next = keys.length;
	const from = keys[next - 1] ?? keys[0];
	const to = keys[next] ?? { ...keys[0], at: length };
	const share = to.at === from.at ? 1 : (at - from.at) / (to.at - from.at);
	const done = eases[to.ease ?? "inOut"](share);
	const [a, b] = [turnOf(from.pose, bone), turnOf(to.pose, bone)];
	const turn = { ...REST };
	for (const channel of CHANNELS) turn[channel] = a[channel] + (b[channel] - a[channel]) * done;
	return blink(clip, bone, at, turn);
}

function blink({ blinks = [] }: Clip, bone: string, time: number, turn: Required<Turn>): Required<Turn> {
	const isShut = bone === "eyes" && blinks.some((start) => time >= start && time < start + BLINK);
	return isShut ? { ...turn, sy: turn.sy * 0.1 } : turn;
}

/** The looks of a clip in order, each with the moment it appears. */
export function looksOf({ keys }: Clip): { at: number; look: Look }[] {
	const changes = keys.map(({ at, look = "calm" }) => ({ at, look }));
	return changes.filter(({ look }, i) => look !== changes[i - 1]?.look);
}

/** The same clip several times over, with its blinks once: for short steps that are seen for long. */
export function repeated(clip: Clip, times: number, blinks: readonly number[] = []): Clip {
	const keys = Array.from({ length: times }, (_, i) =>
		clip.keys.map((key) => ({ ...key, at: key.at + i * clip.length })),
	);
	return { ...clip, length: clip.length * times, keys: keys.flat(), blinks };
}

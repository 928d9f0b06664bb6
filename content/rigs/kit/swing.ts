import type { Part } from "./figure";
import { type Clip, type Turn, turnAt } from "./motion";

/** A bone as the motion sees it: units from the feet, x forwards, y down. */
export interface Bone {
	readonly name: string;
	readonly parent: string | null;
	readonly x: number;
	readonly y: number;
	/** From its pivot to the middle of its picture, which is where its weight sits. */
	readonly weight: readonly [x: number, y: number];
	readonly loose: number;
}

export const FRAMES_PER_SECOND = 60;

/** Steps of the swinging in each frame. */
const STEPS = 2;
const DT = 1 / FRAMES_PER_SECOND / STEPS;
/** Seconds in which a figure gets from rest into the first pose of a clip; loose parts feel that. */
const RUN_UP = 0.08;
/** Seconds after which loose parts have found the rhythm of a loop. */
const SETTLING = 1.6;
const DAMPING = 0.3;
const FURTHEST = 0.6;

type Matrix = readonly [a: number, b: number, c: number, d: number, x: number, y: number];

const RADIANS = Math.PI / 180;

function join(parent: Matrix, x: number, y: number, turn: Required<Turn>): Matrix {
	const [a, b, c, d, px, py] = parent;
	const [cos, sin] = [Math.cos(turn.a * RADIANS), Math.sin(turn.a * RADIANS)];
	const [m, n, o, p] = [cos * turn.sx, sin * turn.sx, -sin * turn.sy, cos * turn.sy];
	return [a * m + c * n, b * m + d * n, a * o + c * p, b * o + d * p, a * x + c * y + px, b * x + d * y + py];
}

/** Follows one loose part: a weight on a spring that wants to stand as the pose says, and is late. */
class Pendulum {
	private angle: number | null = null;
	private speed = 0;
	private readonly trail: (readonly [number, number])[] = [];

	constructor(private readonly bone: Bone) {}

	/** Returns by how many degrees the part lags behind its pose. */
	step(parent: Matrix, x: number, y: number, wanted: number): number {
		const target = Math.atan2(parent[1], parent[0]) + wanted * RADIANS;
		const { loose, weight } = this.bone;
		const stiffness = (2 * Math.PI * (5.2 - 2.2 * Math.min(loose, 1.5))) ** 2;
		this.angle ??= target;
		this.trail.push([x, y]);
		if (this.trail.length > 3) this.trail.shift();
		if (this.trail.length === 3) {
			const pull = [0, 1].map((i) => (this.trail[2][i] - 2 * this.trail[1][i] + this.trail[0][i]) / DT ** 2);
			const [rx, ry] = [
				weight[0] * Math.cos(this.angle) - weight[1] * Math.sin(this.angle),
				weight[0] * Math.sin(this.angle) + weight[1] * Math.cos(this.angle),
			];
			const reach = Math.max(rx * rx + ry * ry, 300);
			const push = Math.max(-400, Math.min(400, (pull[0] * ry - pull[1] * rx) / reach)) * loose;
			const brake = 2 * DAMPING * Math.sqrt(stiffness) * this.speed;
			this.speed += (push + stiffness * (target - this.angle) - brake) * DT;
			this.angle += this.speed * DT;
		}
		const most = FURTHEST * loose;
		const lag = Math.max(-most, Math.min(most, this.angle - target));
		this.angle = target + lag;
		return lag / RADIANS;
	}
}

/** All bones at every frame of a clip, with the swinging of loose parts worked out. */
export function frames(clip: Clip, bones: readonly Bone[]): Map<string, Required<Turn>[]> {
	const count = Math.round(clip.length * FRAMES_PER_SECOND);
	// A clip lasts whole frames; stretched to fit, a loop closes without a jump.
	const stretch = (clip.length * FRAMES_PER_SECOND) / count;
	const found = new Map<string, Required<Turn>[]>(bones.map(({ name }) => [name, []]));
	const swinging = new Map(bones.filter(({ loose }) => loose > 0).map((bone) => [bone.name, new Pendulum(bone)]));
	const first = clip.loops ? -Math.ceil(SETTLING / clip.length) * count : -Math.round(RUN_UP * FRAMES_PER_SECOND);
	for (let step = first * STEPS; step <= count * STEPS; step++) {
		const time = step * DT * stretch;
		const worlds = new Map<string, Matrix>();
		for (const { name, parent, x, y } of bones) {
			const above: Matrix = parent === null ? [1, 0, 0, 1, 0, 0] : worlds.get(parent)!;
			const origin = parent === null ? { x: 0, y: 0 } : bones.find((bone) => bone.name === parent)!;
			let turn = turnAt(clip, name, clip.loops ? time : Math.max(0, time));
			if (!clip.loops && time < 0) turn = partly(turn, 1 + time / RUN_UP);
			const place = join(above, x - origin.x + turn.x, y - origin.y + turn.y, turn);
			const lag = swinging.get(name)?.step(above, place[4], place[5], turn.a) ?? 0;
			if (lag) turn = { ...turn, a: turn.a + lag };
			worlds.set(name, lag ? join(above, x - origin.x + turn.x, y - origin.y + turn.y, turn) : place);
			if (step >= 0 && step % STEPS === 0) found.get(name)!.push(turn);
		}
	}
	return found;
}

/** A share of the way from rest to a turn. */
function partly(turn: Required<Turn>, share: number): Required<Turn> {
	return {
		a: turn.a * share,
		x: turn.x * share,
		y: turn.y * share,
		sx: 1 + (turn.sx - 1) * share,
		sy: 1 + (turn.sy - 1) * share,
	};
}

/** The bones of a figure in canonical order: each after the one it hangs on. */
export function inOrder(parts: readonly Part[]): Part[] {
	const ordered: Part[] = [];
	const waiting = [...parts];
	while (waiting.length) {
		const next = waiting.findIndex(({ on }) => on === "root" || ordered.some(({ name }) => name === on));
		if (next < 0) throw new Error(`"${waiting[0].name}" hangs on "${waiting[0].on}", which isn't there`);
		ordered.push(...waiting.splice(next, 1));
	}
	return ordered;
}

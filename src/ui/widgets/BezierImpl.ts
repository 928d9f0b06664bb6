import { type Node, type Tween, tween, type Vec2 } from "../../engine";

const NEWTON_STEPS = 7;
/** Pixels that a length may be off. */
const TOLERANCE = 0.01;

/** A quadratic curve that knows how long it is. */
class Curve {
	readonly length: number;
	// The speed along the curve is sqrt(a t² + b t + c).
	private readonly a: number;
	private readonly b: number;
	private readonly c: number;

	constructor(
		private readonly from: Vec2,
		private readonly control: Vec2,
		private readonly to: Vec2,
	) {
		const bendX = from.x - 2 * control.x + to.x;
		const bendY = from.y - 2 * control.y + to.y;
		const startX = control.x - from.x;
		const startY = control.y - from.y;
		this.a = 4 * (bendX ** 2 + bendY ** 2);
		this.b = 8 * (bendX * startX + bendY * startY);
		this.c = 4 * (startX ** 2 + startY ** 2);
		this.length = this.lengthUntil(1);
	}

	/** The point this far along the curve. */
	pointAfter(length: number): Vec2 {
		let t = this.length > 0 ? length / this.length : 1;
		for (let step = 0; step < NEWTON_STEPS; step++) {
			const missing = length - this.lengthUntil(t);
			const speed = this.speedAt(t);
			if (Math.abs(missing) < TOLERANCE || speed === 0) break;
			t = Math.max(0, Math.min(1, t + missing / speed));
		}
		const [p, q, r] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
		return {
			x: p * this.from.x + q * this.control.x + r * this.to.x,
			y: p * this.from.y + q * this.control.y + r * this.to.y,
		};
	}

	private speedAt(t: number): number {
		return Math.sqrt(Math.max(0, this.a * t ** 2 + this.b * t + this.c));
	}

	private lengthUntil(t: number): number {
		const { a, b, c } = this;
		if (a < 1e-9) return Math.sqrt(c) * t; // straight, at one speed
		const root = Math.sqrt(a);
		const width = 4 * a * c - b ** 2;
		const integral = (at: number) => {
			const slope = 2 * a * at + b;
			const speed = this.speedAt(at);
			// Without width the curve runs on one line, and may turn back.
			if (width < 1e-6 * a) return (slope * Math.abs(slope)) / (8 * a * root);
			return (slope * speed) / (4 * a) + (width / (8 * a * root)) * Math.asinh(slope / Math.sqrt(width));
		};
		return integral(t) - integral(0);
	}
}

/** A smooth way past points: it bends at each inner point, and goes through the middles between them. */
export class BezierImpl {
	private readonly curves: readonly Curve[];
	private readonly length: number;
	private readonly end: Vec2;

	constructor(points: readonly Vec2[]) {
		if (points.length < 3) throw new Error(`A curve needs at least 3 points, not ${points.length}`);
		const inner = points.slice(1, -1);
		const joints = inner.slice(1).map((point, index) => middleOf(inner[index]!, point));
		const ends = [points[0]!, ...joints, points.at(-1)!];
		this.curves = inner.map((control, index) => new Curve(ends[index]!, control, ends[index + 1]!));
		this.length = this.curves.reduce((sum, curve) => sum + curve.length, 0);
		this.end = points.at(-1)!;
	}

	/** The point after this share of the whole way. */
	pointAt(share: number): Vec2 {
		let left = this.length * share;
		if (share >= 1) return this.end;
		for (const curve of this.curves) {
			if (left <= curve.length) return curve.pointAfter(left);
			left -= curve.length;
		}
		return this.end;
	}

	/** A tween that takes a node along the curve at an even speed. */
	static tween(node: Node, seconds: number, points: readonly Vec2[]): Tween {
		const way = new BezierImpl(points);
		const traveller = {
			share: 0,
			set progress(share: number) {
				this.share = share;
				const { x, y } = way.pointAt(share);
				node.setPosition(x, y);
			},
			get progress() {
				return this.share;
			},
		};
		return tween(traveller, node).to(seconds, { progress: 1 });
	}
}

function middleOf(a: Vec2, b: Vec2): Vec2 {
	return { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 };
}

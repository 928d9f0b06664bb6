import { Component, component, FocusHole, stopTweens, tween, type Vec2 } from "../../engine";

export enum HollowOutShape {
	Rect = 1,
	Circle = 2,
}

/** In pixels of the node, from its middle. */
export interface RectHole {
	center: Vec2;
	width: number;
	height: number;
	/** The radius of the corners. */
	round: number;
	/** How wide the edge fades; at most as wide as the corners. */
	feather: number;
}

export type CircleHole = Pick<RectHole, "center" | "feather"> & { radius: number };

/** Cuts one hole into the `FocusHole` on its node, and can close it in on something. */
@component("GuideOut")
export class GuideOut extends Component implements RectHole, CircleHole {
	shape = HollowOutShape.Rect;
	center: Vec2 = { x: 0, y: 0 };
	width = 300;
	height = 300;
	round = 1;
	radius = 200;
	feather = 0.5;

	/** Tells who waits for the running transition that it is over. */
	private settle = (): void => {};

	override lateUpdate(): void {
		this.draw();
	}

	override onDisable(): void {
		this.settle();
	}

	/** Shows a rectangle; what isn't given stays. */
	rect(hole: Partial<RectHole> = {}): void {
		Object.assign(this, hole, { shape: HollowOutShape.Rect });
		this.draw();
	}

	circle(hole: Partial<CircleHole> = {}): void {
		Object.assign(this, hole, { shape: HollowOutShape.Circle });
		this.draw();
	}

	/** Settles when the hole has got there, or when another transition takes over. */
	rectTo(seconds: number, hole: Omit<RectHole, "round" | "feather"> & Partial<RectHole>): Promise<void> {
		this.shape = HollowOutShape.Rect;
		return this.moveTo(seconds, { round: 0, feather: 0, ...hole });
	}

	circleTo(seconds: number, hole: Omit<CircleHole, "feather"> & Partial<CircleHole>): Promise<void> {
		this.shape = HollowOutShape.Circle;
		return this.moveTo(seconds, { feather: 0, ...hole });
	}

	/** No hole at all. */
	reset(): void {
		this.rect({ center: { x: 0, y: 0 }, width: 0, height: 0, round: 0, feather: 0 });
	}

	/** A hole as large as the node. */
	setNodeSize(): void {
		const { x, y, width, height } = this.node;
		this.radius = Math.hypot(width, height) / 2;
		this.rect({ center: { x, y }, width, height, round: 0, feather: 0 });
	}

	private moveTo(seconds: number, { center, ...sizes }: RectHole | CircleHole): Promise<void> {
		this.settle();
		stopTweens(this);
		stopTweens(this.center);
		this.center = { ...this.center };
		void tween(this.center, this)
			.to(seconds, { ...center })
			.start();
		return new Promise((resolve) => {
			this.settle = resolve;
			void tween<GuideOut>(this).to(seconds, sizes).call(resolve).start();
		});
	}

	private draw(): void {
		const hole = this.getComponent(FocusHole);
		if (!hole) return;
		const { width, height } = this.node;
		const isCircle = this.shape === HollowOutShape.Circle;
		const across = isCircle ? 2 * this.radius : this.width;
		const down = isCircle ? across : this.height;
		const round = clamp(isCircle ? this.radius : this.round, Math.min(across, down) / 2);
		Object.assign(hole, {
			size: { width, height },
			center: { x: 0.5 + this.center.x / width, y: 0.5 - this.center.y / height },
			width: across / width,
			height: down / width,
			round: round / width,
			feather: clamp(this.feather, round) / width,
		});
	}
}

function clamp(value: number, most: number): number {
	return Math.max(0, Math.min(value, most));
}

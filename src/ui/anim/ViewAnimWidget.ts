import { Direction } from "../../core/const";
import { component, type Tween, tween, type Vec2, Widget } from "../../engine";
import { ViewAnimBase } from "./ViewAnimBase";

/** Slides in from one side, one node's length away, and back out there. */
@component("ViewAnimWidget")
export class ViewAnimWidget extends ViewAnimBase {
	/** Stands outside from the start instead of at its place. */
	initOut = false;
	dir = Direction.LEFT;
	delayInDuration = 0;
	delayOutDuration = 0;
	/** Swings a little past its place. */
	inEasing = true;

	private place: Vec2 = { x: 0, y: 0 };
	private outside: Vec2 = { x: 0, y: 0 };

	override initialize(): void {
		this.findPlace();
		if (this.initOut) this.node.setPosition(this.outside.x, this.outside.y);
	}

	/** Where its `Widget` wants it on the screen as it is now, or where it stands. */
	private findPlace(): void {
		this.align();
		const { x, y, width, height } = this.node;
		this.place = { x, y };
		this.outside = {
			[Direction.LEFT]: { x: x - width, y },
			[Direction.RIGHT]: { x: x + width, y },
			[Direction.TOP]: { x, y: y + height },
			[Direction.BOTTOM]: { x, y: y - height },
		}[this.dir];
	}

	protected createInAction(duration: number): Tween {
		const { node } = this;
		if (node.getComponent(Widget)) this.findPlace();
		node.opacity = 0;
		node.setPosition(this.outside.x, this.outside.y);
		return tween(node)
			.wait(this.delayInDuration)
			.parallel(
				tween(node).to(0.5 * duration, { opacity: 255 }),
				tween(node).to(duration, this.place, { easing: this.inEasing ? "backOut" : "quartOut" }),
			)
			.call(() => node.emit("widget-anim-in-done"));
	}

	protected createOutAction(duration: number): Tween {
		const { node } = this;
		node.opacity = 255;
		return tween(node)
			.wait(this.delayOutDuration)
			.parallel(tween(node).to(0.5 * duration, { opacity: 0 }), tween(node).to(duration, this.outside));
	}
}

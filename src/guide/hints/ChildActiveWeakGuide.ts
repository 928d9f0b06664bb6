import { component, type Node, tween } from "../../engine";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

/** How far the hand moves, to say: pull the list. */
const STROKE = 200;
/** Between the names of the rows and their buttons. */
const HAND_X = 50;

/** Which way a row has left the window of its list. */
enum Side {
	Above = 1,
	InSight = 0,
	Below = -1,
}

/** Shows which way to pull a list as long as a row with a hint is out of sight. */
@component("ChildActiveWeakGuide")
export class ChildActiveWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.ChildActive;

	/** Holds the rows, each with a child "Button". */
	checkNode!: Node;

	/** Where the hand says that the row is. */
	private side = Side.InSight;

	override update(): void {
		const row = this.checkNode.children.find(hasHint);
		const side = row ? this.sideOf(row) : Side.InSight;
		if (side === this.side) return;
		this.side = side;
		this.hide();
		if (side !== Side.InSight) void this.show();
	}

	protected override doAction(hint: Node): void {
		const { side } = this;
		hint.setPosition(HAND_X, (side * STROKE) / 2 - this.node.height / 2);
		const finger = hint.getChildByName("finger")!;
		// It comes, pulls and lifts off, and doesn't jump back in sight.
		void tween(finger)
			.set({ y: 0, opacity: 0 })
			.to(0.15, { opacity: 255 })
			.to(0.7, { y: side * -STROKE }, { easing: "smooth" })
			.to(0.15, { opacity: 0 })
			.wait(0.5)
			.forever()
			.start();
	}

	/** A row may be cut at the edge. */
	private sideOf(row: Node): Side {
		const window = this.node.getBoundingBoxToWorld();
		const { y, height } = row.getBoundingBoxToWorld();
		if (y + height > window.y + window.height + height / 4) return Side.Above;
		return y < window.y - height / 4 ? Side.Below : Side.InSight;
	}
}

function hasHint(row: Node): boolean {
	return row.getChildByName("Button")?.getComponent(WeakGuide)?.GetIsShow() ?? false;
}

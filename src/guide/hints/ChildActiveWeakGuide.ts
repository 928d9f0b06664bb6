import { GameConst } from "../../core";
import { component, type Node, tween } from "../../engine";
import { QuestChain } from "../../quests";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

/** How far the hand moves, to say: pull the list. */
const STROKE = 200;

/** Says that a list must be pulled, because a row with a hint is out of sight. */
@component("ChildActiveWeakGuide")
export class ChildActiveWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.ChildActive;

	/** Holds the rows, each with a child "Button". */
	checkNode!: Node;

	/** Where the hinted row is: 1 above the window, −1 below it. */
	private side = 0;

	override update(): void {
		const side = QuestChain.Instance.chainQuestId > GameConst.GUIDE_END ? 0 : this.findSide();
		if (side === this.side) return;
		this.side = side;
		this.hide();
		if (side !== 0) void this.show();
	}

	protected override doAction(hint: Node): void {
		const { side } = this;
		const start = { x: 0, y: (-side * STROKE) / 2 - this.node.height / 2 };
		hint.setPosition(start.x, start.y);
		void tween(hint)
			.by(1, { y: side * -STROKE })
			.set(start)
			.forever()
			.start();
	}

	private findSide(): number {
		const row = this.checkNode.children.find((one) => {
			return one.getChildByName("Button")?.getComponent(WeakGuide)?.GetIsShow();
		});
		if (!row) return 0;
		const window = this.node.getBoundingBoxToWorld();
		const { y, height } = row.getBoundingBoxToWorld();
		if (y + height > window.y + window.height + height / 2) return 1;
		return y < window.y - height / 2 ? -1 : 0;
	}
}

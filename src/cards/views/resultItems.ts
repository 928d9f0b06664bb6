import { component, type Label, type Node, stopTweens, tween } from "../../engine";
import { IUIItem } from "../../ui";

/** A card that has risen: the old level slides aside for the new one. */
@component("UIEnhanceResultItem")
export class UIEnhanceResultItem extends IUIItem {
	prevLabel!: Label;
	currLabel!: Label;
	arrow!: Node;

	override onEnable(): void {
		this.prevLabel.node.x = 0;
		this.currLabel.node.opacity = 0;
		this.arrow.opacity = 0;
	}

	setLevels(previous: number, current: number): void {
		this.prevLabel.string = String(previous);
		this.currLabel.string = String(current);
	}

	playAnim(): void {
		const before = this.prevLabel.node;
		const now = this.currLabel.node;
		for (const node of [before, now]) stopTweens(node);
		before.x = 0;
		void tween(before)
			.wait(0.1)
			.to(0.1, { x: -now.x })
			.call(() => {
				this.arrow.opacity = 255;
				now.opacity = 255;
				now.scale = 1.2;
				void tween(now).to(0.1, { scale: 1 }).start();
			})
			.start();
	}
}

/** A card that was merged, or one that came of it. */
@component("UITransResultItem")
export class UITransResultItem extends IUIItem {
	countLabel!: Label;
	/** Says that the card had reached its last level. */
	maxNode!: Node;

	setMax(): void {
		this.maxNode.active = true;
		this.countLabel.string = "";
	}

	setCount(count: number): void {
		this.maxNode.active = false;
		this.countLabel.string = `x${count}`;
	}

	playAnim(): void {
		stopTweens(this.node);
		this.node.scale = 0.4;
		void tween(this.node).to(0.2, { scale: 1 }, { easing: "backOut" }).start();
	}
}

import { MgrUi } from "../../core";
import { Component, component, type Node } from "../../engine";

/** On a window that belongs to the one below it: of that, one sees nothing while its own is there. */
@component("HidesLast")
export class HidesLast extends Component {
	private hidden: Node | null = null;

	override onLoad(): void {
		this.node.on("anim-out-start", this.onDisable, this);
	}

	override onEnable(): void {
		const others = MgrUi.Instance?.viewList.filter((view) => view !== this.node) ?? [];
		// toasts are views, too, but no windows
		this.hidden = others.map((view) => view.getChildByName("panel")).findLast((panel) => panel) ?? null;
		if (this.hidden) this.hidden.opacity = 0;
	}

	override onDisable(): void {
		if (this.hidden) this.hidden.opacity = 255;
		this.hidden = null;
	}
}

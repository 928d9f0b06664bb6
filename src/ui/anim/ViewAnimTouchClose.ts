import { Component, component } from "../../engine";
import { VIEW_ANIM_EVENT } from "./ViewAnimCtrl";

/** A tap anywhere on the popup closes it once it is fully open. Needs a `ViewAnimCtrl` beside it. */
@component("ViewAnimTouchClose")
export class ViewAnimTouchClose extends Component {
	private open = false;

	override onEnable(): void {
		this.open = false;
		this.node.once("anim-in-done", this.onOpened, this);
		this.node.on("touch-end", this.onTouchEnd, this);
	}

	override onDisable(): void {
		this.node.targetOff(this);
	}

	private onOpened(): void {
		this.open = true;
	}

	private onTouchEnd(): void {
		if (!this.open) return;
		this.open = false;
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

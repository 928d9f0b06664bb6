import { component, type Tween, tween } from "../../engine";
import { ViewAnimBase } from "./ViewAnimBase";

const SMALLER = 0.95;

/** Comes a little nearer while it appears: for whole pages, which shall be there at once. */
@component("ViewAnimAppear")
export class ViewAnimAppear extends ViewAnimBase {
	/** Who leaves meanwhile finds it whole again: its layout would take it for a smaller page. */
	override onDisable(): void {
		this.tween?.stop();
		this.node.scale = 1;
	}

	protected createInAction(duration: number): Tween {
		Object.assign(this.node, { opacity: 0, scale: SMALLER });
		return tween(this.node).to(duration, { opacity: this._originOpacity, scale: 1 }, { easing: "sineOut" });
	}

	protected createOutAction(duration: number): Tween {
		return tween(this.node).to(duration, { opacity: 0 });
	}
}

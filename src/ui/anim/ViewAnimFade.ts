/*
 * Fades its node between nothing and `_originOpacity`, and switches it off once it is out.
 */
import { component, type Tween, tween } from "../../engine";
import { ViewAnimBase } from "./ViewAnimBase";

/** Fades in to the authored opacity and out again. */
@component("ViewAnimFade")
export class ViewAnimFade extends ViewAnimBase {
	protected createInAction(duration: number): Tween {
		// An earlier fade-out may have left the node inactive.
		this.node.active = true;
		this.node.opacity = 0;
		return tween(this.node).to(duration, { opacity: this._originOpacity });
	}

	protected createOutAction(duration: number): Tween {
		return tween(this.node)
			.to(duration, { opacity: 0 })
			.call(() => {
				this.node.active = false;
			});
	}
}

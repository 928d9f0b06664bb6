/*
 * Animates scale and opacity together, ending at the scale that suits the current screen.
 */
import { component, type Tween, tween } from "../../engine";
import { ViewAnimBase } from "./ViewAnimBase";

/** Pops up past its full size and settles; shrinks away at closing. */
@component("ViewAnimScale")
export class ViewAnimScale extends ViewAnimBase {
	private authoredScale = 1;

	override initialize(): void {
		// Read once, before the first opening, because later the animations leave other values in
		// `scale`.
		this.authoredScale = this.node.scale;
	}

	protected createInAction(duration: number): Tween {
		const { node } = this;
		node.active = true;
		node.scale = this.authoredScale;
		this.align();
		// `align` may have shrunk the node for a low screen, so the final scale is read after it.
		// With a duration of 0.12 the node grows to 1.15 in 0.072 seconds and settles in 0.048.
		const { scale } = node;
		node.opacity = 0;
		node.scale = 0;
		return tween(node).parallel(
			tween(node).to(duration, { opacity: 255 }),
			tween(node)
				.to(0.6 * duration, { scale: 1.15 })
				.to(0.4 * duration, { scale }),
		);
	}

	protected createOutAction(duration: number): Tween {
		const { node } = this;
		return tween(node)
			.parallel(
				tween(node).to(duration, { scale: 0 }),
				tween(node)
					.wait(0.4 * duration)
					.set({ opacity: 255 })
					.to(duration, { opacity: 0.6 }),
			)
			.call(() => {
				node.active = false;
			});
	}
}

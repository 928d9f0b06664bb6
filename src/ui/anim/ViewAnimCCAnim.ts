/*
 * Leaves the movement to a clip; the tweens it returns just serve the base class.
 */
import { component, type FrameClips, type Tween, tween } from "../../engine";
import { ViewAnimBase } from "./ViewAnimBase";

/** Plays one clip of a clip component at opening and another at closing. */
@component("ViewAnimCCAnim")
export class ViewAnimCCAnim extends ViewAnimBase {
	anim: FrameClips | null = null;
	/**
	 * Any index outside the clip list, such as -1, plays nothing.
	 */
	animInIdx = -1;
	animOutIdx = -1;

	protected createInAction(): Tween {
		this.playClip(this.animInIdx);
		// Brings the node back after `awaitOpening` has made it transparent.
		return tween(this.node).to(0.1, { opacity: this._originOpacity });
	}

	protected createOutAction(): Tween {
		this.playClip(this.animOutIdx);
		return tween(this.node);
	}

	private playClip(index: number): void {
		if (this.anim && index >= 0 && index < this.anim.clips.length) this.anim.play(index);
	}
}

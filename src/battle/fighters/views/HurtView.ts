import { Component, component, type Skeleton } from "../../../engine";
import { battleSpeed } from "../../speed";

/** Shows one clip of an effect, at the speed of the battle, and tells when it has ended. */
@component("HurtView")
export class HurtView extends Component {
	sp: Skeleton | null = null;
	/** The clip that plays now. */
	spTrack: string | null = null;

	private completeCallback: (() => void) | null = null;

	/** Plays a clip. Whoever waited for the one before is forgotten. */
	play(clip: string, onComplete: (() => void) | null = null): void {
		this.completeCallback = onComplete;
		this.begin(clip);
	}

	/** Plays from the beginning again; who waits for the end waits for the new one. */
	resetPlay(clip: string): void {
		if (this.spTrack && this.sp) this.sp.time = 0;
		else this.begin(clip);
	}

	/** Ends what plays now, as if it had played to its end. */
	stop(): void {
		if (!this.spTrack) return;
		this.sp?.setCompleteListener(null);
		this.finish();
	}

	/** Forgets what plays now and whom to tell. */
	clear(): void {
		this.completeCallback = null;
		this.spTrack = null;
		this.sp?.setCompleteListener(null);
	}

	getAnimationDuration(clip: string): number {
		return this.sp?.skeletonData?.clipLength(clip) ?? 0;
	}

	private begin(clip: string): void {
		const { sp } = this;
		if (!sp) return;
		this.spTrack = clip;
		sp.setCompleteListener(() => this.finish());
		sp.timeScale = battleSpeed.factor;
		sp.play(clip);
	}

	private finish(): void {
		this.spTrack = null;
		this.completeCallback?.();
	}
}

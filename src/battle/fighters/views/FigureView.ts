import { Skeleton } from "../../../engine";
import { HIT_COLOR, IEntityView } from "./IEntityView";

interface Request {
	readonly clip: string;
	readonly loops: boolean;
	readonly onEnd: (() => void) | null;
}

/** A figure that shows at once what it is asked for. */
export abstract class FigureView extends IEntityView {
	private figure: Skeleton | null = null;
	/** What a flinch interrupts. */
	private inForce: Request = { clip: "standby", loops: true, onEnd: null };
	private readonly idle = (): void => this.playIdle();

	get sp(): Skeleton {
		return (this.figure ??= this.getComponent(Skeleton)!);
	}

	updateHp(): void {}

	playIdle(): void {
		this.show("standby", true);
	}

	playMove(): void {
		this.show("run", true);
	}

	/** The speed that a quick blow needs stays until the next one. */
	playAttack(interval: number): void {
		this.sp.timeScale = Math.max(1, this.lengthOf("play") / interval);
		this.show("play", false, this.idle);
	}

	playDead(): number {
		this.show("dead", false);
		return this.lengthOf("dead");
	}

	/** Flashes and flinches, and then walks on or stands. */
	playHit(color = HIT_COLOR): void {
		this.tint(color, 0.4 * this.lengthOf("be_hit"));
		const { inForce } = this;
		this.sp.setCompleteListener(inForce.onEnd ?? (() => this.apply(inForce)));
		this.sp.play("be_hit");
	}

	pause(): void {
		this.sp.paused = true;
	}

	resume(): void {
		this.sp.paused = false;
	}

	private lengthOf(clip: string): number {
		return this.sp.skeletonData?.clipLength(clip) ?? 0;
	}

	private show(clip: string, loops: boolean, onEnd: (() => void) | null = null): void {
		this.inForce = { clip, loops, onEnd };
		this.apply(this.inForce);
	}

	private apply({ clip, loops, onEnd }: Request): void {
		this.sp.setCompleteListener(onEnd);
		this.sp.play(clip, loops);
	}
}

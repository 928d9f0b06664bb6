import { AudioPlayer } from "../../../core";
import { component, Skeleton } from "../../../engine";
import { battleSpeed } from "../../speed";
import { showEffect } from "../attack/showEffect";
import { HIT_COLOR, IEntityView } from "./IEntityView";
import { showFall } from "./showFall";

/** Of the usual speed. */
const FALL_PACE = 0.6;

/**
 * Many enemies are asked for many clips in one frame, so the last request counts, and it is played once the frame's
 * thinking is done. Asking again for the clip that plays changes nothing.
 */
@component("EnemyView")
export class EnemyView extends IEntityView {
	loop = true;
	animTimeScale = 1;
	completeHandler: (() => void) | null = null;

	private requested = "";
	private isDirty = false;
	private figure: Skeleton | null = null;
	private readonly idle = (): void => this.playIdle();

	get sp(): Skeleton {
		return (this.figure ??= this.getComponent(Skeleton)!);
	}

	get animName(): string {
		return this.requested;
	}

	set animName(name: string) {
		if (name === this.requested) return;
		this.requested = name;
		this.isDirty = true;
	}

	override lateUpdate(): void {
		if (!this.isDirty) return;
		this.isDirty = false;
		this.sp.timeScale = this.animTimeScale;
		const { completeHandler } = this;
		// What was asked for in the frame in which a clip ends counts more than what would follow on that clip.
		this.sp.setCompleteListener(completeHandler && (() => !this.isDirty && completeHandler()));
		this.sp.play(this.requested, this.loop);
	}

	playAnimInfo(name: string, loop = true, timeScale = 1, onComplete: (() => void) | null = null): void {
		this.animName = name;
		this.loop = loop;
		this.animTimeScale = timeScale;
		this.completeHandler = onComplete;
	}

	updateHp(_hp: string, _maxHp: string): void {}

	/** Enemies never stand quite still. */
	playIdle(): void {
		this.playAnimInfo("run");
	}

	playMove(): void {
		this.playAnimInfo("run");
	}

	playAttack(interval: number): void {
		this.playAnimInfo("play", false, Math.max(1, this.lengthOf("play") / interval), this.idle);
	}

	playDead(): number {
		showFall(this);
		this.playAnimInfo("dead", false);
		return this.lengthOf("dead");
	}

	playHit(color = HIT_COLOR): void {
		this.tint(color, 0.5 * this.lengthOf("be_hit"));
		if (this.animName === "be_hit") return;
		const { animName, loop, completeHandler } = this;
		this.playAnimInfo("be_hit", false, 1, () => this.playAnimInfo(animName, loop, 1, completeHandler));
	}

	pause(): void {
		this.sp.paused = true;
	}

	resume(): void {
		this.sp.paused = false;
	}

	protected lengthOf(clip: string): number {
		return this.sp.skeletonData?.clipLength(clip) ?? 0;
	}
}

/** A lord: the ground feels his steps, and between his blows he stands and breathes where others hop. */
@component("EnemyViewAnim")
export class EnemyViewAnim extends EnemyView {
	private readonly step = (): void => {
		void showEffect("stone", this.node.convertToWorldSpaceAR({ x: 0, y: 10 }), { scale: 1.6 });
		void AudioPlayer.Instance.playEffect("Audios/stomp");
	};

	override playIdle(): void {
		this.playAnimInfo("standby");
	}

	override playMove(): void {
		this.playAnimInfo("run", true, 1, this.step);
	}

	/** Whoever is this large takes his time to fall. */
	override playDead(): number {
		showFall(this);
		const pace = FALL_PACE * battleSpeed.factor;
		this.playAnimInfo("dead", false, pace);
		return this.lengthOf("dead") / pace;
	}
}

/** A lord who takes blows without a wince. */
@component("EnemyDwarvenkingView")
export class EnemyDwarvenkingView extends EnemyView {
	override playHit(color = HIT_COLOR): void {
		this.tint(color, 0.05);
	}
}

/** The strong man of the fair: calm between his blows, and what he has left is told by the title. */
@component("EnemyRankActivityView")
export class EnemyRankActivityView extends EnemyDwarvenkingView {
	override playIdle(): void {
		this.playAnimInfo("run", true, 0.5);
	}

	override playMove(): void {
		this.playIdle();
	}
}

import { Component, stopTweens, tween } from "../../../engine";

/** Which way a fighter looks; also the sign of its horizontal scale. All are drawn looking right. */
export enum EntityDir {
	Left = -1,
	Right = 1,
}

/** The red of a blow. It multiplies, and a boss whom a whole party strikes without a pause must keep his face below it. */
export const HIT_COLOR = "#FFB4A9";

/** What one sees of a fighter. It sits on a node below the fighter's own. */
export abstract class IEntityView extends Component {
	viewScale = 1;
	dir: EntityDir = EntityDir.Right;

	private drawnScale: { readonly x: number; readonly y: number } | null = null;

	/** The node's scale as it was drawn. */
	get originScaleX(): number {
		return this.origin.x;
	}

	get originScaleY(): number {
		return this.origin.y;
	}

	private get origin(): { readonly x: number; readonly y: number } {
		return (this.drawnScale ??= { x: this.node.scaleX, y: this.node.scaleY });
	}

	override onEnable(): void {
		stopTweens(this.node);
		this.node.color = "#FFFFFF";
		this.node.opacity = 255;
	}

	abstract updateHp(hp: string, maxHp: string): void;
	abstract playIdle(): void;
	abstract playMove(): void;
	/** One blow, squeezed into `interval` seconds if its clip is longer. */
	abstract playAttack(interval: number): void;
	/** Answers how many seconds it takes. */
	abstract playDead(): number;
	abstract playHit(color?: string): void;
	abstract pause(): void;
	abstract resume(): void;

	setDir(dir: EntityDir): void {
		this.dir = dir;
		this.applyScale();
	}

	setViewScale(scale: number): void {
		this.viewScale = scale;
		this.applyScale();
	}

	/** Blinks out; answers how many seconds that takes. */
	playDisapear(): number {
		void tween(this.node).blink(3, 0.3).start();
		return 0.3;
	}

	/** Flashes in a colour and back. */
	protected tint(color: string, seconds: number): void {
		const { node } = this;
		stopTweens(node);
		void tween(node).to(seconds, { color }).to(seconds, { color: "#FFFFFF" }).start();
	}

	private applyScale(): void {
		const { x, y } = this.origin;
		this.node.setScale(this.viewScale * x * this.dir, this.viewScale * y);
	}
}

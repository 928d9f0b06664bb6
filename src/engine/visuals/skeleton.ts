import type { Texture } from "../assets/asset";
import type { SkeletonData } from "../assets/skeleton-data";
import { frame } from "../frame";
import { Lease } from "../ownership";
import { component } from "../registry";
import { reportError, reportMissing } from "../services";
import { ClipClock } from "./clip-clock";
import type { Picture } from "./picture";
import { PictureComponent } from "./picture-component";

/** One drawn copy of a rig. */
export interface Rig {
	readonly data: SkeletonData;
	/** Answers a page that the clip shows and that isn't there. */
	draw(picture: Picture, clip: string, time: number): Texture | null;
}

/** Makes a rig drawable; null while it cannot yet. */
export type RigMaker = (data: SkeletonData) => Rig | null;

let makeRig: RigMaker = () => null;
let prepare = async () => {};

/** Has rigs drawn; without this their clips run all the same. `prepared` settles when the maker can make some. */
export function setRigMaker(maker: RigMaker, prepared: () => Promise<void>): void {
	makeRig = maker;
	prepare = prepared;
}

/** Settles when figures can be drawn, and fails when they can't. */
export function prepareFigures(): Promise<void> {
	return prepare();
}

class CompletionListener extends Lease {
	constructor(
		private readonly skeleton: Skeleton,
		readonly fn: () => void,
	) {
		super(skeleton);
	}

	end(): void {
		this.skeleton._forgetListener(this);
		this.release();
	}
}

/** A figure that moves by clips, tinted by its node's colour. */
@component("Skeleton")
export class Skeleton extends PictureComponent {
	private _skeletonData: SkeletonData | null = null;
	private _clip = "";
	private readonly clock = new ClipClock();
	private startedInFrame = -1;
	private listener: CompletionListener | null = null;
	private rig: Rig | null = null;

	get skeletonData(): SkeletonData | null {
		return this._skeletonData;
	}

	/** The clip goes on with the new figure. */
	set skeletonData(data: SkeletonData | null) {
		if (data === this._skeletonData) return;
		this._skeletonData = data;
		this.rig = null;
		this.invalidate();
	}

	/** The name of the clip in force, also when it has ended. Setting it plays that clip in a loop. */
	get clip(): string {
		return this._clip;
	}

	set clip(name: string) {
		if (name) this.play(name, true);
	}

	/** Seconds into the clip. */
	get time(): number {
		return this.clock.time;
	}

	set time(seconds: number) {
		this.clock.time = seconds;
		this.invalidate();
	}

	/** Stays for later clips. */
	get timeScale(): number {
		return this.clock.timeScale;
	}

	set timeScale(scale: number) {
		this.clock.timeScale = scale;
	}

	get paused(): boolean {
		return this.clock.paused;
	}

	set paused(paused: boolean) {
		this.clock.paused = paused;
	}

	get color(): string {
		return this.node.color;
	}

	set color(color: string) {
		this.node.color = color;
	}

	/** Plays a clip from its beginning. A clip that doesn't exist ends in the next frame. */
	play(name: string, loop = false): void {
		this._clip = name;
		this.startedInFrame = frame.number;
		this.clock.start(loop);
		if (this._skeletonData && !this._skeletonData.hasClip(name)) {
			reportMissing(`There is no clip "${name}" in "${this._skeletonData.path || this._skeletonData.name}"`);
		}
		this.invalidate();
	}

	/** Called at the end of every loop; it may play another clip. There is one listener at most. */
	setCompleteListener(listener: (() => void) | null): void {
		this.listener?.end();
		this.listener = listener && new CompletionListener(this, listener);
	}

	override animate(dt: number): void {
		if (!this.clock.running || this.clock.paused) return;
		if (this.startedInFrame !== frame.number) {
			this.clock.advance(dt, this._skeletonData?.clipLength(this._clip) ?? 0, () => this.complete());
		}
		this.invalidate();
	}

	draw(picture: Picture): void {
		if (!this._skeletonData) return;
		this.rig ??= makeRig(this._skeletonData);
		const missing = this.rig?.draw(picture, this._clip, this.clock.time);
		if (missing) this.fetchPixels(missing);
	}

	/** @internal */
	_forgetListener(listener: CompletionListener): void {
		if (this.listener === listener) this.listener = null;
	}

	private complete(): void {
		try {
			this.listener?.fn();
		} catch (error) {
			reportError(error, `End of clip "${this._clip}"`);
		}
	}
}

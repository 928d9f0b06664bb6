import type { SpriteFrame } from "../assets/asset";
import { Component } from "../component";
import { type Easing, easings } from "../easing";
import type { Node } from "../node";
import { component } from "../registry";
import { ClipClock } from "./clip-clock";
import { Sprite } from "./sprite";

type Animated = "x" | "y" | "scale" | "scaleX" | "scaleY" | "angle" | "opacity" | "width" | "height";

/** One property of one node over time. */
export interface ClipTrack {
	/** From the clip's node down; the node itself when left out. */
	path?: string;
	property: Animated;
	/** Rising times, the value at each, and how it is reached from the one before. */
	keys: [seconds: number, value: number, easing?: Easing][];
}

export interface FrameClip {
	/** In seconds. */
	duration: number;
	loop?: boolean;
	tracks?: ClipTrack[];
	/** Shown one after the other by the node's sprite, each for an equal time. */
	frames?: SpriteFrame[];
}

/** Plays authored movements of its node and of those below it. */
@component("FrameClips")
export class FrameClips extends Component {
	clips: FrameClip[] = [];
	/** Plays the first clip as soon as the node is shown for the first time. */
	playOnLoad = false;

	private readonly clock = new ClipClock();
	private _playing: FrameClip | null = null;

	override onLoad(): void {
		if (this.playOnLoad) this.play();
	}

	play(index = 0): void {
		this._playing = this.clips[index] ?? null;
		if (!this._playing) return;
		this.clock.start(this._playing.loop ?? false);
		this.pose(this._playing);
	}

	/** Everything stays as it is now. */
	stop(): void {
		this._playing = null;
	}

	override animate(dt: number): void {
		const clip = this._playing;
		if (!clip || !this.clock.running) return;
		this.clock.advance(dt, clip.duration, () => {});
		this.pose(clip);
	}

	private pose(clip: FrameClip): void {
		const { time } = this.clock;
		for (const track of clip.tracks ?? []) {
			const node: Node | null = track.path ? this.node.getChildByPath(track.path) : this.node;
			if (node) node[track.property] = valueAt(track.keys, time);
		}
		const { frames } = clip;
		const sprite = frames?.length ? this.getComponent(Sprite) : null;
		if (!frames || !sprite) return;
		const index = Math.floor((time / clip.duration) * frames.length + 1e-6);
		sprite.spriteFrame = frames[Math.min(index, frames.length - 1)]!;
	}
}

function valueAt(keys: ClipTrack["keys"], time: number): number {
	const next = keys.findIndex(([at]) => at > time);
	if (next < 0) return keys.at(-1)?.[1] ?? 0;
	if (next === 0) return keys[0]![1];
	const [from, start] = keys[next - 1]!;
	const [to, end, easing = "linear"] = keys[next]!;
	return start + (end - start) * easings[easing]((time - from) / (to - from));
}

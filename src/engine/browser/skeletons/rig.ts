import type { Armature } from "pixi-dragonbones-runtime";
import type { SkeletonData } from "../../assets/skeleton-data";
import type { Picture } from "../../visuals/picture";
import type { Rig } from "../../visuals/skeleton";
import { ArmatureFactory } from "./armature-factory";
import type { QuadSlot } from "./quad-slot";

/** All copies of a rig share the poses that one of them has worked out; this many per second are kept. */
const POSES_PER_SECOND = 60;

/** The last pose of a clip, which would begin again at its very end. */
const BEFORE_END = 1e-4;

const factories = new WeakMap<SkeletonData, ArmatureFactory>();

export function makeRig(data: SkeletonData): Rig | null {
	let factory = factories.get(data);
	if (!factory) factories.set(data, (factory = new ArmatureFactory(data)));
	const armature = factory.build();
	return armature && new ArmatureRig(data, armature);
}

class ArmatureRig implements Rig {
	private clip = "";

	constructor(
		readonly data: SkeletonData,
		private readonly armature: Armature,
	) {
		armature.cacheFrameRate = POSES_PER_SECOND;
	}

	draw(picture: Picture, clip: string, time: number): void {
		const { armature, data } = this;
		const { texture } = data;
		if (!texture?.isValid) return;
		if (clip !== this.clip && data.hasClip(clip)) {
			this.clip = clip;
			armature.animation.play(clip, 0);
		}
		const state = armature.animation.lastAnimationState;
		if (state) state.currentTime = Math.max(0, Math.min(time, state.totalTime - BEFORE_END));
		armature.advanceTime(0);
		for (const slot of armature.getSlots()) (slot as QuadSlot).drawInto(picture, texture);
	}

	dispose(): void {
		ArmatureFactory.dispose(this.armature);
	}
}

import type { Armature } from "pixi-dragonbones-runtime";
import type { Texture } from "../../assets/asset";
import type { ArmatureJson, SkeletonData } from "../../assets/skeleton-data";
import type { Picture } from "../../visuals/picture";
import type { Rig } from "../../visuals/skeleton";
import { ArmatureFactory } from "./armature-factory";
import type { QuadSlot } from "./quad-slot";

/** All copies of a rig share the poses that one of them has worked out; this many per second are kept. */
const POSES_PER_SECOND = 60;

/** The last pose of a clip, which would begin again at its very end. */
const BEFORE_END = 1e-4;

/** By rig, not by its file alone: the file may be kept when the rig and its pictures are freed, and another be made of it. */
const factories = new WeakMap<SkeletonData, Map<ArmatureJson, ArmatureFactory>>();

export function makeRig(data: SkeletonData): Rig | null {
	return data.json.armature?.length ? new ArmatureRig(data) : null;
}

class ArmatureRig implements Rig {
	private clip = "";
	private current: Armature | null = null;
	/** One for each armature that a clip has asked for. */
	private readonly armatures = new Map<ArmatureJson, Armature | null>();

	constructor(readonly data: SkeletonData) {}

	draw(picture: Picture, clip: string, time: number): Texture | null {
		const { data } = this;
		if (!data.isValid) return null;
		if (clip !== this.clip && data.hasClip(clip)) {
			this.clip = clip;
			this.current = this.armatureFor(data.armatureOf(clip)!);
			this.current?.animation.play(clip, 0);
		}
		const armature = (this.current ??= this.armatureFor(data.json.armature![0]!));
		if (!armature) return null;
		const state = armature.animation.lastAnimationState;
		if (state) state.currentTime = Math.max(0, Math.min(time, state.totalTime - BEFORE_END));
		ArmatureFactory.pose(armature);
		let missing: Texture | null = null;
		for (const slot of armature.getSlots()) missing = (slot as QuadSlot).drawInto(picture) ?? missing;
		return missing;
	}

	dispose(): void {
		for (const armature of this.armatures.values()) if (armature) ArmatureFactory.dispose(armature);
	}

	private armatureFor(source: ArmatureJson): Armature | null {
		const known = this.armatures.get(source);
		if (known !== undefined) return known;
		const armature = factoryFor(this.data, source).build();
		if (armature) armature.cacheFrameRate = POSES_PER_SECOND;
		this.armatures.set(source, armature);
		return armature;
	}
}

function factoryFor(data: SkeletonData, source: ArmatureJson): ArmatureFactory {
	let ofRig = factories.get(data);
	if (!ofRig) factories.set(data, (ofRig = new Map()));
	let factory = ofRig.get(source);
	if (!factory) ofRig.set(source, (factory = new ArmatureFactory(data, source)));
	return factory;
}

import type { Armature } from "pixi-dragonbones-runtime";
import type { Texture } from "../../assets/asset";
import type { ArmatureJson, SkeletonData } from "../../assets/skeleton-data";
import type { Picture } from "../../visuals/picture";
import type { Rig } from "../../visuals/skeleton";
import { ArmatureFactory } from "./armature-factory";
import type { QuadSlot } from "./quad-slot";

/** This many poses per second are worked out and kept, for as long as the rig is. */
const POSES_PER_SECOND = 60;

/** The last pose of a clip, which would begin again at its very end. */
const BEFORE_END = 1e-4;

/** What has been made of one rig. */
interface Workshop {
	readonly factories: Map<ArmatureJson, ArmatureFactory>;
	/**
	 * One for each clip, for all figures that play it: a pose is drawn at once and needs nothing of the one before. Effects
	 * have many clips, and figures that kept one for each would never stop growing.
	 */
	readonly armatures: Map<string, Armature | null>;
}

/** By rig, not by its file alone: the file may be kept when the rig and its pictures are freed, and another be made of it. */
const workshops = new WeakMap<SkeletonData, Workshop>();

export function makeRig(data: SkeletonData): Rig | null {
	return data.json.armature?.length ? new ArmatureRig(data) : null;
}

class ArmatureRig implements Rig {
	private clip = "";
	private current: Armature | null = null;

	constructor(readonly data: SkeletonData) {}

	draw(picture: Picture, clip: string, time: number): Texture | null {
		const { data } = this;
		if (!data.isValid) return null;
		if (clip !== this.clip && data.hasClip(clip)) {
			this.clip = clip;
			this.current = armatureFor(data, clip);
		}
		const armature = (this.current ??= armatureFor(data, this.clip));
		if (!armature) return null;
		const state = armature.animation.lastAnimationState;
		if (state) state.currentTime = Math.max(0, Math.min(time, state.totalTime - BEFORE_END));
		ArmatureFactory.pose(armature);
		let missing: Texture | null = null;
		for (const slot of armature.getSlots()) missing = (slot as QuadSlot).drawInto(picture) ?? missing;
		return missing;
	}
}

/** Without a clip it stands still. */
function armatureFor(data: SkeletonData, clip: string): Armature | null {
	let workshop = workshops.get(data);
	if (!workshop) workshops.set(data, (workshop = { factories: new Map(), armatures: new Map() }));
	const { factories, armatures } = workshop;
	const known = armatures.get(clip);
	if (known !== undefined) return known;
	const source = (clip && data.armatureOf(clip)) || data.json.armature![0]!;
	let factory = factories.get(source);
	if (!factory) factories.set(source, (factory = new ArmatureFactory(data, source)));
	const armature = factory.build();
	if (armature) {
		armature.cacheFrameRate = POSES_PER_SECOND;
		if (clip) armature.animation.play(clip, 0);
	}
	armatures.set(clip, armature);
	return armature;
}

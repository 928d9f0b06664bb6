import type { Rect } from "../geometry";
import { Asset, type Texture } from "./asset";

/** What the engine reads of a DragonBones 5.5 file; the renderer reads the rest. */
export interface SkeletonJson {
	frameRate?: number;
	armature?: {
		name: string;
		frameRate?: number;
		/** Around the figure at rest; y points down. */
		aabb?: Rect;
		animation?: { name: string; duration?: number }[];
	}[];
}

/** A rig with its clips. Their lengths are known without drawing anything. */
export class SkeletonData extends Asset {
	/** Around the figure at rest, as seen from where it stands; y points up. */
	readonly box: Rect | null;

	private readonly lengths = new Map<string, number>();

	constructor(
		readonly json: SkeletonJson,
		/** The texture atlas file. */
		readonly atlas: unknown = null,
		readonly texture: Texture | null = null,
	) {
		super();
		if (texture) this.holdParts([texture]);
		const armature = json.armature?.[0];
		const aabb = armature?.aabb;
		this.box = aabb ? { ...aabb, y: -aabb.y - aabb.height } : null;
		const frameRate = armature?.frameRate || json.frameRate || 24;
		for (const clip of armature?.animation ?? []) this.lengths.set(clip.name, (clip.duration ?? 1) / frameRate);
	}

	get clipNames(): string[] {
		return [...this.lengths.keys()];
	}

	hasClip(name: string): boolean {
		return this.lengths.has(name);
	}

	/** Seconds; 0 for a clip that doesn't exist. */
	clipLength(name: string): number {
		return this.lengths.get(name) ?? 0;
	}
}

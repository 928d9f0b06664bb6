import type { Rect } from "../geometry";
import { Asset, type Texture } from "./asset";

/** What the engine reads of a DragonBones 5.5 file; the renderer reads the rest. */
export interface SkeletonJson {
	frameRate?: number;
	armature?: ArmatureJson[];
}

export interface ArmatureJson {
	name: string;
	frameRate?: number;
	/** Around the figure at rest; y points down. */
	aabb?: Rect;
	animation?: { name: string; duration?: number }[];
}

/** A part of a rig's pictures: where each lies on a page. */
export interface SkeletonSheet {
	/** The texture atlas file. */
	readonly atlas: unknown;
	readonly page: Texture;
}

/**
 * A rig with its clips. Their lengths are known without drawing anything. A file may hold several armatures, each with clips
 * of its own: then showing a clip costs no more than what that clip needs.
 */
export class SkeletonData extends Asset {
	/** Around the figure at rest, as seen from where it stands; y points up. */
	readonly box: Rect | null;

	private readonly lengths = new Map<string, number>();
	private readonly armatures = new Map<string, ArmatureJson>();

	constructor(
		readonly json: SkeletonJson,
		readonly sheets: readonly SkeletonSheet[] = [],
	) {
		super();
		this.holdParts(sheets.map(({ page }) => page));
		const aabb = json.armature?.[0]?.aabb;
		this.box = aabb ? { ...aabb, y: -aabb.y - aabb.height } : null;
		for (const armature of json.armature ?? []) {
			const frameRate = armature.frameRate || json.frameRate || 24;
			for (const { name, duration = 1 } of armature.animation ?? []) {
				this.lengths.set(name, duration / frameRate);
				this.armatures.set(name, armature);
			}
		}
	}

	get clipNames(): string[] {
		return [...this.lengths.keys()];
	}

	hasClip(name: string): boolean {
		return this.lengths.has(name);
	}

	/** The armature that a clip moves. */
	armatureOf(clip: string): ArmatureJson | null {
		return this.armatures.get(clip) ?? null;
	}

	/** Seconds; 0 for a clip that doesn't exist. */
	clipLength(name: string): number {
		return this.lengths.get(name) ?? 0;
	}
}

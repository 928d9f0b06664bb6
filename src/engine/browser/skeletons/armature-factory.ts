import {
	Armature,
	BaseFactory,
	BaseObject,
	type BuildArmaturePackage,
	DragonBones,
	type IArmatureProxy,
	type SlotData,
	TextureAtlasData,
	TextureData,
} from "pixi-dragonbones-runtime";
import type { Texture } from "../../assets/asset";
import type { ArmatureJson, SkeletonData } from "../../assets/skeleton-data";
import { QuadSlot } from "./quad-slot";

/** Pooled objects are told apart by these names. */
class PlainTexture extends TextureData {
	static override toString(): string {
		return "PlainTexture";
	}
}

export class PlainAtlas extends TextureAtlasData {
	page!: Texture;

	static override toString(): string {
		return "PlainAtlas";
	}

	createTexture(): TextureData {
		return BaseObject.borrowObject(PlainTexture);
	}
}

/** The engine has its own clock and events: an armature only works out poses. */
const silentProxy = {
	dbInit() {},
	dbClear() {},
	dbUpdate() {},
	dispose() {},
	hasDBEventListener: () => false,
	dispatchDBEvent() {},
	addDBEventListener() {},
	removeDBEventListener() {},
} as unknown as IArmatureProxy;

const runtime = new DragonBones(silentProxy);

/** What armatures let go of, such as the clips that others have followed, waits for the runtime's next step to be used again. */
function reuseLeftovers(): void {
	runtime.advanceTime(0);
}

/** What a slot shows: all pictures are alike to it, because they are drawn from outside. */
const anyPicture = {};
const anyMesh = {};

/** Builds copies of one armature. */
export class ArmatureFactory extends BaseFactory {
	constructor(
		data: SkeletonData,
		private readonly source: ArmatureJson,
	) {
		super();
		this._dragonBones = runtime;
		this.parseDragonBonesData({ ...data.json, armature: [source] }, "rig");
		for (const { atlas, page } of data.sheets) {
			const plain = this.parseTextureAtlasData(atlas as object, anyPicture, "rig") as PlainAtlas;
			plain.page = page;
		}
	}

	build(): Armature | null {
		return this.buildArmature(this.source.name, "rig");
	}

	/** Works out the pose of the moment that its clip has reached. */
	static pose(armature: Armature): void {
		armature.advanceTime(0);
		reuseLeftovers();
	}

	protected override _buildTextureAtlasData(atlas: TextureAtlasData | null): TextureAtlasData {
		return atlas ?? BaseObject.borrowObject(PlainAtlas);
	}

	protected override _buildArmature(parts: BuildArmaturePackage): Armature {
		const armature = BaseObject.borrowObject(Armature);
		armature.init(parts.armature, silentProxy, anyPicture, runtime);
		return armature;
	}

	protected override _buildSlot(_parts: BuildArmaturePackage, data: SlotData, armature: Armature): QuadSlot {
		const slot = BaseObject.borrowObject(QuadSlot);
		slot.init(data, armature, anyPicture, anyMesh);
		return slot;
	}
}

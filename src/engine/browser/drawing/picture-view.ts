import { type Batch, type Batcher, type BLEND_MODES, type Texture, ViewContainer } from "pixi.js";
import { Picture, type QuadList } from "../../visuals/picture";

/** One list of quads on its way to the graphics card. The batcher keeps its notes in the fields with an underscore. */
export class QuadElement {
	readonly batcherName = "picture";
	readonly topology = "triangle-list";
	readonly packAsQuad = false;
	texture!: Texture;
	/** The room that was reserved when it was last put in line; fewer quads leave some of it empty. */
	attributeSize = 0;
	indexSize = 0;
	blendMode: BLEND_MODES = "normal";

	_textureId = 0;
	_attributeStart = 0;
	_indexStart = 0;
	_batcher!: Batcher;
	_batch!: Batch;

	constructor(
		readonly view: PictureView,
		readonly quads: QuadList,
	) {}
}

/**
 * A node on the stage: its own picture, and its children above it. It tints only itself, while a container of PixiJS would
 * tint its children too; so one object does for a node what otherwise takes two.
 */
export class PictureView extends ViewContainer {
	override readonly renderPipeId = "picture";
	readonly batched = true;
	readonly picture = new Picture();
	readonly elements: QuadElement[] = [];
	/** How many of the elements stand in line. */
	elementCount = 0;
	/** 0xBBGGRR */
	tintColor = 0xffffff;

	/** `repaint` has the picture drawn anew before the next frame. */
	constructor(readonly repaint: () => void) {
		super({ autoGarbageCollect: false });
		this.allowChildren = true;
	}

	/** To be called when `picture` or `tintColor` has changed. */
	changed(): void {
		this.onViewUpdate();
	}

	protected override updateBounds(): void {
		// Nothing asks PixiJS how large a node is.
	}
}

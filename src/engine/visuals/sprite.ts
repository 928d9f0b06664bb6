import type { SpriteFrame } from "../assets/asset";
import { component } from "../registry";
import { AutoSize } from "./auto-size";
import { drawBar, drawSector, drawSliced, drawStretched, drawTiled, type FramePixels } from "./frames";
import type { Look, Picture } from "./picture";
import { PictureComponent } from "./picture-component";
import { watchedFields } from "./watched-fields";

export type SpriteState = "normal" | "gray";

/** Shows a frame, tinted by its node's colour. */
@component("Sprite")
export class Sprite extends PictureComponent {
	declare spriteFrame: SpriteFrame | null;
	/** "sliced": the frame's margins keep their size; "tiled": it is repeated, not stretched; "filled": only a part is shown. */
	declare type: "simple" | "sliced" | "tiled" | "filled";
	/** Whether the node takes the frame's size, without or with the transparent edges that were trimmed away. */
	declare sizeMode: "trimmed" | "raw" | "custom";
	declare fillType: "horizontal" | "vertical" | "radial";
	/** Where the filling starts: a share of the length, or of a turn from the right, counter-clockwise. */
	declare fillStart: number;
	/** How much is filled from there on; negative: the other way. */
	declare fillRange: number;
	/** "gray": in slate instead of its colours, but tinted as ever. */
	declare state: SpriteState;

	static {
		watchedFields(Sprite.prototype, { spriteFrame: null, sizeMode: "trimmed" }, (sprite) => sprite.takeSize());
		watchedFields(
			Sprite.prototype,
			{ type: "simple", fillType: "horizontal", fillStart: 0, fillRange: 1, state: "normal" },
			(sprite) => sprite.invalidate(),
		);
	}

	private readonly autoSize = new AutoSize();

	/** Takes the colours out of the picture, or puts them back. The tint stays. */
	setState(state: SpriteState): void {
		this.state = state;
	}

	override onLoad(): void {
		this.takeSize();
	}

	draw(picture: Picture): void {
		const frame = this.framePixels;
		if (!frame) return;
		const box = this.bounds;
		const { fillStart: start, fillRange: range } = this;
		if (this.type === "sliced") drawSliced(picture, frame, box);
		else if (this.type === "tiled") drawTiled(picture, frame, box);
		else if (this.type === "simple") drawStretched(picture, frame, box);
		else if (this.fillType === "radial") drawSector(picture, frame, box, { start, range });
		else drawBar(picture, frame, box, { direction: this.fillType, start, range });
	}

	protected get look(): Look {
		return this.state === "gray" ? "gray" : "tinted";
	}

	protected get framePixels(): FramePixels | null {
		return this.pixelsOf(this.spriteFrame, this.look, this.sizeMode === "trimmed");
	}

	private takeSize(): void {
		const frame = this.spriteFrame;
		if (this.sizeMode === "custom") this.autoSize.release(this.node);
		else if (frame && this.sizeMode === "raw") this.autoSize.fit(this.node, frame.rawWidth, frame.rawHeight);
		else if (frame) this.autoSize.fit(this.node, frame.width, frame.height);
		this.invalidate();
	}
}

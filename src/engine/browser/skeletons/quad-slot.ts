import { Slot } from "pixi-dragonbones-runtime";
import type { Texture } from "../../assets/asset";
import { type Picture, packRgb } from "../../visuals/picture";
import type { PlainAtlas } from "./armature-factory";

const ADD = 1;

/** One picture of a rig. It keeps no object on the stage: the whole figure is drawn as one list of quads. */
export class QuadSlot extends Slot {
	static override toString(): string {
		return "QuadSlot";
	}

	/** Answers the page that it should show and that isn't there. */
	drawInto(picture: Picture): Texture | null {
		const texture = this._textureData;
		if (!texture || this._displayIndex < 0 || !this._visible || !this._parent.visible) return null;
		const { alphaMultiplier, redMultiplier, greenMultiplier, blueMultiplier } = this._colorTransform;
		const opacity = alphaMultiplier * this._globalAlpha;
		if (opacity <= 0) return null;
		const { page } = texture.parent as PlainAtlas;
		if (!page.isReady) return page;
		const color = packRgb(
			Math.round(redMultiplier * 255),
			Math.round(greenMultiplier * 255),
			Math.round(blueMultiplier * 255),
			Math.min(1, opacity),
		);
		const { region } = texture;
		const scale = texture.parent.scale * this._armature.armatureData.scale;
		const left = -this._pivotX;
		const top = -this._pivotY;
		const right = left + region.width * scale;
		const bottom = top + region.height * scale;
		const u0 = region.x / page.width;
		const v0 = region.y / page.height;
		const u1 = (region.x + region.width) / page.width;
		const v1 = (region.y + region.height) / page.height;
		const { a, b, c, d, tx, ty } = this.globalTransformMatrix;
		picture.use(page, this._blendMode === ADD ? "glowing" : "tinted");
		// Rigs have y pointing down.
		picture.corner(a * left + c * top + tx, -(b * left + d * top + ty), u0, v0, color);
		picture.corner(a * right + c * top + tx, -(b * right + d * top + ty), u1, v0, color);
		picture.corner(a * right + c * bottom + tx, -(b * right + d * bottom + ty), u1, v1, color);
		picture.corner(a * left + c * bottom + tx, -(b * left + d * bottom + ty), u0, v1, color);
		return null;
	}

	protected _initDisplay(): void {}
	protected _disposeDisplay(): void {}
	protected _onUpdateDisplay(): void {}
	protected _addDisplay(): void {}
	protected _replaceDisplay(): void {}
	protected _removeDisplay(): void {}
	protected _updateZOrder(): void {}
	_updateVisible(): void {}
	protected _updateBlendMode(): void {}
	protected _updateColor(): void {}
	protected _updateFrame(): void {}
	protected _updateMesh(): void {}
	protected _updateTransform(): void {}
	protected _identityTransform(): void {}
}

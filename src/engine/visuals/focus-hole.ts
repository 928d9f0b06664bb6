import type { Size, Vec2 } from "../geometry";
import { component } from "../registry";
import { type Picture, packRgb } from "./picture";
import { drawAroundHole } from "./shapes";
import { Sprite } from "./sprite";
import { watchedFields } from "./watched-fields";

/**
 * A sprite with a rounded hole that has a soft edge. All lengths but `size` are shares of the node's width, whatever their
 * direction; the centre is a share of the node's box from its upper left corner. Without a frame it is plain white.
 */
@component("FocusHole")
export class FocusHole extends Sprite {
	/** The node's size, by which the shares are meant. */
	declare size: Size;
	declare center: Vec2;
	/** Of the hole. */
	declare width: number;
	declare height: number;
	/** The radius of its corners. */
	declare round: number;
	/** How wide its edge fades. */
	declare feather: number;

	static {
		watchedFields(
			FocusHole.prototype,
			{ size: { width: 0, height: 0 }, center: { x: 0.5, y: 0.5 }, width: 0, height: 0, round: 0, feather: 0 },
			(hole) => hole.invalidate(),
		);
	}

	override draw(picture: Picture): void {
		const box = this.bounds;
		const unit = this.size.width || box.right - box.left;
		const x = box.left + this.center.x * (box.right - box.left);
		const y = box.top - this.center.y * (box.top - box.bottom);
		const halfWidth = (this.width * unit) / 2;
		const halfHeight = (this.height * unit) / 2;
		const hole = {
			left: x - halfWidth,
			right: x + halfWidth,
			bottom: y - halfHeight,
			top: y + halfHeight,
			radius: this.round * unit,
		};
		const frame = this.framePixels;
		const { u0, v0, u1, v1 } = frame?.pixels ?? { u0: 0, v0: 0, u1: 0, v1: 0 };
		picture.use(frame?.page ?? null, this.look);
		drawAroundHole(box, hole, Math.max(this.feather * unit, hole.radius > 0 ? 1 : 0), (cornerX, cornerY, opacity) => {
			const across = (cornerX - box.left) / (box.right - box.left);
			const down = (box.top - cornerY) / (box.top - box.bottom);
			picture.corner(cornerX, cornerY, u0 + (u1 - u0) * across, v0 + (v1 - v0) * down, packRgb(255, 255, 255, opacity));
		});
	}
}

import type { Rect } from "../geometry";
import { component } from "../registry";
import type { Picture } from "./picture";
import { PictureComponent } from "./picture-component";
import { edgesOf, withoutHoles } from "./shapes";

/** Covers its node's rectangle in the node's colour, except for the holes. */
@component("HoleMask")
export class HoleMask extends PictureComponent {
	private _holes: readonly Rect[] = [];

	/** Rectangles in the node's space. */
	get holes(): readonly Rect[] {
		return this._holes;
	}

	set holes(holes: readonly Rect[]) {
		this._holes = holes;
		this.invalidate();
	}

	draw(picture: Picture): void {
		picture.use(null);
		for (const box of withoutHoles(this.bounds, this._holes.map(edgesOf))) picture.box(box);
	}
}

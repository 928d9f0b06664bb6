import type { Node } from "../../node";

/**
 * How a content lies in its viewport, the content's parent, along one axis. Places count from the content's left or upper end,
 * where 0 is, and grow while later parts come into view. Everything is read from the nodes, which others may change.
 */
export abstract class ScrollAxis {
	constructor(private readonly owner: { readonly content: Node | null }) {}

	/** The place that is seen at the beginning of the viewport. */
	abstract get place(): number;
	abstract set place(place: number);
	/** The viewport's length. */
	abstract get room(): number;
	protected abstract get length(): number;

	/** The last place: there the content's end is at the viewport's end. */
	get reach(): number {
		return Math.max(0, this.length - this.room);
	}

	within(place: number): number {
		return Math.max(0, Math.min(place, this.reach));
	}

	protected get content(): Node | null {
		return this.owner.content;
	}

	protected get viewport(): Node | null {
		return this.owner.content?.parent ?? null;
	}
}

export class HorizontalAxis extends ScrollAxis {
	get place(): number {
		return this.content ? this.origin - this.content.x : 0;
	}

	set place(place: number) {
		if (this.content) this.content.x = this.origin - place;
	}

	get room(): number {
		return this.viewport?.width ?? 0;
	}

	protected get length(): number {
		return this.content ? this.content.width * this.content.scaleX : 0;
	}

	/** The content's x when it shows its beginning. */
	private get origin(): number {
		return this.content!.anchorX * this.length - (this.viewport?.anchorX ?? 0) * this.room;
	}
}

export class VerticalAxis extends ScrollAxis {
	get place(): number {
		return this.content ? this.content.y - this.origin : 0;
	}

	set place(place: number) {
		if (this.content) this.content.y = this.origin + place;
	}

	get room(): number {
		return this.viewport?.height ?? 0;
	}

	protected get length(): number {
		return this.content ? this.content.height * this.content.scaleY : 0;
	}

	/** The content's y when it shows its beginning. */
	private get origin(): number {
		return (1 - (this.viewport?.anchorY ?? 0)) * this.room - (1 - this.content!.anchorY) * this.length;
	}
}

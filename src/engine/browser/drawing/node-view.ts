import type { Texture } from "pixi.js";
import type { Node } from "../../node";
import type { NodeMirror } from "../../renderer";
import { Mask } from "../../visuals/mask";
import { PictureComponent } from "../../visuals/picture-component";
import { PictureView } from "./picture-view";
import type { Stage } from "./stage";

const DEGREE = Math.PI / 180;

/** Keeps a node's view like the node. What is costly is put off to the next drawing, and then done once. */
export class NodeView implements NodeMirror {
	readonly view = new PictureView(() => this.paint());
	/** Waits in the stage's list of pictures to be drawn anew. */
	isStale = false;
	/** Waits in the stage's list of children to be put in order. */
	isUnordered = false;

	/** Hidden until its pictures are there. */
	isHeldBack = false;

	private clip: PictureView | null = null;
	private isTurned = false;
	private isScaled = false;
	private color = "";
	/** How far a camera moves the picture of its world. */
	private shiftX = 0;
	private shiftY = 0;

	constructor(
		readonly node: Node,
		private readonly stage: Stage,
	) {
		this.place();
		this.show();
		this.arrange();
		this.paint();
	}

	place(): void {
		const { node, view } = this;
		view.position.set(node.x + this.shiftX, -(node.y + this.shiftY));
		const { scaleX, scaleY, angle } = node;
		// Reading the scale of a view makes an object for it, which most never need.
		if (this.isScaled || scaleX !== 1 || scaleY !== 1) {
			this.isScaled = true;
			view.scale.set(scaleX, scaleY);
		}
		if (this.isTurned || angle !== 0) {
			this.isTurned = true;
			view.rotation = -angle * DEGREE;
		}
	}

	show(): void {
		const { active, opacity } = this.node;
		this.view.visible = active && opacity > 0 && !this.isHeldBack;
		this.view.alpha = opacity / 255;
	}

	arrange(): void {
		const { node, view } = this;
		const parent = node.parent ? ((node.parent.mirror as NodeView | null) ?? null) : null;
		const place = parent?.view ?? (node.isScene ? this.stage.root : null);
		if (view.parent !== place) {
			if (place) place.addChild(view);
			else view.removeFromParent();
		}
		if (parent) this.stage.orderLater(parent);
	}

	paint(): void {
		this.stage.paintLater(this);
	}

	dispose(): void {
		this.stage.forget(this);
		this.view.destroy();
	}

	get isDisposed(): boolean {
		return this.view.destroyed;
	}

	/** Whether it is held back, or what it belongs to. */
	get isUnseen(): boolean {
		for (let node: Node | null = this.node; node; node = node.parent) {
			if ((node.mirror as NodeView | null)?.isHeldBack) return true;
		}
		return false;
	}

	shows(texture: Texture): boolean {
		const { elements, elementCount } = this.view;
		for (let i = 0; i < elementCount; i++) if (elements[i]!.texture === texture) return true;
		return false;
	}

	/** Moves the picture without moving the node, as a camera does with its world. */
	shift(x: number, y: number): void {
		if (x === this.shiftX && y === this.shiftY) return;
		// A world moves as one: a group of its own spares its nodes the work.
		this.view.isRenderGroup = true;
		this.shiftX = x;
		this.shiftY = y;
		this.place();
	}

	/** Draws the node's picture as it is now. */
	repaint(): void {
		const { node, view } = this;
		if (node.color !== this.color) {
			this.color = node.color;
			view.tintColor = bgrOf(node.color);
		}
		view.picture.clear();
		let isClipping = false;
		for (const component of node.components) {
			if (!component.enabled) continue;
			if (component instanceof PictureComponent) component.draw(view.picture);
			else if (component instanceof Mask) isClipping = true;
		}
		this.clipTo(isClipping);
		view.changed();
	}

	/** Puts the children's views in the order of the nodes. */
	reorder(): void {
		const { view } = this;
		const children = view.children;
		let at = this.clip ? 1 : 0;
		let isChanged = false;
		for (const child of this.node.drawOrder) {
			const childView = (child.mirror as NodeView | null)?.view;
			if (!childView || childView.parent !== view) continue;
			if (children[at] !== childView) {
				children[at] = childView;
				isChanged = true;
			}
			at++;
		}
		const group = view.renderGroup ?? view.parentRenderGroup;
		if (isChanged && group) group.structureDidChange = true;
	}

	private clipTo(isClipping: boolean): void {
		if (isClipping && !this.clip) {
			this.clip = new PictureView(() => this.paint());
			this.view.addChildAt(this.clip, 0);
			this.view.mask = this.clip;
		} else if (!isClipping && this.clip) {
			this.view.mask = null;
			this.clip.destroy();
			this.clip = null;
		}
		if (!this.clip) return;
		const { width, height, anchorX, anchorY } = this.node;
		const left = -anchorX * width;
		const bottom = -anchorY * height;
		this.clip.picture.clear();
		this.clip.picture.use(null);
		this.clip.picture.box({ left, bottom, right: left + width, top: bottom + height });
		this.clip.changed();
	}
}

/** "#RRGGBB" as 0xBBGGRR. */
function bgrOf(color: string): number {
	const rgb = Number.parseInt(color.slice(1), 16) || 0;
	return ((rgb & 255) << 16) | (rgb & 0xff00) | (rgb >> 16);
}

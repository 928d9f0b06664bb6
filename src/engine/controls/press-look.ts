import type { SpriteFrame } from "../assets/asset";
import type { Component } from "../component";
import type { Node } from "../node";
import { type Tween, tweenNumber } from "../tween";
import { Sprite } from "../visuals/sprite";

/** How a button shows that it is held down. */
export interface PressLook {
	press(): void;
	release(): void;
	/** Puts everything back at once, for a button that leaves the screen. */
	reset(): void;
}

const smallestShare = 0.93;
/** No edge moves away from the finger by more than this. */
const deepestSqueeze = 6;
const springTime = 0.2;
/** How far a pressed face lies lower, with all that stands on it. */
const sinkDepth = 5;

/** Makes the node smaller in the very frame of the touch and lets it spring back. Whoever else scales it has precedence. */
export class Squeeze implements PressLook {
	private readonly restX: number;
	private readonly restY: number;
	private share = 1;
	private spring: Tween | null = null;

	constructor(
		private readonly owner: Component,
		private readonly node: Node,
	) {
		this.restX = node.scaleX;
		this.restY = node.scaleY;
	}

	press(): void {
		this.spring?.stop();
		const length = Math.max(this.node.width, this.node.height, 1);
		this.show(Math.max(smallestShare, 1 - (2 * deepestSqueeze) / length));
	}

	release(): void {
		this.spring = tweenNumber(this.owner, this.share, 1, springTime, (share) => this.show(share), "backOut");
	}

	reset(): void {
		this.spring?.stop();
		this.show(1);
	}

	private show(share: number): void {
		const { node, restX, restY } = this;
		if (node.scaleX !== restX * this.share || node.scaleY !== restY * this.share) return;
		this.share = share;
		node.setScale(restX * share, restY * share);
	}
}

/** Shows the pressed face of a button, and what stands on it a little lower. */
export class PressedFace implements PressLook {
	private undo: (() => void)[] = [];

	constructor(
		private readonly node: Node,
		private readonly frame: SpriteFrame,
	) {}

	press(): void {
		const sprite = this.node.getComponent(Sprite);
		if (!sprite || this.undo.length > 0) return;
		const usual = sprite.spriteFrame;
		sprite.spriteFrame = this.frame;
		this.undo.push(() => {
			if (sprite.spriteFrame === this.frame) sprite.spriteFrame = usual;
		});
		for (const child of this.node.children) this.lower(child);
	}

	release(): void {
		this.reset();
	}

	reset(): void {
		for (const undo of this.undo) undo();
		this.undo = [];
	}

	private lower(child: Node): void {
		const { y } = child;
		child.y = y - sinkDepth;
		this.undo.push(() => {
			if (child.y === y - sinkDepth) child.y = y;
		});
	}
}

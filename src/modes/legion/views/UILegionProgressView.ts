import { Component, component, type Label, type Node, Skeleton, type Sprite, type SpriteFrame } from "../../../engine";
import { LegionWaveCfg } from "../../../tables";

/** The waves that have a number below the bar. */
export const MARKED_WAVES = [1, 5, 10, 15];
const PASSED = "#FFE62A";
const CURRENT = "#00B4FF";
const AHEAD = "#9E91A7";

/** How far the parade has come. */
@component("UILegionProgressView")
export class UILegionProgressView extends Component {
	/** Shows its part of the full bar. */
	mask!: Node;
	bar!: Node;
	/** Walks along the bar. */
	curNode!: Node;
	/** Of the marked waves. */
	numLabels: Label[] = [];
	boss!: Sprite;
	/** While he waits, and when he comes. */
	bossSpriteFrames: SpriteFrame[] = [];

	private maxLength = 0;

	/** Shows a wave, counted from 1. */
	init(wave: number): void {
		this.maxLength ||= this.mask.width;
		const current = wave || 1;
		const waves = LegionWaveCfg.Instance.getWavesNum();
		this.mask.width = (current / waves) * this.maxLength;
		this.curNode.x = this.mask.x + this.mask.width;
		this.curNode.scale = current === 1 || current % 5 === 0 ? 1.1 : 1;
		this.curNode.getChildByName("ani")?.getComponent(Skeleton)?.play("progress_effect", true);
		for (const [index, label] of this.numLabels.entries()) {
			const marked = MARKED_WAVES[index];
			label.node.color = marked < current ? PASSED : marked === current ? CURRENT : AHEAD;
		}
		this.boss.spriteFrame = this.bossSpriteFrames[current === waves ? 1 : 0];
	}
}

import { Language, MASTERY_TYPE } from "../../../core";
import { Component, component, type Label, type Node, type Sprite, type SpriteFrame } from "../../../engine";
import { drawLink, lightLink, type UIIcon } from "../../../ui";
import { MASTERY_STATUS } from "../MasteryTreeMgr";
import { trees } from "./trees";

/** A node of a mastery tree, with the lines down to those that it builds on. */
@component("UIMasteryItem")
export class UIMasteryItem extends Component {
	masteryType = MASTERY_TYPE.Common;
	bg!: Sprite;
	normalSpriteFrame!: SpriteFrame;
	maxSpriteFrame!: SpriteFrame;
	icon!: UIIcon;
	levelLabel!: Label;
	/** The model of the lines. */
	linkLine: Node | null = null;

	masteryId = -1;

	/** In the order of the nodes that this one waits for. */
	private lineLines: Node[] = [];

	setIcon(name: string): void {
		this.icon.icon = name;
	}

	setLevel(level: number, max: number): void {
		if (max <= 0) this.levelLabel.string = String(level);
		else this.levelLabel.string = level === max ? Language.Instance.getLangByID("MaxLevel") : `${level}/${max}`;
	}

	/** Shows how far the player has come with it. */
	refreshStatus(): void {
		const { rows, manager } = trees[this.masteryType];
		const { level = 0, status = MASTERY_STATUS.Close } = manager.getData(this.masteryId) ?? {};
		this.setLevel(level, rows.get(this.masteryId)!.maxLevel);
		const state = status === MASTERY_STATUS.Close ? "gray" : "normal";
		this.bg.setState(state);
		this.icon.getComponent<Sprite>("Sprite")!.setState(state);
		if (status === MASTERY_STATUS.Open) this.bg.spriteFrame = this.normalSpriteFrame;
		if (status === MASTERY_STATUS.Max) this.bg.spriteFrame = this.maxSpriteFrame;
	}

	/** Draws a line to each of these nodes, behind all else. */
	creatLineLines(nodes: readonly Node[]): void {
		this.lineLines = nodes.map((to) => drawLink(this.linkLine!, this.node, to));
	}

	/** Lines to complete nodes shine. */
	refreshLinkLineStatus(): void {
		const { rows, manager } = trees[this.masteryType];
		for (const [index, id] of rows.get(this.masteryId)!.pre.entries()) {
			const isComplete = manager.getData(id)?.status === MASTERY_STATUS.Max;
			const line = this.lineLines[index];
			if (line) lightLink(line, isComplete);
		}
	}
}

/** The same for the tree of those who have broken through. */
@component("UIBreakMasteryItem")
export class UIBreakMasteryItem extends UIMasteryItem {
	override masteryType = MASTERY_TYPE.Break;
}

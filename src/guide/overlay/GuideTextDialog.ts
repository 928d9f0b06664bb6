import { Language } from "../../core";
import { Component, component, type Label, type Node, view } from "../../engine";
import { GuideCfg } from "../../tables";
import type { GuideCommand } from "../actions/commands";
import { middleOf } from "../places";
import type { GuideTask } from "../steps/GuideTask";

/** Places this close to the top of the screen have the bubble below them. */
const TOP = 350;
const BELOW = 200;
const ABOVE = 250;
const PADDING = 46;
const LEAST_HEIGHT = 128;

/** Says in a bubble what a step is good for. */
@component("GuideTextDialog")
export class GuideTextDialog extends Component {
	/** The bubble, which grows with its text. */
	text!: Node;
	textLabel!: Label;

	private command: GuideCommand | null = null;
	private offset = 0;

	init({ id, text }: GuideTask, command: GuideCommand): void {
		this.command = command;
		this.offset = GuideCfg.Instance.get(id)?.textPos ?? 0;
		this.textLabel.string = Language.Instance.getLangByID(text);
		this.node.active = true;
		this.place();
	}

	override lateUpdate(): void {
		this.place();
	}

	private place(): void {
		this.text.height = Math.max(LEAST_HEIGHT, this.textLabel.node.height + PADDING);
		const target = this.command?.targets[0];
		if (!target) return;
		const middle = this.node.parent!.convertToNodeSpaceAR(middleOf(target)).y;
		const isHigh = middle >= view.visibleSize.height / 2 - TOP;
		this.node.setPosition(0, middle + (isHigh ? -BELOW : ABOVE) + this.offset);
	}
}

import { Component, component, type Label, type Sprite } from "../../../engine";
import { TEXT } from "../../../ui/kit/colors";
import { breathe } from "./breathe";

/** A line that tells what a gift does. */
@component("UILegionPropDescItem")
export class UILegionPropDescItem extends Component {
	desc!: Label;
	/** Blinks behind what is new. */
	bg!: Sprite;

	init(isNew: boolean, text: string): void {
		this.desc.string = text;
		this.setColor(TEXT);
		this.bg.node.active = isNew;
		if (isNew) breathe(this.bg.node, { low: 0, seconds: 0.5 });
	}

	setColor(color: string): void {
		this.desc.node.color = color;
	}
}

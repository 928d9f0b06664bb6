import { Component, component, type Label, type Sprite } from "../../../engine";
import { WHITE } from "../../../ui/kit/colors";
import { breathe } from "./breathe";

const NEW = "#FFCA59";

/** A line on dark ground that tells what a gift does. */
@component("UILegionPropDescItem")
export class UILegionPropDescItem extends Component {
	desc!: Label;
	/** Blinks behind what is new. */
	bg!: Sprite;

	init(isNew: boolean, text: string): void {
		this.desc.string = text;
		this.setColor(isNew ? NEW : WHITE);
		this.bg.node.active = isNew;
		if (isNew) breathe(this.bg.node, { low: 0, seconds: 0.5 });
	}

	setColor(color: string): void {
		this.desc.node.color = color;
	}
}

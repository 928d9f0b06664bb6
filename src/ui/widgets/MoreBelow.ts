import { Component, component, ScrollView, Sprite } from "../../engine";
import { INK } from "../kit/colors";

/** The colours of what lists lie on, by its picture. Anything else is dark. */
const GROUNDS: Readonly<Record<string, string>> = { panel: "#FFEFD2", sheet: "#FFE9C4", inset: "#F8DFB1" };
/** May be hidden without a word: the margin at the end of a list, or the hair by which it is higher than its window. */
const MARGIN = 24;
/** With so much more below, it is there in full. */
const FULL = 40;

/** Lets the lower edge of what can be scrolled fade into the ground, while there is more below. */
@component("MoreBelow")
export class MoreBelow extends Component {
	/** The colour of a ground of another kind. */
	ground = "";

	private list!: ScrollView;

	override onLoad(): void {
		this.list = this.node.parent!.getComponent(ScrollView)!;
		const picture = this.list.getComponentInParent(Sprite)?.spriteFrame?.name ?? "";
		this.node.color = this.ground || GROUNDS[picture] || INK;
	}

	override lateUpdate(): void {
		const hidden = this.list.getMaxScrollOffset().y - this.list.getScrollOffset().y;
		this.node.opacity = ((hidden - MARGIN) / FULL) * 255;
	}
}

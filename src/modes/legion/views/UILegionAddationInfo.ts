/*
 * Opens a hint panel, fills it with a text and places it beside a node; if the view doesn't open,
 * nothing more happens.
 */
import { MgrUi, UIPrefabs } from "../../../core";
import { component, type Label, type Node } from "../../../engine";
import { UIInfoPop } from "../../../ui";

const MARGIN = 24;

/** Tells what a larger squad does for the ring. */
@component("UILegionAddationInfo")
export class UILegionAddationInfo extends UIInfoPop {
	descLabel!: Label;

	static async addPop(text: string, anchor: Node, above = true): Promise<void> {
		const pop = (await MgrUi.Instance.openViewAsync(UIPrefabs.LegionAddationInfo))?.getComponent(UILegionAddationInfo);
		// The text goes first, so that the panel has its height before it is placed.
		pop?.setDesc(text);
		pop?.standBeside(anchor, above);
	}

	/** Grows with the text. */
	setDesc(text: string): void {
		this.descLabel.string = text;
		// A text 60 high gives 60 + 2 * 24 = 108.
		this.node.height = this.descLabel.node.height + 2 * MARGIN;
	}
}

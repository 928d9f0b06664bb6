import { component, Widget } from "../engine";

/** Shows its node smaller where the parent is too low for it. */
@component("FitsHeight")
export class FitsHeight extends Widget {
	override updateAlignment(): void {
		const { node } = this;
		if (node.parent) node.scale = Math.min(1, node.parent.height / node.height);
		super.updateAlignment();
	}
}

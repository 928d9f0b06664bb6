import { Component, component } from "../../engine";
import { ViewAnimCtrl } from "./ViewAnimCtrl";

/** A click on its node, a button, closes the popup that it stands in. */
@component("ViewAnimClickClose")
export class ViewAnimClickClose extends Component {
	override onLoad(): void {
		this.node.on("click", () => this.getComponentInParent(ViewAnimCtrl)?.onClose(), this);
	}
}

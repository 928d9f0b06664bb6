import { Component, component, type Node } from "../../engine";

/** Shows whether something is on. Its node emits "click"; what that means is up to the window. */
@component("UISetSwitch")
export class UISetSwitch extends Component {
	onNode!: Node;
	offNode!: Node;

	setSwitch(isOn: boolean): void {
		this.onNode.active = isOn;
		this.offNode.active = !isOn;
	}
}

import { Component, component, view } from "../engine";

/** Shows its node smaller on screens that are lower than the game is drawn for, such as a tablet's. */
@component("LowScreen")
export class LowScreen extends Component {
	override onLoad(): void {
		this.node.scale *= Math.min(1, view.visibleSize.height / view.designSize.height);
	}
}

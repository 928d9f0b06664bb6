import { Component } from "../../engine";

/** The bar over the battle that says what is being fought. A title listens only while it is shown. */
export abstract class IBossLevelTitle extends Component {
	open(): void {
		this.node.active = true;
	}

	close(): void {
		this.node.active = false;
	}

	/** Each frame while it is shown. */
	updateDuration(_dt: number): void {}
}

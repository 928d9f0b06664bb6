import { Component, component, globalEvents } from "../engine";

/** Base of full views. The view manager calls the two hooks when it adds the view and when it takes it away. */
@component("UIBase")
export class UIBase extends Component {
	/** Subscribe to global events here, with the view itself as their owner. */
	onGlobalEvent(): void {}

	offGlobalEvents(): void {
		globalEvents.targetOff(this);
	}
}

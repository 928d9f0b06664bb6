import { component, view, Widget } from "../engine";

/** Covers its parent, which begins at the top of the screen, except for what a notch takes there. */
@component("SafeTop")
export class SafeTop extends Widget {
	override updateAlignment(): void {
		Object.assign(this, { top: view.safeArea.top, bottom: 0, left: 0, right: 0 });
		super.updateAlignment();
	}
}

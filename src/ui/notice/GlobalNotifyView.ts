import { Stage } from "../../core";
import { Component, component, type Label, type Node, tween, view } from "../../engine";

const SLIDE_SECONDS = 0.25;
const READ_SECONDS = 2.4;
/** Speed at which a text longer than the banner runs through its window. */
const PIXELS_PER_SECOND = 80;
/** Below the counters at the upper edge of the screen. */
const DISTANCE_FROM_TOP = 190;
/** Keeps the border of the first and the last letter inside the window. */
const EDGE = 6;

/** Plays one text: the banner slides in, a long text runs through once, the banner slides out and emits "remove". */
@component("GlobalNotifyView")
export class GlobalNotifyView extends Component {
	label: Label | null = null;
	/** The clipped strip that the text is read in. */
	window: Node | null = null;

	play(text: string): void {
		if (this.label) this.label.string = text;
		this.node.opacity = 0;
		Stage.Instance.showStrip(READ_SECONDS);
		// a text's width is known one frame after it is set
		this.scheduleOnce(() => this.run());
	}

	private run(): void {
		const y = view.visibleSize.height / 2 - view.safeArea.top - DISTANCE_FROM_TOP;
		const away = { y: y - 30, opacity: 0 };
		const overrun = Math.max(0, (this.label?.node.width ?? 0) + 2 * EDGE - (this.window?.width ?? 0));
		const runSeconds = overrun / PIXELS_PER_SECOND;
		Stage.Instance.showStrip(2 * SLIDE_SECONDS + READ_SECONDS + runSeconds);
		if (this.label) {
			const text = this.label.node;
			text.x = overrun / 2;
			tween(text)
				.wait(SLIDE_SECONDS + READ_SECONDS / 2)
				.to(runSeconds, { x: -overrun / 2 })
				.start();
		}
		tween(this.node)
			.set(away)
			.to(SLIDE_SECONDS, { y, opacity: 255 }, { easing: "backOut" })
			.wait(READ_SECONDS + runSeconds)
			.to(SLIDE_SECONDS, away, { easing: "sineIn" })
			.call(() => this.node.emit("remove", this))
			.start();
	}
}

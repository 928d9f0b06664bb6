import { Component, component, type RichText, tween } from "../../engine";
import { StripTimeline } from "./StripTimeline";

const FADE_SECONDS = 0.1;
/** Room around the text. */
const MARGIN = { x: 26, y: 1 };
/** Longer texts are smaller, and the longest take a second line. */
const MOST_WIDTH = 660;
const LETTERS = { large: 27, small: 21 };

/** One short message on a strip that grows open, stays a moment and shrinks shut. */
@component("ToastView")
export class ToastView extends Component {
	messageLabel: RichText | null = null;
	message = "";
	private timeline!: StripTimeline;
	private prefabHeight = 0;

	override onLoad(): void {
		this.prefabHeight = this.node.height;
		this.timeline = new StripTimeline(this.node, {
			staySeconds: 2.5,
			show: () => this.showMessage(),
			hide: () => this.fade(0),
			done: () => this.node.emit("remove", this),
		});
	}

	override onEnable(): void {
		if (this.messageLabel) this.messageLabel.string = "";
		this.timeline.fullHeight = this.prefabHeight;
		this.timeline.start();
	}

	/** How high it is once it is open. */
	get fullHeight(): number {
		return this.timeline.fullHeight;
	}

	/** Sets the text that appears once the strip is open, and makes the strip fit it. */
	tell(message: string, color: string): void {
		this.message = message;
		const label = this.messageLabel;
		if (!label) return;
		label.node.color = color;
		label.string = message;
		fit(label);
		this.node.width = label.node.width + 2 * MARGIN.x;
		this.timeline.fullHeight = Math.max(this.prefabHeight, label.node.height + 2 * MARGIN.y);
		label.string = "";
	}

	override lateUpdate(dt: number): void {
		this.timeline.update(dt);
	}

	private showMessage(): void {
		if (!this.messageLabel) return;
		this.messageLabel.string = this.message;
		this.messageLabel.node.opacity = 0;
		this.fade(255);
	}

	private fade(opacity: number): void {
		if (this.messageLabel) tween(this.messageLabel.node).to(FADE_SECONDS, { opacity }).start();
	}
}

function fit(label: RichText): void {
	Object.assign(label, { fontSize: LETTERS.large, wrapWidth: 0 });
	const size = (LETTERS.large * MOST_WIDTH) / label.node.width;
	if (size >= LETTERS.large) return;
	label.fontSize = Math.max(LETTERS.small, size);
	if (size < LETTERS.small) label.wrapWidth = MOST_WIDTH;
}

import { Language } from "../../core";
import {
	Component,
	component,
	globalEvents,
	type Label,
	type Node,
	type ProgressBar,
	stopTweens,
	tween,
} from "../../engine";
import { ChannelManager } from "../../platform/ChannelManager";
import { LaunchEvent } from "../LaunchEvent";

const FRAMES_PER_DOT = 30;

/**
 * The loading overlay: a bar that creeps to 99 % by itself and is pushed on by the scene switch, and a message with
 * counting dots.
 */
@component("LoadingView")
export class LoadingView extends Component {
	progresslabel: Label | null = null;
	progressBar: ProgressBar | null = null;
	messageLabel: Label | null = null;
	messageTips: Label | null = null;
	/** Rides on the end of the bar. */
	flame: Node | null = null;

	private _progressPercent = 0;
	/** How far the shown value may go; it only grows. */
	private _progressPercentMax = 0.99;
	private _prgoressMessage = "";
	/** Frames since the overlay was shown. */
	private repeat = 0;

	override onEnable(): void {
		if (this.progresslabel) this.progresslabel.string = "";
		this.showBar(0);
		this._progressPercentMax = 0.99;
		this.repeat = 0;
		this.showMessage(Language.Instance.getLangByID("Loading_tips_10"));
		if (this.messageTips) this.messageTips.node.active = ChannelManager.isMiniGame();
		if (this.progressBar)
			tween(this.progressBar)
				.forever(
					tween(this.progressBar)
						.wait(0.01)
						.call(() => this.advance(0.016)),
				)
				.start();
	}

	override onDisable(): void {
		this.stopCreeping();
		globalEvents.targetOff(this);
	}

	override update(): void {
		this.repeat++;
		const dots = Math.floor(this.repeat / FRAMES_PER_DOT) % 4;
		if (this.messageLabel) this.messageLabel.string = this._prgoressMessage + ".".repeat(dots);
	}

	/** Follows the scene switch until the overlay closes. */
	registerTransitionProgress(): void {
		globalEvents.on(LaunchEvent.Progress, this.onProgress, this);
		if (this.messageLabel) globalEvents.on(LaunchEvent.Message, this.showMessage, this);
	}

	private onProgress(completed: number, total: number): void {
		if (total > 0) this._progressPercentMax = Math.max(this._progressPercentMax, Math.min(1, completed / total));
		this.advance(0.1);
	}

	private showMessage(text: string): void {
		this._prgoressMessage = text;
		if (this.messageLabel) this.messageLabel.string = text;
	}

	private advance(step: number): void {
		this.showBar(Math.min(this._progressPercent + step, this._progressPercentMax));
		if (this.progresslabel) this.progresslabel.string = `${Math.min(Math.ceil(100 * this._progressPercent), 100)}%`;
		if (this._progressPercent >= 1) this.stopCreeping();
	}

	private showBar(fraction: number): void {
		this._progressPercent = fraction;
		if (!this.progressBar) return;
		this.progressBar.progress = fraction;
		if (this.flame) this.flame.x = this.progressBar.totalLength * (fraction - 0.5);
	}

	private stopCreeping(): void {
		if (this.progressBar) stopTweens(this.progressBar);
	}
}

import { Button, Component, component, type Node } from "../../engine";
import { AdsManager } from "../../platform";
import { shutButton } from "../widgets/shutButton";

/** What a button gives for a video. */
export interface RewardedOffer {
	/** The video's name in reports, a `VideoType`. */
	readonly ad: string;
	/** Where it is offered; the same name unless given. */
	readonly place?: string;
	/** Grants the reward: once for each video that was seen to its end, even when the button is gone by then. */
	pay(): void;
	/** Whether there is something to get for a video now. Without it, always. */
	isOpen?(): boolean;
}

/**
 * Makes the button on its node one that shows a video and pays for it. It is shut while the video runs, and as long as the
 * offer says that there is nothing to get.
 */
@component("RewardedButton")
export class RewardedButton extends Component {
	/** Set by the view. */
	offer: RewardedOffer | null = null;

	override onLoad(): void {
		this.node.on("click", () => void this.ask(), this);
	}

	override onEnable(): void {
		this.update();
	}

	override update(): void {
		shutButton(this.getComponent(Button)!, "over", !this.isOpen);
	}

	private get isOpen(): boolean {
		return this.offer?.isOpen?.() ?? true;
	}

	private async ask(): Promise<void> {
		const { offer } = this;
		if (!offer || AdsManager.getInstance().isVideoRunning || !this.isOpen) return;
		const { ad, place = ad } = offer;
		const video = { AdsType: ad, OpenUi: place, onSucceed: () => offer.pay() };
		await busyWhile(this.node, AdsManager.getInstance().showRewardedVideo(video));
	}
}

/** Keeps the button on a node grey and silent until something has ended, such as a video that a manager asks for. */
export async function busyWhile<T>(button: Node, work: Promise<T>): Promise<T> {
	shutButton(button.getComponent(Button)!, "busy", true);
	try {
		return await work;
	} finally {
		if (button.isValid) shutButton(button.getComponent(Button)!, "busy", false);
	}
}

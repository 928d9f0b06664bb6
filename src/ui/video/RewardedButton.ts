import { Button, Component, component, type Node } from "../../engine";
import { AdsManager } from "../../platform";
import { enableButton } from "../widgets/enableButton";

/** What a button gives for a video. */
export interface RewardedOffer {
	/** The video's name in reports, a `VideoType`. */
	readonly ad: string;
	/** Where it is offered; the same name unless given. */
	readonly place?: string;
	/** Grants the reward: once for each video that was seen to its end, even when the button is gone by then. */
	pay(): void;
	/** Whether a tap asks for a video now. Without it, always. */
	isOpen?(): boolean;
}

/** Makes the button on its node one that shows a video and pays for it. While the video runs it is grey and asks for no other. */
@component("RewardedButton")
export class RewardedButton extends Component {
	/** Set by the view. */
	offer: RewardedOffer | null = null;

	override onLoad(): void {
		this.node.on("click", () => void this.ask(), this);
	}

	override onEnable(): void {
		this.refresh();
	}

	/** Makes the button grey while its offer is closed. Views call it when that may have changed. */
	refresh(): void {
		showBusy(this.node, false);
	}

	private async ask(): Promise<void> {
		const { offer } = this;
		if (!offer || AdsManager.getInstance().isVideoRunning || offer.isOpen?.() === false) return;
		const { ad, place = ad } = offer;
		const video = { AdsType: ad, OpenUi: place, onSucceed: () => offer.pay() };
		await busyWhile(this.node, AdsManager.getInstance().showRewardedVideo(video));
	}
}

/** Keeps the button on a node grey and silent until something has ended, such as a video that a manager asks for. */
export async function busyWhile<T>(button: Node, work: Promise<T>): Promise<T> {
	showBusy(button, true);
	try {
		return await work;
	} finally {
		if (button.isValid) showBusy(button, false);
	}
}

function showBusy(button: Node, isBusy: boolean): void {
	const isClosed = button.getComponent(RewardedButton)?.offer?.isOpen?.() === false;
	enableButton(button.getComponent(Button)!, !isBusy && !isClosed);
}

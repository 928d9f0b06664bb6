import { Language } from "../../core";
import { Button, Component, component, Sprite } from "../../engine";
import { AdsManager, VideoStatus } from "../../platform";
import { Toast } from "../toast";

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

const REASONS: Partial<Record<VideoStatus, string>> = {
	[VideoStatus.Fail]: "video_none",
	[VideoStatus.Cancel]: "video_cancelled",
};

/** Makes the button on its node one that shows a video and pays for it. While the video runs it is grey and asks for no other. */
@component("RewardedButton")
export class RewardedButton extends Component {
	/** Set by the view. */
	offer: RewardedOffer | null = null;

	override onLoad(): void {
		this.node.on("click", () => void this.ask(), this);
	}

	override onEnable(): void {
		this.showBusy(false);
	}

	private async ask(): Promise<void> {
		const { offer } = this;
		if (!offer || AdsManager.getInstance().isVideoRunning || offer.isOpen?.() === false) return;
		this.showBusy(true);
		const { ad, place = ad } = offer;
		const status = await AdsManager.getInstance().showRewardedVideo({
			AdsType: ad,
			OpenUi: place,
			onSucceed: () => offer.pay(),
		});
		const reason = REASONS[status];
		if (reason) Toast.tip(Language.Instance.getLangByID(reason));
		if (this.isValid) this.showBusy(false);
	}

	private showBusy(isBusy: boolean): void {
		const button = this.getComponent(Button);
		if (button) button.interactable = !isBusy;
		this.getComponent(Sprite)?.setState(isBusy ? "gray" : "normal");
	}
}

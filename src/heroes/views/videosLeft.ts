import type { Button, Label } from "../../engine";
import { type AD_TYPE, MgrAds } from "../../platform";
import { RewardedButton, type RewardedOffer } from "../../ui";

export interface DailyOffer extends RewardedOffer {
	/** What counts its videos. */
	readonly counter: AD_TYPE;
	/** Videos that pay within a day. */
	limit(): number;
	/** What each pays. */
	worth(): number;
}

/** Gives a button a video that pays some times a day. */
export function offerDaily(button: Button, offer: DailyOffer): void {
	button.getComponent(RewardedButton)!.offer = { ...offer, isOpen: () => videosLeft(offer) > 0 };
}

/** Shows how many of today's videos are left, and in the button's child "tag" what each is worth. */
export function showVideosLeft(button: Button, offer: DailyOffer): void {
	const left = videosLeft(offer);
	const write = (path: string, text: string) => {
		button.node.getChildByPath(path)!.getComponent<Label>("Label")!.string = text;
	};
	write("label", `${left}/${offer.limit()}`);
	write("tag/count", `X${offer.worth()}`);
	button.node.getChildByName("tag")!.active = left > 0;
}

function videosLeft({ counter, limit }: DailyOffer): number {
	return Math.max(0, limit() - MgrAds.Instance.getAdTimes(counter));
}

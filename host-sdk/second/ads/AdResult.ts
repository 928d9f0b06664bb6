/** What came of an ad. Some platforms answer in these very texts. */
export enum AdResult {
	/** Ran to its end: the reward is earned. Also the answer to a load that succeeded. */
	Completed = "completed",
	/** Closed by the player before the reward was earned. */
	Dismissed = "dismissed",
	Failed = "failed",
	/** No ad could be shown. */
	NotReady = "notReady",
}

export type AdCallback = (result: AdResult) => void;

/** Passes on the first answer alone: some platforms end one ad in several ways. */
export function firstAnswer(callback?: AdCallback): AdCallback {
	let isAnswered = false;
	return (result) => {
		if (isAnswered) return;
		isAnswered = true;
		callback?.(result);
	};
}

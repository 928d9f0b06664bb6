/** One opportunity for an ad. The page decides whether it shows one, and calls back as it goes. */
export interface AdBreak {
	type: "rewarded" | "interstitial" | "pause";
	name?: string;
	beforeAd(): void;
	afterAd(): void;
	/** Asks whether a rewarded ad may begin; calling `show` begins it. */
	beforeReward?(show: () => void): void;
	adDismissed?(): void;
	adViewed?(): void;
	adBreakDone(outcome?: { status?: string }): void;
}

/** How the page says that the player closed an ad early, and that he saw it to its end. */
export const DISMISSED = "dismissed";
export const VIEWED = "viewed";

/** The same ad break, writing every call of the page to a log. */
export function logged(adBreak: AdBreak, log: (operation: string, ...values: unknown[]) => void): AdBreak {
	const members = Object.entries(adBreak).map(([name, member]) => {
		if (typeof member !== "function") return [name, member];
		const call = (...values: unknown[]) => {
			log(name, ...values);
			member(...values);
		};
		return [name, call];
	});
	return Object.fromEntries(members);
}

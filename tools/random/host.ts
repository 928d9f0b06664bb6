import { services, wait } from "../../src/engine";

/** How an ad may end: seen, closed early or refused, or without any answer. */
type AdEnd = "seen" | "refused" | "silent";

const LONGEST_AD = 30;

/** A host that keeps no promise: its ads come late, fail, or never answer. `cover` gets the seconds for which one covers the game. */
export function makeMoodyHost(random: () => number, cover: (seconds: number, end: AdEnd) => void) {
	const ad = {
		loadAsync: async () => {
			if (random() < 0.1) throw new Error("no ad today");
		},
		async showAsync() {
			const chance = random();
			const end: AdEnd = chance < 0.7 ? "seen" : chance < 0.9 ? "refused" : "silent";
			const seconds = end === "silent" ? 0 : random() * LONGEST_AD;
			cover(seconds, end);
			if (end === "silent") return new Promise<never>(() => {});
			await wait(seconds);
			if (end === "refused") throw new Error("closed early");
		},
	};
	return {
		getSupportedAPIs: () => ["getRewardedVideoAsync", "getInterstitialAdAsync", "loadBannerAdAsync"],
		getEntryPointData: () => null,
		getPlatform: () => "ANDROID",
		getRewardedVideoAsync: async () => ad,
		getInterstitialAdAsync: async () => ad,
		loadBannerAdAsync: async () => {},
		hideBannerAdAsync: async () => {},
		canCreateShortcutAsync: async () => false,
		shareAsync: async () => {},
		player: {
			getID: () => "player",
			getName: () => "Player",
			getPhoto: () => "",
			getASIDAsync: async () => String(services.now()),
			getDataAsync: async () => ({}),
			setDataAsync: async () => {},
			canSubscribeBotAsync: async () => false,
		},
	};
}

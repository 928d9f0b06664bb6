import { runScript, storageOf } from "../common/testing";
import type { AdsService } from "./page";

/** Runs the script afresh, as a page with this storage does, and answers the page's globals. */
export function loadSdk(storage: object = storageOf({})): Promise<any> {
	return runScript(() => import("./index"), { localStorage: storage });
}

/** An ads service that answers every show with the same outcome. */
export function adsServiceWith(outcome: string): AdsService {
	const show = (_placement: string, done: (outcome: string) => void) => {
		done(outcome);
		return outcome;
	};
	return { showRewarded: show, showInterstitial: show };
}

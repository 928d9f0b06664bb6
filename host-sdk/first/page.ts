import type { EngineGlobal } from "../common/engine";

/*
 * What the SDK uses of the page around it. Each of these globals may be missing: the engine is loaded after the SDK,
 * the others only exist where the hosting environment brings them.
 */

/** Shows full-screen ads. A show answers its outcome twice: to the callback and as its awaited result. */
export interface AdsService {
	showRewarded(placement: string, done: (outcome: string) => void): Promise<string> | string;
	showInterstitial(placement: string, done: (outcome: string) => void): Promise<string> | string;
	setLogEnabled?(value: boolean): void;
}

/** A store of the host page, relayed to whoever asks the player part for it. */
export interface HostStore {
	getRelayAsync(value: unknown): unknown;
	setRelayAsync(value: unknown): unknown;
}

interface PageGlobals {
	VxEngine?: EngineGlobal;
	VxAdsService?: AdsService | null;
	VxHostStore?: HostStore;
	VxToast?(text: string): void;
}

export const page = globalThis as PageGlobals;

/** The address of the folder that holds the page, ending with its slash. */
export function pageFolder(): string {
	const address = location.href.split(/[?#]/, 1)[0];
	return address.replace(/index\.html$/, "").replace(/game\.html$/, "");
}

import { vi } from "vitest";
import type { AdsService } from "./page";

/** A storage over these items; the record given is the one written to. */
export function storageOf(items: Record<string, string>): Pick<Storage, "getItem" | "setItem"> {
	return {
		getItem: (key) => items[key] ?? null,
		setItem: (key, value) => {
			items[key] = value;
		},
	};
}

/** Runs the script afresh, as a page with this storage does, and answers the page's globals. */
export async function loadSdk(storage = storageOf({})): Promise<any> {
	vi.resetModules();
	for (const name of Object.keys(globalThis)) if (name.startsWith("Vx")) Reflect.deleteProperty(globalThis, name);
	vi.stubGlobal("localStorage", storage);
	await import("./index");
	return globalThis;
}

/** An ads service that answers every show with the same outcome. */
export function adsServiceWith(outcome: string): AdsService {
	const show = (_placement: string, done: (outcome: string) => void) => {
		done(outcome);
		return outcome;
	};
	return { showRewarded: show, showInterstitial: show };
}

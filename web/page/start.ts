/*
 * Carries the start through a chain: the host's initialisation, the settings script, the boot
 * script, each begun only when the one before is done. Each finished step reports a sign of life
 * to the watch in standstill.ts, and a failed one goes to giveUpStart. The functions also go on
 * the global object, where separately loaded scripts find them.
 */
import "./olderBrowsers";
import type { PageFunctions } from "./functions";
import { tweenTo } from "./progress";
import { giveUpStart } from "./secondStart";
import { startEnds, startMoves } from "./standstill";

/**
 * Read at once, since currentScript is null again by the time a callback runs.
 */
const addresses = document.currentScript?.dataset ?? {};

function loadSingleScript(address: string, loaded: () => void): void {
	const script = document.createElement("script");
	script.type = "module";
	script.src = address;
	script.addEventListener("load", () => {
		script.remove();
		startMoves();
		loaded();
	});
	script.addEventListener("error", () => giveUpStart(`Failed to load ${address}`));
	document.body.append(script);
}

async function afterFbJsLoaded(): Promise<void> {
	tweenTo(5);
	try {
		if (!globalThis.VxSdk) throw new Error("The host offers no VxSdk");
		await globalThis.VxSdk.initializeAsync();
		startMoves();
	} catch (error) {
		giveUpStart(`The host did not initialise: ${error instanceof Error ? error.message : error}`);
		return;
	}
	tweenTo(10);
	loadSingleScript(addresses.settings ?? "", afterSettingJsLoaded);
}

function afterSettingJsLoaded(): void {
	tweenTo(20);
	loadSingleScript(addresses.boot ?? "", () => {});
}

addEventListener("contextmenu", (event) => event.preventDefault());
const functions: PageFunctions = {
	tweenTo,
	loadSingleScript,
	showStartFailure: giveUpStart,
	startMoves,
	startEnds,
};
Object.assign(globalThis, functions, { afterFbJsLoaded, afterSettingJsLoaded });
parent.postMessage("game-page-runs", "*"); // from here on it watches over itself

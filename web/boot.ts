import { takeSettings } from "./settings";

/** Loads the engine and hands it the settings; a start that fails anywhere on the way ends in the page's message. */
async function boot(): Promise<void> {
	globalThis.tweenTo?.(30);
	const { launch } = await import("./launch");
	globalThis.tweenTo?.(40);
	await launch(takeSettings());
}

boot().catch((error) => {
	console.error(error);
	globalThis.showStartFailure?.(error instanceof Error ? error.message : String(error));
});

import { services } from "../engine";

/** Logs what failed and shows the page's message with its button to try again. Without a page there is only the log. */
export function reportStartFailure(error: unknown): void {
	services.log.error("The start failed:", error);
	globalThis.showStartFailure?.(error instanceof Error ? error.message : String(error));
}

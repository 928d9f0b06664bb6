import { services } from "../engine";

/** Shows the page's message with its button to try again, and logs what failed. Without a page there is only the log. */
export function reportStartFailure(error: unknown): void {
	globalThis.showStartFailure?.(error instanceof Error ? error.message : String(error));
	services.log.error("The start failed:", error);
}

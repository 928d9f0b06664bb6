import { services } from "../engine";

/** Shows the page's message with its button to try again, and logs what failed. Without a page there is only the log. */
export function reportStartFailure(error: unknown): void {
	const reason = error instanceof Error ? error.message : String(error);
	// What the log says of files in Chinese stands in small print under a message in two languages.
	globalThis.showStartFailure?.(reason.replace(/加载[^:]*: ?(\S+) 失败/g, '"$1" could not be loaded'));
	services.log.error("The start failed:", error);
}

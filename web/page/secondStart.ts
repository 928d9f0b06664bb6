import { showStartFailure } from "./failure";

/** Ends the window's name while a failed start begins anew. */
const MARK = " (second start)";

/** Whether this page stands in for one whose start has failed. */
export const isSecondStart = window.name.endsWith(MARK);
if (isSecondStart) window.name = window.name.slice(0, -MARK.length);

let hasScriptFailed = false;
addEventListener(
	"error",
	({ target }) => {
		hasScriptFailed ||= target instanceof HTMLScriptElement || target instanceof HTMLLinkElement;
	},
	true,
);

function isScriptSilent(): boolean {
	const scripts = document.querySelectorAll<HTMLScriptElement | HTMLLinkElement>(
		"script[src], link[rel=modulepreload]",
	);
	const addresses = [...scripts].map((script) => ("src" in script ? script.src : script.href));
	return addresses.some((address) => performance.getEntriesByName(address).length === 0);
}

let isLeaving = false;

/**
 * Loads the page again, once, when a script is missing. Browsers remember what became of a script, so it can't be asked for
 * again by itself, as all other files are. A page that doesn't come is the outer page's business.
 */
export function startAnew(): void {
	if (isSecondStart || isLeaving || !(hasScriptFailed || isScriptSilent())) return;
	isLeaving = true;
	window.name += MARK;
	window.stop(); // requests that hang may leave no room for that of the page
	location.reload();
}

/** Ends the start with the page's message, unless a second one may succeed. */
export function giveUpStart(reason: string): void {
	hasScriptFailed ||= /\bmodule\b/.test(reason); // all that browsers tell of one that another script asked for
	startAnew();
	if (!isLeaving) showStartFailure(reason);
}

/** How the outer page names the page of the game: the version changes with everything that the game is made of. */
const GAME_PAGE = /game\.html\?v=(\w+)/;
/** Names the build that this tab was last loaded again for. */
const SOUGHT = "sought-build";
const ANSWER_TIME = 4000;

/** The page that the player sees as a whole: the outer one around the game's, or that itself. */
function wholePage(): Window {
	return window.frameElement ? window.parent : window;
}

/** Whether the browser has shown the page without asking the site, which may have gone on since. */
export function isFromCache(): boolean {
	const [visit] = wholePage().performance.getEntriesByType("navigation") as PerformanceNavigationTiming[];
	return !visit?.transferSize;
}

/**
 * Names the build that the site has in place of the one that runs here; null when that is the same, or out of reach. A site
 * that still handed out the old one when the page was loaded for it is not asked to again.
 */
export async function newBuild(): Promise<string | null> {
	const running = document.documentElement.dataset.build;
	try {
		const sought = sessionStorage.getItem(SOUGHT);
		const signal = AbortSignal.timeout(ANSWER_TIME);
		const answer = await fetch(wholePage().location.href, { cache: "no-cache", signal });
		const build = answer.ok && GAME_PAGE.exec(await answer.text())?.[1];
		return build && build !== running && build !== sought ? build : null;
	} catch {
		return null; // no line; or no storage, and then loading again would begin anew
	}
}

/** Loads everything again, outer page and game; for a new build, if one is named. */
export function reload(build?: string): void {
	try {
		if (build) sessionStorage.setItem(SOUGHT, build);
	} catch {} // a full device may ask the site once more
	wholePage().location.reload();
}

import { fork } from "node:child_process";

/** What there is when the game's page loads. */
export interface PageStart {
	readonly seed: number;
	/** The device's clock, in milliseconds since 1970. */
	readonly now: number;
	/** What the device has stored, name by name. */
	readonly stored: readonly (readonly [string, string])[];
	/** Seconds of play until the end of all. */
	readonly left: number;
	/** Whether the player gets plenty of everything now, and maybe every system open. */
	readonly isGift: boolean;
	/** Faults that match are known: the player goes on. */
	readonly known?: string;
}

/** What is left when the page dies, the time is over or something went wrong. */
export interface PageEnd extends Pick<PageStart, "now" | "stored" | "left"> {
	/** What the player did, with the time. */
	readonly steps: readonly string[];
	readonly faults: readonly string[];
}

export interface Life extends Pick<PageStart, "seed" | "known"> {
	readonly minutes: number;
}

const FIRST_START = new Date(2026, 2, 2, 8, 30).getTime();
const PAGES = 1000;

/**
 * Plays one life, page after page: each in a process of its own, since a page remembers nothing but what it has stored.
 * Odd seeds begin as new players, even ones have everything.
 */
export async function live(script: string, { seed, minutes, known }: Life): Promise<Pick<PageEnd, "steps" | "faults">> {
	const steps: string[] = [];
	let page: PageEnd = { now: FIRST_START, stored: [], left: minutes * 60, steps, faults: [] };
	for (let number = 0; page.left > 0 && !page.faults.length; number++) {
		const { now, stored, left } = page;
		const isGift = number === 0 && seed % 2 === 0;
		page = await openPage(script, { seed: seed * PAGES + number, now, stored, left, isGift, known });
		steps.push(...page.steps);
	}
	return { steps, faults: page.faults };
}

function openPage(script: string, start: PageStart): Promise<PageEnd> {
	return new Promise((resolve, reject) => {
		const page = fork(script, { stdio: ["ignore", "ignore", "inherit", "ipc"] });
		page.once("message", (end) => resolve(end as PageEnd));
		page.once("exit", (code) => reject(new Error(`The page has broken down (${code})`)));
		page.send(start);
	});
}

/** What the game takes from the machine it runs on. Every member may be replaced: tests hand in their own clock and chance. */
export interface Services {
	/** Milliseconds since 1970. */
	now(): number;
	/** 0 ≤ n < 1. */
	random(): number;
	/** Calls `fn` once after `seconds`, whether or not frames run meanwhile. Returns what cancels it. */
	after(seconds: number, fn: () => void): () => void;
	log: Log;
	/** Errors thrown by game code end the frame instead of being logged; for tests. */
	fatalErrors: boolean;
}

export interface Log {
	debug(...values: unknown[]): void;
	log(...values: unknown[]): void;
	warn(...values: unknown[]): void;
	error(...values: unknown[]): void;
}

export const services: Services = {
	now: () => Date.now(),
	random: () => Math.random(),
	after(seconds, fn) {
		const timer = setTimeout(fn, seconds * 1000);
		return () => clearTimeout(timer);
	},
	log: console,
	fatalErrors: false,
};

/** Logs an error of game code so that the frame can go on; throws it again where errors are fatal. */
export function reportError(error: unknown, where: string): void {
	if (services.fatalErrors) throw error;
	services.log.error(`${where}:`, error);
}

/** What the game asked for and the content does not have: classes, clips, pictures. For the test of the content. */
export const missingContent = new Set<string>();

export function reportMissing(message: string): void {
	missingContent.add(message);
	services.log.error(message);
}

/** Reports the failure of a promise that nobody awaits. */
export function watchPromise(result: unknown, where: string): void {
	if (result instanceof Promise) result.catch((error) => reportError(error, where));
}

/** Settles after `seconds` of the page's own time, which runs on while the frame loop is paused. */
export function wait(seconds: number): Promise<void> {
	return new Promise((resolve) => {
		services.after(seconds, resolve);
	});
}

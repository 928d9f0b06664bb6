const CHANNEL_ITEM_KEY = "vx-channel";

/** The text by which the hosting environment says where the page runs; null where it stored none. */
export function readChannelItem(): string | null {
	try {
		return localStorage.getItem(CHANNEL_ITEM_KEY);
	} catch {
		return null; // a browser that forbids storage has no item either; the game must start there too
	}
}

/** Makes objects reachable for every script of the page. */
export function publish(globals: Record<string, unknown>): void {
	Object.assign(globalThis, globals);
}

export function writeLogLine(scope: string, name: string, values: unknown[]): void {
	console.log(`[vx ${scope}.${name}]`, ...values);
}

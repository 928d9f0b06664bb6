import { services, storage, type TextStorage } from "../../engine";
import { decipher } from "./cipher";

export type SaveTable = Record<string, unknown>;

/** Under this key the table counts how often it was written with something new: of two copies the higher count is newer. */
export const WRITES = "saveWrites";

export function writesOf(table: SaveTable | null): number {
	return Number(table?.[WRITES]) || 0;
}

/**
 * The table in a copy of the save; null when there is none. One that can't be read is set aside, under a name that is still
 * free. What was set aside before is tried in its place: it can be read when the key of the save was changed and set back.
 */
export function openCopy(text: unknown, aside: string): SaveTable | null {
	if (!text) return null;
	try {
		return tableIn(String(text));
	} catch (error) {
		services.log.error("A copy of the save cannot be read:", error);
		return setAside(String(text), aside);
	}
}

/** Answers the newest copy that was there before and can be read. */
function setAside(text: string, aside: string): SaveTable | null {
	let name = aside;
	let newest: SaveTable | null = null;
	for (let next = 2, copy = readItem(name); copy !== null && copy !== text; copy = readItem(name)) {
		const table = readable(copy);
		if (writesOf(table) >= writesOf(newest)) newest = table ?? newest;
		name = `${aside}-${next++}`;
	}
	if (!writeItem(name, text)) services.log.error(`There is no room for "${name}", and it is lost`);
	return newest;
}

function readable(text: string): SaveTable | null {
	try {
		return tableIn(text);
	} catch {
		return null;
	}
}

function tableIn(text: string): SaveTable {
	const table: unknown = JSON.parse(decipher(text));
	if (typeof table !== "object" || table === null || Array.isArray(table)) throw new Error("No table inside");
	return table as SaveTable;
}

/** A raw item of the device, or of another place. */
export function readItem(name: string, place: TextStorage = storage): string | null {
	try {
		return place.getItem(name);
	} catch {
		return null; // A browser may forbid storage altogether.
	}
}

/** Stores a raw item. Answers whether the place took it. */
export function writeItem(name: string, text: string, place: TextStorage = storage): boolean {
	try {
		place.setItem(name, text);
		return true;
	} catch {
		return false;
	}
}

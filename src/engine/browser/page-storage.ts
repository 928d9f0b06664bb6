import { MemoryStorage, type TextStorage } from "../storage";

/** The page's own storage, or memory where the page may not have any. */
export function pageStorage(kind: "localStorage" | "sessionStorage"): TextStorage {
	try {
		const storage = window[kind];
		storage.getItem("");
		return storage;
	} catch {
		return Object.assign(new MemoryStorage(), { isForgetful: true });
	}
}

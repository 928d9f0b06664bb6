import { LocalStorage } from "../../core";

/** What was saved as JSON. A text that nobody can read counts as absent: it must not keep a player out. */
export function readSaved<T extends object | null>(key: string, fallback: T): T {
	try {
		const value = JSON.parse(LocalStorage.getItem(key, "null"));
		return typeof value === "object" && Array.isArray(value) === Array.isArray(fallback)
			? (value ?? fallback)
			: fallback;
	} catch {
		return fallback;
	}
}

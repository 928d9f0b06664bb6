/** Texts that outlast the page. Writing throws when the device refuses. */
export interface TextStorage {
	getItem(key: string): string | null;
	setItem(key: string, text: string): void;
	removeItem(key: string): void;
	/** It stands in for one that the page may not have, and lasts no longer than the page. */
	readonly isForgetful?: boolean;
}

export class MemoryStorage implements TextStorage {
	constructor(private readonly items = new Map<string, string>()) {}

	getItem(key: string): string | null {
		return this.items.get(key) ?? null;
	}

	setItem(key: string, text: string): void {
		this.items.set(key, String(text));
	}

	removeItem(key: string): void {
		this.items.delete(key);
	}
}

/** Hands everything on to a storage that may be replaced at any time; until the page gives one, it is memory. */
class StorageDoor implements TextStorage {
	backend: TextStorage = new MemoryStorage();

	get isForgetful(): boolean {
		return this.backend.isForgetful ?? false;
	}

	getItem(key: string): string | null {
		return this.backend.getItem(key);
	}

	setItem(key: string, text: string): void {
		this.backend.setItem(key, text);
	}

	removeItem(key: string): void {
		this.backend.removeItem(key);
	}
}

/** The player's device storage. */
export const storage = new StorageDoor();

/** Forgotten when the tab closes. */
export const tabStorage = new StorageDoor();

/** A storage with the operations of the page's own. */
export type KeyValueStorage = Pick<Storage, "getItem" | "setItem" | "removeItem" | "clear" | "key" | "length">;

/** The same from a platform that answers later. */
export interface AsyncKeyValueStorage {
	readonly length: number;
	key(index: number): string | null;
	getItem(key: string): Promise<string | null>;
	setItem(key: string, value: string): Promise<unknown>;
	removeItem(key: string): Promise<unknown>;
	clear(): Promise<unknown>;
	keys(): Promise<string[]>;
}

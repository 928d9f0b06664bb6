import { SdkUtil } from "../SdkUtil";
import type { AsyncKeyValueStorage, KeyValueStorage } from "./storages";

const TAG = "VxPlayerDataStore";
const DATA_ITEM_KEY = "vx-host-data";

export type PlayerData = Record<string, unknown>;

/** One record of data in one item of a storage. */
export class PlayerDataStore {
	/** Whether the storage answers later. One that answers at once has the record written before a call returns. */
	readonly asynchronous = SdkUtil.getProviderCode() === "CZ";
	private lastWrite: Promise<unknown> = Promise.resolve();

	constructor(private readonly storage: KeyValueStorage | AsyncKeyValueStorage) {}

	/** Those of the listed members that the record has. */
	async readDataAsync(keys: readonly string[]): Promise<PlayerData> {
		const text = this.storage.getItem(DATA_ITEM_KEY);
		const record = parseRecord(this.asynchronous ? await text : text);
		const found = keys.filter((key) => Object.hasOwn(record, key)).map((key) => [key, record[key]]);
		const result = Object.fromEntries(found);
		SdkUtil.logStorage(TAG, "readDataAsync", keys, result);
		return result;
	}

	/** Puts these members over those of the record. */
	async writeDataAsync(data: PlayerData): Promise<void> {
		if (!this.asynchronous) return this.merge(data);
		// Each write begins with what is stored, so the one before must have ended.
		const write = this.lastWrite.then(() => this.merge(data));
		this.lastWrite = write.catch(() => {});
		return write;
	}

	/** Logs the counters among the members: those that have gone up by one. */
	logChanges(old: PlayerData, next: PlayerData): void {
		for (const name of Object.keys({ ...old, ...next })) {
			const before = old[name];
			const after = next[name];
			if (typeof before !== "number" || typeof after !== "number" || after - before !== 1) continue;
			SdkUtil.logStorage(TAG, "logChanges", name, `old: ${before}`);
			SdkUtil.logStorage(TAG, "logChanges", name, "new", ": ", after);
		}
	}

	private async merge(data: PlayerData): Promise<void> {
		const text = this.storage.getItem(DATA_ITEM_KEY);
		const old = parseRecord(this.asynchronous ? await text : text);
		const next = { ...old, ...data };
		const written = this.storage.setItem(DATA_ITEM_KEY, JSON.stringify(next));
		if (this.asynchronous) await written;
		this.logChanges(old, next);
	}
}

function parseRecord(text: string | null | Promise<string | null>): PlayerData {
	return JSON.parse((text as string | null) || "{}");
}

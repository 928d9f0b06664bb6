/*
 * Passes calls for the player's data to a PlayerDataStore, and those for the count and keys of
 * items to the storage that a subclass supplies. The data store is null until the subclass's init
 * has set it, while the storage is fetched anew on each call.
 */
import { SdkUtil } from "../SdkUtil";
import type { PlayerData, PlayerDataStore } from "./PlayerDataStore";
import type { AsyncKeyValueStorage, KeyValueStorage } from "./storages";

/** What all adapters have in common: a storage of the platform, and the player's data in it. */
export abstract class HostStorage<T extends KeyValueStorage | AsyncKeyValueStorage> {
	protected dataStore: PlayerDataStore | null = null;

	/** The name is the tag of the log's lines. */
	constructor(readonly name: string) {}

	abstract init(): Promise<void>;
	abstract getStorage(): T;

	isReady(): boolean {
		return true;
	}

	getDataStore(): object | null {
		return this.dataStore;
	}

	get itemCount(): number {
		this.log("itemCount");
		return this.getStorage().length;
	}

	keyAt(index: number): string | null {
		this.log("keyAt", index);
		return this.getStorage().key(index);
	}

	async readDataAsync(keys: readonly string[]): Promise<PlayerData> {
		this.log("readDataAsync", keys);
		return this.openDataStore().readDataAsync(keys);
	}

	async writeDataAsync(data: PlayerData): Promise<void> {
		this.log("writeDataAsync", data);
		await this.openDataStore().writeDataAsync(data);
	}

	protected log(operation: string, ...values: unknown[]): void {
		SdkUtil.logStorage(this.name, operation, ...values);
	}

	/**
	 * Both callers are async, so this error reaches their callers as a rejected promise, not as an
	 * exception thrown at once.
	 */
	private openDataStore(): PlayerDataStore {
		if (!this.dataStore) throw new Error(`${this.name} has not started`);
		return this.dataStore;
	}
}

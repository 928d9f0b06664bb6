/*
 * Picks one storage adapter by the provider code and forwards the page's calls to it. The first
 * use of the instance creates the manager and starts the adapter, whose own start may still be
 * waiting for the engine or the platform when the first calls arrive. Results of the item methods
 * are plain values or promises, depending on the adapter, so callers should await them.
 */
import { SdkUtil } from "../SdkUtil";
import { type AsyncStorageAdapter, CzStorageAdapter } from "./AsyncStorageAdapter";
import type { PlayerData } from "./PlayerDataStore";
import {
	CgStorageAdapter,
	GpStorageAdapter,
	MgStorageAdapter,
	type StorageAdapter,
	WebStorageAdapter,
} from "./StorageAdapter";
import type { AsyncKeyValueStorage, KeyValueStorage } from "./storages";

/** The storage of the platform that the page runs on, for scripts of the page. */
export class StorageManager {
	private static manager: StorageManager | null = null;

	readonly adapters = new Map<string, StorageAdapter | AsyncStorageAdapter>();
	current!: StorageAdapter | AsyncStorageAdapter;
	readonly name = "VxStorage";

	static get instance(): StorageManager {
		if (!StorageManager.manager) {
			StorageManager.manager = new StorageManager();
			// init has no await of its own, so current is set before the getter returns. An await
			// ahead of that assignment would let callers meet an undefined adapter.
			void StorageManager.manager.init();
		}
		return StorageManager.manager;
	}

	async init(): Promise<void> {
		this.adapters
			.set("CG", new CgStorageAdapter("VxStorageCG"))
			.set("CZ", new CzStorageAdapter("VxStorageCZ"))
			.set("GP", new GpStorageAdapter("VxStorageGP"))
			.set("MG", new MgStorageAdapter("VxStorageMG"));
		// "GP" finds its adapter in the map; a code that isn't listed gets the web adapter, which
		// is not entered there.
		this.current = this.adapters.get(SdkUtil.getProviderCode()) ?? new WebStorageAdapter("VxStorageWeb");
		SdkUtil.letRun(this.name, "init", this.current.init());
	}

	getStorage(): KeyValueStorage | AsyncKeyValueStorage {
		return this.current.getStorage();
	}

	getDataStore(): object | null {
		return this.current.getDataStore();
	}

	readDataAsync(keys: readonly string[]): Promise<PlayerData> {
		return this.current.readDataAsync(keys);
	}

	/** Begins to write and does not wait for a storage that takes its time. */
	async writeDataAsync(data: PlayerData): Promise<void> {
		// The adapter is called before this method returns, so a storage that answers at once
		// already has the record. The caller's promise doesn't tell whether the write succeeded.
		SdkUtil.letRun(this.name, "writeDataAsync", this.current.writeDataAsync(data));
	}

	get itemCount(): number {
		return this.current.itemCount;
	}

	keyAt(index: number): string | null {
		return this.current.keyAt(index);
	}

	readItem(key: string): string | null | Promise<string | null> {
		return this.current.readItem(key);
	}

	writeItem(key: string, value: string): void | Promise<void> {
		return this.current.writeItem(key, value);
	}

	removeItem(key: string): void | Promise<void> {
		return this.current.removeItem(key);
	}

	clearItems(): void | Promise<void> {
		return this.current.clearItems();
	}
}

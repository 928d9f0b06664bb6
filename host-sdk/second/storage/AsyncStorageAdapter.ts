/*
 * Gives access to a platform storage that answers with promises, and keeps the player's data in
 * it. Calls for that data wait until the platform is there, then go through the store that init
 * creates. Calls for single items go straight to the storage without waiting, so before that point
 * their promises reject.
 */
import { page } from "../page";
import { SdkUtil } from "../SdkUtil";
import { HostStorage } from "./HostStorage";
import { type PlayerData, PlayerDataStore } from "./PlayerDataStore";
import type { AsyncKeyValueStorage } from "./storages";

/** A storage that answers later. The engine can't wait for it and keeps its own. */
export abstract class AsyncStorageAdapter extends HostStorage<AsyncKeyValueStorage> {
	async init(): Promise<void> {
		this.log("init", 1);
		await this.whenReady();
		this.log("init", 2);
		this.dataStore = new PlayerDataStore(this.getStorage());
		this.log("init", 3);
	}

	/**
	 * An early call waits here instead of failing for want of a data store. It waits for the
	 * platform, not for init itself, so init must have been called first.
	 */
	override async readDataAsync(keys: readonly string[]): Promise<PlayerData> {
		await this.whenReady();
		return super.readDataAsync(keys);
	}

	override async writeDataAsync(data: PlayerData): Promise<void> {
		await this.whenReady();
		await super.writeDataAsync(data);
	}

	async readItem(key: string): Promise<string | null> {
		this.log("readItem", key);
		return this.getStorage().getItem(key);
	}

	async writeItem(key: string, value: string): Promise<void> {
		this.log("writeItem", key, value);
		await this.getStorage().setItem(key, value);
	}

	async removeItem(key: string): Promise<void> {
		this.log("removeItem", key);
		await this.getStorage().removeItem(key);
	}

	async clearItems(): Promise<void> {
		this.log("clearItems");
		await this.getStorage().clear();
	}

	async listKeys(): Promise<string[]> {
		this.log("listKeys");
		return this.getStorage().keys();
	}

	private whenReady(): Promise<true> {
		return SdkUtil.waitUntil(() => this.isReady());
	}
}

export class CzStorageAdapter extends AsyncStorageAdapter {
	override isReady(): boolean {
		return !SdkUtil.isMissing(page.CzPlatform);
	}

	getStorage(): AsyncKeyValueStorage {
		return page.CzPlatform!.storage;
	}
}

import type { EngineStorage } from "../../common/engine";
import { page } from "../page";
import { SdkUtil } from "../SdkUtil";
import { HostStorage } from "./HostStorage";
import { PlayerDataStore } from "./PlayerDataStore";
import type { KeyValueStorage } from "./storages";

/** A storage that answers at once, and so can take the place of the engine's: the game's save lands in it. */
export class StorageAdapter extends HostStorage<KeyValueStorage> {
	async init(): Promise<void> {
		this.log("init", 1);
		await SdkUtil.waitUntil(() => page.VxEngine);
		await SdkUtil.waitUntil(() => this.isReady());
		this.log("init", 2);
		const storage = this.getStorage();
		storage.getItem(""); // fails where there is no storage, or none that may be read: then the engine keeps its own
		this.dataStore = new PlayerDataStore(storage);
		this.giveToEngine({
			getItem: (key) => this.readItem(key),
			setItem: (key, value) => this.writeItem(key, value),
			removeItem: (key) => this.removeItem(key),
		});
		this.log("init", 3);
	}

	getStorage(): KeyValueStorage {
		return localStorage;
	}

	readItem(key: string): string | null {
		this.log("readItem", key);
		return this.getStorage().getItem(key);
	}

	writeItem(key: string, value: string): void {
		this.log("writeItem", key, value);
		this.getStorage().setItem(key, value);
	}

	removeItem(key: string): void {
		this.log("removeItem", key);
		this.getStorage().removeItem(key);
	}

	clearItems(): void {
		this.log("clearItems");
		this.getStorage().clear();
	}

	/**
	 * From now on engine and game keep everything in this storage. Once a scene runs it is too late: the game has read
	 * its save, and would write it over the one that it finds here.
	 */
	protected giveToEngine(storage: EngineStorage): void {
		const engine = page.VxEngine!;
		if (engine.director.scene) this.log("giveToEngine", "too late");
		else engine.localStorage = storage;
	}
}

export class CgStorageAdapter extends StorageAdapter {
	override getStorage(): KeyValueStorage {
		return page.CgPlatform!.game!.storage!;
	}
}

export class GpStorageAdapter extends StorageAdapter {
	/** The engine gets the platform's own storage. */
	override async init(): Promise<void> {
		await super.init();
		this.giveToEngine(this.getStorage());
	}

	override getStorage(): KeyValueStorage {
		return page.GpPlatform!.storage;
	}
}

export class MgStorageAdapter extends StorageAdapter {
	/** The platform keeps data of the player itself. */
	override getDataStore(): object | null {
		return page.minigame?.playerData ?? null;
	}
}

/** For all platforms without a storage of their own. */
export class WebStorageAdapter extends StorageAdapter {}

import { appEvents, Component, component, page, services, storage, tabStorage } from "../../engine";
import { type CloudCopy, CloudWriter } from "./CloudWriter";
import { encipher } from "./cipher";
import { openCopy, readItem, type SaveTable, WRITES, writeItem, writesOf } from "./copies";

/** What the player has to know about the save, by the ids of the words for it. */
export type SaveTrouble = "Save_refused" | "Save_unreadable" | "Save_lost";

/** Seconds until a write that the storage refused is tried again. */
const RETRY_PAUSE = 5;

/** Ends the name under which a record is kept that can't be read. */
const ASIDE = ".unreadable";

/**
 * All progress of the player: one table of keys and values, of which every feature owns a few keys. Values are copied
 * in and out. The table is written as a whole, at most once per frame, after everything else has had its turn.
 *
 * Only the page that loaded the save last writes it. An older tab that is still open keeps what it has to itself, and
 * loads again as soon as somebody looks at it.
 */
@component("LocalStorage", { executionOrder: 1000 })
export class LocalStorage extends Component {
	private static _instance: LocalStorage | null = null;

	/** The keys that were asked for since somebody cleared the list. */
	static readonly asked = new Set<string>();

	/** Set before `initialize`: where a second copy lives, if the host offers one. */
	cloud: CloudCopy | null = null;
	/** Set before `initialize`: called once for each trouble. */
	onTrouble: ((trouble: SaveTrouble) => void) | null = null;
	/** Set before `initialize`: the player looks at this page, but another one has gone on with the save. */
	onOvertaken: (() => void) | null = null;

	private _localStorageTable: SaveTable | null = null;
	private _beFlush = false;
	private _storageKey = "";
	private readonly _version = "1.0.0";
	private _isInit = false;

	private isHidden = false;
	/** The device has refused the last write. */
	private isRefused = false;
	private readonly told = new Set<SaveTrouble>();
	private secondsToRetry = 0;
	private cloudWriter: CloudWriter | null = null;
	private cloudText = "";
	private owner: string | null = null;
	private stopWatching: (() => void)[] = [];

	/** A copy of the value under a key; the default when there is none. */
	static getItem<T>(key: string, defaultValue: T): T;
	static getItem<T = any>(key: string): T | null;
	static getItem(key: string, defaultValue: unknown = null): unknown {
		return copyOf(LocalStorage.peek(key) ?? defaultValue);
	}

	/** The stored value itself, which nobody may change. Another one takes its place with each change. */
	static peek(key: string): unknown {
		LocalStorage.asked.add(key);
		return LocalStorage.table[key];
	}

	static setItem(key: string, value: unknown): void {
		const copy = copyOf(value);
		if (LocalStorage.table[key] === copy) return;
		LocalStorage.table[key] = copy;
		LocalStorage.loaded.markChanged();
	}

	static removeItem(key: string): void {
		delete LocalStorage.table[key];
		LocalStorage.loaded.markChanged();
	}

	/** Keeps a record that can't be read under another name, so that what it belongs to begins anew. */
	static setAside(key: string, record: unknown, error: unknown = ""): void {
		const save = LocalStorage.loaded;
		services.log.error(`The record "${key}" of the save can't be read, and is kept as "${key}${ASIDE}":`, error);
		LocalStorage.setItem(key + ASIDE, record);
		if (LocalStorage.table[key] === record) LocalStorage.removeItem(key);
		save.tell("Save_unreadable");
	}

	/** Everything that is stored, as it is now. */
	static snapshot(): Readonly<SaveTable> {
		return { ...LocalStorage.table };
	}

	/** Goes back to what was stored, without some of it. */
	static restore(snapshot: Readonly<SaveTable>, without: ReadonlySet<string> = new Set()): void {
		const kept = Object.entries(snapshot).filter(([key]) => !without.has(key));
		LocalStorage.loaded._localStorageTable = Object.assign(emptyTable(), Object.fromEntries(kept));
		LocalStorage.loaded.markChanged();
	}

	/** Writes a changed table at once, or marks it for the end of the frame. Answers whether everything is stored. */
	static flush(now = false): boolean {
		const save = LocalStorage.loaded;
		if (now) save._flush();
		else save.markChanged();
		return !save.isUnstored;
	}

	/** Forgets everything on this device. The cloud copy stays. */
	static clearStorage(): void {
		const save = LocalStorage.loaded;
		save._localStorageTable = emptyTable();
		save.writeLocal(save.sealedTable());
	}

	private static get loaded(): LocalStorage {
		if (!LocalStorage._instance?._isInit) throw new Error("The save is used before it is loaded");
		return LocalStorage._instance;
	}

	private static get table(): SaveTable {
		return LocalStorage.loaded._localStorageTable!;
	}

	/** Loads and merges the copies. A copy that cannot be read is set aside, the game goes on without it. */
	async initialize(gameName: string): Promise<void> {
		if (this._isInit) return;
		LocalStorage._instance = this;
		this._storageKey = gameName + this._version;

		this.takeOver();
		const cloudText = await this.readCloud();
		const localText = readItem(this.itemName);
		const local = openCopy(localText, `${this.itemName}.unreadable`);
		const refused = openCopy(readItem(this.refusedItem, tabStorage), `${this.itemName}.unreadable`);
		const cloud = openCopy(cloudText, `${this.itemName}.unreadable-cloud`);
		if (!local && !refused && !cloud && (localText || cloudText)) this.tell("Save_lost");
		this._localStorageTable = newest(newest(local, refused), cloud);

		this._isInit = true;
		this._beFlush = true;
		this._flush();
		appEvents.on("hide", this.onHide, this);
		appEvents.on("show", this.onShow, this);
		this.stopWatching = ["focus", "pointerdown"].map((sign) => page.listen(sign, () => this.onLook()));
	}

	/** Forgets everything, on this device and in the cloud. */
	clearCloudData(): void {
		LocalStorage.clearStorage();
		this.writeCloud(this.sealedTable());
	}

	override lateUpdate(dt: number): void {
		this.secondsToRetry -= dt;
		if (this._beFlush || this.secondsToRetry <= 0) this._flush();
	}

	override onDestroy(): void {
		this._flush();
		for (const stop of this.stopWatching) stop();
		if (LocalStorage._instance === this) LocalStorage._instance = null;
	}

	private get itemName(): string {
		return `LocalStorage${this._storageKey}`;
	}

	/** A raw item that names the page which goes on with the save. */
	private get ownerItem(): string {
		return `${this.itemName}.owner`;
	}

	/** It has a name of its own: on some platforms the game's storage is the tab's. */
	private get refusedItem(): string {
		return `${this.itemName}.refused`;
	}

	private takeOver(): void {
		writeItem(this.ownerItem, String(services.now()));
		this.owner = readItem(this.ownerItem); // where the device refuses, the page before it stays the owner
	}

	private get isOvertaken(): boolean {
		const owner = readItem(this.ownerItem);
		return owner !== null && owner !== this.owner;
	}

	private get isUnstored(): boolean {
		return this._beFlush || this.isRefused;
	}

	private onLook(): void {
		if (this.isOvertaken) this.onOvertaken?.();
	}

	private markChanged(): void {
		const table = this._localStorageTable!;
		if (!this._beFlush) table[WRITES] = writesOf(table) + 1;
		this._beFlush = true;
		if (this.isHidden) this.flushSoon();
	}

	/** No frame runs while the page is hidden, and it may never come back. */
	private onHide(): void {
		this.isHidden = true;
		this.flushSoon();
	}

	private onShow(): void {
		this.isHidden = false;
		this.onLook();
	}

	/** Writes when the running code has ended: after all other listeners, but still before the browser goes on. */
	private flushSoon(): void {
		queueMicrotask(() => this._flush());
	}

	private _flush(): void {
		if (!this._isInit || !this.isUnstored || this.isOvertaken) return;
		const text = this.sealedTable();
		this._beFlush = false;
		this.writeCloud(text);
		this.isRefused = !this.writeLocal(text);
		this.secondsToRetry = RETRY_PAUSE;
	}

	private sealedTable(): string {
		return encipher(JSON.stringify(this._localStorageTable));
	}

	/** What the device refuses stays in the tab, where the game may begin anew. */
	private writeLocal(text: string): boolean {
		const isStored = writeItem(this.itemName, text) && !storage.isForgetful;
		writeItem(this.refusedItem, isStored ? "" : text, tabStorage);
		const isInCloud = this.cloudWriter && !this.cloudWriter.isRefused;
		if (!isStored && !isInCloud) this.tell("Save_refused");
		return isStored;
	}

	private tell(trouble: SaveTrouble): void {
		if (this.told.has(trouble)) return;
		this.told.add(trouble);
		services.log.warn("The player has to know:", trouble);
		this.onTrouble?.(trouble);
	}

	private writeCloud(text: string): void {
		if (!this.cloudWriter || text === this.cloudText) return;
		this.cloudText = text;
		this.cloudWriter.send({ [this.itemName]: text });
	}

	/** What the host fails to hand out may be newer than all that is here, and is left alone there. */
	private async readCloud(): Promise<unknown> {
		if (!this.cloud) return null;
		try {
			const reply = await this.cloud.read([this.itemName]);
			this.cloudWriter = CloudWriter.of(this.cloud);
			return reply?.[this.itemName];
		} catch (error) {
			services.log.warn("The cloud copy of the save is out of reach:", error);
			return null;
		}
	}
}

/** Without a prototype, so that no key finds anything that was not stored. */
function emptyTable(): SaveTable {
	return Object.create(null);
}

/** Of two copies the one that was written more often. Those of the same age are merged, and the cloud's values win whole. */
function newest(local: SaveTable | null, cloud: SaveTable | null): SaveTable {
	const lead = writesOf(local) - writesOf(cloud);
	return Object.assign(emptyTable(), lead >= 0 && local, lead <= 0 && cloud);
}

function copyOf(value: unknown): unknown {
	if (typeof value !== "object" || value === null) return value;
	if (Array.isArray(value)) return value.map(copyOf);
	const copy: Record<string, unknown> = {};
	for (const [key, member] of Object.entries(value)) copy[key] = copyOf(member);
	return copy;
}

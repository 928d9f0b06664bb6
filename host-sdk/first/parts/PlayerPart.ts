/*
 * Answers fixed facts about the player and keeps the game's data as one JSON object under a single
 * `localStorage` key. Reads and writes both begin with `readPlayerRecord`, and a write merges into
 * what it read before storing the whole record again. The relay methods bypass this record and go
 * to the host page's store.
 */
import { page, pageFolder } from "../page";
import { SdkKit } from "../SdkKit";
import { SdkPart } from "../SdkPart";

const PLAYER_ID = "vx-player";
const PLAYER_RECORD_KEY = "vx-player-data";

type PlayerRecord = Record<string, unknown>;

/** Who plays, and the data that the game keeps with the host: one record in the page's storage. */
export class PlayerPart extends SdkPart {
	readonly tag = "VxPlayer";

	getID(): string {
		return this.answer("getID", PLAYER_ID);
	}
	getName(): string {
		return this.answer("getName", "Player");
	}
	getPhoto(): string {
		return this.answer("getPhoto", `${this.getBaseUrl()}vx_sdk/avatars/profile_pic.jpg`);
	}
	getBaseUrl(): string {
		return pageFolder();
	}
	getASIDAsync(): Promise<string> {
		return this.resolve("getASIDAsync", "vx-app-player");
	}
	getIdentityAsync(): Promise<PlayerIdentity> {
		return this.resolve("getIdentityAsync", new PlayerIdentity());
	}
	canSubscribeBotAsync(): Promise<never> {
		return this.reject("canSubscribeBotAsync", false);
	}
	subscribeBotAsync(): Promise<boolean> {
		return this.resolve("subscribeBotAsync", true);
	}
	getConnectedPlayersAsync(): Promise<never[]> {
		return this.resolve("getConnectedPlayersAsync", []);
	}

	/** The stored values of the fields asked for; a field that was never stored stands there without a value. */
	async getDataAsync(keys: readonly string[]): Promise<PlayerRecord> {
		const stored = readPlayerRecord();
		// Own fields alone count, so asking for `constructor` gives undefined rather than an
		// inherited function.
		const wanted = keys.map((key) => [key, Object.hasOwn(stored, key) ? stored[key] : undefined]);
		return this.answer("getDataAsync", Object.fromEntries(wanted));
	}

	/** Stores fields beside those already there. */
	async setDataAsync(values: PlayerRecord): Promise<void> {
		SdkKit.log(this.tag, "setDataAsync", 1111);
		// Merges top-level fields only: with `{ save: 1, other: { a: 1 } }` stored, setting
		// `other: { b: 2 }` gives `{ save: 1, other: { b: 2 } }`. A field set to undefined is
		// dropped by `JSON.stringify` and so disappears from the store.
		const merged = { ...readPlayerRecord(), ...values };
		localStorage.setItem(PLAYER_RECORD_KEY, JSON.stringify(merged));
		SdkKit.log(this.tag, "setDataAsync", 2222, merged);
	}

	probeDataAsync(): Promise<never> {
		return this.reject("probeDataAsync", false);
	}
	touchAsync(): Promise<void> {
		return this.resolve("touchAsync", undefined);
	}

	async getRelayAsync(value: unknown): Promise<unknown> {
		// The store is looked up at each call, so the host may bring it after the SDK has loaded.
		return page.VxHostStore!.getRelayAsync(value);
	}
	async setRelayAsync(value: unknown): Promise<void> {
		page.VxHostStore!.setRelayAsync(value);
	}
}

export class PlayerIdentity {
	/**
	 * The same constant that `PlayerPart.getID` answers, so both ways of asking agree.
	 */
	readonly identityId = PLAYER_ID;
	readonly identityTag = "vx-identity";

	getIdentityId(): string {
		return this.identityId;
	}
	getIdentityTag(): string {
		return this.identityTag;
	}
}

function readPlayerRecord(): PlayerRecord {
	// A missing item reads as an empty record. Broken JSON throws here; both callers are async, so
	// it becomes a rejection, and `setDataAsync` doesn't reach its write.
	return JSON.parse(localStorage.getItem(PLAYER_RECORD_KEY) || "{}");
}

import { LocalStorage, Singleton, UNLOCK_STATE } from "../../core";

const SAVE_KEY = "user-unlock-data";

export interface UnlockRecord {
	readonly id: number;
	state: UNLOCK_STATE;
}

/** An older form held the whole record. */
type StoredState = UNLOCK_STATE | { readonly state: UNLOCK_STATE };

/** Which systems are open. Until it is loaded, none is. */
@Singleton
export class UnlockData {
	private records = new Map<number, UnlockRecord>();

	static get Instance(): UnlockData {
		return Singleton.get(UnlockData);
	}

	load(): void {
		const stored = LocalStorage.getItem<Record<string, StoredState>>(SAVE_KEY, {});
		this.records = new Map(
			Object.entries(stored).map(([key, value]) => {
				const id = Number(key);
				return [id, this.createData(id, typeof value === "object" ? value.state : value)];
			}),
		);
	}

	save(): void {
		const states = [...this.records.values()].map(({ id, state }) => [id, state]);
		LocalStorage.setItem(SAVE_KEY, Object.fromEntries(states));
	}

	createData(id: number, state = UNLOCK_STATE.Locked): UnlockRecord {
		return { id, state };
	}

	getData(id: number): UnlockRecord {
		let record = this.records.get(Number(id));
		if (!record) {
			record = this.createData(Number(id));
			this.records.set(record.id, record);
		}
		return record;
	}

	unlock(id: number): void {
		this.setState(id, UNLOCK_STATE.Unlocked);
	}

	/** The slot has been reached; its page opens it with some ceremony. */
	waitUnlock(id: number): void {
		this.setState(id, UNLOCK_STATE.WaitUnlock);
	}

	getLockedState(id: number): boolean {
		return this.getData(id).state === UNLOCK_STATE.Locked;
	}

	getUnlockState(id: number): boolean {
		return this.getData(id).state === UNLOCK_STATE.Unlocked;
	}

	getWaitUnlockState(id: number): boolean {
		return this.getData(id).state === UNLOCK_STATE.WaitUnlock;
	}

	private setState(id: number, state: UNLOCK_STATE): void {
		this.getData(id).state = state;
		this.save();
	}
}

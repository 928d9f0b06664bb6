/*
 * Keeps one lock state per system number and stores them under "user-unlock-data". The unlocking
 * methods go through setState, which puts in a fresh record, and the yes-or-no checks go through
 * stateOf, where an unknown number counts as locked.
 */
import { entryOf, form, Kept, Singleton, UNLOCK_STATE } from "../../core";

export interface UnlockRecord {
	readonly id: number;
	state: UNLOCK_STATE;
}

/** The state alone; an older form held the whole record. */
const storedState = (id: number): form.Form<UnlockRecord> => ({
	first: () => ({ id, state: UNLOCK_STATE.Locked }),
	// Takes both forms: { state: 1 } yields its inner 1, while a bare 1 has no state property and
	// is used itself. Object() keeps a stored null from throwing here.
	read: (stored) => ({ id, state: form.number().read(Object(stored).state ?? stored) }),
	write: ({ state }) => state,
});

/** Which systems are open. */
@Singleton
export class UnlockData {
	private readonly records = new Kept("user-unlock-data", form.byId(storedState));

	static get Instance(): UnlockData {
		return Singleton.get(UnlockData);
	}

	load(): void {
		this.records.load();
	}

	save(): void {
		this.records.save();
	}

	createData(id: number, state = UNLOCK_STATE.Locked): UnlockRecord {
		return { id, state };
	}

	getData(id: number): Readonly<UnlockRecord> {
		return entryOf(this.records, Number(id), () => this.createData(Number(id)));
	}

	unlock(id: number): void {
		this.setState(id, UNLOCK_STATE.Unlocked);
	}

	/** The slot has been reached; its page opens it with some ceremony. */
	waitUnlock(id: number): void {
		this.setState(id, UNLOCK_STATE.WaitUnlock);
	}

	getLockedState(id: number): boolean {
		return this.stateOf(id) === UNLOCK_STATE.Locked;
	}

	getUnlockState(id: number): boolean {
		return this.stateOf(id) === UNLOCK_STATE.Unlocked;
	}

	getWaitUnlockState(id: number): boolean {
		return this.stateOf(id) === UNLOCK_STATE.WaitUnlock;
	}

	private stateOf(id: number): UNLOCK_STATE {
		return this.records.value.get(Number(id))?.state ?? UNLOCK_STATE.Locked;
	}

	private setState(id: number, state: UNLOCK_STATE): void {
		// Map keys are compared without conversion, so Number() lets an id that comes as the text
		// "5" reach the record under 5.
		this.records.change((records) => records.set(Number(id), this.createData(Number(id), state)));
	}
}

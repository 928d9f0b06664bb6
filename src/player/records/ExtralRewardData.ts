/*
 * Keeps one status number for each milestone id in a stored map, where an id without an entry
 * reads as status 0.
 */
import { entryOf, form, Kept, Singleton } from "../../core";

export interface ExtralRewardRecord {
	readonly id: number;
	/** 1 once the reward was taken. */
	status: number;
}

/** Which milestones of the seven-day challenge were paid out. */
@Singleton
export class ExtralRewardData {
	private readonly records = new Kept(
		"user-extral-reward-data",
		form.byId((id) => form.fields<ExtralRewardRecord>({ id: form.always(id), status: form.number() })),
	);

	static get Instance(): ExtralRewardData {
		return Singleton.get(ExtralRewardData);
	}

	load(): void {
		this.records.load();
	}

	save(): void {
		this.records.save();
	}

	getData(id: number): Readonly<ExtralRewardRecord> {
		return entryOf(this.records, id, () => ({ id, status: 0 }));
	}

	/**
	 * Puts in a whole new record instead of editing one, so it needs no earlier getData for the
	 * id.
	 */
	setStatus(id: number, status: number): void {
		this.records.change((records) => records.set(id, { id, status }));
	}
}

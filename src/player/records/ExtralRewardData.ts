import { LocalStorage, Singleton } from "../../core";

const SAVE_KEY = "user-extral-reward-data";

export interface ExtralRewardRecord {
	readonly id: number;
	/** 1 once the reward was taken. */
	status: number;
}

/** Which milestones of the seven-day challenge were paid out. */
@Singleton
export class ExtralRewardData {
	private records = new Map<number, ExtralRewardRecord>();

	static get Instance(): ExtralRewardData {
		return Singleton.get(ExtralRewardData);
	}

	load(): void {
		const stored = Object.values(LocalStorage.getItem<Record<string, ExtralRewardRecord>>(SAVE_KEY, {}));
		this.records = new Map(stored.map((record) => [record.id, record]));
	}

	save(): void {
		LocalStorage.setItem(SAVE_KEY, Object.fromEntries(this.records));
	}

	getData(id: number): ExtralRewardRecord {
		let record = this.records.get(id);
		if (!record) {
			record = { id, status: 0 };
			this.records.set(id, record);
		}
		return record;
	}

	setStatus(id: number, status: number): void {
		this.getData(id).status = status;
		this.save();
	}
}

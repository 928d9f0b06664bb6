import { GameConst, LocalStorage, Singleton } from "../../core";
import { BlessLevelCfg } from "../../tables";

const SAVE_KEY = "user-bless-data";

export interface BlessRecord {
	readonly type: number;
	level: number;
	/** Towards the next level. */
	exp: number;
	/** Seconds of play for which the blessing still runs. */
	remainTime: number;
}

/** The three blessings: 1 coins, 2 attack, 3 skill. */
@Singleton
export class BlessData {
	private records = new Map<number, BlessRecord>();

	static get Instance(): BlessData {
		return Singleton.get(BlessData);
	}

	load(): void {
		const stored = Object.values(LocalStorage.getItem<Record<string, BlessRecord>>(SAVE_KEY, {}));
		this.records = new Map(stored.map((record) => [record.type, record]));
	}

	save(): void {
		LocalStorage.setItem(SAVE_KEY, Object.fromEntries(this.records));
	}

	createData(type: number, level = 1, exp = 0, remainTime = 0): BlessRecord {
		return { type, level, exp, remainTime };
	}

	/** The same record at every call, so changes show everywhere. */
	getData(type: number): BlessRecord {
		let record = this.records.get(type);
		if (!record) {
			record = this.createData(type);
			this.records.set(type, record);
		}
		return record;
	}

	/** Starts the blessing's time anew, and answers whether it has reached a new level by that. */
	addExp(type: number, exp: number): boolean {
		const record = this.records.get(type);
		if (!record) return false;
		record.remainTime = 60 * GameConst.BLESS_DURATION;
		record.exp += exp;
		const levels = BlessLevelCfg.Instance;
		const isRaised = record.level < levels.maxLevel(type) && record.exp >= levels.get(type, record.level)!.exp;
		if (isRaised) {
			record.exp = 0;
			record.level++;
		}
		this.save();
		return isRaised;
	}

	/** In milliseconds. */
	getRemainTime(type: number): number {
		return this.getData(type).remainTime * 1000;
	}
}

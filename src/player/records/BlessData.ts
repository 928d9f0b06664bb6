import { entryOf, form, GameConst, Kept, Singleton } from "../../core";
import { BlessLevelCfg } from "../../tables";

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
	private readonly records = new Kept(
		"user-bless-data",
		form.byId((type) =>
			form.fields<BlessRecord>({
				type: form.always(type),
				level: form.level(() => BlessLevelCfg.Instance.maxLevel(type)),
				exp: form.number(),
				remainTime: form.number(),
			}),
		),
	);

	static get Instance(): BlessData {
		return Singleton.get(BlessData);
	}

	load(): void {
		this.records.load();
	}

	save(): void {
		this.records.save();
	}

	createData(type: number, level = 1, exp = 0, remainTime = 0): BlessRecord {
		return { type, level, exp, remainTime };
	}

	/** The same record at every call, so changes show everywhere. */
	getData(type: number): Readonly<BlessRecord> {
		return entryOf(this.records, type, () => this.createData(type));
	}

	/** Whether it was never lit: the first time is free. */
	isFresh(type: number): boolean {
		const { exp, level } = this.getData(type);
		return exp === 0 && level === 1;
	}

	/** Starts the blessing's time anew, and answers whether it has reached a new level by that. */
	addExp(type: number, exp: number): boolean {
		return this.records.change((records) => {
			const record = records.get(type);
			if (!record) return false;
			record.remainTime = 60 * GameConst.BLESS_DURATION;
			record.exp += exp;
			const levels = BlessLevelCfg.Instance;
			const isRaised = record.level < levels.maxLevel(type) && record.exp >= levels.get(type, record.level)!.exp;
			if (isRaised) {
				record.exp = 0;
				record.level++;
			}
			return isRaised;
		});
	}

	/** A second of play has passed. */
	countDown(): void {
		const isRunning = ({ remainTime }: Readonly<BlessRecord>) => remainTime > 0;
		if (![...this.records.value.values()].some(isRunning)) return;
		this.records.change((records) => {
			for (const record of records.values()) if (isRunning(record)) record.remainTime--;
		});
	}

	/** In milliseconds. */
	getRemainTime(type: number): number {
		return this.getData(type).remainTime * 1000;
	}
}

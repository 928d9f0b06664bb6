import { CYCLE_TYPE, type form, gameDayStart, TimeUtil, Tools } from "../../core";
import { ShopCfg, type ShopInfo } from "../../tables";

export enum SHOP_STATUS {
	Close = 0,
	Open = 1,
}

/** What the shop knows of one of its goods. */
export interface ShopRecord {
	readonly id: number;
	status: SHOP_STATUS;
	/** When it last came on sale. Weekly and monthly limits count from there. */
	openDate: number;
	/** Purchases by the beginning of their cycle. */
	payCnts: Record<number, number>;
	/** Videos watched towards the price. */
	adCnt: number;
	/** All purchases ever. */
	totalCnt: number;
}

/** The beginning of the cycle that a purchase counts for now; null where all purchases count together. */
export function cycleOf({ openDate }: ShopRecord, { limitCycle }: ShopInfo): number | null {
	switch (limitCycle) {
		case CYCLE_TYPE.Daily:
			return gameDayStart();
		case CYCLE_TYPE.Weekly:
		case CYCLE_TYPE.Month:
			return openDate;
		default:
			return null;
	}
}

type StoredCounts = Readonly<Record<string, number | null>>;
type StoredRecord = readonly [openDate: string, payCnts: StoredCounts, status: SHOP_STATUS, ads: number, total: number];
/** An older form, which listed the times of all purchases. */
interface OldRecord {
	readonly openDate: string;
	readonly status: SHOP_STATUS;
	readonly adCnt?: number;
	readonly payCnts?: StoredCounts;
	readonly payTotal?: number;
	readonly payList?: readonly (string | number)[];
}

export const goodForm = (id: number): form.Form<ShopRecord> => ({
	first: () => ({ id, openDate: Tools.GetNowTime(), payCnts: {}, status: SHOP_STATUS.Open, adCnt: 0, totalCnt: 0 }),
	read(stored) {
		const record = readRecord(id, stored as StoredRecord | OldRecord, ShopCfg.Instance.get(id));
		if (Number.isNaN(record.openDate)) throw new Error(`${JSON.stringify(stored)} is no record of the shop`);
		return record;
	},
	write: (record) => storedForm(record, ShopCfg.Instance.get(id)),
});

/** The cycle of now is all that a limit asks for. */
function storedForm(record: ShopRecord, row: ShopInfo | undefined): StoredRecord {
	const { openDate, payCnts, status, adCnt, totalCnt } = record;
	const cycle = row ? cycleOf(record, row) : null;
	const counts = cycle === null ? {} : { [TimeUtil.toIso(cycle)]: payCnts[cycle] ?? 0 };
	return [TimeUtil.toIso(openDate), counts, status, adCnt, totalCnt];
}

function readRecord(id: number, stored: StoredRecord | OldRecord, row: ShopInfo | undefined): ShopRecord {
	if (!("openDate" in stored)) {
		const [openDate, payCnts = {}, status, adCnt = 0, totalCnt = 0] = stored;
		return { id, openDate: Date.parse(openDate), payCnts: readCounts(payCnts), status, adCnt, totalCnt };
	}
	const { openDate, status, adCnt = 0, payCnts = {}, payTotal = 0, payList = [] } = stored;
	const record = {
		id,
		openDate: Date.parse(openDate),
		payCnts: readCounts(payCnts),
		status,
		adCnt,
		totalCnt: payTotal,
	};
	if (!row || payList.length === 0) return record;
	const cycle = cycleOf(record, row);
	if (cycle !== null) record.payCnts = { [cycle]: payList.filter((time) => new Date(time).getTime() > cycle).length };
	return { ...record, totalCnt: payList.length };
}

function readCounts(counts: StoredCounts): Record<number, number> {
	return Object.fromEntries(Object.entries(counts).map(([cycle, count]) => [Date.parse(cycle), count ?? 0]));
}

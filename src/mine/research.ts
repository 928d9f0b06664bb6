import { storedMoment, TimeUtil } from "../core";
import { MineResearchCfg } from "../tables";

/** Saves hold these numbers. */
export enum MINE_RESEARCH_STATUS {
	/** Something before it is not finished yet. */
	Close = 0,
	Open = 1,
	/** Under way, or over and waiting to be collected. */
	Upgrading = 2,
	Complete = 3,
	MaxLevel = 4,
}

export interface MineResearchRecord {
	id: number;
	/** Finished levels. */
	level: number;
	status: MINE_RESEARCH_STATUS;
	/** When the level began that is under way. */
	start?: number;
	/** Videos that have shortened it. */
	adCnt: number;
	/** What it adds to its attribute. */
	prop?: string;
}

export type StoredResearches = Record<
	string,
	{ id: number; level: number; status: number; start?: string; adCnt?: number }
>;

/** Only the research under way keeps its start and its videos. */
export function storedResearches(records: Iterable<MineResearchRecord>): StoredResearches {
	const stored: StoredResearches = {};
	for (const { id, level, status, start, adCnt } of records) {
		if (status === MINE_RESEARCH_STATUS.Close) continue;
		const isRunning = status === MINE_RESEARCH_STATUS.Upgrading && start !== undefined;
		stored[id] = { id, level, status, ...(isRunning && { start: TimeUtil.toIso(start), adCnt }) };
	}
	return stored;
}

/** What the table has forgotten is left out; what it has given more levels goes on. */
export function readResearches(stored: StoredResearches): MineResearchRecord[] {
	const known = Object.values(stored).filter(({ id }) => MineResearchCfg.Instance.get(id));
	return known.map(({ id, level: reached, status, start, adCnt = 0 }) => {
		const { maxLevel } = MineResearchCfg.Instance.get(id)!;
		const level = Math.min(reached, maxLevel);
		const isResting = status >= MINE_RESEARCH_STATUS.Complete;
		return {
			...{ id, level, adCnt },
			status: isResting ? restingStatus(level, maxLevel) : status,
			...(start && { start: storedMoment(start)! }),
			prop: String(MineResearchCfg.Instance.getIncreaseValue(id, level)),
		};
	});
}

/** What a research is between two levels. */
export function restingStatus(level: number, maxLevel: number): MINE_RESEARCH_STATUS {
	return level >= maxLevel ? MINE_RESEARCH_STATUS.MaxLevel : MINE_RESEARCH_STATUS.Open;
}

import { form, TimeUtil } from "../core";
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

const levelForm = (id: number) => form.level(() => MineResearchCfg.Instance.get(id)!.maxLevel, 0);
const storedForm = (id: number) =>
	form.fields({ level: levelForm(id), status: form.number(), start: form.moment(), adCnt: form.number() });

/** Only the research under way keeps its start and its videos. The table may have given it more levels since, or fewer. */
export const researchForm = (id: number): form.Form<MineResearchRecord> => ({
	first: () => opened(id),
	read(stored) {
		const { level, status, start, adCnt } = storedForm(id).read(stored);
		const { maxLevel } = MineResearchCfg.Instance.get(id)!;
		const isResting = status >= MINE_RESEARCH_STATUS.Complete || level >= maxLevel;
		return {
			id,
			level,
			adCnt,
			status: isResting ? restingStatus(level, maxLevel) : status,
			...(start !== null && { start }),
			prop: String(MineResearchCfg.Instance.getIncreaseValue(id, level)),
		};
	},
	write({ level, status, start, adCnt }, before) {
		const isRunning = status === MINE_RESEARCH_STATUS.Upgrading && start !== undefined;
		const reached = levelForm(id).write(level, Object(before).level);
		return { id, level: reached, status, ...(isRunning && { start: TimeUtil.toIso(start), adCnt }) };
	},
});

export function opened(id: number): MineResearchRecord {
	return { id, level: 0, status: MINE_RESEARCH_STATUS.Open, adCnt: 0, prop: "0" };
}

/** What a research is between two levels. */
export function restingStatus(level: number, maxLevel: number): MINE_RESEARCH_STATUS {
	return level >= maxLevel ? MINE_RESEARCH_STATUS.MaxLevel : MINE_RESEARCH_STATUS.Open;
}

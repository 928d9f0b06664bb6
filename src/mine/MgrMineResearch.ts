import {
	ASSET_TYPE,
	form,
	GameConst,
	GlobalEvent,
	Kept,
	Language,
	MgrBase,
	NumberPlus,
	PROP_TYPE,
	QUEST_ACTIVE_ID,
	SECOND,
	Tools,
} from "../core";
import { component, globalEvents } from "../engine";
import { AdsManager, VideoType } from "../platform";
import { AssetUseType, PropAddation, UserData } from "../player";
import { MineResearchCfg } from "../tables";
import { Toast } from "../ui";
import { cubeCount, wholeBonus } from "./amounts";
import { MINE_RESEARCH_STATUS, type MineResearchRecord, opened, researchForm, restingStatus } from "./research";

/** Stands for no research. */
export const NONE = -1;
/** The research that is open from the start. */
export const ROOT = 1;
/** Seconds that a video saves. */
const AD_SECONDS = 1800;

/** Turns mine cubes into lasting bonuses: one research at a time, each level twice as long as the one before. */
@component("MgrMineResearch")
export class MgrMineResearch extends MgrBase {
	declare static Instance: MgrMineResearch;

	/** The research under way, −1 for none. */
	currUpgradingId = NONE;

	/** Levels finished in the whole game. */
	private readonly total = new Kept("mine-research-total-count", form.number());
	/** When the last video ended that has shortened a research. */
	private readonly lastAd = new Kept("mine-research-last-ad-time", form.moment());
	private readonly kept = new Kept(
		"mine-research-level-data",
		form.byId(researchForm, (id) => MineResearchCfg.Instance.get(id) !== undefined),
	);
	private readonly bonuses = new Map<PROP_TYPE, PropAddation>();
	/** Everybody knows that the time of the research under way has run out. */
	private isComplete = false;

	get researchTotalCnt(): number {
		return this.total.value;
	}

	get lastAdTime(): number | null {
		return this.lastAd.value;
	}

	override load(): void {
		this.kept.load();
		if (this.records.size === 0) this.kept.change((records) => records.set(ROOT, opened(ROOT)));
		// An update may have put others behind what is finished.
		for (const { id, status } of this.getAllDatas())
			if (status === MINE_RESEARCH_STATUS.MaxLevel) this.openFollowers(id);
		const running = [...this.records.values()].find(({ status }) => status === MINE_RESEARCH_STATUS.Upgrading);
		this.currUpgradingId = running?.id ?? NONE;
	}

	override initLoadData(): void {
		this.isComplete = this.isCompleteCur();
		for (const type of new Set(this.getAllDatas().map(propTypeOf))) this.sumUp(type);
		this.startTimer(() => this.fixUpdate(), 0.1);
	}

	getData(id: number): Readonly<MineResearchRecord> {
		return this.records.get(id) ?? { id, level: 0, status: MINE_RESEARCH_STATUS.Close, adCnt: 0 };
	}

	/** All that are open, under way or finished. */
	getAllDatas(): readonly Readonly<MineResearchRecord>[] {
		return [...this.records.values()];
	}

	/** Whether it is open and there are cubes for its next level. */
	lvupEnable(id: number): boolean {
		const { status, level } = this.getData(id);
		return status === MINE_RESEARCH_STATUS.Open && cubeCount() >= MineResearchCfg.Instance.getExpend(id, level);
	}

	getLvupEnableDatas(): readonly Readonly<MineResearchRecord>[] {
		return this.getAllDatas().filter(({ id }) => this.lvupEnable(id));
	}

	/** Begins the next level. Answers false when another one is under way, when it isn't open, or cubes are short. */
	lvup(id: number): boolean {
		if (this.currUpgradingId !== NONE || !this.lvupEnable(id)) return false;
		const { level } = this.getData(id);
		UserData.Instance.subItem(ASSET_TYPE.MineCube, MineResearchCfg.Instance.getExpend(id, level));
		this.change(id, { status: MINE_RESEARCH_STATUS.Upgrading, start: Tools.GetNowTime(), adCnt: 0 });
		this.currUpgradingId = id;
		globalEvents.emit(GlobalEvent.MineResearchStartUpgrading);
		return true;
	}

	/** Seconds that the step from this level takes. */
	getUpgradingNeedTime(id: number, level: number): number {
		const duration = MineResearchCfg.Instance.getLevelUpDuration(id, level);
		return (duration * 100) / (100 + wholeBonus(PROP_TYPE.ResearchSpeedAdd));
	}

	/** Seconds until the level under way is done. */
	getLvupLastTime(id: number): number {
		const { level, start = 0, adCnt } = this.getData(id);
		return Math.max(0, this.getUpgradingNeedTime(id, level) - secondsSince(start) - AD_SECONDS * adCnt);
	}

	isCompleteCur(): boolean {
		const { status } = this.getData(this.currUpgradingId);
		return status === MINE_RESEARCH_STATUS.Upgrading && this.getLvupLastTime(this.currUpgradingId) <= 0;
	}

	/** Tells, once, that the time has run out. */
	fixUpdate(): void {
		if (this.isComplete || !this.isCompleteCur()) return;
		this.isComplete = true;
		globalEvents.emit(GlobalEvent.CompleteResearch, this.currUpgradingId);
	}

	// Shortcuts

	/** Seconds until the next video may shorten a research. */
	getAdCd(): number {
		if (this.lastAdTime === null) return 0;
		return Math.max(0, GameConst.MINE_RESEARCH_AD_CD - secondsSince(this.lastAdTime));
	}

	/** Offers a video that saves half an hour. Settles when it is over. */
	async adSkip(id: number): Promise<void> {
		if (id !== this.currUpgradingId || id === NONE) return;
		const { AdMineResearch } = VideoType;
		await AdsManager.getInstance().showRewardedVideo({
			AdsType: AdMineResearch,
			OpenUi: AdMineResearch,
			onSucceed: () => this.shorten(id),
		});
	}

	/** Finishes for diamonds; what is done already costs nothing. */
	fastSkip(id: number): void {
		if (id !== this.currUpgradingId || id === NONE) return;
		const left = Math.ceil(this.getLvupLastTime(id));
		if (left === 0) return;
		const price = MineResearchCfg.Instance.getCompleteNeedDiams(id, left);
		if (!UserData.Instance.decDiams(price, { type: AssetUseType.Mine })) {
			Toast.warn(Language.Instance.getLangByID("Not enough Gem!"));
			return;
		}
		this.change(id, { start: this.getData(id).start! - left * SECOND });
	}

	/** Collects the level that is done. */
	complete(): void {
		const record = this.records.get(this.currUpgradingId);
		if (!record) return;
		const { id } = record;
		const level = record.level + 1;
		const prop = String(MineResearchCfg.Instance.getIncreaseValue(id, level));
		this.change(id, { level, prop, status: restingStatus(level, MineResearchCfg.Instance.get(id)!.maxLevel) });
		this.currUpgradingId = NONE;
		this.isComplete = false;
		this.sumUp(propTypeOf(record));
		if (record.status === MINE_RESEARCH_STATUS.MaxLevel) this.openFollowers(id);
		this.total.value++;
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.MineResearch, this.researchTotalCnt);
		globalEvents.emit(GlobalEvent.MineResearchComplete, id);
	}

	private shorten(id: number): void {
		this.change(id, { adCnt: this.getData(id).adCnt + 1 });
		this.lastAd.value = Tools.GetNowTime();
	}

	/** Opens what only waited for this one. */
	private openFollowers(id: number): void {
		const isFinished = (before: number) => this.getData(before).status === MINE_RESEARCH_STATUS.MaxLevel;
		for (const next of MineResearchCfg.Instance.getUnlockSkills(id) ?? []) {
			if (this.records.has(next) || !MineResearchCfg.Instance.get(next)!.pre.every(isFinished)) continue;
			this.kept.change((records) => records.set(next, opened(next)));
			globalEvents.emit(GlobalEvent.MineResearchUnlock, next);
		}
	}

	/** Gives the player what all researches of an attribute add to it. */
	private sumUp(type: PROP_TYPE): void {
		const bonus = this.bonuses.get(type) ?? new PropAddation().setProp(type).active();
		this.bonuses.set(type, bonus);
		const own = this.getAllDatas().filter((record) => propTypeOf(record) === type);
		bonus.value = own.reduce((sum, { prop = "0" }) => NumberPlus.add(sum, prop), "0");
	}

	private get records(): ReadonlyMap<number, Readonly<MineResearchRecord>> {
		return this.kept.value;
	}

	private change(id: number, changes: Partial<MineResearchRecord>): void {
		this.kept.change((records) => Object.assign(records.get(id)!, changes));
	}
}

function propTypeOf({ id }: Readonly<MineResearchRecord>): PROP_TYPE {
	return MineResearchCfg.Instance.get(id)!.propType;
}

function secondsSince(moment: number): number {
	return Math.trunc((Tools.GetNowTime() - moment) / SECOND);
}

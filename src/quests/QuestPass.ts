/*
 * Draws the battle pass quests from the table, replaces them by day and week, and pays them out to
 * owners of the pass. The inherited records hold the progress, while two id lists remember which
 * of them belong to the day and which to the week. A daily reset swaps the daily set and then
 * looks whether the week is over too, so weekly quests change just at a daily reset. Claims ask
 * MgrPass about ownership at that moment, so quests reached earlier can be claimed once the pass
 * is bought.
 */
import {
	ASSET_TYPE,
	CYCLE_TYPE,
	endOfWeek,
	form,
	GlobalEvent,
	gameWeekStart,
	Kept,
	QUEST_STATUS,
	QUEST_TYPE,
	Singleton,
	Tools,
} from "../core";
import { globalEvents, type Vec2 } from "../engine";
import { AnalyticsManager } from "../platform";
import { AssetGetType, UserData } from "../player";
import { MgrPass } from "../store";
import { QuestCfg, type QuestInfo } from "../tables";
import { UIAssetFlyView } from "../ui";
import { IQuestProxy, type QuestRecord, rewardText } from "./IQuestProxy";

const DAILY_QUESTS = 3;
const WEEKLY_QUESTS = 2;

/** The quests of the battle pass, drawn for a day or a week. They count for everybody, and pay only who has the pass. */
@Singleton
export class QuestPass extends IQuestProxy {
	override readonly saveKey = "user-pass-quest";
	protected override readonly events = {
		reached: GlobalEvent.PassQuestComplete,
		progress: GlobalEvent.PassQuestProgress,
	};

	/**
	 * Ids of the running quests. A reset removes exactly these, so they must match the records;
	 * `load` rebuilds them from the save.
	 */
	private dailyQuests: number[] = [];
	private weekQuests: number[] = [];
	private readonly weekEnd = new Kept("user-pass-weekquest-reset-time", form.moment(nextMonday));

	static get Instance(): QuestPass {
		return Singleton.get(QuestPass);
	}

	/** The first daily reset after this moment draws new weekly quests, by the game's clock. */
	get resetWeeklyQuestTime(): number | null {
		return this.weekEnd.value;
	}

	set resetWeeklyQuestTime(time: number | null) {
		this.weekEnd.value = time;
	}

	override load(): void {
		this.clear();
		const stored = this.readStored();
		// No save at all means a first start and draws everything. A save that is present is taken
		// as it is, without filling up the sets.
		if (!stored) {
			this.genAll();
			return;
		}
		for (const record of stored) this.keep(record);
		const ids = stored.map(({ id }) => id);
		// The save doesn't tell daily from weekly, so the table decides.
		this.dailyQuests = ids.filter(isDaily);
		this.weekQuests = ids.filter((id) => !isDaily(id));
	}

	/** Draws all quests anew: a season begins. */
	genAll(): void {
		this.clear();
		this.weekQuests = this.genQuests(CYCLE_TYPE.Weekly, WEEKLY_QUESTS);
		this.dailyQuests = this.genQuests(CYCLE_TYPE.Daily, DAILY_QUESTS);
		this.resetWeeklyQuestTime = nextMonday();
		this.saveData();
	}

	/** Draws and begins so many quests of a day's or a week's. */
	genQuests(cycle: CYCLE_TYPE, count: number): number[] {
		const ids = Object.values(QuestCfg.Instance.getQuests(QUEST_TYPE.Pass) ?? {})
			.filter(({ updateCycle }) => updateCycle === cycle)
			.map(({ id }) => id);
		// With six ids and a count of 3, three are picked at random; with two ids and a count of
		// 2, both are taken.
		const drawn = ids.length > count ? Tools.getRandomArrayElements(ids, count) : ids;
		for (const id of drawn) this.addQuest(id);
		return drawn;
	}

	override dailyReset(): void {
		// The old set has to go first: the draw may pick the same id again, and that quest must
		// start from zero rather than be removed afterwards.
		this.removeQuest(this.dailyQuests);
		this.dailyQuests = this.genQuests(CYCLE_TYPE.Daily, DAILY_QUESTS);
		// Comes before saving, so that one save holds both new sets.
		this.checkWeekReset();
		this.saveData();
		globalEvents.emit(GlobalEvent.PassQuestReset);
	}

	checkWeekReset(): void {
		const weekEnd = this.resetWeeklyQuestTime;
		// At 08:00 on the 10th, with an end at 08:00 on the 11th, the weekly set stays.
		if (weekEnd === null || Tools.GetNowTime() <= weekEnd) return;
		this.removeQuest(this.weekQuests);
		this.weekQuests = this.genQuests(CYCLE_TYPE.Weekly, WEEKLY_QUESTS);
		this.resetWeeklyQuestTime = nextMonday();
	}

	/** The running quests by their ids. */
	getAllQuest(): ReadonlyMap<number, QuestRecord> {
		// This is the live map, not a copy, so it changes with each draw.
		return this.questDatas;
	}

	override getReceiveEnableCount(): number {
		// Reached quests that the player's pass doesn't cover are left out, or the badge would
		// point at a reward that can't be claimed.
		return this.countOf(QUEST_STATUS.Complete, ({ id }) => this.judgeReceive(QuestCfg.Instance.get(id)!));
	}

	reportPassTask(entry: QuestInfo): void {
		AnalyticsManager.getInstance().reportPassTask({
			Task_ID: entry.id,
			Reward: rewardText(entry),
			PremiumPass: MgrPass.Instance.premiumActive,
			PassLevel: MgrPass.Instance.level,
		});
	}

	protected override judgeReceive({ receiveDep }: QuestInfo): boolean {
		const { passActive, premiumActive } = MgrPass.Instance;
		// The pass itself is needed in each case; a quest with `receiveDep` needs premium on top.
		return passActive && (premiumActive || !receiveDep);
	}

	protected override sendReward(entry: QuestInfo, sourcePos?: Vec2): void {
		const { asset, count } = entry;
		if (asset === ASSET_TYPE.PassExp) {
			// Pass experience goes to the pass and not to the player's items, so its flight across
			// the screen is started here.
			MgrPass.Instance.addExp(count);
			if (sourcePos) UIAssetFlyView.Instance?.addAsset(asset, count, { sourcePos });
		} else {
			UserData.Instance.addItem(asset, count, { sourcePos, type: AssetGetType.Pass });
		}
		// Reported after paying, so the pass level is read once the experience has been added.
		this.reportPassTask(entry);
	}

	protected override received(questId: number): void {
		globalEvents.emit(GlobalEvent.PassQuestReceived, questId);
	}
}

function isDaily(questId: number): boolean {
	return QuestCfg.Instance.get(questId)?.updateCycle === CYCLE_TYPE.Daily;
}

/** When the next week's quests are drawn. */
function nextMonday(): number {
	// On Wednesday 6 March 2024 this gives Monday the 11th at 08:00.
	return endOfWeek(gameWeekStart());
}

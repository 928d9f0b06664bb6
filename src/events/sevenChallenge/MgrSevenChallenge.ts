import { GameConst, MgrBase, QUEST_TYPE } from "../../core";
import { component } from "../../engine";
import { MgrQuest } from "../../quests";
import { firstDay, isUnlocked, startToday, today } from "./calendar";
import { MgrExtralData } from "./MgrExtralData";
import { QuestSevenChallenge } from "./QuestSevenChallenge";

const CHALLENGE_DAYS = 7;

/** The calendar of the seven-day challenge: seven days bring quests, and four weeks are there to finish them. */
@component("MgrSevenChallenge")
export class MgrSevenChallenge extends MgrBase {
	declare static Instance: MgrSevenChallenge;

	override onLoad(): void {
		super.onLoad();
		MgrQuest.Instance.setProxy(QUEST_TYPE.SevenChallenge, QuestSevenChallenge.Instance);
	}

	/** The quests have loaded once with all others, when nobody knew yet which systems are open. */
	override load(): void {
		// A first day that is still to come was noted by a clock that was wrong.
		if (today() < 1) startToday();
		QuestSevenChallenge.Instance.load();
	}

	override initLoadData(): void {}

	/** Lets the first day begin, if it hasn't yet. */
	begin(): void {
		if (firstDay() !== -1) return;
		startToday();
		QuestSevenChallenge.Instance.genQuests();
	}

	saveSevenChallengeOpenTime(): void {
		startToday();
	}

	/** The date of the first day, as "Tue Mar 05 2024"; −1 before it. */
	getSevenChallengeOpenTime(): string | -1 {
		return firstDay();
	}

	/** Counts on without end; changes at midnight. */
	getSevenChallengeDay(): number {
		return today();
	}

	isOpen(): boolean {
		const day = today();
		return day >= 1 && day <= GameConst.SEVENCHALLENGE_LAST_TIME && isUnlocked();
	}

	/** Today's place among the seven tabs. */
	getToggleIndex(): number {
		return Math.min(today(), CHALLENGE_DAYS) - 1;
	}

	// Badges

	isShowAllRedDot(): boolean {
		return this.isShowAllQuestDot() || MgrExtralData.Instance.hasOpenBox();
	}

	isShowDayRedDot(day: number): boolean {
		return day <= today() && QuestSevenChallenge.Instance.getDayReceiveEnableCount(day) > 0;
	}

	isShowAllQuestDot(): boolean {
		return QuestSevenChallenge.Instance.getReceiveEnableCount() > 0;
	}
}

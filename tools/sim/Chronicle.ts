import { GlobalEvent, QUEST_ACTIVE_ID, UNLOCKSYS_ID, UnlockSysType } from "../../src/core";
import { globalEvents, services } from "../../src/engine";
import { unlockEvents } from "../../src/player/unlocks/unlockEvents";
import { QuestChain } from "../../src/quests";
import { LevelCfg, QuestCfg } from "../../src/tables";

export interface Novelty {
	/** Since the chronicle began. */
	readonly minute: number;
	readonly text: string;
	/** A kind of play or a land that the player didn't know, and not just one more step. */
	readonly isNewPlay: boolean;
}

/** These open too, but bring only more of what is there: places for cards, stats, friends. */
const moreOfTheSame = /^(SkillCol|PartnerCol|DoubleShot|TripleShot|Invite)/;

/** Writes down whatever is new to the player: levels, lands, quests of the chain, systems that open, the first study. */
export class Chronicle {
	readonly novelties: Novelty[] = [];
	private readonly begin = services.now();

	constructor() {
		globalEvents.on(GlobalEvent.UnlockValueChange, this.onProgress, this);
		globalEvents.on(GlobalEvent.ChainQuestStatusChange, this.onQuest, this);
		for (const [system, event] of Object.entries(unlockEvents)) {
			const name = UNLOCKSYS_ID[Number(system)];
			globalEvents.on(event!, () => this.note(`${name} opens`, !moreOfTheSame.test(name)), this);
		}
		globalEvents.on(GlobalEvent.QuestCommit, this.onDeed, this);
	}

	get minute(): number {
		return (services.now() - this.begin) / 60_000;
	}

	get newPlay(): readonly Novelty[] {
		return this.novelties.filter(({ isNewPlay }) => isNewPlay);
	}

	/** The longest time in these minutes in which there was no such news: where it begins, and how long it lasts. */
	longestPause(from: number, to: number, news = this.newPlay): { readonly from: number; readonly minutes: number } {
		const moments = news.map(({ minute }) => minute).filter((minute) => minute > from && minute < to);
		const pauses = [...moments, to].map((end, index) => ({ from: moments[index - 1] ?? from, end }));
		return pauses
			.map(({ from, end }) => ({ from, minutes: end - from }))
			.reduce((longest, one) => (one.minutes > longest.minutes ? one : longest));
	}

	private onProgress(kind: UnlockSysType, value: number): void {
		if (kind !== UnlockSysType.Level) return;
		this.note(`level ${value}`);
		this.note(`the land of ${LevelCfg.Instance.get(value)!.scene}`, true);
	}

	private onDeed(deed: QUEST_ACTIVE_ID): void {
		if (deed === QUEST_ACTIVE_ID.MineResearch) this.note("the first study", true);
	}

	/** Progress is told by the same event. */
	private onQuest(questId: number): void {
		const quest = QuestCfg.Instance.get(questId);
		if (quest && questId < QuestChain.Instance.chainQuestId)
			this.note(`quest ${questId % 1000} done: ${QUEST_ACTIVE_ID[quest.activeId]} ${quest.max}`);
	}

	/** Only the first time is news. */
	private note(text: string, isNewPlay = false): void {
		if (this.novelties.some((known) => known.text === text)) return;
		this.novelties.push({ minute: this.minute, text, isNewPlay });
	}
}

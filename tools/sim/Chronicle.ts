import { GlobalEvent, QUEST_ACTIVE_ID, UNLOCKSYS_ID, UnlockSysType } from "../../src/core";
import { globalEvents, services } from "../../src/engine";
import { unlockEvents } from "../../src/player/unlocks/unlockEvents";
import { QuestChain } from "../../src/quests";
import { QuestCfg } from "../../src/tables";

export interface Novelty {
	/** Since the chronicle began. */
	readonly minute: number;
	readonly text: string;
}

/** Writes down whatever is new to the player: levels, quests of the chain, systems that open. */
export class Chronicle {
	readonly novelties: Novelty[] = [];
	private readonly begin = services.now();

	constructor() {
		globalEvents.on(GlobalEvent.UnlockValueChange, this.onProgress, this);
		globalEvents.on(GlobalEvent.ChainQuestStatusChange, this.onQuest, this);
		for (const [system, event] of Object.entries(unlockEvents)) {
			globalEvents.on(event!, () => this.note(`${UNLOCKSYS_ID[Number(system)]} opens`), this);
		}
	}

	get minute(): number {
		return (services.now() - this.begin) / 60_000;
	}

	/**
	 * The longest time in these minutes in which nothing new happened, or nothing with this word in it: where it begins, and how
	 * long it lasts.
	 */
	longestPause(from: number, to: number, word = ""): { readonly from: number; readonly minutes: number } {
		const news = this.novelties.filter(({ text }) => text.includes(word));
		const moments = news.map(({ minute }) => minute).filter((minute) => minute > from && minute < to);
		const pauses = [...moments, to].map((end, index) => ({ from: moments[index - 1] ?? from, end }));
		return pauses
			.map(({ from, end }) => ({ from, minutes: end - from }))
			.reduce((longest, one) => (one.minutes > longest.minutes ? one : longest));
	}

	private onProgress(kind: UnlockSysType, value: number): void {
		if (kind === UnlockSysType.Level) this.note(`level ${value}`);
	}

	/** Progress is told by the same event. */
	private onQuest(questId: number): void {
		const quest = QuestCfg.Instance.get(questId);
		if (quest && questId < QuestChain.Instance.chainQuestId)
			this.note(`quest ${questId % 1000} done: ${QUEST_ACTIVE_ID[quest.activeId]} ${quest.max}`);
	}

	/** Only the first time is news. */
	private note(text: string): void {
		if (this.novelties.some((known) => known.text === text)) return;
		this.novelties.push({ minute: this.minute, text });
	}
}

import { form, GlobalEvent, Kept } from "../core";
import { globalEvents, type Vec2 } from "../engine";
import { AnalyticsManager } from "../platform";
import { AssetGetType, UserData } from "../player";
import { PlunderQuest, type PlunderQuestRow } from "../tables";

export enum RobQuestState {
	NotComplete = 0,
	/** Done, the reward waits. */
	Complete = 1,
	/** The reward was taken. */
	Receive = 2,
}

export enum RobQuestType {
	/** A building reaches a level. */
	Build = 1,
	/** The plunder level is reached. */
	RobLevel = 2,
}

export interface RobQuest {
	readonly id: number;
	state: RobQuestState;
}

/** The state of the current quest alone; older saves hold all of them. */
const chainForm = form.fields({ cid: form.number(1), data: form.byId(form.number()) });
const oldChainForm = form.fields({
	curQuestId: form.number(1),
	questData: form.list(form.fields({ id: form.number(), state: form.number() })),
});

const questForm: typeof chainForm = {
	...chainForm,
	read(stored) {
		const record = typeof stored === "string" ? JSON.parse(stored) : stored;
		if (!record.questData) return chainForm.read(record);
		const { curQuestId, questData } = oldChainForm.read(record);
		return { cid: curQuestId, data: new Map(questData.map(({ id, state }) => [id, state])) };
	},
};

/** The chain of plunder quests: one after the other, and only the current one is saved. */
export class RobQuests {
	private readonly kept = new Kept("robQuestKey", questForm);
	private questData: RobQuest[] = [];

	/** `levelOf` answers the level of a building, or the plunder level for a quest without one. */
	constructor(private readonly levelOf: (quest: PlunderQuestRow) => number) {}

	load(): void {
		const { cid, data } = this.kept.value;
		const stateOf = (id: number) => {
			return id < cid ? RobQuestState.Receive : (data.get(id) ?? RobQuestState.NotComplete);
		};
		this.questData = rows().map(({ id }) => ({ id, state: stateOf(id) }));
		this.save();
	}

	get curQuestId(): number {
		return this.kept.value.cid;
	}

	getData(id: number): RobQuest | null {
		return this.questData.find((quest) => quest.id === id) ?? null;
	}

	getState(id: number): RobQuestState {
		return this.getData(id)?.state ?? RobQuestState.NotComplete;
	}

	/** Completes every quest of a type, and of a building, whose level is reached. */
	check(type: RobQuestType, buildingId: number): void {
		for (const quest of rows()) {
			if (quest.questType !== type || (type === RobQuestType.Build && quest.buildingId !== buildingId)) continue;
			const isDue = this.getState(quest.id) === RobQuestState.NotComplete && this.levelOf(quest) >= quest.needLevel;
			if (isDue) this.complete(quest.id);
		}
	}

	complete(id: number): void {
		this.setState(id, RobQuestState.Complete);
		globalEvents.emit(GlobalEvent.FinishRoblevel);
	}

	/** Goes on to the next quest, if this one is complete. Answers whether it was. */
	receive(id: number): boolean {
		if (id !== this.curQuestId || this.getState(id) !== RobQuestState.Complete) return false;
		this.setState(id, RobQuestState.Receive);
		this.save(id + 1);
		return true;
	}

	/** Gives the reward of the current quest, if it is complete, and goes on. After the last one there is nothing to pay. */
	pay(sourcePos: Vec2, robLevel: number): boolean {
		const quest = PlunderQuest.Instance.get(this.curQuestId);
		if (!quest || !this.receive(quest.id)) return false;
		const { id, questType, rewardId, coinNum } = quest;
		UserData.Instance.addItem(rewardId, coinNum, { sourcePos, type: AssetGetType.PlunderQuest });
		AnalyticsManager.getInstance().reportPlunderQuestReward({
			Plunder_QuestId: id,
			Plunder_Level: robLevel,
			Plunder_QuestType: String(questType),
			Plunder_QuestReward: `${rewardId}|${coinNum}`,
		});
		return true;
	}

	private setState(id: number, state: RobQuestState): void {
		const quest = this.getData(id);
		if (quest) quest.state = state;
		this.save();
	}

	private save(curQuestId = this.curQuestId): void {
		const current = this.getData(curQuestId);
		this.kept.value = { cid: curQuestId, data: new Map(current && [[current.id, current.state]]) };
	}
}

function rows(): readonly PlunderQuestRow[] {
	return Object.values(PlunderQuest.Instance.getAll());
}

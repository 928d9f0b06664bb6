import { CYCLE_TYPE, GlobalEvent, Language, QUEST_STATUS } from "../../../core";
import {
	Button,
	Component,
	component,
	globalEvents,
	type Label,
	type Node,
	Sprite,
	type SpriteFrame,
	stopTweens,
	tween,
} from "../../../engine";
import { QuestCfg } from "../../../tables";
import { neighbours, type PassQuest } from "../../neighbours";
import type { CountingBar } from "../../views/CountingBar";
import { timeLeft } from "../../views/timeLeft";
import { MgrPass } from "../MgrPass";

const TURN_SECONDS = 5;

/** A quest that pays experience of the pass. A tap claims it. */
@component("UIPassQuestItem")
export class UIPassQuestItem extends Component {
	/** "Daily" or "weekly". */
	nameLabel!: Label;
	descLabel!: Label;
	progressBar!: CountingBar;
	rewardIcon!: Node;
	rewardCntLabel!: Label;
	/** The time until other quests come. */
	cdLabel!: Label;
	completeNode!: Node;
	finishNode!: Node;
	/** Says that it takes the premium pass. */
	lockNode!: Node;
	/** Turns behind the reward of a complete quest. */
	completeFlare!: Node;
	/** The entry's ground, and that of a complete quest. */
	normalSf!: SpriteFrame;
	completeSf!: SpriteFrame;

	questId = 0;

	override onLoad(): void {
		this.node.on("click", this.claim, this);
	}

	override onEnable(): void {
		globalEvents.on(GlobalEvent.PassQuestProgress, this.onProgress, this);
		this.schedule(this.showTimeLeft, 1);
		stopTweens(this.completeFlare);
		void tween(this.completeFlare)
			.forever(tween(this.completeFlare).by(TURN_SECONDS, { angle: -360 }))
			.start();
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		this.unschedule(this.showTimeLeft);
	}

	refresh(quest: PassQuest): void {
		const { Instance: texts } = Language;
		const { updateCycle, title, count, receiveDep } = QuestCfg.Instance.get(quest.id)!;
		const isComplete = quest.status === QUEST_STATUS.Complete;
		const isLocked = Boolean(receiveDep) && !MgrPass.Instance.premiumActive;
		this.questId = quest.id;
		this.nameLabel.string = texts.getLangByID(updateCycle === CYCLE_TYPE.Daily ? "Daily Quest" : "Weekly Quest");
		this.descLabel.string = texts.getLangByID(title);
		this.rewardCntLabel.string = String(count);
		this.finishNode.active = quest.status === QUEST_STATUS.Finish;
		this.completeNode.active = isComplete;
		this.completeFlare.active = isComplete;
		this.lockNode.active = isLocked;
		this.getComponent(Button)!.interactable = isComplete && !isLocked;
		this.getComponent(Sprite)!.spriteFrame = isComplete ? this.completeSf : this.normalSf;
		this.showProgress(quest);
		this.showTimeLeft();
	}

	private showProgress({ cur, max }: PassQuest): void {
		this.progressBar.show(Math.min(cur, max), max);
	}

	private readonly showTimeLeft = (): void => {
		const quest = QuestCfg.Instance.get(this.questId);
		if (!quest) return;
		const { quests, passQuests } = neighbours;
		const isDaily = quest.updateCycle === CYCLE_TYPE.Daily;
		this.cdLabel.string = timeLeft(isDaily ? quests.resetDailyMoment : (passQuests.resetWeeklyQuestTime ?? 0));
	};

	private onProgress(id: number): void {
		const quest = id === this.questId && neighbours.passQuests.getData(id);
		if (quest) this.showProgress(quest);
	}

	private claim(): void {
		neighbours.passQuests.receive(this.questId, this.rewardIcon.convertToWorldSpaceAR({ x: 0, y: 0 }));
	}
}

/*
 * Draws one quest of the pass and claims it on a tap. refresh() fills labels, bar and marks from
 * the quest's progress and its table row, and keeps the id and the lock. The countdown and the tap
 * work from these two, so both follow the quest that was shown last.
 */
import { CYCLE_TYPE, Language, QUEST_STATUS, roughCountdown, Tools } from "../../../core";
import {
	Button,
	Component,
	component,
	type Label,
	type Node,
	ProgressBar,
	Sprite,
	type SpriteFrame,
} from "../../../engine";
import { QuestCfg } from "../../../tables";
import { questColor, Toast, turnForever } from "../../../ui";
import { neighbours, type PassQuest } from "../../neighbours";
import type { CountingBar } from "../../views/CountingBar";
import { MgrPass } from "../MgrPass";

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
	/** The filling of the bar, and that of a complete quest's. */
	normalBarSf!: SpriteFrame;
	completeBarSf!: SpriteFrame;

	questId = 0;
	private isLocked = false;

	override onLoad(): void {
		// The whole row and its claim button lead to the same handler.
		for (const place of [this.node, this.completeNode]) place.on("click", this.claim, this);
	}

	override onEnable(): void {
		this.schedule(this.showTimeLeft, 1);
		turnForever(this.completeFlare);
	}

	override onDisable(): void {
		this.unschedule(this.showTimeLeft);
	}

	refresh(quest: PassQuest): void {
		const { Instance: texts } = Language;
		const { updateCycle, title, count, receiveDep } = QuestCfg.Instance.get(quest.id)!;
		const isComplete = quest.status === QUEST_STATUS.Complete;
		this.questId = quest.id;
		// Only a quest with a receiveDep needs the premium pass. A locked quest can be complete
		// all the same: its claim button then shows gray.
		this.isLocked = Boolean(receiveDep) && !MgrPass.Instance.premiumActive;
		this.nameLabel.string = texts.getLangByID(updateCycle === CYCLE_TYPE.Daily ? "Daily Quest" : "Weekly Quest");
		this.descLabel.string = texts.getLangByID(title);
		this.rewardCntLabel.string = String(count);
		this.finishNode.active = quest.status === QUEST_STATUS.Finish;
		this.completeNode.active = isComplete;
		this.completeNode.getComponent(Sprite)!.setState(this.isLocked ? "gray" : "normal");
		this.completeFlare.active = isComplete;
		this.lockNode.active = this.isLocked;
		this.getComponent(Button)!.shut("over", !isComplete);
		this.node.color = questColor(isComplete);
		this.progressBar.getComponent(ProgressBar)!.barSprite!.spriteFrame = isComplete
			? this.completeBarSf
			: this.normalBarSf;
		// Progress may run past the goal; 7 of 5 shows as 5 of 5.
		this.progressBar.show(Math.min(quest.cur, quest.max), quest.max);
		// Sets the time at once, as the row may have shown another quest until now and the timer
		// ticks only every second.
		this.showTimeLeft();
	}

	private readonly showTimeLeft = (): void => {
		const quest = QuestCfg.Instance.get(this.questId);
		// The timer starts in onEnable, possibly before refresh() has set an id.
		if (!quest) return;
		const { quests, passQuests } = neighbours;
		const isDaily = quest.updateCycle === CYCLE_TYPE.Daily;
		// Daily quests share the reset of the ordinary quests, weekly ones have a moment of their
		// own.
		const end = isDaily ? quests.resetDailyMoment : (passQuests.resetWeeklyQuestTime ?? 0);
		this.cdLabel.string = roughCountdown(end - Tools.GetNowTime());
	};

	private claim(): void {
		// A locked quest never reaches receive(); the tap only says why.
		if (this.isLocked) Toast.tip(Language.Instance.getLangByID("pass_locked"));
		else neighbours.passQuests.receive(this.questId, this.rewardIcon.convertToWorldSpaceAR());
	}
}

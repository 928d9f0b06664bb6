/*
 * Shows the island's current quest as a button with its reward, its task and a look that tells
 * whether it is complete. The quest isn't stored here: each use asks `MgrRob` for the current id,
 * so a refresh after paying shows the one that is current then. `FinishRoblevel` redraws just the
 * state of completion.
 */
import { GlobalEvent, NumberPlus, SpecialGuideEnum, textOf } from "../../core";
import {
	type Button,
	Component,
	component,
	globalEvents,
	type Label,
	type Node,
	type RichText,
	type Sprite,
	type SpriteFrame,
} from "../../engine";
import { neighbours } from "../../player";
import { AssetCfg, BuildingCfg, PlunderQuest, type PlunderQuestRow } from "../../tables";
import { turnForever, type UIIcon } from "../../ui";
import { MgrRob } from "../MgrRob";
import { RobQuestState } from "../RobQuests";

/** The quest that the island has for the player now. */
@component("UIRobQuestItem")
export class UIRobQuestItem extends Component {
	bg!: Sprite;
	/** While it is open, and when it is done. */
	bgFrames: SpriteFrame[] = [];
	iconCoin!: UIIcon;
	coinNumLabel!: Label;
	lvLabel!: RichText;
	receiveBtn!: Button;
	/** Turns while the reward waits. */
	skinNode!: Node;

	override onLoad(): void {
		this.receiveBtn.node.on("click", this.receive, this);
		turnForever(this.skinNode);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchAchieveReward, this.node, { isReady: isCurrentDone });
	}

	override onEnable(): void {
		globalEvents.on(GlobalEvent.FinishRoblevel, this.showComplete, this);
		this.refresh();
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	refresh(): void {
		const quest = this.quest;
		// Without a row for the current id the whole item hides, and nothing below may read the
		// quest.
		this.node.active = !!quest;
		if (!quest) return;
		const { questType, buildingId, rewardId, coinNum } = quest;
		// Comes before `showComplete`, which asks the same manager for the quest's state.
		MgrRob.Instance.checkQuest(questType, buildingId);
		this.iconCoin.icon = AssetCfg.Instance.get(rewardId)!.icon;
		this.coinNumLabel.string = NumberPlus.format(coinNum);
		this.lvLabel.string = taskOf(quest);
		this.showComplete();
	}

	/** Pays what is done; shows the way to what is not. */
	receive(): void {
		// A truthy answer means that the reward was paid, with the coin icon's place handed over;
		// otherwise the tap goes on to the building.
		if (MgrRob.Instance.payQuest(this.iconCoin.node.convertToWorldSpaceAR())) {
			this.refresh();
			return;
		}
		// An item without a quest is inactive and takes no taps, so there is one here.
		const { buildingId } = this.quest!;
		// With 0 there is no building to go to, and the tap does nothing.
		if (buildingId !== 0) globalEvents.emit(GlobalEvent.MoveToTargetBuild, buildingId);
	}

	private get quest(): PlunderQuestRow | undefined {
		return PlunderQuest.Instance.get(MgrRob.Instance.getCurQuestId());
	}

	private showComplete(): void {
		const isDone = isCurrentDone();
		this.bg.spriteFrame = this.bgFrames[isDone ? 1 : 0];
		this.skinNode.active = isDone;
		this.receiveBtn.isOnce = !isDone; // quick taps take rewards, and don't lead away then
	}
}

function isCurrentDone(): boolean {
	return MgrRob.Instance.getQuestState(MgrRob.Instance.getCurQuestId()) === RobQuestState.Complete;
}

/**
 * Writes the task in white and the level in yellow right behind it. A building id without a row
 * gets the general text that names no building.
 */
function taskOf({ buildingId, needLevel }: PlunderQuestRow): string {
	const building = BuildingCfg.Instance.get(buildingId);
	const task = building
		? textOf("robquest_needlevel", { value: textOf(building.name) })
		: textOf("robquest_needRoblevel");
	return `<color=#FFFFFF>${task}</color><color=#FFF900>${needLevel}</color>`;
}

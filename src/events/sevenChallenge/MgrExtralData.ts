import { GlobalEvent, MgrBase, UNLOCKSYS_ID } from "../../core";
import { component, globalEvents, type Vec2 } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { AssetGetType, ExtralRewardData } from "../../player";
import { ExtralRewardCfg } from "../../tables";
import { giveReward } from "../../ui";
import { QuestSevenChallenge } from "./QuestSevenChallenge";

/** The boxes of the seven-day challenge. Each opens once so many quests are claimed, and pays once. */
@component("MgrExtralData")
export class MgrExtralData extends MgrBase {
	declare static Instance: MgrExtralData;

	override load(): void {
		ExtralRewardData.Instance.load();
	}

	override initLoadData(): void {}

	/** Whether enough quests are claimed for a box. */
	isReached(box: number): boolean {
		const needed = ExtralRewardCfg.Instance.get(box)?.number ?? Number.POSITIVE_INFINITY;
		return QuestSevenChallenge.Instance.getFinishedQuestNum() >= needed;
	}

	isReceived(box: number): boolean {
		return ExtralRewardData.Instance.getData(box).status === 1;
	}

	/** Whether some box waits to be opened. */
	hasOpenBox(): boolean {
		const boxes = Object.keys(ExtralRewardCfg.Instance.cfg).map(Number);
		return boxes.some((box) => this.isReached(box) && !this.isReceived(box));
	}

	/** Opens a box, from which its presents fly. Answers whether it did. */
	receive(box: number, sourcePos?: Vec2): boolean {
		if (!this.isReached(box) || this.isReceived(box)) return false;
		const { ids, nums } = ExtralRewardCfg.Instance.get(box)!;
		ExtralRewardData.Instance.setStatus(box, 1);
		for (const [index, id] of ids.entries()) {
			giveReward({ id, count: nums[index]! }, "DayRewardView", { sourcePos, type: AssetGetType.SevenChallenge });
		}
		globalEvents.emit(GlobalEvent.UnlockSevenChallenge, UNLOCKSYS_ID.SevenChallenge);
		AnalyticsManager.getInstance().reportSevenChallengeReward({
			SevenChallenge_ID: 1,
			Reward_Type: "Progress",
			SevenChallenge_Points: QuestSevenChallenge.Instance.getFinishedQuestNum(),
			LoginReward: ids.map((id, index) => `${id}|${nums[index]};`).join(""),
		});
		return true;
	}
}

/*
 * Ties the common quest row to the challenge's quests, and takes a text id of more than 16
 * characters as long.
 */
import { component } from "../../../engine";
import { IQuestItem } from "../../../quests";
import { QuestSevenChallenge } from "../QuestSevenChallenge";

/** One quest of the challenge. */
@component("UIDayChallengeItem")
export class UIDayChallengeItem extends IQuestItem {
	protected override readonly quests = QuestSevenChallenge.Instance;

	protected override isLong(textId: string): boolean {
		return textId.length > 16;
	}
}

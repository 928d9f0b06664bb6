/*
 * Fills a list with the quests of one challenge day and passes the claims made in its rows on to
 * QuestSevenChallenge. refreshList() builds the sorted rows, and updateView() ties a widget to its
 * quest and makes this view its delegate. A claim then comes back through requestReceive(), or
 * through requestReceiveAd() when it takes a video.
 */
import { upToDate } from "../../../core";
import { component, type Node } from "../../../engine";
import { type IQuestItem, type QuestListDelegate, rowOrder } from "../../../quests";
import { SevenChallengeCfg, type SevenChallengeRow } from "../../../tables";
import { type ListView, ListViewAdapter } from "../../../ui";
import { QuestSevenChallenge } from "../QuestSevenChallenge";
import { UIDayChallengeItem } from "./UIDayChallengeItem";

/** The quests of one day, those with a waiting reward first. */
@component("UIDayChallenge")
export class UIDayChallenge extends ListViewAdapter<SevenChallengeRow> implements QuestListDelegate {
	/** From 1. */
	day = 1;
	listView!: ListView;

	override onLoad(): void {
		this.listView.setAdapter(this);
	}

	override onEnable(): void {
		upToDate(this, this.refreshList);
		this.listView.getScrollView()!.scrollToTop(); // where the rewards wait
	}

	refreshList(): void {
		const quests = QuestSevenChallenge.Instance;
		const rows = Object.values(SevenChallengeCfg.Instance.getDayQuests(this.day) ?? {});
		const orderOf = ({ id, quest }: SevenChallengeRow) => rowOrder(id, quests.getStatus(quest));
		// A quest without a status hasn't begun, as on a day still to come, and gets no row.
		const begun = rows.filter(({ quest }) => quests.getStatus(quest) !== undefined);
		this.setDataSet(begun.sort((a, b) => orderOf(a) - orderOf(b)));
		this.listView.notifyUpdate();
	}

	override updateView(widget: Node, _index: number, { quest }: SevenChallengeRow): void {
		const item = widget.getComponent(UIDayChallengeItem)!;
		item.delegate = this;
		item.questId = quest;
	}

	/** The list follows the quest's change by itself. */
	requestReceive({ questId, rewardIcon }: IQuestItem): boolean {
		// The reward sets out from the icon in the row, given as a place in the world.
		return QuestSevenChallenge.Instance.receive(questId, rewardIcon.node.convertToWorldSpaceAR());
	}

	requestReceiveAd({ questId }: IQuestItem): Promise<boolean> {
		// Answers false, without a video, for a quest that isn't waiting for one.
		return QuestSevenChallenge.Instance.requestAd(questId);
	}
}

/*
 * Creates five quest rows once, then fills them in order of rank at each refresh. Rows are reused,
 * so a row may show a different quest every time.
 */
import { QUEST_STATUS, upToDate } from "../../../core";
import { Component, component, instantiate, type Node, type Prefab } from "../../../engine";
import { neighbours, type PassQuest } from "../../neighbours";
import { UIPassQuestItem } from "./UIPassQuestItem";

/** As many as there are at a time. */
const COUNT = 5;

/** The quests of the pass: what can be claimed comes first, what is claimed last. */
@component("UIPassQuestView")
export class UIPassQuestView extends Component {
	questPrefab!: Prefab;
	contentLayout!: Node;

	private items: UIPassQuestItem[] = [];

	override onLoad(): void {
		this.items = Array.from({ length: COUNT }, () => {
			const item = instantiate(this.questPrefab);
			this.contentLayout.addChild(item);
			return item.getComponent(UIPassQuestItem)!;
		});
	}

	override onEnable(): void {
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		const quests = [...neighbours.passQuests.getAllQuest().values()].sort((a, b) => rankOf(a) - rankOf(b));
		for (const [index, item] of this.items.entries()) {
			// With fewer quests than rows, the spare rows are hidden.
			item.node.active = index < quests.length;
			if (quests[index]) item.refresh(quests[index]);
		}
	}
}

function rankOf({ id, status }: PassQuest): number {
	// A higher status gives a lower rank: id 7 with status 1 ranks -99,993. Finished quests keep
	// their plain id and sink below; within a status, ids decide.
	return status === QUEST_STATUS.Finish ? id : id - 100_000 * status;
}

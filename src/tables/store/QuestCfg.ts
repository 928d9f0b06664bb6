import { QUEST_TYPE, Singleton } from "../../core";
import { RowsCfg, type Table } from "../RowsCfg";
import { tablesBy } from "../reading";
import { readTriggers } from "./readTriggers";
import type { QuestInfo, QuestRow } from "./rows";

@Singleton
export class QuestCfg extends RowsCfg<QuestInfo> {
	override readonly jsonFileName = "quest";

	private typeQuests: Readonly<Partial<Record<number, Table<QuestInfo>>>> = {};

	static get Instance(): QuestCfg {
		return Singleton.get(QuestCfg);
	}

	override loaded(): void {
		this.replaceRows<QuestRow>((row) => ({ ...row, trigger: readTriggers(row.trigger) }));
		this.typeQuests = tablesBy(this.rows, ({ type }) => type);
	}

	/** The quests of a type by their ids. */
	getQuests(type: number): Table<QuestInfo> | undefined {
		return this.typeQuests[type];
	}

	getMaxQuestId(type: number = QUEST_TYPE.Chain): number {
		return Math.max(0, ...Object.keys(this.getQuests(type) ?? {}).map(Number));
	}

	/**
	 * The id of the quest that a save knows by this id and key. If a quest of that key is no more, its target has changed, and
	 * the one that is most like it takes its place.
	 */
	findSavedId(id: number, key: string | undefined): number {
		if (key === undefined) return this.rows.find(({ oldId }) => oldId === id)?.id ?? id;
		const [kind, target] = splitKey(key);
		const distance = (quest: QuestInfo) => Math.abs(splitKey(quest.key!)[1] - target);
		const alike = this.rows.filter((quest) => quest.key !== undefined && splitKey(quest.key)[0] === kind);
		return alike.toSorted((a, b) => distance(a) - distance(b))[0]?.id ?? id;
	}
}

/** "Chain attack 180" as what is asked for, and how much of it. */
function splitKey(key: string): readonly [kind: string, target: number] {
	const end = key.lastIndexOf(" ");
	return [key.slice(0, end), Number(key.slice(end))];
}

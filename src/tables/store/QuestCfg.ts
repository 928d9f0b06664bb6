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
}

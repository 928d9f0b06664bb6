/*
 * Finds challenge entries by quest or by day. The day lookup is built in `loaded` and is empty
 * before that, while the quest lookup searches the rows on each call.
 */
import { Singleton } from "../../core";
import { RowsCfg, type Table } from "../RowsCfg";
import { tablesBy } from "../reading";
import type { SevenChallengeRow } from "./rows";

/** The quests of the seven-day challenge. */
@Singleton
export class SevenChallengeCfg extends RowsCfg<SevenChallengeRow> {
	override readonly jsonFileName = "sevenChallenge";

	/**
	 * Keyed by day, then by entry id.
	 */
	private typeQuests: Readonly<Partial<Record<number, Table<SevenChallengeRow>>>> = {};

	static get Instance(): SevenChallengeCfg {
		return Singleton.get(SevenChallengeCfg);
	}

	override loaded(): void {
		this.typeQuests = tablesBy(this.rows, ({ day }) => day);
	}

	getByQuestId(questId: number): SevenChallengeRow | null {
		// A quest may stand under several days; the last row counts.
		return this.rows.findLast(({ quest }) => quest === questId) ?? null;
	}

	/** The entries of a day by their ids. */
	getDayQuests(day: number): Table<SevenChallengeRow> | undefined {
		return this.typeQuests[day];
	}
}

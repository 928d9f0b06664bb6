/*
 * Serves the plunder quests by id through one shared instance, and tells the highest id, where the
 * chain ends.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { PlunderQuestRow } from "./rows";

/** The chain of plunder quests. */
@Singleton
export class PlunderQuest extends RowsCfg<PlunderQuestRow> {
	override readonly jsonFileName = "plunderQuest";

	static get Instance(): PlunderQuest {
		return Singleton.get(PlunderQuest);
	}

	getMaxId(): number {
		return this.highestKey;
	}
}

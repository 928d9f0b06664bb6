import { type ASSET_TYPE, QUEST_TYPE, QUEST_VALUE_UPDATE_TYPE } from "../../../src/core";
import type { QuestRow } from "../../../src/tables";
import { type DeedEntry, deeds, levelDeed, nameId } from "../../world";
import { oldChain } from "./oldChain";

/** What to do, how far or how often, and what one gets for it. */
export type Task = readonly [deed: string, target: number, item: ASSET_TYPE, amount: number];

const { Count, Set: Total } = QUEST_VALUE_UPDATE_TYPE;

/** The rows of tasks, numbered from `first` on. */
export function questRows(
	type: QUEST_TYPE,
	first: number,
	tasks: readonly (readonly [...Task, more?: Partial<QuestRow>])[],
): QuestRow[] {
	return tasks.map(([key, max, asset, count, more], index): QuestRow => {
		const isLevel = key === levelDeed.key;
		const name = `${key} ${max}`;
		const oldPlace = type === QUEST_TYPE.Chain ? oldChain.indexOf(name) : -1;
		const deed: Pick<DeedEntry, "id" | "key" | "isTotal"> | undefined = isLevel
			? levelDeed
			: deeds.find((one) => one.key === key);
		if (!deed) throw new Error(`a quest asks for "${key}", but content/world/deeds.ts has no such deed`);
		return {
			id: first + index,
			key: `${QUEST_TYPE[type]} ${name}`,
			...(oldPlace >= 0 && { oldId: first + oldPlace }),
			type,
			activeId: deed.id,
			updateType: deed.isTotal ? Total : Count,
			max,
			asset,
			count,
			title: isLevel ? levelTitle(max) : nameId("quest", deed) + (type === QUEST_TYPE.Chain ? barEnding : ""),
			...more,
		};
	});
}

export function levelTitle(level: number): string {
	return `${nameId("quest", levelDeed)}_${level}`;
}

/** The bar of the main screen writes the progress right behind the text, so its texts have room for that. */
export const barEnding = "_bar";

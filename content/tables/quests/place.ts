import { chain } from "./chain";

/** Chain quests count from here, as unlock conditions do. */
export const firstQuest = 20001;

/** The id of a chain quest by what it asks for, "level 40": wherever it stands, whoever waits for it keeps waiting for it. */
export function questId(name: string): number {
	const place = chain.findIndex(([deed, target]) => `${deed} ${target}` === name);
	if (place < 0) throw new Error(`No quest of the chain asks for "${name}"`);
	return firstQuest + place;
}

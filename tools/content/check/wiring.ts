/*
 * Compares what is named with what exists, in four passes: the trees of prefabs, then the texts,
 * the sounds and the activities of quests. Each miss becomes a fault with the file to mend, and
 * all passes add to one list, so a single run tells everything. The walk through a tree returns
 * plain sentences, to which the caller adds the file.
 */
import { QUEST_ACTIVE_ID } from "../../../src/core";
import type { NodeData } from "../../../src/engine/assets/node-data";
import type { QuestRow } from "../../../src/tables";
import type { Code } from "../code";
import type { TreeSources } from "../jobs/readTrees";
import type { Fault } from "../sources";
import { span } from "./rules/rule";

interface Data {
	readonly texts: Readonly<Record<string, unknown>>;
	readonly sounds: readonly string[];
	readonly quests: readonly Pick<QuestRow, "activeId">[];
}

/** Raising a stat is told by the stat's number. */
const STATS = span(QUEST_ACTIVE_ID.EnhanceAtk, QUEST_ACTIVE_ID.EnhanceTriple);

/** Finds what prefabs, code and quests count on and nobody has: the game would only miss it when somebody comes there. */
export function checkWiring({ trees, code }: TreeSources, { texts, sounds, quests }: Data): Fault[] {
	const unwritten = (id: string) => `names the text "${id}", which nobody has written: add it to content/texts`;
	const faults = trees.flatMap(({ file, root }) => {
		// A known text answers with an empty string, which the walk drops. The Set tells a fault
		// once per tree, however many nodes share it.
		return [...new Set(faultsIn(root, code, (id) => (id in texts ? "" : unwritten(id))))].map((what) => ({
			at: file,
			what,
		}));
	});
	for (const [id, file] of Object.entries(code.texts))
		if (!(id in texts)) faults.push({ at: file, what: unwritten(id) });
	for (const [path, file] of Object.entries(code.sounds)) {
		if (!sounds.includes(path))
			faults.push({ at: file, what: `plays "${path}", which nobody has made: add it to content/sounds` });
	}
	// Many quests may ask for the same activity; the Set reports it once.
	for (const deed of new Set(quests.map(({ activeId }) => activeId))) {
		const name = QUEST_ACTIVE_ID[deed];
		if (!name || STATS.includes(deed) || code.deeds.includes(name)) continue; // an unknown one has been reported
		const what = `asks for ${name}, but no feature tells of it: emit QuestCommit with QUEST_ACTIVE_ID.${name}`;
		faults.push({ at: "content/tables/quest", what });
	}
	return faults;
}

function faultsIn(
	{ components = [], children = [] }: NodeData,
	code: Code,
	textFault: (id: string) => string,
): string[] {
	const own = components.flatMap(([name, { dataID }]) => {
		const file = code.components[name];
		// A component that the game's code doesn't register has no file and passes here.
		const isMissing = file !== undefined && code.unloaded.includes(file);
		return [
			isMissing ? `uses ${name}, but the game never loads ${file}: import it in the index.ts of its room` : "",
			name === "LanguageLabel" && dataID ? textFault(String(dataID)) : "",
		];
	});
	return [...own, ...children.flatMap((child) => faultsIn(child, code, textFault))].filter(Boolean);
}

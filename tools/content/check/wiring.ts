import type { NodeData } from "../../../src/engine/assets/node-data";
import type { Code } from "../code";
import type { TreeSources } from "../jobs/readTrees";
import type { Fault } from "../sources";

type Texts = Readonly<Record<string, unknown>>;

/** Finds what prefabs and code name and nobody has: the game would only miss it when somebody comes there. */
export function checkWiring({ trees, code }: TreeSources, texts: Texts): Fault[] {
	const unwritten = (id: string) => `names the text "${id}", which nobody has written: add it to content/texts`;
	const faults = trees.flatMap(({ file, root }) => {
		return [...new Set(faultsIn(root, code, (id) => (id in texts ? "" : unwritten(id))))].map((what) => ({
			at: file,
			what,
		}));
	});
	for (const [id, file] of Object.entries(code.texts))
		if (!(id in texts)) faults.push({ at: file, what: unwritten(id) });
	return faults;
}

function faultsIn(
	{ components = [], children = [] }: NodeData,
	code: Code,
	textFault: (id: string) => string,
): string[] {
	const own = components.flatMap(([name, { dataID }]) => {
		const file = code.components[name];
		const isMissing = file !== undefined && code.unloaded.includes(file);
		return [
			isMissing ? `uses ${name}, but the game never loads ${file}: import it in the index.ts of its room` : "",
			name === "LanguageLabel" && dataID ? textFault(String(dataID)) : "",
		];
	});
	return [...own, ...children.flatMap((child) => faultsIn(child, code, textFault))].filter(Boolean);
}

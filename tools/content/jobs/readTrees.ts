import type { TreeSource } from "../../../src/engine/prefab";
import { type Code, readCode } from "../code";
import { type Fault, filesIn, readSources } from "../sources";

export interface TreeSources {
	trees: (TreeSource & { file: string })[];
	/** The code that gives them life. */
	code: Code;
	faults: Fault[];
}

/** Reads prefabs and scenes, which stand beside the views that they belong to. */
export default async function readTrees(folder: string): Promise<TreeSources> {
	const faults: Fault[] = [];
	const sources = await readSources(filesIn(folder, ".prefab.ts", ".scene.ts"), faults);
	const trees = sources.flatMap(({ file, content }) =>
		[content as TreeSource | TreeSource[]].flat().map((tree) => ({ ...tree, file })),
	);
	return { trees, code: readCode(folder), faults };
}

import { readFileSync } from "node:fs";
import { effects } from "../../../content/world";
import type { ArtSources } from "../jobs/readArt";
import type { DataSources } from "../jobs/readData";
import type { TreeSources } from "../jobs/readTrees";
import { filesIn } from "../sources";
import type { Inventory } from "./inventory";

/** What the sources hold for tables to name. */
export function takeInventory(data: DataSources, art: ArtSources, { trees }: TreeSources): Inventory {
	const assets = [
		...art.pictures.filter(({ bundle }) => bundle === "Game").map(({ path }) => `frame ${path}`),
		...[...art.figures, ...art.effects].map(({ path }) => `skeleton ${path}`),
		...art.sounds.map(({ path }) => `sound ${path}`),
		...trees.filter(({ bundle, kind }) => bundle === "Game" && kind === "prefab").map(({ path }) => `prefab ${path}`),
	];
	return {
		texts: data.texts,
		plain: data.plain,
		assets: new Set(assets),
		effects: new Set(Object.keys(effects)),
		components: componentNames(),
	};
}

function componentNames(): Set<string> {
	const sources = filesIn("src", ".ts").map((file) => readFileSync(file, "utf8"));
	return new Set(sources.flatMap((source) => [...source.matchAll(/@component\("(\w+)"/g)].map(([, name]) => name)));
}

/*
 * Gathers what data, art and trees offer into sets, so that a name in a table can be looked up.
 */
import { effects } from "../../../content/world";
import type { ArtSources } from "../jobs/readArt";
import type { DataSources } from "../jobs/readData";
import type { TreeSources } from "../jobs/readTrees";
import type { Inventory } from "./inventory";

/** What the sources hold for tables to name. */
export function takeInventory(data: DataSources, art: ArtSources, { trees, code }: TreeSources): Inventory {
	// The kind in front keeps equal paths apart, as in "frame coin" and "prefab coin". Pictures
	// and prefabs outside the bundle "Game" are left out.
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
		components: new Set(Object.keys(code.components)),
	};
}

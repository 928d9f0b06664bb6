import { assets, director, instantiate, type Node, Prefab } from "../../src/engine";

/**
 * How a view looks in the game. A file beside the view, named like its prefab (`AlertView.sample.ts`), exports one of two
 * functions: `open` shows the view in the game's own way, `fill` gets it from the gallery and puts something in it.
 */
interface Sample {
	open?(): void;
	fill?(view: Node): void;
}

const samples = Object.fromEntries(
	Object.entries(import.meta.glob<Sample>("../../src/**/*.sample.ts")).map(([file, load]) => [shortName(file), load]),
);

/** "UI/UIPrefabs/AlertView" and "AlertView.sample.ts" are both "AlertView". */
function shortName(path: string): string {
	return path.slice(path.lastIndexOf("/") + 1).replace(".sample.ts", "");
}

function findPrefab(name: string): Promise<Prefab> {
	for (const bundle of assets.bundles) {
		const path = bundle.paths().find((path) => shortName(path) === name && bundle.has(path, Prefab));
		if (!path) continue;
		return new Promise((resolve, reject) => {
			bundle.load(path, Prefab, null, (error, prefab) => (prefab ? resolve(prefab) : reject(error)));
		});
	}
	throw new Error(`There is no view "${name}"`);
}

function allNodes(): Node[] {
	const nodes = ["Canvas", "App"].map((path) => director.find(path)!);
	for (const node of nodes) nodes.push(...node.children);
	return nodes;
}

let ownNodes: Set<Node> | null = null;

/** Takes away what was shown before. */
function clear(): void {
	ownNodes ??= new Set(allNodes());
	for (const node of allNodes()) {
		if (ownNodes.has(node) || !node.parent || !ownNodes.has(node.parent)) continue;
		node.emit("remove", node);
		if (node.parent) node.destroy();
	}
}

/** Shows any prefab of the running game by its name, with sample data where there is some. */
const views = {
	names(): string[] {
		const prefabs = assets.bundles.flatMap((bundle) => bundle.paths().filter((path) => bundle.has(path, Prefab)));
		return [...new Set([...prefabs.map(shortName), ...Object.keys(samples)])].sort();
	},

	async show(name: string): Promise<void> {
		clear();
		const sample = await samples[name]?.();
		if (sample?.open) {
			sample.open();
			return;
		}
		const view = instantiate(await findPrefab(name));
		director.find("Canvas")?.addChild(view, 1000);
		sample?.fill?.(view);
	},
};

type Gallery = typeof views;

declare global {
	var gallery: Gallery;
}

globalThis.gallery = views;

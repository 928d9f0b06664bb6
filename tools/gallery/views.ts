import { MgrUi } from "../../src/core";
import { assets, director, instantiate, loop, type Node, Prefab, page, wait } from "../../src/engine";
import { PictureComponent } from "../../src/engine/visuals/picture-component";

/**
 * How a view looks in the game. A file beside the view, named like its prefab (`AlertView.sample.ts`), exports one of two
 * functions: `open` shows the view in the game's own way, `fill` gets it from the gallery and puts something in it.
 */
interface Sample {
	open?(): void;
	fill?(view: Node): void;
}

const ABOVE_ALL = 1000;
/** In tenths of a second. */
const LONGEST_LOAD = 100;

const files = import.meta.glob("../../src/**/*.sample.ts") as Record<string, () => Promise<Sample>>;
const samples = Object.fromEntries(Object.entries(files).map(([file, load]) => [shortName(file), load]));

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

/** Every node of the game's screen and of its overlays. */
function allNodes(): Set<Node> {
	const nodes = new Set(["Canvas", "App"].map((path) => director.find(path)!));
	for (const node of nodes) for (const child of node.children) nodes.add(child);
	return nodes;
}

let shown: Node[] = [];

/** Takes away what was shown before, in the game's own way where the view knows it. */
function clear(): void {
	MgrUi.Instance.closeAll(); // also what was still loading when it was asked for
	for (const node of shown) {
		if (node.parent) node.emit("remove", node);
		if (node.parent) node.destroy();
	}
}

/** Shows any prefab of the running game by its name, with sample data where there is some. */
const views = {
	clear,

	names(): string[] {
		const prefabs = assets.bundles.flatMap((bundle) => bundle.paths().filter((path) => bundle.has(path, Prefab)));
		return [...new Set([...prefabs.map(shortName), ...Object.keys(samples)])].sort();
	},

	async show(name: string): Promise<void> {
		const sample = await samples[name]?.();
		const prefab = sample?.open ? null : await findPrefab(name);
		clear();
		// the game goes on behind the view, so only what appears at this moment is the view's
		const before = allNodes();
		if (prefab) {
			const view = instantiate(prefab);
			director.find("Canvas")?.addChild(view, ABOVE_ALL);
			sample?.fill?.(view);
		} else sample?.open?.();
		const newcomers = () => [...allNodes()].filter((node) => !before.has(node) && before.has(node.parent!));
		// what the game opens may have to be loaded first, and the game soon says that it is still loading
		const isMissing = () => MgrUi.Instance.isComing || !newcomers().length;
		for (let tries = 0; tries < LONGEST_LOAD && isMissing(); tries++) await wait(0.1);
		shown = newcomers();
	},

	/** Whether everything that is seen at this moment has its pictures. */
	isComplete(): boolean {
		return ![...allNodes()].some(({ components }) =>
			components.some((part) => part instanceof PictureComponent && part.isIncomplete),
		);
	},

	/** The picture of this moment, shrunk to so many pixels: the red, green, blue and opacity of each, row by row. */
	photograph(width: number, height: number): Promise<number[]> {
		const small = new OffscreenCanvas(width, height).getContext("2d")!;
		small.imageSmoothingQuality = "high";
		return new Promise((resolve) => {
			loop.afterDraw(() => {
				small.drawImage(page.canvas!, 0, 0, width, height);
				resolve([...small.getImageData(0, 0, width, height).data]);
			});
		});
	},
};

type Gallery = typeof views;

declare global {
	var gallery: Gallery;
}

globalThis.gallery = views;

import { encipher } from "../core";
import { startTestGame, type TestGame } from "../core/testing";
import { AudioClip, assets, director, SkeletonData, SpriteFrame } from "../engine";
import type { MemoryContent } from "../engine/assets/memory-bundle";
import { assetReferences } from "../engine/assets/node-data";
import type { TreeSource } from "../engine/prefab";
import * as tables from "../tables";

type Contents = Record<"main" | "resources" | "Game", Record<string, MemoryContent>>;

const trees = Object.values(
	import.meta.glob<TreeSource | TreeSource[]>("../**/*.{prefab,scene}.ts", { eager: true, import: "default" }),
).flat();

/** What the start needs of the bundles: the real prefabs and scenes, with blank pictures, texts, tables and sounds. */
export function blankContents(): Contents {
	const emptyTable = encipher("{}");
	const contents: Contents = {
		main: {},
		resources: { "language/json/en": emptyTable, "language/json/zh": emptyTable },
		Game: {
			"Audios/bgm": new AudioClip("bgm.mp3", 60),
			"Spines/Effects/effects": new SkeletonData({}),
			"Spines/Effects/level_up": new SkeletonData({}),
		},
	};
	for (const reader of Object.values(tables)) {
		if ("Instance" in reader && "jsonFileName" in (reader.Instance ?? {}))
			contents.Game[`Cfgs/${(reader.Instance as tables.ICfgParse).jsonFileName}`] = emptyTable;
	}
	for (const tree of trees) {
		const bundle = tree.bundle as keyof Contents;
		contents[bundle][tree.path] = tree;
		for (const { $asset, bundle: other = bundle } of assetReferences(tree.root))
			contents[other as keyof Contents][$asset] ??= blankFrame();
	}
	return contents;
}

function blankFrame(): SpriteFrame {
	return new SpriteFrame(null, { x: 0, y: 0, w: 8, h: 8, rawW: 8, rawH: 8, offX: 0, offY: 0 });
}

/** Runs the launch scene over a fresh engine, as the page's boot does. */
export async function launchTestGame(contents = blankContents()): Promise<TestGame> {
	const game = await startTestGame({ bundles: contents, toleratesErrors: true });
	director.removePersistRootNode(game.app);
	assets.getBundle("main")!.loadScene("Splash", null, (_error, scene) => director.runScene(scene!, true));
	await game.run(0.1);
	return game;
}

import { AudioClip, SkeletonData, SpriteFrame } from "../engine";
import type { MemoryContent } from "../engine/assets/memory-bundle";
import { assetReferences } from "../engine/assets/node-data";
import type { TreeSource } from "../engine/prefab";

export type TestBundles = Record<string, Record<string, MemoryContent>>;

/** Bundles with these prefabs and scenes, a blank picture or figure for each one that they show, and the sound of buttons. */
export function bundlesOf(trees: readonly TreeSource[]): TestBundles {
	const bundles: TestBundles = { main: {}, resources: {}, Game: { "Audios/button": new AudioClip("button.mp3", 0.1) } };
	for (const tree of trees) {
		bundles[tree.bundle]![tree.path] = tree;
		for (const { $asset, kind, bundle = tree.bundle } of assetReferences(tree.root))
			bundles[bundle]![$asset] ??= kind === "skeleton" ? blankFigure() : blankFrame();
	}
	return bundles;
}

function blankFrame(): SpriteFrame {
	return new SpriteFrame(null, { x: 0, y: 0, w: 8, h: 8, rawW: 8, rawH: 8, offX: 0, offY: 0 });
}

function blankFigure(): SkeletonData {
	return new SkeletonData({ armature: [{ name: "blank", animation: [{ name: "standby", duration: 24 }] }] });
}

import { type Asset, type Bundle, Prefab, type SceneAsset, SpriteFrame, Texture } from "../../src/engine";
import { AssetLibrary, assets } from "../../src/engine/assets/assets";
import type { BundleFiles } from "../../src/engine/assets/bundle-files";
import type { NodeData } from "../../src/engine/assets/node-data";

/** What an asset is apart from its content: how it is known, and who keeps it. */
const OWN = new Set(["name", "path", "_onFree", "_isWanted", "_refCount", "_isValid", "wholes"]);

/** A tree that looks different now. */
export interface ChangedTree {
	readonly asset: Prefab | SceneAsset;
	readonly before: NodeData;
}

export interface Renewal {
	readonly assets: readonly Asset[];
	readonly trees: readonly ChangedTree[];
}

/** Gives the loaded assets of a bundle their content in another version. They stay the same objects, so all who hold one have it. */
export async function renewBundle(bundle: Bundle, version: string, scene: string): Promise<Renewal> {
	const library = new AssetLibrary();
	Object.assign(library, { root: assets.root, source: assets.source, versions: { [bundle.name]: version } });
	const [old, content] = [bundle, await library.fetchBundle(bundle.name)].map(({ content }) => content as BundleFiles);
	const renewed: [Asset, Asset][] = [];
	for (const [kind, shelf] of bundle.loaded) {
		if (kind === Texture) continue; // frames and figures bring their own
		for (const [path, asset] of shelf) {
			if (!content.kindsAt(path).includes(kind)) continue; // it was taken out; who has it may keep it
			if (filesOf(old, path) === filesOf(content, path)) continue;
			const fresh = await content.read(path, kind);
			if (tell(asset) !== tell(fresh)) renewed.push([asset, fresh]);
		}
	}
	// what is on the screen stays there until its successor can be drawn
	await Promise.all(
		renewed.map(async ([asset, fresh]) => {
			if (asset instanceof SpriteFrame && asset.texture?.isReady) await (fresh as SpriteFrame).texture?.fetchPixels();
		}),
	);
	const trees: ChangedTree[] = [];
	for (const [asset, fresh] of renewed) {
		if (asset instanceof Prefab) trees.push({ asset, before: asset.data });
		exchange(asset, fresh);
		fresh.free();
	}
	if (old.hasScene(scene) && old.manifest.scenes[scene] !== content.manifest.scenes[scene]) {
		const [{ data: before }, asset] = await Promise.all([old.readScene(scene), content.readScene(scene)]);
		if (JSON.stringify(before) !== JSON.stringify(asset.data)) trees.push({ asset, before });
	}
	bundle.content = content;
	for (const { asset } of trees) await bundle.fetchParts(asset);
	return { assets: renewed.map(([asset]) => asset), trees };
}

/** Where the content under a path comes from. Names of files tell what they hold. */
function filesOf({ manifest: { assets, pages } }: BundleFiles, path: string): string {
	return JSON.stringify(assets[path], (key, value) => (key === "page" ? pages[value] : value));
}

/** Everything that an asset holds, as a text; of pictures their address, whose name tells their content. */
function tell(asset: Asset): string {
	const content = Object.entries(asset).filter(([key]) => key !== "parts" && !OWN.has(key));
	return JSON.stringify(Object.fromEntries(content), (key, value) => (key === "texture" ? value?.url : value));
}

function exchange(one: Asset, other: Asset): void {
	const [a, b] = [one, other] as unknown as Record<string, unknown>[];
	for (const key of Object.keys(b)) if (!OWN.has(key)) [a[key], b[key]] = [b[key], a[key]];
}

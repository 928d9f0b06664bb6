import { UIPrefabs } from "../../src/core/const/prefabs";
import {
	type AssetReference,
	assetReferences,
	isAssetReference,
	mapReferences,
	type NodeData,
} from "../../src/engine/assets/node-data";
import type { TreeSource } from "../../src/engine/prefab";
import type { BundleWriter } from "./bundles";
import type { TreeSources } from "./jobs/readTrees";
import type { Clips } from "./skeletons";
import type { Fault } from "./sources";

/** What is loaded before any other bundle, so that all may refer to it. */
const ALWAYS_THERE = ["resources", "main"];

/**
 * Stores prefabs and scenes. A reference that names no bundle is looked up in the tree's own, then in those that are always
 * there; what nobody has is a fault.
 */
export function addTrees(
	bundles: ReadonlyMap<string, BundleWriter>,
	trees: TreeSources["trees"],
	{ clips, faults }: { clips: Clips; faults: Fault[] },
): void {
	const isThere = ({ kind, $asset }: AssetReference, bundle: string) =>
		Boolean(bundles.get(bundle)?.has($asset, kind)) ||
		(kind === "prefab" && trees.some((tree) => tree.kind === kind && tree.bundle === bundle && tree.path === $asset));

	const late = lateViews(trees);
	for (const { kind, bundle: own, path, root, file } of trees) {
		const found = withAssets(root, (reference) => {
			const places = reference.bundle ? [reference.bundle] : [own, ...ALWAYS_THERE];
			const home = places.find((bundle) => isThere(reference, bundle));
			if (!home) faults.push({ at: file, what: `${path}: there is no ${reference.kind} "${reference.$asset}"` });
			return !home || home === own ? reference : { ...reference, bundle: home };
		});
		for (const what of missingClips(root, clips)) faults.push({ at: file, what: `${path}: ${what}` });
		const bundle = bundles.get(own);
		if (!bundle) faults.push({ at: file, what: `there is no bundle "${own}"` });
		else if (bundle.has(path, kind)) faults.push({ at: file, what: `there is another ${kind} "${path}"` });
		else if (kind === "scene") bundle.addScene(path, { root: found });
		else bundle.add(path, "prefab", bundle.pack(late.has(path) ? "views" : "prefabs", path, { root: found }));
	}
}

/** The guide leads through the first fight, the stats stand below it, and quests make their rows ahead. */
const { GuideUI, GuideTextUI, MaskUI, QuestDailyItem, UserPropItem } = UIPrefabs;

/** Views that are loaded when they are opened, and that nothing shows before: the first fight need not wait for them. */
function lateViews(trees: TreeSources["trees"]): ReadonlySet<string> {
	const entries = Object.values(UIPrefabs).flat();
	const late = new Set<string>(entries.flatMap((entry) => ("lazy" in entry && entry.lazy ? entry.url : [])));
	for (const { url } of [GuideUI, GuideTextUI, MaskUI, QuestDailyItem, UserPropItem]) late.delete(url);
	const showParts = ({ root }: TreeSource) => {
		for (const { kind, $asset } of assetReferences(root)) {
			const part = kind === "prefab" && late.delete($asset) && trees.find(({ path }) => path === $asset);
			if (part) showParts(part);
		}
	};
	for (const tree of trees) if (!late.has(tree.path)) showParts(tree);
	return late;
}

/** Clips that figures of the tree are to play from the start, and don't have. */
function missingClips({ components = [], children = [] }: NodeData, clips: Clips): string[] {
	const own = components.flatMap(([, { skeletonData, clip }]) => {
		if (!isAssetReference(skeletonData) || !clip) return [];
		const known = clips.get(skeletonData.$asset);
		return known && !known.includes(String(clip)) ? [`"${skeletonData.$asset}" has no clip "${clip}"`] : [];
	});
	return [...own, ...children.flatMap((child) => missingClips(child, clips))];
}

function withAssets(data: NodeData, find: (reference: AssetReference) => AssetReference): NodeData {
	const change = (reference: object) => (isAssetReference(reference) ? find(reference) : reference);
	return {
		...data,
		...(data.components && {
			components: data.components.map(([name, fields]) => [name, mapReferences(fields, change) as typeof fields]),
		}),
		...(data.children && { children: data.children.map((child) => withAssets(child, find)) }),
	};
}

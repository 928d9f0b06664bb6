import { AssetPool, BUNDLE_NAMES, type PrefabEntry } from "../core";
import { assets, Prefab } from "../engine";

/** Whether a view is there yet. An empty prefab only keeps the place of one that is still to be made. */
export function isBuilt({ url }: PrefabEntry): boolean {
	const prefab = AssetPool.Instance.getPrefab(url);
	if (prefab) return (prefab.data.children ?? []).length > 0;
	return assets.getBundle(BUNDLE_NAMES.Game)?.has(url, Prefab) ?? false;
}

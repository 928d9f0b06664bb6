import { assets, Prefab } from "../../engine";
import { AssetPool } from "../assets/AssetPool";
import { BUNDLE_NAMES } from "../assets/AssetRes";
import type { PrefabEntry } from "../const";

/** Whether a view is there yet. An empty prefab only keeps the place of one that is still to be made. */
export function isBuilt({ url }: PrefabEntry): boolean {
	const prefab = AssetPool.Instance.getPrefab(url);
	if (prefab) return (prefab.data.children ?? []).length > 0;
	return assets.getBundle(BUNDLE_NAMES.Game)?.has(url, Prefab) ?? false;
}

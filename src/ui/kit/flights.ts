import { type NodeSource, node, prefabRef, use } from "../../engine/prefab";
import { UIAssetFlyView } from "../flights/UIAssetFlyView";

export const FLYING_ICON = "UI/UIPrefabs/UIAssetFlyIcon";

/** Lets icons fly to the counters of the screen that it stands in. */
export function assetFlights(name: string): NodeSource {
	return node(name, {}, [use(UIAssetFlyView, { prefab: prefabRef(FLYING_ICON, "Game") })]);
}

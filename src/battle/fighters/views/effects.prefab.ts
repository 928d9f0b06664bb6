/*
 * Builds the prefabs for hits and level-ups: a single node each, on which a `HurtView` drives the
 * `Skeleton` beside it through its `sp`, so the skeleton's data differs and the code doesn't.
 */
import { GamePrefabs, SPINE_DATA_PATH } from "../../../core";
import { Skeleton } from "../../../engine";
import { at, type NodeSource, node, prefab, skeleton, use } from "../../../engine/prefab";
import { HurtView } from "./HurtView";

function effectNode(name: string, effects: string): NodeSource {
	const skeletonData = skeleton(`${SPINE_DATA_PATH}/${effects}`);
	return node(name, {}, [use(Skeleton, { skeletonData }), use(HurtView, { sp: at("", Skeleton) })]);
}

export default [
	prefab("Game", GamePrefabs.Hurt.url, effectNode("HurtView", "effects")),
	prefab("Game", GamePrefabs.LvUp, effectNode("LevelUp", "level_up")),
];

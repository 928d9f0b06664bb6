import { UIPrefabs } from "../core";
import { componentClass } from "../engine";
import { type NodeSource, node, prefab, use } from "../engine/prefab";
import { STAND_IN_PREFABS } from "./standIns";

/** The layers that views open on, over a picture. */
function mainScreen(): NodeSource {
	const layers = [0, 1, 2].map((priority) => node(`priority${priority}`, { width: 750, height: 1334 }));
	return node("Game", { width: 750, height: 1334 }, [], layers);
}

export default [
	prefab("Game", UIPrefabs.Game.url, mainScreen()),
	...STAND_IN_PREFABS.map(({ url, viewComp }) => {
		const view = viewComp && componentClass(viewComp);
		return prefab("Game", url, node(url.slice(url.lastIndexOf("/") + 1), {}, view ? [use(view)] : []));
	}),
];

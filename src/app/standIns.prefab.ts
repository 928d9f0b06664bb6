import { componentClass } from "../engine";
import { node, prefab, use } from "../engine/prefab";
import { STAND_IN_PREFABS } from "./standIns";

export default STAND_IN_PREFABS.map(({ url, viewComp }) => {
	const view = viewComp && componentClass(viewComp);
	return prefab("Game", url, node(url.slice(url.lastIndexOf("/") + 1), {}, view ? [use(view)] : []));
});

import { UIPrefabs } from "../core";
import { componentClass, Skeleton, Sprite, Widget } from "../engine";
import { type ComponentSource, frame, type NodeSource, node, prefab, skeleton, use } from "../engine/prefab";
import { kitFrame, picture } from "../ui/kit";
import { STAND_IN_PREFABS } from "./standIns";

/** How much larger the meadow is here than in a battle, and where its upper edge lies. */
const ZOOM = 1.9;
const TOP = 818;

function layer(name: string, top: number, height: number): NodeSource {
	return node(name, { y: TOP - top * ZOOM, anchorY: 1, width: 1000 * ZOOM, height: height * ZOOM }, [
		use(Sprite, { sizeMode: "custom", spriteFrame: frame(`Layers/scene001/${name}`) }),
	]);
}

function figure(path: string, x: number, y: number, scale: number): NodeSource {
	return node(path.slice(path.lastIndexOf("/") + 1), { x, y, scale }, [
		use(Skeleton, { skeletonData: skeleton(path), clip: "standby" }),
	]);
}

function asLargeAsTheScreen(): ComponentSource {
	return use(Widget, { top: 0, bottom: 0, left: 0, right: 0 });
}

/** The hero resting on the meadow, and the layers that views open on. */
function mainScreen(): NodeSource {
	return node(
		"Game",
		{},
		[asLargeAsTheScreen()],
		[
			layer("sky", -40, 640),
			layer("far", 146, 344),
			layer("mid", 262, 260),
			node("grass", { y: -700, width: 750, height: 500, color: "#5DBE52" }, [
				use(Sprite, { sizeMode: "custom", spriteFrame: kitFrame("white") }),
			]),
			layer("ground", 376, 344),
			picture("shadow", "shadow", { y: -252, scale: 1.6 }),
			figure("Spines/plimber/41101", 0, -250, 1.5),
			...[0, 1, 2].map((priority) => node(`priority${priority}`, {}, [asLargeAsTheScreen()])),
		],
	);
}

export default [
	prefab("Game", UIPrefabs.Game.url, mainScreen()),
	...STAND_IN_PREFABS.map(({ url, viewComp }) => {
		const view = viewComp && componentClass(viewComp);
		return prefab("Game", url, node(url.slice(url.lastIndexOf("/") + 1), {}, view ? [use(view)] : []));
	}),
];

import { FEET } from "../../../content/world/feet";
import { scenes } from "../../../content/world/scenes";
import { GAME_SCENE_PATH } from "../../core";
import { Sprite } from "../../engine";
import { frame, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { LayerCtrl } from "./LayerCtrl";
import { SCREEN_FOOT } from "./measures";
import { SceneLayers } from "./SceneLayers";
import { SkyHeight } from "./ViewFit";

/** Neighbours overlap a little, or a line would show between them. */
const OVERLAP = 1.002;

const SCREEN_HEIGHT = 1334;
/** From here on down, the ground hides what is behind it. */
const BEHIND_GROUND = 400;

function heightOf(pixelsFromTop: number): number {
	return SCREEN_FOOT + SCREEN_HEIGHT - pixelsFromTop;
}

/** Four pictures, each nearer than the one before: what is further away follows the camera more. */
function backdrop(name: string): NodeSource {
	const picture = (layer: string) => use(Sprite, { sizeMode: "raw", spriteFrame: frame(`Layers/${name}/${layer}`) });
	const layer = (land: "far" | "mid" | "ground", moveScale: number) =>
		node(land, { y: heightOf(FEET[land]), anchorY: 0, scaleX: OVERLAP }, [
			picture(land),
			use(LayerCtrl, { moveScale }),
		]);
	return node(
		name,
		{},
		[use(SceneLayers)],
		[
			node("sky", { anchorY: 1, scaleX: OVERLAP }, [
				picture("sky"),
				use(LayerCtrl, { moveScale: 0.8 }),
				use(SkyHeight, { footY: heightOf(BEHIND_GROUND) }),
			]),
			layer("far", 0.6),
			layer("mid", 0.3),
			layer("ground", 0),
		],
	);
}

export default scenes.map(({ name }) => prefab("Game", `${GAME_SCENE_PATH}/${name}`, backdrop(name)));

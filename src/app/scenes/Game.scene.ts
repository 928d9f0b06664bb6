/*
 * Lays out the game scene: a canvas that carries Game, with the camera beneath it.
 */
import { Camera, Canvas } from "../../engine";
import { node, scene, use } from "../../engine/prefab";
import { Game } from "../../home";

export default scene("Game", "Game", [
	node("Canvas", { width: 750, height: 1334 }, [use(Canvas), use(Game)], [node("Main Camera", {}, [use(Camera)])]),
]);

/*
 * Lays out the launch scene: the opening picture, and after it a safe area with the version label
 * in its lower left corner. Start sits on the canvas and gets that label by its path, so whoever
 * renames a node on the way must change the path too.
 */
import { Camera, Canvas, Label, SafeArea, Widget } from "../../engine";
import { at, node, scene, use } from "../../engine/prefab";
import { INK, WHITE } from "../../ui/kit";
import { launchPicture } from "./launchPicture";
import { Start } from "./Start";

export default scene("main", "Splash", [
	node(
		"Canvas",
		{ width: 750, height: 1334 },
		[use(Canvas), use(Start, { versionLabel: at("Canvas/safeArea/version", Label) })],
		[
			launchPicture(),
			node(
				"safeArea",
				{},
				[use(SafeArea)],
				[
					node("version", { color: WHITE, anchorX: 0, anchorY: 0 }, [
						use(Label, { string: "Label", fontSize: 26, outline: INK }),
						use(Widget, { left: 14, bottom: 8 }),
					]),
				],
			),
			node("Main Camera", {}, [use(Camera)]),
		],
	),
]);

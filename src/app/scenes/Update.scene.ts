import { Camera, Canvas, Label, Sprite } from "../../engine";
import { at, node, scene, use } from "../../engine/prefab";
import { heading, kitFrame, stretched } from "../../ui/kit";
import { HallUpdateUI } from "../update/HallUpdateUI";
import { launchPicture } from "./launchPicture";

/** Installed apps come here when a newer version is out. */
export default scene("main", "Update", [
	node(
		"Canvas",
		{ width: 750, height: 1334 },
		[
			use(Canvas),
			use(HallUpdateUI, {
				versionLabel: at("Canvas/version", Label),
				remoteVersionLabel: at("Canvas/remoteVersion", Label),
				progressLabel: at("Canvas/progress", Label),
				progressSprite: at("Canvas/bar/fill", Sprite),
			}),
		],
		[
			launchPicture(),
			heading("version", { y: -400, size: 26 }),
			heading("remoteVersion", { y: -440, size: 26 }),
			stretched("bar", "bar", { width: 560, height: 34, y: -500 }, [
				node("fill", { width: 550, height: 24 }, [
					use(Sprite, { type: "filled", sizeMode: "custom", spriteFrame: kitFrame("bar-yellow") }),
				]),
			]),
			heading("progress", { y: -545, size: 26, box: [700, 34] }),
			node("Main Camera", {}, [use(Camera)]),
		],
	),
]);

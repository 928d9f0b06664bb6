import { Sprite } from "../../engine";
import { frame, type NodeSource, node, use } from "../../engine/prefab";
import { LowScreen } from "../../ui/LowScreen";

/** The picture that the game opens with, which reaches beyond its node to fill taller screens; the loading overlay shows it too, so that the two go over into each other. */
export function launchPicture(): NodeSource {
	return node("background", { width: 750, height: 1334 }, [
		use(LowScreen),
		use(Sprite, { sizeMode: "custom", spriteFrame: frame("loading", "main") }),
	]);
}

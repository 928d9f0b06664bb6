/*
 * Declares the 54 by 54 icon; its custom size mode keeps pictures assigned later from resizing it.
 */
import { Sprite } from "../../engine";
import { node, prefab, use } from "../../engine/prefab";
import { FLYING_ICON } from "../kit";

export default prefab(
	"Game",
	FLYING_ICON,
	node("UIAssetFlyIcon", { width: 54, height: 54 }, [use(Sprite, { sizeMode: "custom" })]),
);

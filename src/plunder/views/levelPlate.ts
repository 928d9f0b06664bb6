/*
 * Builds the level sign as a prefab node and, separately, the bindings by which a component
 * reaches the sign's parts. The two depend on each other: the child names given in the first are
 * the last steps of the paths in the second.
 */
import { Label, Sprite } from "../../engine";
import { at, frame, type NodeSource, node } from "../../engine/prefab";
import { heading, type Place } from "../../ui/kit";
import { landPicture } from "./landPicture";

/** The sign with a building's level: "level" on "plate", or "max" at the highest one. */
export function levelPlate(name: string, place: Place): NodeSource {
	return node(
		name,
		{ ...place },
		[],
		[
			landPicture("plate", "plate"),
			heading("level", { size: 34, y: 1 }),
			heading("max", { lang: "Max", size: 28, y: 1, box: [80, 34], active: false }),
		],
	);
}

/**
 * `path` leads to the node that `levelPlate` built. The frames stand in order: ordinary plate
 * first, then the one for the highest level.
 */
export const plateFields = (path: string) => ({
	lvLabel: at(`${path}/level`, Label),
	maxLvLabelNode: at(`${path}/max`),
	lvBgSprite: at(`${path}/plate`, Sprite),
	lvBgFrame: [frame("UI/Images/Land/plate", "Game"), frame("UI/Images/Land/plate-max", "Game")],
});

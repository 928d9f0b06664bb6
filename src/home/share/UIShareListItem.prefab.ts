/*
 * Lays out one friend's cell in its uninvited state, with light and tick inactive.
 * UIShareListItem.show later swaps them with the present.
 */
import { UIPrefabs } from "../../core";
import { at, node, prefab, use } from "../../engine/prefab";
import { gamePicture, heading, picture, stretched } from "../../ui/kit";
import { homePicture } from "../homePicture";
import { PRESENTS } from "./MgrShare";
import { UIShareListItem } from "./UIShareListItem";

/**
 * Exported because the share window takes the height of its row of friends from it.
 */
export const FRIEND = { width: 164, height: 196 };
/**
 * Present and tick can share one spot, as only one of them shows at a time.
 */
const FOOT = { y: -60 };

export default prefab(
	"Game",
	UIPrefabs.UIShareListItem.url,
	stretched(
		"UIShareListItem",
		"cell-gold",
		{ ...FRIEND, components: [use(UIShareListItem, { present: at("present"), invited: [at("light"), at("check")] })] },
		[
			picture("light", "glow", { y: 34, scale: 0.8, color: "#FFC94D", active: false }),
			homePicture("friend", "invite", { y: 34, scale: 1.25 }),
			node(
				"present",
				FOOT,
				[],
				[
					gamePicture("gem", "UI/Images/Icon/Icon/gem", { x: -32, scale: 0.5 }),
					heading("count", { text: `${PRESENTS.invitation}`, x: 24, size: 36, box: [76, 46] }),
				],
			),
			picture("check", "check", { ...FOOT, active: false }),
		],
	),
);

/*
 * Builds the small "+50" line: an icon, the count and a green bonus side by side in a layout that
 * grows with them. The icon lies in a box of fixed size, and it is this box that the layout
 * places. `UIRewardPop` fills in the texts and hides the bonus if there is none.
 */
import { COLOR_GREEN, UIPrefabs } from "../../core";
import { Label, Layout, Sprite } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { UIIcon } from "../items";
import { heading } from "../kit";
import { UIRewardPop } from "./UIRewardPop";

export default prefab(
	"Game",
	UIPrefabs.RewardPop.url,
	node(
		"UIRewardPop",
		{ height: 60 },
		[
			use(Layout, { resize: "container", spacingX: 14 }),
			use(UIRewardPop, {
				icon: at("box/icon", UIIcon),
				countLabel: at("count", Label),
				extraLabel: at("extra", Label),
			}),
		],
		[
			node(
				"box",
				{ width: 54, height: 54 },
				[],
				[node("icon", { width: 54, height: 54 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)])],
			),
			heading("count", { size: 36 }),
			heading("extra", { size: 36, color: COLOR_GREEN }),
		],
	),
);

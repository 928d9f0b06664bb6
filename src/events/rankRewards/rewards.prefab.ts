/*
 * Builds two prefabs: the window with the earnings of a fight, and the cell for a single present.
 * The window's component finds its nodes by path, so the names given to earning and button must
 * match the paths in use.
 */
import { UIPrefabs } from "../../core";
import { Button, Label } from "../../engine";
import { at, type NodeSource, node, prefab, use } from "../../engine/prefab";
import {
	button,
	CELL,
	cellFields,
	cellParts,
	gamePicture,
	heading,
	MUTED,
	picture,
	popup,
	sentence,
} from "../../ui/kit";
import { UIRankRewardItem } from "./UIRankRewardItem";
import { UIRankRewardView } from "./UIRankRewardView";

/**
 * Also places the button: 84 - 560 / 2 puts it at y -196, which stays 84 above the lower edge when
 * the height changes.
 */
const HEIGHT = 560;

/** Something with light turning behind it, and how much of it. */
function earning(name: string, icon: string, x: number): NodeSource {
	// The icon's name serves twice, as the picture's file name and as the language key of the
	// caption, so a new earning needs both under one name.
	return node(
		name,
		{ x, y: 36 },
		[],
		[
			picture("rays", "rays", { y: 30, scale: 0.62, color: "#FFC93C", opacity: 150 }),
			gamePicture("icon", `UI/Images/Icon/Icon/${icon}`, { y: 30, scale: 2 }),
			heading("count", { size: 50, y: -70, box: [220, 64] }),
			sentence("name", { lang: icon, size: 26, y: -122, color: MUTED, box: [220, 36] }),
		],
	);
}

export default [
	prefab(
		"Game",
		UIPrefabs.UIRankRewardView.url,
		popup(
			"UIRankRewardView",
			{ width: 620, height: HEIGHT, title: "", ribbon: "gold", after: 0.8, festive: true },
			[
				use(UIRankRewardView, {
					btnClose: at("panel/close", Button),
					skinNode1: at("panel/applause/rays"),
					skinNode2: at("panel/ribbons/rays"),
					rankPointLabel: at("panel/applause/count", Label),
					rankCointLabel: at("panel/ribbons/count", Label),
					titleLabel: at("panel/ribbon/title", Label),
				}),
			],
			[
				earning("applause", "item_applause", -140),
				earning("ribbons", "item_rosette", 140),
				button("close", { lang: "dungeon_receive", width: 300, y: 84 - HEIGHT / 2 }),
			],
		),
	),
	prefab(
		"Game",
		"UI/UIPrefabs/RankAct/UIRankRewardItem",
		node("UIRankRewardItem", { width: CELL, height: CELL }, [use(UIRankRewardItem, cellFields)], cellParts()),
	),
];

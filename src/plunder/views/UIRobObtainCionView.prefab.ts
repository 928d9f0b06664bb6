/*
 * Lays out the popup for collected coins and experience and ties its nodes to the fields of the
 * view. The paths given to `at` and the node names further down must agree. The `coins` row starts
 * empty, since the view fills it from `itemPrefab`.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, Layout } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import { button, heading, inset, picture, popup, sentence } from "../../ui/kit";
import { UIRobObtainCionView } from "./UIRobObtainCionView";

const WIDTH = 600;
const HEIGHT = 476;
/**
 * Heights count from the panel's middle: `TOP - 150` is 238 - 150 = 88, and `82 - TOP` lies 82
 * above the lower edge.
 */
const TOP = HEIGHT / 2;

export default prefab(
	"Game",
	UIPrefabs.UIRobObtainCionView.url,
	popup(
		"UIRobObtainCionView",
		{ width: WIDTH, height: HEIGHT, title: "rob_collected", ribbon: "gold" },
		[
			use(UIRobObtainCionView, {
				btnClose: at("panel/close", Button),
				expLabel: at("panel/experience/amount", Label),
				content: at("panel/coins"),
				itemPrefab: prefabRef("UI/UIPrefabs/Rob/UIRobLevelUpRewardItem"),
			}),
		],
		[
			node("coins", { y: TOP - 150, height: 110 }, [use(Layout, { resize: "container", spacingX: 26 })]),
			inset("experience", { y: TOP - 272, width: 470, height: 76 }, [
				picture("star", "star", { x: -196, y: 1, scale: 0.95 }),
				sentence("word", { lang: "rob_experience", x: -160, y: 1, size: 27, align: "left", box: [250, 40] }),
				heading("amount", { x: 212, y: 1, size: 34, color: "#9CF57A", align: "right", box: [120, 44] }),
			]),
			button("close", { lang: "common_prompt_ok", width: 270, y: 82 - TOP }),
		],
	),
);

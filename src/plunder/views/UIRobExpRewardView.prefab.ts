/*
 * Builds the popup around the list of plunder levels and ties the list and the closing cross to
 * UIRobExpRewardView. The rows come from the UIRobExpRewardItem template.
 */
import { UIPrefabs } from "../../core";
import { Button } from "../../engine";
import { at, prefab, use } from "../../engine/prefab";
import { ListView } from "../../ui";
import { closeButton, inset, list, popup } from "../../ui/kit";
import { UIRobExpRewardView } from "./UIRobExpRewardView";

const WIDTH = 660;
const HEIGHT = 940;
/**
 * The size of the inset. The list inside takes the full width but 16 less in height, so 784 of the
 * 800.
 */
const LIST = { width: 590, height: 800 };

export default prefab(
	"Game",
	UIPrefabs.UIRobExpRewardView.url,
	popup(
		"UIRobExpRewardView",
		{ width: WIDTH, height: HEIGHT, title: "rob_rewards", cross: closeButton("close") },
		[use(UIRobExpRewardView, { listView: at("panel/levels/list", ListView), btnClose: at("panel/close", Button) })],
		[
			inset("levels", { ...LIST, y: -22 }, [
				list("list", {
					width: LIST.width,
					height: LIST.height - 16,
					template: "UI/UIPrefabs/Rob/UIRobExpRewardItem",
					spacing: { x: 0, y: 10 },
					margin: { x: 0, y: 8, width: 0, height: 8 },
				}),
			]),
		],
	),
);

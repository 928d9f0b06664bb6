/*
 * Lays out one row of the plunder level list: the level on its plate, the reward cell, name and
 * amount, and a tick for levels already reached. The paths given to UIRobExpRewardItem have to
 * match the node names in the tree below. Its frames are picked by index, so their order matters:
 * faces holds current, past and coming, and lvBgFrames holds current and other.
 */
import { ButtonAudio } from "../../core";
import { Button, Label, Sprite } from "../../engine";
import { at, frame, node, prefab, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import { edgedRow, GAIN, heading, kitFrame, picture, sentence, stretched } from "../../ui/kit";
import { iconPlace } from "./iconPlace";
import { landPicture } from "./landPicture";
import { UIRobExpRewardItem } from "./UIRobExpRewardItem";

/**
 * Shared by the root and its ground, so the paper covers the whole row; the width is 20 less than
 * the 590 of the list that shows it.
 */
const EXP_ROW = { width: 570, height: 116 };

export default prefab(
	"Game",
	"UI/UIPrefabs/Rob/UIRobExpRewardItem",
	node(
		"UIRobExpRewardItem",
		EXP_ROW,
		[
			use(UIRobExpRewardItem, {
				bg: at("ground", Sprite),
				face: at("ground/face", Sprite),
				faces: [kitFrame("row-own"), kitFrame("row-done"), kitFrame("row")],
				icon: at("reward/icon", UIIcon),
				rewardBtn: at("reward", Button),
				gou: at("done"),
				lvLabel: at("level/number", Label),
				nameLabel: at("name", Label),
				numLabel: at("amount", Label),
				lvBg: at("level/plate", Sprite),
				lvBgFrames: [frame("UI/Images/Land/plate-max"), frame("UI/Images/Land/plate")],
			}),
		],
		[
			edgedRow("ground", EXP_ROW),
			node(
				"level",
				{ x: -208, y: 3 },
				[],
				[landPicture("plate", "plate", { scale: 1.1 }), heading("number", { size: 36, y: 1 })],
			),
			stretched(
				"reward",
				"cell-gold",
				{ x: -88, y: 3, width: 92, height: 92, components: [use(Button), use(ButtonAudio)] },
				[iconPlace("icon", 70, { y: 2 })],
			),
			sentence("name", { x: -26, y: 22, size: 27, align: "left", box: [236, 36] }),
			sentence("amount", { x: -26, y: -16, size: 27, color: GAIN, align: "left", box: [200, 36] }),
			picture("done", "done", { x: 246, y: 3, scale: 1.1 }),
		],
	),
);

import { ButtonAudio } from "../../core";
import { Button, Label, Sprite } from "../../engine";
import { at, frame, node, prefab, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import { heading, picture, stretched } from "../../ui/kit";
import { iconPlace } from "./iconPlace";
import { landPicture } from "./landPicture";
import { UIRobExpRewardItem } from "./UIRobExpRewardItem";

export const EXP_ROW = { width: 560, height: 112 };

export default prefab(
	"Game",
	"UI/UIPrefabs/Rob/UIRobExpRewardItem",
	node(
		"UIRobExpRewardItem",
		EXP_ROW,
		[
			use(UIRobExpRewardItem, {
				bg: at("ground"),
				icon: at("reward/icon", UIIcon),
				rewardBtn: at("reward", Button),
				gou: at("done"),
				lvLabel: at("level/number", Label),
				numLabel: at("amount", Label),
				lvBg: at("level/plate", Sprite),
				lvBgFrames: [frame("UI/Images/Land/plate-max"), frame("UI/Images/Land/plate")],
			}),
		],
		[
			stretched("ground", "plank", EXP_ROW),
			node(
				"level",
				{ x: -200 },
				[],
				[landPicture("plate", "plate", { scale: 1.25 }), heading("number", { size: 38, y: 1 })],
			),
			stretched("reward", "cell-gold", { x: -40, width: 92, height: 92, components: [use(Button), use(ButtonAudio)] }, [
				iconPlace("icon", 70, { y: 2 }),
			]),
			heading("amount", { x: 24, size: 34, align: "left", box: [140, 46] }),
			picture("done", "done", { x: 226, scale: 1.2 }),
		],
	),
);

/*
 * Builds the node for the double speed button. Its face holds two layers, "off" with a video sign
 * and "on" with the time left, and UIDoubleSpeed receives both along with the time label. The
 * paths given to it must follow the names of the nodes below.
 */
import { ButtonAudio } from "../../core";
import { Button, Label } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { RewardedButton } from "../../ui";
import { heading, type Place, picture, stretched } from "../../ui/kit";
import { UIDoubleSpeed } from "./UIDoubleSpeed";

const SIZE = { width: 86, height: 78 };

/** The button for double speed. Keep it out of what hides during a fight: only while it shows does its time run. */
export function doubleSpeed(name: string, place: Place = {}): NodeSource {
	// SIZE is spread after the place, so a caller can move the button but not resize it.
	return node(
		name,
		{ ...place, ...SIZE },
		[
			use(Button, { target: at("./face") }),
			use(ButtonAudio),
			use(RewardedButton),
			use(UIDoubleSpeed, {
				lastTimeLabel: at("./face/on/time", Label),
				grayNode: at("./face/off"),
				doubleNode: at("./face/on"),
			}),
		],
		[
			stretched("face", "button-blue", SIZE, [
				node(
					"off",
					{},
					[],
					[heading("factor", { text: "x2", size: 36, y: 4 }), picture("video", "video", { x: 32, y: 30, scale: 0.5 })],
				),
				stretched("on", "button-yellow", SIZE, [
					heading("factor", { text: "x2", size: 32, y: 15 }),
					heading("time", { size: 22, y: -15, box: [SIZE.width - 16, 26] }),
				]),
			]),
		],
	);
}

import { ButtonAudio, type RED_DOT } from "../../core";
import { Button } from "../../engine";
import { type NodeSource, node, use } from "../../engine/prefab";
import { badge, heading, type Place } from "../../ui/kit";
import { homePicture } from "../homePicture";

export interface SideButtonOptions extends Place {
	icon: string;
	/** Language id of the word below it. */
	lang: string;
	redDot?: RED_DOT;
}

/** A picture beside the battle that opens a view. */
export function sideButton(name: string, { icon, lang, redDot, ...place }: SideButtonOptions): NodeSource {
	return node(
		name,
		{ ...place, width: 84, height: 80 },
		[use(Button), use(ButtonAudio)],
		[
			homePicture("icon", icon, { y: 8 }),
			heading("word", { lang, size: 20, y: -27, box: [96, 28] }),
			...(redDot === undefined ? [] : [badge("badge", redDot, { x: 30, y: 32 })]),
		],
	);
}

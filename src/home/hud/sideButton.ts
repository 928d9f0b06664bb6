/*
 * Builds one button as a node tree: picture and word, plus a foot and a badge where the options
 * ask for them. Position options pass through to the node, but its size is fixed here.
 */
import { ButtonAudio, type RED_DOT } from "../../core";
import { Button } from "../../engine";
import { type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { badge, heading, type Place } from "../../ui/kit";
import { homePicture } from "../homePicture";

export interface SideButtonOptions extends Place {
	icon: string;
	/** Language id of the word below it. */
	lang: string;
	redDot?: RED_DOT;
	/** Stands below the word. */
	foot?: NodeSource;
	components?: ComponentSource[];
}

const FOOT_HEIGHT = 22;

/** A picture beside the battle that opens a view. */
export function sideButton(
	name: string,
	{ icon, lang, redDot, foot, components = [], ...place }: SideButtonOptions,
): NodeSource {
	// A foot makes the button 102 high instead of 80. Raising the picture from 10 to 21 keeps it
	// 30 below the upper edge.
	const lift = foot ? FOOT_HEIGHT / 2 : 0;
	// Comparing with undefined keeps a badge whose enum value is 0.
	return node(
		name,
		{ ...place, width: 84, height: 80 + 2 * lift },
		[use(Button), use(ButtonAudio), ...components],
		[
			homePicture("icon", icon, { y: 10 + lift, scale: 0.9 }),
			heading("word", { lang, size: 20, y: lift - 27, box: [96, 28] }),
			...(foot ? [node("foot", { y: -30 - lift }, [], [foot])] : []),
			...(redDot === undefined ? [] : [badge("badge", redDot, { x: 28, y: 20 + lift, scale: 0.85 })]),
		],
	);
}

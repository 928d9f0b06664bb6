import { ButtonAudio } from "../../core/audio/ButtonAudio";
import { Button, Sprite } from "../../engine";
import { type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { ViewAnimClickClose } from "../anim/ViewAnimClickClose";
import { RewardedButton } from "../video/RewardedButton";
import { icon } from "./icons";
import { heading } from "./labels";
import { kitFrame, picture, stretched } from "./pictures";
import { type Place, placeOf } from "./place";

/** Green upgrades and confirms, yellow rewards, blue is neutral, red dangerous, grey cannot be afforded. */
export type ButtonColor = "green" | "yellow" | "blue" | "red" | "purple" | "pink" | "grey";

/** Heights, each with the text size that suits it. */
const SIZES = {
	small: { height: 58, fontSize: 26 },
	medium: { height: 76, fontSize: 32 },
	large: { height: 96, fontSize: 40 },
} as const;

const ICON_SIZE = 64;

export interface ButtonOptions extends Place {
	color?: ButtonColor;
	size?: keyof typeof SIZES;
	width?: number;
	text?: string;
	/** The text of this language id instead. */
	lang?: string;
	/** A small kit picture before the text. */
	icon?: string;
	/** Its second tap would undo the first, or do something else by then: two quick ones count as one. */
	isOnce?: boolean;
	components?: ComponentSource[];
}

/** A button with a text, which lies in its child "label". */
export function button(name: string, options: ButtonOptions = {}): NodeSource {
	const { color = "green", size = "large", width = 250, text, lang, icon, isOnce, components = [] } = options;
	const { height, fontSize } = SIZES[size];
	const margin = icon ? fontSize / 2 : 22;
	const iconSize = icon ? fontSize * 1.3 : 0;
	const room = icon ? iconSize + 6 : 0;
	return node(
		name,
		{ ...placeOf(options), width, height },
		[...pressable(`button-${color}`, isOnce), ...components],
		[
			...(icon
				? [picture("icon", icon, { x: (iconSize - width) / 2 + margin, y: 4, scale: iconSize / ICON_SIZE })]
				: []),
			heading("label", {
				text,
				lang,
				size: fontSize,
				x: room / 2,
				y: 4,
				box: [width - 2 * margin - room, height - 16],
			}),
		],
	);
}

/** A button with its price beside the text: an icon of some 64 pixels, and the number in "cost/count". */
export function costButton(name: string, price: NodeSource, options: ButtonOptions = {}): NodeSource {
	const { color = "green", size = "large", width = 290, lang, isOnce, components = [] } = options;
	const { height, fontSize } = SIZES[size];
	const room = 122;
	return node(
		name,
		{ ...placeOf(options), width, height },
		[...pressable(`button-${color}`, isOnce), ...components],
		[
			heading("label", { lang, size: fontSize, x: -room / 2 - 12, y: 4, box: [width - room - 62, height - 16] }),
			stretched("cost", "pill", { width: room, height: 46, x: (width - room) / 2 - 14, y: 4 }, [
				node("place", { x: 14 - room / 2, scale: 0.72 }, [], [price]),
				heading("count", { size: 26, x: 18, box: [room - 52, 36] }),
			]),
		],
	);
}

/** A medium button with its price below the text: an item's icon, and the number in "cost". */
export function paidButton(name: string, item: string, options: ButtonOptions = {}): NodeSource {
	const source = button(name, { width: 200, ...options, size: "medium" });
	const [label] = source.children!;
	return {
		...source,
		children: [
			{ ...label, props: { ...label!.props, y: 15, height: 32 } },
			icon("icon", item, { x: -34, y: -15, size: 32 }),
			heading("cost", { x: 18, y: -15, size: 24, box: [90, 30] }),
		],
	};
}

/** A button that pays for a video: its view sets the `offer` of the `RewardedButton` on it. */
export function videoButton(name: string, options: ButtonOptions = {}): NodeSource {
	const components = [...(options.components ?? []), use(RewardedButton)];
	return button(name, { color: "yellow", icon: "video", ...options, components });
}

/** The red cross at the upper right corner of a popup. */
export function closeButton(name: string, place: Place = {}): NodeSource {
	return node(name, { ...placeOf(place), width: 64, height: 67 }, pressable("close"));
}

/** The same cross for a popup that needs no more than to close. */
export function closingCross(name: string, place: Place = {}): NodeSource {
	return node(name, { ...placeOf(place), width: 64, height: 67 }, [...pressable("close"), use(ViewAnimClickClose)]);
}

/** A square button that shows one kit picture. */
export function iconButton(name: string, icon: string, place: Place = {}): NodeSource {
	return node(name, { ...placeOf(place), width: 64, height: 67 }, pressable("round"), [
		picture("icon", icon, { y: 4, scale: 0.7 }),
	]);
}

/** Turns to the page on that side. */
export function pageArrow(name: string, side: "left" | "right", place: Place = {}): NodeSource {
	return node(name, { ...placeOf(place), width: 48, height: 56 }, [
		use(Sprite, { sizeMode: "raw", spriteFrame: kitFrame(`arrow-${side}`) }),
		use(Button),
		use(ButtonAudio),
	]);
}

function pressable(frameName: string, isOnce?: boolean): ComponentSource[] {
	return [
		use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame(frameName) }),
		use(Button, { transition: "sprite", pressedSprite: kitFrame(`${frameName}-pressed`), isOnce }),
		use(ButtonAudio),
	];
}

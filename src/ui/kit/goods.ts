import { ButtonAudio } from "../../core";
import { Button, Sprite } from "../../engine";
import { type NodeSource, node, use } from "../../engine/prefab";
import { icon } from "./icons";
import { heading } from "./labels";
import { kitFrame, picture, stretched } from "./pictures";

/** How a good on a stall is laid out: its size, and the middles of its picture and of its button. */
export interface GoodShape {
	readonly size: { readonly width: number; readonly height: number };
	readonly picture: { readonly x: number; readonly y: number; readonly scale: number };
	readonly buy: { readonly x: number; readonly y: number; readonly width: number };
}

const SIZE = { width: 156, height: 232 };

/** Four of these stand side by side. */
export const SMALL_GOOD: GoodShape = {
	size: SIZE,
	picture: { x: 0, y: 36, scale: 1.35 },
	buy: { x: 0, y: 38 - SIZE.height / 2, width: 138 },
};

export interface GoodOptions {
	/** Name of the icon of the coin that it costs. */
	coin: string;
	/** Language id of what stands in the button's place when it is sold. */
	sold: string;
	more?: NodeSource[];
}

/**
 * The parts of a good: "ground", the frame of its quality, which explains it at a tap, "icon", "count", "buy" with its
 * "price", and "sold".
 */
export function goodParts(
	{ size, picture: place, buy }: GoodShape,
	{ coin, sold, more = [] }: GoodOptions,
): NodeSource[] {
	const side = 64 * place.scale + 40;
	return [
		stretched("card", "row", size),
		stretched("ground", "cell-gold", {
			x: place.x,
			y: place.y,
			width: side,
			height: side,
			components: [use(Button, { transition: "none" }), use(ButtonAudio)],
		}),
		node("icon", { ...place }, [use(Sprite, { sizeMode: "raw" })]),
		heading("count", {
			size: 25,
			align: "right",
			x: place.x + 32 * place.scale + 6,
			y: place.y - 32 * place.scale,
			box: [size.width - 40, 32],
		}),
		...more,
		stretched(
			"buy",
			"button-green",
			{
				...buy,
				height: 60,
				components: [
					use(Button, { transition: "sprite", pressedSprite: kitFrame("button-green-pressed") }),
					use(ButtonAudio),
				],
			},
			[
				icon("icon", coin, { x: 28 - buy.width / 2, y: 4, size: 40 }),
				heading("price", { size: 28, x: 16, y: 4, box: [buy.width - 64, 38] }),
			],
		),
		node(
			"sold",
			{ x: buy.x, y: buy.y },
			[],
			[picture("mark", "done", { x: -44 }), heading("text", { lang: sold, size: 26, x: 18, box: [90, 36] })],
		),
	];
}

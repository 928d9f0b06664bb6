import { Label, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { INK } from "./colors";
import { heading } from "./labels";
import { kitFrame, stretched } from "./pictures";

/** The size of a card. Ornaments of the higher qualities reach up to 30 pixels beyond its upper edge. */
export const CARD = { width: 156, height: 207 };
/** The window for the portrait, and the strip below it for a name or a bar. */
const CARD_WINDOW = { y: 16, width: 132, height: 149 };
/** A padlock on who is still to be found: in the place of the level, so that the face is seen. */
export const CARD_LOCK = { x: -44, y: -38, scale: 0.8 };
const CARD_FOOT = { y: -78, width: 136, height: 36 };

/**
 * The parts of a card with a portrait in the frame of its quality, for the node that carries the item's component, which gets
 * `cardFields`: "quality", "icon", "level" in a dark capsule, and "name" in the foot. With `up` they stand higher.
 */
export function cardParts({ up = 0, levelWidth = 66 } = {}): NodeSource[] {
	const { width, height } = CARD_WINDOW;
	const y = CARD_WINDOW.y + up;
	const foot = y - height / 2;
	return [
		node("quality", { ...CARD, y: up }, [use(Sprite, { sizeMode: "raw", spriteFrame: kitFrame("card-1") })]),
		node("icon", { y: y - 2, width: width - 6, height: width - 6 }, [use(Sprite, { sizeMode: "custom" })]),
		stretched(
			"level",
			"tag",
			{ x: (levelWidth + 2 - width) / 2, y: foot + 16, width: levelWidth, height: 28, color: INK },
			[heading("text", { size: 21, box: [levelWidth - 8, 26] })],
		),
		heading("name", { y: CARD_FOOT.y + up, size: 23, box: [CARD_FOOT.width, 30] }),
	];
}

const QUALITIES = [1, 2, 3, 4, 5, 6, 7];

export const cardFields = {
	qualitySprite: at("./quality", Sprite),
	qualityFrames: QUALITIES.map((quality) => kitFrame(`card-${quality}`)),
	iconSprite: at("./icon", Sprite),
};

export const cardLevelLabel = at("./level/text", Label);
export const cardNameLabel = at("./name", Label);

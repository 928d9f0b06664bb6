import { ButtonAudio } from "../../core";
import { Sprite, Toggle } from "../../engine";
import { at, type ComponentSource, frame, type NodeSource, node, use } from "../../engine/prefab";
import { CELL, heading, picture, stretched } from "../../ui/kit";
import type { Place } from "../../ui/kit/place";

/** How much of something the player has: the number is in "amount". */
export function balance(name: string, icon: string, options: Place & { width?: number }): NodeSource {
	const { width = 150, ...place } = options;
	return stretched(name, "pill", { ...place, width, height: 44 }, [
		node("icon", { x: 10 - width / 2, width: 50, height: 50 }, [
			use(Sprite, { sizeMode: "custom", spriteFrame: frame(`UI/Images/Icon/Icon/${icon}`) }),
		]),
		heading("amount", { x: 14, y: 1, size: 27, box: [width - 62, 38] }),
	]);
}

/** A cell that can be chosen among its neighbours; `component` gets `itemToggleFields`. */
export function itemToggle(name: string, component: ComponentSource, place: Place): NodeSource {
	const size = { width: CELL, height: CELL };
	return node(
		name,
		{ ...place, ...size },
		[use(Toggle, { checkMark: at("./chosen") }), use(ButtonAudio), component],
		[
			stretched("cell", "cell-gold", size),
			node("icon", { y: 3, width: 78, height: 78 }, [use(Sprite, { sizeMode: "custom" })]),
			stretched("chosen", "ring", { width: CELL + 12, height: CELL + 12, color: "#FF8A3C", active: false }),
			picture("worn", "done", { x: CELL / 2 - 8, y: CELL / 2 - 8, active: false }),
		],
	);
}

export const itemToggleFields = { iconSprite: at("./icon", Sprite), equipedFlg: at("./worn") };

/** Places in one row, from the left. */
export const inRow = (index: number, count: number, step: number) => (index - (count - 1) / 2) * step;

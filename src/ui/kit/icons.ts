import { Sprite } from "../../engine";
import { type ComponentSource, frame, type NodeSource, node, use } from "../../engine/prefab";
import { heading } from "./labels";
import { stretched } from "./pictures";
import { type Place, placeOf } from "./place";

export interface IconOptions extends Place {
	/** The side of the square that it fits into. */
	size?: number;
	components?: ComponentSource[];
}

/** A picture of the folder of all icons, such as "item_shard". */
export function icon(name: string, iconName: string, options: IconOptions = {}): NodeSource {
	const { size = 48, components = [] } = options;
	return node(name, { ...placeOf(options), width: size, height: size }, [
		use(Sprite, { sizeMode: "custom", spriteFrame: frame(`UI/Images/Icon/Icon/${iconName}`, "Game") }),
		...components,
	]);
}

export interface CounterOptions extends Place {
	width?: number;
	/** Go on the icon. */
	components?: ComponentSource[];
}

/** How much there is of something: its "icon" and the "amount" in a dark capsule. */
export function counter(name: string, iconName: string, options: CounterOptions = {}): NodeSource {
	const { width = 138, components } = options;
	return stretched(name, "pill", { ...placeOf(options), width, height: 42 }, [
		icon("icon", iconName, { x: 4 - width / 2, y: 1, size: 50, components }),
		heading("amount", { x: 12, size: 26, box: [width - 50, 38] }),
	]);
}

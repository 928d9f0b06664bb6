import { Sprite, type SpriteFrame } from "../../engine";
import { type ComponentSource, frame, type NodeSource, node, use } from "../../engine/prefab";
import { type Place, placeOf } from "./place";

/** A kit picture by its short name, such as "panel" or "arrow-gain". */
export function kitFrame(name: string): SpriteFrame {
	return frame(`UI/Images/Kit/${name}`);
}

export interface PictureOptions extends Place {
	/** Paints the kit's white pictures. */
	color?: string;
}

/** A kit picture in its own size. */
export function picture(name: string, frameName: string, options: PictureOptions = {}): NodeSource {
	const { color } = options;
	return node(name, { ...placeOf(options), ...(color && { color }) }, [
		use(Sprite, { sizeMode: "raw", spriteFrame: kitFrame(frameName) }),
	]);
}

/** Any other picture of the game in its own size, by its path. */
export function gamePicture(name: string, path: string, place: Place = {}): NodeSource {
	return node(name, { ...place }, [use(Sprite, { sizeMode: "raw", spriteFrame: frame(path, "Game") })]);
}

export interface StretchedOptions extends PictureOptions {
	width: number;
	height: number;
	components?: ComponentSource[];
}

/** A kit picture stretched to a size; its corners keep their shape. */
export function stretched(
	name: string,
	frameName: string,
	options: StretchedOptions,
	children: NodeSource[] = [],
): NodeSource {
	const { width, height, color, components = [] } = options;
	return node(
		name,
		{ ...placeOf(options), width, height, ...(color && { color }) },
		[use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame(frameName) }), ...components],
		children,
	);
}

/** Higher than the bar that any phone draws over its foot. */
const UNDERFOOT = 200;
/** The lowest colour of "nav-bar". */
const NAV_BAR = "#5F46A9";

/** The ground between something of that height, which stands above the bar, and the edge of the screen. */
export function underfoot(height: number, width: number, color = NAV_BAR): NodeSource {
	return stretched("underfoot", "white", { y: -(height + UNDERFOOT) / 2, width, height: UNDERFOOT, color });
}

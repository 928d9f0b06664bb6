import { ProgressBar, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { kitFrame } from "./pictures";
import { type Place, placeOf } from "./place";

export interface BarOptions extends Place {
	width: number;
	color?: "red" | "yellow" | "green" | "blue" | "purple" | "pink";
	/** The trough: dark, or tan for cream ground. */
	trough?: "dark" | "light";
}

const HEIGHT = 34;
const FILL_HEIGHT = 24;

/** A progress bar; its `ProgressBar` sits on the node itself. Children lie on top of the filling. */
export function bar(name: string, options: BarOptions, children: NodeSource[] = []): NodeSource {
	const { width, color = "yellow", trough = "dark" } = options;
	const length = width - (HEIGHT - FILL_HEIGHT);
	return node(
		name,
		{ ...placeOf(options), width, height: HEIGHT },
		[
			use(Sprite, {
				type: "sliced",
				sizeMode: "custom",
				spriteFrame: kitFrame(trough === "dark" ? "bar" : "bar-light"),
			}),
			use(ProgressBar, { barSprite: at("./fill", Sprite), totalLength: length }),
		],
		[
			node("fill", { x: -length / 2, anchorX: 0, width: length, height: FILL_HEIGHT }, [
				use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame(`bar-${color}`) }),
			]),
			...children,
		],
	);
}

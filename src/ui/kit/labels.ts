import { LanguageLabel } from "../../core/language/LanguageLabel";
import { Label } from "../../engine";
import { type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { INK, TEXT, WHITE } from "./colors";
import { type Place, placeOf } from "./place";

export interface TextOptions extends Place {
	/** A fixed text; mostly a placeholder for what the view writes. */
	text?: string;
	/** The text of this language id instead. */
	lang?: string;
	size?: number;
	color?: string;
	align?: "left" | "center" | "right";
	/** The text shrinks to fit into this width and height; without it the node grows with the text. */
	box?: [width: number, height: number];
	/** Lines break at this width. */
	wrap?: number;
	components?: ComponentSource[];
}

/** A title, button text or number: white with an ink border, for coloured ground. */
export function heading(name: string, options: TextOptions): NodeSource {
	return label(name, { size: 32, color: WHITE, ...options }, { face: "title", outline: INK });
}

/** A sentence or value: plain plum, for cream ground. */
export function sentence(name: string, options: TextOptions): NodeSource {
	return label(name, { size: 27, color: TEXT, ...options }, { face: "text" });
}

function label(name: string, options: TextOptions, look: { face: "title" | "text"; outline?: string }): NodeSource {
	const { text = "", lang, size, color, align = "center", box, wrap, components = [] } = options;
	const fields = { string: text, fontSize: size, align, ...look };
	return node(
		name,
		{
			...placeOf(options),
			color,
			anchorX: { left: 0, center: 0.5, right: 1 }[align],
			...(box && { width: box[0], height: box[1] }),
		},
		[
			use(Label, { ...fields, ...(wrap && { wrapWidth: wrap }), ...(box && { overflow: "shrink" as const }) }),
			...(lang ? [use(LanguageLabel, { dataID: lang })] : []),
			...components,
		],
	);
}

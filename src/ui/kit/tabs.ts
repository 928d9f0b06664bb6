import { ButtonAudio } from "../../core";
import { Sprite, Toggle, ToggleGroup } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { INK } from "./colors";
import { heading, sentence } from "./labels";
import { kitFrame, stretched } from "./pictures";
import { type Place, placeOf } from "./place";

export interface Tab {
	name: string;
	/** The language id of its text. */
	lang: string;
	/** A badge, or what else lies on it. */
	children?: NodeSource[];
	components?: ComponentSource[];
}

export interface TabBarOptions extends Place {
	width: number;
	/** The tab that is on at first; none when the view chooses it. */
	checked?: number;
}

const HEIGHT = 74;
/** The line below the tabs. The one that is on opens it. */
const LINE = { height: 4, overhang: 12 };

/** Tabs that stand on a line, side by side. The `ToggleGroup` is on the node. */
export function tabBar(name: string, options: TabBarOptions, tabs: readonly Tab[]): NodeSource {
	const { width, checked = -1 } = options;
	const step = width / tabs.length;
	const size = { width: step - 6, height: HEIGHT };
	return node(
		name,
		{ ...placeOf(options), width, height: HEIGHT },
		[use(ToggleGroup)],
		[
			stretched("line", "white", {
				y: (LINE.height - HEIGHT) / 2,
				width: width + 2 * LINE.overhang,
				height: LINE.height,
				color: INK,
			}),
			...tabs.map(({ name, lang, children = [], components = [] }, index) =>
				node(
					name,
					{ x: (index + 0.5) * step - width / 2, ...size },
					[
						use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("tab") }),
						use(Toggle, { transition: "none", checkMark: at("./on"), isChecked: index === checked }),
						use(ButtonAudio),
						...components,
					],
					[
						heading("label", { lang, size: 28, box: [size.width - 28, 42] }),
						stretched("on", "tab-on", { ...size, active: false }, [
							sentence("label", { lang, size: 30, box: [size.width - 28, 42] }),
						]),
						...children,
					],
				),
			),
		],
	);
}

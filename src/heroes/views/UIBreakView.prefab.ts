/*
 * Builds the window in which a hero breaks through his cap: the hero before rays and glow, the
 * star with the break's number, what changes, and the price. UIBreakView gets its labels and
 * buttons by paths such as panel/facts/cap/before, in which cap is the name given to change and
 * before that of a node in its list. Names and paths have to be altered together.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, Layout, Widget } from "../../engine";
import { at, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { button, closeButton, counter, GAIN, heading, MUTED, picture, popup, row, sentence } from "../../ui/kit";
import { heroInfo } from "../kit/heroParts";
import { UIBreakView } from "./UIBreakView";
import { UIHeroInfo } from "./UIHeroInfo";

const WIDTH = 640;
/**
 * Where the captions begin, 36 in from the edge of a row that is 70 narrower than the window and
 * centred on 0: 36 - 570 / 2 = -249.
 */
const LEFT = 36 - (WIDTH - 70) / 2;

/** What changes, said before and after the arrow. */
function change(name: string, lang: string, value: NodeSource[]): NodeSource {
	// The caption comes from lang; the nodes in value share the row with it and set their own x.
	return row(name, { width: WIDTH - 70, height: 78 }, [
		sentence("text", { x: LEFT, y: 3, size: 27, align: "left", color: MUTED, lang, box: [250, 40] }),
		...value,
	]);
}

/** What it takes. */
const price = node(
	"price",
	{ width: WIDTH - 70, height: 96 },
	[],
	[
		sentence("text", { y: 30, size: 26, color: MUTED, lang: "hero_break_price" }),
		counter("spores", "item_spore", { x: -110, y: -20, width: 170 }),
		counter("diamonds", "item_diamond", { x: 110, y: -20, width: 170 }),
	],
);

/**
 * The facts hang from their top edge at y 1 and grow downward: 78 + 16 + 78 + 16 + 96 = 284 high.
 */
export default prefab(
	"Game",
	UIPrefabs.UIBreakView.url,
	popup(
		"UIBreakView",
		{ width: WIDTH, height: 934, title: "hero_break_title", cross: closeButton("close") },
		[
			use(UIBreakView, {
				btnBreak: at("panel/break", Button),
				btnClose: at("panel/close", Button),
				curLevel: at("panel/facts/cap/before", Label),
				maxLevel: at("panel/facts/cap/after", Label),
				effectLabel: at("panel/facts/gain/effect", Label),
				gemNum: at("panel/facts/price/diamonds/amount", Label),
				breakExpNum: at("panel/facts/price/spores/amount", Label),
				breakLevel: at("panel/stars/count", Label),
				heroInfo: at("panel/hero", UIHeroInfo),
			}),
		],
		[
			picture("rays", "rays", { y: 227, scale: 1.1, color: "#C79BFF", opacity: 190 }),
			picture("glow", "glow", { y: 217, scale: 1.5 }),
			heroInfo("hero", { y: 127, zoom: 1.4 }),
			node(
				"stars",
				{ x: 210, y: 327, scale: 1.7 },
				[],
				[picture("star", "star"), heading("count", { size: 27, y: -1 })],
			),
			node(
				"facts",
				{ y: 1, anchorY: 1, width: WIDTH - 70 },
				[use(Layout, { type: "vertical", resize: "container", spacingY: 16 })],
				[
					change("cap", "hero_break_cap", [
						sentence("before", { x: 60, y: 3, size: 29, box: [110, 40] }),
						picture("arrow", "arrow-gain", { x: 138, y: 3 }),
						sentence("after", { x: 216, y: 3, size: 32, color: GAIN, box: [116, 44] }),
					]),
					change("gain", "hero_break_gain", [
						sentence("effect", { x: 266, y: 3, size: 32, align: "right", color: GAIN, box: [300, 44] }),
					]),
					price,
				],
			),
			button("break", { width: 340, color: "purple", lang: "hero_break", components: [use(Widget, { bottom: 44 })] }),
		],
	),
);

import { UIPrefabs } from "../../core";
import { Button, Label } from "../../engine";
import { at, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { button, closeButton, GAIN, heading, icon, MUTED, picture, popup, row, sentence } from "../../ui/kit";
import { heroInfo } from "../kit/heroParts";
import { UIBreakView } from "./UIBreakView";
import { UIHeroInfo } from "./UIHeroInfo";

const WIDTH = 640;
const LEFT = 36 - (WIDTH - 70) / 2;

/** What changes, said before and after the arrow. */
function change(name: string, y: number, lang: string, value: NodeSource[]): NodeSource {
	return row(name, { y, width: WIDTH - 70, height: 78 }, [
		sentence("text", { x: LEFT, y: 3, size: 27, align: "left", color: MUTED, lang, box: [250, 40] }),
		...value,
	]);
}

function price(name: string, iconName: string, x: number): NodeSource {
	return node(
		name,
		{ x, y: -264 },
		[],
		[icon("icon", iconName, { x: -62, size: 54 }), sentence("count", { x: 26, size: 31, box: [130, 44] })],
	);
}

export default prefab(
	"Game",
	UIPrefabs.UIBreakView.url,
	popup(
		"UIBreakView",
		{ width: WIDTH, height: 960, title: "hero_break_title", cross: closeButton("close") },
		[
			use(UIBreakView, {
				btnBreak: at("panel/break", Button),
				btnClose: at("panel/close", Button),
				curLevel: at("panel/cap/before", Label),
				maxLevel: at("panel/cap/after", Label),
				effectLabel: at("panel/gain/effect", Label),
				gemNum: at("panel/diamonds/count", Label),
				breakExpNum: at("panel/spores/count", Label),
				breakLevel: at("panel/stars/count", Label),
				heroInfo: at("panel/hero", UIHeroInfo),
			}),
		],
		[
			picture("rays", "rays", { y: 240, scale: 1.1, color: "#C79BFF", opacity: 190 }),
			picture("glow", "glow", { y: 230, scale: 1.5 }),
			heroInfo("hero", { y: 140, zoom: 1.4 }),
			node(
				"stars",
				{ x: 210, y: 340, scale: 1.7 },
				[],
				[picture("star", "star"), heading("count", { size: 27, y: -1 })],
			),
			change("cap", -34, "hero_break_cap", [
				sentence("before", { x: 60, y: 3, size: 29, box: [110, 40] }),
				picture("arrow", "arrow-gain", { x: 138, y: 3 }),
				sentence("after", { x: 216, y: 3, size: 32, color: GAIN, box: [116, 44] }),
			]),
			change("gain", -124, "hero_break_gain", [
				sentence("effect", { x: 266, y: 3, size: 32, align: "right", color: GAIN, box: [300, 44] }),
			]),
			sentence("priceText", { y: -204, size: 26, color: MUTED, lang: "hero_break_price" }),
			price("spores", "item_spore", -130),
			price("diamonds", "item_diamond", 120),
			button("break", { y: -380, width: 340, color: "purple", lang: "hero_break" }),
		],
	),
);

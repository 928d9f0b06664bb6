/*
 * Lays out the blessings popup and the item that it repeats. The popup's component gets the item
 * as a prefab reference, makes its copies at run time and puts them into the empty "items" node,
 * whose layout stacks them. Component fields are bound by node paths, so renaming a node means
 * changing its at() path as well.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, Layout, ProgressBar, Sprite } from "../../engine";
import { at, type NodeSource, node, prefab, prefabRef, use } from "../../engine/prefab";
import {
	bar,
	button,
	closeButton,
	GAIN,
	heading,
	MUTED,
	picture,
	popup,
	row,
	sentence,
	stretched,
	videoButton,
} from "../../ui/kit";
import { UIBlessPropItem } from "./UIBlessPropItem";
import { UIBlessPropView } from "./UIBlessPropView";

/**
 * Names the item both where it is registered and where the popup refers to it, so the two can't
 * drift apart.
 */
const ITEM = "UI/UIPrefabs/UIBlessPropItem";
const WIDTH = 640;
const HEIGHT = 224;
/**
 * Comes to 148 - 320 = -172, the left edge shared by the name, the description and the exp bar,
 * whose centre lies half its width of 264 further right.
 */
const TEXT_X = 148 - WIDTH / 2;
/**
 * The free button, the video button and the running time share this spot, at x = 320 - 114 = 206.
 * UIBlessPropItem switches them on and off, so they are not meant to be seen together.
 */
const BUTTON = { x: WIDTH / 2 - 114, y: -44, width: 190 };

/**
 * The "running" node has to be the direct parent of "time": UIBlessPropItem hides the time by
 * switching off that label's parent, and the clock goes with it.
 */
function item(): NodeSource {
	return row(
		"UIBlessPropItem",
		{
			width: WIDTH,
			height: HEIGHT,
			components: [
				use(UIBlessPropItem, {
					nameLable: at("name", Label),
					descLabel: at("desc", Label),
					timeDescLabel: at("duration", Label),
					addtionLabel: at("bonus/value", Label),
					effectTimeLabel: at("running/time", Label),
					startLv: at("level/value", Label),
					progressLabel: at("exp/text", Label),
					iconSprite: at("tile/icon", Sprite),
					expProgress: at("exp", ProgressBar),
					obtainBtn: at("video", Button),
					freeBtn: at("free", Button),
				}),
			],
		},
		[
			stretched("tile", "cell-gold", { x: 76 - WIDTH / 2, y: 24, width: 108, height: 108 }, [
				node("icon", { width: 82, height: 82 }, [use(Sprite, { sizeMode: "custom" })]),
			]),
			stretched("level", "tag", { x: 76 - WIDTH / 2, y: -62, width: 96, height: 34, color: "#8A5BE8" }, [
				sentence("prefix", { text: "LV", size: 22, color: "#FFFFFF", x: -10 }),
				sentence("value", { size: 22, color: "#FFFFFF", x: 7, align: "left" }),
			]),
			sentence("name", { x: TEXT_X, y: 76, size: 33, align: "left", box: [310, 44] }),
			node("bonus", { x: BUTTON.x, y: 72 }, [], [sentence("value", { size: 40, color: GAIN })]),
			node("desc", { x: TEXT_X, y: 52, anchorX: 0, anchorY: 1, color: MUTED }, [
				use(Label, { face: "text", fontSize: 23, align: "left", wrapWidth: 270, lineHeight: 27 }),
			]),
			bar("exp", { x: TEXT_X + 132, y: -76, width: 264, color: "purple", trough: "light" }, [
				heading("text", { size: 22, y: 1 }),
			]),
			sentence("duration", { x: BUTTON.x, y: 26, size: 23, color: MUTED }),
			button("free", { ...BUTTON, size: "medium", lang: "bless_free" }),
			videoButton("video", { ...BUTTON, size: "medium", lang: "bless_watch" }),
			node(
				"running",
				{ x: BUTTON.x, y: BUTTON.y },
				[],
				[picture("clock", "clock", { x: -62, scale: 0.8 }), heading("time", { x: 24, size: 38 })],
			),
		],
	);
}

/**
 * Three items of 224 with two gaps of 14 take 700 of the 740 that "items" is high. A fourth would
 * need 938 and no longer fit.
 */
export default [
	prefab("Game", ITEM, item()),
	prefab(
		"Game",
		UIPrefabs.BlessPropView.url,
		popup(
			"UIBlessPropView",
			{ width: 700, height: 860, title: "bless_title", cross: closeButton("close") },
			[
				use(UIBlessPropView, {
					content: at("panel/items"),
					itemPrefeb: prefabRef(ITEM),
					btnClose: at("panel/close", Button),
				}),
			],
			[
				node("items", { y: -14, width: 660, height: 740 }, [
					use(Layout, { type: "vertical", spacingY: 14, align: "center" }),
				]),
			],
		),
	),
];

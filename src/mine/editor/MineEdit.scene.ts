/*
 * Builds the editor's scene out of plain data: a toolbar, a grid for the mine, a line of text
 * about the chosen cell and two rows of pickers. The pickers come from the enums of tiles and
 * finds, so a new enum value gets its button here without more work. Behaviour lives in
 * `UIMineTileEdit` on the canvas, which is handed its labels, buttons and list by path. Those
 * paths and the node names below have to change together.
 */
import { MINE_IMAGE_URL } from "../../core";
import { Button, Camera, Canvas, Label, Layout, Sprite, Widget } from "../../engine";
import { at, type ComponentSource, frame, type NodeSource, node, scene, use } from "../../engine/prefab";
import { button, heading, kitFrame, stretched } from "../../ui/kit";
import { MINE_TILE_SP_TYPE, MINE_TILE_TYPE } from "../tiles";
import { FIND_PICTURES, SOLID_PICTURES } from "../views/UIMineItem";
import { UIMineList } from "../views/UIMineList";
import { getTileName } from "./names";
import { UIMineEditSpItem, UIMineEditTileItem } from "./pickers";
import { UIMineTileEdit } from "./UIMineTileEdit";

const SIDE = 82;

/** A small button with a picture, or with a word where there is none. */
function picker(name: string, picture: string | undefined, word: string, components: ComponentSource[]): NodeSource {
	return node(
		name,
		{ width: SIDE, height: SIDE },
		[
			use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("cell-dark") }),
			use(Button),
			...components,
		],
		[
			picture
				? node("icon", { width: 62, height: 62 }, [
						use(Sprite, { sizeMode: "custom", spriteFrame: frame(`${MINE_IMAGE_URL}/${picture}`) }),
					])
				: heading("word", { text: word, size: 20, box: [SIDE - 8, 40] }),
			stretched("frame", "ring", { width: SIDE + 6, height: SIDE + 6, color: "#8BEA5A", active: false }),
		],
	);
}

/**
 * A numeric enum also holds its names as values, for the way back from number to name. Without the
 * filter there would be a second, useless picker for every kind.
 */
const valuesOf = (names: object) => Object.values(names).filter((value) => typeof value === "number");

const tiles = valuesOf(MINE_TILE_TYPE).map((tileType: MINE_TILE_TYPE) =>
	picker(`tile${tileType}`, SOLID_PICTURES[tileType], getTileName(tileType), [
		use(UIMineEditTileItem, { tileType, frame: at("./frame") }),
	]),
);
/**
 * No `frame` is handed over, unlike for tiles, so the ring of these pickers stays hidden.
 */
const finds = valuesOf(MINE_TILE_SP_TYPE).map((spType: MINE_TILE_SP_TYPE) =>
	picker(`find${spType}`, FIND_PICTURES[spType], "空", [use(UIMineEditSpItem, { spType })]),
);

/**
 * Eight pickers fit across, 8 × 82 + 7 × 10 = 726 of 730, and two lines of them down, 2 × 82 + 10
 * = 174 of 190.
 */
const row = (name: string, y: number, children: NodeSource[]) =>
	node(name, { y, width: 730, height: 190 }, [use(Layout, { type: "grid", spacingX: 10, spacingY: 10 })], children);

/**
 * The list of 630 by 735 leaves 105 by 105 for a cell, with six columns and seven rows.
 */
export default scene("Game", "MineEdit", [
	node(
		"Canvas",
		{ width: 750, height: 1334 },
		[
			use(Canvas),
			use(UIMineTileEdit, {
				tileInfo: at("Canvas/info", Label),
				fileName: at("Canvas/file", Label),
				btnSave: at("Canvas/save", Button),
				btnRead: at("Canvas/read", Button),
				btnCreate: at("Canvas/create", Button),
				btnLeave: at("Canvas/leave", Button),
				mineList: at("Canvas/list", UIMineList),
			}),
		],
		[
			stretched("ground", "white", {
				width: 750,
				height: 1334,
				color: "#46305F",
				components: [use(Widget, { top: 0, bottom: 0, left: 0, right: 0 })],
			}),
			heading("file", { y: 610, size: 30, text: "mine.json", box: [420, 40] }),
			button("read", { x: -270, y: 540, width: 170, size: "small", color: "blue", text: "读取" }),
			button("create", { x: -90, y: 540, width: 170, size: "small", color: "yellow", text: "新建" }),
			button("save", { x: 90, y: 540, width: 170, size: "small", text: "保存" }),
			button("leave", { x: 270, y: 540, width: 170, size: "small", color: "red", text: "返回" }),
			node(
				"list",
				{ y: 115, width: 630, height: 735 },
				[use(UIMineList, { content: at("./tiles") })],
				[stretched("ground", "white", { width: 630, height: 735, color: "#2E1E48" }), node("tiles")],
			),
			heading("info", { y: -282, size: 30, box: [700, 40] }),
			row("kinds", -400, tiles),
			row("finds", -540, finds),
			node("Main Camera", {}, [use(Camera)]),
		],
	),
]);

import { Label, Layout, Mask, ScrollView, Sprite } from "../../engine";
import { at, frame, type NodeSource, node, prefabRef, use } from "../../engine/prefab";
import { AddCoinLabel } from "../../ui";
import { CELL, emptyCells, GAIN, heading, inset, sentence } from "../../ui/kit";

const SPACING = 8;
/** Of the cells for gear. */
export const ROW_HEIGHT = CELL + SPACING;
export const COLUMNS = 5;
const ROWS = 2;
const MARGIN = 12;
/** What the hollow takes of a panel, besides its rows. */
export const GEAR_FRAME = 2 * MARGIN - SPACING;
const GEAR_WIDTH = COLUMNS * (CELL + SPACING) - SPACING + 2 * MARGIN;

/** The fields of an `IdleStoreView` whose panel holds "coins" and "gear" as made here. */
export const storeFields = {
	prefab: prefabRef("UI/UIPrefabs/IdleChest/UIIdleRewardItem", "Game"),
	coinsLabel: at("panel/coins/amount", AddCoinLabel),
	bonusLabel: at("panel/coins/bonus", Label),
	contentLayout: at("panel/gear/list/cells", Layout),
	panel: at("panel"),
	gear: at("panel/gear"),
	freeCells: at("panel/gear/free"),
};

/** How many coins there are, large. */
export function coinLine(y: number): NodeSource {
	return node(
		"coins",
		{ y, height: 76 },
		[use(Layout, { resize: "container", spacingX: 14 })],
		[
			node("icon", { width: 72, height: 72 }, [
				use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Icon/Icon/coin", "Game") }),
			]),
			heading("amount", { size: 60, y: 2, components: [use(AddCoinLabel)] }),
			sentence("bonus", { size: 28, color: GAIN }),
		],
	);
}

/** A hollow with a cell for each kind of gear; it scrolls when there are many. What lies below it in the panel needs a `Widget`. */
export function gearList(y: number): NodeSource {
	const height = ROWS * ROW_HEIGHT - SPACING + 2 * MARGIN;
	const room = { width: GEAR_WIDTH, height };
	return inset("gear", { ...room, y }, [
		emptyCells("free", {
			columns: COLUMNS,
			rows: ROWS,
			spacing: SPACING,
			x: MARGIN + (CELL - GEAR_WIDTH) / 2,
			y: (height - CELL) / 2 - MARGIN,
		}),
		node(
			"list",
			room,
			[use(Mask), use(ScrollView, { content: at("./cells") })],
			[
				node("cells", { y: height / 2, anchorY: 1, width: GEAR_WIDTH }, [
					use(Layout, {
						type: "grid",
						resize: "container",
						paddingLeft: MARGIN,
						spacingX: SPACING,
						spacingY: SPACING,
						paddingTop: MARGIN,
						paddingBottom: MARGIN,
					}),
				]),
			],
		),
	]);
}

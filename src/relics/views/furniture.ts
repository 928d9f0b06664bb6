import { ButtonAudio, type RED_DOT, RedDotComponent } from "../../core";
import { Label, Sprite, Toggle, ToggleGroup } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, use } from "../../engine/prefab";
import { CELL, heading, INK, MUTED, type Place, picture, row, sentence, stretched } from "../../ui/kit";
import { CollectiblesBadge } from "./collectibles";

/** Places in one row, from the left. */
export const inRow = (index: number, count: number, step: number) => (index - (count - 1) / 2) * step;

export const ITEM_WIDTH = 630;
const OF_A_KIND = 4;
const TEXT_X = 188 - ITEM_WIDTH / 2;

/** Lights where relics or treasures can be had or raised; the view names them to the `CollectiblesBadge`. */
export function collectiblesBadge(redId: RED_DOT, place: Place): NodeSource {
	return node(
		"badge",
		{ ...place },
		[use(RedDotComponent, { redId, redNodes: [at("./dot")] }), use(CollectiblesBadge)],
		[picture("dot", "badge", { active: false })],
	);
}

/** One of a kind, to be chosen; `component` gets `itemToggleFields`. */
function itemToggle(name: string, component: ComponentSource, redId: RED_DOT, x: number): NodeSource {
	const size = { width: CELL, height: CELL };
	return node(
		name,
		{ x, ...size },
		[use(Toggle, { checkMark: at("./chosen") }), use(ButtonAudio), component],
		[
			stretched("cell", "cell-gold", size),
			node("icon", { y: 3, width: 78, height: 78 }, [use(Sprite, { sizeMode: "custom" })]),
			stretched("chosen", "ring", { width: CELL + 12, height: CELL + 12, color: "#FF8A3C", active: false }),
			picture("missing", "lock", { x: CELL / 2 - 16, y: 18 - CELL / 2, scale: 0.6, active: false }),
			picture("worn", "done", { x: CELL / 2 - 8, y: CELL / 2 - 8, active: false }),
			collectiblesBadge(redId, { x: 8 - CELL / 2, y: CELL / 2 - 8 }),
		],
	);
}

export const itemToggleFields = {
	badge: at("./badge", CollectiblesBadge),
	iconSprite: at("./icon", Sprite),
	equipedFlg: at("./worn"),
	missingMark: at("./missing"),
};

/** The four of a kind, one of which is looked at: "choices/item0" and so on. */
export function choices(y: number, component: ComponentSource, redId: RED_DOT): NodeSource {
	const items = Array.from({ length: OF_A_KIND }, (_, index) =>
		itemToggle(`item${index}`, component, redId, inRow(index, OF_A_KIND, 150)),
	);
	return node("choices", { y }, [use(ToggleGroup)], items);
}

/** The one that is looked at, with what it does in battle. */
export function itemCard(y: number): NodeSource {
	const tileX = 94 - ITEM_WIDTH / 2;
	return row("item", { y, width: ITEM_WIDTH, height: 256 }, [
		stretched("tile", "cell-gold", { x: tileX, y: 32, width: 150, height: 150 }, [
			node("icon", { y: 4, width: 116, height: 116 }, [use(Sprite, { sizeMode: "custom" })]),
		]),
		stretched("level", "tag", { x: tileX, y: -76, width: 130, height: 38, color: INK }, [
			heading("text", { size: 25, box: [114, 32] }),
		]),
		sentence("name", { x: TEXT_X, y: 88, size: 36, align: "left", box: [418, 46] }),
		node("desc", { x: TEXT_X, y: 60, anchorX: 0, anchorY: 1, color: MUTED }, [
			use(Label, { face: "text", fontSize: 27, align: "left", wrapWidth: 426, lineHeight: 33 }),
		]),
	]);
}

/** What owning it adds, worn or not. */
export function ownedCard(y: number, children: NodeSource[]): NodeSource {
	const title = sentence("title", {
		lang: "relic_owned",
		x: 26 - ITEM_WIDTH / 2,
		y: 25,
		size: 23,
		align: "left",
		color: MUTED,
	});
	return row("owned", { y, width: ITEM_WIDTH, height: 106 }, [title, ...children]);
}

/** What the last level will make of that. */
export function ownedGoal(): NodeSource {
	return sentence("goal", {
		x: ITEM_WIDTH / 2 - 26,
		y: 25,
		size: 23,
		align: "right",
		color: "#B8621B",
		box: [330, 32],
	});
}

/*
 * Describes the detail board that the bag and the confirming window share: the toy with its glow
 * on the left, its name, attack and health at the top, and a board of attribute lines below.
 * `UIToyDetailView` sits on the board's own node, hence the `./` paths, and fills in what depends
 * on the toy.
 */
import { Label, RichText } from "../../../engine";
import { at, type NodeSource, node, use } from "../../../engine/prefab";
import { CELL, GAIN, heading, inset, lineBoard, MUTED, type Place, picture, sentence } from "../../../ui/kit";
import { toyFields, toyParts } from "../../kit/toyParts";
import { ToyItem } from "./ToyItem";
import { UIToyDetailView } from "./UIToyDetailView";

const WIDTH = 640;
const LINE = { width: 452, height: 36 };

/** The board that tells everything about a toy. */
export function toyDetail(name: string, options: Place): NodeSource {
	const left = 96 - WIDTH / 2;
	// Yields a pair: `attackName` gets its text from the key, while `attack` starts without text
	// and is the label bound to the view.
	const value = (id: string, lang: string, x: number, end: number) => [
		sentence(`${id}Name`, { x, y: 62, size: 26, align: "left", color: MUTED, lang, box: [110, 34] }),
		sentence(id, { x: end, y: 62, size: 28, align: "right", color: GAIN, box: [90, 36] }),
	];
	// The one `line` is an inactive template from which the view makes a line per attribute. Its
	// `unlockNode` and `lockNode` lie on the same spot, so a line is meant to show just one of
	// them.
	return inset(
		name,
		{
			...options,
			width: WIDTH,
			height: 270,
			components: [
				use(UIToyDetailView, {
					uiEquipInfo: at("./toy", ToyItem),
					toyTagNode: at("./light"),
					nameLabel: at("./name", Label),
					atkUpLabel: at("./attack", Label),
					hpUpLabel: at("./health", Label),
					propParent: at("./board/lines/view/content"),
					propItem: at("./board/lines/view/content/line"),
				}),
			],
		},
		[
			picture("light", "glow", { x: left, y: 4, scale: 1.2 }),
			node("toy", { x: left, y: 4, scale: 1.34, width: CELL, height: CELL }, [use(ToyItem, toyFields)], toyParts()),
			heading("name", { x: 190 - WIDTH / 2, y: 104, size: 33, align: "left", box: [430, 42] }),
			...value("attack", "ATK", 190 - WIDTH / 2, 384 - WIDTH / 2),
			...value("health", "ring_health", 412 - WIDTH / 2, WIDTH / 2 - 24),
			lineBoard("board", { x: 84, y: -44, width: 452, height: 168 }, [
				node(
					"line",
					{ ...LINE, active: false },
					[],
					[
						node(
							"unlockNode",
							LINE,
							[],
							[
								sentence("desc", { x: -210, size: 24, align: "left", box: [310, 32] }),
								sentence("add", { x: 210, size: 25, align: "right", box: [100, 32] }),
							],
						),
						node(
							"lockNode",
							LINE,
							[],
							[
								picture("lock", "lock", { x: -196, scale: 0.5 }),
								node("desc", { x: -172, anchorX: 0 }, [
									use(RichText, { string: "", fontSize: 22, align: "left", wrapWidth: 380 }),
								]),
							],
						),
					],
				),
			]),
		],
	);
}

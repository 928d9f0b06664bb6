import { Mask } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { gamePicture, type Place, picture } from "../../ui/kit";
import { GiftChest } from "./GiftChest";

/** The frame of the night's picture. */
const BORDER = 5;
const SCENE = { width: 600, height: 320 };
/** Where the chest stands in it. */
const GROUND = -142;
/** Half the height of the chest's pictures. */
const CHEST_MIDDLE = 115;

function giftPicture(name: string, pictureName: string, place: Place = {}): NodeSource {
	return gamePicture(name, `UI/Images/Gifts/${pictureName}`, place);
}

/** The sleeping land, and in it a chest that opens by itself. */
export function giftScene(name: string, place: Place): NodeSource {
	const view = { width: SCENE.width - 2 * BORDER, height: SCENE.height - 2 * BORDER };
	return node(
		name,
		{ ...place },
		[],
		[giftPicture("night", "night"), node("view", view, [use(Mask)], [giftChest("chest", { y: GROUND })])],
	);
}

function giftChest(name: string, place: Place): NodeSource {
	const middle = { y: CHEST_MIDDLE };
	return node(
		name,
		{ ...place },
		[use(GiftChest, { closed: at("./lid"), opened: at("./open"), rays: at("./rays") })],
		[
			node(
				"rays",
				middle,
				[],
				[
					picture("beams", "rays", { scale: 1.6, color: "#FFE27A", opacity: 120 }),
					picture("glow", "glow", { scale: 2.2, color: "#FFE9A0", opacity: 200 }),
				],
			),
			node("open", middle, [], [giftPicture("lid", "chest-lid-open"), giftPicture("heap", "chest-heap")]),
			giftPicture("body", "chest-body", middle),
			giftPicture("lid", "chest-lid", middle),
			giftPicture("lock", "chest-lock", middle),
		],
	);
}

/*
 * Builds the chest's place in the sky as three nested nodes. The outer one is placed and scaled by
 * `ChestSky`, the middle one is moved by `BattleChest`, and the inner one is what the player sees
 * and taps. `BattleChest` sits above the node it hides, so its timer goes on looking for the next
 * chest meanwhile.
 */
import { ButtonAudio } from "../../core";
import { Button } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { picture } from "../../ui/kit";
import { homePicture } from "../homePicture";
import { BattleChest } from "./BattleChest";
import { ChestSky } from "./ChestSky";

const SIZE = { width: 150, height: 200 };

/** Room for the chest that floats over the battle. */
export function battleChest(name: string): NodeSource {
	return node(
		name,
		{},
		[use(ChestSky)],
		[
			node(
				"chest",
				{},
				[
					use(BattleChest, {
						goldChestBtn: at("./flyer/coins"),
						diamondChest: at("./flyer/diamonds"),
						qipao: at("./flyer", Button),
						parent: at("./flyer"),
					}),
				],
				[
					node(
						"flyer",
						{ ...SIZE, active: false },
						[use(Button), use(ButtonAudio)],
						[
							picture("light", "glow", { scale: 1.3, opacity: 150, color: "#FFF3C4" }),
							...["coins", "diamonds"].map((kind) => homePicture(kind, `flyer-${kind}`)),
							picture("video", "video", { x: 54, y: 62, scale: 0.8 }),
						],
					),
				],
			),
		],
	);
}

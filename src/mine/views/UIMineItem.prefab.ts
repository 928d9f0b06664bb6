/*
 * Builds the two prefabs that the mine list takes from the pool: a tile, and the skeleton effect
 * played over tiles. Parts of the tile are wired by child name to the fields of UIMineItem, which
 * picks the pictures and switches the parts on and off.
 */
import { HurtView } from "../../battle";
import { MINE_IMAGE_URL, SPINE_DATA_PATH, UIPrefabs } from "../../core";
import { Skeleton, Sprite } from "../../engine";
import { at, frame, node, prefab, skeleton, use } from "../../engine/prefab";
import { kitFrame } from "../../ui/kit";
import { MINE_TILE_SIZE } from "../tiles";
import { UIMineItem } from "./UIMineItem";

const image = (name: string) => frame(`${MINE_IMAGE_URL}/${name}`);

/**
 * A new tile starts unlit, so dark is active while edge, cracks and select are not; it comes after
 * tile and find to cover them. The tile sprite has a custom size because large things stretch it
 * over several cells.
 */
export default [
	prefab(
		"Game",
		UIPrefabs.MineItem.url,
		node(
			"UIMineItem",
			MINE_TILE_SIZE,
			[
				use(UIMineItem, {
					tileSprite: at("tile", Sprite),
					edgeSprite: at("edge", Sprite),
					dimmedSprite: at("dark", Sprite),
					selectSprite: at("select", Sprite),
					crackSprite: at("crack1", Sprite),
					crackSprite2: at("crack2", Sprite),
					spSprite: at("find", Sprite),
				}),
			],
			[
				node("tile", MINE_TILE_SIZE, [use(Sprite, { sizeMode: "custom" })]),
				node("edge", { active: false }, [use(Sprite, { sizeMode: "raw", spriteFrame: image("mine_moss") })]),
				node("crack1", { active: false }, [use(Sprite, { sizeMode: "raw", spriteFrame: image("mine_crack_1") })]),
				node("crack2", { active: false }, [use(Sprite, { sizeMode: "raw", spriteFrame: image("mine_crack_2") })]),
				node("find", {}, [use(Sprite, { sizeMode: "raw" })]),
				node("dark", MINE_TILE_SIZE, [use(Sprite, { sizeMode: "custom", spriteFrame: image("mine_tile_dark") })]),
				node("select", { ...MINE_TILE_SIZE, active: false }, [
					use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("ring") }),
				]),
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.MineBomb.url,
		node("MineEffect", {}, [
			use(Skeleton, { skeletonData: skeleton(`${SPINE_DATA_PATH}/mine`) }),
			use(HurtView, { sp: at("", Skeleton) }),
		]),
	),
];

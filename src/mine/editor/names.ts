/*
 * Turns the numbers of tiles and finds into the Chinese words the editor shows, on pickers without
 * a picture and in the line about the chosen cell.
 */
import { MINE_TILE_SP_TYPE, MINE_TILE_TYPE } from "../tiles";

/**
 * Large things go by their size, width before height.
 */
const TILES: Readonly<Record<number, string>> = {
	[MINE_TILE_TYPE.Empty]: "空",
	[MINE_TILE_TYPE.Rock]: "岩石",
	[MINE_TILE_TYPE.Soil]: "土块",
	[MINE_TILE_TYPE.Unique1]: "200x200",
	[MINE_TILE_TYPE.Unique2]: "300x200",
	[MINE_TILE_TYPE.Unique3]: "400x200",
	[MINE_TILE_TYPE.Unique4]: "600x200",
};

const FINDS: Readonly<Record<number, string>> = {
	[MINE_TILE_SP_TYPE.None]: "空",
	[MINE_TILE_SP_TYPE.Bomb]: "炸弹",
	[MINE_TILE_SP_TYPE.Box]: "盒子",
	[MINE_TILE_SP_TYPE.Bronze]: "青铜",
	[MINE_TILE_SP_TYPE.Coin]: "金币",
	[MINE_TILE_SP_TYPE.Drill]: "地钻",
	[MINE_TILE_SP_TYPE.Exp]: "经验",
	[MINE_TILE_SP_TYPE.Gem]: "钻石",
	[MINE_TILE_SP_TYPE.Gold]: "金矿",
	[MINE_TILE_SP_TYPE.Pickax]: "镐头",
	[MINE_TILE_SP_TYPE.Silver]: "银矿",
	[MINE_TILE_SP_TYPE.Cube]: "研究物",
	[MINE_TILE_SP_TYPE.CubeBronze]: "青铜盒子",
	[MINE_TILE_SP_TYPE.CubeGold]: "金箱子",
	[MINE_TILE_SP_TYPE.CubeSilver]: "银箱子",
};

export function getTileName(tile: MINE_TILE_TYPE): string {
	// A kind without an entry still gets a word, so a new enum value can't leave "undefined" on
	// the screen.
	return TILES[tile] ?? "未知";
}

export function getSpName(find: MINE_TILE_SP_TYPE): string {
	return FINDS[find] ?? "未知";
}

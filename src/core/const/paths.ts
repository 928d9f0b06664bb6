// Folders and paths inside the bundle "Game".

export const GAME_SPINE_PATH = "Spines";
export const GAME_SKILL_PATH = "Skill/Prefabs";
export const GAME_SCENE_PATH = "Layers/prefabs";
export const MEMBER_PREFAB_URL = "Hero/Prefabs/member";

export const IMAGE_ICON_PATH = "UI/Images/Icon/Icon";
export const QUALITY_SPRITE_PATH = "UI/Images/Icon/Icon";
export const TOY_IMAGE_URL = "UI/Images/Icon/Toy";
export const MINE_IMAGE_URL = "UI/Images/Mine";
export const ROB_IMAGE_URL = "UI/Images/Rob";
export const LEGION_IMAGE_URL = "UI/Images/LegionRush";
export const RANK_IMAGE_URL = "UI/Images/Rank";
export const BREAK_IMAGE_URL = "UI/Images/Break";

/** Folders whose frames are all loaded at game entry, so that views take them from the cache without waiting. */
export const IMAGE_PATHS = [
	IMAGE_ICON_PATH,
	MINE_IMAGE_URL,
	ROB_IMAGE_URL,
	RANK_IMAGE_URL,
	LEGION_IMAGE_URL,
	TOY_IMAGE_URL,
	BREAK_IMAGE_URL,
] as const;

export const SPINE_DATA_PATH = "Spines/Effects";
export const SPINE_DATA_EFFECT = "effects";
/** Effect skeletons loaded at game entry. */
export const SPINE_DATAS = ["effects", "level_up"] as const;

/** Folder of the shop's list items, by the prefab name in the shop row. */
export const SHOP_ITEM_PATH = "UI/UIPrefabs/Shop";

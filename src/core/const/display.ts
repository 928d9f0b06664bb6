import { UnlockSysType } from "./enums";

export const HOUR_SECONDS = 3600;
export const DAY_SECONDS = 60 * 1440;
export const WEEK_SECONDS = 7 * DAY_SECONDS;

/** What is short. */
export const COLOR_RED = "#FF0000";
export const COLOR_WHITE = "#FFFFFF";
export const COLOR_GRAY = "#B4B4B4";
/** What has grown. */
export const COLOR_GREEN = "#00FF00";

/** Qualities run from 1 to 7; the three lists below are read by quality. */
export const MAX_QUALITY = 7;
export const QUALITY_NAME = ["", "Common", "Uncommon", "Rare", "Epic", "Legendary", "Mythic", "Exotic"] as const;
/** Hex text without "#": also used inside rich text. */
export const QUALITY_COLOR = ["", "E3E1CF", "B2DF6D", "6D85DF", "DF6DD8", "E68225", "4fdea3", "D41010"] as const;
export const QUALITY_SPRITE_FRAME = [
	"",
	"item_quality_1",
	"item_quality_2",
	"item_quality_3",
	"item_quality_4",
	"item_quality_5",
	"item_quality_6",
	"item_quality_7",
] as const;

/** Language ids and colours of the campaign's grades; grades above 7 take the last entry. */
export const LEVEL_DIFFICULTY_NAME = ["Normal", "Hard", "Very Hard", "Hell", "Hell", "Hell", "Abyss"] as const;
export const LEVEL_DIFFICULTY_COLOR = [
	"#A1A1A1",
	"#E1A618",
	"#FFF900",
	"#FF0000",
	"#FF0000",
	"#FF0000",
	"#B507AF",
] as const;
export const LEVEL_NAME_NUM = ["Ⅰ", "Ⅱ", "Ⅲ", "Ⅳ", "Ⅴ", "Ⅵ", "Ⅶ", "Ⅷ", "Ⅸ", "Ⅹ"] as const;

/** By league: language id and icon frame, and the label's background colour (one has a trailing blank). */
export const RANK_TYPE_NAME = ["", "heitie", "qingtong", "baiyin", "huangjin", "zuanshi"] as const;
export const RANK_TYPE_COLOR = ["", "#79729B", "#D88447", "#95CBE2 ", "#F6C53D", "#5CF7EB"] as const;

/** By kind of plunder building, which is also the matching kind of hero. */
export const ROB_BUILDTYPE = ["", "forest", "waters", "sky", "mountain"] as const;
export const ROB_BUILDTYPE_COLOR = ["", "#03B03C", "#24A5F1", "#89FAFB", "#F2A01E"] as const;

/** Language id of a relic type's name; the empty text for a type that doesn't exist. */
export const RELIC_TYPE_NAME = (type: number): string => (type >= 1 && type <= 7 ? `relic_type_${type}` : "");
/** Language id of a treasure type's name; the empty text for a type that doesn't exist. */
export const TREASURE_TYPE_NAME = (type: number): string => (type >= 1 && type <= 6 ? `treasure_type_${type}` : "");

/** Language id of the hint that tells how a system unlocks. */
export const UNLOCKSYS_LAN_ID: Readonly<Record<number, string>> = {
	[UnlockSysType.Level]: "LevelUnlockTip",
	[UnlockSysType.MineDeep]: "MineUnlockTip",
	[UnlockSysType.Task]: "TaskUnlockTip",
	[UnlockSysType.DoubleShot]: "DoubleShotUnlockTip",
	[UnlockSysType.TripleShot]: "TripleShotUnlockTip",
};

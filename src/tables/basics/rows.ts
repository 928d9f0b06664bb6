import { type GameConst, IMAGE_ICON_PATH, ITEM_TYPE, PROP_PRECENT_TYPE, UNLOCKSYS_ID, UnlockSysType } from "../../core";
import {
	amount,
	choice,
	description,
	factor,
	frame,
	language,
	number,
	optional,
	type RowOf,
	text,
	whole,
} from "../fields";

const icon = frame(IMAGE_ICON_PATH);

/** An item that can be granted, spent or shown: currencies, materials, packs and every card. */
export const assetRow = {
	type: choice(ITEM_TYPE),
	icon,
	name: language,
	desc: language,
	/** What a grant does instead of filling the wallet; empty for plain items. */
	useMethod: choice(["", "summon", "addAllTicket"]),
	/** What `useMethod` is called with; for packs of coins and of plunder, the hours they are worth. */
	param: optional(whole(1)),
};
export type AssetRow = RowOf<typeof assetRow>;

/** An attribute. */
export const propRow = {
	name: language,
	desc: description,
	icon,
	/** Colour of the name, "#RRGGBB". */
	color: text,
	percent: choice(PROP_PRECENT_TYPE),
	/** For the eight stats that are raised with coins: the value at level 1 … */
	base: optional(factor),
	/** … and the highest level, 0 for none. */
	levelMax: optional(whole()),
};
export type PropRow = RowOf<typeof propRow>;

/** What raising each of the eight stats from this level costs, in coins. */
export const propLevelRow = {
	ATK: amount,
	HP: amount,
	"HP Recovery": amount,
	ASPD: amount,
	"Critical Hit Chance": amount,
	"Critical Hit Damage": amount,
	"Double Shot": amount,
	"Triple Shot": amount,
};
export type PropLevelRow = RowOf<typeof propLevelRow>;

/** What opens a system. */
export const sysUnlockRow = {
	type: choice(UNLOCKSYS_ID),
	unlockType: choice(UnlockSysType),
	/** A level, a depth, 20000 + the number of a chain quest, or the level of a stat. */
	unlockValue: whole(),
};
export type SysUnlockRow = RowOf<typeof sysUnlockRow>;

/** Tuning numbers that replace the built-in ones, by their names. */
export type ConstTable = Partial<typeof GameConst>;

export const blessTypeRow = { type: whole(1, 3), name: language, desc: language, icon };
export type BlessTypeRow = RowOf<typeof blessTypeRow>;

/** One level of a blessing. */
export const blessLevelRow = {
	/** Experience to the next level. */
	exp: whole(1),
	/** The bonus in percent. */
	addition: number(),
};
export type BlessLevelRow = RowOf<typeof blessLevelRow>;

/** A text that players send along when they invite friends. */
export const shareRow = { title: language };
export type ShareRow = RowOf<typeof shareRow>;

import { MgrGear, MgrPartner, MgrSkill } from "../../cards";
import { GEAR_TYPE, UNLOCKSYS_ID } from "../../core";
import { entrances } from "../../modes";

/** How the player is told of a system that has opened. */
export interface News {
	readonly system: UNLOCKSYS_ID;
	/** A picture of the main screen. */
	readonly picture: string;
	/** The button that leads there, seen from the main screen's root; the picture flies to it. */
	readonly button: string;
	/** It is no news to a player who uses it already: he can be there before the main screen is quiet. */
	readonly isUsed?: () => boolean;
}

const MENU = {
	hero: "menu/toggle1",
	partner: "menu/toggle2",
	dungeon: "menu/toggle3",
	mine: "menu/toggle4",
	shop: "menu/toggle5",
};

/** Something on a page of the menu. */
function onPage(page: keyof typeof MENU, ...systems: UNLOCKSYS_ID[]): News[] {
	return systems.map((system) => ({ system, picture: page, button: MENU[page] }));
}

const isCard = (id: number) => id >= 0;

function beside(system: UNLOCKSYS_ID, picture: string, column: string): News {
	return { system, picture, button: `hud/top/${column}/${picture}` };
}

/** They open a dungeon and, more important, what its rewards are for. */
const heroWays: readonly UNLOCKSYS_ID[] = [UNLOCKSYS_ID.Trait, UNLOCKSYS_ID.Relices];

/** Everything whose opening is told; the rest shows by itself, such as the slots, which open before the player's eyes. */
export const news: readonly News[] = [
	{
		system: UNLOCKSYS_ID.Skill,
		picture: "skill",
		button: "lower/edge/skills/slot0",
		isUsed: () => MgrSkill.Instance.equippedIds.some(isCard),
	},
	{
		system: UNLOCKSYS_ID.Equip,
		picture: "hero",
		button: MENU.hero,
		isUsed: () => MgrGear.Instance.getCurrEquipId(GEAR_TYPE.WEAPON) > 0,
	},
	{
		system: UNLOCKSYS_ID.Partner,
		picture: "partner",
		button: MENU.partner,
		isUsed: () => MgrPartner.Instance.equippedIds.some(isCard),
	},
	...onPage("hero", UNLOCKSYS_ID.Hero, UNLOCKSYS_ID.Mastery, ...heroWays, UNLOCKSYS_ID.Toy),
	...onPage("dungeon", ...entrances.map(({ opens }) => opens).filter((system) => !heroWays.includes(system))),
	...onPage("mine", UNLOCKSYS_ID.Mine, UNLOCKSYS_ID.Alchemy),
	...onPage("shop", UNLOCKSYS_ID.Shop),
	beside(UNLOCKSYS_ID.Task, "quests", "left"),
	beside(UNLOCKSYS_ID.Wheel, "wheel", "left"),
	beside(UNLOCKSYS_ID.Atlas, "album", "left"),
	beside(UNLOCKSYS_ID.Bless, "blessing", "left"),
	beside(UNLOCKSYS_ID.Pass, "pass", "right"),
	beside(UNLOCKSYS_ID.SevenChallenge, "challenge", "right"),
	beside(UNLOCKSYS_ID.Rank, "ranking", "right"),
	beside(UNLOCKSYS_ID.Hangup, "idle", "right"),
];

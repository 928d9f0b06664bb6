import { UNLOCKSYS_ID } from "../../core";
import { entrances } from "../../modes";

/** How the player is told of a system that has opened. */
export interface News {
	readonly system: UNLOCKSYS_ID;
	/** A picture of the main screen. */
	readonly picture: string;
	/** The button that leads there, seen from the main screen's root; the picture flies to it. */
	readonly button: string;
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

function beside(system: UNLOCKSYS_ID, picture: string, column: string): News {
	return { system, picture, button: `hud/top/${column}/${picture}` };
}

const { Skill, SkillCol2, SkillCol3, SkillCol4, SkillCol5, SkillCol6 } = UNLOCKSYS_ID;
const { Partner, PartnerCol2, PartnerCol3, PartnerCol4, PartnerCol5 } = UNLOCKSYS_ID;

/** They open a dungeon and, more important, what its rewards are for. */
const heroWays: readonly UNLOCKSYS_ID[] = [UNLOCKSYS_ID.Trait, UNLOCKSYS_ID.Relices];

/** Everything whose opening is told; the rest shows by itself. */
export const news: readonly News[] = [
	...[Skill, SkillCol2, SkillCol3, SkillCol4, SkillCol5, SkillCol6].map((system, slot) => ({
		system,
		picture: "skill",
		button: `lower/edge/skills/slot${slot}`,
	})),
	...onPage("hero", UNLOCKSYS_ID.Equip, UNLOCKSYS_ID.Hero, UNLOCKSYS_ID.Mastery),
	...onPage("hero", ...heroWays, UNLOCKSYS_ID.Toy),
	...onPage("partner", Partner, PartnerCol2, PartnerCol3, PartnerCol4, PartnerCol5),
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

import { type PrefabEntry, UIPrefabs, UNLOCKSYS_ID } from "../../core";
import { entrances } from "../../modes";

/** How the player is told of a system that has opened. */
export interface News {
	readonly system: UNLOCKSYS_ID;
	/** A picture of the main screen. */
	readonly picture: string;
	/** The button that leads there, seen from the main screen's root; the picture flies to it. */
	readonly button: string;
	/** What the button opens. As long as that is not there, nobody is told. */
	readonly view?: PrefabEntry;
}

const MENU = {
	hero: "menu/toggle1",
	partner: "menu/toggle2",
	dungeon: "menu/toggle3",
	mine: "menu/toggle4",
	shop: "menu/toggle5",
};
const PAGES = {
	hero: UIPrefabs.PageHero,
	partner: UIPrefabs.PagePartner,
	dungeon: UIPrefabs.PageBoss,
	mine: UIPrefabs.PageMine,
	shop: UIPrefabs.PageShop,
};

/** Something on a page of the menu. */
function onPage(page: keyof typeof PAGES, ...systems: UNLOCKSYS_ID[]): News[] {
	return systems.map((system) => ({ system, picture: page, button: MENU[page], view: PAGES[page] }));
}

function beside(system: UNLOCKSYS_ID, picture: string, button: string, view: PrefabEntry): News {
	return { system, picture, button: `hud/top/${button}/${picture}`, view };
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
	beside(UNLOCKSYS_ID.Task, "quests", "left", UIPrefabs.QuestDailyView),
	beside(UNLOCKSYS_ID.Wheel, "wheel", "left", UIPrefabs.RouletteView),
	beside(UNLOCKSYS_ID.Atlas, "album", "left", UIPrefabs.CollectionView),
	beside(UNLOCKSYS_ID.Bless, "blessing", "left", UIPrefabs.BlessPropView),
	beside(UNLOCKSYS_ID.Pass, "pass", "right", UIPrefabs.PassView),
	beside(UNLOCKSYS_ID.SevenChallenge, "challenge", "right", UIPrefabs.SevenChallenge),
	beside(UNLOCKSYS_ID.Rank, "ranking", "right", UIPrefabs.UIRankActView),
	{ system: UNLOCKSYS_ID.Hangup, picture: "idle", button: "hud/lower/corner/idle", view: UIPrefabs.IdleChestView },
];

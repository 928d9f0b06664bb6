import { SpecialGuideEnum as Step, UNLOCKSYS_ID } from "../../core";
import { isGoalReached } from "../../guide";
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

/** They open a dungeon and, more important, what its rewards are for. */
const heroWays: readonly UNLOCKSYS_ID[] = [UNLOCKSYS_ID.Trait, UNLOCKSYS_ID.Relices];

/** Everything whose opening is told; the rest shows by itself, such as the slots, which open before the player's eyes. */
export const news: readonly News[] = [
	{ system: UNLOCKSYS_ID.Skill, picture: "skill", button: "lower/edge/skills/slot0" },
	...onPage("hero", UNLOCKSYS_ID.Equip, UNLOCKSYS_ID.Hero, UNLOCKSYS_ID.Mastery),
	...onPage("hero", ...heroWays, UNLOCKSYS_ID.Toy),
	...onPage("partner", UNLOCKSYS_ID.Partner),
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

/** What a lesson has the player do with a system. */
const firstDeeds: Readonly<Partial<Record<UNLOCKSYS_ID, Step>>> = {
	[UNLOCKSYS_ID.Skill]: Step.TouchEquipSkillButton,
	[UNLOCKSYS_ID.Equip]: Step.TouchEquipWeaponButton,
	[UNLOCKSYS_ID.Partner]: Step.TouchEquipPartnerButton,
	[UNLOCKSYS_ID.Hero]: Step.TouchUpgradeHeroButton,
	[UNLOCKSYS_ID.Mastery]: Step.TouchUpgradeMastery,
	[UNLOCKSYS_ID.Trait]: Step.TouchChangButton,
	[UNLOCKSYS_ID.Relices]: Step.TouchSearchRelicButton,
	[UNLOCKSYS_ID.Toy]: Step.TouchShopSummonToy,
	[UNLOCKSYS_ID.Mine]: Step.TouchMineItem,
	[UNLOCKSYS_ID.BossRush]: Step.TouchBossButton,
	[UNLOCKSYS_ID.GoldRush]: Step.TouchCoinButton,
};

/** Who follows the badges can use a system before the main screen is quiet enough to tell of it. */
export function isOld({ system }: News): boolean {
	const deed = firstDeeds[system];
	return deed !== undefined && isGoalReached(deed);
}

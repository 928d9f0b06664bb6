import { GuidePlace, type RedDotCount, SpecialGuideEnum as Step, UNLOCKSYS_ID } from "../../core";
import { isOpen } from "./gate";

const { Skill, Equip, Partner, Hero, Mastery, Trait, Relices, Toy, HeroRush, BossRush, GoldRush } = UNLOCKSYS_ID;
const { Mine, Rob, Alchemy, Shop, Task, Hangup, Bless, Wheel, Atlas, SevenChallenge } = UNLOCKSYS_ID;

/** The places that wear a padlock until a system opens. */
const padlocks: readonly (readonly [system: UNLOCKSYS_ID, ...places: number[]])[] = [
	// the menu, and what lies around the fight
	[Shop, Step.TouchSkillShopMenu, Step.TouchGearShopMenu, Step.TouchPartnerShopMenu, Step.UnlockToy],
	[Mine, Step.TouchMineMenu, Step.TouchResearchMenu, Step.TouchMineButton, Step.TouchAlchemyMineButton],
	[BossRush, Step.TouchBossMenu, Step.TouchBattleButton, Step.TouchBattleButton2],
	[BossRush, Step.TouchCaveRushMenu, Step.TouchLegionRushMenu],
	[Partner, Step.TouchUpgradePartnerButton],
	[Skill, Step.TouchFirstSkill, Step.TouchAutoSkillButton],
	[Task, GuidePlace.DailyQuests],
	[Hangup, GuidePlace.IdleChest],
	[Bless, GuidePlace.Blessings],
	[Wheel, GuidePlace.Wheel],
	[Atlas, GuidePlace.Album],
	[SevenChallenge, GuidePlace.Challenge],
	// the heroes' page
	[Hero, GuidePlace.Hero, Step.TouchChangeHero, Step.TouchBreakChangeHero],
	[Equip, Step.TouchWeaponView, Step.TouchArmorView],
	[HeroRush, Step.TouchRingButton],
	[Toy, Step.TouchToyView],
	[Skill, Step.TouchUpgradeSkillButton],
	[Relices, Step.TouchRelicToggle],
	[Mastery, Step.TouchMasteryButton, Step.TouchBreakMasteryButon],
	[Trait, Step.TouchTraitToggle],
	// the shop's counters
	[Skill, Step.TouchSkillButton],
	[Equip, Step.TouchGearButton],
	[Partner, Step.TouchPartnerButton],
	[Toy, Step.TouchShopSummonToy],
	// dungeons, and what lies around the mine
	[BossRush, Step.TouchBossButton],
	[GoldRush, Step.TouchCoinButton],
	[Trait, Step.TouchSnowButton],
	[Relices, Step.TouchCaveRushButton],
	[HeroRush, Step.TouchLegionRushButton],
	[Rob, Step.TouchMineRobButton, Step.TouchTreasureButton],
	[Alchemy, Step.UnlockAlchemy],
];
const systems = new Map(padlocks.flatMap(([system, ...places]) => places.map((place) => [place, system])));

/** Whether no place of a way wears a padlock: nobody is led or called to one. */
export function isWayOpen(way: readonly number[]): boolean {
	return way.every((place) => !systems.has(place) || isOpen(systems.get(place)!));
}

/** What a badge counts, as soon as the player can get there. */
export function behind(way: readonly number[], count: RedDotCount): RedDotCount {
	return (parameter) => (isWayOpen(way) ? Number(count(parameter)) : 0);
}

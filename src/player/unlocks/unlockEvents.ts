/*
 * Builds, once at import, the lookup from a system's number to the event that tells of its
 * opening. The hand-written table gives the events that have a name in GlobalEvent, and the list
 * of systems decides which numbers get an entry at all. A system in the list but not in the table
 * gets an event made from its number, so a new system works without a change here.
 */
import { GlobalEvent, UNLOCKSYS_ID } from "../../core";
import { type EventName, event } from "../../engine";

/**
 * Listeners get the number of the opened system as the only argument.
 */
export type UnlockEvent = EventName<[system: UNLOCKSYS_ID]>;

/**
 * Partial, because a gap is allowed: a system 99 without an entry would get "unlock-99".
 */
const named: Readonly<Partial<Record<number, UnlockEvent>>> = {
	[UNLOCKSYS_ID.Mine]: GlobalEvent.UnlockMine,
	[UNLOCKSYS_ID.Alchemy]: GlobalEvent.UnlockAlchemy,
	[UNLOCKSYS_ID.BossRush]: GlobalEvent.UnlockBossRush,
	[UNLOCKSYS_ID.GoldRush]: GlobalEvent.UnlockGoldRush,
	[UNLOCKSYS_ID.Relices]: GlobalEvent.UnlockRelices,
	[UNLOCKSYS_ID.Trait]: GlobalEvent.UnlockTrait,
	[UNLOCKSYS_ID.HeroRush]: GlobalEvent.UnlockHeroRush,
	[UNLOCKSYS_ID.Shop]: GlobalEvent.UnlockShop,
	[UNLOCKSYS_ID.Equip]: GlobalEvent.UnlockEquip,
	[UNLOCKSYS_ID.Partner]: GlobalEvent.UnlockPartner,
	[UNLOCKSYS_ID.PartnerCol2]: GlobalEvent.UnlockPartnerCol2,
	[UNLOCKSYS_ID.PartnerCol3]: GlobalEvent.UnlockPartnerCol3,
	[UNLOCKSYS_ID.PartnerCol4]: GlobalEvent.UnlockPartnerCol4,
	[UNLOCKSYS_ID.PartnerCol5]: GlobalEvent.UnlockPartnerCol5,
	[UNLOCKSYS_ID.Skill]: GlobalEvent.UnlockSkill,
	[UNLOCKSYS_ID.SkillCol2]: GlobalEvent.UnlockSkillCol2,
	[UNLOCKSYS_ID.SkillCol3]: GlobalEvent.UnlockSkillCol3,
	[UNLOCKSYS_ID.SkillCol4]: GlobalEvent.UnlockSkillCol4,
	[UNLOCKSYS_ID.SkillCol5]: GlobalEvent.UnlockSkillCol5,
	[UNLOCKSYS_ID.SkillCol6]: GlobalEvent.UnlockSkillCol6,
	[UNLOCKSYS_ID.Hero]: GlobalEvent.UnlockHero,
	[UNLOCKSYS_ID.Mastery]: GlobalEvent.UnlockMastery,
	[UNLOCKSYS_ID.Atlas]: GlobalEvent.UnlockAtlas,
	[UNLOCKSYS_ID.Wheel]: GlobalEvent.UnlockWheel,
	[UNLOCKSYS_ID.Sign]: GlobalEvent.UnlockSign,
	[UNLOCKSYS_ID.Pass]: GlobalEvent.UnlockPass,
	[UNLOCKSYS_ID.Task]: GlobalEvent.UnlockTask,
	[UNLOCKSYS_ID.Hangup]: GlobalEvent.UnlockHungup,
	[UNLOCKSYS_ID.Bless]: GlobalEvent.UnlockBless,
	[UNLOCKSYS_ID.FlyChest]: GlobalEvent.UnlockFlyChest,
	[UNLOCKSYS_ID.DoubleShotAtribute]: GlobalEvent.UnlockDoubleShotAtribute,
	[UNLOCKSYS_ID.TripleShotAtribute]: GlobalEvent.UnlockTripleShotAtribute,
	[UNLOCKSYS_ID.SevenChallenge]: GlobalEvent.UnlockSevenChallenge,
	[UNLOCKSYS_ID.Rank]: GlobalEvent.UnlockRank,
	[UNLOCKSYS_ID.Toy]: GlobalEvent.UnlockToy,
	[UNLOCKSYS_ID.Invite]: GlobalEvent.UnlockInvite,
};

/**
 * A numeric enum also holds its names as values at run time, and the type check drops those.
 * Numbers from 0 down are left out too. An id left out here has no event, so a lookup gives
 * undefined, and callers must expect that.
 */
const systems = Object.values(UNLOCKSYS_ID).filter((id) => typeof id === "number" && id > 0 && id !== UNLOCKSYS_ID.Rob);

/** The event that tells of each system's opening, by its number where it has no name. Plunder opens quietly. */
export const unlockEvents: Readonly<Partial<Record<number, UnlockEvent>>> = Object.fromEntries(
	systems.map((system) => [system, named[Number(system)] ?? event(`unlock-${system}`)]),
);

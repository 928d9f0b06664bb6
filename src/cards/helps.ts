import { badgeCount, GEAR_TYPE, GuidePlace, WAYS } from "../core";
import { type Help, helps, MgrUser } from "../player";
import { MgrGear } from "./MgrGear";
import { MgrPartner } from "./MgrPartner";
import { MgrSkill } from "./MgrSkill";

const { WEAPON, ARMOR } = GEAR_TYPE;
/** What one more skill adds to a fight; the battle value knows nothing of skills. */
const SKILL = 0.1;
/** What a set of cards in the album adds. */
const COLLECTION = 0.02;

const wearing = (type: GEAR_TYPE, way: readonly number[]): Help => ({
	count: () => Number(!MgrGear.Instance.isBestWorn(type)),
	worth: () => MgrGear.Instance.getGrowthByBest(type),
	way: () => way,
});

/** Cards that wait to rise, as their badge counts them. */
const improving = (badge: string, worth: () => number, way: readonly number[]): Help => ({
	count: () => badgeCount(badge),
	worth,
	way: () => way,
});

/** Sets of cards in the album whose next step is reached. */
const raisable = () =>
	["calcCollectionGear", "calcCollectionSkill", "calcCollectionPartner"].reduce(
		(sum, kind) => sum + badgeCount(kind),
		0,
	);

/** What the idle partners who hit hardest add to what the player can do already, one for each free place. */
function newcomers(): number {
	const user = MgrUser.Instance;
	const blows = MgrPartner.Instance.idleCards.map(
		({ id }) => Number(user.calcPartnerAtk(id)) * Number(user.calcPartnerAspd(id)),
	);
	const best = blows.sort((a, b) => b - a).slice(0, MgrPartner.Instance.freePlaces);
	return best.reduce((sum, one) => sum + one, 0) / Number(user.calcTotalAtk());
}

Object.assign(helps, {
	weapon: wearing(WEAPON, WAYS.wearWeapon),
	armour: wearing(ARMOR, WAYS.wearArmour),
	freeSkill: { count: () => MgrSkill.Instance.freePlaces, worth: () => SKILL, way: () => WAYS.joinSkill },
	freePartner: { count: () => MgrPartner.Instance.freePlaces, worth: newcomers, way: () => WAYS.joinPartner },
	weapons: improving("calcWeaponLvupCount", () => MgrGear.Instance.getGrowth(WEAPON), WAYS.improveWeapons),
	armours: improving("calcArmorLvupCount", () => MgrGear.Instance.getGrowth(ARMOR), WAYS.improveArmour),
	skills: improving("calcSkillCount", () => MgrSkill.Instance.getGrowth(), WAYS.improveSkills),
	partners: improving("calcPartnerCount", () => MgrPartner.Instance.getGrowth(), WAYS.improvePartners),
	album: {
		count: raisable,
		worth: () => COLLECTION,
		way: () => [GuidePlace.Album, GuidePlace.RaiseCollection],
	},
} satisfies Record<string, Help>);

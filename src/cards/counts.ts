/*
 * Puts the counting functions for the red dots into the shared redDotCounts as soon as the module
 * is imported. Those for cards are wrapped in behind with the way that leads there, while those
 * for collections are not. Nothing is stored here: each call asks the managers anew.
 */
import { COLLECTION_TYPE, GEAR_TYPE, redDotCounts, WAYS } from "../core";
import { behind, CollectionData } from "../player";
import type { MgrCards } from "./MgrCards";
import { MgrGear } from "./MgrGear";
import { MgrPartner } from "./MgrPartner";
import { MgrSkill } from "./MgrSkill";

/** How many cards can be raised or merged. */
function growing(manager: MgrCards, type?: GEAR_TYPE): number {
	// Only gear has a type. Without one asked for, the filter lets all cards of the manager
	// through.
	const cards = Object.values(manager.getAllData()).filter((card) => type === undefined || card.type === type);
	// A card counts once, however many levels or merges its copies would pay for.
	return cards.filter(({ id }) => manager.getProgress(id).canGrow).length;
}

/** The same, and one more for a gear that is better than what the hero wears. */
function worthALook(type: GEAR_TYPE): number {
	return growing(MgrGear.Instance, type) + Number(!MgrGear.Instance.isBestWorn(type));
}

const raisable = (type: COLLECTION_TYPE) => CollectionData.Instance.getLvupEnableItems(type).length;

// The managers are read inside the functions, so none of them has to exist yet at import.
Object.assign(redDotCounts, {
	calcWeaponLvupCount: behind(WAYS.improveWeapons, () => growing(MgrGear.Instance, GEAR_TYPE.WEAPON)),
	calcArmorLvupCount: behind(WAYS.improveArmour, () => growing(MgrGear.Instance, GEAR_TYPE.ARMOR)),
	calcWeaponRedCount: behind(WAYS.wearWeapon, () => worthALook(GEAR_TYPE.WEAPON)),
	calcArmorRedCount: behind(WAYS.wearArmour, () => worthALook(GEAR_TYPE.ARMOR)),
	calcSkillCount: behind(WAYS.improveSkills, () => growing(MgrSkill.Instance)),
	calcPartnerCount: behind(WAYS.improvePartners, () => growing(MgrPartner.Instance)),
	calcFreeSkillSlots: behind(WAYS.joinSkill, () => MgrSkill.Instance.freePlaces),
	calcFreePartnerSlots: behind(WAYS.joinPartner, () => MgrPartner.Instance.freePlaces),
	calcCollectionGear: () => raisable(COLLECTION_TYPE.Gear),
	calcCollectionSkill: () => raisable(COLLECTION_TYPE.Skill),
	calcCollectionPartner: () => raisable(COLLECTION_TYPE.Partner),
	// An id that belongs to no collection counts 0. One at level 0 that could reach 3 counts 1,
	// not 3.
	calcCollectionEnable: (id: unknown) => {
		const collection = CollectionData.Instance.getData(Number(id));
		return Number(collection !== undefined && collection.lv < collection.unlockLv);
	},
});

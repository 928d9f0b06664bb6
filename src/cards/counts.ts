import { COLLECTION_TYPE, GEAR_TYPE, redDotCounts } from "../core";
import { CollectionData } from "../player";
import type { MgrCards } from "./MgrCards";
import { MgrGear } from "./MgrGear";
import { MgrPartner } from "./MgrPartner";
import { MgrSkill } from "./MgrSkill";

/** How many cards can be raised or merged. */
function growing(manager: MgrCards, type?: GEAR_TYPE): number {
	const cards = Object.values(manager.getAllData()).filter((card) => type === undefined || card.type === type);
	return cards.filter(({ id }) => manager.getProgress(id).canGrow).length;
}

/** The same, and one more for a gear that is better than what the hero wears. */
function worthALook(type: GEAR_TYPE): number {
	return growing(MgrGear.Instance, type) + Number(!MgrGear.Instance.isBestWorn(type));
}

const raisable = (type: COLLECTION_TYPE) => CollectionData.Instance.getLvupEnableItems(type).length;

Object.assign(redDotCounts, {
	calcWeaponLvupCount: () => growing(MgrGear.Instance, GEAR_TYPE.WEAPON),
	calcArmorLvupCount: () => growing(MgrGear.Instance, GEAR_TYPE.ARMOR),
	calcWeaponRedCount: () => worthALook(GEAR_TYPE.WEAPON),
	calcArmorRedCount: () => worthALook(GEAR_TYPE.ARMOR),
	calcSkillCount: () => growing(MgrSkill.Instance),
	calcPartnerCount: () => growing(MgrPartner.Instance),
	calcFreeSkillSlots: () => MgrSkill.Instance.freePlaces,
	calcFreePartnerSlots: () => MgrPartner.Instance.freePlaces,
	calcCollectionGear: () => raisable(COLLECTION_TYPE.Gear),
	calcCollectionSkill: () => raisable(COLLECTION_TYPE.Skill),
	calcCollectionPartner: () => raisable(COLLECTION_TYPE.Partner),
	calcCollectionEnable: (id: unknown) => {
		const collection = CollectionData.Instance.getData(Number(id));
		return Number(collection !== undefined && collection.lv < collection.unlockLv);
	},
});

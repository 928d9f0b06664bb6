import { cardStrength, skillGrowth } from "../../../content/tables/curves/skills";
import { MgrCollection, MgrGear, MgrPartner, MgrSkill } from "../../../src/cards";
import type { MgrSlotCards } from "../../../src/cards/MgrSlotCards";
import { COLLECTION_TYPE, GEAR_TYPE, PROP_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { CollectionData } from "../../../src/player";
import { SkillCfg } from "../../../src/tables";
import { isOpen, VISIT } from "./habit";

/** Raises and merges whatever has copies enough. */
export function raiseCards(): number {
	const changes = [MgrGear.Instance, MgrPartner.Instance, MgrSkill.Instance].flatMap((cards) => [
		...cards.lvupAll(),
		...cards.transNextAll(),
	]);
	return changes.length > 0 ? VISIT : 0;
}

export function raiseCollections(): number {
	if (!isOpen(UNLOCKSYS_ID.Atlas)) return 0;
	const kinds = [COLLECTION_TYPE.Gear, COLLECTION_TYPE.Skill, COLLECTION_TYPE.Partner];
	const complete = kinds.flatMap((kind) => CollectionData.Instance.getLvupEnableItems(kind));
	for (const { id } of complete) MgrCollection.Instance.lvup(id);
	return complete.length > 0 ? VISIT : 0;
}

/** What a card does in the fight: skills by their quality, partners by their blows. */
const worth = {
	skill: (id: number, level: number) => {
		const { quality, baseProp } = SkillCfg.Instance.get(id)!;
		return baseProp === PROP_TYPE.ATK ? cardStrength[quality - 1] * (1 + skillGrowth * (level - 1)) : 0;
	},
	partner: (id: number) => {
		const { atk, aspd } = MgrPartner.Instance.getProp(id);
		return Number(atk) * aspd;
	},
};

/** Puts the best gear on, and the best cards into the open places. */
export function equipBest(): number {
	MgrSkill.Instance.auto = true;
	const changes =
		wearBestGear() + placeBest(MgrSkill.Instance, worth.skill) + placeBest(MgrPartner.Instance, worth.partner);
	return changes > 0 ? VISIT : 0;
}

/** Puts on the gear that has a badge, and the rarest cards: the frame shines, so it must be good. */
export function equipShiniest(): number {
	MgrSkill.Instance.auto = true;
	const byRarity = (id: number) => id; // the rarer a card, the higher its number
	const changes = wearBestGear() + placeBest(MgrSkill.Instance, byRarity) + placeBest(MgrPartner.Instance, byRarity);
	return changes > 0 ? VISIT : 0;
}

function wearBestGear(): number {
	const better = [GEAR_TYPE.WEAPON, GEAR_TYPE.ARMOR].filter((type) => {
		const best = MgrGear.Instance.getMaxOwnGear(type);
		if (best === null || best === MgrGear.Instance.getCurrEquipId(type)) return false;
		MgrGear.Instance.equip(type, best);
		return true;
	});
	return better.length;
}

/** Who is among the best already stays where he is. */
function placeBest(cards: MgrSlotCards, worth: (id: number, level: number) => number): number {
	const places = cards.equippedIds.map((_, place) => place).filter((place) => !cards.isLocked(place));
	const best = Object.values(cards.getAllData())
		.toSorted((a, b) => worth(b.id, b.level) - worth(a.id, a.level))
		.slice(0, places.length)
		.map(({ id }) => id);
	const newcomers = best.filter((id) => cards.getEquipedIdx(id) < 0);
	const changes = newcomers.length;
	for (const place of places) {
		if (newcomers.length > 0 && !best.includes(cards.getEquipedId(place))) cards.equip(place, newcomers.shift()!);
	}
	return changes;
}

import { GEAR_TYPE, GlobalEvent, UNLOCKSYS_ID } from "../core";
import { globalEvents } from "../engine";
import { neighbours, UnlockCtrl } from "../player";
import { MgrGear } from "./MgrGear";
import { MgrPartner } from "./MgrPartner";
import { MgrSkill } from "./MgrSkill";
import type { MgrSlotCards } from "./MgrSlotCards";

const { Equip, Partner, PartnerCol5, Skill, SkillCol6 } = UNLOCKSYS_ID;

/**
 * Fills free places with the best cards that wait, whenever a card comes or a place opens, until the player chooses for
 * himself.
 *
 * This stands in for the guide that leads new players to the pages of their cards. It ends as soon as those pages are said
 * to open the slots (`slotPages.openSlots` of the player's neighbours); then this file and its call can go.
 */
export function equipFirstCards(owner: object): void {
	const untouched = new Set<MgrSlotCards>([MgrPartner.Instance, MgrSkill.Instance]);
	let isFilling = false;
	const equip = () => {
		if (neighbours.slotPages.openSlots) return;
		isFilling = true;
		if (UnlockCtrl.Instance.isUnlock(Equip)) wearFirstGear();
		for (const manager of untouched) fillSlots(manager);
		isFilling = false;
	};
	for (const manager of untouched) {
		globalEvents.on(manager.slotEvent, () => !isFilling && untouched.delete(manager), owner);
	}
	const openings = [Equip, ...range(Partner, PartnerCol5), ...range(Skill, SkillCol6)].map((system) =>
		UnlockCtrl.Instance.getMsgByType(system),
	);
	const arrivals = [GlobalEvent.GearOwnedChange, GlobalEvent.PartnerOwnedChange, GlobalEvent.SkillOwnedChange];
	for (const event of [...arrivals, ...openings]) globalEvents.on(event, equip, owner);
	const isNew = [...untouched].every(({ equippedIds }) => equippedIds.every((id) => id < 0));
	if (isNew) equip();
}

function wearFirstGear(): void {
	const gear = MgrGear.Instance;
	for (const type of [GEAR_TYPE.WEAPON, GEAR_TYPE.ARMOR]) {
		const best = gear.getMaxOwnGear(type);
		if (best !== null && gear.getCurrEquipId(type) < 0) gear.equip(type, best);
	}
}

function fillSlots(manager: MgrSlotCards): void {
	// The rarer a card, the later it comes.
	const waiting = Object.values(manager.getAllData()).filter(({ id }) => manager.getEquipedIdx(id) < 0);
	for (const { id } of waiting.reverse()) {
		const slot = manager.findEmptySolt();
		if (slot < 0) return;
		manager.equip(slot, id);
	}
}

function range(first: number, last: number): number[] {
	return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

/*
 * Fills the save with cards, rings and toys, equips the gear that getMaxOwnGear picks, and then
 * asks for the heroes' page by an event.
 */
import { MgrGear } from "../../cards";
import { grantSampleCards } from "../../cards/sampleCards";
import { GEAR_TYPE, GlobalEvent, LocalStorage, MenuToggleType } from "../../core";
import { globalEvents } from "../../engine";
import { grantSampleToys } from "../../heroes/toys/sampleToys";
import { makeSampleRings } from "../../relics/sampleRings";

/** A hero who wears something of each kind. */
export function open(): void {
	LocalStorage.setItem("user-unlock-GM", true);
	grantSampleCards();
	// The cards must be granted before this, as the assertion counts on an owned piece of both
	// types.
	for (const type of [GEAR_TYPE.WEAPON, GEAR_TYPE.ARMOR]) {
		MgrGear.Instance.equip(type, MgrGear.Instance.getMaxOwnGear(type)!);
	}
	makeSampleRings();
	grantSampleToys();
	globalEvents.emit(GlobalEvent.ShowPageView, MenuToggleType.Hero);
}

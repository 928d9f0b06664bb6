/*
 * Fills the free partner slots with the best idle partners and then asks for the partner page.
 */
import { GlobalEvent, MenuToggleType } from "../../core";
import { globalEvents } from "../../engine";
import { MgrPartner } from "../MgrPartner";
import { grantSampleCards } from "../sampleCards";

/** With a partner in each open slot. */
export function open(): void {
	grantSampleCards();
	const partners = MgrPartner.Instance;
	// Ends only because each equip uses up a free place, so there must be enough idle partners.
	while (partners.freePlaces > 0) partners.equip(partners.findEmptySolt(), partners.getBestIdleId());
	globalEvents.emit(GlobalEvent.ShowPageView, MenuToggleType.Partner);
}

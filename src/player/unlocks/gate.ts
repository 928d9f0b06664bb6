import { form, Kept, UNLOCKSYS_ID } from "../../core";
import { UnlockData } from "./UnlockData";

/** Set by the debug panel: everything is open. */
export const isAllOpen = new Kept("user-unlock-GM", form.flag());

/** The further slots of the skills' page; the first comes with the page. */
export function isSkillSlot(system: number): boolean {
	return system >= UNLOCKSYS_ID.SkillCol2 && system <= UNLOCKSYS_ID.SkillCol6;
}

export function isPartnerSlot(system: number): boolean {
	return system >= UNLOCKSYS_ID.PartnerCol2 && system <= UNLOCKSYS_ID.PartnerCol5;
}

/** The system whose page a slot is on. */
function pageOf(slot: number): UNLOCKSYS_ID | undefined {
	if (isSkillSlot(slot)) return UNLOCKSYS_ID.Skill;
	if (isPartnerSlot(slot)) return UNLOCKSYS_ID.Partner;
	return undefined;
}

/** False only for a slot whose page is still locked. */
export function isPageOpen(system: number): boolean {
	const page = pageOf(system);
	return page === undefined || UnlockData.Instance.getUnlockState(page);
}

/** Whether the player may use a system. */
export function isOpen(system: number): boolean {
	if (!isPageOpen(system)) return false;
	return UnlockData.Instance.getUnlockState(system) || isAllOpen.value;
}

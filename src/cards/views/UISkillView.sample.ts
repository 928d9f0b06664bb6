/*
 * Fills the free skill slots with the best idle skills, then opens the heroes' tab with index 1.
 */
import { openHeroTab } from "../../ui/openHeroTab";
import { MgrSkill } from "../MgrSkill";
import { grantSampleCards } from "../sampleCards";

export function open(): void {
	grantSampleCards();
	const skills = MgrSkill.Instance;
	while (skills.freePlaces > 0) skills.equip(skills.findEmptySolt(), skills.getBestIdleId());
	openHeroTab(1);
}

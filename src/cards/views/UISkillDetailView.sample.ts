/*
 * Opens the skill detail popup, with its buttons, for the first skill that can grow; the sample
 * cards must provide one.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { MgrSkill } from "../MgrSkill";
import { grantSampleCards } from "../sampleCards";

export function open(): void {
	grantSampleCards();
	const skills = MgrSkill.Instance;
	const { id } = skills.getAllSkills().find(({ cfg }) => skills.getProgress(cfg.id).canGrow)!.cfg;
	void MgrUi.Instance.openViewAsync(UIPrefabs.SkillDetail, { data: { id, showBtn: true } });
}

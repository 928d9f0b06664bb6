import { MgrUi, UIPrefabs } from "../../core";
import { MgrSkill } from "../MgrSkill";
import { grantSampleCards } from "../sampleCards";

export function open(): void {
	grantSampleCards();
	const { id } = MgrSkill.Instance.getAllSkills()[2]!.cfg;
	void MgrUi.Instance.openViewAsync(UIPrefabs.SkillDetail, { data: { id, showBtn: true } });
}

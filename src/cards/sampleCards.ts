/*
 * Unlocks some systems and hands out a graded sample of partners, skills and gear, then levels a
 * few partners and skills. The unlocking runs at each call, the rest only while fewer partners are
 * owned than the sample holds.
 */
import { UNLOCKSYS_ID } from "../core";
import { UnlockData } from "../player";
import { GearCfg, PartnerCfg } from "../tables";
import { MgrGear } from "./MgrGear";
import { MgrPartner } from "./MgrPartner";
import { MgrSkill } from "./MgrSkill";

/** Cards of most qualities: many of the common ones, a single one of the rare, and a few open slots. */
export function grantSampleCards(): void {
	const { Equip, Partner, PartnerCol2, PartnerCol3, Skill, SkillCol2, SkillCol3, SkillCol4 } = UNLOCKSYS_ID;
	for (const system of [Equip, Partner, PartnerCol2, PartnerCol3, Skill, SkillCol2, SkillCol3, SkillCol4]) {
		UnlockData.Instance.unlock(system);
	}
	// The index counts the rows left by the filter. Quality 1 at index 0 gives 40 - 9 - 0 = 31
	// copies; quality 5 at index 3 would give -8 and is raised to 1.
	const some = <Row extends { readonly id: number; readonly quality: number }>(rows: readonly Row[]) =>
		rows
			.filter(({ quality }) => quality < 6)
			.map(({ id, quality }, index) => ({ id, count: Math.max(1, 40 - 9 * quality - index) }));
	const partners = some(Object.values(PartnerCfg.Instance.cfg));
	if (MgrPartner.Instance.getOwnedCount() >= partners.length) return; // an earlier sample's
	MgrPartner.Instance.addPartners(partners);
	MgrSkill.Instance.addSkills(some(MgrSkill.Instance.getAllSkills().map(({ cfg }) => cfg)));
	MgrGear.Instance.addGears(some(Object.values(GearCfg.Instance.cfg)));
	for (const { id } of Object.values(PartnerCfg.Instance.cfg).slice(0, 5)) MgrPartner.Instance.lvup(id);
	for (const { cfg } of MgrSkill.Instance.getAllSkills().slice(0, 5)) MgrSkill.Instance.lvup(cfg.id);
}

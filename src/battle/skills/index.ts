/** What heroes do besides striking: skills, the blessings of a fight, and those of the day. */
import "./family";

export { Bless } from "./blessings/Bless";
export { BlessCtr } from "./blessings/BlessCtr";
export { MgrBless } from "./blessings/MgrBless";
export { BUFF_EVENT, Buff } from "./buffs/Buff";
export { BuffCtrl } from "./buffs/BuffCtrl";
export { BuffEffect } from "./buffs/BuffEffect";
export { ISkill } from "./ISkill";
export { SkillBulletProxy } from "./release/SkillBulletProxy";
export { SkillFire } from "./release/SkillFire";
export { SkillSummonProxy } from "./release/SkillSummonProxy";
export { SkillCtrl, type SkillSlots } from "./SkillCtrl";

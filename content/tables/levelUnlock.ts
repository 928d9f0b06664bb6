import { UNLOCKSYS_ID, UnlockSysType } from "../../src/core";
import type { SysUnlockRow, Tables } from "../../src/tables";
import { questId } from "./quests/place";

/**
 * What opens when. Never two things at once: each gets a moment of its own, and a guide that may follow it. Slots come
 * after the page that they are on, the shop before anything that is drawn there, heroes before the mine where their
 * experience is dug.
 */
export const byLevel = {
	// ten minutes: the first gear, the first skill, the first partner
	Task: 2,
	Hangup: 3,
	Shop: 4,
	Equip: 5,
	Skill: 7,
	Partner: 9,
	// an hour: the first rushes, the mine, toys, traits
	FlyChest: 12,
	SkillCol2: 13,
	Bless: 15,
	SevenChallenge: 17,
	PartnerCol2: 19,
	BossRush: 20,
	Hero: 22,
	Mastery: 24,
	Mine: 26,
	GoldRush: 28,
	Pass: 30,
	Toy: 34,
	SkillCol3: 36,
	Trait: 37,
	Atlas: 40,
	// a day: relics
	Relices: 47,
	PartnerCol3: 50,
	SkillCol4: 72,
	// a week: everything
	Alchemy: 84,
	PartnerCol4: 96,
	HeroRush: 108,
	SkillCol5: 122,
	Rank: 136,
	PartnerCol5: 154,
	SkillCol6: 176,
} satisfies Partial<Record<keyof typeof UNLOCKSYS_ID, number>>;

/** By chain quests claimed: small gifts along the way that no quest depends on. */
const byQuest: Readonly<Partial<Record<keyof typeof UNLOCKSYS_ID, string>>> = {
	Sign: "gearup 1",
	Wheel: "health 30",
	Invite: "research 1",
};

const rows: readonly SysUnlockRow[] = [
	...Object.entries(byLevel).map(([system, level]) => row(system, UnlockSysType.Level, level)),
	...Object.entries(byQuest).map(([system, quest]) => row(system, UnlockSysType.Task, questId(quest))),
	// What lies under the town is found by digging.
	row("Rob", UnlockSysType.MineDeep, 180),
	row("DoubleShotAtribute", UnlockSysType.DoubleShot, 60),
	row("TripleShotAtribute", UnlockSysType.TripleShot, 150),
];

function row(system: string, unlockType: UnlockSysType, unlockValue: number): SysUnlockRow {
	return { type: UNLOCKSYS_ID[system as keyof typeof UNLOCKSYS_ID], unlockType, unlockValue };
}

export default Object.fromEntries(rows.map((one, index) => [index + 1, one])) satisfies Tables["levelUnlock"];

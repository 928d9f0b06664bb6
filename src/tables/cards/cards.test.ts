/*
 * Checks how the card readers link cards for merging, sum draw weights and look up levels. Each
 * case loads a tiny table with `useTables` and then reads through the singleton. The tables are
 * laid out so that links meet a change of type, a row that is no card, or the end of the table.
 */
import { expect, it } from "vitest";
import { GEAR_TYPE, SKILL_TYPE } from "../../core";
import { GearCfg, GearLevelCfg, PartnerCfg, SkillCfg } from "../index";
import { useTables } from "../testing";

const { WEAPON, ARMOR } = GEAR_TYPE;

it("merges gear into the next of its type", () => {
	useTables({
		gear: {
			11101: { id: 11101, type: WEAPON, quality: 1, rate: 5, equip: "1.5A", equipUP: "7" },
			11201: { id: 11201, type: WEAPON, quality: 2, rate: 3 },
			12101: { id: 12101, type: ARMOR, quality: 1, rate: 4 },
			12102: { id: 12102, type: ARMOR, quality: 1, rate: 2 },
		},
	});
	const { Instance: gear } = GearCfg;
	// 11201 ends the weapons because an armor row follows, and 12102 ends the table; both get -1.
	expect(gear.getAllGearId().map((id) => gear.get(id)!.next)).toEqual([11201, -1, 12102, -1]);
	expect(gear.get(11101)).toMatchObject({ equip: "1500", equipUP: "7" });
	// Quality 1 sums both types, 5 + 4 + 2 = 11; quality 3 has no gear and sums to 0.
	expect([1, 2, 3].map((quality) => gear.getQualityRateUp(quality))).toEqual([11, 3, 0]);
	// Within quality 1 the weapon alone weighs 5, and the two armors weigh 4 + 2 = 6.
	expect([WEAPON, ARMOR].map((type) => gear.getGearsWithQualityUp(type, 1))).toEqual([5, 6]);
	expect(gear.getGearsWithQuality(ARMOR, 2)).toEqual([]);
	expect(gear.getQualityGears(7)).toEqual([]);
	// No gear has type 3, and this getter alone reports that as undefined instead of an empty
	// list.
	expect(gear.getGears(3)).toBeUndefined();
});

it("merges skill cards into the next card, whatever heroes' skills lie between", () => {
	const { Hero, Summon } = SKILL_TYPE;
	useTables({
		skill: {
			1001: { id: 1001, type: Hero, quality: 1 },
			21101: { id: 21101, type: Summon, quality: 1 },
			21500: { id: 21500, type: Hero, quality: 1 },
			22101: { id: 22101, type: Summon, quality: 2 },
		},
	});
	const { Instance: skills } = SkillCfg;
	// 21101 skips the hero skill 21500 and links to 22101. Hero skills have no `next` at all,
	// which differs from the -1 of the last card.
	expect([1001, 21101, 21500, 22101].map((id) => skills.get(id)!.next)).toEqual([undefined, 22101, undefined, -1]);
	expect(skills.getAllSkillId()).toEqual([21101, 22101]);
	expect(skills.getQualitySkills(1).map(({ id }) => id)).toEqual([21101]);
	expect(skills.getTypeSkills(Hero)).toHaveLength(2);
});

it("merges partners into the next one", () => {
	useTables({
		partner: { 31101: { id: 31101, quality: 1, rate: 2, atk: "1A" }, 32101: { id: 32101, quality: 2, rate: 1 } },
	});
	const { Instance: partners } = PartnerCfg;
	// The two qualities differ, yet the partners are linked, since only the table order counts.
	expect(partners.getAllPartnerId().map((id) => partners.get(id)!.next)).toEqual([32101, -1]);
	expect(partners.get(31101)!.atk).toBe("1000");
	expect(partners.getQualityRateUp(1)).toBe(2);
});

it("knows the levels of a quality", () => {
	useTables({ gearLevel: { 1: { 1: { cost: 2, owned: "1A" }, 2: { cost: 0, owned: "2A" } } } });
	const { Instance: levels } = GearLevelCfg;
	expect(levels.get(1, 2)).toEqual({ cost: 0, owned: "2000" });
	expect(levels.get(1, 3)).toBeUndefined();
	expect(levels.get(2, 1)).toBeUndefined();
	// Quality 1 has the levels 1 and 2, so its highest is 2; a quality without levels reports 0.
	expect([1, 2].map((quality) => levels.getMaxLevel(quality))).toEqual([2, 0]);
});

/*
 * Checks what cards do once they are put to use: gear that is worn, partners and skills in slots,
 * and the numbers each of them gives. The tests write levels, slots and unlock states into a save,
 * start the game from it, and then read bonuses, events and the stored result. Cards are saved
 * without spare copies, so nothing here depends on raising or merging. Expected values are strings
 * wherever the game calculates with NumberPlus.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { GEAR_TYPE, LocalStorage, PROP_TYPE, UNLOCK_STATE, UNLOCKSYS_ID } from "../core";
import { captureLog } from "../core/testing";
import { MgrUser, PropAddation, UnlockData } from "../player";
import { hear } from "../player/testing";
import { MgrGear } from "./MgrGear";
import { MgrPartner } from "./MgrPartner";
import { MgrSkill } from "./MgrSkill";
import { startTestCards } from "./testing";

const { WEAPON, ARMOR } = GEAR_TYPE;
const { ATK, HP } = PROP_TYPE;
const { Unlocked, WaitUnlock } = UNLOCK_STATE;
const { Partner, PartnerCol2, PartnerCol3, Skill, SkillCol2 } = UNLOCKSYS_ID;

const bonus = (prop: PROP_TYPE) => MgrUser.Instance.calcPropAddation(prop);
/** Cards with these levels and no copies to spare. */
const owned = (levels: Record<number, number>, ...type: number[]) =>
	Object.fromEntries(Object.entries(levels).map(([id, level]) => [id, [...type, level, 0, 9]]));

describe("gear", () => {
	const weapons = owned({ 11101: 1, 11102: 2, 11201: 3 }, WEAPON);

	it("strengthens the hero as it is owned, and more as it is worn", async () => {
		await startTestCards({ save: { user_gear_owned: { ...weapons, ...owned({ 12101: 4 }, ARMOR) } } });
		// Owning alone gives 9 and 4 percent. Wearing adds 240 for the weapon and 16 for the
		// armour, which makes the 249 and 20 below.
		expect([bonus(ATK), bonus(HP)]).toEqual(["9", "4"]);
		const heard = hear("user-equip-weapon-change", "user-equip-armor-change", "prop-change");
		MgrGear.Instance.equip(WEAPON, 11201);
		MgrGear.Instance.equipArmorId = 12101;
		// The same weapon again must change nothing: the list below has no third pair of events.
		// In each pair the bonus changes before the wearing is announced, so a listener already
		// sees the new value.
		MgrGear.Instance.equip(WEAPON, 11201);
		expect(heard).toEqual([
			["prop-change", ATK],
			["user-equip-weapon-change", 11201, -1],
			["prop-change", HP],
			["user-equip-armor-change", 12101, -1],
		]);
		expect([bonus(ATK), bonus(HP)]).toEqual(["249", "20"]);
		expect(MgrGear.Instance.getCurEquipString()).toBe("11201|3,12101|4");
		expect(LocalStorage.getItem("user_gear_equiped")).toEqual({ [WEAPON]: 11201, [ARMOR]: 12101 });
	});

	it("is worn again after a restart", async () => {
		// The 0 saved for the armour stands for none and is read as −1. The attack is 9 for owning
		// the three weapons and 10 for wearing the first at level 1.
		await startTestCards({ save: { user_gear_owned: weapons, user_gear_equiped: { [WEAPON]: 11101, [ARMOR]: 0 } } });
		const { equipWeaponId, equipArmorId } = MgrGear.Instance;
		expect([equipWeaponId, equipArmorId, bonus(ATK)]).toEqual([11101, -1, "19"]);
	});

	it.each([
		[1, "10"],
		[6, "20"],
	])("worn at level %i gives %s percent", async (level, percent) => {
		await startTestCards();
		// Works for a gear that isn't owned, since the level is passed in.
		expect(MgrGear.Instance.calcEquipedProp(11101, level)).toBe(percent);
	});

	// A rare weapon at level 1 beats a common one at level 5. Between equals the later wins, so
	// the best may differ from the one worn though it gives no more. With no weapon the result is
	// null, where slot cards answer −1.
	it.each([
		["the one that gives most", { 11101: 5, 11102: 1, 11201: 1 }, 11102, 11201],
		["of equal ones the later, even beside the one worn", { 11101: 2, 11102: 2 }, 11101, 11102],
		["none if there is none", {}, -1, null],
	])("is best: %s", async (_, levels, worn, best) => {
		await startTestCards({
			save: { user_gear_owned: owned(levels, WEAPON), user_gear_equiped: { [WEAPON]: worn } },
		});
		expect(MgrGear.Instance.getMaxOwnGear(WEAPON)).toBe(best);
	});
});

describe("a slot", () => {
	// The second partner slot is reached but not yet shown as open, the third not reached. The
	// save below names two slots only; loading fills the row up to five with −1.
	const unlocked = { [Partner]: Unlocked, [PartnerCol2]: WaitUnlock, [Skill]: Unlocked };

	beforeEach(() =>
		startTestCards({
			save: {
				"user-unlock-data": unlocked,
				user_partner_owned: owned({ 31101: 4 }),
				user_partner_equipped: [31101, -1],
			},
		}),
	);

	it("may be filled as soon as it is reached", () => {
		const partners = MgrPartner.Instance;
		expect([0, 1, 2].map((slot) => partners.isLocked(slot))).toEqual([false, false, true]);
		expect([partners.isWaitUnLock(1), partners.findEmptySolt()]).toEqual([true, 1]);
		// Partner 31102 isn't owned here. The call doesn't check that, nor whether the slot is
		// open; this is left to the caller.
		partners.equip(1, 31102);
		// Slots 2 to 4 are empty too, but locked, so none is found until the next system opens.
		expect(partners.findEmptySolt()).toBe(-1);
		UnlockData.Instance.unlock(PartnerCol3);
		expect(partners.findEmptySolt()).toBe(2);
		expect([partners.convertPartnerSysIdToSlotIndex(PartnerCol3), MgrSkill.Instance.isWaitUnLock(1)]).toEqual([
			2,
			false,
		]);
		UnlockData.Instance.waitUnlock(SkillCol2);
		expect(MgrSkill.Instance.isWaitUnLock(1)).toBe(true);
	});

	it("is missed as long as there is a card for it", () => {
		const partners = MgrPartner.Instance;
		// The smaller of open empty slots and idle cards. At first one slot waits but no card is
		// idle: 0. The new partner makes it 1, and placing it uses up both.
		const free = [partners.freePlaces];
		partners.addPartner(31102);
		free.push(partners.freePlaces);
		partners.equip(1, 31102);
		expect([...free, partners.freePlaces]).toEqual([0, 1, 0]);
	});

	it("tells who was there before", () => {
		const partners = MgrPartner.Instance;
		expect(partners.getCurEquipString()).toBe("31101|4,-1|0,-1|0,-1|0,-1|0");
		const heard = hear("partner-equiped-change");
		partners.equip(0, 31102);
		// Clearing a slot is putting −1 into it, so it sends the same event, with the partner that
		// had to leave.
		partners.unequip(0);
		expect(heard).toEqual([
			["partner-equiped-change", 0, 31101],
			["partner-equiped-change", 0, 31102],
		]);
		// Slot 7 lies beyond the row of five and reads as empty.
		expect([partners.getEquipedId(0), partners.getEquipedId(7), partners.getEquipedIdx(31101)]).toEqual([-1, -1, -1]);
		expect(LocalStorage.getItem("user_partner_equipped")).toEqual([-1, -1, -1, -1, -1]);
	});

	it("counts for the tags of whoever stands in it", () => {
		const partners = MgrPartner.Instance;
		partners.equip(1, 31102);
		// Partner 31101 has the tags 1 and 2, and 31102 has only 2 of these three. Standing in a
		// slot is enough; being owned isn't asked for.
		expect([1, 2, 3].map((tag) => partners.getEquipTagCnt(tag))).toEqual([1, 2, 0]);
	});
});

it("is free again when the game has the saved card no more", async () => {
	const gone = 99999;
	// The unknown id turns into an empty slot without moving the others up, so 31101 stays in the
	// second one.
	await startTestCards({
		save: { user_partner_equipped: [gone, 31101], user_skill_equiped: [gone], user_gear_equiped: { [WEAPON]: gone } },
	});
	const skill = MgrSkill.Instance.getEquipedId(0);
	expect([MgrPartner.Instance.equippedIds.slice(0, 2), skill, MgrGear.Instance.equipWeaponId]).toEqual([
		[-1, 31101],
		-1,
		-1,
	]);
});

describe("partners", () => {
	it("fight with a share of what the hero now deals", async () => {
		await startTestCards({
			save: { user_partner_owned: owned({ 31101: 3 }) },
			tables: { prop: { [ATK]: { base: 1000, levelMax: 0 } } },
		});
		const props = (id: number) => MgrPartner.Instance.getProp(id);
		expect(MgrPartner.Instance.allOwnedAtk).toBe("3");
		// Partner 31102 isn't owned and is shown as at level 1: half of 1030.
		expect([props(31101), props(31102)]).toEqual([
			{ atk: "618", owned: "3", aspd: 1.5 }, // 60 % of 1030
			{ atk: "515", owned: "1", aspd: 1 },
		]);
		// This flat attack is added after the percentages: 1030 + 970 = 2000, of which 60 % is
		// 1200. The partner's value is worked out at each call, so it follows at once.
		const more = new PropAddation().setProp(PROP_TYPE.AddAtk).active();
		more.value = 970;
		expect(props(31101).atk).toBe("1200");
	});

	it("grow with the largest of their tags", async () => {
		await startTestCards();
		const partners = MgrPartner.Instance;
		partners.setPartnerViewScale(1, 1.2);
		partners.setPartnerViewScale(2, 0.5);
		// 31101 takes the larger of 1.2 and 0.5. For 31102 only 0.5 applies, and the lower limit
		// of 1 holds it at its usual size.
		expect([31101, 31102, 31201].map((id) => partners.getPartnerViewScale(id))).toEqual([1.2, 1, 1]);
		expect(partners.getMaxOwnId()).toBe(-1);
	});
});

describe("skills", () => {
	it("grow with their level", async () => {
		await startTestCards({ save: { user_skill_owned: owned({ 21101: 4, 21102: 4 }) } });
		const skills = MgrSkill.Instance;
		// Level 4 adds upValue three times to the base. The other two aren't owned and count as
		// level 1, which leaves their base value.
		expect([21101, 21201, 1001].map((id) => skills.getBattleValue(id))).toEqual(["130", "100", "100"]);
		// Both cards give 4 percent, so the later one is best, and together they make 8.
		expect([skills.getProp(21101), skills.getMaxOwnId(), bonus(ATK)]).toEqual([
			{ value: "130", owned: "4" },
			21102,
			"8",
		]);
	});

	it("that raise what no skill can are worth nothing", async () => {
		// The cast gets a property past the type check that skills don't support. The row needs no
		// upValue, because the method logs and returns before it calculates.
		await startTestCards({ tables: { skill: { 21101: { id: 21101, baseProp: HP as never, baseValue: 5 } } } });
		const log = captureLog();
		expect([MgrSkill.Instance.getBattleValue(21101), log]).toEqual(["0", ["暂未实现属性：2"]]);
	});

	it.each([
		[true, true],
		[1, true],
		["true", true],
		[false, false],
		[0, false],
	])("saved with the release %j go off by themselves: %j", async (stored, isAuto) => {
		await startTestCards({ save: { user_skill_auto_release: stored } });
		expect(MgrSkill.Instance.auto).toBe(isAuto);
		// Whatever form the flag was stored in, writing it leaves a plain boolean in the save.
		MgrSkill.Instance.auto = !isAuto;
		expect(LocalStorage.getItem("user_skill_auto_release")).toBe(!isAuto);
	});

	it("tell of the hero's own, also when it stays the same", async () => {
		await startTestCards();
		const heard = hear("user-change-hero-skill");
		MgrSkill.Instance.heroSkillId = 1001;
		// The second event carries the same id twice. Listeners can't take it as proof that the
		// skill is another one.
		MgrSkill.Instance.heroSkillId = 1001;
		expect(heard).toEqual([
			["user-change-hero-skill", 1001, -1],
			["user-change-hero-skill", 1001, 1001],
		]);
	});
});

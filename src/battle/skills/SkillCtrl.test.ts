/*
 * Runs the skill controller in a test battle whose clock advances only through range.run, and
 * checks when skills go off, how they pass from acting through cooling down to ready, and what a
 * release sets going. The setup swaps the player's skills for a stub that reads plain variables,
 * so a test picks cards, hero skill and auto mode by assigning them before it calls equip.
 * Released ids gather in a list fed by the ReleaseSkill event. Waits are real seconds, so battle
 * time is divided by the speed factor and checks sit slightly before and after each deadline.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { GlobalEvent, PROP_TYPE, SKILL_STATE } from "../../core";
import { globalEvents } from "../../engine";
import { MgrUser, PropAddation } from "../../player";
import { SkillCfg } from "../../tables";
import { neighbours } from "../neighbours";
import { battleSpeed } from "../speed";
import { Factory } from "../world/Factory";
import { SkillBulletProxy } from "./release/SkillBulletProxy";
import { SkillCtrl, type SkillSlots } from "./SkillCtrl";
import { lineUp, type Range, startTestRange } from "./testing";

/**
 * Taken once at load, before a test replaces them, so that afterEach can put the same objects
 * back.
 */
const { skills, relics, rings, treasures } = neighbours;
const THUNDER = 22103;
const BLIZZARD = 26102;
const STOMP = 21103;
const CANDLES = 21101;
const FRENZY = 22101;
const RIDER = 23103;
/** The hero's own. */
const PLANT = 1004;

let range: Range;
let ctrl: SkillCtrl;
let equipped: number[];
let heroSkill: number;
let isAuto: boolean;
let released: number[];

beforeEach(async () => {
	range = await startTestRange();
	[equipped, heroSkill, isAuto, released] = [[-1, -1, -1, -1, -1, -1], -1, false, []];
	// The getters read the variables at the moment of the call, so a test can change a card or
	// turn auto on in the middle of a fight.
	neighbours.skills = {
		...skills,
		getBattleValue: () => "100",
		getEquipedId: (slot) => equipped[slot] ?? -1,
		getEquipedIdx: (id) => equipped.indexOf(id),
		get equippedIds() {
			return equipped;
		},
		get heroSkillId() {
			return heroSkill;
		},
		get auto() {
			return isAuto;
		},
	};
	ctrl = range.world.skillCtrl;
	// The list itself is the listener's target. Only the id is kept; the position sent along is
	// dropped.
	globalEvents.on(GlobalEvent.ReleaseSkill, (id: number) => released.push(id), released);
	// A skill whose assets aren't loaded can't be released, so all that the tests use are fetched
	// up front.
	await Factory.Instance.loadSkills([THUNDER, BLIZZARD, STOMP, CANDLES, FRENZY, RIDER, PLANT]);
	vi.spyOn(range.world.hero.ai, "attackEnable").mockReturnValue(true);
	// Targets stand still, the rest goes on.
	ctrl.resume();
	range.world.buffCtrl.resume();
});
afterEach(() => {
	vi.restoreAllMocks();
	// The neighbours and the battle speed are shared by the whole module and would leak into the
	// next test.
	Object.assign(neighbours, { skills, relics, rings, treasures });
	battleSpeed.factor = 1;
});

/**
 * Fills the slots from the first on and leaves the rest as they were. It rebuilds the controller's
 * list, so heroSkill must be set before and relics' skills added after; without ids it still
 * places the hero's own skill.
 */
function equip(...ids: number[]): void {
	ids.forEach((id, slot) => {
		equipped[slot] = id;
	});
	ctrl.initSkills();
}

/**
 * Positions 0 to 5 are the slots, 6 is the hero's own skill, and added skills follow from 7.
 */
const statusOf = (position: number) => ctrl.getSkillData(position)?.status;

describe("skills that go off by themselves", () => {
	it("are the hero's own and those of relics; cards only with auto on; one at a time, in their order", async () => {
		heroSkill = PLANT;
		equip(THUNDER, BLIZZARD);
		ctrl.addCustomSkill(STOMP, 30);
		await range.run(0.5);
		expect(released).toEqual([PLANT, STOMP]);
		isAuto = true;
		// Just over one check of 0.1 seconds, so a single card goes off although both are ready.
		await range.run(0.11);
		expect(released.slice(2)).toEqual([THUNDER]);
		await range.run(0.1);
		expect(released.slice(2)).toEqual([THUNDER, BLIZZARD]);
	});

	it("wait for a hero who fights and an enemy on the screen", async () => {
		heroSkill = PLANT;
		equip();
		vi.mocked(range.world.hero.ai.attackEnable).mockReturnValue(false);
		await range.run(0.3);
		vi.mocked(range.world.hero.ai.attackEnable).mockReturnValue(true);
		lineUp(range, []);
		ctrl.resume();
		await range.run(0.3);
		expect(released).toEqual([]);
	});

	it("let the next one try when they can't", async () => {
		isAuto = true;
		lineUp(range, [-300]); // the chop reaches nobody behind the hero
		ctrl.resume();
		await Factory.Instance.loadSkills(1007);
		equip(1007, BLIZZARD);
		await range.run(0.11);
		// A failed release doesn't use up the check: the search goes on to the next entry at once.
		expect(released).toEqual([BLIZZARD]);
	});
});

describe("the cycle of a skill", () => {
	it.each([
		[1, 1],
		[2, 1],
		[1, 0.5],
	])("at speed %i with a cool-down factor of %f", async (speed, factor) => {
		equip(THUNDER);
		battleSpeed.factor = speed;
		ctrl.cdAddation = factor;
		const { cd, duration } = SkillCfg.Instance.get(THUNDER)!;
		ctrl.manualReleaseSkill(THUNDER);
		// At speed 2 battle time runs twice as fast, so half the seconds suffice. The status is
		// read 0.05 seconds before the end, then 0.05 after it.
		await range.run(duration / speed - 0.05);
		expect(statusOf(0)).toBe(SKILL_STATE.Duration);
		await range.run(0.1);
		expect(statusOf(0)).toBe(SKILL_STATE.Cd);
		// A tap during the cool-down does nothing, since only a ready entry is released.
		ctrl.manualReleaseSkill(THUNDER);
		expect(released).toEqual([THUNDER]);
		await range.run((cd * factor) / speed - 0.1);
		expect(statusOf(0)).toBe(SKILL_STATE.Cd);
		await range.run(0.1);
		expect(statusOf(0)).toBe(SKILL_STATE.Idle);
	});

	it("is told to the buttons, of cards alone", async () => {
		heroSkill = PLANT;
		equip(THUNDER);
		const told: unknown[][] = [];
		const note =
			(name: string) =>
			(...args: unknown[]) =>
				void told.push([name, ...args]);
		const names = ["updateCdProgress", "updateDurationProgress", "updateState", "clearState", "clear"] as const;
		ctrl.slots = Object.fromEntries(names.map((name) => [name, note(name)])) as unknown as SkillSlots;
		ctrl.manualReleaseSkill(THUNDER);
		await range.run(0.2);
		expect(released).toEqual([THUNDER, PLANT]);
		expect(told[0]).toEqual(["updateState", THUNDER, SKILL_STATE.Duration]);
		expect(new Set(told.map(([, id]) => id))).toEqual(new Set([THUNDER]));
		// The first two places are the name of the call and the skill's id. With 0.2 of 0.6
		// seconds gone, two thirds are left.
		const [, , left, total] = told.at(-1) as [string, number, number, number];
		expect(left / total).toBeCloseTo(1 - 0.2 / 0.6, 1);
	});

	it("can be shortened for the first cards that wait, and ended for all", async () => {
		equip(THUNDER, BLIZZARD, STOMP);
		// Empty slots hold -1, which finds an empty entry and is passed over.
		for (const id of equipped) ctrl.manualReleaseSkill(id);
		await range.run(4.1);
		const [thunder, blizzard, stomp] = ctrl.skillStatus.map((entry) => entry!);
		expect([thunder!.status, blizzard!.status]).toEqual([SKILL_STATE.Cd, SKILL_STATE.Cd]);
		const waited = [blizzard!.runningTime, stomp!.runningTime];
		// 100 seconds exceed either wait, so the first two cards become ready; the third is beyond
		// the count and keeps its time.
		ctrl.subSkillCdWithCount(2, 100);
		expect([thunder, blizzard, stomp].map((entry) => entry!.status)).toEqual([0, 0, SKILL_STATE.Cd]);
		expect(stomp!.runningTime).toBe(waited[1]);
		ctrl.resetSkillCd();
		expect(stomp!.status).toBe(SKILL_STATE.Idle);
	});
});

it("a bonus on cool-downs that the player has had for long counts from the first moment of a fight", async () => {
	const bonus = Object.assign(new PropAddation().setProp(PROP_TYPE.SkillCd), { value: "40" }).active();
	// The bonus is already active when the component is enabled, and that is when it reads the
	// factor: 40 percent off leaves 0.6.
	const late = range.world.node.addComponent(SkillCtrl);
	expect(late.cdAddation).toBeCloseTo(0.6);
	bonus.disable();
	late.destroy();
});

describe("a slot that changes in the fight", () => {
	it("begins with the whole wait, and the last choice counts however its assets load", async () => {
		equip(THUNDER);
		const loads: (() => void)[] = [];
		// Each load stays open until the test ends it, so the two can finish in reverse order.
		vi.spyOn(Factory.Instance, "loadSkills").mockImplementation(() => new Promise<void>((done) => loads.push(done)));
		for (const id of [BLIZZARD, STOMP]) {
			equipped[0] = id;
			globalEvents.emit(GlobalEvent.SkillEquipedChange, 0, THUNDER);
		}
		await range.run(0.05);
		expect(ctrl.getSkillData(0)).toBeNull();
		loads[1]!();
		await range.run(0.05);
		// The first choice loads last. By then the slot holds another id, so its result is
		// dropped.
		loads[0]!();
		await range.run(0.05);
		expect(ctrl.getSkillData(0)).toMatchObject({ id: STOMP, status: SKILL_STATE.Cd });
		equipped[0] = -1;
		globalEvents.emit(GlobalEvent.SkillEquipedChange, 0, STOMP);
		expect(ctrl.getSkillData(0)).toBeNull();
	});

	it("keeps the places of relics' skills, which are ready when they come back", async () => {
		heroSkill = PLANT;
		equip(THUNDER);
		const place = ctrl.addCustomSkill(STOMP, 30);
		// Six slots and the hero's own skill take 0 to 6.
		expect(place).toBe(7);
		await range.run(3);
		expect(statusOf(place)).toBe(SKILL_STATE.Cd);
		ctrl.updateCustomSkill(STOMP, 20, place);
		expect(ctrl.getSkillData(place)).toMatchObject({ cdTime: 20, status: SKILL_STATE.Cd });
		ctrl.removeCustomSkill(place);
		expect(ctrl.getSkillData(place)).toBeNull();
		expect(ctrl.addCustomSkill(STOMP, 20, place)).toBe(place);
		expect(statusOf(place)).toBe(SKILL_STATE.Idle);
	});
});

describe("a release", () => {
	it.each([1, 2])("with bullets fires its volleys evenly at speed %i", async (speed) => {
		battleSpeed.factor = speed;
		equip(CANDLES);
		const { tiggerCnt, duration } = SkillCfg.Instance.get(CANDLES)!;
		const fire = vi.spyOn(SkillBulletProxy.prototype, "fireBullet");
		ctrl.manualReleaseSkill(CANDLES);
		// The first volley comes only after one full interval, not at the moment of release.
		await range.run(duration / tiggerCnt / speed - 0.05);
		expect(fire).not.toHaveBeenCalled();
		await range.run(0.2);
		expect(fire).toHaveBeenCalledTimes(1);
		await range.run(duration + 1);
		expect(fire).toHaveBeenCalledTimes(tiggerCnt);
	});

	it("with bullets takes length, shots and strength from the relic, then the treasure", async () => {
		equip(CANDLES);
		const { tiggerCnt, duration } = SkillCfg.Instance.get(CANDLES)!;
		neighbours.rings = { getSkillAddtion: () => "20" };
		neighbours.relics = {
			...relics,
			applySkill: () => ({ duration: 2 * duration, repeatCount: 3, calcHurt: (percent) => Number(percent) * 2 }),
		};
		neighbours.treasures = { ...treasures, applySkill: () => ({ calcHurt: (percent) => Number(percent) + 1 }) };
		const fire = vi.spyOn(SkillBulletProxy.prototype, "fireBullet").mockResolvedValue();
		ctrl.manualReleaseSkill(CANDLES);
		expect(ctrl.getSkillData(0)!.duration).toBe(2 * duration);
		// 100 from the stub and 20 from the ring make 120, the relic doubles that to 240, and the
		// treasure adds 1. The other order would give 242.
		expect(ctrl.fire.bulletFireProxy.get(CANDLES)!.damagePercent).toBe(241);
		await range.run(2 * duration + 1);
		expect(fire).toHaveBeenCalledTimes(3 * 2 * tiggerCnt);
	});

	it("of a blessing raises the hero's attack speed while it lasts, and more than one add up", async () => {
		equip(FRENZY);
		const { duration } = SkillCfg.Instance.get(FRENZY)!;
		const events: string[] = [];
		const effect = { use: () => void events.push("use"), stop: () => void events.push("stop") };
		neighbours.relics = { ...relics, getSkillEffect: () => effect };
		const before = MgrUser.Instance.calcPropAddation(PROP_TYPE.BuffAspd);
		for (const wait of [1, duration - 1.1]) {
			// Makes the skill ready again without waiting for its cool-down; the bonus already
			// given runs on.
			ctrl.clear();
			ctrl.manualReleaseSkill(FRENZY);
			await range.run(wait);
		}
		const sum = () => Number(MgrUser.Instance.calcPropAddation(PROP_TYPE.BuffAspd)) - Number(before);
		// The first bonus now has 0.1 seconds left and the second 1.1, so both count, 100 each.
		expect(sum()).toBe(200);
		await range.run(0.2);
		expect(sum()).toBe(100);
		await range.run(1);
		expect(sum()).toBe(0);
		expect(events).toEqual(["use", "use", "stop", "stop"]);
		await range.run(1);
		expect(range.world.getLayer(2).children).toHaveLength(0);
	});

	it("that summons calls its helpers one after another, each with its share of the hero's attack", async () => {
		equip(RIDER);
		const { tiggerCnt } = SkillCfg.Instance.get(RIDER)!;
		neighbours.treasures = { ...treasures, applySkill: () => "50" };
		const create = vi.spyOn(range.world, "createHelper");
		ctrl.manualReleaseSkill(RIDER);
		await range.run(0.2);
		// The 100 of the stub and the 50 of the treasure come to 150.
		expect(create.mock.calls).toEqual([[RIDER, "150"]]);
		await range.run(3);
		expect(create).toHaveBeenCalledTimes(tiggerCnt);
	});
});

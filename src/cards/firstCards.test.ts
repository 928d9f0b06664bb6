/*
 * Plays a test battle with the gear, skill and partner managers to check that owned cards are
 * equipped by themselves as places open. `start` builds the battle, loads the managers, introduces
 * them as neighbours and then switches the filling on. The tests hand out cards and raise the
 * level in different orders, then read the slots back from the managers and, in the first test,
 * from the battle world too.
 */
import { expect, it } from "vitest";
import { neighbours as battleNeighbours } from "../battle";
import { startTestBattle } from "../battle/testing";
import { GEAR_TYPE, GlobalEvent, UnlockSysType } from "../core";
import { globalEvents } from "../engine";
import { introduce, neighbours, UnlockCtrl, UserData } from "../player";
import { GearCfg, PartnerCfg, SkillCfg } from "../tables";
import { equipFirstCards } from "./firstCards";
import { MgrGear } from "./MgrGear";
import { MgrPartner } from "./MgrPartner";
import { MgrSkill } from "./MgrSkill";

/** The game's own battle, with a player who has no cards yet. */
async function start() {
	const game = await startTestBattle();
	const { app } = game;
	const cards = [app.addComponent(MgrGear), app.addComponent(MgrSkill), app.addComponent(MgrPartner)];
	const managers = [app.addComponent(UnlockCtrl), ...cards];
	// All managers finish loading before the first one is initialised, so none starts up while
	// another still lacks its data.
	for (const manager of managers) await manager.loadData();
	for (const manager of managers) manager.initLoadData();
	const { Instance: gear } = MgrGear;
	const { Instance: skills } = MgrSkill;
	const { Instance: partners } = MgrPartner;
	// `openSlots: false` keeps the filling on. It is read anew at each event, so a test can still
	// change it afterwards.
	introduce(neighbours, { gear, skills, partners, slotPages: { openSlots: false } });
	introduce(battleNeighbours, { skills, partners });
	// Has to come last, because it takes the managers' instances and looks at their equipped ids
	// at once.
	equipFirstCards(app);
	return { ...game, gear, skills, partners };
}

const reachLevel = (level: number) => globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.Level, level);

it("brings the first cards of ten minutes into the fight", async () => {
	const { world, run, gear, skills, partners } = await start();
	const weapon = GearCfg.Instance.getGears(GEAR_TYPE.WEAPON)![0].id;
	const [skill, laterSkill] = SkillCfg.Instance.getAllSkillId();
	const [partner, laterPartner] = PartnerCfg.Instance.getAllPartnerId();
	// Taken while the hero wears nothing, as the base for the comparison below.
	const damage = Number(world.hero.damage);

	for (const card of [weapon, skill, partner]) UserData.Instance.addItem(card, 1);
	// Owning a card is not enough: while no place is open, all three lookups answer -1.
	expect([gear.equipWeaponId, skills.getEquipedIdx(skill), partners.getEquipedIdx(partner)]).toEqual([-1, -1, -1]);

	reachLevel(10);
	await run(1);
	expect([gear.equipWeaponId, skills.getEquipedIdx(skill), partners.getEquipedIdx(partner)]).toEqual([weapon, 0, 0]);
	expect(Number(world.hero.damage)).toBeGreaterThan(damage);
	expect(world.skillCtrl.getSkillData(0)?.id).toBe(skill);
	expect(world.partners[0]?.cfgId).toBe(partner);

	// One place each: who came first stays, and the next one waits for the next place.
	for (const card of [laterSkill, laterPartner]) UserData.Instance.addItem(card, 1);
	// The only open place of each kind is taken, so `findEmptySolt` answers below 0 and the later
	// cards stay where they are.
	expect([skills.getEquipedIdx(laterSkill), partners.getEquipedIdx(laterPartner)]).toEqual([-1, -1]);
	reachLevel(20);
	await run(1);
	expect([skills.getEquipedIdx(laterSkill), partners.getEquipedIdx(laterPartner)]).toEqual([1, 1]);
	expect(world.partners[1]?.cfgId).toBe(laterPartner);
});

it("leaves the choice to the pages as soon as they are there", async () => {
	const { partners } = await start();
	// From here on each event returns before anything is filled, although level 10 opens a place.
	introduce(neighbours, { slotPages: { openSlots: true } });
	reachLevel(10);
	partners.addPartner(PartnerCfg.Instance.getAllPartnerId()[0]);
	expect(partners.findEmptySolt()).toBe(0);
});

it("never brings back a card that the player has taken out", async () => {
	const { partners } = await start();
	const [first, second] = PartnerCfg.Instance.getAllPartnerId();
	// The place opens before there is a card this time, so it is the card's arrival that fills it.
	reachLevel(10);
	partners.addPartner(first);
	expect(partners.getEquipedIdx(first)).toBe(0);
	// This slot change comes from outside the filling, so partners drop out of `untouched` for
	// good and the second one is left waiting.
	partners.unequip(0);
	partners.addPartner(second);
	expect(partners.getEquipedId(0)).toBe(-1);
});

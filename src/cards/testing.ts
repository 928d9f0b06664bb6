/*
 * Supplies small card tables and starts a test player on them, with the gear, skill and partner
 * managers added and loaded. The tables keep to a few rows with round numbers, so that a test can
 * work out its expected values by hand.
 */
import { GEAR_TYPE, PROP_TYPE, SKILL_TYPE } from "../core";
import type { TestGame } from "../core/testing";
import { AudioClip } from "../engine";
import { startTestPlayer, type TestPlayerOptions } from "../player/testing";
import type { SomeTables } from "../tables/testing";
import { MgrGear } from "./MgrGear";
import { MgrPartner } from "./MgrPartner";
import { MgrSkill } from "./MgrSkill";

/** Five levels for each of two qualities. */
const levels = Object.fromEntries(
	[1, 2].map((quality) => [
		quality,
		Object.fromEntries([2, 5, 10, 12, 0].map((cost, index) => [index + 1, { cost, owned: quality * (index + 1) }])),
	]),
);
/**
 * Spread first into each skill row, so that a row's own `baseProp` wins, as it does in 21102.
 */
const skill = { baseProp: PROP_TYPE.ATK as const, baseValue: 100, upValue: 10 };

/** Two qualities of every kind; within a kind, cards merge into the next one. */
export const cardTables = {
	gear: {
		11101: { id: 11101, type: GEAR_TYPE.WEAPON, quality: 1, equip: 10, equipUP: 2 },
		11102: { id: 11102, type: GEAR_TYPE.WEAPON, quality: 1, equip: 10, equipUP: 2 },
		11201: { id: 11201, type: GEAR_TYPE.WEAPON, quality: 2, equip: 200, equipUP: 20 },
		12101: { id: 12101, type: GEAR_TYPE.ARMOR, quality: 1, equip: 10, equipUP: 2 },
	},
	partner: {
		31101: { id: 31101, quality: 1, atk: "50", atkUP: "5", aspd: 1.5, flg: [1, 2] },
		31102: { id: 31102, quality: 1, atk: "50", atkUP: "5", aspd: 1, flg: [2] },
		31201: { id: 31201, quality: 2, atk: "100", atkUP: "5", aspd: 1, flg: [] },
	},
	skill: {
		1001: { ...skill, id: 1001, type: SKILL_TYPE.Hero, quality: 1 },
		21101: { ...skill, id: 21101, type: SKILL_TYPE.Summon, quality: 1 },
		21102: { ...skill, id: 21102, type: SKILL_TYPE.Summon, quality: 1, baseProp: PROP_TYPE.BuffAspd },
		21201: { ...skill, id: 21201, type: SKILL_TYPE.Summon, quality: 2, baseProp: PROP_TYPE.ATK },
	},
	gearLevel: levels,
	partnerLevel: levels,
	skillLevel: levels,
} satisfies SomeTables;

/** A player whose cards are loaded. */
export async function startTestCards(options: TestPlayerOptions = {}): Promise<TestGame> {
	// A caller's `bundles` replace the default ones whole, sound included, whereas `tables` are
	// merged by name: passing `gear` swaps that one table and keeps the partner, skill and level
	// tables.
	const game = await startTestPlayer({
		bundles: { Game: { "Audios/levelup_gear": new AudioClip("levelup.mp3", 1) } },
		...options,
		tables: { ...cardTables, ...options.tables },
	});
	const managers = [game.app.addComponent(MgrGear), game.app.addComponent(MgrSkill), game.app.addComponent(MgrPartner)];
	// Loaded one after another, and initialised only when all three are through.
	for (const manager of managers) await manager.loadData();
	for (const manager of managers) manager.initLoadData();
	return game;
}

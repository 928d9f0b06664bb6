/*
 * Plays blessings through the manager on a test game and reads their effect as the player's total
 * bonus. Each test starts from a save, switches blessings on or lets them resume, and runs the
 * clock past their end.
 */
import { expect, it } from "vitest";
import { GlobalEvent, LocalStorage, PROP_TYPE } from "../../../core";
import type { TestGame } from "../../../core/testing";
import { MgrUser } from "../../../player";
import { hear, playerTables, startTestPlayer } from "../../../player/testing";
import { battleSpeed } from "../../speed";
import { MgrBless } from "./MgrBless";

const [COINS, ATTACK, SKILLS] = [1, 2, 3];
const SAVE = "user-bless-data";

/**
 * One point of experience lifts level 1 to level 2, so a bonus of 25 instead of 20 shows the new
 * level.
 */
const tables = {
	...playerTables,
	blessType: { 1: { type: COINS }, 2: { type: ATTACK }, 3: { type: SKILLS } },
	blessLevel: Object.fromEntries(
		[COINS, ATTACK, SKILLS].map((type) => [type, { 1: { exp: 1, addition: 20 }, 2: { exp: 2, addition: 25 } }]),
	),
};

let game: TestGame;

async function start(save: Readonly<Record<string, unknown>> = {}): Promise<MgrBless> {
	game = await startTestPlayer({ tables, save: { [SAVE]: save } });
	const manager = game.app.addComponent(MgrBless);
	// The saved records must be loaded before initLoadData, which looks among them for blessings
	// with time left.
	await manager.loadData();
	manager.initLoadData();
	return manager;
}

const bonus = (prop: PROP_TYPE) => MgrUser.Instance.calcPropAddation(prop);

it("runs for twenty minutes of play, at any speed of the battle, and then says so every second", async () => {
	const manager = await start();
	const heard = hear(GlobalEvent.BlessTakeEffect);
	battleSpeed.factor = 2;
	manager.switchOn(ATTACK);
	expect(heard).toEqual([[GlobalEvent.BlessTakeEffect, ATTACK]]);
	expect(bonus(PROP_TYPE.BlessAtk)).toBe("25"); // the first one lifts it at once
	// Twenty minutes are 1200 seconds. Were the time of the battle counted, speed 2 would end it
	// after 600.
	await game.run(1198, 0.1);
	expect([bonus(PROP_TYPE.BlessAtk), heard.length]).toEqual(["25", 1]);
	await game.run(4, 0.1);
	expect(bonus(PROP_TYPE.BlessAtk)).toBe("0");
	const before = heard.length;
	await game.run(3, 0.1);
	expect(heard.length - before).toBe(3);
	manager.switchOn(ATTACK);
	expect(bonus(PROP_TYPE.BlessAtk)).toBe("25");
	battleSpeed.factor = 1;
});

it("goes on after a restart with what was left of it", async () => {
	await start({
		1: { type: COINS, level: 2, exp: 1, remainTime: 5 },
		3: { type: SKILLS, level: 1, exp: 0, remainTime: 0 },
	});
	expect([bonus(PROP_TYPE.BlessCoins), bonus(PROP_TYPE.BlessSkill)]).toEqual(["25", "0"]);
	await game.run(2.5);
	const stored = LocalStorage.getItem<Record<string, { remainTime: number }>>(SAVE, {});
	// Whole seconds are counted down, so 2.5 seconds take two or three off the 5.
	expect([2, 3]).toContain(stored[COINS]!.remainTime);
	await game.run(4);
	expect(bonus(PROP_TYPE.BlessCoins)).toBe("0");
});

it("stays at its last level, however often it is switched on", async () => {
	const manager = await start({ 2: { type: ATTACK, level: 2, exp: 1, remainTime: 0 } });
	// There is no row for a level 3, so a step beyond level 2 would find no bonus to read.
	for (let i = 0; i < 3; i++) manager.switchOn(ATTACK);
	expect(bonus(PROP_TYPE.BlessAtk)).toBe("25");
});

/*
 * Checks whom the hero strikes, when he walks, how he keeps his rhythm and what happens when he or
 * his target falls. Each test gets a fresh arena, a reach of 200 and a volley every 0.5 s. The
 * volleys go to a spy that does nothing, so enemies fall only through kill, and those with HouseAI
 * stay where they are put.
 */
import { beforeEach, describe, expect, it, type MockInstance, test, vi } from "vitest";
import { ENEMY_TYPE } from "../../../core";
import type { EnemyEntity } from "../entities/EnemyEntity";
import type { IEntity } from "../entities/IEntity";
import { type Arena, BODY, hear, loadDice, startArena } from "../testing";
import { EnemyAIRunAway } from "./EnemyAIRunAway";
import type { HeroAi } from "./HeroAi";
import { HouseAI } from "./HouseAI";

let arena: Arena;
let ai: HeroAi;
let volleys: MockInstance<IEntity["repeatAttack"]>;

beforeEach(async () => {
	arena = await startArena();
	ai = arena.hero.ai as HeroAi;
	ai.atkRange = 200;
	ai.atkFre = 0.5;
	arena.hero.moveEngine.speed = 300;
	volleys = vi.spyOn(arena.hero, "repeatAttack").mockReturnValue();
});

const still = (x: number, type = ENEMY_TYPE.Normal): EnemyEntity =>
	Object.assign(arena.add<EnemyEntity>({ x, ai: HouseAI }), { enemyType: type });
const targets = () => volleys.mock.calls.map(([target]) => target);

// One throw is held against the triple chance first, then the double: with 30 and 20, a 19 gives
// three shots, 20 to 29 give two, 30 gives one. With 20 and 30, two shots never come.
test.each([
	// double, triple, dice, shots
	[0, 0, 0, 1],
	[20, 0, 19, 2],
	[20, 0, 20, 1],
	[30, 20, 19, 3],
	[30, 20, 20, 2],
	[30, 20, 30, 1],
	[20, 30, 19, 3],
	[20, 30, 29, 3],
	[20, 30, 30, 1],
])("with chances of %d for two shots and %d for three, a throw of %d gives %d", async (double, triple, dice, shots) => {
	still(100);
	ai.doubleShot = double;
	ai.tripleShot = triple;
	ai.startup();
	loadDice(dice);
	await arena.run(0.2);
	expect(volleys.mock.calls[0]?.[1]).toBe(shots);
});

describe("the hero", () => {
	it("walks on to the right until somebody comes, stops within reach and strikes in his own rhythm", async () => {
		ai.startup();
		await arena.run(1);
		expect(arena.hero.node.x).toBeGreaterThan(250);
		const enemy = still(arena.hero.node.x + 300);
		const heard = hear(arena.hero.node, "exit-move", "enter-attack", "exit-attack");
		await arena.run(2.4);
		expect(enemy.node.x - arena.hero.node.x).toBeLessThanOrEqual(200);
		// Move looks again only after 0.06 s, in which he covers 18 pixels or a little more, hence
		// the slack below 200.
		expect(enemy.node.x - arena.hero.node.x).toBeGreaterThan(170);
		expect(heard).toEqual([["exit-move"], ["enter-attack"]]);
		// Closing 100 pixels at speed 300 takes about 0.33 s; the rest has room for volleys at 0,
		// 0.5, 1, 1.5 and 2 s.
		expect(volleys).toHaveBeenCalledTimes(5);
		expect(volleys).toHaveBeenLastCalledWith(enemy, 1, 0.5);
	});

	it("strikes as far as the bodies meet, but walks closer when he has to walk at all", async () => {
		// From Idle, chackRange adds half of both bodies to the 200, while Move compares the bare
		// distance.
		still(200 + BODY);
		ai.startup();
		await arena.run(0.2);
		expect([arena.hero.node.x, volleys.mock.calls.length]).toEqual([0, 1]);
	});

	it("takes the next one when somebody falls, and walks on after the last", async () => {
		const [first, second] = [still(100), still(150)];
		ai.startup();
		await arena.run(0.2);
		first.kill();
		await arena.run(0.5);
		expect(targets()).toEqual([first, second]);
		second.kill();
		await arena.run(0.1);
		expect(ai.attackEnable()).toBe(false);
	});

	it("looks for somebody more urgent after every blow at a house", async () => {
		const house = still(100, ENEMY_TYPE.House);
		ai.startup();
		await arena.run(0.2);
		// The pick after the first blow found just the house, so the second blow goes there too;
		// the pick after that finds the guard.
		const guard = still(80);
		await arena.run(1);
		expect(targets()).toEqual([house, house, guard]);
	});

	it("freezes when he falls, and begins anew when he rises", async () => {
		const enemy = still(100);
		ai.startup();
		await arena.run(0.2);
		const heard = hear(arena.hero.node, "enter-idle", "exit-attack", "enter-attack");
		arena.hero.kill();
		await arena.run(2);
		// Death stops the machine without leaving Attack, so attackEnable stays true while no
		// event comes.
		expect([ai.attackEnable(), heard, volleys.mock.calls.length]).toEqual([true, [], 1]);
		arena.hero.reborn();
		await arena.run(0.2);
		// No exit-attack is heard, because startup enters Idle without running the exit of the
		// frozen state.
		expect(heard).toEqual([["enter-idle"], ["enter-attack"]]);
		expect(targets()).toEqual([enemy, enemy]);
	});
});

test("keeps up with somebody who runs away, and stays where he is when the next one stands elsewhere", async () => {
	const runaway = arena.add({ x: 150, ai: EnemyAIRunAway });
	runaway.moveEngine.speed = 100;
	runaway.ai.target = arena.hero;
	runaway.ai.startup();
	ai.startup();
	await arena.run(0.3);
	const distance = runaway.node.x - arena.hero.node.x;
	await arena.run(1);
	expect(arena.hero.node.x).toBeGreaterThan(90);
	// He moves by as much as the runaway does, so the gap stays nearly constant.
	expect(Math.abs(runaway.node.x - arena.hero.node.x - distance)).toBeLessThan(10);
	const { x } = arena.hero.node;
	still(x + 190);
	runaway.kill();
	await arena.run(0.3);
	// With -1 digits a difference below 5 passes. A house is not followed, so its different place
	// does not pull him along.
	expect(arena.hero.node.x).toBeCloseTo(x, -1);
	expect(ai.attackEnable()).toBe(true);
});

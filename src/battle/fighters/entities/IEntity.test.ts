/*
 * Plays single fighters through blows, death, pooling, volleys and recovery in a small arena, and
 * checks both their state and the events told on their nodes. Each test starts with a fresh arena
 * and one enemy of 100 HP. Calls such as decHp and kill act at once, while whatever hangs on the
 * ticks of the state machine needs arena.run to let time pass. That is why many tests check once
 * before and once after a run.
 */
import { beforeEach, describe, expect, it, test, vi } from "vitest";
import { GlobalEvent } from "../../../core";
import { globalEvents } from "../../../engine";
import { neighbours } from "../../neighbours";
import { HpMgr } from "../hp/HpMgr";
import { type Arena, CLIPS, hear, loadDice, startArena } from "../testing";
import type { EnemyView } from "../views/EnemyView";
import type { EnemyEntity } from "./EnemyEntity";
import { EntityRef } from "./EntityRef";

let arena: Arena;
let enemy: EnemyEntity;

beforeEach(async () => {
	// Reset before the arena starts, because born reads isMiao when a fighter enters, and the
	// debug panel test leaves it switched on.
	neighbours.debug = { isWudi: false, isMiao: false };
	arena = await startArena();
	enemy = arena.add({ x: 300 });
});

describe("a blow", () => {
	it.each([
		// damage, HP after it, events
		[
			"30",
			"70",
			[
				["HpChanged", "70", "100"],
				["Hurt", "70", "30"],
			],
		],
		["0", "100", [["Hurt", "100", "0"]]],
		[
			"100",
			"0",
			[
				["HpChanged", "0", "100"],
				["Hurt", "0", "100"],
			],
		],
		[
			"1e30",
			"0",
			[
				["HpChanged", "0", "100"],
				["Hurt", "0", "1e30"],
			],
		],
	])("of %s leaves %s HP and shows in full", (damage, hp, events) => {
		// The HP setter tells HpChanged only if the value differs, so a blow of 0 gives Hurt
		// alone. Hurt carries the whole damage, even when 1e30 meets 100 HP.
		const heard = hear(enemy.node, "HpChanged", "Hurt");
		enemy.decHp(damage, true);
		expect(enemy.hp).toBe(hp);
		expect(heard).toEqual(events);
		expect(HpMgr.instance!.task).toMatchObject([{ target: enemy.body.node, hp: damage, critical: true }]);
	});

	// decHp only books the fall with changeNextState, so the enemy still counts as alive at 0 HP.
	// The second blow returns before its event and its number, which leaves one task.
	it("does nothing to somebody without HP, who falls at the next tick", async () => {
		enemy.decHp("100");
		const heard = hear(enemy.node, "Hurt", "Dead");
		enemy.decHp("5");
		expect([enemy.isAlive(), heard, HpMgr.instance!.task.length]).toEqual([true, [], 1]);
		await arena.run(0.05);
		expect([enemy.isAlive(), heard]).toEqual([false, [["Dead"]]]);
	});

	// isWudi is read at each blow, isMiao only in born, so the second case needs a new enemy. Its
	// maximum is 0 while its HP start above that; the first blow makes the setter cut the rest
	// down to 0.
	it("follows the switches of the debug panel", () => {
		neighbours.debug = { isWudi: true, isMiao: false };
		enemy.decHp("30");
		expect(enemy.hp).toBe("100");
		neighbours.debug = { isWudi: false, isMiao: true };
		const frail = arena.add();
		frail.decHp("1");
		expect(frail.hp).toBe("0");
	});
});

test.each([
	// chance, dice, whether it is critical
	[0, 0, true],
	[0, 1, false],
	[30, 30, true],
	[30, 31, false],
	[99, 99, true],
	[100, 99, true],
])("a chance of %d and a throw of %d: critical %s", (chance, dice, critical) => {
	// The throw hits when it is not above the chance: 30 hits at 30, 31 misses. From 100 on the
	// throw no longer matters. A hit deals 10 * 250 / 100 = 25.
	loadDice(dice);
	enemy.criticalChange = chance;
	enemy.criticalDamge = "250";
	expect(enemy.calcCriticalDamage("10")).toEqual({ damage: critical ? "25" : "10", critical });
});

describe("a life", () => {
	it("ends with the clip of its death, a blink and the farewell", async () => {
		const heard = hear(enemy.node, "HpChanged", "Hurt", "Dead", "Disapear", "Remove");
		// kill changes the state at once, so Dead is heard without a tick, and no Hurt comes since
		// no blow was struck.
		enemy.kill();
		expect(heard).toEqual([["HpChanged", "0", "100"], ["Dead"]]);
		expect(enemy.suicide).toBe(true);
		await arena.run(CLIPS.dead - 0.05);
		expect(heard).toHaveLength(2);
		await arena.run(0.1);
		expect(heard.slice(2)).toEqual([["Disapear"]]);
		// A second kill during the blink returns early because the enemy is no longer in Run;
		// otherwise the fall would begin again.
		enemy.kill();
		await arena.run(0.35);
		expect(heard.slice(3)).toEqual([["Remove"]]);
	});

	it("begins without a word about HP, in front of those who stand higher", () => {
		const heard = hear(enemy.node, "HpChanged");
		// born writes the HP field past its setter, hence no HpChanged. The zIndex is -y, so y =
		// -20 gives 20.
		enemy.born({ x: 5, y: -20 }, "7", "1", 0);
		expect([enemy.hp, enemy.maxHp, enemy.node.zIndex, heard]).toEqual(["7", "7", 20, []]);
	});

	it("that has ended hides no hero on the same ground", () => {
		expect(enemy.node.zIndex).toBe(arena.hero.node.zIndex);
		enemy.kill();
		expect(enemy.node.zIndex).toBeLessThan(arena.hero.node.zIndex);
	});

	// The Dead listener runs inside enterDead and puts the same object back into Run. enterDead
	// must then notice that it is no longer in Dead and stop, or the newborn would play the clip
	// of a death.
	it("is not disturbed when a death clears the field and its node serves the next one at once", () => {
		enemy.node.once("Dead", () => {
			arena.recycle(enemy);
			arena.add();
		});
		enemy.kill();
		expect(arena.enemies).toEqual([enemy]);
		expect([enemy.isAlive(), (enemy.view as EnemyView).animName]).toEqual([true, "run"]);
	});

	it("is forgotten by those who remember it when its node becomes somebody else", () => {
		const memory = new EntityRef();
		memory.current = enemy;
		expect(memory.alive).toBe(enemy);
		arena.recycle(enemy);
		// The pool hands back the very same object, so comparing references would not help;
		// EntityRef notices the new uid.
		expect(arena.add()).toBe(enemy);
		expect([memory.current, memory.alive]).toEqual([null, null]);
	});
});

describe("a volley", () => {
	it("leaves one shot after another, and waits with its fighter", async () => {
		const fire = vi.spyOn(arena.hero.fireProxy, "fire").mockReturnValue();
		arena.hero.repeatAttack(enemy, 3, 1);
		expect(fire).toHaveBeenCalledTimes(1);
		// The first shot leaves within the call itself, the second within 0.035 s. The interval of
		// 1 only sets the length of the clip.
		await arena.run(0.035, 0.005);
		expect(fire).toHaveBeenCalledTimes(2);
		arena.hero.pause();
		await arena.run(0.2);
		expect(fire).toHaveBeenCalledTimes(2);
		// The third shot fell due during the pause and leaves as soon as the queue is enabled,
		// with no further time run.
		arena.hero.resume();
		expect(fire).toHaveBeenCalledTimes(3);
	});

	it("ends with its fighter", async () => {
		const fire = vi.spyOn(enemy.fireProxy, "fire").mockReturnValue();
		enemy.repeatAttack(arena.hero, 3, 1);
		// Entering Dead clears the queue, so the two shots still waiting never leave.
		enemy.kill();
		await arena.run(0.2);
		expect(fire).toHaveBeenCalledTimes(1);
	});
});

describe("the hero", () => {
	it("recovers each second, in HP and in percent, up to all he has", async () => {
		const { hero } = arena;
		const heard: unknown[] = [];
		globalEvents.on(GlobalEvent.HeroHpChange, (hp, maxHp, old) => heard.push([hp, maxHp, old]));
		hero.hpRecovery = "5";
		hero.hpRecoveryRage = "10";
		hero.decHp("20");
		await arena.run(3.2);
		// Each recovery adds 5 + 100 * 10 / 100 = 15: 80 becomes 95, then 110 is cut to 100. Later
		// ones change nothing and stay silent.
		expect(heard).toEqual([
			["80", "100", "100"],
			["95", "100", "80"],
			["100", "100", "95"],
		]);
	});

	it("rises again whole", async () => {
		const { hero } = arena;
		hero.kill();
		await arena.run(2);
		const heard = hear(hero.node, "reborn");
		hero.reborn();
		expect([hero.hp, hero.isAlive(), heard]).toEqual(["100", true, [["reborn"]]]);
	});
});

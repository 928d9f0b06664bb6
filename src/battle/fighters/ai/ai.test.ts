/*
 * Checks partners, enemies and a helper by letting the arena run and then reading places, states
 * and recorded attacks. Each test has an arena of its own. Where attacks are spied on, they do
 * nothing, so fighters fall only through kill or by their own AI's decision.
 */
import { beforeEach, describe, expect, it, type MockInstance, vi } from "vitest";
import { ENTITY_GROUP } from "../../../core";
import { Partner } from "../entities/followers";
import { helper23103 } from "../entities/Helper";
import type { IEntity } from "../entities/IEntity";
import { type Arena, BODY, hear, loadDice, startArena } from "../testing";
import { PartnerView } from "../views/PartnerView";
import { EnemyAIRunAway } from "./EnemyAIRunAway";
import { PartnerAi } from "./FollowerAi";
import { helper23103Ai } from "./HelperAi";
import { HouseAI } from "./HouseAI";
import { AI_STATE } from "./IAi";

let arena: Arena;

beforeEach(async () => {
	arena = await startArena();
});

const spyOn = (fighter: IEntity): MockInstance<IEntity["attack"]> => vi.spyOn(fighter, "attack").mockReturnValue();

describe("a partner", () => {
	let partner: Partner;
	let ai: PartnerAi;

	beforeEach(() => {
		partner = arena.add<Partner>({ entity: Partner, ai: PartnerAi, view: PartnerView, group: ENTITY_GROUP.Partner });
		ai = partner.ai as PartnerAi;
		ai.followOffset = { x: -70, y: 45 };
		ai.atkFre = 0.5;
		// This only subscribes; the partner takes its place at the hero's next change of position.
		ai.follow = arena.hero;
		ai.startup();
	});

	it("keeps its place beside the hero and does what he does, at once", () => {
		arena.hero.node.setPosition(500, 10);
		// 500 - 70 is 430, and 10 + 45 is 55.
		expect(partner.node).toMatchObject({ x: 430, y: 55 });
		for (const [event, state] of [
			["enter-move", AI_STATE.Move],
			["enter-attack", AI_STATE.Attack],
			["enter-idle", AI_STATE.Idle],
		] as const) {
			// Emitted by hand, so the hero's own machine is not in Attack; if it were, entering
			// Idle would lead the partner straight on to Attack.
			arena.hero.node.emit(event);
			expect(ai.fsm.curr?.id).toBe(state);
		}
	});

	it("strikes whoever is nearest, however far, and the next one when that one has fallen", async () => {
		const [near, far] = [arena.add({ x: 900, ai: HouseAI }), arena.add({ x: 1000, ai: HouseAI })];
		const blows = spyOn(partner);
		arena.hero.node.emit("enter-attack");
		await arena.run(0.3);
		near.kill();
		await arena.run(0.5);
		// In 0.8 s blows fall at about 0 and 0.5 s, and the nearer enemy is killed in between.
		expect(blows.mock.calls).toEqual([[near], [far]]);
	});

	it("shares the hero's luck", () => {
		arena.hero.criticalChange = 50;
		arena.hero.criticalDamge = "300";
		loadDice(50);
		// The values are set on the hero alone. A throw of 50 against a chance of 50 still counts
		// as critical, and 300 percent of 10 is 30.
		expect(partner.calcCriticalDamage("10")).toEqual({ damage: "30", critical: true });
	});

	it("forgets a hero whom another has replaced", () => {
		arena.recycle(arena.hero);
		const next = arena.add({ group: ENTITY_GROUP.HERO });
		// A new hero on the field is not taken up by itself; follow has to be set again.
		expect(ai.follow).toBe(null);
		ai.follow = next;
		next.node.x = 300;
		expect(partner.node.x).toBe(230);
	});
});

describe("an enemy", () => {
	it("walks up to the hero, strikes in its rhythm, and rests for good when he has fallen", async () => {
		const enemy = arena.add({ x: 400 });
		enemy.moveEngine.speed = 200;
		Object.assign(enemy.ai, { target: arena.hero, atkRange: 50, atkFre: 0.5 });
		const blows = spyOn(enemy);
		enemy.ai.startup();
		await arena.run(3);
		expect(enemy.node.x).toBeGreaterThan(40 + BODY);
		// It stops at the first update within reach. At speed 200 and 30 updates a second, a step
		// is under 7 pixels, so it cannot come closer than 40.
		expect(enemy.node.x).toBeLessThanOrEqual(50 + BODY);
		expect(blows.mock.calls.length).toBeGreaterThan(2);
		expect(blows).toHaveBeenLastCalledWith(arena.hero, 0.5);
		arena.hero.kill();
		await arena.run(1);
		arena.hero.reborn();
		blows.mockClear();
		await arena.run(1);
		// The hero lives again, but None has no update that would notice.
		expect([enemy.ai.fsm.curr?.id, blows.mock.calls]).toEqual([AI_STATE.None, []]);
	});

	it("that runs away never turns", async () => {
		const enemy = arena.add({ x: 10, ai: EnemyAIRunAway });
		enemy.moveEngine.speed = 100;
		enemy.ai.target = arena.hero;
		enemy.ai.startup();
		await arena.run(2);
		// The hero stands to the left, so it runs right: 10 plus 2 s at speed 100 makes about 210.
		expect(enemy.node.x).toBeGreaterThan(190);
		expect(enemy.view.dir).toBe(1);
	});
});

describe("a summoned helper", () => {
	let helper: helper23103;

	function summon(): void {
		helper = arena.add<helper23103>({
			entity: helper23103,
			ai: helper23103Ai,
			view: PartnerView,
			group: ENTITY_GROUP.Helper,
		});
		// Needed before startup, which enters Idle at once and reads the assistant's place there.
		helper.assistant = arena.hero;
		helper.moveEngine.speed = 700;
		Object.assign(helper.ai, { atkRange: 30, atkFre: 0.2 });
		helper.ai.startup();
	}

	it("comes from behind the hero, strikes once and is gone half a second later", async () => {
		const enemy = arena.add({ x: 300, y: 20, ai: HouseAI });
		summon();
		expect(helper.node.x).toBe(-600);
		expect(Math.abs(helper.node.y)).toBeLessThanOrEqual(30);
		const blows = spyOn(helper);
		const heard = hear(helper.node, "Dead");
		// At most 900 pixels at speed 700 take about 1.3 s, and 0.2 s of waiting follow, so the
		// blow falls before 1.6 s. The farewell of 0.5 s is over before 2.1 s.
		await arena.run(1.6);
		expect([blows.mock.calls, heard]).toEqual([[[enemy]], []]);
		await arena.run(0.5);
		expect([blows.mock.calls.length, heard.length]).toEqual([1, 1]);
	});

	it("runs past the hero and is gone when there is nobody", async () => {
		summon();
		const heard = hear(helper.node, "Dead");
		// From -600 to 1200 it is 1800 pixels, about 2.6 s at speed 700: still running at 2.4 s,
		// gone at 2.7 s.
		await arena.run(2.4);
		expect(heard).toEqual([]);
		await arena.run(0.3);
		expect(heard).toHaveLength(1);
		expect(helper.node.x).toBeLessThan(1300);
	});
});

/*
 * Drives real shots and blows through an arena of fighters and checks what they leave behind: hurt
 * events, positions and the bullet's own events. Each test gets a fresh arena whose bullet table
 * has one entry per track, numbered like the track, so a track constant doubles as a bullet id.
 * Shots go through the hero's fire proxy, time moves only with the arena's run, and loaded dice
 * replace chance.
 */
import { afterEach, beforeEach, describe, expect, it, test } from "vitest";
import { BULLET_TRACK, ENEMY_TYPE, ENTITY_GROUP, PROP_TYPE } from "../../../core";
import { PropAddation } from "../../../player";
import { battleSpeed } from "../../speed";
import { HouseAI } from "../ai/HouseAI";
import type { Bullet } from "../bullets/Bullet";
import type { TrackFlyCoins } from "../bullets/TrackFlyCoins";
import type { TrackJump } from "../bullets/TrackJump";
import type { EnemyEntity } from "../entities/EnemyEntity";
import type { IEntity } from "../entities/IEntity";
import { type Arena, hear, loadDice, startArena } from "../testing";

const { Line, Jump, Drop, Fly } = BULLET_TRACK;
const flight = { speed: 500, range: 0, bomb: "fire", multi: 1.5 };

let arena: Arena;

beforeEach(async () => {
	const bullet = Object.fromEntries([Line, Jump, Drop, Fly].map((track) => [track, { ...flight, track }]));
	// Bullet 9 is the straight one with a blast of 100, the counterpart to Line, which strikes its
	// target alone.
	arena = await startArena({ tables: { bullet: { ...bullet, 9: { ...flight, track: Line, range: 100 } } } });
});

afterEach(() => {
	// The factor is shared by the whole module, so a test that leaves it at 2 would speed up those
	// after it.
	battleSpeed.factor = 1;
});

const target = (x: number, y = 0) => arena.add<EnemyEntity>({ x, y, hp: "1000", ai: HouseAI });

/** The hero shoots once, for 10. */
async function shoot(at: IEntity, bulletId: number): Promise<Bullet> {
	loadDice(50);
	arena.hero.fireProxy.bulletId = bulletId;
	arena.hero.fireProxy.fire(at);
	await arena.run(0.001);
	// The newest bullet is the last in the list, also when earlier ones are still flying.
	return arena.bullets.at(-1)!;
}

test.each([
	// who strikes, a boss or not, what it deals with 50 % for normal attacks, 100 % against bosses, enemies at 50 %
	[ENTITY_GROUP.HERO, ENEMY_TYPE.Normal, "30"],
	[ENTITY_GROUP.HERO, ENEMY_TYPE.House, "60"],
	[ENTITY_GROUP.Partner, ENEMY_TYPE.Normal, "20"],
	[ENTITY_GROUP.Helper, ENEMY_TYPE.Boss, "40"],
	[ENTITY_GROUP.Enemy, ENEMY_TYPE.Normal, "10"],
])("a critical blow of side %d at kind %d deals %s", (group, enemyType, dealt) => {
	// The bonuses multiply. The blow of 10 doubles to 20 as a critical one; the hero adds 50 % for
	// 30, and against a house, which counts as a boss, 100 % more for 60. A partner gets no normal
	// bonus and stays at 20, a helper doubles to 40 on a boss, and an enemy is halved to 10.
	const bonuses = [
		[PROP_TYPE.NormalAtk, 50],
		[PROP_TYPE.BossDamageAmount, 100],
		[PROP_TYPE.EnemyDamagePercent, 50],
	] as const;
	for (const [prop, value] of bonuses) Object.assign(new PropAddation().setProp(prop), { value }).active();
	const enemy = Object.assign(target(100), { enemyType });
	const heard = hear(enemy.node, "Hurt");
	const attacker = arena.add({ group, damage: "10" });
	Object.assign(attacker, { criticalChange: 100, criticalDamge: "200" });
	attacker.attack(enemy);
	// The event carries the health that is left and then the damage, so 30 dealt reads as 970 and
	// 30.
	expect(heard).toEqual([["Hurt", String(1000 - Number(dealt)), dealt]]);
});

describe("a bullet", () => {
	it.each([
		["straight", Line],
		["in an arc", Jump],
		["from above", Drop],
		["after a turn over its owner", Fly],
	])("arrives %s where its target has gone, and strikes once", async (_, track) => {
		const enemy = target(400);
		enemy.moveEngine.speed = 80;
		const heard = hear(enemy.node, "Hurt");
		const bullet = await shoot(enemy, track);
		const gone = hear(bullet.node, "bomb", "Remove");
		await arena.run(4);
		// Comparing whole lists also catches a second strike or a second removal.
		expect([heard, gone]).toEqual([[["Hurt", "990", "10"]], [["bomb"], ["Remove"]]]);
		expect(bullet.node.scaleX).toBe(1.5);
	});

	it("flies on to where its target fell, and strikes only who is caught by its blast", async () => {
		for (const [bulletId, hurt] of [
			[Line, 0],
			[9, 1],
		] as const) {
			// The neighbour stands 30 from the point of impact, inside a blast of 100; the other
			// stands 300 away, outside it.
			const [enemy, neighbour, other] = [target(300), target(330), target(600)];
			const heard = [neighbour, other].map(({ node }) => hear(node, "Hurt"));
			const bullet = await shoot(enemy, bulletId);
			enemy.kill();
			await arena.run(0.1);
			// In 0.1 seconds it covers about 50 pixels, which proves that the target fell while
			// the shot was still on its way.
			expect(bullet.node.x).toBeLessThan(200);
			await arena.run(1);
			expect(bullet.node.x).toBeCloseTo(300);
			expect(heard.map(({ length }) => length)).toEqual([hurt, 0]);
			// Clears the field for the second round; the list is copied because recycling may
			// change it.
			for (const each of [...arena.enemies]) arena.recycle(each);
		}
	});

	it("doesn't follow somebody else who got the node of its target", async () => {
		const enemy = target(300);
		await shoot(enemy, Line);
		enemy.emitEntityEvent("Remove");
		arena.recycle(enemy);
		const next = target(300);
		await arena.run(2);
		// The entity that came back from the pool must still have full health: the old shot let go
		// of it at Remove.
		expect([next, next.hp]).toEqual([enemy, "1000"]);
	});

	it("is twice as fast at double speed", async () => {
		const ways = [];
		for (const speed of [1, 2]) {
			battleSpeed.factor = speed;
			// At 2000 the target is out of reach: half a second takes the shot 250 pixels, or 500
			// at double speed, so neither way is cut short by an arrival.
			const bullet = await shoot(target(2000), Line);
			const from = bullet.node.x;
			await arena.run(0.5);
			ways.push(bullet.node.x - from);
		}
		expect(ways[1]! / ways[0]!).toBeCloseTo(2);
	});

	it("keeps its picture upright when it flies to the left", async () => {
		const bullet = await shoot(target(-500), Line);
		await arena.run(0.1);
		// Leftwards is close to 180 or to −180, depending on a slight rise or fall, hence the
		// absolute value.
		expect(Math.abs(bullet.node.angle)).toBeGreaterThan(170);
		expect(bullet.node.scaleY).toBe(-1.5);
	});
});

// Below 260 pixels the height shrinks with the distance: 130 is half of that, so 80 becomes 40.
// The dice add to the height, 80 + 79 = 159.
test.each([
	// distance, dice, height
	[260, 0, 80],
	[500, 79, 159],
	[130, 0, 40],
])("an arc over %d pixels with a throw of %d rises %d", async (distance, dice, height) => {
	const bullet = await shoot(target(0), Jump);
	const track = bullet.track as TrackJump;
	bullet.target = target(bullet.node.x + distance);
	// Start and end must be level, or the slope between them would add to the measured height.
	bullet.node.y = bullet.targetPos.y;
	loadDice(dice);
	track.init();
	expect(track.control.y - bullet.node.y).toBeCloseTo(height);
	expect(track.duration).toBeCloseTo(distance / 500);
});

describe("a homing bullet", () => {
	it("circles over its owner until somebody comes near, and follows when he walks off", async () => {
		const first = target(300);
		arena.hero.moveEngine.speed = 230;
		const bullet = await shoot(first, Fly);
		first.kill();
		await arena.run(3);
		arena.hero.node.x = 600;
		await arena.run(3);
		// It may lag 200 sideways before it follows; the rest is allowance for its movement.
		expect(Math.abs(bullet.node.x - 600)).toBeLessThan(250);
		expect(bullet.isAlive()).toBe(true);
		const next = target(900);
		const heard = hear(next.node, "Hurt");
		await arena.run(2);
		expect(heard).toHaveLength(1);
	});

	it("that locks right on its target arrives at once", async () => {
		const enemy = target(300);
		const bullet = await shoot(enemy, Fly);
		const track = bullet.track as TrackFlyCoins;
		// State 4 is the dive. Placed exactly on its target, the bullet has no distance to cover,
		// and a division by that zero would show up as a position that isn't finite.
		track.fsm!.changeState(4);
		bullet.node.setPosition(bullet.targetPos.x, bullet.targetPos.y);
		const heard = hear(enemy.node, "Hurt");
		await arena.run(0.05);
		expect(heard).toHaveLength(1);
		expect(Number.isFinite(bullet.node.x)).toBe(true);
	});
});

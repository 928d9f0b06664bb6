/*
 * Strikes fighters in a test arena, lets time run in small steps and looks at which damage numbers
 * and HP bars then hang below its ground. The ground is also HpMgr's content, so numbers, bars and
 * fighters share one space and can be compared directly. A hit first puts its number in HpMgr's
 * queue, so time must run before it can be seen.
 */
import { beforeEach, expect, it, test } from "vitest";
import { ENEMY_TYPE } from "../../../core";
import { Label } from "../../../engine";
import type { EnemyEntity } from "../entities/EnemyEntity";
import { type Arena, startArena } from "../testing";
import { HpDamage } from "./HpDamage";
import { HpDisplay } from "./HpDisplay";
import { HpMgr } from "./HpMgr";
import type { Box } from "./room";

let arena: Arena;
let enemy: EnemyEntity;

beforeEach(async () => {
	arena = await startArena();
	enemy = arena.add({ x: 100, y: 10 });
});

const numbers = () => arena.ground.getComponentsInChildren(HpDamage);
const textOf = (number: HpDamage) => number.getComponentInChildren(Label)!.string;

/**
 * Takes the first bar below the ground, so it suits tests in which nobody else has one.
 */
async function barOf(entity: EnemyEntity): Promise<HpDisplay> {
	await HpMgr.addHpBar(entity);
	return arena.ground.getComponentInChildren(HpDisplay)!;
}

test("ten hits at once show one after another, and each is soon gone", async () => {
	for (let hit = 1; hit <= 10; hit++) enemy.decHp(hit);
	// One number leaves the queue every 0.03 seconds: 5 in 0.15 seconds, or 4 if the last tick
	// falls just behind the end.
	await arena.run(0.15, 0.01);
	expect(numbers().length).toBeGreaterThanOrEqual(4);
	expect(numbers().length).toBeLessThanOrEqual(5);
	await arena.run(0.17, 0.01);
	expect(numbers().map(textOf)).toEqual(["1", "2", "3", "4", "5", "6", "7", "8", "9", "10"]);
	// At battle speed 1 the tenth number, with nine others about, rests for a tenth of 0.16
	// seconds: 0.12 + 0.016 + 0.14 is 0.276, from about 0.3 on.
	await arena.run(0.45, 0.01);
	expect(numbers()).toEqual([]);
});

test("critical hits are larger and stay longer, the hero's own most of all and above the others", async () => {
	enemy.decHp(3, true, true);
	enemy.decHp(2, true);
	enemy.decHp(1);
	await arena.run(0.1, 0.01);
	const sizes = numbers().map(({ hp, node }) => [hp!.string, hp!.fontSize, node.zIndex] as const);
	expect(sizes.sort((a, b) => b[1] - a[1]).map(([text]) => text)).toEqual(["3", "2", "1"]);
	expect(sizes.sort((a, b) => b[2] - a[2]).map(([text]) => text)).toEqual(["3", "2", "1"]);
	const left = [];
	while (numbers().length > 0) {
		await arena.run(0.05, 0.01);
		left.push(numbers().map(textOf).join(""));
	}
	// The set drops repeated samples, so what remains is the order in which the numbers go,
	// however long each stays.
	expect([...new Set(left)]).toEqual(["321", "32", "3", ""]);
});

test("whoever strikes without a pause sees each blow, but few large numbers at a time", async () => {
	const foe = arena.add({ x: 190, y: 10, hp: "1000000" });
	const seen = new Set<string>();
	let large = 0;
	// A hit every 0.04 seconds is slower than the 0.03 between numbers, so the queue doesn't
	// overflow and drop one.
	for (let hit = 1; hit <= 30; hit++) {
		foe.decHp(hit, true, true);
		await arena.run(0.04, 0.01);
		for (const number of numbers()) seen.add(textOf(number));
		large = Math.max(large, numbers().filter(({ isLarge }) => isLarge).length);
	}
	expect([seen.size, large]).toEqual([30, 3]);
});

test("in the thick of it numbers hide neither one another nor fighters and their bars", async () => {
	const foes = [enemy, arena.add({ x: 190, y: 10, hp: "1000000" }), arena.add({ x: 150, y: 90, hp: "1000000" })];
	enemy.maxHp = enemy.hp = "1000000";
	for (const foe of foes) await HpMgr.addHpBar(foe);
	let covered = 0;
	for (let frame = 0; frame < 300; frame++) {
		// Hits come every third frame and go round the foes; every second one is critical, every
		// fourth the hero's.
		if (frame % 3 === 0) foes[(frame / 3) % 3]!.decHp(1000, frame % 2 === 0, frame % 4 === 0);
		await arena.run(0.02, 0.02);
		// A hit box is placed relative to its fighter, so the fighter's own place is added.
		const bodies = foes.map(({ node, body }) => ({
			...boxOf(body.node),
			x: node.x + body.node.x,
			y: node.y + body.node.y,
		}));
		const bars = arena.ground.getComponentsInChildren(HpDisplay).map(({ node }) => boxOf(node));
		const boxes = numbers().map(({ box }) => box);
		for (const [index, box] of boxes.entries()) {
			// Comparing with earlier numbers alone counts a pair once, and no box with itself.
			covered += [...boxes.slice(0, index), ...bodies, ...bars].filter((other) => touch(box, other)).length;
		}
	}
	expect(covered).toBe(0);
});

function boxOf({ x, y, width, height }: Box): Box {
	return { x, y, width, height };
}

/**
 * Places are middles. Edges that just meet don't count: two boxes 20 wide, 20 apart, are free of
 * each other.
 */
function touch(a: Box, b: Box): boolean {
	return Math.abs(a.x - b.x) < (a.width + b.width) / 2 && Math.abs(a.y - b.y) < (a.height + b.height) / 2;
}

test("a number shows where its fighter fell, not above whoever has its node by then", async () => {
	enemy.decHp("5");
	arena.recycle(enemy);
	arena.add({ x: 900 });
	await arena.run(0.05);
	// A precision of -2 allows a difference below 50, enough for one sidestep of 48.
	expect(numbers()[0]!.box.x).toBeCloseTo(100, -2);
});

test("numbers that wait are forgotten with the battle, and never pile up", async () => {
	for (let hit = 0; hit < 1000; hit++) HpMgr.addHpDamage(enemy.body.node, "1", false);
	expect(HpMgr.instance!.task.length).toBeLessThan(100);
	HpMgr.clear();
	await arena.run(0.1);
	expect(numbers()).toEqual([]);
});

it("shows a bar from the first wound on, with a trail of what was lost", async () => {
	const bar = await barOf(enemy);
	const trail = bar.hpBarBg!.node;
	expect([bar.node.opacity, bar.node.x, bar.node.y]).toEqual([0, 100, 10 + 50 + 40 + 20]);
	enemy.decHp("50");
	// No time has passed, so the trail still has its full width: it waits 0.06 seconds before it
	// shrinks.
	expect([bar.node.opacity, trail.width]).toEqual([255, bar.hpBarBgWidth]);
	enemy.node.setPosition(130, 70);
	// The bar follows sideways only; its height stays at the 120 it got when it appeared.
	expect([bar.node.x, bar.node.y]).toEqual([130, 120]);
	await arena.run(0.3);
	expect(trail.width).toBeCloseTo(bar.hpBarBgWidth / 2);
	enemy.kill();
	expect(bar.node.opacity).toBe(0);
	await arena.run(2);
	expect(bar.node.parent).toBe(null);
});

it("shows the bar of a house at once, and none for somebody who left before it was there", async () => {
	enemy.enemyType = ENEMY_TYPE.House;
	const bar = await barOf(enemy);
	expect(bar.node.opacity).toBe(255);
	const late = arena.add();
	// Not awaited: the fighter must go while the bar is being made. The next one then revives the
	// same entity, so only the changed uid tells HpMgr that the bar is no longer wanted.
	const shown = HpMgr.addHpBar(late);
	arena.recycle(late);
	arena.add();
	await shown;
	expect(arena.ground.getComponentsInChildren(HpDisplay)).toEqual([bar]);
});

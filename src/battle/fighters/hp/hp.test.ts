import { beforeEach, expect, it, test } from "vitest";
import { ENEMY_TYPE } from "../../../core";
import { Label } from "../../../engine";
import type { EnemyEntity } from "../entities/EnemyEntity";
import { type Arena, startArena } from "../testing";
import { HpDamage } from "./HpDamage";
import { HpDisplay } from "./HpDisplay";
import { HpMgr } from "./HpMgr";

let arena: Arena;
let enemy: EnemyEntity;

beforeEach(async () => {
	arena = await startArena();
	enemy = arena.add({ x: 100, y: 10 });
});

const numbers = () => arena.ground.getComponentsInChildren(HpDamage);
const textOf = (number: HpDamage) => number.getComponentInChildren(Label)!.string;

async function barOf(entity: EnemyEntity): Promise<HpDisplay> {
	await HpMgr.addHpBar(entity);
	return arena.ground.getComponentInChildren(HpDisplay)!;
}

test("ten hits at once show one after another, each for 0.72 seconds", async () => {
	for (let hit = 1; hit <= 10; hit++) enemy.decHp(hit);
	await arena.run(0.15, 0.01);
	expect(numbers().length).toBeGreaterThanOrEqual(4);
	expect(numbers().length).toBeLessThanOrEqual(5);
	await arena.run(0.17, 0.01);
	expect(numbers().map(textOf)).toEqual(["1", "2", "3", "4", "5", "6", "7", "8", "9", "10"]);
	await arena.run(0.45, 0.01);
	expect(numbers().length).toBeLessThan(10);
	await arena.run(0.4, 0.01);
	expect(numbers()).toEqual([]);
});

test("nine hits in a row leave nine numbers that stand apart, critical ones above the others", async () => {
	for (let hit = 1; hit <= 9; hit++) enemy.decHp(hit, hit === 4);
	const places = new Set<string>();
	for (let frame = 0; frame < 40; frame++) {
		await arena.run(0.01, 0.01);
		for (const { hp, rising } of numbers()) {
			if (rising!.scale > 1.2) places.add(`${hp!.string}: ${rising!.x} ${rising!.y}`);
		}
	}
	expect(new Set([...places].map((place) => place.split(": ")[1])).size).toBe(9);
	const [critical, ...others] = numbers().sort((a, b) => b.node.zIndex - a.node.zIndex);
	expect(textOf(critical!)).toBe("4");
	expect(critical!.node.zIndex).toBeGreaterThan(others[0]!.node.zIndex);
});

test("critical hits on two neighbours leave each other room, on their way up and while they rest", async () => {
	const foes = [enemy, arena.add({ x: 190, y: 10 })];
	let covered = 0;
	for (let frame = 0; frame < 300; frame++) {
		if (frame % 8 === 0) foes[(frame / 8) % 2]!.decHp(1, true);
		await arena.run(0.02, 0.02);
		const boxes = numbers().map(({ node, hp, rising }) => ({
			x: node.x + rising!.x,
			y: node.y + rising!.y,
			width: hp!.node.width * rising!.scale,
		}));
		for (const [index, { x, y, width }] of boxes.entries()) {
			for (const other of boxes.slice(0, index)) {
				if (Math.abs(x - other.x) < width && Math.abs(y - other.y) < 30) covered++;
			}
		}
	}
	expect(covered).toBe(0);
});

test("a number shows where its fighter fell, not above whoever has its node by then", async () => {
	enemy.decHp("5");
	arena.recycle(enemy);
	arena.add({ x: 900 });
	await arena.run(0.05);
	expect(numbers()[0]!.node).toMatchObject({ x: 100, y: 10 + 50 + 40 });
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
	expect([bar.node.opacity, trail.width]).toEqual([255, bar.hpBarBgWidth]);
	enemy.node.setPosition(130, 70);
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
	const shown = HpMgr.addHpBar(late);
	arena.recycle(late);
	arena.add();
	await shown;
	expect(arena.ground.getComponentsInChildren(HpDisplay)).toEqual([bar]);
});

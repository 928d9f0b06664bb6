/*
 * Answers which fighters a point, a range or the screen takes in, reading the field anew on each
 * call. The queries that return lists go through `find`, which filters the enemies by group,
 * visibility and a `Reach` test; the others loop over the enemies themselves and share the
 * visibility rule. The screen's edges are taken once per query, so all enemies in it are measured
 * against the same span.
 */
import { ENTITY_GROUP, Utils } from "../../core";
import type { Vec2 } from "../../engine";
import type { EnemyEntity, IEntity } from "../fighters";
import type { Field } from "./Field";

/*
 * Who stands where. Fighters, bullets and skills ask hundreds of times a second, so this is plain loops and no list is made
 * that nobody gets.
 */

/** Whether a fighter's centre lies within reach of a point. */
type Reach = (point: Vec2, range: number, entity: IEntity) => boolean;

const always: Reach = () => true;

const within: Reach = (point, range, { node, body }) => {
	const box = body.node;
	const dx = node.x + box.x - point.x;
	const dy = node.y + box.y - point.y;
	// Half the body's width extends the range: 100 and a body 60 wide reach 130. A centre at dx
	// 120, dy 50 just counts, since 14400 + 2500 = 130².
	const reach = range + box.width / 2;
	return dx * dx + dy * dy <= reach * reach;
};

const beside: Reach = (point, range, { node, body }) => {
	const box = body.node;
	return Math.abs(node.x + box.x - point.x) <= range + box.width / 2;
};

export function getScreenTargets(world: Field, group: ENTITY_GROUP): IEntity[] {
	return find(world, group, always, ORIGIN, 0);
}

/**
 * A range of 0 or less means no limit: everyone of the group on screen is found.
 */
export function getRangTragets(world: Field, point: Vec2, range: number, group: ENTITY_GROUP): IEntity[] {
	return find(world, group, range > 0 ? within : always, point, range);
}

export function getXRangTragets(world: Field, point: Vec2, range: number, group: ENTITY_GROUP): IEntity[] {
	return find(world, group, range > 0 ? beside : always, point, range);
}

export function getNearEnemys(world: Field, point: Vec2, range: number): EnemyEntity | null {
	const { left, right } = viewSpan(world);
	let nearest: EnemyEntity | null = null;
	for (const enemy of world.enemys) {
		// Nearest means furthest left; the point and range only limit who counts. Of equals the
		// first stays.
		if (nearest && enemy.node.x >= nearest.node.x) continue;
		if (!isSeen(enemy, left, right) || enemy.groupId !== ENTITY_GROUP.Enemy) continue;
		if (range <= 0 || within(point, range, enemy)) nearest = enemy;
	}
	return nearest;
}

export function getRandomTarget(world: Field, count: number): EnemyEntity[] {
	const targets = getScreenTargets(world, ENTITY_GROUP.Enemy) as EnemyEntity[];
	const drawn = Math.min(count, targets.length);
	// Shuffles only the front of a list that `find` has just made, so `world.enemys` keeps its
	// order. Of 5 targets, a count of 3 keeps 3 and a count of 8 keeps all 5.
	for (let i = 0; i < drawn; i++) {
		const other = Utils.randomRange(i, targets.length);
		[targets[i], targets[other]] = [targets[other]!, targets[i]!];
	}
	targets.length = drawn;
	return targets;
}

/**
 * Enemies of any group count here; both ends are null when none is seen.
 */
export function getAllEnemyRang(world: Field): { minX: number | null; maxX: number | null } {
	const { left, right } = viewSpan(world);
	let minX: number | null = null;
	let maxX: number | null = null;
	for (const enemy of world.enemys) {
		if (!isSeen(enemy, left, right)) continue;
		const { x } = enemy.node;
		if (minX === null || x < minX) minX = x;
		if (maxX === null || x > maxX) maxX = x;
	}
	return { minX, maxX };
}

const ORIGIN: Vec2 = { x: 0, y: 0 };

function find(world: Field, group: ENTITY_GROUP, isReached: Reach, point: Vec2, range: number): IEntity[] {
	// The hero is returned without a look at range, screen or health.
	if (group === ENTITY_GROUP.HERO) return [world.hero];
	const { left, right } = viewSpan(world);
	const found: IEntity[] = [];
	for (const enemy of world.enemys) {
		if (enemy.groupId === group && isSeen(enemy, left, right) && isReached(point, range, enemy)) found.push(enemy);
	}
	return found;
}

/** What the world's camera shows, from left to right. */
function viewSpan(world: Field): { left: number; right: number } {
	const { x, width } = world.worldCamera.camera.node;
	return { left: x - width / 2, right: x + width / 2 };
}

/** Alive, with the left edge on screen. */
function isSeen(enemy: EnemyEntity, left: number, right: number): boolean {
	// If the screen spans 625 to 1375, an enemy 100 wide counts at 1400 (edge 1350) but not at 660
	// (edge 610).
	const edge = enemy.node.x - enemy.node.width / 2;
	return edge >= left && edge <= right && enemy.isAlive();
}

import type { Amount, ENTITY_GROUP } from "../../core";
import type { Node, Vec2 } from "../../engine";
import type { Bullet } from "./bullets/Bullet";
import type { EnemyEntity } from "./entities/EnemyEntity";
import type { Helper } from "./entities/Helper";
import type { Hero } from "./entities/Hero";
import type { IEntity } from "./entities/IEntity";

/**
 * What fighters and skills ask of the field they stand on. All points lie in the space that fighters stand in, and who isn't
 * on screen isn't found.
 */
export interface Battlefield {
	/** The leader; null before the first fight is built. */
	readonly hero: Hero | null;
	/** Won or lost. From here on nobody falls any more: it would look like another end. */
	readonly isDecided: boolean;
	/** The parent of all fighters and bullets. */
	readonly ground: Node;
	/** Follows the hero; its width is what is on screen. */
	readonly worldCamera: { readonly node: Node };
	/** The band in which enemies stand: y is its middle. */
	readonly spawnNode: Node;
	/** Where the field draws: 0 backdrop, 1 fighters, 2 effects. */
	getLayer(index: number): Node;
	getScreenTargets(group: ENTITY_GROUP): readonly IEntity[];
	/** The living enemy with the smallest x; with a range, among those it reaches. */
	getNearEnemys(point: Vec2, range?: number): EnemyEntity | null | undefined;
	/** Who stands within `range` of a point; everybody when it is 0. */
	getRangTragets(point: Vec2, range: number, group: ENTITY_GROUP): readonly IEntity[];
	/** The same, whatever their height. */
	getXRangTragets(point: Vec2, range: number, group: ENTITY_GROUP): readonly IEntity[];
	/** Up to `count` enemies, by chance. */
	getRandomTarget(count?: number): readonly EnemyEntity[];
	/** How far the enemies are spread. */
	getAllEnemyRang(): { readonly minX: number | null; readonly maxX: number | null };
	createBullet(id: number, worldPosition: Vec2): Promise<Bullet | null | undefined>;
	/** A summoned fighter who deals so many percent of the hero's damage. */
	createHelper(id: number, percent: Amount): Helper | null;
	/** Loads what skills show. */
	loadSkills(ids: number | readonly number[]): Promise<unknown>;
	/** Loads what the fight can't do without: tries again as long as that fails, and asks the player before. */
	load(load: () => Promise<unknown>): Promise<void>;
}

/** The number of the layer in which effects are drawn. */
export const EFFECT_LAYER = 2;

/** The field that everybody stands on. The world enters itself when it loads: `battlefield.current = this`. */
export const battlefield: { current: Battlefield | null } = { current: null };

/** The same, for those who are never without one. */
export function field(): Battlefield {
	return battlefield.current!;
}

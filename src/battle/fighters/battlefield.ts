import type { ENTITY_GROUP } from "../../core";
import type { Node, Vec2 } from "../../engine";
import type { Bullet } from "./bullets/Bullet";
import type { EnemyEntity } from "./entities/EnemyEntity";
import type { Hero } from "./entities/Hero";
import type { IEntity } from "./entities/IEntity";

/** What fighters ask of the field they stand on. All points lie in the space that fighters stand in. */
export interface Battlefield {
	readonly hero: Hero | null;
	/** The band in which enemies stand: y is its middle. */
	readonly spawnNode: Node;
	/** Where the field draws: 0 backdrop, 1 fighters, 2 effects. */
	getLayer(index: number): Node;
	/** The living enemy on screen with the smallest x; with a range, among those it reaches. */
	getNearEnemys(point: Vec2, range?: number): EnemyEntity | null | undefined;
	getRangTragets(point: Vec2, range: number, group: ENTITY_GROUP): readonly IEntity[];
	getRandomTarget(count?: number): readonly EnemyEntity[];
	createBullet(id: number, worldPosition: Vec2): Promise<Bullet | null | undefined>;
}

/** The field that everybody stands on. The world enters itself when it loads: `battlefield.current = this`. */
export const battlefield: { current: Battlefield | null } = { current: null };

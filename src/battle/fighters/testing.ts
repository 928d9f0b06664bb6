/*
 * Builds a small battle for tests: a ground with a hero, fighters added on demand, and a current
 * battle that answers the fighters' questions from plain lists. `startArena` prepares assets and
 * the ground first, then adds the hero, and last sets `battlefield.current`. Fighters taken off go
 * to a node pool from which `add` serves itself first, so tests can check what happens when a node
 * changes hands. Fighters and bullets draw their uids from one counter.
 */
import { type Amount, AssetPool, AudioPlayer, BUNDLE_NAMES, ENTITY_GROUP } from "../../core";
import type { TestGame } from "../../core/testing";
import { type ComponentClass, Node, NodePool, Skeleton, SkeletonData, services, type Vec2 } from "../../engine";
import type { TestEngineOptions } from "../../engine/testing";
import { startTestPlayer } from "../../player/testing";
import { BulletCfg } from "../../tables";
import type { SomeTables } from "../../tables/testing";
import { bundlesOf } from "../../ui/testing";
import {
	Bullet,
	battlefield,
	EnemyAI,
	EnemyEntity,
	EnemyView,
	EntityBody,
	Fire,
	Hero,
	HeroAi,
	HeroHPRecovery,
	HeroView,
	HpMgr,
	type IAi,
	IEntity,
	type IEntityView,
	MoveLine,
} from ".";
import hpPrefabs from "./hp/hp.prefab";
import effectPrefabs from "./views/effects.prefab";

/** Seconds of each clip of the figure that everybody wears. */
export const CLIPS = { standby: 1, run: 0.4, play: 0.5, be_hit: 0.2, dead: 0.6 };
/** How wide everybody's hit box is. */
export const BODY = 65;

function rig(clips: Readonly<Record<string, number>>): SkeletonData {
	// Clip lengths are given in frames at 60 a second: 0.4 seconds become 24.
	const animation = Object.entries(clips).map(([name, seconds]) => ({ name, duration: seconds * 60 }));
	const aabb = { x: -50, y: -100, width: 100, height: 100 };
	return new SkeletonData({ armature: [{ name: "rig", frameRate: 60, aabb, animation }] });
}

const figure = rig(CLIPS);
const effects = {
	"Spines/Effects/effects": rig({ normal_attack: 0.3, fire: 0.3, stone: 0.3, explosion1: 0.3 }),
	"Spines/Effects/level_up": rig({ behind: 0.9, front: 0.9 }),
};

/** By default an enemy with 100 HP who strikes for 10. */
export interface FighterOptions {
	x?: number;
	y?: number;
	hp?: Amount;
	damage?: Amount;
	bulletId?: number;
	group?: ENTITY_GROUP;
	entity?: ComponentClass<IEntity>;
	ai?: ComponentClass<IAi>;
	view?: ComponentClass<IEntityView>;
}

/** A plain field with the hero at 0, 0. Who else stands there, and what they throw, is the test's affair. */
export interface Arena extends TestGame {
	readonly ground: Node;
	readonly hero: Hero;
	readonly enemies: EnemyEntity[];
	/** Every bullet that was ever shot. */
	readonly bullets: Bullet[];
	add<T extends IEntity = EnemyEntity>(options?: FighterOptions): T;
	/** Takes a fighter off; the next one gets its node. */
	recycle(fighter: IEntity): void;
}

export interface ArenaOptions extends TestEngineOptions {
	tables?: SomeTables;
}

export async function startArena(options: ArenaOptions = {}): Promise<Arena> {
	const prefabs = [...effectPrefabs, ...hpPrefabs];
	const bundles = bundlesOf(prefabs);
	Object.assign(bundles.Game!, effects);
	// `options` is spread last, so what it names wins over what is prepared here.
	const game = await startTestPlayer({ bundles, ...options });
	for (const { path } of prefabs) {
		// One object of each prefab is made and put back now, so that this first loading isn't
		// part of a test's own time.
		AssetPool.Instance.put(await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, path));
	}
	AudioPlayer.Instance.setSoundSwitch(false);
	const ground = new Node("ground");
	game.canvas.addChild(ground);
	// Makes bars and numbers siblings of the fighters, with the same origin.
	ground.addComponent(HpMgr).content = ground;

	const pool = new NodePool();
	const enemies: EnemyEntity[] = [];
	const bullets: Bullet[] = [];
	let uid = 1;

	function add<T extends IEntity>(options: FighterOptions = {}): T {
		const { x = 0, y = 0, hp = "100", damage = "10", bulletId = 0, group = ENTITY_GROUP.Enemy } = options;
		// A node from the pool keeps its components, so `entity`, `ai` and `view` count only when
		// a new one is built.
		const node = pool.get() ?? fighter(options);
		ground.addChild(node);
		const entity = node.getComponent(IEntity)!;
		entity.groupId = group;
		// A reused node gets a new uid too. By that, whoever remembers the old one, such as HpMgr,
		// notices that the fighter is another. It is set before `born`, so it already holds there.
		entity.uid = ++uid;
		entity.born({ x, y }, hp, damage, bulletId);
		if (entity instanceof EnemyEntity) enemies.push(entity);
		// The type is the caller's word and isn't checked at run time.
		return entity as T;
	}

	const hero = add<Hero>({ group: ENTITY_GROUP.HERO, entity: Hero, ai: HeroAi, view: HeroView });
	// A range of 0 means no limit. The dead are left out, though they stay in `enemies` until they
	// are recycled.
	const reached = ({ x, y }: Vec2, range: number) =>
		enemies.filter((enemy) => enemy.isAlive() && (!range || Math.hypot(enemy.node.x - x, enemy.node.y - y) <= range));
	const band = new Node("band");
	band.height = 100;
	// There is one current battle for the whole program, so a second arena takes the place of the
	// first.
	battlefield.current = {
		hero,
		isDecided: false,
		ground,
		worldCamera: { node: ground },
		spawnNode: band,
		getLayer: () => ground,
		// Of those in range it picks the one farthest to the left, whatever its distance from the
		// point; at the same x the earlier one stays. With nobody there it answers null.
		getNearEnemys: (point, range = 0) =>
			reached(point, range).reduce<EnemyEntity | null>((a, b) => (a && a.node.x <= b.node.x ? a : b), null),
		// `group` names who is looked for. The hero is answered at any distance, enemies only
		// within range.
		getRangTragets: (point, range, group) => (group === ENTITY_GROUP.HERO ? [hero] : reached(point, range)),
		getScreenTargets: () => reached(ground, 0),
		getXRangTragets: reached,
		// No dice here: it is the first living enemy, so that tests repeat, or an empty list.
		getRandomTarget: () => reached(ground, 0).slice(0, 1),
		getAllEnemyRang: () => ({ minX: null, maxX: null }),
		createHelper: () => null,
		loadSkills: async () => {},
		load: async (load) => void (await load()),
		async createBullet(id, place) {
			// The id must have a row in the bullet table; without one, reading the fields throws
			// and the promise is rejected.
			const { range, bomb, track, speed } = BulletCfg.Instance.get(id)!;
			const node = new Node("bullet");
			const bullet = node.addComponent(Bullet);
			ground.addChild(node);
			node.setPosition(place.x, place.y);
			bullets.push(Object.assign(bullet, { range, bombView: bomb, trackType: track, speed, uid: ++uid }));
			return bullet;
		},
	};
	return {
		...game,
		ground,
		hero,
		enemies,
		bullets,
		add,
		recycle(fighter) {
			pool.put(fighter.node);
			// Changed in place, because the arena has handed out this very array.
			enemies.splice(0, enemies.length, ...enemies.filter((enemy) => enemy !== fighter));
		},
	};
}

function fighter({ entity = EnemyEntity, ai = EnemyAI, view = EnemyView }: FighterOptions): Node {
	// Only the class Hero itself gets the recovery, not a subclass of it.
	const root = nodeWith("fighter", entity, ai, MoveLine, ...(entity === Hero ? [HeroHPRecovery] : []));
	const look = nodeWith("view", view, Skeleton);
	look.getComponent(Skeleton)!.skeletonData = figure;
	look.addChild(nodeWith("fire", Fire));
	root.addChild(look);
	// HpMgr looks for this child by the name "body" when it keeps numbers off fighters.
	root.addChild(nodeWith("body", EntityBody));
	return root;
}

function nodeWith(name: string, ...kinds: ComponentClass[]): Node {
	const node = new Node(name);
	for (const kind of kinds) node.addComponent(kind);
	return node;
}

/** Every throw of the dice shows this number, of 100. */
export function loadDice(roll: number): void {
	services.random = () => (roll + 0.5) / 90071992547400;
}

/** Notes an event of a node each time it comes, with what follows the sender. */
export function hear(node: Node, ...names: string[]): unknown[][] {
	// The array is returned at once and goes on filling, so a test can read it after later events.
	const heard: unknown[][] = [];
	for (const name of names) {
		// Undefined details are dropped: a sender followed by 5 and undefined is noted as the name
		// and 5. Null stays.
		node.on(name, (_sender, ...details) => heard.push([name, ...details.filter((detail) => detail !== undefined)]));
	}
	return heard;
}

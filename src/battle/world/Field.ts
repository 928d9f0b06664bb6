import type { Amount, ENTITY_GROUP } from "../../core";
import { Component, type Found, type Node, type Vec2 } from "../../engine";
import { PartnerCfg } from "../../tables";
import type { Battlefield, Bullet, EnemyEntity, Helper, Hero, HeroMember, IEntity, Partner } from "../fighters";
import type { CameraCtrl } from "./CameraCtrl";
import type { Spawning } from "./Spawning";
import * as targeting from "./targeting";

/** A squad member and its place. */
export interface PlacedMember {
	readonly index: number;
	readonly member: HeroMember;
}

/** Everybody on the battlefield: who comes and goes, and who stands where. All positions are those of `ground`. */
export abstract class Field extends Component implements Battlefield {
	// Set in the scene
	worldCamera!: CameraCtrl;
	/** Its height is the band in which enemies appear. */
	spawnNode!: Node;
	/** The parent of all fighters and bullets. */
	ground!: Node;
	heroBornPace!: Node;
	partnerSlots: Node[] = [];
	memberSlots: Node[] = [];

	/** The leader. There from the first build on. */
	hero!: Found<Hero>;
	/** By slot, null where nobody stands. */
	partners: (Partner | null)[] = [];
	members: (HeroMember | null)[] = [];
	helpers: Helper[] = [];
	/** Alive or dying, in the order of their coming. */
	enemys: EnemyEntity[] = [];
	bullets: Bullet[] = [];

	/** Where the leader is born, and where partners and members stand as seen from there. */
	heroBornPosition: Vec2 = { x: 0, y: 0 };
	partnerPosOffset: Vec2[] = [];
	memberPosOffset: Vec2[] = [];
	battleLayers: Node[] = [];

	protected abstract readonly spawning: Spawning;

	abstract get isDecided(): boolean;
	abstract load(load: () => Promise<unknown>): Promise<void>;
	abstract loadSkills(ids: number | readonly number[]): Promise<unknown>;

	/** The layer of that number, or the last one. */
	getLayer(index: number): Node {
		return this.battleLayers[index] ?? this.battleLayers.at(-1)!;
	}

	// Who comes and goes: `Spawning` tells how

	createHero(heroId: number, position?: Vec2): Hero {
		return this.spawning.createHero(heroId, position);
	}

	createPartner(partnerId: number, slot: number): Partner | null {
		return this.spawning.followers.createPartner(partnerId, slot);
	}

	/** Everybody who is equipped. */
	createPartners(): void {
		this.spawning.followers.createPartners();
	}

	/** Puts another partner into a slot, −1 for none. */
	changePartner(slot: number, partnerId: number): Promise<void> {
		return this.spawning.followers.changePartner(slot, partnerId);
	}

	/** Places them around a new hero. */
	lineUpPartners(): void {
		this.spawning.followers.lineUpPartners();
	}

	removePartner(slot: number): void {
		this.spawning.followers.removePartner(slot);
	}

	clearPartners(): void {
		this.spawning.followers.clearPartners();
	}

	createMember(heroId: number, slot: number): HeroMember | null {
		return this.spawning.followers.createMember(heroId, slot);
	}

	/** The whole squad. */
	createMembers(): void {
		this.spawning.followers.createMembers();
	}

	removeMember(slot: number): void {
		this.spawning.followers.removeMember(slot);
	}

	clearMembers(): void {
		this.spawning.followers.clearMembers();
	}

	/** Who is left of the squad, in the order of the slots. */
	getMembers(): PlacedMember[] {
		return this.members.flatMap((member, index) => (member ? [{ index, member }] : []));
	}

	/** A summoned fighter who deals so many percent of the hero's damage. */
	createHelper(helperId: number, percent: Amount): Helper | null {
		return this.spawning.createHelper(helperId, percent);
	}

	/** Spawns the mode's wave. */
	createEnemys(): void {
		this.spawning.createEnemys();
	}

	createEnemy(enemyId: number, x: number, y: number): EnemyEntity | null {
		return this.spawning.createEnemy(enemyId, x, y);
	}

	/** A bullet at a point of the world; null when the field was cleared before it was there. */
	createBullet(bulletId: number, worldPosition: Vec2): Promise<Bullet | null> {
		return this.spawning.createBullet(bulletId, worldPosition);
	}

	// Who stands where: `targeting` tells how

	getScreenTargets(group: ENTITY_GROUP): IEntity[] {
		return targeting.getScreenTargets(this, group);
	}

	/** Who stands on screen within `range` of a point; everybody on screen when it is 0. */
	getRangTragets(point: Vec2, range: number, group: ENTITY_GROUP): IEntity[] {
		return targeting.getRangTragets(this, point, range, group);
	}

	/** The same, whatever their height. */
	getXRangTragets(point: Vec2, range: number, group: ENTITY_GROUP): IEntity[] {
		return targeting.getXRangTragets(this, point, range, group);
	}

	/** The enemy furthest to the left of those on screen, within `range` of the point unless it is 0. */
	getNearEnemys(point: Vec2, range = 0): EnemyEntity | null {
		return targeting.getNearEnemys(this, point, range);
	}

	/** Up to `count` enemies on screen, by chance. */
	getRandomTarget(count = 1): EnemyEntity[] {
		return targeting.getRandomTarget(this, count);
	}

	/** How far the enemies on screen are spread. */
	getAllEnemyRang(): { minX: number | null; maxX: number | null } {
		return targeting.getAllEnemyRang(this);
	}

	getEquipTagPartners(tag: number): Partner[] {
		return this.partners.filter(
			(partner): partner is Partner => !!partner && !!PartnerCfg.Instance.get(partner.cfgId)?.flg.includes(tag),
		);
	}

	/** No enemy is alive, and none is on the way. */
	get isWaveOver(): boolean {
		return this.spawning.isWaveOver;
	}

	getEnemyCount(): number {
		return this.enemys.length;
	}

	getEnemy(uid: number): EnemyEntity | null {
		return this.enemys.find((enemy) => enemy.uid === uid) ?? null;
	}
}

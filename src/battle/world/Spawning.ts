import {
	type Amount,
	ENEMY_TYPE,
	ENTITY_GROUP,
	GameConst,
	GlobalEvent,
	NumberPlus,
	PROP_TYPE,
	Utils,
} from "../../core";
import { globalEvents, services, type Vec2 } from "../../engine";
import { MgrUser } from "../../player";
import { BulletCfg, EnemyCfg, HelperCfg, HeroCfg } from "../../tables";
import {
	type Bullet,
	BulletEvent,
	type EnemyEntity,
	EntityEvent,
	type FollowerAi,
	type Helper,
	type HelperAi,
	type Hero,
	type HeroAi,
	HpMgr,
	type IEntity,
} from "../fighters";
import { neighbours } from "../neighbours";
import type { BattleWorld } from "./BattleWorld";
import { Factory } from "./Factory";
import { FOLLOWER_HP, Followers } from "./Followers";

const NOBODY = -1;

const HELPER_LEAD = -500;

/** From the hero to the beginning of a wave, and from there from one enemy to the next. */
const WAVE_DISTANCE = 900;
const HOUSE_GAP = 50;
const ENEMY_GAP = 60;
/** Houses stand this much above the hero's birth place. */
const HOUSE_HEIGHT = 20;

/** Bullets lie above all fighters. */
const BULLET_ORDER = 1000;

/** Puts fighters and bullets on the battlefield and takes them off again. */
export class Spawning {
	/** Raised whenever the field is cleared: what was asked for before must not appear after it. */
	private cleared = 0;
	/** Waves whose enemies are still loading. */
	private delayed = 0;

	readonly followers: Followers;

	constructor(private readonly world: BattleWorld) {
		this.followers = new Followers(world, this);
	}

	// The leader

	createHero(heroId: number, position: Vec2 = this.world.heroBornPosition): Hero {
		const { world } = this;
		const user = MgrUser.Instance;
		const row = HeroCfg.Instance.get(heroId)!;
		const hero = this.place<Hero>(row.viewUrl, ENTITY_GROUP.HERO, heroId);
		if (!hero) throw new Error(`The hero ${heroId} has no fighter "${row.viewUrl}"`);
		hero.born(position, user.calcProp(PROP_TYPE.HP), user.calcProp(PROP_TYPE.ATK), row.bulletId);
		hero.criticalChange = Number(user.calcProp(PROP_TYPE.CriticalHitChance));
		hero.criticalDamge = user.calcProp(PROP_TYPE.CriticalHitDamage);
		hero.hpRecovery = user.calcProp(PROP_TYPE.HPRecovery);
		hero.hpRecoveryRage = user.calcProp(PROP_TYPE.HPRecoveryRate);
		hero.moveEngine.speed = row.speed;
		const ai = hero.ai as HeroAi;
		ai.atkFre = GameConst.ATK_FRE / Number(user.calcTotalAspd());
		ai.atkRange = row.range;
		ai.doubleShot = Number(user.calcProp(PROP_TYPE.DoubleShot));
		ai.tripleShot = Number(user.calcProp(PROP_TYPE.TripleShot));
		this.joinPause(hero);
		world.hero = hero;
		void HpMgr.addHpBar(hero);
		globalEvents.emit(GlobalEvent.PropValueChange, PROP_TYPE.ATK);
		return hero;
	}

	removeHero(): void {
		this.dismiss(this.world.hero);
	}

	/** Everybody on the field turns to a new leader. */
	rally(): void {
		const { hero, members, enemys, helpers } = this.world;
		for (const member of members) if (member) (member.ai as FollowerAi).follow = hero;
		for (const helper of helpers) helper.assistant = hero;
		for (const enemy of enemys) {
			enemy.ai.target = hero;
			enemy.ai.startup();
		}
	}

	// Helpers

	createHelper(helperId: number, percent: Amount): Helper | null {
		const { world } = this;
		const { hero } = world;
		const row = HelperCfg.Instance.get(helperId);
		if (!row) {
			services.log.error(`helperId cfg is nil:${helperId}`);
			return null;
		}
		const helper = this.place<Helper>(row.viewUrl, ENTITY_GROUP.Helper, helperId);
		if (!helper) return null;
		const damage = NumberPlus.div(NumberPlus.mul(hero.damage, percent), 100);
		helper.assistant = hero;
		helper.born(
			this.besideHero({ x: HELPER_LEAD, y: 0 }),
			FOLLOWER_HP,
			String(MgrUser.Instance.calcSkillDamage(damage)),
			row.bulletId,
		);
		helper.criticalChange = hero.criticalChange;
		helper.criticalDamge = hero.criticalDamge;
		helper.moveEngine.speed = row.speed;
		const ai = helper.ai as HelperAi;
		if (row.fireCount > 0) ai.atkFre = row.duration / row.fireCount;
		ai.atkRange = row.range;
		ai.fireCount = row.fireCount;
		ai.startup();
		helper.node.on(EntityEvent.Remove, this.onHelperRemove, this);
		this.joinPause(helper);
		world.helpers.push(helper);
		return helper;
	}

	// Enemies

	/** No enemy is alive, and none is on the way. */
	get isWaveOver(): boolean {
		return this.delayed === 0 && !this.world.enemys.some((enemy) => enemy.isAlive());
	}

	createEnemys(): void {
		const ids = this.world.currBattleCtrl.loadEnemyIds();
		if (ids.length > 0 && !this.spawnWave(ids)) void this.spawnAgain(ids);
	}

	/** Answers whether anybody came. */
	private spawnWave(ids: readonly number[]): boolean {
		const { world } = this;
		const { y: middle, height } = world.spawnNode;
		const born = world.heroBornPosition.y;
		const top = world.currBattleCtrl.hasLowCeiling ? born + HOUSE_HEIGHT : middle + height / 2;
		const before = world.enemys.length;
		let x = world.hero.node.x + WAVE_DISTANCE;
		for (const id of ids) {
			const type = EnemyCfg.Instance.get(id)?.type;
			x += type === ENEMY_TYPE.House ? HOUSE_GAP : ENEMY_GAP + Utils.randomRange(-30, 50);
			let y = born;
			if (type === ENEMY_TYPE.House) y += HOUSE_HEIGHT;
			else if (type === ENEMY_TYPE.Normal) y = middle + Utils.randomRange(-height / 2, height / 2);
			const enemy = this.createEnemy(id, x, Math.min(y, top));
			if (!enemy) continue;
			enemy.ai.startup();
			this.joinPause(enemy);
			world.enemys.push(enemy);
		}
		return world.enemys.length > before;
	}

	/** A wave without a single enemy would never end. */
	private async spawnAgain(ids: readonly number[]): Promise<void> {
		const { cleared } = this;
		services.log.error("None of these enemies could be made:", ...ids);
		this.delayed++;
		await this.world.load(() => Factory.Instance.loadEnemys(ids));
		this.delayed--;
		if (cleared === this.cleared && !this.spawnWave(ids)) void this.world.exitBossLevel();
	}

	createEnemy(enemyId: number, x: number, y: number): EnemyEntity | null {
		const { world } = this;
		const row = EnemyCfg.Instance.get(enemyId);
		const enemy = row && this.place<EnemyEntity>(row.viewUrl, ENTITY_GROUP.Enemy, enemyId);
		if (!enemy) return null;
		enemy.enemyType = row.type;
		enemy.setViewScale(row.multi);
		world.currBattleCtrl.bornEnemy(enemy, { x, y }, row.bulletId);
		enemy.moveEngine.speed = neighbours.relics.applyEnemySpeed(row.speed);
		enemy.ai.target = world.hero;
		enemy.ai.atkFre = GameConst.ATK_FRE / row.fre;
		enemy.ai.atkRange = row.range;
		enemy.node.on(EntityEvent.Dead, world.onEnemyDead, world);
		enemy.node.on(EntityEvent.Remove, this.onEnemyRemove, this);
		if (row.type !== ENEMY_TYPE.Boss2) void HpMgr.addHpBar(enemy, enemy.isBoss);
		return enemy;
	}

	// Bullets

	async createBullet(bulletId: number, worldPosition: Vec2): Promise<Bullet | null> {
		const { world, cleared } = this;
		const row = BulletCfg.Instance.get(bulletId);
		if (!row) {
			services.log.error(`createBullet cfg is nil: ${bulletId}`);
			return null;
		}
		const bullet = await Factory.Instance.createBullet(row.viewUrl);
		// a restart puts the game to sleep before it ends it
		if (cleared !== this.cleared || !world.node.activeInHierarchy) {
			Factory.Instance.recycle(bullet);
			return null;
		}
		world.ground.addChild(bullet.node, bulletId + BULLET_ORDER);
		const { x, y } = world.ground.convertToNodeSpaceAR(worldPosition);
		bullet.node.setPosition(x, y);
		bullet.range = row.range;
		bullet.bombView = row.bomb;
		bullet.trackType = row.track;
		bullet.speed = row.speed;
		bullet.uid = ++world.bornId;
		world.bullets.push(bullet);
		bullet.node.on(BulletEvent.Remove, this.onBulletRemove, this);
		return bullet;
	}

	// Leaving

	/** Takes off enemies, bullets and helpers, whatever they are doing. */
	clear(): void {
		const { world } = this;
		this.cleared++;
		for (const enemy of world.enemys.splice(0)) this.dismiss(enemy);
		for (const bullet of world.bullets.splice(0)) this.recycleBullet(bullet);
		for (const helper of world.helpers.splice(0)) this.recycle(helper);
	}

	private onEnemyRemove(enemy: EnemyEntity): void {
		if (takeOut(this.world.enemys, enemy)) this.recycle(enemy);
	}

	private onHelperRemove(helper: Helper): void {
		if (takeOut(this.world.helpers, helper)) this.recycle(helper);
	}

	private onBulletRemove(bullet: Bullet): void {
		if (takeOut(this.world.bullets, bullet)) this.recycleBullet(bullet);
	}

	/** Tells those who follow, aim at or picture a fighter that it leaves in the middle of its life. */
	private dismiss(entity: IEntity): void {
		entity.node.targetOff(this);
		entity.emitEntityEvent(EntityEvent.Remove);
		this.recycle(entity);
	}

	private recycleBullet(bullet: Bullet): void {
		bullet.node.targetOff(this);
		bullet.emitEvent(BulletEvent.Disapear);
		Factory.Instance.recycle(bullet);
	}

	/** From now on it is nobody: who remembers it by its number won't find it. */
	recycle(entity: IEntity): void {
		entity.uid = NOBODY;
		entity.node.targetOff(this);
		entity.node.targetOff(this.world);
		Factory.Instance.recycle(entity);
	}

	// Coming

	/** A fighter out of its pool, on the ground and with its name; null when its prefab isn't loaded. */
	place<T extends IEntity>(viewUrl: string, group: ENTITY_GROUP, cfgId: number): T | null {
		const { world } = this;
		const entity = Factory.Instance.createEntity<T>(viewUrl);
		if (!entity) return null;
		world.ground.addChild(entity.node);
		entity.groupId = group;
		entity.uid = ++world.bornId;
		entity.cfgId = cfgId;
		return entity;
	}

	/** Whoever comes while the battle is paused waits with the others. */
	joinPause(entity: IEntity): void {
		if (this.world.PauseStatus) entity.pause();
		else entity.resume();
	}

	besideHero(offset: Vec2): Vec2 {
		const { x, y } = this.world.hero.node;
		return { x: x + offset.x, y: y + offset.y };
	}
}

/** Takes an object off a list by its number; the object itself may be somebody else by now. */
function takeOut<T extends { readonly uid: number }>(list: T[], { uid }: T): boolean {
	const index = list.findIndex((other) => other.uid === uid);
	if (index >= 0) list.splice(index, 1);
	return index >= 0;
}

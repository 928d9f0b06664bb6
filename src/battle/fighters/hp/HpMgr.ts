import { type Amount, AssetPool, BUNDLE_NAMES, GamePrefabs } from "../../../core";
import { Component, component, type Node, toLocal, toWorld, type Vec2 } from "../../../engine";
import { battlefield } from "../battlefield";
import type { IEntity } from "../entities/IEntity";
import { HpDamage } from "./HpDamage";
import { HpDisplay } from "./HpDisplay";
import { type Box, frameOfFight, otherSide } from "./room";

interface PendingNumber {
	/** Above whom it shows: the hit box. */
	readonly target: Node;
	readonly hp: Amount;
	readonly critical: boolean;
	/** The hero himself has struck. */
	readonly isHeros: boolean;
	/** Whose hit box that was, and where it stood: by now it may be gone, or somebody else's. */
	readonly fighter: IEntity | null;
	readonly uid: number;
	readonly place: Vec2;
}

const NUMBER_PAUSE = 0.03;
/** More would come too late to be understood. */
const MOST_WAITING = 30;
/** Who strikes ten times a second doesn't fill the sky with it. */
const MOST_LARGE = 3;
/** The more numbers there are, the shorter they rest; among so many they don't. */
const CROWD = 10;
/** Numbers lie above bars, and what counts most above all others. */
const ORDER = 1;
/** Between a hit box and its first number there is room for the bar. */
const GAP = 32;
/** So far before the hero's middle his own side ends. */
const BREAST = 30;

/** All bars and damage numbers. Of many hits at once the numbers come one after another. */
@component("HpMgr")
export class HpMgr extends Component {
	static instance: HpMgr | null = null;

	/** Holds bars and numbers; it has the same origin as the fighters' ground. */
	content: Node | null = null;
	/** Numbers that wait, the oldest first. */
	readonly task: PendingNumber[] = [];

	/** Gives a fighter a bar, unless he has one. It stays until he leaves, or lies there for long. */
	static async addHpBar(entity: IEntity, boss = false): Promise<void> {
		const { uid } = entity;
		const { url } = boss ? GamePrefabs.HpBarBoss : GamePrefabs.HpBar;
		const bar = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, url);
		const content = HpMgr.instance?.content;
		const hasBar = content?.children.some((child) => child.getComponent(HpDisplay)?.entity === entity);
		if (!content || hasBar || entity.uid !== uid || !entity.isAlive()) {
			AssetPool.Instance.put(bar);
			return;
		}
		bar.getComponent(HpDisplay)!.entity = entity;
		content.addChild(bar, 0);
	}

	/** Has a number rise above a hit box. */
	static addHpDamage(
		target: Node,
		hp: Amount,
		critical: boolean,
		fighter: IEntity | null = null,
		isHeros = false,
	): void {
		const { instance } = HpMgr;
		if (!instance?.content) return;
		const place = instance.topOf(target);
		instance.task.push({ target, hp, critical, isHeros, fighter, uid: fighter?.uid ?? -1, place });
		if (instance.task.length > MOST_WAITING) instance.task.shift();
	}

	/** Forgets the numbers that wait. */
	static clear(): void {
		if (HpMgr.instance) HpMgr.instance.task.length = 0;
	}

	static playComplete(number: HpDamage): void {
		AssetPool.Instance.put(number);
	}

	override onLoad(): void {
		HpMgr.instance = this;
	}

	override onEnable(): void {
		this.schedule(this.showNext, NUMBER_PAUSE);
	}

	override onDisable(): void {
		this.unschedule(this.showNext);
	}

	override onDestroy(): void {
		if (HpMgr.instance === this) HpMgr.instance = null;
	}

	private showNext(): void {
		const next = this.task.shift();
		if (next) void this.show(next);
	}

	private async show({ target, hp, critical, isHeros, fighter, uid, place }: PendingNumber): Promise<void> {
		const isThere = target.activeInHierarchy && (!fighter || fighter.uid === uid);
		const { x, y } = isThere ? this.topOf(target) : place;
		const node = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, GamePrefabs.HpDamage.url);
		const number = node.getComponent(HpDamage);
		if (!number || !this.content?.isValid) return;
		const others = this.content.children.flatMap((child) => child.getComponent(HpDamage) ?? []);
		const isLarge = critical && isHeros && others.filter((other) => other.isLarge).length < MOST_LARGE;
		const taken = this.takenRoom(x);
		node.setPosition(x, y + GAP);
		this.content.addChild(node, ORDER + Number(critical) + Number(isLarge));
		number.delegate = HpMgr;
		number.setDamage(hp, critical, isLarge, taken, Math.max(0, 1 - others.length / CROWD));
	}

	/** What a number from `x` must not hide: fighters, bars, other numbers, and what lies around the fight. */
	private takenRoom(x: number): Box[] {
		const taken = frameOfFight();
		const hero = battlefield.current?.hero?.node;
		if (hero) taken.push(otherSide(hero.x + BREAST, x > hero.x + BREAST));
		// Bars count before they show: the next blow brings them.
		for (const child of this.content!.children) taken.push(child.getComponent(HpDamage)?.box ?? child);
		for (const fighter of battlefield.current?.ground.children ?? []) {
			const body = fighter.getChildByName("body");
			if (!body) continue;
			const { x, y, width, height } = body;
			taken.push({ x: fighter.x + x, y: fighter.y + y, width, height });
		}
		return taken;
	}

	/** The middle of a hit box's upper edge. */
	private topOf(target: Node): Vec2 {
		const point = toLocal(this.content!, toWorld(target, { x: 0, y: 0 }));
		point.y += target.height * (1 - target.anchorY);
		return point;
	}
}

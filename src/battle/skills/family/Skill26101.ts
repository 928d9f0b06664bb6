import { ENTITY_GROUP, Utils } from "../../../core";
import { component } from "../../../engine";
import { EntityRef, field, HurtView, type IEntity, showEffect } from "../../fighters";
import { battleSpeed } from "../../speed";
import { ISkill } from "../ISkill";
import { worldPlaceOf } from "../placement";
import { isReached } from "../time";

const CUTS = "lianqie";

/** A flurry of cuts around the hero. Whoever was there when it began feels them to the end, wherever he goes. */
@component("Skill26101")
export class Skill26101 extends ISkill {
	targets: readonly EntityRef[] = [];
	running = false;
	/** Real seconds since the last cut. */
	runnintTime = 0;
	intervalTime = 0;
	hurtCount = 0;
	/** What shows the cuts on an enemy, by the enemy's number; null until it is there. */
	readonly effects = new Map<number, HurtView | null>();

	private end: () => void = () => {};

	override fireEnable(): boolean {
		return this.enemiesNearby().length > 0;
	}

	override lateUpdate(dt: number): void {
		if (!this.running) return;
		this.runnintTime += dt;
		if (isReached(this.runnintTime, this.intervalTime)) {
			this.runnintTime -= this.intervalTime;
			this.hurtCount++;
			this.fireHurt();
		}
		this.showCuts(this.enemiesNearby());
		if (this.hurtCount <= this.skillCfg.tiggerCnt) return;
		this.running = false;
		this.end();
	}

	protected override onPlay(next: () => void): void {
		const { duration, tiggerCnt } = this.skillCfg;
		const enemies = this.enemiesNearby();
		this.targets = enemies.map((enemy) => new EntityRef(enemy));
		this.effects.clear();
		this.showCuts(enemies);
		this.intervalTime = duration / tiggerCnt / battleSpeed.factor;
		this.runnintTime = 0;
		this.hurtCount = 0;
		this.running = true;
		this.end = next;
	}

	protected override onClear(): void {
		this.effects.clear();
		this.running = false;
	}

	private enemiesNearby(): readonly IEntity[] {
		return field().getXRangTragets(this.getOwner().node, this.range, ENTITY_GROUP.Enemy);
	}

	private fireHurt(): void {
		const living = this.targets.map((target) => target.alive).filter((target) => target !== null);
		this.strike(living, { effect: "" });
		for (const { uid, hp } of living) if (hp === "0") this.fadeCuts(uid);
	}

	/** On everybody who shows none yet; a clip that ends makes room for the next. */
	private showCuts(enemies: readonly IEntity[]): void {
		for (const { uid, body, isBoss } of enemies) {
			if (this.effects.has(uid)) continue;
			this.effects.set(uid, null);
			const look = { angle: Utils.random(360), scale: isBoss ? 1 : 0.8, onEnd: () => this.effects.delete(uid) };
			void showEffect(CUTS, worldPlaceOf(body.node), look).then((effect) => {
				if (this.effects.has(uid)) this.effects.set(uid, effect?.getComponent(HurtView) ?? null);
			});
		}
	}

	/** Nobody who has fallen is cut for long. */
	private fadeCuts(uid: number): void {
		const view = this.effects.get(uid);
		if (!view) return;
		const stop = () => {
			if (this.effects.get(uid) === view) view.stop();
		};
		this.scheduleOnce(stop, view.getAnimationDuration(CUTS) / 3);
	}
}

import { type Amount, AssetPool, GAME_SKILL_PATH, NumberPlus, type PROP_TYPE, SKILL_FIRE_TYPE } from "../../../core";
import { Component, component, type Found } from "../../../engine";
import { SkillCfg, type SkillInfo } from "../../../tables";
import { field } from "../../fighters";
import { neighbours } from "../../neighbours";
import { battleSpeed } from "../../speed";
import { BUFF_EVENT } from "../buffs/Buff";
import type { BuffCtrl } from "../buffs/BuffCtrl";
import { ISkill } from "../ISkill";
import type { SkillEntry } from "../SkillCtrl";
import { raised, relicBoost, treasureBoost } from "./boosts";
import { SkillBulletProxy } from "./SkillBulletProxy";
import { SkillSummonProxy } from "./SkillSummonProxy";

const TICK = 0.1;

/** Carries a release out: by a script of the skill's own, as a blessing on the hero, with bullets, or by calling helpers. */
@component("SkillFire")
export class SkillFire extends Component {
	/** One for each skill that has been released; they keep their skill for good. */
	readonly bulletFireProxy = new Map<number, SkillBulletProxy>();
	readonly summonFireProxy = new Map<number, SkillSummonProxy>();
	/**
	 * Every scripted skill that was played since the field was last cleared. One that has ended stays: what it threw may
	 * still be in the air.
	 */
	readonly fireSkills = new Set<ISkill>();

	/** Keeps the blessings that skills bring. */
	buffs!: Found<BuffCtrl>;

	private _pause = false;

	override onEnable(): void {
		this.schedule(this.fixUpdate, TICK);
	}

	override onDisable(): void {
		this.unscheduleAll();
	}

	/** Answers whether the skill could go off. */
	fire(entry: SkillEntry): boolean {
		const row = SkillCfg.Instance.get(entry.id);
		switch (row?.bulletType) {
			case SKILL_FIRE_TYPE.Script:
				return this.fireScript(row, entry);
			case SKILL_FIRE_TYPE.Buff:
				this.fireBuff(row);
				return true;
			case SKILL_FIRE_TYPE.Bullet:
				this.fireBullets(row, entry);
				return true;
			case SKILL_FIRE_TYPE.Summon:
				this.fireSummon(row);
				return true;
			default:
				return true;
		}
	}

	clear(): void {
		for (const skill of this.fireSkills) {
			skill.clear();
			AssetPool.Instance.put(skill);
		}
		this.fireSkills.clear();
		for (const proxy of this.proxies()) proxy.stop();
	}

	pause(): void {
		this._pause = true;
	}

	resume(): void {
		this._pause = false;
	}

	private fixUpdate(elapsed: number): void {
		if (this._pause) return;
		for (const proxy of this.proxies()) proxy.fixUpdate(elapsed * battleSpeed.factor);
	}

	private proxies(): (SkillBulletProxy | SkillSummonProxy)[] {
		return [...this.bulletFireProxy.values(), ...this.summonFireProxy.values()];
	}

	private fireScript(row: SkillInfo, entry: SkillEntry): boolean {
		const node = AssetPool.Instance.createObject(`${GAME_SKILL_PATH}/${row.skilPrefab}`);
		const skill = node?.getComponent(ISkill);
		if (!node || !skill) return false;
		field().ground.addChild(node);
		skill.setDamage(raisedByRing(row.id));
		skill.init(row);
		if (!skill.fireEnable()) {
			AssetPool.Instance.put(node);
			return false;
		}
		this.fireSkills.add(skill);
		skill.play(() => AssetPool.Instance.put(node));
		const boost = relicBoost(row.id);
		if (boost) entry.cdTime = boost.cd ?? row.cd;
		return true;
	}

	private fireBuff({ id, baseProp, duration, skilPrefab = "" }: SkillInfo): void {
		const relic = neighbours.relics.getSkillEffect(id);
		relic?.use?.();
		const buff = this.buffs.addBuff(baseProp as PROP_TYPE, raisedByRing(id), duration, skilPrefab);
		if (relic) buff.once(BUFF_EVENT.Disable, () => relic.stop?.());
	}

	private fireBullets({ id, fireId, duration, tiggerCnt }: SkillInfo, entry: SkillEntry): void {
		const boost = relicBoost(id);
		entry.duration = boost?.duration ?? duration;
		this.proxyOf(this.bulletFireProxy, id, SkillBulletProxy).appendFire({
			bulletId: fireId,
			interval: duration / tiggerCnt,
			duration: entry.duration,
			damagePercent: raised(withRing(id), boost, treasureBoost(id)),
			repeatCount: boost?.repeatCount ?? 1,
		});
	}

	private fireSummon({ id, fireId, duration, tiggerCnt, bombSound }: SkillInfo): void {
		const drill = neighbours.treasures.applySkill(id);
		const value = drill && typeof drill !== "object" ? NumberPlus.add(withRing(id), drill) : withRing(id);
		this.proxyOf(this.summonFireProxy, id, SkillSummonProxy).appendFire({
			fireId,
			tiggerCnt,
			duration,
			value,
			bombSound,
		});
	}

	private proxyOf<T extends Component>(proxies: Map<number, T>, skillId: number, kind: new () => T): T {
		const proxy = proxies.get(skillId) ?? this.node.addComponent(kind);
		proxies.set(skillId, proxy);
		return proxy;
	}
}

/** The skill's strength with what the ring adds, in points. */
function withRing(skillId: number): Amount {
	return NumberPlus.add(neighbours.skills.getBattleValue(skillId), neighbours.rings.getSkillAddtion(skillId));
}

/** The skill's strength with what the ring adds, in percent of it. */
function raisedByRing(skillId: number): Amount {
	const value = neighbours.skills.getBattleValue(skillId);
	const percent = neighbours.rings.getSkillAddtion(skillId);
	return NumberPlus.add(value, NumberPlus.div(NumberPlus.mul(value, percent), 100));
}

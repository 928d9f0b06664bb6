import { BattleWorld, type SkillBoost } from "../battle";
import { MgrBase } from "../core";
import { componentClass } from "../engine";
import type { RelicData, TreasureData } from "../player";
import type { RelicCfg, TeasureCfg } from "../tables";

/** The component that carries out in battle what a relic or a treasure can do. */
export interface BattleEffect {
	isActive: boolean;
	/** Reads the figures anew, which grow with the level. */
	recalc?(): void;
	/** What it makes of the skill that asks. */
	use?(...details: unknown[]): SkillBoost | null | undefined;
	/** The blessing that began with `use` has ended. */
	stop?(): void;
}

/** What relics and treasures have in common: they are owned, raised, and worn one of each type, for an effect in battle. */
export abstract class MgrCollectibles extends MgrBase {
	/** By the ids of their items. Once made, an effect stays and is only switched on and off. */
	readonly effects = new Map<number, BattleEffect>();

	protected abstract readonly items: RelicData | TreasureData;
	protected abstract readonly rows: RelicCfg | TeasureCfg;
	/** The field by which an effect knows its item. */
	protected abstract readonly idField: "relicId" | "treasureId";

	override load(): void {
		this.items.load();
	}

	override initLoadData(): void {
		this.items.init();
		this.items.activeProps();
	}

	/** Whether any of this type is owned. */
	isUnlockType(type: number): boolean {
		return this.rows.getTypeIds(type)?.some((id) => this.items.getData(id)) ?? false;
	}

	/** Wears an owned one in place of the former one of its type. Answers whether that changes anything. */
	equip(id: number): boolean {
		const item = this.items.getData(id);
		if (!item) return false;
		const previous = this.items.getEquip(item.type);
		if (previous === id) return false;
		this.items.equip(id);
		this.activeEffect(previous, id);
		return true;
	}

	// Effects in battle

	/** The effect of an item, made at its first use. It may be anybody's: switched off, it changes nothing. */
	getEffectObj(id: number): BattleEffect | null {
		const known = this.effects.get(id);
		if (known) return known;
		const kind = componentClass(this.rows.get(id)!.effect);
		if (!kind) return null;
		const made = Object.assign(BattleWorld.Instance.node.addComponent(kind), { [this.idField]: id });
		const effect = made as unknown as BattleEffect;
		this.effects.set(id, effect);
		return effect;
	}

	recalcEffect(id: number): void {
		this.getEffectObj(id)?.recalc?.();
	}

	activeEffect(previous: number, id: number): void {
		this.unactiveEffect(previous);
		const effect = this.getEffectObj(id);
		if (effect) effect.isActive = true;
	}

	unactiveEffect(id: number): void {
		const effect = this.effects.get(id);
		if (effect) effect.isActive = false;
	}

	/** What the item that is linked to a skill makes of it; null when there is none. */
	applySkill(skillId: number, ...details: unknown[]): SkillBoost | null | undefined {
		const effect = this.getSkillEffect(skillId);
		return effect ? effect.use?.(...details) : null;
	}

	getSkillEffect(skillId: number): BattleEffect | null {
		const id = this.rows.getSkillEffectId(skillId);
		return id ? this.getEffectObj(id) : null;
	}

	/** Switches on what these do. */
	protected activate(ids: readonly number[]): void {
		for (const id of ids) {
			const effect = this.getEffectObj(id);
			if (!effect) continue;
			effect.recalc?.();
			effect.isActive = true;
		}
	}
}

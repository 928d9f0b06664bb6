import { BattleWorld } from "../../battle";
import { MgrPartner } from "../../cards";
import { type Amount, NumberPlus, type PROP_TYPE } from "../../core";
import { Component, globalEvents } from "../../engine";
import { PropAddation } from "../../player";
import type { RelicRow, TreasureRow } from "../../tables";
import type { BattleEffect } from "../MgrCollectibles";

/**
 * What a relic or a treasure does in battle. It is switched on while its item is worn. Effects say in `work` what they are
 * for; what they have given by that is taken back by itself when they are switched off.
 */
export abstract class ItemEffect extends Component implements BattleEffect {
	private worn = false;
	private readonly bonus = new PropAddation();
	/** The place of its own skill among those of the fight; it keeps it. */
	private skillIdx = -1;

	protected abstract get row(): RelicRow | TreasureRow;
	/** Its own figure, which grows with the level. */
	protected abstract get value(): string;

	get isActive(): boolean {
		return this.worn;
	}

	/** A new fight switches on what was on before: it has to begin anew. */
	set isActive(isActive: boolean) {
		this.worn = isActive;
		if (isActive) this.listen();
		else globalEvents.targetOff(this);
		this.onActive();
	}

	onActive(): void {
		if (this.worn) this.work();
		else this.rest();
	}

	/** Its level has risen, or something that it depends on has changed. */
	recalc(): void {
		if (this.worn) this.work();
	}

	/** Subscribes to what it wants to hear on the global bus while it is on. */
	protected listen(): void {}

	/** Does what it is for, or does it anew. */
	protected work(): void {}

	protected rest(): void {
		this.takeBack();
		this.uncast();
	}

	// What effects are made of

	protected param(index: number): number {
		return this.row.effectParams[index] ?? 0;
	}

	/** How many partners of a kind are along. */
	protected companyOf(tag: number): number {
		return MgrPartner.Instance.getEquipTagCnt(tag);
	}

	/** Whether as many partners are along as its first two figures ask for. */
	protected get hasCompany(): boolean {
		return this.companyOf(this.param(0)) >= this.param(1);
	}

	/** Raises an attribute, instead of what it has given before. */
	protected give(prop: PROP_TYPE, value: Amount): void {
		if (this.bonus.prop !== prop) this.bonus.setProp(prop);
		this.bonus.value = value;
		if (!this.bonus.isActive) this.bonus.active();
	}

	protected takeBack(): void {
		if (this.bonus.isActive) this.bonus.disable();
	}

	/** Has a skill go off by itself every so many seconds. A new one is ready at once, one that is there keeps its cycle. */
	protected cast(skillId: number, seconds: number): void {
		const { skillCtrl } = BattleWorld.Instance;
		if (skillCtrl.getSkillData(this.skillIdx)?.id === skillId) {
			skillCtrl.updateCustomSkill(skillId, seconds, this.skillIdx);
		} else {
			this.skillIdx = skillCtrl.addCustomSkill(skillId, seconds, this.skillIdx);
		}
	}

	protected uncast(): void {
		BattleWorld.Instance.skillCtrl.removeCustomSkill(this.skillIdx);
	}

	/** Damage, and `value` percent more. */
	protected strengthened(damage: Amount): Amount {
		return NumberPlus.add(damage, NumberPlus.div(NumberPlus.mul(damage, this.value), 100));
	}
}

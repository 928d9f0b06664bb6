import { type Amount, GlobalEvent, NumberPlus } from "../../../core";
import { component, globalEvents } from "../../../engine";
import { HpMgr } from "../hp/HpMgr";
import { IEntity } from "./IEntity";
import { EntityEvent } from "./life";

/** Who leads. When he falls, the fight is lost, and he rises again for the next. */
@component("Hero")
export class Hero extends IEntity {
	/** HP that come back each second. */
	hpRecovery: Amount = "0";
	/** The same in percent of all HP. */
	hpRecoveryRage: Amount = "0";

	reborn(): void {
		this.hp = this.maxHp;
		this.run();
		this.ai.target = null;
		this.ai.startup();
		this.emitEntityEvent(EntityEvent.Reborn);
		void HpMgr.addHpBar(this);
	}

	recover(): void {
		const share = NumberPlus.div(NumberPlus.mul(this.maxHp, this.hpRecoveryRage), 100);
		this.hp = NumberPlus.add(NumberPlus.add(this.hp, this.hpRecovery), share);
	}

	protected override onHpChanged(hp: string, old: string): void {
		globalEvents.emit(GlobalEvent.HeroHpChange, hp, this.maxHp, old);
	}
}

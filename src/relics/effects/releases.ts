import { BattleWorld, battleSpeed } from "../../battle";
import { GlobalEvent, type PROP_TYPE } from "../../core";
import { component, globalEvents } from "../../engine";
import { IRelic } from "./IRelic";

/*
 * What happens whenever any skill goes off.
 */

/** An attribute is higher by `value` for so many seconds. Another skill begins them anew. */
@component("Relic0014")
export class Relic0014 extends IRelic {
	private isRoused = false;

	protected override listen(): void {
		globalEvents.on(GlobalEvent.ReleaseSkill, this.rouse, this);
	}

	protected override work(): void {
		if (this.isRoused) this.give(this.param(0) as PROP_TYPE, this.value);
		else this.takeBack();
	}

	protected override rest(): void {
		this.isRoused = false;
		super.rest();
	}

	private rouse(): void {
		this.isRoused = true;
		this.work();
		this.unschedule(this.calm);
		this.scheduleOnce(this.calm, this.param(1) / battleSpeed.factor);
	}

	private calm(): void {
		this.isRoused = false;
		this.takeBack();
	}
}

/** So many of the cards that wait are ready `value` seconds sooner. */
@component("Relic0026")
export class Relic0026 extends IRelic {
	protected override listen(): void {
		globalEvents.on(GlobalEvent.ReleaseSkill, this.handOn, this);
	}

	private handOn(): void {
		BattleWorld.Instance.skillCtrl.subSkillCdWithCount(this.param(0), Number(this.value));
	}
}

import { GlobalEvent } from "../../core";
import { component, globalEvents } from "../../engine";
import { IRelic } from "./IRelic";
import { ITreasure } from "./ITreasure";

/*
 * Skills that relics and treasures bring along. `value` is the wait between two releases.
 */

/** A skill, while so many partners of a kind are along. */
@component("Relic0002")
export class Relic0002 extends IRelic {
	protected override listen(): void {
		globalEvents.on(GlobalEvent.PartnerEquipedChange, this.recalc, this);
	}

	protected override work(): void {
		if (this.hasCompany) this.cast(this.row.skillId, Number(this.value));
		else this.uncast();
	}
}

/** A skill, whoever is along. */
@component("Relic0004")
export class Relic0004 extends IRelic {
	protected override work(): void {
		this.cast(this.row.skillId, Number(this.value));
	}
}

/** As the relic with company; its third figure names the skill. */
@component("Treasure0005")
export class Treasure0005 extends ITreasure {
	protected override listen(): void {
		globalEvents.on(GlobalEvent.PartnerEquipedChange, this.recalc, this);
	}

	protected override work(): void {
		if (this.hasCompany) this.cast(this.param(2), Number(this.value));
		else this.uncast();
	}
}

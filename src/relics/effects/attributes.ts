import { BattleWorld } from "../../battle";
import { MgrPartner } from "../../cards";
import { GlobalEvent, NumberPlus, PROP_TYPE, QUEST_ACTIVE_ID } from "../../core";
import { component, globalEvents } from "../../engine";
import { MgrUser, RelicData } from "../../player";
import { IRelic } from "./IRelic";
import { ITreasure } from "./ITreasure";

/*
 * Attributes that are higher while an item is worn.
 */

/** By `value`. */
@component("Relic0009")
export class Relic0009 extends IRelic {
	protected override work(): void {
		this.give(this.param(0) as PROP_TYPE, this.value);
	}
}

/** The time for a boss, by `value` seconds. */
@component("Relic0007")
export class Relic0007 extends IRelic {
	protected override work(): void {
		this.give(PROP_TYPE.BossBattleTime, this.value);
	}
}

/** By `value` for every partner of a kind. */
@component("Relic0022")
export class Relic0022 extends IRelic {
	protected override listen(): void {
		globalEvents.on(GlobalEvent.PartnerEquipedChange, this.recalc, this);
	}

	protected override work(): void {
		this.give(this.param(1) as PROP_TYPE, NumberPlus.mul(this.companyOf(this.param(0)), this.value));
	}
}

/** By `value` for every relic found. */
@component("Relic0024")
export class Relic0024 extends IRelic {
	protected override listen(): void {
		globalEvents.on(GlobalEvent.QuestCommit, this.onDeed, this);
	}

	protected override work(): void {
		this.give(this.param(0) as PROP_TYPE, NumberPlus.mul(RelicData.Instance.getRelicCount(), this.value));
	}

	private onDeed(deed: QUEST_ACTIVE_ID): void {
		if (deed === QUEST_ACTIVE_ID.GetRelic) this.work();
	}
}

/** By `value` percent of another attribute. */
@component("Relic0025")
export class Relic0025 extends IRelic {
	protected override listen(): void {
		globalEvents.on(GlobalEvent.PropValueChange, this.onChange, this);
	}

	protected override work(): void {
		this.give(this.param(1) as PROP_TYPE, shareOf(this.param(0) as PROP_TYPE, this.value));
	}

	private onChange(prop: PROP_TYPE): void {
		if (prop === this.param(0)) this.work();
	}
}

/** The attack, by `value` percent of the health. */
@component("Relic0027")
export class Relic0027 extends IRelic {
	protected override listen(): void {
		globalEvents.on(GlobalEvent.HeroMaxHpChange, this.recalc, this);
	}

	protected override work(): void {
		this.give(PROP_TYPE.AddAtk, shareOf(PROP_TYPE.HP, this.value));
	}
}

/** Strong partners grow to a size, and their attack by `value` percent. */
@component("Relic0013")
export class Relic0013 extends IRelic {
	protected override work(): void {
		this.give(PROP_TYPE.PartnerAtkRelic3, this.value);
		this.resize(this.param(1));
	}

	protected override rest(): void {
		super.rest();
		this.resize(1);
	}

	private resize(size: number): void {
		const tag = this.param(0);
		const partners = MgrPartner.Instance;
		partners.setPartnerViewScale(tag, size);
		for (const partner of BattleWorld.Instance.getEquipTagPartners(tag)) {
			partner.setViewScale(partners.getPartnerViewScale(partner.cfgId));
		}
	}
}

/** By `value`. */
@component("Treasure0003")
export class Treasure0003 extends ITreasure {
	protected override work(): void {
		this.give(this.param(0) as PROP_TYPE, this.value);
	}
}

/** By `value` for every partner of a kind. */
@component("Treasure0002")
export class Treasure0002 extends ITreasure {
	protected override listen(): void {
		globalEvents.on(GlobalEvent.PartnerEquipedChange, this.recalc, this);
	}

	protected override work(): void {
		this.give(this.param(1) as PROP_TYPE, NumberPlus.mul(this.companyOf(this.param(0)), this.value));
	}
}

/** By `value` while so many partners of a kind are along. */
@component("Treasure0004")
export class Treasure0004 extends ITreasure {
	protected override listen(): void {
		globalEvents.on(GlobalEvent.PartnerEquipedChange, this.recalc, this);
	}

	protected override work(): void {
		if (this.hasCompany) this.give(this.param(2) as PROP_TYPE, this.value);
		else this.takeBack();
	}
}

function shareOf(prop: PROP_TYPE, percent: string): string {
	return NumberPlus.div(NumberPlus.mul(MgrUser.Instance.calcProp(prop), percent), 100);
}

import type { SkillBoost } from "../../battle";
import { type Amount, NumberPlus, type PROP_TYPE, Utils } from "../../core";
import { component } from "../../engine";
import { SkillCfg } from "../../tables";
import { IRelic } from "./IRelic";
import { ITreasure } from "./ITreasure";

/*
 * Cards that play better. The skill asks at each release and at each strike; an item that isn't worn changes nothing.
 */

/** The card is ready again `value` percent sooner. */
@component("Relic0001")
export class Relic0001 extends IRelic {
	use(): SkillBoost {
		if (!this.isActive) return {};
		return { cd: SkillCfg.Instance.get(this.row.skillId)!.cd * (1 - Number(this.value) / 100) };
	}
}

/** The card strikes more often. */
@component("Relic0005")
export class Relic0005 extends IRelic {
	use(): SkillBoost {
		return this.isActive ? timesOf(this.value) : 0;
	}
}

/** The card keeps shooting `value` percent longer. */
@component("Relic0008")
export class Relic0008 extends IRelic {
	use(): SkillBoost {
		if (!this.isActive) return {};
		return { duration: SkillCfg.Instance.get(this.row.skillId)!.duration * (1 + Number(this.value) / 100) };
	}
}

/** The card hits `value` percent harder. */
@component("Relic0015")
export class Relic0015 extends IRelic {
	use(): SkillBoost {
		return this.isActive ? { calcHurt: (damage) => this.strengthened(damage) } : {};
	}
}

/** While the card's blessing lasts, an attribute is higher by `value`. */
@component("Relic0017")
export class Relic0017 extends IRelic {
	/** Blessings that run now. */
	private running = 0;

	use(): undefined {
		this.running++;
		this.recalc();
	}

	stop(): void {
		this.running--;
		this.recalc();
	}

	protected override work(): void {
		if (this.running > 0) this.give(this.param(0) as PROP_TYPE, this.value);
		else this.takeBack();
	}
}

/** The card shoots several times at once. */
@component("Relic0019")
export class Relic0019 extends IRelic {
	use(): SkillBoost {
		return this.isActive ? { repeatCount: 1 + timesOf(this.value) } : {};
	}
}

/** Every so many strikes of the card, one is `value` percent harder. */
@component("Relic0020")
export class Relic0020 extends IRelic {
	private readonly nth = new Nth();

	use(): SkillBoost {
		if (!this.isActive) return {};
		return { calcHurt: (damage) => (this.nth.isReached(this.param(0)) ? this.strengthened(damage) : damage) };
	}
}

/** The card hits `value` percent harder. */
@component("Treasure0001")
export class Treasure0001 extends ITreasure {
	use(): SkillBoost {
		return this.isActive ? { calcHurt: (damage) => this.strengthened(damage) } : {};
	}
}

/** The same, while so many partners of a kind are along. */
@component("Treasure0006")
export class Treasure0006 extends ITreasure {
	use(): SkillBoost {
		const isWorking = this.isActive && this.hasCompany;
		return { calcHurt: (damage) => (isWorking ? this.strengthened(damage) : damage) };
	}
}

/** Every so many strikes of the card, one is `value` percent harder. */
@component("Treasure0007")
export class Treasure0007 extends ITreasure {
	private readonly nth = new Nth();

	use(): SkillBoost {
		if (!this.isActive) return {};
		return { calcHurt: (damage) => (this.nth.isReached(this.param(0)) ? this.strengthened(damage) : damage) };
	}
}

/** Every partner of a kind adds `value` to the strength of those whom the card calls. */
@component("Treasure0008")
export class Treasure0008 extends ITreasure {
	use(): Amount {
		return this.isActive ? NumberPlus.mul(this.companyOf(this.param(0)), this.value) : "0";
	}
}

/** Each full hundred percent is once for certain, the rest is the chance of one more. */
function timesOf(percent: string): number {
	const value = Number(percent);
	return Math.floor(value / 100) + (Utils.random(100) < value % 100 ? 1 : 0);
}

/** Counts, and tells each time that it comes to a number. */
class Nth {
	private count = 0;

	isReached(every: number): boolean {
		this.count = (this.count + 1) % every;
		return this.count === 0;
	}
}

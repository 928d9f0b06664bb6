/*
 * Holds one bonus on a player attribute, stored as text and read back as a number, and lets the
 * same object be set, switched on and ended repeatedly.
 */
import type { PROP_TYPE } from "../../../core";
import { PropAddation } from "../../../player";

/** The bonus of one blessing. */
export class Bless {
	private readonly addation = new PropAddation();

	initialize(prop: PROP_TYPE, value: number): void {
		this.addation.setProp(prop).value = String(value);
		this.addation.active();
	}

	get(): PropAddation {
		return this.addation;
	}

	getProp(): PROP_TYPE {
		return this.addation.prop;
	}

	getAddtion(): number {
		return Number(this.addation.value);
	}

	setDisable(): void {
		this.addation.disable();
	}
}

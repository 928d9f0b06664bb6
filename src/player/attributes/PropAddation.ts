import { type Amount, PROP_TYPE } from "../../core";
import { services } from "../../engine";
import { modifiers } from "./modifiers";

/** Names that were promised for single bonuses. What changes is told as "prop-change", with the attribute. */
export const PROP_EVENT = { Change: "prop_value_change", Remove: "prop_remove", Add: "prop_add" } as const;

/**
 * A bonus to one attribute. Features own their bonuses, set the value as levels change, and switch them on and off:
 *
 *     const bonus = new PropAddation().setProp(PROP_TYPE.ATK).active();
 *     bonus.value = 25;
 */
export class PropAddation {
	private _prop = PROP_TYPE.NONE;
	private _value: Amount = "0";
	private _isActive = false;

	get prop(): PROP_TYPE {
		return this._prop;
	}

	/** Percent or a plain amount: the attribute decides. */
	get value(): Amount {
		return this._value;
	}

	set value(value: Amount) {
		if (String(value) === String(this._value)) return;
		this._value = value;
		if (this._isActive) modifiers.changed(this._prop);
	}

	get isActive(): boolean {
		return this._isActive;
	}

	/** Counts with another value until the answer is called. Nobody hears of it. */
	tryOut(value: Amount): () => void {
		const before = this._value;
		this._value = value;
		const takeBack = modifiers.lend(this);
		return () => {
			this._value = before;
			takeBack();
		};
	}

	setProp(prop: PROP_TYPE): this {
		this._prop = prop;
		return this;
	}

	active(): this {
		if (!this._prop) {
			services.log.error("未设置属性");
		} else if (!this._isActive) {
			this._isActive = true;
			modifiers.add(this);
		}
		return this;
	}

	disable(): this {
		this._isActive = false;
		modifiers.remove(this);
		return this;
	}
}

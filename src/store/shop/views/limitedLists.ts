/*
 * Adds a countdown to the lists of the day and the week. Enabling shows it at once and then each
 * second; disabling stops it.
 */
import { endOfDay, endOfWeek, roughCountdown, Tools } from "../../../core";
import { component, type Label } from "../../../engine";
import { MgrShop } from "../MgrShop";
import { IUIShopListView } from "./IUIShopListView";

/** A list that is renewed, with the time until then. */
abstract class RenewedList extends IUIShopListView {
	cdLabel!: Label;

	override onEnable(): void {
		super.onEnable();
		this.showTimeLeft();
		this.schedule(this.showTimeLeft, 1);
	}

	override onDisable(): void {
		this.unschedule(this.showTimeLeft);
	}

	/** When the list will be renewed. */
	protected abstract get end(): number;

	/**
	 * An arrow function in a field keeps its this, and gives schedule and unschedule the same
	 * function to match. It reads the end anew each time, so a renewed list counts towards its
	 * next end.
	 */
	private readonly showTimeLeft = (): void => {
		this.cdLabel.string = roughCountdown(this.end - Tools.GetNowTime());
	};
}

@component("UIShopLimitDaily")
export class UIShopLimitDaily extends RenewedList {
	protected override get end(): number {
		return endOfDay(MgrShop.Instance.dailyOpenMoment);
	}
}

@component("UIShopLimitWeek")
export class UIShopLimitWeek extends RenewedList {
	protected override get end(): number {
		return endOfWeek(MgrShop.Instance.weekOpenMoment);
	}
}

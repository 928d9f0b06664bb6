/*
 * Fills one label with an explanation and the time that is left, and rewrites it every second
 * while enabled.
 */
import { endOfDay, TimeUtil, Tools, textOf } from "../../../core";
import { Component, component, type Label } from "../../../engine";
import { MgrLevel } from "../../levels/MgrLevel";

/** Explains the keys, and counts down to the next ones. */
@component("UIBossKeyHelper")
export class UIBossKeyHelper extends Component {
	descLabel!: Label;

	override onEnable(): void {
		// Otherwise the label would keep its old text until the timer first fires.
		this.refresh();
		this.schedule(this.refresh, 1);
	}

	override onDisable(): void {
		this.unschedule(this.refresh);
	}

	private refresh(): void {
		// Counts to the end of the day of the last replenishment, not of the current day.
		const left = endOfDay(MgrLevel.Instance.lastAutoReplenished) - Tools.GetNowTime();
		const time = `${textOf("Time Remaining")}:${TimeUtil.msToHMS(left)}`;
		this.descLabel.string = `${textOf("boss_level_tooltip_desc")}\n(${time})`;
	}
}

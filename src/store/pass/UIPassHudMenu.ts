/*
 * Counts the season's remaining time down on a label, at once when enabled and then every second.
 */
import { HOUR, TimeUtil, Tools } from "../../core";
import { Component, component, type Label } from "../../engine";
import { MgrPass } from "./MgrPass";

/** The time left of the season, beside the battle: "719:59:59". */
@component("UIPassHudMenu")
export class UIPassHudMenu extends Component {
	cdLabel!: Label;

	override onEnable(): void {
		this.showTimeLeft();
		this.schedule(this.showTimeLeft, 1);
	}

	override onDisable(): void {
		this.unschedule(this.showTimeLeft);
	}

	/**
	 * An arrow field, so schedule and unschedule get the same bound function.
	 */
	private readonly showTimeLeft = (): void => {
		const left = Math.max(0, MgrPass.Instance.resetPassTime - Tools.GetNowTime());
		// Hours run past 24: two days read 48:00:00.
		this.cdLabel.string = `${Math.floor(left / HOUR)}:${TimeUtil.msToHMS(left % HOUR, ":", false)}`;
	};
}

import { roughCountdown, Tools } from "../../core";
import { Component, component, type Label } from "../../engine";
import { MgrPass } from "./MgrPass";

/** The time left of the season, beside the battle. */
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

	private readonly showTimeLeft = (): void => {
		this.cdLabel.string = roughCountdown(MgrPass.Instance.resetPassTime - Tools.GetNowTime());
	};
}

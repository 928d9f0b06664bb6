import { Component, component } from "../../engine";
import { AnalyticsManager, SdkBridge, type ShareOption } from "../../platform";

/** Lets the player tell friends about the game, where the channel has a way to do that. */
@component("BtnShare")
export class BtnShare extends Component {
	private option: ShareOption = {};

	override onLoad(): void {
		this.node.on("click", this.share, this);
	}

	/** Names the place for the reports, and what follows on a share. */
	showShare(option: ShareOption): void {
		this.option = option;
	}

	private share(): void {
		SdkBridge.share(this.option);
		AnalyticsManager.getInstance().reportShare({ Share_Type: this.option.palceName });
	}
}

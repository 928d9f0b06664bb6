import { MgrUi, UIPrefabs, upToDate } from "../../core";
import { component } from "../../engine";
import { ILetter } from "./ILetter";
import { UIMailInfoView } from "./UIMailInfoView";

/** A letter in the list. A tap unfolds it. */
@component("MailItem")
export class MailItem extends ILetter {
	override onLoad(): void {
		super.onLoad();
		this.node.on("click", () => void this.unfold(), this);
	}

	/** The letter box keeps its letters while it is closed. */
	override onEnable(): void {
		if (this.mail) upToDate(this, this.refresh);
	}

	private async unfold(): Promise<void> {
		const view = await MgrUi.Instance.openViewAsync(UIPrefabs.MailInfoView);
		view?.getComponent(UIMailInfoView)?.Init(this.mail!);
	}
}

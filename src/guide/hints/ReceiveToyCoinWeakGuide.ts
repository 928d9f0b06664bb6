import { Language } from "../../core";
import { component } from "../../engine";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

/** Says below a present of toy chips what they are for. */
@component("ReceiveToyCoinWeakGuide")
export class ReceiveToyCoinWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.ReceiveToyCoin;

	override onDisable(): void {
		this.hide();
	}

	async refresh(): Promise<void> {
		await this.show();
		this.showTxt3(Language.Instance.getLangByID("guide_toy12"), { x: 0, y: -200 });
		this.hideFinger();
	}
}

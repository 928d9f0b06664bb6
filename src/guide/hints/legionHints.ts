import { form, Kept, Language } from "../../core";
import { component } from "../../engine";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

/** A hint that shows when its node is first seen, and never again. */
abstract class FirstTimeWeakGuide extends WeakGuide {
	protected abstract readonly isSeen: Kept<number>;

	override onEnable(): void {
		this.node.on("click", this.hide, this);
		if (this.isSeen.value) {
			this.hide();
			return;
		}
		this.isSeen.value = 1;
		void this.show().then(() => this.arrange());
	}

	/** Puts the hint where it belongs. */
	protected abstract arrange(): void;

	protected override doAction(): void {
		this.setFinger({ x: 40, y: -40 }, 0);
		this.pulse();
	}
}

/** Points at the way into the long parade. */
@component("LegionEnterWeakGuide")
export class LegionEnterWeakGuide extends FirstTimeWeakGuide {
	override readonly weakGuideType = WeakGuideType.LegionEnter;
	protected override readonly isSeen = new Kept("LegionEnterWeakGuide", form.number());

	protected override arrange(): void {
		this.setFinger({ x: 150, y: 0 }, 90);
	}
}

/** Explains the ring that a parade makes. */
@component("LogionRewardWeakGuide")
export class LogionRewardWeakGuide extends FirstTimeWeakGuide {
	override readonly weakGuideType = WeakGuideType.LegionReward;
	protected override readonly isSeen = new Kept("LegionRewardWeakGuide", form.number());

	/** Beside the ring's quality, and above the popup, where nothing is to be read. */
	protected override arrange(): void {
		this.setFinger({ x: 52, y: 52 }, 90);
		this.showTxt2(Language.Instance.getLangByID("guide_legionRush4"), { x: 0, y: 324 });
	}
}

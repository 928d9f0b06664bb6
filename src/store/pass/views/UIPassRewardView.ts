import { component, tween } from "../../../engine";
import { MgrAds } from "../../../platform";
import { ISummonResultView, type SummonResult } from "../../../ui";

const GRAND = 4;

/** Reveals the cards of a box that the pass has given. */
@component("UIPassRewardView")
export class UIPassRewardView extends ISummonResultView {
	override reuse(results: readonly SummonResult[]): void {
		this.results = [...results];
	}

	override onEnable(): void {
		super.onEnable();
		MgrAds.Instance.hideBanner();
	}

	protected override playResults(): void {
		this.revealAll((item, { isNew }) => {
			const { node } = item;
			item.playGlow(item.quality);
			if (isNew && item.quality >= GRAND) {
				node.scale = 1.8;
				void tween(node).wait(0.1).to(0.16, { scale: 1 }, { easing: "sineIn" }).start();
				return 0.618;
			}
			node.scale = 1.2;
			void tween(node).to(0.1, { scale: 1 }).start();
			return 0.018;
		});
	}
}

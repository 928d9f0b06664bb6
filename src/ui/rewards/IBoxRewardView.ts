import { tween } from "../../engine";
import { GRAND, GRAND_PAUSE, ISummonResultView, type SummonResult } from "./ISummonResultView";
import type { UISummonResultItem } from "./UISummonResultItem";

/** The base of views that reveal what was in a box. */
export abstract class IBoxRewardView extends ISummonResultView {
	/** Seconds from one card to the next. */
	protected abstract readonly pace: number;

	override reuse(results: readonly SummonResult[]): void {
		this.results = [...results];
	}

	protected override playResults(): void {
		this.revealAll((item, result) => this.pace + enter(item, Boolean(result.isNew)));
	}
}

/** Lets a card come in. Answers how much longer than usual the next one waits. */
function enter(item: UISummonResultItem, isNew: boolean): number {
	const { node, quality } = item;
	item.playGlow(quality);
	if (isNew && quality >= GRAND) {
		node.scale = 1.8;
		void tween(node).wait(0.1).to(0.16, { scale: 1 }, { easing: "sineIn" }).start();
		return GRAND_PAUSE;
	}
	node.scale = 1.2;
	void tween(node).to(0.1, { scale: 1 }).start();
	return 0;
}

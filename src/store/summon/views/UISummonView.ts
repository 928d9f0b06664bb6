import { badgeCount, GlobalEvent } from "../../../core";
import { Component, component, globalEvents, type ScrollView } from "../../../engine";
import { neighbours } from "../../../player";
import { scrollToMiddle } from "../../../ui";
import { MgrSummon } from "../MgrSummon";
import { UISummonItem } from "./UISummonItem";

/** Seconds after which the panels have found their places. */
const SETTLED = 0.1;

/** The page of the shop with everything that can be drawn. */
@component("UISummonView")
export class UISummonView extends Component {
	scrollView!: ScrollView;

	override onEnable(): void {
		this.scheduleOnce(() => {
			globalEvents.on(GlobalEvent.GuideScrollToSummonLast, this.scrollToLast, this);
			if (MgrSummon.Instance.areToysAwaited) this.scrollToLast();
			else if (!neighbours.guide.isInGuide()) this.scrollToReady();
		}, SETTLED);
	}

	override onDisable(): void {
		this.unscheduleAll();
		globalEvents.targetOff(this);
	}

	/** Brings the first video that waits into view: a badge may have called to it. */
	private scrollToReady(): void {
		const pools = this.getComponentsInChildren(UISummonItem);
		const ready = pools.find((pool) => badgeCount("calcSummonItemCount", pool.getRedDotParam()) > 0);
		if (ready) scrollToMiddle(this.scrollView, ready.node);
	}

	/** Brings the toys into view. */
	scrollToLast(): void {
		MgrSummon.Instance.areToysAwaited = false;
		this.scrollView.scrollToBottom(0.2);
	}
}

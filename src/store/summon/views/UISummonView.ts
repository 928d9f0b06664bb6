import { GlobalEvent } from "../../../core";
import { Component, component, globalEvents, type ScrollView } from "../../../engine";

import { MgrSummon } from "../MgrSummon";

/** The page of the shop with everything that can be drawn. */
@component("UISummonView")
export class UISummonView extends Component {
	scrollView!: ScrollView;

	override onEnable(): void {
		globalEvents.on(GlobalEvent.GuideScrollToSummonLast, this.scrollToLast, this);
		if (MgrSummon.Instance.areToysAwaited) this.scheduleOnce(() => this.scrollToLast(), 0.1);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	/** Brings the toys into view. */
	scrollToLast(): void {
		MgrSummon.Instance.areToysAwaited = false;
		this.scrollView.scrollToBottom(0.2);
	}
}

/*
 * Shows the tab of a day as open or locked, with or without a red dot, by asking MgrSevenChallenge
 * which day it is. refreshUi sets the look, and a touch listener beside the Toggle answers taps on
 * a locked tab.
 */
import { Language, playRedDot, upToDate } from "../../../core";
import { Component, component, type Node, Toggle } from "../../../engine";
import { Toast } from "../../../ui";
import { MgrSevenChallenge } from "../MgrSevenChallenge";

/** The tab of one day. Days to come are locked. */
@component("UISevenChallengeToggle")
export class UISevenChallengeToggle extends Component {
	/** From 1. */
	day = 1;
	redDot!: Node;
	lock!: Node;

	override onLoad(): void {
		// Listens on the node itself, because the Toggle is disabled on a locked day and the tip
		// must still come.
		this.node.on("touch-end", this.onTouched, this);
	}

	override onEnable(): void {
		upToDate(this, this.refreshUi);
		playRedDot(this.redDot);
	}

	refreshUi(): void {
		this.getComponent(Toggle)!.enabled = this.hasCome;
		this.lock.active = !this.hasCome;
		this.redDot.active = MgrSevenChallenge.Instance.isShowDayRedDot(this.day);
	}

	/**
	 * On day 2, tabs 1 and 2 have come and tab 3 is still locked.
	 */
	private get hasCome(): boolean {
		return this.day <= MgrSevenChallenge.Instance.getSevenChallengeDay();
	}

	private onTouched(): void {
		if (!this.hasCome) Toast.tip(Language.Instance.getLangByID("NewTaskEveryDay"));
	}
}

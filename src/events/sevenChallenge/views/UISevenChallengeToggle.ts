import { GlobalEvent, Language, playRedDot } from "../../../core";
import { Component, component, globalEvents, type Node, Toggle } from "../../../engine";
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
		this.node.on("touch-end", this.onTouched, this);
	}

	override onEnable(): void {
		this.getComponent(Toggle)!.enabled = this.hasCome;
		this.lock.active = !this.hasCome;
		this.refreshUi();
		playRedDot(this.redDot);
		globalEvents.on(GlobalEvent.SevenChallengeQuestStatusChange, this.refreshUi, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	refreshUi(): void {
		this.redDot.active = MgrSevenChallenge.Instance.isShowDayRedDot(this.day);
	}

	private get hasCome(): boolean {
		return this.day <= MgrSevenChallenge.Instance.getSevenChallengeDay();
	}

	private onTouched(): void {
		if (!this.hasCome) Toast.tip(Language.Instance.getLangByID("NewTaskEveryDay"));
	}
}

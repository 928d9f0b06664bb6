import { BattleWorld } from "../../battle";
import { GAME_LEVEL_TYPE, GlobalEvent, MgrUi, NumberPlus, UIPrefabs } from "../../core";
import { Component, component, globalEvents, type Label, type Node } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { MgrUser } from "../../player";
import { ToastAtkView } from "../../ui";

/** Changes that follow one another within this many seconds are told together. */
const BURST = 0.2;

/** Shows the battle value, and tells in passing what has changed it and by how much. */
@component("UserBattleValue")
export class UserBattleValue extends Component {
	valueLabel!: Label;
	/** Where a change is told: over the value. Pages leave this corner free. */
	toastPlace!: Node;

	private value: string | null = null;
	/** The value before the changes that are not told yet. */
	private valueBefore: string | null = null;
	private sinceChange = 0;

	override onLoad(): void {
		globalEvents.on(GlobalEvent.PropChange, this.onPropChange, this);
		globalEvents.on(GlobalEvent.WorldInitComplete, this.startAnew, this);
	}

	override onEnable(): void {
		this.showValue();
	}

	override onDestroy(): void {
		globalEvents.targetOff(this);
	}

	override lateUpdate(dt: number): void {
		if (this.valueBefore === null) return;
		this.sinceChange += dt;
		if (this.sinceChange > BURST) void this.tellChange();
	}

	/** What worn relics do begins with the first fight: the player had it before. */
	private startAnew(): void {
		this.valueBefore = null;
	}

	/** In the parade the squad's attributes change all the time. */
	private onPropChange(): void {
		if (BattleWorld.Instance?.currGameModeType !== GAME_LEVEL_TYPE.LegionRush) this.showValue();
	}

	private showValue(): void {
		const value = MgrUser.Instance.calcTotalAtk();
		this.valueLabel.string = NumberPlus.format(value);
		if (this.value !== null) {
			this.valueBefore ??= this.value;
			this.sinceChange = 0;
		}
		this.value = value;
	}

	private async tellChange(): Promise<void> {
		const value = this.value!;
		const before = this.valueBefore!;
		this.valueBefore = null;
		const isGain = NumberPlus.compare(value, before);
		// Both ends are seen without their fractions.
		const [now, then] = [value, before].map((one) => NumberPlus.toFixed(one, 0));
		const change = isGain ? NumberPlus.sub(now, then) : NumberPlus.sub(then, now);
		if (change === "0") return;
		AnalyticsManager.getInstance().setUserProperty({ Sword: value });
		MgrUi.Instance.closeView(UIPrefabs.ToastAtk.url); // the last one is out of date
		const toast = await MgrUi.Instance.openViewAsync(UIPrefabs.ToastAtk);
		if (!toast?.activeInHierarchy) return; // the scene may have gone to sleep meanwhile
		const { x, y } = toast.parent!.convertToNodeSpaceAR(this.toastPlace.convertToWorldSpaceAR());
		toast.setPosition(x, y);
		toast.getComponent(ToastAtkView)!.tip(NumberPlus.format(value), NumberPlus.format(change), isGain);
	}
}

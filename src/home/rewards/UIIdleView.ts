/*
 * Shows the store of idle earnings and lets the player take it. All amounts are read anew from
 * MgrObtain, so the window keeps no copy of them. Enabling it hands refresh to upToDate and starts
 * a one-second timer for the bonus button, whose countdown moves with the clock. Taking the store
 * and opening the bonus window both go back through MgrObtain.
 */
import {
	GameConst,
	GuidePlace,
	Language,
	type LanguageLabel,
	MgrUi,
	NumberPlus,
	TimeUtil,
	Tools,
	UIPrefabs,
	upToDate,
} from "../../core";
import { type Button, component, type Label, Sprite } from "../../engine";
import { pointAt } from "../../guide";
import { MgrAds, MgrSubscribe, OpenUIType } from "../../platform";
import { type IdleStore, MgrObtain } from "../../player";
import { SUSPENSE } from "./GiftChest";
import { IdleStoreView } from "./IdleStoreView";

const MINUTE = 60;

/** What the hero has earned while the player was away. */
@component("UIIdleView")
export class UIIdleView extends IdleStoreView {
	collectTime!: LanguageLabel;
	collectSpeed!: Label;
	btnBonus!: Button;
	/** The bonus' name, or how long it is still away. */
	nextBonus!: Label;

	protected get store(): Readonly<IdleStore> {
		return MgrObtain.Instance.getIdleInfo();
	}

	override onLoad(): void {
		super.onLoad();
		this.btnBonus.node.on("click", this.openBonus, this);
		this.btnReceive.node.on("touch-end", () => void MgrSubscribe.scrMgr.checkHangUpSubscribe(), this);
		this.btnReceive.node.on("click", this.receive, this);
	}

	override onEnable(): void {
		pointAt(GuidePlace.TakeIdleRewards, this.btnReceive.node); // of the last window, if two fingers have opened two
		this.present(SUSPENSE);
		upToDate(this, this.refresh);
		MgrObtain.Instance.genBonusReward();
		this.schedule(this.showBonus, 1);
		MgrAds.Instance.showBanner(OpenUIType.Idle);
	}

	override onDisable(): void {
		super.onDisable();
		MgrAds.Instance.hideBanner();
	}

	private refresh(): void {
		this.refreshStore();
		// Collect time comes in seconds and is cut to whole minutes: 125 becomes 2.
		this.collectTime.setVars("time", Math.floor(MgrObtain.Instance.getCollectTime() / MINUTE));
		this.collectSpeed.string = `${NumberPlus.format(MgrObtain.Instance.getCollectSpeed())}/m`;
		this.showBonus();
	}

	private showBonus(): void {
		const isReady = MgrObtain.Instance.getBonusEnable();
		this.btnBonus.getComponent(Sprite)!.setState(isReady ? "normal" : "gray");
		this.nextBonus.string = isReady ? Language.Instance.getLangByID("btn_obtain_bonus") : timeToBonus();
	}

	private openBonus(): void {
		// Asked again at the click, because gray is only a state of the sprite.
		if (MgrObtain.Instance.getBonusEnable()) void MgrUi.Instance.openViewAsync(UIPrefabs.IdleBonusView);
	}

	private receive(): void {
		this.take((sourcePos) => MgrObtain.Instance.receiveIdle(sourcePos));
	}
}

/** "59:59" */
function timeToBonus(): string {
	// Both times are in milliseconds. With a wait of 60 minutes, one second after the last bonus
	// 3,599,000 are left, shown as "59:59". Without an earlier bonus the count starts from 0, long
	// past.
	const due = (MgrObtain.Instance.getBonusReceivedTime() ?? 0) + GameConst.EXTRA_OBTAINCD * MINUTE * 1000;
	return TimeUtil.msToHMS(due - Tools.GetNowTime(), ":", false);
}

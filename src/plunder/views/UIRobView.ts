/*
 * Runs the island's screen: it places the map, shows level, experience and the time left of a
 * speed-up, and passes taps on to other views or to `collect`. The numbers come from `MgrRob`;
 * events and a timer of one second say when to read them again. `onDisable` ends what `onEnable`
 * began, so listeners and timers don't pile up when the screen opens again. Level popups come by
 * two ways, from the `RobLevelUp` event and from a check after opening.
 */
import { GlobalEvent, MgrUi, MINUTE, NumberPlus, SpecialGuideEnum, TimeUtil, UIPrefabs } from "../../core";
import {
	type Button,
	component,
	globalEvents,
	type Label,
	type Node,
	type ProgressBar,
	touch,
	tween,
} from "../../engine";
import { neighbours } from "../../player";
import { PlunderLevel } from "../../tables";
import { shutButton, UIMapCtr, UIPool, VIEW_ANIM_EVENT } from "../../ui";
import { MgrRob } from "../MgrRob";
import { FROM_AFAR, placeFromAfar } from "./camera";
import { collect } from "./collect";

const { TouchRobLevelButton, TouchQuitRobView } = SpecialGuideEnum;

/** The island with all its buildings. */
@component("UIRobView")
export class UIRobView extends UIPool {
	closeBtn!: Button;
	robLevelBtn!: Button;
	robLevelLabel!: Label;
	robProgressLabel!: Label;
	robProgress!: ProgressBar;
	speedUpBtn!: Button;
	/** Takes from all buildings at once. */
	onekeyObtain!: Button;
	letftTimeLabel!: Label;
	boat!: Node;
	clouds: Node[] = [];

	override onLoad(): void {
		this.closeBtn.node.on("click", this.onClose, this);
		this.robLevelBtn.node.on("click", this.onRobLevelClick, this);
		this.speedUpBtn.node.on("click", this.onSpeedUpClick, this);
		this.onekeyObtain.node.on("click", this.onekeyObtainClick, this);
		neighbours.guide.pointAt(TouchRobLevelButton, this.robLevelBtn.node);
		neighbours.guide.pointAt(TouchQuitRobView, this.closeBtn.node);
		this.stirWeather();
	}

	override onEnable(): void {
		touch.multiTouch = true; // two fingers zoom
		this.showBuildings();
		this.refreshRobLevel();
		this.refreshLeftTime();
		globalEvents.on(GlobalEvent.RefreshRobLevel, this.refreshRobLevel, this);
		globalEvents.on(GlobalEvent.RobLevelUp, this.ShowLevelUpDlg, this);
		globalEvents.on(GlobalEvent.RobSpeedUp, this.refreshLeftTime, this);
		this.schedule(this.refreshLeftTime, 1);
		// Left to the scheduler, so that no popup opens in the midst of `onEnable`.
		this.scheduleOnce(this.showOwedLevels);
	}

	override onDisable(): void {
		// The setting is shared with the other screens, so it can't stay on.
		touch.multiTouch = false;
		this.unscheduleAll();
		globalEvents.targetOff(this);
	}

	/**
	 * Jumps to the far view without a tween and hands the controller to `MgrRob`, where `moveAway`
	 * and `moveMap` look for it. As long as they find none there, both do nothing.
	 */
	showBuildings(): void {
		const map = this.getComponent(UIMapCtr)!;
		const { x, y } = placeFromAfar(map);
		map.target.setPosition(x, y);
		map.setMapScale(FROM_AFAR);
		MgrRob.Instance.setMapCtr(map);
	}

	/**
	 * With a top level of 10, level 10 looks up the need of level 9, while level 4 looks up its
	 * own.
	 */
	refreshRobLevel(): void {
		const { robLevel, robExp } = MgrRob.Instance.getRobDataInfo();
		// At the top the bar goes on showing the last step.
		const need = PlunderLevel.Instance.getNeedExp(Math.min(robLevel, MgrRob.Instance.getRobMaxLevel() - 1));
		this.robLevelLabel.string = String(robLevel);
		this.robProgressLabel.string = `${robExp}/${need}`;
		this.robProgress.progress = NumberPlus.percent(robExp, need);
	}

	/**
	 * Looks after the collect button too, because stocks fill up while the screen is open.
	 */
	refreshLeftTime(): void {
		// Stocks are strings, hence the comparison with "0". One building with coins is enough to
		// open the button.
		const hasNothing = MgrRob.Instance.getRobDataInfo().buildInfo.every(({ stockCoin }) => stockCoin === "0");
		shutButton(this.onekeyObtain, "over", hasNothing);
		const minutes = MgrRob.Instance.getSpeedUpRemainTime();
		this.letftTimeLabel.node.active = minutes > 0;
		this.letftTimeLabel.string = TimeUtil.msToHMS(minutes * MINUTE, ":", false);
	}

	onClose(): void {
		globalEvents.emit(GlobalEvent.RobRedPointRefresh);
		// The details are a view of their own and wouldn't close along with this one.
		MgrUi.Instance.closeView(UIPrefabs.UIRobBuildDetailView.url);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}

	onRobLevelClick(): void {
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIRobExpRewardView);
	}

	onSpeedUpClick(): void {
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIRobSpeedUpView);
	}

	onekeyObtainClick(): void {
		// Empty buildings are left out, so they give no takings and no report.
		const { buildInfo } = MgrRob.Instance.getRobDataInfo();
		collect(buildInfo.filter(({ stockCoin }) => stockCoin !== "0").map(({ id }) => id));
	}

	/** Shows what the levels bring that were just reached. */
	private ShowLevelUpDlg(levels: readonly number[]): void {
		MgrRob.Instance.popLevelUpView(levels, 0);
	}

	/** The same for levels whose rewards were still to come when the player left. */
	private readonly showOwedLevels = (): void => {
		const levels = MgrRob.Instance.getOwedLevels();
		if (levels.length > 0) this.ShowLevelUpDlg(levels);
	};

	/**
	 * Starts endless tweens from where the nodes stand, so it belongs in `onLoad`, which runs
	 * once. The boat rises by 7 and sinks back within 3.2 seconds.
	 */
	private stirWeather(): void {
		const { boat } = this;
		void tween(boat)
			.to(1.6, { y: boat.y + 7, angle: 3 }, { easing: "smooth" })
			.to(1.6, { y: boat.y, angle: -3 }, { easing: "smooth" })
			.forever()
			.start();
		// `by` counts from the cloud's own place: 260 there and 260 back add up to 0, so it
		// doesn't wander off over time.
		for (const cloud of this.clouds) {
			void tween(cloud)
				.by(40, { x: 260 }, { easing: "smooth" })
				.by(40, { x: -260 }, { easing: "smooth" })
				.forever()
				.start();
		}
	}
}

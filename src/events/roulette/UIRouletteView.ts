/*
 * Runs the wheel's view: a tap asks MgrRoulette whether a spin is allowed, shows a video if it
 * isn't the free one, and turns the wheel to the slot of the id that was drawn. The prize is known
 * before the wheel turns, so the turning only shows it. The payout follows a second after the
 * wheel has come to rest, or at once when the view is disabled earlier. A new spin starts only
 * while the state is IDLE.
 */
import { AudioPlayer, GuidePlace, Language, type LanguageLabel, TimeUtil, upToDate } from "../../core";
import { type Button, component, type Label, type Node, Sprite, stopTweens, tween, type Vec2 } from "../../engine";
import { AdsManager, InsertAdType, MgrAds, OpenUIType, VideoStatus, VideoType } from "../../platform";
import { neighbours } from "../../player";
import { RouletteCfg } from "../../tables";
import { IWheel, shutButton, Toast, VIEW_ANIM_EVENT, WheelState } from "../../ui";
import { MgrRoulette } from "./MgrRoulette";
import { UIRouletteItem } from "./UIRouletteItem";

const LOOK_SECONDS = 0.2;
/** Between the rest of the wheel and the reward. */
const SUSPENSE = 1;

/** The wheel of fortune. */
@component("UIRouletteView")
export class UIRouletteView extends IWheel {
	/** Turns; its children are the slots. */
	runNode!: Node;
	/** Lies over the slot that has won; at first in the first one. */
	resultTag!: Node;
	/** The pointer, which the wheel drags along. */
	accorNode!: Node;
	btnClose!: Button;
	btnSpin!: Button;
	countLabel!: LanguageLabel;
	/** Covers the button between two spins, and counts down. */
	cdMask!: Node;
	cdLabel!: Label;
	/** Says that the next spin takes a video. */
	adNode!: Node;

	/**
	 * In the order of the table's rows: start() fills slot i from row i, and pay() hands the same
	 * index to MgrRoulette.
	 */
	private rewardItems: UIRouletteItem[] = [];
	private tagPosition: Vec2 = { x: 0, y: 0 };

	override onLoad(): void {
		this.rewardItems = this.runNode.getComponentsInChildren(UIRouletteItem);
		// The tag's place inside the first slot, read before mark() moves it, serves as its offset
		// in whichever slot wins.
		this.tagPosition = { x: this.resultTag.x, y: this.resultTag.y };
		this.btnSpin.node.on("click", this.onClickSpin, this);
		this.btnClose.node.on("click", this.onClickClose, this);
		neighbours.guide.pointAt(GuidePlace.SpinWheel, this.btnSpin.node);
	}

	override onEnable(): void {
		this.state = WheelState.IDLE;
		this.resultTag.active = false;
		shutButton(this.btnClose, "busy", false);
		upToDate(this, this.refreshCount);
		this.refreshCd();
		this.schedule(this.refreshCd, LOOK_SECONDS);
		MgrAds.Instance.showBanner(OpenUIType.Roulette);
	}

	override start(): void {
		for (const [index, item] of this.rewardItems.entries()) item.show(RouletteCfg.Instance.getWithIdx(index)!.id);
	}

	/**
	 * unscheduleAll() also drops the payout that onRunDone() has put off, so settle() has to pay
	 * what is still owed. rest() ends the pointer's endless swing.
	 */
	override onDisable(): void {
		this.running = false;
		this.unscheduleAll();
		this.rest();
		MgrRoulette.Instance.settle();
		MgrAds.Instance.hideBanner();
	}

	refreshCount(): void {
		this.countLabel.setVars("count", MgrRoulette.Instance.getLastSpinCount());
	}

	/**
	 * An arrow function, so that `this` holds when the scheduler calls it.
	 */
	readonly refreshCd = (): void => {
		const seconds = MgrRoulette.Instance.getCdTime();
		this.cdMask.active = seconds > 0;
		this.btnSpin.shut("busy", seconds > 0);
		const isOver = MgrRoulette.Instance.getLastSpinCount() <= 0;
		// Having no spins left changes the look alone: the button isn't shut for it, so a tap
		// still reaches startRun() and its toast.
		this.btnSpin.getComponent(Sprite)!.setState(this.state !== WheelState.IDLE || isOver ? "gray" : "normal");
		this.adNode.active = !MgrRoulette.Instance.freeSpinEnable();
		if (seconds > 0) this.cdLabel.string = TimeUtil.msToHMS(1000 * seconds, ":", false);
	};

	onClickSpin(): void {
		void this.startRun();
	}

	onClickClose(): void {
		MgrAds.Instance.showInterstitial(InsertAdType.UICloseAd, OpenUIType.Roulette);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}

	/** The first spin of a day is free, the others take a video. */
	private async startRun(): Promise<void> {
		if (this.state !== WheelState.IDLE) return;
		const wheel = MgrRoulette.Instance;
		if (wheel.getLastSpinCount() <= 0) Toast.warn(Language.Instance.getLangByID("wheel_over"));
		if (!wheel.spinEnable()) return;
		if (wheel.freeSpinEnable()) {
			this.spin();
			return;
		}
		// Set before the video, so that a second tap in the meantime is turned away above.
		this.state = WheelState.Other;
		const { AdSpin } = VideoType;
		const video = { OpenUi: AdSpin, AdsType: AdSpin, onSucceed: () => this.spin() };
		const status = await AdsManager.getInstance().showRewardedVideo(video);
		// After a success the state belongs to the spin that onSucceed starts; any other end frees
		// the wheel again.
		if (status !== VideoStatus.Success) this.state = WheelState.IDLE;
	}

	private spin(): void {
		const id = MgrRoulette.Instance.spin();
		// The view may have been closed during the video. No wheel turns then, so the prize is
		// paid at once.
		if (!this.enabledInHierarchy) {
			MgrRoulette.Instance.settle();
			return;
		}
		this.play();
		void AudioPlayer.Instance.playEffect("Audios/spin_1");
		shutButton(this.btnClose, "busy", true);
		this.setResult(this.rewardItems.findIndex(({ rewardId }) => rewardId === id));
	}

	// The wheel

	protected override onStartup(): void {
		const { resultTag, accorNode } = this;
		stopTweens(resultTag);
		resultTag.active = false;
		// Takes up the turn where the disc stands. As refresh() sets the negative, a node at -90
		// gives 90 here, and refresh(90) puts it at -90 again, without a jump.
		this.runningAngle = -this.runNode.angle;
		accorNode.angle = 0;
		const swing = tween(accorNode).by(0.15, { angle: 10 }).by(0.15, { angle: -10 });
		// Up to 30 degrees first, then back and forth between 30 and 40, 0.3 seconds a swing,
		// until stopTweens().
		void tween(accorNode).to(0.2, { angle: 30 }).forever(swing).start();
	}

	protected override refresh(angle: number): void {
		this.runNode.angle = -angle;
	}

	protected override onEnterBack(): void {
		stopTweens(this.accorNode);
		void tween(this.accorNode).to(0.3, { angle: 0 }).start();
	}

	protected override onRunDone(index: number, done: () => void): void {
		this.rest();
		this.mark(this.rewardItems[index]!.node);
		void AudioPlayer.Instance.playEffect("Audios/spin_2");
		// pay() comes before the check of the count, which drops only with the payout. refreshCd()
		// follows done() because the button's look depends on the state.
		this.scheduleOnce(() => {
			this.pay(index);
			shutButton(this.btnClose, "busy", false);
			done();
			this.refreshCd();
			if (MgrRoulette.Instance.getLastSpinCount() === 0) this.node.emit(VIEW_ANIM_EVENT.Close);
		}, SUSPENSE);
	}

	private rest(): void {
		stopTweens(this.accorNode);
		this.accorNode.angle = 0;
	}

	private mark(slot: Node): void {
		const { resultTag } = this;
		if (resultTag.parent !== slot) {
			resultTag.parent = slot;
			resultTag.siblingIndex = 0;
			resultTag.setPosition(this.tagPosition.x, this.tagPosition.y);
			resultTag.angle = 0;
		}
		resultTag.active = true;
		void tween(resultTag).blink(3, SUSPENSE).start();
	}

	/** It may have paid while the game was away. */
	private pay(index: number): void {
		if (!MgrRoulette.Instance.isOwed) return;
		MgrRoulette.Instance.sendReward(index, this.rewardItems[index]!.getIconSprite().node.convertToWorldSpaceAR());
	}
}

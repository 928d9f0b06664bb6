/*
 * Draws the battle pass and keeps it in step with MgrPass while enabled. Enabling reads the state
 * afresh, which covers whatever changed while the view was off, then starts the listeners and the
 * timer that disabling ends. Level and experience are kept here as the target of the bar, and a
 * gain becomes a way of legs from the old target to the new.
 */
import { ASSET_TYPE, countdown, GameConst, GlobalEvent, Language, Tools, upToDate } from "../../../core";
import { type Button, Component, component, type Easing, globalEvents, type Label, type Node } from "../../../engine";
import { InsertAdType, MgrAds, OpenUIType } from "../../../platform";
import { busyWhile, VIEW_ANIM_EVENT } from "../../../ui";
import type { CountingBar, Leg } from "../../views/CountingBar";
import type { PriceTag } from "../../views/PriceTag";
import { MgrPass } from "../MgrPass";

/** Of the bar, for each point of experience. */
const POINT_SECONDS = 0.01;

/** The battle pass: how far the player is, what there is to win, and what to do for it. */
@component("UIPassView")
export class UIPassView extends Component {
	levelLabel!: Label;
	progressBar!: CountingBar;
	btnBuyPremium!: Button;
	/** How many videos towards the premium side are watched. */
	countTag!: PriceTag;
	/** Lies over the premium side. */
	locked!: Node;
	resetTimeLabel!: Label;
	btnClose!: Button;

	/** What the bar shows, or is about to show. */
	private level = 0;
	private exp = 0;

	override onLoad(): void {
		this.btnBuyPremium.node.on("click", this.buyPremium, this);
		this.btnClose.node.on("click", this.close, this);
	}

	override onEnable(): void {
		this.showProgress();
		upToDate(this, this.showPremium);
		this.showTimeLeft();
		this.schedule(this.showTimeLeft, 1);
		globalEvents.on(GlobalEvent.PassLevelChange, this.moveOn, this);
		globalEvents.on(GlobalEvent.PassExpChange, this.moveOn, this);
		MgrAds.Instance.showBanner(OpenUIType.Pass, true);
	}

	override onDisable(): void {
		this.unschedule(this.showTimeLeft);
		globalEvents.targetOff(this);
		MgrAds.Instance.hideBanner();
	}

	private showProgress(): void {
		const { PASS_MAX_LEVEL, PASS_MAX_EXP } = GameConst;
		this.level = MgrPass.Instance.level;
		// At the top level the bar is full, whatever experience the manager holds.
		this.exp = this.level >= PASS_MAX_LEVEL ? PASS_MAX_EXP : MgrPass.Instance.exp;
		this.showLevel(this.level);
		this.progressBar.show(this.exp, PASS_MAX_EXP);
	}

	private showLevel(level: number): void {
		this.levelLabel.string = String(Math.min(level, GameConst.PASS_MAX_LEVEL));
	}

	/** Lets the bar follow what the player has earned, one level after another. A new season begins without a word. */
	private moveOn(): void {
		const { PASS_MAX_LEVEL, PASS_MAX_EXP: full } = GameConst;
		// Read before the fields are overwritten, because the way starts at the old target. At
		// level 2 with 10 of 20, a gain of 35 makes the legs 10 to 20, 0 to 20 and 0 to 5.
		const { progressBar: bar, level: start, exp: from } = this;
		const { level } = MgrPass.Instance;
		if (level < start) this.showProgress();
		if (level < start || start >= PASS_MAX_LEVEL) return;
		const exp = Math.min(MgrPass.Instance.exp, full);
		// Stored while the bar still has its way to go, so a second gain sets out from this target
		// and not from what is on the screen.
		Object.assign(this, { level, exp });
		const leg = (from: number, to: number, easing?: Easing, reached?: () => void): Leg => {
			return { from, to, max: full, seconds: POINT_SECONDS * (to - from), easing, reached };
		};
		const way: Leg[] = [];
		for (let next = start + 1; next <= level; next++) {
			const isFirst = way.length === 0;
			// Only the first leg starts at the old experience. The label waits for the end of its
			// leg, so the number changes when the bar is full.
			way.push(leg(isFirst ? from : 0, full, isFirst ? "sineIn" : "linear", () => this.showLevel(next)));
		}
		// After a climb the rest starts at 0; at the top level there is no rest, and the bar stays
		// full.
		if (level === start) way.push(leg(from, exp, "sineIn"));
		else if (level < PASS_MAX_LEVEL) way.push(leg(0, exp, "sineOut"));
		bar.follow(way);
	}

	private showPremium(): void {
		const { premiumActive } = MgrPass.Instance;
		this.btnBuyPremium.node.active = !premiumActive;
		this.locked.active = !premiumActive;
		this.countTag.show(`${MgrPass.Instance.getAdCount()}/${MgrPass.Instance.getTotalCount()}`, ASSET_TYPE.Ad);
	}

	/**
	 * As an arrow function in a field it keeps its object, and unschedule gets the very function
	 * that schedule got.
	 */
	private readonly showTimeLeft = (): void => {
		const remaining = Language.Instance.getLangByID("Time Remaining");
		this.resetTimeLabel.string = `${remaining} ${countdown(MgrPass.Instance.resetPassTime - Tools.GetNowTime())}`;
	};

	private buyPremium(): void {
		void busyWhile(this.btnBuyPremium.node, MgrPass.Instance.requestActivePremium());
	}

	private close(): void {
		MgrAds.Instance.showInterstitial(InsertAdType.UICloseAd, OpenUIType.Pass);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

/*
 * Shows one summon pool and lets the player draw from it by two paid buttons or a video. Clicks
 * lead to `requestSummon` or to the manager's `adSummon`; the level on the panel isn't changed
 * there but follows the manager's events, which come once the drawn cards have been seen.
 * Everything shown is read anew from the manager whenever the panel is enabled, so events missed
 * while it was off do no harm. `summonType` has to be set before the panel loads, since the guide,
 * the prices and the event filter depend on it.
 */
import {
	GameConst,
	GlobalEvent,
	Language,
	MgrUi,
	QUALITY_COLOR,
	RedDotParam,
	SpecialGuideEnum,
	SUMMON_TYPE,
	TimeUtil,
	UIPrefabs,
	upToDate,
} from "../../../core";
import { type Button, component, globalEvents, type Label, type Node } from "../../../engine";
import { AnalyticsManager } from "../../../platform";
import { neighbours, UnlockCtrl } from "../../../player";
import { busyWhile, shutButton, ToastSummonLvup } from "../../../ui";
import type { CountingBar, Leg } from "../../views/CountingBar";
import { MgrSummon } from "../MgrSummon";
import { type PoolType, poolOf, pools } from "../pools";
import { hasRoomForToys, requestSummon } from "./requestSummon";
import { drawsText, type SummonButton } from "./SummonButton";
import { UISummonRateView } from "./UISummonRateView";

/**
 * For one leg of the bar's way; a rise to a level that isn't the last takes two.
 */
const MOVE_SECONDS = 0.18;
/** Of the word of a new level, on the panel: the level and the buttons stay free. */
const TIP_PLACE = { x: 0, y: 108 };
/** The steps of the guide that lead to the first summon of a pool. */
const guideSteps: Readonly<Record<PoolType, SpecialGuideEnum>> = {
	[SUMMON_TYPE.Gear]: SpecialGuideEnum.TouchGearButton,
	[SUMMON_TYPE.Skill]: SpecialGuideEnum.TouchSkillButton,
	[SUMMON_TYPE.Partner]: SpecialGuideEnum.TouchPartnerButton,
	[SUMMON_TYPE.Toy]: SpecialGuideEnum.TouchShopSummonToy,
};

/** One pool of the summon: its level, and three ways to draw from it. */
@component("UISummonItem")
export class UISummonItem extends RedDotParam {
	/**
	 * A pool, not a kind of card: weapons and armours belong to the panel of gear.
	 */
	summonType: PoolType = SUMMON_TYPE.Gear;
	levelLabel!: Label;
	progressBar!: CountingBar;
	btnSummon11!: SummonButton;
	btnSummon35!: SummonButton;
	btnSummonAd!: Button;
	/** How many draws the next video pays for. */
	adTitle!: Label;
	/** How many videos are left today. */
	adCountLabel!: Label;
	/** Covers the video's button until the next one. */
	cdNode!: Node;
	adCd!: Label;
	btnHelp!: Button;

	override getRedDotParam(): SUMMON_TYPE {
		return this.summonType;
	}

	override onLoad(): void {
		for (const button of [this.btnSummon11, this.btnSummon35]) {
			// Hands over the button itself, because its price is set only when `offer` runs in
			// `onEnable`.
			button.node.on("click", () => this.buy(button), this);
		}
		// The lesson's present pays for ten toys at once: then there are some that can be merged.
		const first = this.summonType === SUMMON_TYPE.Toy ? this.btnSummon35 : this.btnSummon11;
		neighbours.guide.pointAt(guideSteps[this.summonType], first.node);
		this.btnSummonAd.node.on("click", () => void this.watch(), this);
		this.btnHelp.node.on("click", () => void this.showRates(), this);
	}

	override onEnable(): void {
		this.refreshLevel();
		this.refreshAd();
		upToDate(this, this.checkUnlock);
		for (const button of [this.btnSummon11, this.btnSummon35]) button.offer(this.summonType);
		globalEvents.on(GlobalEvent.SummonExpChange, this.onExpChange, this);
		globalEvents.on(GlobalEvent.SummonLevelChange, this.onSummonLvup, this);
		// Keeps the countdown going, and brings the videos back when a new day begins while the
		// panel is open.
		this.schedule(this.refreshAd, 1);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		this.unscheduleAll();
		// The toast is a view of its own and wouldn't go away with the panel.
		MgrUi.Instance.closeView(UIPrefabs.ToastSummonLvup.url);
	}

	// Draws

	private buy({ price, isLarge }: SummonButton): void {
		if (!requestSummon(this.summonType, price)) return;
		const isToy = this.summonType === SUMMON_TYPE.Toy;
		this.reportSummon(isToy ? `${isLarge ? 10 : 1}SummonToy` : `${isLarge ? 35 : 10}SummonGem`);
	}

	private async watch(): Promise<void> {
		// Asked before the video starts, because `adSummon` doesn't look at the bag. A toy video
		// pays for one draw.
		if (this.summonType === SUMMON_TYPE.Toy && !hasRoomForToys(1)) return;
		const results = await busyWhile(this.btnSummonAd.node, MgrSummon.Instance.adSummon(this.summonType));
		// Shows the new wait at once instead of at the next tick.
		this.refreshAd();
		if (results) this.reportSummon("SummonAd");
	}

	private reportSummon(kind: string): void {
		// Read after the summon, which has counted its draws by then.
		const { level, total } = MgrSummon.Instance.getLvData(this.summonType);
		AnalyticsManager.getInstance().reportSummon({
			Summon_Kind: kind,
			Summon_Level: level,
			Summon_Total: total,
			Summon_Type: SUMMON_TYPE[this.summonType],
		});
	}

	private readonly refreshAd = (): void => {
		const summon = MgrSummon.Instance;
		const left = summon.getAdCount(this.summonType);
		const seconds = summon.getAdCd(this.summonType);
		this.adTitle.string = drawsText(summon.calcAdSummonCnt(this.summonType));
		this.adCountLabel.string = `(${left}/${GameConst.SUMMON_AD_DAILY_COUNT})`;
		shutButton(this.btnSummonAd, "over", left <= 0, Language.Instance.getLangByID("videos_over"));
		// With no video left the button is shut for the day, so a countdown would promise too
		// much.
		this.cdNode.active = left > 0 && seconds > 0;
		this.adCd.string = TimeUtil.msToHMS(1000 * seconds, ":", false);
	};

	private checkUnlock(): void {
		const { system } = pools[this.summonType];
		UnlockCtrl.Instance.refreshUnlockNodeState(UnlockCtrl.Instance.isUnlock(system), this.node, system);
	}

	// The level

	/** `step`: the draws from this level to the next; there is none at the last one. */
	private get pool() {
		const { level, count } = MgrSummon.Instance.getLvData(this.summonType);
		// Levels count from 1 and steps from 0. With steps of 10 and 20, level 3 finds none and is
		// the last.
		return { level, count, step: GameConst.SUMMON_LVUP_COUNTS[level - 1] };
	}

	private refreshLevel(): void {
		this.showLevel();
		const { count, step } = this.pool;
		// At the last level `showLevel` has already filled the bar with its word.
		if (step) this.progressBar.show(count, step);
	}

	private showLevel(): void {
		const { level, step } = this.pool;
		this.levelLabel.string = `LV${level}`;
		if (!step) this.progressBar.fill(Language.Instance.getLangByID("Max"));
	}

	private onExpChange(type: SUMMON_TYPE): void {
		if (poolOf(type) !== this.summonType) return;
		// Starts from what the bar shows, so the number of draws needn't be known.
		const { value: from } = this.progressBar;
		const { count: to, step: max } = this.pool;
		if (max) this.progressBar.follow([{ from, to, max, seconds: MOVE_SECONDS, easing: "sineIn" }]);
		this.showLevel();
	}

	/**
	 * The manager has already raised the level, while the bar still shows the old one: `max` is
	 * the old step and `step` the new one. From 5 of 10, eleven draws lead to 6 of 20, so the bar
	 * runs from 5 to 10, then from 0 to 6. At the last level the first leg is all.
	 */
	private onSummonLvup(type: SUMMON_TYPE): void {
		if (poolOf(type) !== this.summonType) return;
		const { value: from, max } = this.progressBar;
		const { count: to, step } = this.pool;
		// Runs at the end of the first leg, so the level's number changes when the bar is full and
		// not before.
		const reached = () => {
			this.showLevel();
			this.showUpgradeTip();
		};
		const text = step ? undefined : Language.Instance.getLangByID("Max");
		const full: Leg = { from, to: max, max, seconds: MOVE_SECONDS, easing: "sineIn", text, reached };
		this.progressBar.follow(step ? [full, { from: 0, to, max: step, seconds: MOVE_SECONDS }] : [full]);
	}

	/** Tells of the new level, and of the quality that it brings within reach. */
	private showUpgradeTip(): void {
		const summon = MgrSummon.Instance;
		const { level } = this.pool;
		const [before, now] = [level - 1, level].map((one) => summon.getSummonLevel(this.summonType, one));
		// Without odds for both levels there is nothing to compare, and no toast opens.
		const toast = before && now && MgrUi.Instance.openView(UIPrefabs.ToastSummonLvup);
		if (!toast) return;
		// The first quality with a weight now and none before: from 70, 30, 0 to 60, 30, 10 it is
		// index 2. It is -1 when the level only shifts the odds, and then the message is left out
		// below.
		const opened = now.findIndex((weight, index) => weight > 0 && !before[index]);
		const quality = `<color=#${QUALITY_COLOR[opened + 1]}>${summon.getQualityName(opened)}</color>`;
		// The place is measured from the panel, but the toast hangs under another parent, so it
		// goes through world space.
		const { x, y } = toast.parent!.convertToNodeSpaceAR(this.node.convertToWorldSpaceAR(TIP_PLACE));
		toast.setPosition(x, y);
		// A function, because `replace` would read a dollar sign in a plain string as a pattern.
		const message = Language.Instance.getLangByID("UpgradeTip").replace("{s}", () => quality);
		toast.getComponent(ToastSummonLvup)!.setLevel(level - 1, level, opened < 0 ? undefined : message);
	}

	private async showRates(): Promise<void> {
		const view = await MgrUi.Instance.openViewAsync(UIPrefabs.UISummonRateView);
		// The level is read once the view is open, so it is the one of that moment.
		view?.getComponent(UISummonRateView)?.initData(this.pool.level, this.summonType);
	}
}

import { form, GameConst, gameDayStart, Kept, MgrBase, Tools } from "../../core";
import { component, view } from "../../engine";
import { neighbours } from "../neighbours";
import { AdsManager } from "./AdsManager";
import { levelBand } from "./levelBand";
import { type AD_TYPE, InsertAdType } from "./placements";

/** After how many levels an interstitial may come again, by the campaign's stretch. */
const LEVEL_STEPS = [3, 3, 2];

/** Counts the rewards that videos pay only a few times a day, and decides which other ads disturb the player. */
@component("MgrAds")
export class MgrAds extends MgrBase {
	declare static Instance: MgrAds;

	bannerEnable = true;
	interstitialEnable = true;
	private readonly times = new Kept("ad_daily_times_key", form.byId(form.number()));
	private readonly day = new Kept("ad_daily_date_key", form.maybe(form.number()));

	/** When the day began that the counts belong to. */
	get dailyAdDate(): number | null {
		return this.day.value;
	}

	override load(): void {
		AdsManager.getInstance(); // its clock starts with the game, not with the first ad that is due
		this.times.load();
		this.day.load();
	}

	override initLoadData(): void {
		this.freshDailyAdTimes();
		this.startTimer(() => this.fixUpdate());
	}

	fixUpdate(): void {
		this.freshDailyAdTimes();
	}

	/** How many of these rewards were paid today. */
	getAdTimes(type: AD_TYPE): number {
		return this.times.value.get(type) ?? 0;
	}

	addTodayTimes(type: AD_TYPE): void {
		this.times.change((times) => times.set(type, this.getAdTimes(type) + 1));
	}

	/** Begins a new day. */
	clearAdInfo(dayStart: number): void {
		this.times.value = new Map();
		this.day.value = dayStart;
	}

	/** Begins a new day if the last one is over. */
	freshDailyAdTimes(): void {
		const today = gameDayStart();
		if (this.dailyAdDate === null || !Tools.isSameDay(this.dailyAdDate, today)) this.clearAdInfo(today);
	}

	/** An ad between two things that the player does, if it is time for one. */
	showInterstitial(occasion: InsertAdType, place: string): void {
		if (!this.interstitialEnable || neighbours.guide.isInGuide()) return;
		if (occasion === InsertAdType.LevelAd && !isAdLevel(neighbours.levels.currNormalLevel)) return;
		AdsManager.getInstance().showInterstitialIfCooldown({ AdsType: occasion, OpenUi: place });
	}

	/** An ad at the edge of the screen; with `onlyTall` not on screens that have no room to spare. */
	showBanner(place: string, onlyTall = false): void {
		if (!this.bannerEnable || (onlyTall && !isTall())) return;
		AdsManager.getInstance().showBanner({ OpenUi: place });
	}

	hideBanner(): void {
		AdsManager.getInstance().hideBanner();
	}
}

function isAdLevel(level: number): boolean {
	const band = levelBand(level);
	return band !== null && (level - GameConst.INADS_LEVELPART_ID[band]) % LEVEL_STEPS[band] === 0;
}

function isTall(): boolean {
	return view.visibleSize.height > view.designSize.height;
}

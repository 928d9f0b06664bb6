import {
	type Amount,
	ASSET_TYPE,
	DAY,
	endOfWeek,
	form,
	GameConst,
	GlobalEvent,
	gameDayStart,
	gameWeekStart,
	isDayOver,
	Kept,
	MgrBase,
	SHOP_TRIGGER_ID,
	SHOP_TYPE,
	shopPurchase,
	Tools,
} from "../../core";
import { component, globalEvents } from "../../engine";
import { AdsManager, OpenUIType, VideoType } from "../../platform";
import { AssetGetType, MgrUser, UserData } from "../../player";
import { ShopCfg, type ShopInfo } from "../../tables";
import { shortOf, Toast, UIAssetReceiveView } from "../../ui";
import { neighbours } from "../neighbours";
import { cycleOf, goodForm, SHOP_STATUS, type ShopRecord } from "./record";
import { openingOf, triggers } from "./triggers";

export interface ShopReward {
	readonly id: number;
	readonly count: Amount;
}

/** Knows what is on sale, how much of it is left in its cycle, and sells it. */
@component("MgrShop")
export class MgrShop extends MgrBase {
	declare static Instance: MgrShop;

	private readonly weekOpened = new Kept("user-week-open-moment", form.deadline());
	private readonly dayOpened = new Kept("user-daily-open-moment", form.moment(gameDayStart));
	private readonly kept = new Kept(
		"user-shop-data",
		form.byId(goodForm, (id) => ShopCfg.Instance.get(id) !== undefined),
	);
	private readonly paid = new Kept("user-shop-total-pay", form.number());

	/** When the offers of this week, and of this day, came on sale. */
	get weekOpenMoment(): number {
		return this.weekOpened.value ?? 0;
	}

	get dailyOpenMoment(): number {
		return this.dayOpened.value ?? 0;
	}

	/** The managers that some conditions ask load later. So all goods are on sale at first, until the first look at them. */
	override load(): void {
		const now = Tools.GetNowTime();
		this.kept.load();
		for (const [id, record] of this.records) {
			const row = ShopCfg.Instance.get(id)!;
			if (record.status === SHOP_STATUS.Close && this.checkShopEnable(row)) record.openDate = this.calcOpenDate(row);
			record.status = SHOP_STATUS.Open;
		}
		this.kept.change((records) => {
			for (const { id } of Object.values(ShopCfg.Instance.cfg)) {
				if (!records.has(id)) records.set(id, this.createData(id, now));
			}
		});
		this.loadMoments(now);
		this.saveData();
	}

	override initLoadData(): void {
		this.startTimer(() => this.fixedUpdate());
	}

	/** Opens and closes goods, and begins new weeks and days. */
	fixedUpdate(): void {
		const now = Tools.GetNowTime();
		let isChanged = false;
		for (const record of this.records.values()) {
			const row = ShopCfg.Instance.get(record.id);
			if (!row || this.checkShopEnable(row) === (record.status === SHOP_STATUS.Open)) continue;
			if (record.status === SHOP_STATUS.Close) record.openDate = now;
			record.status = record.status === SHOP_STATUS.Open ? SHOP_STATUS.Close : SHOP_STATUS.Open;
			isChanged = true;
		}
		if (now >= endOfWeek(this.weekOpenMoment)) {
			this.beginWeek(gameWeekStart(now));
			globalEvents.emit(GlobalEvent.ShopWeekRefresh);
			isChanged = true;
		}
		if (isDayOver(this.dailyOpenMoment)) {
			this.beginDay(gameDayStart(now));
			globalEvents.emit(GlobalEvent.ShopDailyefresh);
			isChanged = true;
		}
		if (isChanged) this.saveData();
	}

	// What is on sale

	/** Whether all conditions hold, and the days of sale aren't over. */
	checkShopEnable(row: ShopInfo): boolean {
		const customer = { now: Tools.GetNowTime(), payTotal: this.payTotal };
		const isWanted = row.trigger.every(({ type, value = "" }) => triggers[type]?.(value, customer) ?? false);
		if (!isWanted || row.trigger.length === 0 || row.duration <= 0) return isWanted;
		const age = customer.now - (this.getData(row.id)?.openDate ?? customer.now);
		return age % (periodOf(row) ?? Number.POSITIVE_INFINITY) < row.duration * DAY;
	}

	/** Since when goods are on sale that are back after a while. */
	calcOpenDate(row: ShopInfo): number {
		const today = gameDayStart();
		const deciding = row.trigger.find(
			({ type }) => type === SHOP_TRIGGER_ID.Interval || type === SHOP_TRIGGER_ID.StartDate,
		);
		if (deciding?.type === SHOP_TRIGGER_ID.StartDate) return openingOf(deciding.value ?? "");
		const period = periodOf(row);
		const { openDate } = this.getData(row.id) ?? { openDate: today };
		return period ? today - ((Math.floor((today - openDate) / DAY) * DAY) % period) : today;
	}

	getData(id: number): ShopRecord | undefined {
		return this.records.get(id);
	}

	createData(id: number, openDate: number): ShopRecord {
		return { id, openDate, payCnts: {}, status: SHOP_STATUS.Open, adCnt: 0, totalCnt: 0 };
	}

	// Limits

	/** Purchases in the cycle of now; all purchases where there is no cycle. */
	getCyclePayCount(item: number | ShopInfo): number {
		const { record, row } = this.find(item);
		if (!record || !row) return 0;
		const cycle = cycleOf(record, row);
		return cycle === null ? record.totalCnt : (record.payCnts[cycle] ?? 0);
	}

	/** Whether the limit of the cycle leaves another purchase. */
	checkLimitEnable(item: number | ShopInfo): boolean {
		const { record, row } = this.find(item);
		return !record || !row?.limitCycle || row.limitCnt === 0 || this.getCyclePayCount(item) < row.limitCnt;
	}

	/** Whether today's present still lies on the counter. */
	getFreeEnable(): boolean {
		return this.checkLimitEnable(GameConst.SHOP_FREE_ID);
	}

	/** Whether the next purchase gives twice as much. */
	isDoubled(item: number | ShopInfo): boolean {
		return Boolean(this.find(item).row?.firstDouble) && this.getCyclePayCount(item) === 0;
	}

	// Purchases

	/** All the money that the player has spent. */
	get payTotal(): number {
		return this.paid.value;
	}

	set payTotal(paid: number) {
		this.paid.value = paid;
	}

	/**
	 * Sells one of the goods, and answers what came of it: the rewards; false when it isn't paid, or not in full; null when
	 * the limit is reached; nothing when it isn't on sale.
	 */
	async requestBuy(id: number): Promise<ShopReward[] | false | null | undefined> {
		const { record, row } = this.find(id);
		if (!record || !row || record.status === SHOP_STATUS.Close) return undefined;
		if (!this.checkLimitEnable(row)) return null;
		if (row.price === 0) return this.sendReward(id);
		switch (row.currency) {
			case ASSET_TYPE.Cash:
				return this.buyForMoney(row);
			case ASSET_TYPE.Ad:
				return this.buyForVideos(row);
			default:
				return this.buyForItems(row);
		}
	}

	/** Grants a purchase, shows it and counts it. */
	sendReward(id: number): ShopReward[] {
		const { goods, price } = ShopCfg.Instance.get(id)!;
		const isDoubled = this.isDoubled(id);
		const rewards = goods.flatMap((good) =>
			MgrUser.Instance.grantGood(good.id, isDoubled ? 2 * good.count : good.count, AssetGetType.Shop),
		);
		void UIAssetReceiveView.open(rewards, price === 0 ? AssetGetType.ShopFree : AssetGetType.Shop);
		this.countPurchase(id);
		globalEvents.emit(GlobalEvent.ShopPurchaseSuccess, id, isDoubled);
		globalEvents.emit(shopPurchase(id), isDoubled);
		return rewards;
	}

	saveData(): void {
		this.kept.save();
	}

	/** Whoever changes one saves. */
	private get records(): ReadonlyMap<number, ShopRecord> {
		return this.kept.current;
	}

	private async buyForMoney({ id, name, price }: ShopInfo): Promise<ShopReward[] | false> {
		if (!(await neighbours.payment.requestBuy(name, price))) return false;
		this.payTotal += price;
		return this.sendReward(id);
	}

	/** Pays one video of the price. */
	private async buyForVideos({ id, price }: ShopInfo): Promise<ShopReward[] | false> {
		let rewards: ShopReward[] | false = false;
		await AdsManager.getInstance().showRewardedVideo({
			AdsType: `${VideoType.AdShop}_${id}`,
			OpenUi: OpenUIType.Shop,
			onSucceed: () => {
				const record = this.getData(id)!; // only now: the game may have begun anew while the film ran
				record.adCnt++;
				if (record.adCnt >= price) {
					record.adCnt -= price;
					rewards = this.sendReward(id);
				} else {
					this.saveData();
				}
			},
		});
		return rewards;
	}

	private buyForItems({ id, currency, price }: ShopInfo): ShopReward[] | false {
		if (UserData.Instance.subItem(currency, price, { type: AssetGetType.Shop })) return this.sendReward(id);
		Toast.warn(shortOf(currency));
		return false;
	}

	private countPurchase(id: number): void {
		const { record, row } = this.find(id);
		const cycle = cycleOf(record!, row!);
		if (cycle !== null) record!.payCnts = { [cycle]: (record!.payCnts[cycle] ?? 0) + 1 };
		record!.totalCnt++;
		this.saveData();
	}

	private find(item: number | ShopInfo): { record: ShopRecord | undefined; row: ShopInfo | undefined } {
		const row = typeof item === "number" ? ShopCfg.Instance.get(item) : item;
		return { record: this.records.get(typeof item === "number" ? item : item.id), row };
	}

	/** A week or a day may have begun while the game was closed. */
	private loadMoments(now: number): void {
		const thisWeek = gameWeekStart(now);
		// A clock that was set back is a week ahead or more; who has flown east is only hours ahead.
		const isAhead = this.weekOpenMoment >= endOfWeek(thisWeek);
		if (this.weekOpened.value === null) this.weekOpened.value = thisWeek;
		else if (isAhead || now >= endOfWeek(this.weekOpenMoment)) this.beginWeek(thisWeek);
		if (isDayOver(this.dailyOpenMoment)) this.beginDay(gameDayStart(now));
	}

	private beginWeek(start: number): void {
		this.weekOpened.value = start;
		this.renew(SHOP_TYPE.Weekly, start);
	}

	private beginDay(start: number): void {
		this.dayOpened.value = start;
		this.renew(SHOP_TYPE.Daily, start);
	}

	private renew(type: SHOP_TYPE, start: number): void {
		for (const { id } of ShopCfg.Instance.getTypes(type) ?? []) this.records.get(id)!.openDate = start;
	}
}

/** How often the days of sale come again, in milliseconds. */
function periodOf({ trigger }: ShopInfo): number | undefined {
	const interval = trigger.find(({ type }) => type === SHOP_TRIGGER_ID.Interval);
	return interval && Number(interval.value) * DAY;
}

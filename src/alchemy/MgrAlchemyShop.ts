import { ASSET_TYPE, form, GameConst, GlobalEvent, Kept, MgrBase, NumberPlus } from "../core";
import { component, globalEvents } from "../engine";
import { AnalyticsManager } from "../platform";
import { AssetGetType, AssetUseType, MgrUser, UserData } from "../player";
import { AlchemyShopCfg, type RankShopRow } from "../tables";
import { UIAssetReceiveView } from "../ui";

/** Places of the table; those for which nothing is found leave no gap. */
const PLACES = 12;
const NOTHING = -1;

/** Why the goods are drawn anew: for a video, which counts, or because a day begins. */
export const FRESH_BY_VIDEO = 1;
export const FRESH_BY_DAY = -1;

export interface ShopSlot {
	/** Row of the shop's table. */
	readonly id: number;
	/** Its place, from 1 on. */
	readonly pos: number;
	buyTimes: number;
}

interface ShopRecord {
	itemData: ShopSlot[];
	/** Videos of this day. */
	freshTimes: number;
}

const slotForm = form.fields<ShopSlot>({ id: form.number(NOTHING), pos: form.number(), buyTimes: form.number() });

/** Up to twelve goods a day for alchemy coins, each to be bought once. */
@component("MgrAlchemyShop")
export class MgrAlchemyShop extends MgrBase {
	declare static Instance: MgrAlchemyShop;

	private readonly kept = new Kept(
		"alchemyShopDataKey",
		form.fields<ShopRecord>({ itemData: form.list(slotForm), freshTimes: form.number() }),
	);
	private isOpen = false;

	override load(): void {
		this.kept.load();
	}

	override initLoadData(): void {}

	override onEnable(): void {
		globalEvents.on(GlobalEvent.UnlockAlchemy, this.init, this);
	}

	/** Opens the shop; further calls change nothing. */
	init(): void {
		if (this.isOpen) return;
		this.isOpen = true;
		if (!this.kept.isStored) this.freshItems();
	}

	dayReset(): void {
		if (!this.shop) return;
		this.shop.freshTimes = 0;
		this.freshItems();
		globalEvents.emit(GlobalEvent.FreshAchemyShop);
	}

	/** Draws all goods anew. */
	freshItems(): void {
		if (!this.shop) return;
		const drawn: number[] = [];
		for (let place = 1; place <= PLACES; place++) {
			const id = AlchemyShopCfg.Instance.getItemIdByPos(place, drawn);
			if (id !== NOTHING) drawn.push(id);
		}
		this.shop.itemData = drawn.map((id, index) => ({ id, pos: index + 1, buyTimes: 0 }));
		this.save();
	}

	getData(): Readonly<ShopRecord> | null {
		return this.shop;
	}

	getItemsData(): readonly ShopSlot[] {
		return this.shop?.itemData ?? [];
	}

	getItemDataByPos(pos: number): ShopSlot | null {
		return this.getItemsData().find((slot) => slot.pos === pos) ?? null;
	}

	/** Whether the player's coins cover what stands at a place. */
	canBuyItem(pos: number): boolean {
		const good = this.getGood(pos);
		return !!good && NumberPlus.compare(UserData.Instance.getItem(ASSET_TYPE.AlchemyCoin), good.rankShopCost);
	}

	isLimitBuy(pos: number): boolean {
		return (this.getItemDataByPos(pos)?.buyTimes ?? 0) > 0;
	}

	buyItem(pos: number): void {
		if (this.isLimitBuy(pos) || !this.canBuyItem(pos)) return;
		const { rankShopId, rankShopNum, rankShopCost } = this.getGood(pos)!;
		this.getItemDataByPos(pos)!.buyTimes++;
		this.save();
		UserData.Instance.subItem(ASSET_TYPE.AlchemyCoin, rankShopCost, { type: AssetUseType.AlchemyShop });
		const bought = MgrUser.Instance.grantGood(rankShopId, rankShopNum, AssetGetType.AlchemyShop);
		void UIAssetReceiveView.open(bought, AssetGetType.AlchemyShop);
		globalEvents.emit(GlobalEvent.BuyAchemyItem);
		AnalyticsManager.getInstance().reportAlchemyBuy({
			Alchemy_Item: rankShopId,
			Alchemy_Num: rankShopNum,
			AlchemyShopCoin_Cost: rankShopCost,
			AlchemyShopCoin_Num: coinsLeft(),
		});
	}

	/** How often the goods were changed for a video today. */
	getFreshTimes(): number {
		return this.shop?.freshTimes ?? 0;
	}

	canFreshShop(): boolean {
		return this.getFreshTimes() < GameConst.ALCHEMY_PROP_AD_TIME;
	}

	/** `type`: `FRESH_BY_VIDEO` or `FRESH_BY_DAY`. */
	freshShop(type: number): void {
		if (!this.shop) return;
		if (type !== FRESH_BY_DAY) this.shop.freshTimes++;
		this.freshItems();
		globalEvents.emit(GlobalEvent.FreshAchemyShop);
		AnalyticsManager.getInstance().reportAlchemyRefreshShop({
			AlchemyShopCoin_Num: coinsLeft(),
			Alchemy_RefreshType: type,
			Alchemy_RefreshNum: this.shop.freshTimes,
		});
	}

	private getGood(pos: number): RankShopRow | undefined {
		return AlchemyShopCfg.Instance.get(this.getItemDataByPos(pos)?.id ?? NOTHING);
	}

	/** Nothing until alchemy is open. Whoever changes it saves. */
	private get shop(): ShopRecord | null {
		return this.isOpen ? this.kept.current : null;
	}

	private save(): void {
		this.kept.save();
	}
}

function coinsLeft(): number {
	return Number(UserData.Instance.getItem(ASSET_TYPE.AlchemyCoin));
}

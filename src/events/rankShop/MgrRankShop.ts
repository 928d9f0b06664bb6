import { ASSET_TYPE, type Frozen, form, GameConst, GlobalEvent, Kept, MgrBase, NumberPlus } from "../../core";
import { component, globalEvents } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { AssetGetType, AssetUseType, MgrUser, UserData } from "../../player";
import { RankShopCfg, type RankShopRow } from "../../tables";
import { UIAssetReceiveView } from "../../ui";

/** The last place; the first one, 0, keeps its good all period long. */
const LAST_PLACE = 8;
/** The good of a place for which nothing was found. */
const NOTHING = -1;

export interface StallGood {
	/** Row of the shop's table, or `NOTHING`. */
	readonly id: number;
	/** Its place, from 0. */
	readonly pos: number;
	buyTimes: number;
}

export interface Stall {
	readonly rankId: number;
	itemData: StallGood[];
	/** How often the goods were changed today. */
	rankFreshTimes: number;
}

const goodForm = form.fields<StallGood>({ id: form.number(NOTHING), pos: form.number(), buyTimes: form.number() });

const stallForm = form.fields<Stall>({
	rankId: form.number(),
	itemData: form.list(goodForm),
	rankFreshTimes: form.number(),
});

/** The stalls of the Summer Fair: nine goods for ribbons, each to be bought once. */
@component("MgrRankShop")
export class MgrRankShop extends MgrBase {
	declare static Instance: MgrRankShop;

	private readonly kept = new Kept("rankShopDataKey", form.fields({ rankShopData: form.list(stallForm) }));
	private isOpen = false;

	override load(): void {
		this.kept.load();
	}

	override initLoadData(): void {}

	/** Puts up the stall of a ranking; further calls change nothing. */
	Init(rankId: number): void {
		this.isOpen = true;
		if (this.getDataByRankId(rankId)) return;
		this.kept.change(({ rankShopData }) => rankShopData.push({ rankId, itemData: [], rankFreshTimes: 0 }));
		this.freshItems(rankId);
	}

	dayReset(rankId: number): void {
		if (!this.getDataByRankId(rankId)) return;
		this.change(rankId, { rankFreshTimes: 0 });
		this.freshItems(rankId);
		globalEvents.emit(GlobalEvent.FreshRankShop);
	}

	/** Takes the stall down at the end of a period. */
	endRankShop(rankId: number): void {
		this.change(rankId, { itemData: [], rankFreshTimes: 0 });
	}

	/** Draws the goods anew, but for the big prize at the first place. */
	freshItems(rankId: number): void {
		const stall = this.getDataByRankId(rankId);
		if (!stall) return;
		const goods: StallGood[] = stall.itemData.slice(0, 1);
		for (let pos = goods.length; pos <= LAST_PLACE; pos++) {
			const drawn = goods.map(({ id }) => id);
			goods.push({ id: RankShopCfg.Instance.getItemIdByPos(pos, drawn), pos, buyTimes: 0 });
		}
		this.change(rankId, { itemData: goods });
	}

	/** Nothing until the fair is open. */
	getDataByRankId(rankId: number): Frozen<Stall> | undefined {
		return this.isOpen ? this.kept.value.rankShopData.findLast((stall) => stall.rankId === rankId) : undefined;
	}

	getItemsByRankId(rankId: number): readonly Readonly<StallGood>[] {
		return this.getDataByRankId(rankId)?.itemData ?? [];
	}

	getItemDataByPos(rankId: number, pos: number): Readonly<StallGood> | null {
		return this.getItemsByRankId(rankId).find((good) => good.pos === pos) ?? null;
	}

	// Buying

	/** Whether the player's ribbons cover what stands at a place. */
	canBuyItem(rankId: number, pos: number): boolean {
		const row = this.rowAt(rankId, pos);
		return !!row && NumberPlus.compare(UserData.Instance.getItem(ASSET_TYPE.RankCoin), row.rankShopCost);
	}

	isLimitBuy(rankId: number, pos: number): boolean {
		return (this.getItemDataByPos(rankId, pos)?.buyTimes ?? 0) > 0;
	}

	buyItem(rankId: number, pos: number): void {
		if (this.isLimitBuy(rankId, pos) || !this.canBuyItem(rankId, pos)) return;
		const { rankShopId, rankShopNum, rankShopCost } = this.rowAt(rankId, pos)!;
		const itemData = this.getItemsByRankId(rankId).map((good) => (good.pos === pos ? { ...good, buyTimes: 1 } : good));
		this.change(rankId, { itemData });
		UserData.Instance.subItem(ASSET_TYPE.RankCoin, rankShopCost, { type: AssetUseType.RankShop });
		const bought = MgrUser.Instance.grantGood(rankShopId, rankShopNum, AssetGetType.RankShop);
		void UIAssetReceiveView.open(bought, AssetGetType.RankShop);
		AnalyticsManager.getInstance().reportRankShopBuy({
			RankShop_Item: rankShopId,
			RankShop_Num: rankShopNum,
			RankShopCoin_Cost: rankShopCost,
			RankShopCoin_Num: ribbons(),
		});
	}

	// Other goods

	getFreshTimes(rankId: number): number {
		return this.getDataByRankId(rankId)?.rankFreshTimes ?? 0;
	}

	/** Diamonds for other goods: nothing twice a day, then more each time. */
	getFreshNeedDiamond(rankId: number): string {
		const paid = this.getFreshTimes(rankId) - GameConst.RANKSHOP_FREENUM + 1;
		return String(Math.max(0, paid) * GameConst.RANKSHOP_GEMADD);
	}

	canFreshShop(rankId: number): boolean {
		return NumberPlus.compare(UserData.Instance.diams, this.getFreshNeedDiamond(rankId));
	}

	freshShop(rankId: number): void {
		const stall = this.getDataByRankId(rankId);
		if (!stall || !this.canFreshShop(rankId)) return;
		const price = this.getFreshNeedDiamond(rankId);
		const isFree = price === "0";
		if (!isFree) UserData.Instance.decDiams(price, { type: AssetUseType.RankShop });
		this.change(rankId, { rankFreshTimes: stall.rankFreshTimes + 1 });
		this.freshItems(rankId);
		globalEvents.emit(GlobalEvent.FreshRankShop);
		AnalyticsManager.getInstance().reportRankShopRefresh({
			RankShopCoin_Num: ribbons(),
			RankShop_RefreshType: isFree ? 1 : 2,
			RankShop_RefreshNum: stall.rankFreshTimes,
			RankShop_CostGem: Number(price),
		});
	}

	private rowAt(rankId: number, pos: number): RankShopRow | undefined {
		return RankShopCfg.Instance.get(this.getItemDataByPos(rankId, pos)?.id ?? NOTHING);
	}

	private change(rankId: number, changes: Partial<Stall>): void {
		this.kept.change(({ rankShopData }) => {
			const stall = rankShopData.findLast((each) => each.rankId === rankId);
			if (stall) Object.assign(stall, changes);
		});
	}
}

function ribbons(): number {
	return Number(UserData.Instance.getItem(ASSET_TYPE.RankCoin));
}

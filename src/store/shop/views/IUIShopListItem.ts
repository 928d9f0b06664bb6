import {
	ASSET_TYPE,
	CYCLE_TYPE,
	GameConst,
	GuidePlace,
	Language,
	LanguageLabel,
	NumberPlus,
	textOf,
	upToDate,
} from "../../../core";
import { type Button, component, type Label, type Layout, type Node, Sprite } from "../../../engine";
import { MgrSubscribe } from "../../../platform";
import { neighbours, UserData } from "../../../player";
import { ShopCfg, type ShopInfo } from "../../../tables";
import { busyWhile, showPrice, shutButton, UIPool } from "../../../ui";
import type { PriceTag } from "../../views/PriceTag";
import { MgrShop } from "../MgrShop";
import { UIShopSymbolItem } from "./UIShopSymbolItem";

/** An entry of a shop's list: what it gives, what it costs, and how much of it is left. */
@component("IUIShopListItem")
export class IUIShopListItem extends UIPool {
	/** Holds a symbol for each of the goods. */
	symbolLayout!: Layout;
	nameLabel!: Label;
	limitLabel!: Label;
	btnPay!: Button;
	priceTag!: PriceTag;
	/** Says how good the offer is. */
	worth: Node | null = null;
	worthLabel: Label | null = null;
	/** Says that it is sold out. */
	complete!: Node;

	shopId = 0;
	shopSymbols: UIShopSymbolItem[] = [];

	override onLoad(): void {
		this.btnPay.node.on("click", this.onClickPay, this);
		this.btnPay.node.on("touch-end", this.offerReminder, this);
	}

	override onEnable(): void {
		if (this.shopId) upToDate(this, this.refresh);
	}

	/** Shows the goods with this id. */
	setCfg(id: number): void {
		if (id === this.shopId) return;
		this.shopId = id;
		this.clear();
		this.shopSymbols = this.getCfg().goods.map(({ id, count }) => {
			const symbol = this.get();
			this.symbolLayout.node.addChild(symbol);
			const item = symbol.getComponent(UIShopSymbolItem)!;
			item.setItemInfo(id, count);
			return item;
		});
		upToDate(this, this.refresh);
		if (id === GameConst.SHOP_FREE_ID) neighbours.guide.pointAt(GuidePlace.MorningGift, this.btnPay.node);
	}

	getCfg(): ShopInfo {
		return ShopCfg.Instance.get(this.shopId)!;
	}

	refresh(): void {
		const row = this.getCfg();
		const isLeft = MgrShop.Instance.checkLimitEnable(row);
		const isLimited = row.limitCycle !== CYCLE_TYPE.None && row.limitCnt > 0;
		this.nameLabel.string = Language.Instance.getLangByID(row.name);
		this.limitLabel.string = isLimited ? `(${MgrShop.Instance.getCyclePayCount(row)}/${row.limitCnt})` : "";
		this.setPrice(row);
		this.setWorth(row.worth);
		for (const sprite of this.node.getComponentsInChildren(Sprite)) sprite.setState(isLeft ? "normal" : "gray");
		shutButton(this.btnPay, "over", !isLeft); // it may be busy
		this.complete.active = !isLeft;
		const isGift = row.price === 0 || row.currency === ASSET_TYPE.Ad;
		this.complete.getComponentInChildren(LanguageLabel)!.dataID = isGift ? "Claimed" : "shop_sold";
		this.btnPay.node.active = isLeft;
		this.showAffordable();
	}

	/** Diamonds are the only good that may be short here. */
	private showAffordable(): void {
		const { currency, price } = this.getCfg();
		const isShort = currency === ASSET_TYPE.Diamond && !NumberPlus.compare(UserData.Instance.diams, price);
		showPrice(this.btnPay, this.priceTag.amount, !isShort);
	}

	private setPrice({ currency, price }: ShopInfo): void {
		const { adCnt } = MgrShop.Instance.getData(this.shopId)!;
		if (price === 0) this.priceTag.show(Language.Instance.getLangByID("shop_free"));
		else if (currency === ASSET_TYPE.Cash) this.priceTag.show(`$${price.toFixed(2)}`);
		else this.priceTag.show(currency === ASSET_TYPE.Ad ? this.videosText(adCnt, price) : String(price), currency);
	}

	/** What stands on the button of goods that cost videos. */
	protected videosText(watched: number, price: number): string {
		return `(${watched}/${price})`;
	}

	private setWorth(worth: number): void {
		if (!this.worth || !this.worthLabel) return;
		this.worth.active = worth > 1;
		this.worthLabel.string = textOf("shop_worth", { worth });
	}

	/** Who takes today's present may want to hear of the next one. */
	private offerReminder(): void {
		if (this.shopId === GameConst.SHOP_FREE_ID) void MgrSubscribe.scrMgr.checkShopSubscribe();
	}

	private onClickPay(): void {
		void busyWhile(this.btnPay.node, MgrShop.Instance.requestBuy(this.shopId));
	}
}

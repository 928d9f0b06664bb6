/*
 * Paints one place of the stall and passes taps on it to MgrRankShop. The item stores just the
 * ranking and its place; the good itself is looked up anew for painting and explaining, so a
 * redrawn stall needs no more than another Init or refresh.
 */
import { ASSET_TYPE, ITEM_TYPE, Language } from "../../core";
import { type Button, component, type Label, type Node, type Sprite } from "../../engine";
import { AssetCfg, RankShopCfg } from "../../tables";
import { IUIItem, paintPrice, shortOf, shutButton, UIAssetInfo, UIDetailInfo } from "../../ui";
import { MgrRankShop } from "./MgrRankShop";

/** From this place on there may be cards, which have a window of their own. */
const FIRST_CARD_PLACE = 5;

/** A good on the stall. */
@component("RankShopItem")
export class RankShopItem extends IUIItem {
	/** Its place, from 0. */
	posIndex = 0;
	bgSprite!: Sprite;
	countLabel!: Label;
	priceLabel!: Label;
	buyBtn!: Button;
	/** Says that it is sold. */
	completeNode!: Node;
	/** Only the big prize has one. */
	nameLabel: Label | null = null;

	private rankId = 0;

	Init(rankId: number): void {
		this.rankId = rankId;
		this.refresh();
	}

	override onLoad(): void {
		this.buyBtn.node.on("click", this.buy, this);
		this.bgSprite.node.on("click", this.explain, this);
	}

	/**
	 * Goes from the place to the stall's slot, then from the slot's id to the table row. A place
	 * without a slot gives null.
	 */
	private get good() {
		const slot = MgrRankShop.Instance.getItemDataByPos(this.rankId, this.posIndex);
		return slot && RankShopCfg.Instance.get(slot.id);
	}

	refresh(): void {
		const { good } = this;
		// An empty place disappears as a whole, and the return keeps the lines below from reading
		// a missing row.
		this.node.active = !!good;
		if (!good) return;
		const { rankShopId: id, rankShopNum, rankShopCost } = good;
		const { name, type, param } = AssetCfg.Instance.get(id)!;
		const hours = Language.Instance.getLangByID("hours");
		this.iconSprite!.spriteFrame = AssetCfg.Instance.getAssetSpriteFrame(id);
		// Goods of type ObtainCoin are counted in hours taken from the asset's param, not in
		// pieces: a param of 2 shows x2 and the word for hours, whatever rankShopNum says.
		this.countLabel.string = type === ITEM_TYPE.ObtainCoin ? `x${param}${hours}` : `x${rankShopNum}`;
		this.priceLabel.string = String(rankShopCost);
		if (this.nameLabel) this.nameLabel.string = Language.Instance.getLangByID(name);
		this.showState(AssetCfg.Instance.getAssetQuality(id) ?? -1);
	}

	/**
	 * Sold and too dear are separate states: a sold good loses its button and turns gray, while a
	 * dear one keeps a button shut for the reason "dear".
	 */
	private showState(quality: number): void {
		const shop = MgrRankShop.Instance;
		const isSold = shop.isLimitBuy(this.rankId, this.posIndex);
		const isAffordable = shop.canBuyItem(this.rankId, this.posIndex);
		this.buyBtn.node.active = !isSold;
		shutButton(this.buyBtn, "dear", !isAffordable, shortOf(ASSET_TYPE.RankCoin));
		this.completeNode.active = isSold;
		for (const sprite of [this.bgSprite, this.iconSprite]) sprite?.setState(isSold ? "gray" : "normal");
		this.setQuality(quality);
		paintPrice(this.priceLabel, isAffordable);
	}

	private buy(): void {
		// No check is needed here, since buyItem itself refuses a good that is sold or costs more
		// than the player's ribbons.
		MgrRankShop.Instance.buyItem(this.rankId, this.posIndex);
	}

	private explain(): void {
		const { good } = this;
		if (!good) return;
		// Both conditions must hold: place 4 opens the small pop-up whatever its quality, and so
		// does place 6 when its quality is 0 or unknown.
		const isCard = this.posIndex >= FIRST_CARD_PLACE && (AssetCfg.Instance.getAssetQuality(good.rankShopId) ?? -1) > 0;
		if (isCard) UIDetailInfo.showDetail(good.rankShopId);
		else void UIAssetInfo.addPop(good.rankShopId, this.bgSprite.node);
	}
}

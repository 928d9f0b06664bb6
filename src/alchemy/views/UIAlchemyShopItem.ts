/*
 * Draws the good at one place of the shelf and sells or explains it. The item keeps only its
 * place; the slot and its table row are looked up anew on each use, so new goods need no other
 * call than a refresh. init must give the place before anything can be shown. Buying goes to
 * MgrAlchemyShop, and the item changes when refresh runs again.
 */
import { Language, upToDate } from "../../core";
import { type Button, component, type Label, type Node, type Sprite } from "../../engine";
import { AlchemyShopCfg, AssetCfg } from "../../tables";
import { IUIItem, showPrice, Toast, UIAssetInfo, UIDetailInfo } from "../../ui";
import { MgrAlchemyShop } from "../MgrAlchemyShop";

/** The quality in whose frame everything stands that is no card. */
const COMMON = 1;
/** From here on there are cards, of which there is more to tell. */
const FIRST_CARD_PLACE = 5;

/** A good on the shelf. */
@component("UIAlchemyShopItem")
export class UIAlchemyShopItem extends IUIItem {
	bgSprite!: Sprite;
	countLabel!: Label;
	priceLabel!: Label;
	payBtn!: Button;
	soldOutNode!: Node;

	/** Its place on the shelf, from 1. */
	private pos = 0;

	override onLoad(): void {
		this.payBtn.node.on("click", this.pay, this);
		this.bgSprite.node.on("click", this.explain, this);
	}

	override onEnable(): void {
		// Before init the place is still 0 and there is nothing to draw.
		if (this.pos) upToDate(this, this.refresh);
	}

	init(pos: number): void {
		this.pos = pos;
		upToDate(this, this.refresh);
	}

	private get good() {
		// A place without a slot asks for id −1; refresh and explain both cope with finding no
		// good.
		return AlchemyShopCfg.Instance.get(MgrAlchemyShop.Instance.getItemDataByPos(this.pos)?.id ?? -1);
	}

	private refresh(): void {
		const { good } = this;
		this.node.active = !!good;
		if (!good) return;
		const { rankShopId, rankShopNum, rankShopCost } = good;
		const isSold = MgrAlchemyShop.Instance.isLimitBuy(this.pos);
		this.iconSprite!.spriteFrame = AssetCfg.Instance.getAssetSpriteFrame(rankShopId);
		this.countLabel.string = `x${rankShopNum}`;
		this.priceLabel.string = String(rankShopCost);
		showPrice(this.payBtn, this.priceLabel, MgrAlchemyShop.Instance.canBuyItem(this.pos));
		// A sold good swaps its button for the sold sign, so it can't be paid for twice by
		// tapping.
		this.payBtn.node.active = !isSold;
		this.soldOutNode.active = isSold;
		// What has no quality yields −1 and is raised to COMMON, so it gets frame 1; a card of
		// quality 3 keeps 3.
		this.setQuality(Math.max(COMMON, qualityOf(rankShopId)));
	}

	private pay(): void {
		if (MgrAlchemyShop.Instance.canBuyItem(this.pos)) MgrAlchemyShop.Instance.buyItem(this.pos);
		else Toast.tip(Language.Instance.getLangByID("alchemy_coin_not_enough"));
	}

	private explain(): void {
		const { good } = this;
		if (!good) return;
		// Both conditions must hold: a card at place 4 still gets the small popup, as does a good
		// without quality at place 5.
		if (this.pos >= FIRST_CARD_PLACE && qualityOf(good.rankShopId) > 0) UIDetailInfo.showDetail(good.rankShopId);
		else void UIAssetInfo.addPop(good.rankShopId, this.bgSprite.node);
	}
}

/** −1 for what is no card. */
function qualityOf(id: number): number {
	return AssetCfg.Instance.getAssetQuality(id) ?? -1;
}

/*
 * Shows the shop's slots in a list, the time until the next day and a button that brings new goods
 * for a video. Video and new day both go through freshShop with their own reason, and the view
 * reads the slots again when FreshAchemyShop is heard. While open it also asks for the new day's
 * goods itself, on AlchemyDayReset. Between refreshes only the countdown is rewritten, once a
 * second.
 */
import { GameConst, GlobalEvent, TimeUtil, textOf } from "../../core";
import { type Button, component, globalEvents, type Label, type Node, view } from "../../engine";
import { VideoType } from "../../platform";
import { type ListView, ListViewAdapter, RewardedButton, Toast } from "../../ui";
import { MgrAlchemy } from "../MgrAlchemy";
import { FRESH_BY_DAY, FRESH_BY_VIDEO, MgrAlchemyShop, type ShopSlot } from "../MgrAlchemyShop";
import { UIAlchemyShopItem } from "./UIAlchemyShopItem";

/** The shelf with today's goods. */
@component("UIAlchemyShop")
export class UIAlchemyShop extends ListViewAdapter<ShopSlot> {
	listView!: ListView;
	/** New goods for a video. */
	btnRefresh!: Button;
	adLabel!: Label;
	/** Until new goods come by themselves. */
	timeLabel!: Label;

	override onLoad(): void {
		const { margin } = this.listView;
		// The bar at a phone's foot lies over the beginning of the next row, never over the last one.
		this.listView.margin = { ...margin, height: margin.height + view.safeArea.bottom };
		this.listView.setAdapter(this);
		this.btnRefresh.getComponent(RewardedButton)!.offer = {
			ad: VideoType.AdAlchRefresh,
			place: VideoType.AdSpeedUpAlch,
			isOpen: () => MgrAlchemyShop.Instance.canFreshShop(),
			pay: () => MgrAlchemyShop.Instance.freshShop(FRESH_BY_VIDEO),
		};
		this.btnRefresh.node.on("refused", this.sayWhyNot, this);
	}

	override onEnable(): void {
		this.refresh();
		globalEvents.on(GlobalEvent.AlchemyDayReset, () => MgrAlchemyShop.Instance.freshShop(FRESH_BY_DAY), this);
		globalEvents.on(GlobalEvent.FreshAchemyShop, this.refresh, this);
		this.schedule(this.showTime, 1);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		this.unschedule(this.showTime);
	}

	override updateView(widget: Node, index: number): void {
		// The list counts from 0, places on the shelf from 1; an item takes place 0 to mean that
		// it has none yet.
		widget.getComponent(UIAlchemyShopItem)!.init(index + 1);
	}

	private sayWhyNot(): void {
		// The button may refuse for other reasons as well, so the tip appears only if the shop
		// really allows no more refreshes.
		if (!MgrAlchemyShop.Instance.canFreshShop()) Toast.tip(textOf("alchemy_fresh_none"));
	}

	private refresh(): void {
		const { ALCHEMY_PROP_AD_TIME: videos } = GameConst;
		// Stays at 0 if the limit is passed: with 2 videos allowed and 3 refreshes counted, the
		// label reads (0/2), not (-1/2).
		const left = Math.max(0, videos - MgrAlchemyShop.Instance.getFreshTimes());
		this.adLabel.string = `(${left}/${videos})`;
		this.showTime();
		this.setDataSet(MgrAlchemyShop.Instance.getItemsData());
		this.listView.notifyUpdate();
	}

	private showTime(): void {
		this.timeLabel.string = TimeUtil.msToHMS(MgrAlchemy.Instance.getDayResetRemainTime());
	}
}

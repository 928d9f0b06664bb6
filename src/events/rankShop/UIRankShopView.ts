/*
 * Shows the stall of one ranking with its two clocks and the price of other goods. The ranking
 * arrives through reuse and is read by everything that follows, so it must be set before onEnable.
 * Goods and price are painted by functions handed to upToDate, while the clocks run on a timer of
 * one second.
 */
import { Language, TimeUtil, textOf, upToDate } from "../../core";
import { type Button, Component, component, type Label } from "../../engine";
import { MgrRankAct } from "../../modes";
import { paintPrice, shutButton, Toast, VIEW_ANIM_EVENT } from "../../ui";
import { MgrRankShop } from "./MgrRankShop";
import type { RankShopItem } from "./RankShopItem";

/** The stalls, where ribbons become useful. */
@component("UIRankShopView")
export class UIRankShopView extends Component {
	seasonTimeLabel!: Label;
	dayTimeLabel!: Label;
	FreshBtn!: Button;
	closeBtn!: Button;
	freshLabel!: Label;
	rankShopItems: RankShopItem[] = [];

	private rankId = 0;

	override reuse({ rankId }: { rankId: number }): void {
		this.rankId = rankId;
	}

	override onLoad(): void {
		this.closeBtn.node.on("click", this.close, this);
		this.FreshBtn.node.on("click", this.changeGoods, this);
		// A refused tap ends in a message and never reaches freshShop.
		this.FreshBtn.node.on("refused", () => Toast.tip(Language.Instance.getLangByID("Not enough Gem!")), this);
	}

	override onEnable(): void {
		upToDate(this, this.showGoods);
		upToDate(this, this.refreshPrice);
		// Called once by hand, as the timer first fires after a second and the clocks would show
		// old text until then.
		this.tick();
		this.schedule(this.tick, 1);
	}

	override onDisable(): void {
		this.unschedule(this.tick);
	}

	private showGoods(): void {
		for (const item of this.rankShopItems) item.Init(this.rankId);
	}

	private refreshPrice(): void {
		// The price is a string, and "0" stands for a free change; a price of 100 is shown as
		// x100.
		const price = MgrRankShop.Instance.getFreshNeedDiamond(this.rankId);
		this.freshLabel.string = price === "0" ? Language.Instance.getLangByID("btn_free") : `x${price}`;
		const canPay = MgrRankShop.Instance.canFreshShop(this.rankId);
		paintPrice(this.freshLabel, canPay);
		shutButton(this.FreshBtn, "dear", !canPay);
	}

	private changeGoods(): void {
		MgrRankShop.Instance.freshShop(this.rankId);
	}

	private tick(): void {
		const ranking = MgrRankAct.Instance;
		this.seasonTimeLabel.string = timeLeft(ranking.getRankRemainTime(this.rankId));
		this.dayTimeLabel.string = timeLeft(ranking.getDayRemainTime(this.rankId));
		// The same tick that moves the clocks closes the window once the ranking reports its end.
		if (ranking.checkRandEnd(this.rankId)) this.close();
	}

	private close(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

function timeLeft(seconds: number): string {
	// The formatter takes milliseconds: 90 seconds go in as 90000.
	return `${textOf("selltime")}：${TimeUtil.msToHMS(1000 * seconds)}`;
}

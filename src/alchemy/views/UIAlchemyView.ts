/*
 * Frame of the alchemy screen, which itself looks after the day's free coins only; kitchen and
 * shelf have their own components. A tap on the drops takes them at once, or opens the tip if they
 * would exceed the maximum. The tip answers with ObtainAchemyCoin, so both ways end in takeCoins.
 */
import { ASSET_TYPE, GameConst, GlobalEvent, MgrUi, SpecialGuideEnum, UIPrefabs, upToDate } from "../../core";
import { type Button, Component, component, globalEvents, type Label, type Node } from "../../engine";
import { AssetGetType, neighbours } from "../../player";
import { UIAssetReceiveView } from "../../ui";
import { MgrAlchemy } from "../MgrAlchemy";

const { TouchAlchemyDayReward, TouchAlchemyRecieveRerward, TouchAlchemyShop } = SpecialGuideEnum;

/** The kitchen where heroes are made, with today's free drops. */
@component("UIAlchemyView")
export class UIAlchemyView extends Component {
	btnDayReward!: Button;
	coinLabel!: Label;
	maxCoinLabel!: Label;
	/** What is left of the coins can be spent here. */
	shopNode!: Node;

	override onLoad(): void {
		this.btnDayReward.node.on("click", this.onDayReward, this);
		neighbours.guide.pointAt(TouchAlchemyDayReward, this.btnDayReward.node);
		neighbours.guide.pointAt(TouchAlchemyShop, this.shopNode);
	}

	override onEnable(): void {
		upToDate(this, this.refresh);
		// Listens only while enabled, so the tip's answer needs this view to be still open beneath
		// it.
		globalEvents.on(GlobalEvent.ObtainAchemyCoin, this.takeCoins, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private refresh(): void {
		this.btnDayReward.node.active = MgrAlchemy.Instance.isDayCoinFree();
		this.coinLabel.string = String(MgrAlchemy.Instance.getAlchemyDayRewardNum());
		this.maxCoinLabel.string = `/${GameConst.ALCHEMY_MAX_INIT}`;
	}

	private onDayReward(): void {
		if (MgrAlchemy.Instance.isWillOverMaxAlchemyCoin()) void MgrUi.Instance.openViewAsync(UIPrefabs.UIAlchemyRewardTip);
		else void this.takeCoins();
	}

	private async takeCoins(): Promise<void> {
		// Comes before the popup is awaited: the count is fixed and the red dot refreshed without
		// waiting for the popup to load.
		const count = MgrAlchemy.Instance.getDayFreeCoin();
		globalEvents.emit(GlobalEvent.AchemyRefreshRedDot);
		const { AlchemyReward } = AssetGetType;
		const popup = await UIAssetReceiveView.open([{ id: ASSET_TYPE.AlchemyCoin, count }], AlchemyReward);
		// Opening may yield no popup, and then the guide has nothing to point at.
		if (popup) neighbours.guide.pointAt(TouchAlchemyRecieveRerward, popup.getChildByName("background")!);
	}
}

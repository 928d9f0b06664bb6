/*
 * Builds one item for each row of BlessTypeCfg when it loads, and hands it the player's record of
 * that type. The items then refresh themselves. The banner is shown while the view is enabled and
 * hidden with it.
 */
import { type Button, Component, component, instantiate, type Node, type Prefab } from "../../engine";
import { InsertAdType, MgrAds, OpenUIType } from "../../platform";
import { BlessData } from "../../player";
import { BlessTypeCfg } from "../../tables";
import { VIEW_ANIM_EVENT } from "../../ui";
import { UIBlessPropItem } from "./UIBlessPropItem";

/** The three blessings, to be switched on. */
@component("UIBlessPropView")
export class UIBlessPropView extends Component {
	content!: Node;
	itemPrefeb!: Prefab;
	btnClose!: Button;

	override onLoad(): void {
		this.btnClose.node.on("click", this.close, this);
		for (const { type } of Object.values(BlessTypeCfg.Instance.cfg)) {
			const item = instantiate(this.itemPrefeb);
			this.content.addChild(item);
			item.getComponent(UIBlessPropItem)!.init(BlessData.Instance.getData(type));
		}
	}

	override onEnable(): void {
		MgrAds.Instance.showBanner(OpenUIType.Bless);
	}

	override onDisable(): void {
		MgrAds.Instance.hideBanner();
	}

	/**
	 * Asks for the interstitial first and emits Close right after, without waiting for the ad to
	 * end.
	 */
	private close(): void {
		MgrAds.Instance.showInterstitial(InsertAdType.UICloseAd, OpenUIType.Bless);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

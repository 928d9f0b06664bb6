import { Component, component, type Label, type Sprite } from "../../engine";
import { AssetCfg, RouletteCfg } from "../../tables";
import { UIAssetInfo, UIIcon } from "../../ui";

/** A slot of the wheel. A tap tells what is in it. */
@component("UIRouletteItem")
export class UIRouletteItem extends Component {
	iconSprite!: Sprite;
	countLabel!: Label;
	/** Row of the wheel's table. */
	rewardId = -1;

	override onLoad(): void {
		this.node.on("click", this.explain, this);
	}

	setReward(count: number, icon: string): void {
		this.countLabel.string = `x${count}`;
		this.iconSprite.getComponent(UIIcon)!.icon = icon;
	}

	/** Shows a row of the table. */
	show(id: number): void {
		const { asset, count } = RouletteCfg.Instance.get(id)!;
		this.rewardId = id;
		this.setReward(count, AssetCfg.Instance.get(asset)?.icon ?? "");
	}

	getIconSprite(): Sprite {
		return this.iconSprite;
	}

	private explain(): void {
		void UIAssetInfo.addPop(RouletteCfg.Instance.get(this.rewardId)!.asset, this.node);
	}
}

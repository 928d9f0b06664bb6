import { type Amount, MgrUi, UIPrefabs } from "../../core";
import { component, type Layout, type Node } from "../../engine";
import { AssetCfg } from "../../tables";
import { UIRewardItem } from "../items";
import type { UIPool } from "../UIPool";
import { UIInfoPop } from "./UIInfoPop";

const MARGIN = 22;

/** Tells what is inside a box. */
@component("UIAssetListInfo")
export class UIAssetListInfo extends UIInfoPop {
	layout!: Layout;
	pool!: UIPool;

	/** Opens below the box; items that no table knows are left out. */
	static async showPops(ids: readonly number[], amounts: readonly Amount[], anchor: Node): Promise<void> {
		const pop = (await MgrUi.Instance.openViewAsync(UIPrefabs.AssetListInfo))?.getComponent(UIAssetListInfo);
		pop?.setItems(ids, amounts);
		pop?.standBeside(anchor, false);
	}

	override onDisable(): void {
		super.onDisable();
		this.pool.clear();
	}

	setItems(ids: readonly number[], amounts: readonly Amount[]): void {
		for (const [index, id] of ids.entries()) {
			if (!AssetCfg.Instance.get(id)) continue;
			const item = this.pool.get();
			this.layout.node.addChild(item);
			item.getComponent(UIRewardItem)!.setItemInfo(id, amounts[index]);
		}
		this.layout.updateLayout();
		const { width, height } = this.layout.node;
		this.node.setContentSize(width + 2 * MARGIN, height + 2 * MARGIN);
	}
}

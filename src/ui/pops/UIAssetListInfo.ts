import { type Amount, MgrUi, UIPrefabs } from "../../core";
import { component, type Layout, type Node } from "../../engine";
import { AssetCfg } from "../../tables";
import { UIRewardItem } from "../items";
import type { UIPool } from "../UIPool";
import { UIInfoPop } from "./UIInfoPop";

const MARGIN = 22;
const MOST_COLUMNS = 4;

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
		this.pool.clear(); // the second of two quick taps gets the same popup
		const { node: list, spacingX } = this.layout;
		for (const [index, id] of ids.entries()) {
			if (!AssetCfg.Instance.get(id)) continue;
			const item = this.pool.get();
			list.addChild(item);
			item.getComponent(UIRewardItem)!.setItemInfo(id, amounts[index]);
			list.width = Math.min(MOST_COLUMNS, list.children.length) * (item.width + spacingX) - spacingX;
		}
		this.layout.updateLayout();
		this.node.setContentSize(list.width + 2 * MARGIN, list.height + 2 * MARGIN);
	}
}

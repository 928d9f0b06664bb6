/*
 * Opens the box popup with five items. Ids and amounts belong together by position; an amount may
 * be text, too.
 */
import { ASSET_TYPE } from "../../core";
import { sampleAnchor } from "./sampleAnchor";
import { UIAssetListInfo } from "./UIAssetListInfo";

export function open(): void {
	const ids = [ASSET_TYPE.Coin, ASSET_TYPE.Diamond, 11201, 12401, 41101];
	void UIAssetListInfo.showPops(ids, ["25000", 300, 2, 1, 1], sampleAnchor());
}

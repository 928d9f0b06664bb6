/*
 * Opens the explanation of the diamond beside an anchor made for it.
 */
import { ASSET_TYPE } from "../../core";
import { sampleAnchor } from "./sampleAnchor";
import { UIAssetInfo } from "./UIAssetInfo";

export function open(): void {
	void UIAssetInfo.addPop(ASSET_TYPE.Diamond, sampleAnchor());
}

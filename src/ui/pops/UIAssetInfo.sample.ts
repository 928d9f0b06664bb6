import { ASSET_TYPE } from "../../core";
import { director } from "../../engine";
import { UIAssetInfo } from "./UIAssetInfo";

export function open(): void {
	void UIAssetInfo.addPop(ASSET_TYPE.Diamond, director.find("Canvas")!);
}

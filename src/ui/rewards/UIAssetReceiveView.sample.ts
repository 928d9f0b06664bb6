/*
 * Opens the reward popup with six made-up entries, whose counts come both as text and as numbers;
 * nothing is credited here.
 */
import { ASSET_TYPE } from "../../core";
import { AssetGetType } from "../../player";
import { UIAssetReceiveView } from "./UIAssetReceiveView";

export function open(): void {
	void UIAssetReceiveView.open(
		[
			{ id: ASSET_TYPE.Coin, count: "1234567" },
			{ id: ASSET_TYPE.Diamond, count: 250 },
			{ id: 11101, count: 3 },
			{ id: 12303, count: 1 },
			{ id: 11501, count: 1 },
			{ id: 11702, count: 1 },
		],
		AssetGetType.Shop,
	);
}

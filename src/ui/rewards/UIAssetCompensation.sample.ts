/*
 * Opens a letter with 2000 diamonds. It has no `onReceived`, so closing it grants them and calls
 * nothing more.
 */
import { ASSET_TYPE, Language, MgrUi, UIPrefabs } from "../../core";

export function open(): void {
	const data = {
		title: Language.Instance.getLangByID("Update_title"),
		message: Language.Instance.getLangByID("Update_content"),
		itemDatas: [{ id: ASSET_TYPE.Diamond, count: 2000 }],
	};
	void MgrUi.Instance.openViewAsync(UIPrefabs.AssetCompensation, { data });
}

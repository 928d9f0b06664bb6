import { ASSET_TYPE, LocalStorage } from "../core";
import { AssetGetType, UserData } from "../player";
import { UIAssetReceiveView } from "../ui";
import { ReceiveToyCoinWeakGuide } from "./hints/ReceiveToyCoinWeakGuide";

const KEY = "give-free-toy-chip";
const CHIPS = 100;

/** Ends the lesson about toys with a present, once. */
export async function giveToyChips(): Promise<void> {
	if (LocalStorage.getItem(KEY, false)) return;
	UserData.Instance.addItem(ASSET_TYPE.ToyChip, CHIPS);
	LocalStorage.setItem(KEY, true);
	const popup = await UIAssetReceiveView.open([{ id: ASSET_TYPE.ToyChip, count: CHIPS }], AssetGetType.Toy);
	await popup?.addComponent(ReceiveToyCoinWeakGuide).refresh();
}

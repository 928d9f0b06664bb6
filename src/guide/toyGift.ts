import { ASSET_TYPE, LocalStorage, Stage } from "../core";
import { AssetGetType, UserData } from "../player";
import { UIAssetReceiveView } from "../ui";
import { ReceiveToyCoinWeakGuide } from "./hints/ReceiveToyCoinWeakGuide";

const COINS_KEY = "give-free-toy-coin";
const CHIPS_KEY = "give-free-toy-chip";
/** The coins are enough for the first toy. */
const COUNT = 100;

/** Answers false if it was given before. */
function giveOnce(key: string, item: ASSET_TYPE): boolean {
	if (LocalStorage.getItem(key, false)) return false;
	LocalStorage.setItem(key, true);
	UserData.Instance.addItem(item, COUNT);
	return true;
}

/** The lesson about toys begins with a present. */
export function giveToyCoins(): void {
	giveOnce(COINS_KEY, ASSET_TYPE.ToyCoin);
}

/** It ends with another one, and whoever needed no lesson gets both. */
export function giveToyChips(): void {
	giveToyCoins();
	if (!giveOnce(CHIPS_KEY, ASSET_TYPE.ToyChip)) return;
	Stage.Instance?.whenQuiet(async () => {
		const popup = await UIAssetReceiveView.open([{ id: ASSET_TYPE.ToyChip, count: COUNT }], AssetGetType.Toy);
		await popup?.addComponent(ReceiveToyCoinWeakGuide).refresh();
	});
}

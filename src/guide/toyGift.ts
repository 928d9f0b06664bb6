import { ASSET_TYPE, form, Kept, Stage } from "../core";
import { AssetGetType, UserData } from "../player";
import { UIAssetReceiveView } from "../ui";
import { ReceiveToyCoinWeakGuide } from "./hints/ReceiveToyCoinWeakGuide";

const areCoinsGiven = new Kept("give-free-toy-coin", form.flag());
const areChipsGiven = new Kept("give-free-toy-chip", form.flag());
/** The coins are enough for the first ten toys. */
const COUNT = 100;

/** Answers false if it was given before. */
function giveOnce(isGiven: Kept<boolean>, item: ASSET_TYPE): boolean {
	if (isGiven.value) return false;
	isGiven.value = true;
	UserData.Instance.addItem(item, COUNT);
	return true;
}

/** The lesson about toys begins with a present. */
export function giveToyCoins(): void {
	giveOnce(areCoinsGiven, ASSET_TYPE.ToyCoin);
}

/** It ends with another one, and whoever needed no lesson gets both. */
export function giveToyChips(): void {
	giveToyCoins();
	if (!giveOnce(areChipsGiven, ASSET_TYPE.ToyChip)) return;
	Stage.Instance?.whenQuiet(async () => {
		const popup = await UIAssetReceiveView.open([{ id: ASSET_TYPE.ToyChip, count: COUNT }], AssetGetType.Toy);
		await popup?.addComponent(ReceiveToyCoinWeakGuide).refresh();
	});
}

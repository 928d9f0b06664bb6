import { PLUNDER_COINS } from "../../core";
import { UserData } from "../../player";
import { TeasureCfg } from "../../tables";
import { MgrTeasure } from "../MgrTeasure";

/** The first treasure of some kinds, each in its place, and money for more. */
export function buySampleTreasures(...kinds: number[]): void {
	for (const coin of PLUNDER_COINS) UserData.Instance.addItem(coin, 90_000);
	for (const kind of kinds) {
		const [first] = TeasureCfg.Instance.getTypeIds(kind)!;
		MgrTeasure.Instance.buyTreasure(first!);
		MgrTeasure.Instance.equip(first!);
	}
}

import { textOf } from "../../core";
import { AssetCfg } from "../../tables";

/** What to say to a player who has too little of an item. */
export function shortOf(assetId: number): string {
	return textOf("item_short", { item: textOf(AssetCfg.Instance.get(assetId)!.name) });
}

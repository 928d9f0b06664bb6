import { Language } from "../../core";
import { AssetCfg } from "../../tables";

/** What to say to a player who has too little of an item. */
export function shortOf(assetId: number): string {
	const { Instance: texts } = Language;
	const item = texts.getLangByID(AssetCfg.Instance.get(assetId)!.name);
	return texts.getLangByID("item_short").replace("%{item}", () => item);
}

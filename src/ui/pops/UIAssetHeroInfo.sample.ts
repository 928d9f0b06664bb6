/*
 * Opens the explanation of hero 41101 beside an anchor made for it.
 */
import { sampleAnchor } from "./sampleAnchor";
import { UIAssetHeroInfo } from "./UIAssetInfo";

export function open(): void {
	void UIAssetHeroInfo.addPop(41101, sampleAnchor());
}

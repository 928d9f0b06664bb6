import { AssetPool, BUNDLE_NAMES, UIPrefabs } from "../../core";
import { type Node, type Vec2, Widget } from "../../engine";
import { ChannelManager, SdkBridge } from "../../platform";
import { neighbours } from "../../player";
import { BtnShare } from "./BtnShare";

/** Whether players can tell friends about the game here. */
export function canShare(): boolean {
	return ChannelManager.isMiniGame() && SdkBridge.isSupportShare();
}

/**
 * Adds a share button to a view, by default under its lower edge; not during a lesson, nor where nobody can share.
 * `placeName` tells in the reports where players share.
 */
export async function offerShare(view: Node, placeName: string, place?: Vec2): Promise<void> {
	if (!canShare() || neighbours.guide.isInGuide()) return;
	const button = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, UIPrefabs.ShareBtn.url);
	button.getComponent(BtnShare)!.showShare({ palceName: placeName });
	if (place) button.setPosition(place.x, place.y);
	else button.addComponent(Widget).bottom = -50 - button.height / 2;
	if (view.isValid) view.addChild(button);
	else button.destroy();
}

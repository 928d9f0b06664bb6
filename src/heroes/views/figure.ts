import { AssetMgr, BUNDLE_NAMES, GAME_SPINE_PATH } from "../../core";
import { type Skeleton, services } from "../../engine";
import { HeroCfg } from "../../tables";

/** The hero that each figure shall show: loads may end in any order. */
const wishes = new WeakMap<Skeleton, number>();

/** Has a figure show a hero at rest. Answers when he is there; false when another one was asked for meanwhile. */
export async function showHero(figure: Skeleton, heroId: number): Promise<boolean> {
	wishes.set(figure, heroId);
	const { uiAnim } = HeroCfg.Instance.get(heroId)!;
	try {
		const data = await AssetMgr.Instance.loadSkeleton(BUNDLE_NAMES.Game, `${GAME_SPINE_PATH}/plimber`, uiAnim);
		if (wishes.get(figure) !== heroId || !figure.isValid) return false;
		figure.skeletonData = data;
		figure.play("standby", true);
		return true;
	} catch (error) {
		services.log.warn(`The figure of hero ${heroId} is missing:`, error);
		return false;
	}
}

import { AssetMgr, AssetPool, BUNDLE_NAMES, GAME_SPINE_PATH, GamePrefabs } from "../../../core";
import { component } from "../../../engine";
import { FigureView } from "./FigureView";
import { HurtView } from "./HurtView";

/** Behind everybody on the ground; fighters stand at minus their y. */
const BEHIND_ALL = -2000;

@component("HeroView")
export class HeroView extends FigureView {
	/** The lights of a level-up, while they play. */
	lvupBehid: HurtView | null = null;
	lvupFront: HurtView | null = null;

	/** Light around the hero, who has just grown stronger. */
	async playLvup(): Promise<void> {
		await Promise.all([this.shine("lvupBehid", "behind"), this.shine("lvupFront", "front")]);
	}

	private async shine(place: "lvupBehid" | "lvupFront", clip: string): Promise<void> {
		if (this[place]) {
			this[place].resetPlay(clip);
			return;
		}
		const glow = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, GamePrefabs.LvUp);
		const light = glow.getComponent(HurtView);
		const hero = this.node.parent;
		if (!light || !hero?.parent || this[place]) {
			AssetPool.Instance.put(glow);
			return;
		}
		this[place] = light;
		const follow = (): void => {
			glow.setPosition(hero.x, hero.y);
			if (place === "lvupFront") glow.zIndex = hero.zIndex;
		};
		glow.zIndex = BEHIND_ALL;
		follow();
		hero.on("position-changed", follow, light);
		hero.parent.addChild(glow);
		light.play(clip, () => {
			this[place] = null;
			AssetPool.Instance.put(glow);
		});
	}
}

/** A hero of the legion: one prefab for all, dressed as the hero that it stands for. */
@component("HeroMemberView")
export class HeroMemberView extends HeroView {
	createView(skin: string): void {
		this.sp.skeletonData = AssetMgr.Instance.getSkeleton(BUNDLE_NAMES.Game, `${GAME_SPINE_PATH}/plimber`, skin);
	}
}

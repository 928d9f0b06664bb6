/*
 * Shows one hero of the squad as an animated figure, or a bobbing sign while the place is free.
 * Setting a hero updates rim and sign at once, while the figure stays hidden until its skeleton
 * has loaded.
 */
import { AssetMgr, BUNDLE_NAMES, GAME_SPINE_PATH } from "../../../core";
import { Component, component, type Node, type Skeleton, services, tween } from "../../../engine";
import { HeroCfg } from "../../../tables";

const FILLED = "#008C1C";
const FREE = "#FFC000";
const BOB = 30;

/** A place in the squad, and who stands there. */
@component("UIAddedHeroListItem")
export class UIAddedHeroListItem extends Component {
	/** The rim of the place. */
	iconBg!: Node;
	sp!: Skeleton;
	/** Shown while nobody stands here; its first child asks for somebody. */
	emptyNode!: Node;
	captainNode!: Node;

	/**
	 * Neither a hero nor −1, so that even a first setHero() for nobody gets past the comparison
	 * and draws the free place.
	 */
	heroId = 0;

	override onLoad(): void {
		const [sign] = this.emptyNode.children;
		const { y } = sign;
		void tween(sign)
			.forever(
				tween(sign)
					.to(0.6, { y: y + BOB }, { easing: "sineOut" })
					.to(0.6, { y }, { easing: "sineIn" }),
			)
			.start();
	}

	getHeroId(): number {
		return this.heroId;
	}

	/** −1 for nobody. */
	setHero(heroId = -1): void {
		if (heroId === this.heroId) return;
		this.heroId = heroId;
		void this.refresh();
	}

	setCaptain(isCaptain: boolean): void {
		this.captainNode.active = isCaptain;
	}

	private async refresh(): Promise<void> {
		const { heroId, sp } = this;
		const hero = HeroCfg.Instance.get(heroId);
		this.emptyNode.active = !hero;
		this.iconBg.color = hero ? FILLED : FREE;
		sp.node.active = false;
		if (!hero) return;
		try {
			const figure = await AssetMgr.Instance.loadSkeleton(BUNDLE_NAMES.Game, `${GAME_SPINE_PATH}/plimber`, hero.uiAnim);
			// The place may have changed hands during loading. Without this check, a slow load
			// could put the former hero over the new one.
			if (heroId !== this.heroId) return;
			sp.skeletonData = figure;
			sp.node.active = true;
			sp.play("standby", true);
		} catch (error) {
			services.log.warn("A squad member can't be shown:", error);
		}
	}
}

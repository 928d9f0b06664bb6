import { AssetPool, BUNDLE_NAMES, type PrefabEntry, Stage, UIPrefabs, UNLOCKSYS_ID } from "../core";
import { Component, component } from "../engine";
import { UnlockCtrl } from "../player";

/** What players open most, and what it is locked by. */
const VIEWS: readonly [view: PrefabEntry, lock?: UNLOCKSYS_ID][] = [
	[UIPrefabs.PageHero],
	[UIPrefabs.UISetView],
	[UIPrefabs.PageShop, UNLOCKSYS_ID.Shop],
	[UIPrefabs.PagePartner, UNLOCKSYS_ID.Partner],
	[UIPrefabs.PageBoss, UNLOCKSYS_ID.BossRush],
	[UIPrefabs.PageMine, UNLOCKSYS_ID.Mine],
	[UIPrefabs.RouletteView, UNLOCKSYS_ID.Wheel],
	[UIPrefabs.UIRankActView, UNLOCKSYS_ID.Rank],
];
/** Seconds that belong to the fight and its files alone. */
const START = 30;
/** Seconds from one view to the next, so that the fight drops no more than a frame now and then. */
const PAUSE = 8;

/** Loads and builds views while the player only watches the fight, so that their first opening is as quick as any other. */
@component("ViewsAhead")
export class ViewsAhead extends Component {
	private left = VIEWS;

	override onLoad(): void {
		this.schedule(this.prepareNext, PAUSE, Number.POSITIVE_INFINITY, START);
	}

	private prepareNext(): void {
		if (!Stage.Instance.isQuiet) return;
		const next = this.left.find(([, lock]) => lock === undefined || UnlockCtrl.Instance.isUnlock(lock));
		if (!next) return;
		this.left = this.left.filter((other) => other !== next);
		const [{ url, viewComp }] = next;
		AssetPool.Instance.prepare(BUNDLE_NAMES.Game, url, viewComp).catch(() => {}); // whoever opens it tries again
	}
}

/*
 * Plays a list of level changes as cards that pop in one after another. The data has to arrive
 * through reuse before onEnable, which turns each result into one step of a queue. A step places a
 * pooled card and then waits before it lets the next step run. Disabling the view ends the
 * waiting, empties the queue and drops the results.
 */
import { AsyncQueue, type ENHANCE_TYPE, type LevelChange } from "../../core";
import { component, type Layout, type ScrollView, stopTweens, tween } from "../../engine";
import { RevealGrid, UIPool } from "../../ui";
import type { CardResults } from "./growing";
import { lookOf } from "./lookOf";
import { UIEnhanceResultItem } from "./resultItems";

const NEXT_ITEM = 0.08;

/** Shows which cards have risen, and how far. */
@component("UIEnhanceResultView")
export class UIEnhanceResultView extends UIPool {
	layout!: Layout;
	scrollView!: ScrollView;

	type!: ENHANCE_TYPE;
	results: readonly LevelChange[] = [];

	private grid!: RevealGrid;
	private steps = new AsyncQueue();

	override reuse({ type, results }: CardResults<LevelChange>): void {
		this.type = type;
		this.results = results;
	}

	override onLoad(): void {
		this.grid = new RevealGrid(this.layout, this.scrollView);
	}

	override onEnable(): void {
		this.grid.begin();
		this.steps = new AsyncQueue();
		for (const [index, result] of this.results.entries()) {
			this.steps.push((next) => {
				this.addItem(result, index);
				// The queue moves on only when next is called, so this wait spaces the cards: the
				// tenth appears about 9 × 0.08 = 0.72 seconds after the first.
				this.scheduleOnce(() => next(), NEXT_ITEM);
			});
		}
		this.steps.play();
	}

	override onDisable(): void {
		// Cancels the pending wait, so that no further card is added once the view is disabled.
		this.unscheduleAll();
		this.steps.clear();
		this.clear();
		this.results = [];
	}

	private addItem({ id, prev, curr }: LevelChange, index: number): void {
		const node = this.get();
		// A pooled node may still carry a tween from its last use, which would compete with the
		// one started below.
		stopTweens(node);
		this.grid.place(node, index);
		const item = node.getComponent(UIEnhanceResultItem)!;
		const { quality, icon } = lookOf(this.type, id);
		item.setQuality(quality);
		item.setIcon(icon);
		item.setLevels(prev, curr);
		item.playAnim();
		node.scale = 1.2;
		void tween(node).to(0.1, { scale: 1 }).start();
	}
}

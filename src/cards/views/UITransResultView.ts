/*
 * Plays merges as a sequence: the merged cards appear one by one, then the arrow, then the cards
 * gained, and at last the node that marks the end. Opening resets the view and fills a new queue,
 * and closing stops timers and queue together. Each step passes control on by calling next from a
 * scheduled callback, so a step that never calls it would halt all that follow.
 */
import { AsyncQueue, type ENHANCE_TYPE, type Merge } from "../../core";
import { component, Layout, type Node, type ScrollView } from "../../engine";
import { CellStrip, turnForever, UIPool } from "../../ui";
import type { CardResults } from "./growing";
import { lookOf } from "./lookOf";
import { UITransResultItem } from "./resultItems";

const NEXT_ITEM = 0.12;
const ARROW_DELAY = 0.2;
const GAP = 20;

/** Shows which cards were merged, and what came of them. */
@component("UITransResultView")
export class UITransResultView extends UIPool {
	/** The cards that were merged, and those that came of it. */
	preLayout!: Layout;
	nextLayout!: Layout;
	/** Points from the ones to the others. */
	arrawNode!: Node;
	scrollView!: ScrollView;
	/** Shown when all cards are there. */
	complateNode!: Node;
	/** Turns behind everything. */
	skinNode!: Node;

	type!: ENHANCE_TYPE;
	results: readonly Merge[] = [];

	private merged!: CellStrip;
	private gained!: CellStrip;
	private contentHeight = 0;
	private steps = new AsyncQueue();

	/**
	 * Has to run before onEnable, which plays whatever results hold at that moment.
	 */
	override reuse({ type, results }: CardResults<Merge>): void {
		this.type = type;
		this.results = results;
	}

	override onLoad(): void {
		this.merged = new CellStrip(this.preLayout);
		this.gained = new CellStrip(this.nextLayout);
		// The height at load is the least the content may have; makeRoom only grows it, and each
		// opening returns to it.
		this.contentHeight = this.content.height;
	}

	override onEnable(): void {
		turnForever(this.skinNode);
		this.arrawNode.active = false;
		this.complateNode.active = false;
		this.merged.begin();
		this.gained.begin();
		this.content.height = this.contentHeight;
		this.scrollView.scrollToTop();
		this.playSteps();
	}

	override onDisable(): void {
		// A timer left running could still show the arrow or add a card after the view has closed.
		this.unscheduleAll();
		this.steps.clear();
		this.clear();
		this.results = [];
	}

	/**
	 * Three merges take 0.92 seconds: 3 × 0.12 for the merged cards, 0.2 before the arrow, and 3 ×
	 * 0.12 for the gained ones.
	 */
	private playSteps(): void {
		const { results } = this;
		this.steps = new AsyncQueue();
		for (const [index, { prev }] of results.entries()) {
			this.addStep(NEXT_ITEM, () => this.addItem(this.merged, index, prev).setMax());
		}
		// This step waits first and acts afterwards, the reverse of addStep, so the arrow comes
		// after a pause.
		this.steps.push((next) => {
			this.scheduleOnce(() => {
				this.arrawNode.active = true;
				this.makeRoom();
				next();
			}, ARROW_DELAY);
		});
		for (const [index, { id, count }] of results.entries()) {
			this.addStep(NEXT_ITEM, () => this.addItem(this.gained, index, id).setCount(count));
		}
		this.steps.complete = () => {
			this.complateNode.active = true;
		};
		this.steps.play();
	}

	private addStep(seconds: number, act: () => void): void {
		this.steps.push((next) => {
			act();
			this.makeRoom();
			this.scheduleOnce(() => next(), seconds);
		});
	}

	private addItem(strip: CellStrip, index: number, id: number): UITransResultItem {
		const node = this.get();
		strip.place(node, index);
		const item = node.getComponent(UITransResultItem)!;
		const { quality, icon } = lookOf(this.type, id);
		item.setQuality(quality);
		item.setIcon(icon);
		item.playAnim();
		return item;
	}

	/** The newest cards are in view. */
	private makeRoom(): void {
		const heights = [this.preLayout.node, this.nextLayout.node, this.arrawNode].map(({ height }) => height);
		// Two gaps part the three blocks, and the arrow's height counts even while it is hidden.
		// Blocks of 300, 250 and 60 need 650 with the gaps; if the height at load was 800, it
		// stays 800.
		this.content.height = Math.max(
			this.contentHeight,
			heights.reduce((sum, height) => sum + height, 2 * GAP),
		);
		// The layout is brought up to date before scrolling, so that the bottom is that of the new
		// height.
		this.content.getComponent(Layout)!.updateLayout();
		this.scrollView.scrollToBottom();
	}

	private get content(): Node {
		return this.scrollView.content!;
	}
}

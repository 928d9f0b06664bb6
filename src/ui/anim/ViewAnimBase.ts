import { Component, type Tween, Widget } from "../../engine";
import { LowScreen } from "../LowScreen";

/** One moving part of a popup. The popup's `ViewAnimCtrl` runs all of its parts at opening and closing. */
export abstract class ViewAnimBase extends Component {
	/** The movement under way; a new one replaces it. */
	protected tween: Tween | null = null;
	/** The opacity that the node was authored with. */
	protected _originOpacity = 255;
	private initialized = false;

	/** Set-up of the kind, once, before the first opening and after the layout has placed the node. */
	initialize(): void {}
	protected abstract createInAction(duration: number): Tween;
	protected abstract createOutAction(duration: number): Tween;

	override onLoad(): void {
		this._originOpacity = this.node.opacity;
	}

	override onEnable(): void {
		this.initializeOnce();
	}

	/** Out of sight until the opening begins, which is a frame after the popup enters the tree. */
	awaitOpening(): void {
		this.node.opacity = 0;
	}

	runInAction(duration: number): void {
		this.initializeOnce();
		this.tween?.stop();
		this.tween = this.createInAction(duration).call(() => this.align()); // the screen may have changed meanwhile
		void this.tween.start();
	}

	runOutAction(duration: number): void {
		this.tween?.stop();
		this.tween = this.createOutAction(duration);
		void this.tween.start();
	}

	/** Puts the node, and what is in it, where the layout wants it on the screen as it is now, and as large. */
	protected align(): void {
		this.getComponent(LowScreen)?.fit();
		for (const widget of this.getComponentsInChildren(Widget)) widget.updateAlignment();
	}

	private initializeOnce(): void {
		if (this.initialized) return;
		this.initialized = true;
		this.initialize();
	}
}

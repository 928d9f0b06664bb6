import { Component } from "../component";
import { component } from "../registry";
import type { Sprite } from "./sprite";

/** Shows a share, 0 to 1, as the fill of a filled sprite or as the width of any other. */
@component("ProgressBar")
export class ProgressBar extends Component {
	private _barSprite: Sprite | null = null;
	private _totalLength = 0;
	private _progress = 0;

	override onLoad(): void {
		this._totalLength ||= this._barSprite?.node.width ?? 0;
		this.show();
	}

	get barSprite(): Sprite | null {
		return this._barSprite;
	}

	set barSprite(sprite: Sprite | null) {
		this._barSprite = sprite;
		this.show();
	}

	/** The bar's width at progress 1; when not set, the width that the bar has at first. */
	get totalLength(): number {
		return this._totalLength;
	}

	set totalLength(length: number) {
		this._totalLength = length;
		this.show();
	}

	get progress(): number {
		return this._progress;
	}

	set progress(progress: number) {
		this._progress = Math.max(0, Math.min(1, progress)) || 0;
		this.show();
	}

	private show(): void {
		const bar = this._barSprite;
		// Before loading, a prefab's fields are still being set.
		if (!bar || !this._isLoaded) return;
		if (bar.type === "filled") bar.fillRange = this._progress;
		else bar.node.width = this._totalLength * this._progress;
	}
}

import { component, type Tween, tween } from "../../engine";
import { ViewAnimFade } from "./ViewAnimFade";

/** Those that are in the game, from back to front. */
const shades: PopupShade[] = [];

/** Dims what lies behind a popup. Of popups on top of each other only the uppermost does: two shades would be night. */
@component("PopupShade")
export class PopupShade extends ViewAnimFade {
	override onDisable(): void {
		this.giveWay(0);
	}

	protected override createInAction(duration: number): Tween {
		this.giveWay(0);
		shades.at(-1)?.fadeTo(0, duration);
		shades.push(this);
		return super.createInAction(duration);
	}

	protected override createOutAction(duration: number): Tween {
		this.giveWay(duration);
		return super.createOutAction(duration);
	}

	/** Leaves the dimming to the shade below, if it did it so far. */
	private giveWay(duration: number): void {
		const index = shades.indexOf(this);
		if (index < 0) return;
		shades.splice(index, 1);
		if (index === shades.length) shades.at(-1)?.fadeTo(this._originOpacity, duration);
	}

	private fadeTo(opacity: number, duration: number): void {
		this.tween?.stop();
		this.tween = duration > 0 ? tween(this.node).to(duration, { opacity }) : null;
		if (this.tween) void this.tween.start();
		else this.node.opacity = opacity;
	}
}

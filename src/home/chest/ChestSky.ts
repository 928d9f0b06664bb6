import { headFromTop } from "../../battle/world/measures";
import { component, Widget } from "../../engine";

/** Where the chest flies on tall screens, from their upper edge. */
const LOWEST_TOP = 236;
/** The money at the upper edge stays free. */
const HIGHEST_TOP = 60;
/** What the chest takes up between the top of its flight and the bottom. */
const FLIGHT = 240;
const SMALLEST = 0.5;

/** Keeps the chest's flight above the hero's head. Where the sky is low, the chest is smaller. */
@component("ChestSky")
export class ChestSky extends Widget {
	override updateAlignment(): void {
		const head = headFromTop();
		const scale = Math.max(SMALLEST, Math.min((head - HIGHEST_TOP) / FLIGHT, 1));
		this.node.scale = scale;
		this.top = Math.max(HIGHEST_TOP, Math.min(head - FLIGHT * scale, LOWEST_TOP));
		super.updateAlignment();
	}
}

/** The layers of the game's screen that hold views, from back to front. */
export enum ViewLayer {
	/** Belongs to the fight, as the coins do: pages cover both. */
	Banners = 0,
	Coins = 1,
	Views = 2,
}

/** What the node of a layer is called. */
export function nameOfLayer(layer: ViewLayer): string {
	return `priority${layer}`;
}

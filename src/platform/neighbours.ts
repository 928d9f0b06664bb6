/** What ads depend on; built on top of the platform. */
export interface PlatformNeighbours {
	levels: { readonly currNormalLevel: number };
	guide: { isInGuide(): boolean };
	/** Tells the player something in passing. */
	toast: { tip(text: string): unknown };
}

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: PlatformNeighbours = {
	levels: { currNormalLevel: 1 },
	guide: { isInGuide: () => false },
	toast: { tip: () => {} },
};

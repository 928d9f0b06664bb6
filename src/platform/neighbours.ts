/** What the pace of ads depends on; built on top of the platform. */
export interface PlatformNeighbours {
	levels: { readonly currNormalLevel: number };
	guide: { isInGuide(): boolean };
}

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: PlatformNeighbours = {
	levels: { currNormalLevel: 1 },
	guide: { isInGuide: () => false },
};

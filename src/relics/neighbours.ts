/** What relics and rings need of views that are built on top of them. */
export interface RelicNeighbours {
	/** The popup that shows what the player has just got. */
	rewards: { open(items: readonly { readonly id: number; readonly count: number }[], reason: string): unknown };
}

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: RelicNeighbours = { rewards: { open: () => null } };

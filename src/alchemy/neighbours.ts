/** What alchemy needs of features that are not built yet. */
export interface AlchemyNeighbours {
	/** Its heroes can't be made while it runs. */
	sevenChallenge: { readonly isOpen: boolean };
}

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: AlchemyNeighbours = { sevenChallenge: { isOpen: false } };

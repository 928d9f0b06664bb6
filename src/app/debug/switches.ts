/** What a running game looks up here and there while developers try things out. Players keep what stands here. */
export const switches = {
	/** Whoever is born falls at the first hit. */
	isMiao: false,
	/** Nobody takes damage. */
	isWudi: false,
	/** Skills are ready at once. */
	isNoCd: false,
	/** Every rival of a ranking gains points at each refresh. */
	isRankRefreshNoRandom: false,
	/** Whether each gain of coins, and each wave won, is reported. */
	reportGetGold: true,
	reportLevelComplete: true,
};

import type { SUMMON_TYPE } from "../core";

/** What heroes and toys need of the store, which is built on top of them. */
export interface HeroNeighbours {
	summon: { getLvData(type: SUMMON_TYPE): { readonly level?: number } | undefined };
	/** The season's pass, 0 for none. */
	pass: { readonly passId: number };
}

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: HeroNeighbours = { summon: { getLvData: () => undefined }, pass: { passId: 0 } };

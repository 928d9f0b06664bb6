import type { PROP_TYPE } from "../core";

/** A ring in the player's bag, as far as a parade is concerned. */
export interface ParadeRing {
	/** Changes with the quality. */
	readonly id: number;
	readonly originId: number;
	readonly quality: number;
	readonly ringLevel: number;
	readonly propData: readonly RingProp[];
}

export interface RingProp {
	readonly propId: PROP_TYPE;
	readonly value: number;
}

/** What the battle modes need of managers that are built on top of them, or not at all yet. */
export interface ModeNeighbours {
	/** The bag with the rings that parades have made. */
	rings: {
		isRingFull(): boolean;
		getRingData(ringId: number): ParadeRing | null;
		getLastRingData(): ParadeRing | null;
		createRing(ring: Pick<ParadeRing, "quality" | "ringLevel">): ParadeRing;
		addRingProp(ringId: number, prop: RingProp): void;
		/** Answers the new id. */
		lvUpRingQuality(ringId: number): number;
		getPropListString(ringId: number): string;
	};
	/** The stalls of the Summer Fair, one for each ranking. */
	rankShop: {
		Init(rankId: number): void;
		dayReset(rankId: number): void;
		endRankShop(rankId: number): void;
		freshItems(rankId: number): void;
	};
	/** Switches of the debug panel. */
	debug: {
		/** Every try of a rival succeeds. */
		readonly isRankRefreshNoRandom: boolean;
	};
}

const nothing = (): void => {};

/** Neutral until `src/app` introduces the real ones. */
export const neighbours: ModeNeighbours = {
	rings: {
		isRingFull: () => false,
		getRingData: () => null,
		getLastRingData: () => null,
		createRing: (ring) => ({ id: 0, originId: 0, propData: [], ...ring }),
		addRingProp: nothing,
		lvUpRingQuality: (ringId) => ringId,
		getPropListString: () => "",
	},
	rankShop: { Init: nothing, dayReset: nothing, endRankShop: nothing, freshItems: nothing },
	debug: { isRankRefreshNoRandom: false },
};

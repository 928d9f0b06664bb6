import type { LegionUpType } from "../../core";
import type { PropAddation } from "../../player";
import type { LegionOffer } from "../../tables";
import type { ParadeGift } from "./paradeGifts";

export const NO_RING = -1;

/** The boon that was chosen for a wave. */
export interface LegionChoice {
	readonly waveData: LegionOffer;
	/** Captain and members; only the first choice of a parade knows it. */
	readonly heroNum?: number;
}

/** What a boon adds to the player. */
export interface Bonus {
	readonly upType: LegionUpType;
	readonly addation: PropAddation;
}

/** How one parade stands. The next one has a run of its own, so that nothing is left over from the last. */
export class ParadeRun {
	/** From 0. */
	wave = 0;
	/** Enemies are in the way, or about to come. Otherwise a choice is due … */
	isWaveOn = false;
	/** … after so many seconds, in which the player enjoys a cleared field. */
	cheer = 0;
	/** The squad has joined its captain. */
	isLinedUp = false;
	choice: LegionChoice | null = null;
	/** What the ring has won with the last wave, until the player has seen it. */
	news: LegionChoice | null = null;
	/** The ring that the parade makes. */
	ringId = NO_RING;
	bonuses: Bonus[] = [];
	/** What a won parade has brought home besides, as soon as it is paid. */
	gifts: readonly ParadeGift[] | null = null;
	/** Watched for other boons before this wave. */
	videos = 0;

	constructor(
		/** The one that is played; winning may raise the player's. */
		readonly difficulty = 1,
		readonly maxWave = 0,
	) {}

	get isLastWave(): boolean {
		return this.wave + 1 >= this.maxWave;
	}
}

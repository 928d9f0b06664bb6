import type { GEAR_TYPE } from "../core";

/** A card that the player owns: a weapon, an armour, a partner or a skill. */
export interface Card {
	readonly id: number;
	/** Of gear only. */
	readonly type?: GEAR_TYPE;
	level: number;
	/** Copies that wait to be spent on levels and merges. */
	count: number;
	/** Copies that ever came. */
	total: number;
}

/** One copy, or as many as it says. */
export type Grant = number | { readonly id: number; readonly count?: number };

/** A card of the game, and what the player has of it. */
export interface CatalogueEntry<Row> {
	readonly cfg: Row;
	readonly data: Readonly<Card> | undefined;
}

/** How far a card is on its way to the next level, or at the last one to the next card. */
export interface CardProgress {
	readonly level: number;
	readonly count: number;
	/** Copies that the next step takes; none if there is no such step. */
	readonly needed: number;
	readonly isMax: boolean;
	/** It can be raised or merged now. */
	readonly canGrow: boolean;
}

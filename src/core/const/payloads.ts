/** A card has risen; from 0 if it is new. */
export interface LevelChange {
	readonly id: number;
	readonly prev: number;
	readonly curr: number;
}

/** Copies of one card have become `count` copies of the next. */
export interface Merge {
	readonly id: number;
	readonly prev: number;
	readonly count: number;
}

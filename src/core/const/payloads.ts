import type { Amount } from "../numbers/decimal";
import type { PROP_TYPE } from "./enums";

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

/** A bonus that a hero's level has brought. */
export interface UnlockedProp {
	readonly prop: PROP_TYPE;
	readonly value: Amount;
}

import type { Tables } from "../../../src/tables";

/** What the tables may name besides each other: all that the other sources hold. */
export interface Inventory {
	/** Texts by language and id. */
	readonly texts: Readonly<Record<string, Readonly<Record<string, string>>>>;
	/** Pictures, rigs, sounds and prefabs of the bundle "Game", as "kind path". */
	readonly assets: ReadonlySet<string>;
	/** Tables that the game reads as they are, by path below "Cfgs". */
	readonly plain: Readonly<Record<string, unknown>>;
	/** Clips of the shared effect rig. */
	readonly effects: ReadonlySet<string>;
	/** Component classes of the game by their registered names. */
	readonly components: ReadonlySet<string>;
}

export type TableSources = Readonly<Partial<Record<keyof Tables, unknown>>>;

import type { Entry } from "./types";

/** A text in every language of the game. */
export interface Text {
	readonly en: string;
	readonly zh: string;
}
/** The texts of one topic by their language ids. */
export type Texts = Readonly<Record<string, Text>>;

/** The language id of an entry's name, which is also the name of its icon: "hero_wick". */
export function nameId(kind: string, entry: Pick<Entry, "key">): string {
	return `${kind}_${entry.key}`;
}

/** The names of the world's people and things, ready for the language packs. */
export function namesOf(kind: string, entries: readonly Entry[]): Texts {
	return Object.fromEntries(entries.map((entry) => [nameId(kind, entry), { en: entry.en, zh: entry.zh }]));
}

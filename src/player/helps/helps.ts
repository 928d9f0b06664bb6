import { type Amount, GlobalEvent, NumberPlus, textOf } from "../../core";
import { globalEvents } from "../../engine";
import { isWayOpen } from "../unlocks/places";

/** Something that would make the player stronger now, or that waits for him. */
export interface Help {
	/** How much of it there is, 0 for none; its sentence may name the number. */
	count(): Amount;
	/** What exactly it is, where its sentence names that. */
	what?(): string;
	/** By what share it would make him stronger: 0.25 is a quarter. It is asked only while there is something. */
	worth(): number;
	/** The places that lead from the main screen to its button, for the hand. */
	way(): readonly number[];
	/** Whether it takes a film now: the hand leads there only who has asked for it. */
	costsFilm?(): boolean;
}

/** By how much a reward or a present makes one stronger. */
export const PRESENT = 0.01;

/**
 * All that can help, by name. Each feature adds what it has beside its manager; the sentence "help_" and the name says it.
 * The advice after a defeat and the hand know nothing else.
 */
export const helps: Record<string, Help> = {};

/** Whether there is something to it at this moment, and the player can get there. */
export function isHelpful(name: string): boolean {
	const { count, way } = helps[name]!;
	return NumberPlus.compare(count(), 1) && isWayOpen(way());
}

/** What helps at this moment, that which is worth most first; or only what passes a test. */
export function currentHelps(isWelcome: (name: string) => boolean = () => true): string[] {
	const rated = Object.keys(helps)
		.filter((name) => isHelpful(name) && isWelcome(name))
		.map((name) => ({ name, worth: helps[name]!.worth() }));
	rated.sort((a, b) => b.worth - a.worth);
	return rated.map(({ name }) => name);
}

export function helpText(name: string): string {
	const { count, what } = helps[name]!;
	return textOf(`help_${name}`, { count: NumberPlus.toFixed(count(), 0), what: what?.() ?? "" });
}

/** Lets the hand lead the player there. */
export function leadToHelp(name: string): void {
	globalEvents.emit(GlobalEvent.LeadToHelp, name);
}

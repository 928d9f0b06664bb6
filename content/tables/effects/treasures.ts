import type { PROP_TYPE } from "../../../src/core";
import { type Effect, skillId, tagId } from "./relics";

/*
 * What an equipped treasure can do, told as for the relics. Treasures lean on company: most of them ask who is along.
 */

function make(effect: string, effectParams: readonly number[] = [], skill?: string): Effect {
	return { effect, effectParams, skillId: skill ? skillId(skill) : 0 };
}

/** The attribute is higher by `value`. */
export const gives = (prop: PROP_TYPE) => make("Treasure0003", [prop]);
/** Every partner of a kind adds `value` to the attribute. */
export const givesPer = (tag: string, prop: PROP_TYPE) => make("Treasure0002", [tagId(tag), prop]);
/** The attribute is higher by `value` while so many partners of a kind are along. */
export const givesWith = (tag: string, count: number, prop: PROP_TYPE) =>
	make("Treasure0004", [tagId(tag), count, prop]);

/** A skill goes off by itself every `value` seconds while so many partners of a kind are along. */
export const castsWith = (tag: string, count: number, skill: string) =>
	make("Treasure0005", [tagId(tag), count, skillId(skill)]);

/** The card hits `value` percent harder. */
export const strengthens = (skill: string) => make("Treasure0001", [], skill);
/** The same, while so many partners of a kind are along. */
export const strengthensWith = (tag: string, count: number, skill: string) =>
	make("Treasure0006", [tagId(tag), count], skill);
/** Every so many strikes of the card, one is `value` percent harder. */
export const surprises = (skill: string, every: number) => make("Treasure0007", [every], skill);
/** Every partner of a kind adds `value` to the strength of those whom the card calls, in percent of the hero's attack. */
export const drills = (tag: string, skill: string) => make("Treasure0008", [tagId(tag)], skill);

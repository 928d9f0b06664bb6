import type { PROP_TYPE } from "../../../src/core";
import { heroSkills, partnerTags, skillCards } from "../../world";

/*
 * What an equipped relic can do. Each effect is carried out by the component that it names and reads the figures given
 * here; "value" below is the relic's own figure, which grows with its level.
 */

export interface Effect {
	readonly effect: string;
	readonly effectParams: readonly number[];
	/** The skill that asks the component for its answer, or that the component adds. */
	readonly skillId: number;
}

export const tagId = (key: string) => partnerTags.find((tag) => tag.key === key)!.id;
export const skillId = (key: string) => [...heroSkills, ...skillCards].find((skill) => skill.key === key)!.id;

function make(effect: string, effectParams: readonly number[] = [], skill?: string): Effect {
	return { effect, effectParams, skillId: skill ? skillId(skill) : 0 };
}

// Skills of its own

/** The skill goes off by itself every `value` seconds. */
export const casts = (skill: string) => make("Relic0004", [], skill);
/** The same, while so many partners of a kind are along. */
export const castsWith = (tag: string, count: number, skill: string) => make("Relic0002", [tagId(tag), count], skill);

// A card played better

/** The card is ready again `value` percent sooner. */
export const hurries = (skill: string) => make("Relic0001", [], skill);
/** The card strikes more often: each 100 of `value` is a strike for certain, the rest is the chance of one more. */
export const strikesAgain = (skill: string) => make("Relic0005", [], skill);
/** The card keeps shooting `value` percent longer. */
export const lasts = (skill: string) => make("Relic0008", [], skill);
/** The card hits `value` percent harder. */
export const strengthens = (skill: string) => make("Relic0015", [], skill);
/** While the card's blessing lasts, the attribute is higher by `value`. */
export const sweetens = (skill: string, prop: PROP_TYPE) => make("Relic0017", [prop], skill);
/** The card shoots twice at once with a chance of `value` percent; above 100, twice for certain and perhaps three times. */
export const doubles = (skill: string) => make("Relic0019", [], skill);
/** Every so many strikes of the card, one is `value` percent harder. */
export const surprises = (skill: string, every: number) => make("Relic0020", [every], skill);

// All skills

/** Each skill that goes off raises the attribute by `value` for so many seconds. */
export const rouses = (prop: PROP_TYPE, seconds: number) => make("Relic0014", [prop, seconds]);
/** When a boss appears, all cards are ready at once, with a chance of `value` percent. */
export const prepares = () => make("Relic0018");
/** Each skill that goes off takes `value` seconds off the wait of so many others. */
export const handsOn = (count: number) => make("Relic0026", [count]);

// Attributes

/** The attribute is higher by `value`. */
export const gives = (prop: PROP_TYPE) => make("Relic0009", [prop]);
/** Every partner of a kind adds `value` to the attribute. */
export const givesPer = (tag: string, prop: PROP_TYPE) => make("Relic0022", [tagId(tag), prop]);
/** Every relic found adds `value` to the attribute. */
export const givesPerRelic = (prop: PROP_TYPE) => make("Relic0024", [prop]);
/** `value` percent of one attribute count for another, too. */
export const countsAs = (from: PROP_TYPE, to: PROP_TYPE) => make("Relic0025", [from, to]);
/** `value` percent of the hero's health are added to the attack. */
export const bravery = () => make("Relic0027");
/** Strong partners grow to this size, and their attack by `value` percent. */
export const promotes = (size: number) => make("Relic0013", [tagId("strong"), size]);

// The course of a fight

/** Enemies walk `value` percent slower while so many partners of a kind are along. */
export const slowsWith = (tag: string, count: number) => make("Relic0003", [tagId(tag), count]);
/** Every enemy that falls gives the hero `value` percent of his health back. */
export const comforts = () => make("Relic0006");
/** The time for a boss is `value` seconds longer. */
export const waits = () => make("Relic0007");
/** Every so many enemies that fall, all others on the screen are hit for `value` percent of the hero's attack. */
export const bursts = (every: number) => make("Relic0012", [every]);
/** Bosses arrive with `value` percent of their health gone. */
export const scares = () => make("Relic0016");

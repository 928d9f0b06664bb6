import { expect, it } from "vitest";
import relic from "../tables/relic";
import treasure from "../tables/treasure";
import { type Entry, partnerTags, skillCards, type Text } from "../world";
import relicTexts from "./relics";
import treasureTexts from "./treasures";

const texts: Readonly<Record<string, Text>> = { ...relicTexts, ...treasureTexts };
/** Effects that look for partners of the kind that their first figure names. */
const looksForPartners = /Relic00(02|03|13|22)|Treasure000[24568]/;

const rows = [...Object.values(relic), ...Object.values(treasure)].map(
	({ name, desc, effect, effectParams, skillId }) => {
		const meant: readonly (Entry | undefined)[] = [
			skillCards.find(({ id }) => id === skillId),
			looksForPartners.test(effect) ? partnerTags.find(({ id }) => id === effectParams[0]) : undefined,
		];
		return { name, desc, meant: meant.filter((entry) => entry !== undefined) };
	},
);

// A player must find the card and the partners under the very names that the text uses.
it.each(rows)("the text of $name names what it takes", ({ desc, meant }) => {
	for (const language of ["en", "zh"] as const) {
		expect(texts[desc][language]).toContain("%{value}");
		for (const entry of meant) expect(texts[desc][language]).toContain(entry[language]);
	}
});

/*
 * Plays through a whole collection, find by find, and checks that each find paid for in
 * `relicCost` still has a new relic to bring. `pool` works out the candidates from the relics
 * owned so far, and three ways of picking stand in for luck.
 */
import { expect, it } from "vitest";
import type { RelicRow } from "../../src/tables";
import relic from "./relic";
import relicCost from "./relicCost";

const relics: readonly RelicRow[] = Object.values(relic);
const ofType = (type: number) => relics.filter((row) => row.type === type);

/** What the next find may bring to somebody who owns these. */
function pool(owned: ReadonlySet<number>): readonly number[] {
	// Rows exist for 0 up to one less than the number of relics, so a full collection must not be
	// passed in.
	const { relicId } = relicCost[owned.size];
	if (relicId.length) return relicId;
	// Relics fixed for a later find stay out of the draw, or that later row would bring a
	// duplicate.
	const promised = Object.entries(relicCost).flatMap(([found, row]) => (Number(found) > owned.size ? row.relicId : []));
	const isOwned = ({ id }: RelicRow) => owned.has(id);
	// A relic with a `pre` waits until the whole type of that number is owned; a type above 1
	// opens with one relic of the type below.
	return relics
		.filter((row) => !isOwned(row) && !promised.includes(row.id))
		.filter(({ pre }) => pre === 0 || ofType(pre).every(isOwned))
		.filter(({ type }) => type === 1 || ofType(type - 1).some(isOwned))
		.map(({ id }) => id);
}

// A find is paid before it is drawn: whoever finds nothing has lost his forks.
it.each([
	["the first", (ids: readonly number[]) => ids[0]],
	["the last", (ids: readonly number[]) => ids.at(-1)!],
	["any", (ids: readonly number[], found: number) => ids[(found * 7) % ids.length]],
])("always leaves something to find, if luck picks %s", (_which, pick) => {
	const owned = new Set<number>();
	while (owned.size < relics.length) {
		// An empty pool makes every pick undefined, which the next check reports as a missing
		// relic.
		const found = pick(pool(owned), owned.size);
		expect(relic).toHaveProperty(String(found));
		expect(owned).not.toContain(found);
		owned.add(found);
	}
});

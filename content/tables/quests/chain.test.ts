/*
 * Checks the finished quest table for repeated keys and for old chain places that lead nowhere or
 * backwards.
 */
import { expect, it } from "vitest";
import quest from "../quest";
import { oldChain } from "./oldChain";

it("gives every quest a key of its own", () => {
	const keys = Object.values(quest).map(({ key }) => key);
	expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});

it("has a place for everybody who was at a quest of the first chain", () => {
	// A quest gets its oldId by name, so an old name that no chain quest bears now gives undefined
	// here.
	const places = oldChain.map((_, place) => Object.values(quest).find(({ oldId }) => oldId === 20001 + place)?.id);
	expect(places).not.toContain(undefined);
	expect(places).toEqual(places.toSorted((a, b) => a! - b!));
});

/*
 * Checks that a shortened table comes back in full, and that a repeated field is really left out
 * of the stored row.
 */
import { expect, test } from "vitest";
import { completed, shortened } from "./shortRows";

test.each([
	[
		"rows that repeat the one before",
		{ 1: { gear: ["7|1"], hp: 1 }, 2: { gear: ["7|1"], hp: 2 }, 3: { gear: ["8|1"], hp: 2 } },
	],
	[
		"rows with other fields than the one before",
		{ 1: { wave: ["11001|5"], hp: 1 }, 2: { hp: 1 }, 3: { hp: 1, boss: 1 } },
	],
	["groups of rows", { 1: { 1: { cost: "17A" }, 2: { cost: "17A" } }, 2: { 1: { cost: "17A" }, 2: { cost: "18A" } } }],
	["figures instead of rows", { 1: 5, 2: 5, 3: { hp: 5 } }],
	["a list", [{ hp: "1234567" }, { hp: "1234567" }]],
])("%s are the same after the way through the bundle", (_what, table) => {
	// The detour through JSON text matches how a table is stored, so nothing may depend on shared
	// objects.
	expect(completed(JSON.parse(JSON.stringify(shortened(table))))).toEqual(table);
});

test("what repeats is stored once", () => {
	const gear = ["11101|10", "11102|10"];
	// Row 2 points one row back for `gear` and keeps just `hp`, which differs.
	expect(shortened({ 1: { gear, hp: 1 }, 2: { gear, hp: 2 } })).toEqual({ 1: { gear, hp: 1 }, 2: { "+": 1, hp: 2 } });
});

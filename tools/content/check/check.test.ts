/*
 * Runs the check over the game's own tables and then over copies that are spoilt in one place, so
 * that the tests show both that the real tables pass and that a given fault is told. The content
 * is read once, before the tests, and shared by them; whoever spoils it works on a clone, so the
 * tests can run in any order. The tests of mine layouts stand apart from this and call
 * `checkLayout` with small layouts written by hand.
 */
import { beforeAll, describe, expect, it } from "vitest";
import { effects } from "../../../content/world";
import { UNLOCKSYS_ID } from "../../../src/core";
import type { Tables } from "../../../src/tables";
import readData from "../jobs/readData";
import { checkTables, type Inventory } from ".";
import { checkLayout } from "./layouts";

/**
 * Takes `readonly` away at each depth, because the tests assign to fields of rows and delete them.
 */
type Draft<T> = { -readonly [K in keyof T]: Draft<T[K]> };
interface Content {
	tables: Draft<Tables>;
	inventory: Inventory & { texts: Record<string, Record<string, string>> };
}

let content: Content;

beforeAll(async () => {
	const { tables, texts, plain } = await readData("content");
	// No assets and no components are known here. Whatever the tables name of them becomes a
	// finding of kind "art", which is a fault only when the check is asked for completeness.
	const nothing = new Set<string>();
	const clips = new Set(Object.keys(effects));
	const inventory = { texts, plain, assets: nothing, effects: clips, components: nothing };
	content = { tables: tables as unknown as Draft<Tables>, inventory };
}, 60_000);

/**
 * Unlike `checkTables` itself, this takes the art for incomplete unless told otherwise. Each fault
 * becomes one string, so that lists of faults can be compared and searched.
 */
function faultsOf({ tables, inventory }: Content, isComplete = false): string[] {
	return checkTables(tables, inventory, isComplete).faults.map(({ at, what }) => `${at}: ${what}`);
}

/** What the check says in addition when the game's own tables are spoilt. */
function planted(spoil: (content: Content) => void): string {
	// The clone must be deep: a shallow copy would share its rows with `content` and spoil them
	// for the tests that follow.
	const spoilt = structuredClone(content);
	spoil(spoilt);
	// Faults are compared as whole lines, so a line that merely gains another row through the
	// spoiling counts as new too.
	const before = faultsOf(content);
	return faultsOf(spoilt)
		.filter((fault) => !before.includes(fault))
		.join("\n");
}

it("finds nothing wrong with the tables of the game", () => {
	expect(faultsOf(content)).toEqual([]);
});

describe("the check of the tables finds", () => {
	// Each case has a name, a function that spoils the clone and a piece of the expected message.
	// A piece is enough, since one spoilt value may break further rules and add lines of its own.
	// `NaN` is expected as "null" because the message is built with `JSON.stringify`.
	it.each<[string, (content: Content) => void, string]>([
		[
			"a wrong id",
			({ tables }) => (tables.enemy[11004].bulletId = 99999),
			'11004: bulletId 99999 is no row of "bullet"',
		],
		[
			"a missing text",
			({ tables, inventory }) => delete inventory.texts.zh[tables.skill[21101].name],
			"names texts that content/texts lacks: skill_candledrop",
		],
		[
			"a gap that nobody fills",
			({ tables, inventory }) => (inventory.texts.zh[tables.skill[21101].desc] += "%{damage}%"),
			"has %{damage}, which nobody fills",
		],
		["a gap in levels", ({ tables }) => delete tables.level[400], "has a gap: 400 is missing before 401"],
		[
			"a gap in levels of a quality",
			({ tables }) => delete tables.skillLevel[3][7],
			"3: has a gap: 7 is missing before 8",
		],
		[
			"a figure that is no number",
			({ tables }) => (tables.hero[41101].speed = Number.NaN),
			"41101: speed null is no number",
		],
		[
			"an amount without a known unit",
			({ tables }) => (tables.level[5].multiHP = "1.5ZZ"),
			'5: multiHP "1.5ZZ" is no amount',
		],
		[
			"a number that cannot be exact",
			({ tables }) => (tables.level[5].obtain = 2 ** 60),
			"5: obtain 1152921504606847000 is no amount",
		],
		[
			"a forgotten field",
			({ tables }) => delete (tables.hero[41101] as Partial<Draft<Tables["hero"][1]>>).speed,
			"41101: speed is missing",
		],
		["a missing table", ({ tables }) => Reflect.deleteProperty(tables, "quest"), "content/tables/quest: is missing"],
		["a leap in prices", ({ tables }) => (tables.propLevel[100].ATK = 5), "without a leap; not so: ATK"],
		["a misspelt field", ({ tables }) => Object.assign(tables.hero[41101], { sped: 3 }), "41101: sped is no field"],
		["a wrong enemy in a wave", ({ tables }) => (tables.level[5].wave1 = ["9|3"]), '5: wave1.0 9 is no row of "enemy"'],
	])("%s", (_what, spoil, fault) => {
		expect(planted(spoil)).toContain(fault);
	});
});

it("tells which row breaks a rule between tables", () => {
	const fault = "hero: nobody else is there from the start; not so: 42101";
	expect(planted(({ tables }) => (tables.hero[42101].unlockType = 0))).toContain(fault);
});

it("notices a quest that asks for skills before there are any", () => {
	const fault = "quest: the chain asks for nothing before it has led there; not so: 20011";
	expect(
		planted(({ tables }) => {
			// The row is sought by its system and not by its key, so the test holds wherever the
			// row stands, as long as there is one.
			const skills = Object.values(tables.levelUnlock).find(({ type }) => type === UNLOCKSYS_ID.Skill)!;
			skills.unlockValue = 9;
		}),
	).toContain(fault);
});

it("forgives pictures that are still to be made, until all should be there", () => {
	const picture = "there is no frame UI/Images/Icon/Icon/hero_wick";
	// The same tables are checked twice: the missing frame is merely pending the first time and a
	// fault the second.
	expect(faultsOf(content).join()).not.toContain(picture);
	expect(faultsOf(content, true).join()).toContain(picture);
});

describe("a layout of the mine", () => {
	// Item 0, tile 2, mark -1: soil with nothing in it. `row` fills up with such cells to six, so
	// a case needs to write just the cells it is about.
	const soil = [0, 2, -1];
	const row = (...cells: number[][]) => [...cells, ...Array.from({ length: 6 - cells.length }, () => soil)];

	// In the first case [11,3,0] begins a block of tile 3, which is two cells wide and two rows
	// high: its right cell has mark -1, the cell below the beginning has mark 1. Without a cell of
	// mark 0 nothing covers [0,3,-1], and tile 3 outside a block is refused.
	it.each<[string, unknown, string[]]>([
		[
			"may have finds in soil and blocks",
			[row([4, 2, -1], [11, 3, 0], [0, 3, -1]), row([0, 1, -1], [0, 3, 1], [12, 3, -1])],
			[],
		],
		["has six cells a row", [row(), [soil]], ["row 2 is not 6 cells of three whole numbers"]],
		["has nothing in rocks", [row([4, 1, -1])], ["row 1, cell 1: [4,1,-1] cannot stand there"]],
		["has whole blocks", [row([0, 3, 0], [0, 3, -1])], []],
		["has no block without a beginning", [row([0, 3, -1])], ["row 1, cell 1: [0,3,-1] cannot stand there"]],
	])("%s", (_what, layout, faults) => {
		expect(checkLayout(layout)).toEqual(faults);
	});
});

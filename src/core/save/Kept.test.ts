/*
 * Checks `Kept` values and the forms that read and write them against the `LocalStorage` of a
 * started test game. The tests put raw data into the save, read it through a form, change it, and
 * look at what the save holds afterwards. Three kinds of stored data are told apart: older shapes
 * that are converted silently, unreadable ones that are set aside with a notice to the player, and
 * entries with unknown ids that are hidden but kept.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { captureLog, startTestGame, type TestGame } from "../testing";
import * as form from "./forms";
import { Kept } from "./Kept";
import { LocalStorage } from "./LocalStorage";

/**
 * Stored as a list in the order of these fields: level 3 with exp 20 is [3, 20]. Changing the
 * order would change the meaning of saved records.
 */
const hero = form.packed({ level: form.level(form.noTop), exp: form.number() });
const KNOWN = [1, 2];
/**
 * Stands for the game's own tables: any other id counts as one from a newer version.
 */
const isInGame = (id: number) => KNOWN.includes(id);
const told = vi.fn();

let game: TestGame;

beforeEach(async () => {
	game = await startTestGame();
	captureLog();
	// The mock is shared by all tests, so calls from the one before must go.
	told.mockClear();
	game.app.getComponent(LocalStorage)!.onTrouble = told;
});

it("to change a value is to save it", () => {
	const heroes = new Kept("heroes", form.byId(hero));
	const level = new Kept("level", form.number(1));
	expect([heroes.value.size, level.value, heroes.isStored]).toEqual([0, 1, false]);
	// `change` hands back what its callback returns, here the map itself.
	const first = heroes.change((all) => all.set(7, { level: 3, exp: 20 })).get(7)!;
	level.value++;
	expect(LocalStorage.snapshot()).toMatchObject({ heroes: { 7: [3, 20] }, level: 2 });

	heroes.change(() => first.exp++);
	expect(heroes.value.get(7)).toBe(first); // whoever shows a record sees it change
	// A second `Kept` on the same key shows that the change inside the record reached the save,
	// not just the object in memory.
	expect(new Kept("heroes", form.byId(hero)).value.get(7)).toEqual({ level: 3, exp: 21 });
});

it("a value follows the save, when it is set back or another one is loaded", () => {
	const names = new Kept("names", form.list(form.text()));
	names.value = ["Ann"];
	const before = LocalStorage.snapshot();
	names.change((all) => all.push("Ben"));
	LocalStorage.restore(before);
	expect(names.value).toEqual(["Ann"]);
	names.clear();
	expect(names.value).toEqual([]);
});

// Each row holds the form, the stored data and the value expected from it. A record shorter than
// its form gets the first values for the missing fields: [4] reads as level 4, exp 0.
it.each<[string, form.Form<unknown>, unknown, unknown]>([
	["numbers that were texts", form.list(form.number()), ["5", 6, null], [5, 6, 0]],
	["switches of all kinds", form.list(form.flag()), [1, "true", true, 0, "false"], [true, true, true, false, false]],
	["amounts beyond all numbers", form.amount(), `1${"0".repeat(400)}`, `1${"0".repeat(400)}`],
	["records of an older, shorter form", hero, [4], { level: 4, exp: 0 }],
	["records that were stored whole", hero, { exp: 9, level: 4 }, { level: 4, exp: 9 }],
	["texts that hold a record", form.json(hero), "[4,9]", { level: 4, exp: 9 }],
	["an empty text, which holds no record", hero, "", { level: 1, exp: 0 }],
	["an empty text, which holds no list", form.list(hero), "", []],
	["moments", form.moment(), "1999-12-31T23:00:00+00:00", Date.UTC(1999, 11, 31, 23)],
	["a moment that was never", form.moment(), "", null],
])("reads %s", (_case, shape, stored, value) => {
	LocalStorage.setItem("key", stored);
	expect(new Kept("key", shape).value).toEqual(value);
	// Converting an older shape is no trouble, so the player hears nothing.
	expect(told).not.toHaveBeenCalled();
});

it.each<[string, form.Form<unknown>, unknown]>([
	["a number in place of a record", form.byId(hero), 7],
	["a record in place of a list", form.list(hero), { 1: [1, 2] }],
	["an empty entry in a list", form.list(hero), [[1, 2], null]],
	["a text where a number belongs", form.byId(hero), { 1: ["rubbish", 2] }],
	["an id that is none", form.byId(hero), { a: [1, 2] }],
	["a text that is no JSON", form.json(form.list(hero)), "rubbish"],
	["no amount", form.fields({ coins: form.amount() }), { coins: "1.2.3" }],
])("%s is set aside: it begins anew, and the player is told once", (_case, shape, stored) => {
	LocalStorage.setItem("other", 1);
	// Two unreadable keys in one game, to show that the player is still told only once.
	for (const key of ["one", "two"]) {
		LocalStorage.setItem(key, stored);
		const kept = new Kept(key, shape);
		// The new value is written before the old one was ever asked for; even so the stored data
		// must turn up under the key with ".unreadable".
		kept.value = shape.first();
		expect(kept.value).toEqual(shape.first());
		expect(LocalStorage.getItem(`${key}.unreadable`)).toEqual(stored);
	}
	expect(LocalStorage.getItem("other")).toBe(1);
	expect(told.mock.calls).toEqual([["Save_unreadable"]]);
});

it("what only a newer version knows stays untouched, and is there when that returns", () => {
	const stored = {
		cards: { 1: [4, 5], 3: { of: "another form" } },
		bag: [
			[3, 7],
			[2, 7],
		],
		slots: [1, 3, 3],
		trees: { leaves: { 9: [1, 1] }, height: 4 },
		levels: { 1: 9, 2: 9 },
	};
	for (const [key, value] of Object.entries(stored)) LocalStorage.setItem(key, value);
	const cards = new Kept("cards", form.byId(hero, isInGame));
	const toy = form.packed({ id: form.number(), level: form.level(form.noTop) });
	const bag = new Kept(
		"bag",
		form.list(toy, ({ id }) => isInGame(id)),
	);
	const slots = new Kept("slots", form.list(form.idOf(isInGame)));
	const trees = new Kept("trees", form.fields({ leaves: form.byId(hero, isInGame), height: form.number() }));
	// The top level is 5 here, so a stored 9 reads as 5.
	const levels = new Kept("levels", form.byId(form.level(() => 5)));
	expect([...levels.value.values()]).toEqual([5, 5]);
	// Unknown ids drop out of maps and lists. In `slots` the position matters, so an unknown id
	// reads as -1 and keeps its place.
	expect([[...cards.value.keys()], bag.value, slots.value]).toEqual([[1], [{ id: 2, level: 7 }], [1, -1, -1]]);

	cards.change((all) => all.set(2, { level: 1, exp: 0 }).delete(1));
	bag.value = [{ id: 1, level: 1 }];
	// The stored list was [1, 3, 3]. The first place is emptied, the second still holds -1 and so
	// gets its hidden 3 back, and the third is overwritten with 2: [-1, 3, 2].
	slots.value = [-1, -1, 2];
	trees.change((all) => all.height++);
	levels.change((all) => all.set(2, 4));
	// In `bag` the hidden entry follows the known ones, and the known [2, 7] is gone because the
	// new list lacks it. Level 1 was not touched, so its 9 is saved as it was and not as the 5 it
	// reads as.
	expect(LocalStorage.snapshot()).toMatchObject({
		cards: { 2: [1, 0], 3: { of: "another form" } },
		bag: [
			[1, 1],
			[3, 7],
		],
		slots: [-1, 3, 2],
		trees: { leaves: { 9: [1, 1] }, height: 5 },
		levels: { 1: 9, 2: 4 },
	});
	expect(told).not.toHaveBeenCalled();
});

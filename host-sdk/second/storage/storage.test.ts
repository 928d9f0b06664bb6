/*
 * Runs the page script against fake platforms and a fake engine, and looks at the plain records
 * behind the storages to see where data ended up. The first group follows the game's own items
 * through engine.localStorage, the second the player's data through VxStorage. Fake timers let the
 * tests decide when the script's waiting ends: startEngine moves them on by 100 ms, and the slow
 * storage is given its time by hand.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { storageOf } from "../../common/testing";
import { openPage, startEngine } from "../testing";

beforeEach(() => {
	vi.useFakeTimers();
});

/** A storage over these items that answers later. */
function slowStorageOf(items: Record<string, string>) {
	const storage = storageOf(items);
	return {
		getItem: async (key: string) => storage.getItem(key),
		setItem: async (key: string, value: string) => storage.setItem(key, value),
		keys: async () => Object.keys(items),
	};
}

describe("the game's items land in the storage of the platform", () => {
	const platform = () => {
		const items: Record<string, string> = {};
		const storage = storageOf(items);
		return { items, globals: { CgPlatform: { game: { storage } }, GpPlatform: { storage } } };
	};

	// The MG adapter has no storage of its own and uses the page's, as does the web adapter that
	// serves the last codes marked "page".
	test.each([
		["FACG", "platform"],
		["FAGP", "platform"],
		["FAMG", "page"],
		["FAFA", "page"],
		["FA??", "page"],
		[null, "page"],
		["FACZ", "engine"], // its storage answers too late for the engine
	])("%s", async (channelItem, place) => {
		const { items, globals } = platform();
		const { items: pageItems } = await openPage(channelItem, globals);
		const { engine, own } = await startEngine();
		engine.localStorage.setItem("save", "text");
		expect(engine.localStorage.getItem("save")).toBe("text");
		// toEqual ignores undefined members, so this holds only if the text is in the expected
		// place and in neither of the others.
		expect({ platform: items.save, page: pageItems.save, engine: own.save }).toEqual({ [place]: "text" });
		engine.localStorage.removeItem("save");
		expect(engine.localStorage.getItem("save")).toBeNull();
	});

	// The adapter's init reads once before it hands the storage over, so this error ends it while
	// the engine still has its own.
	const forbidden = {
		getItem() {
			throw new Error("SecurityError");
		},
	};
	test.each([
		["its storage is missing", "FACG", {}],
		["its object is missing", "FAGP", {}],
		["the browser forbids storage", "FAFA", { localStorage: forbidden }],
	])("but the engine keeps its own where %s", async (_name, channelItem, globals) => {
		await openPage(channelItem, globals);
		const { engine, own } = await startEngine();
		engine.localStorage.setItem("save", "text");
		expect(own.save).toBe("text");
	});

	test("and where the game has begun before the script: its save would be written over the one there", async () => {
		const { items, globals } = platform();
		const { page } = await openPage("FAGP", globals);
		// An empty object is enough to count as a running scene. The data store is created before
		// the storage is offered to the engine, so the player's data works all the same.
		const { engine } = await startEngine({} as any);
		engine.localStorage.setItem("save", "text");
		expect(items.save).toBeUndefined();
		await page.VxStorage.writeDataAsync({ a: 1 });
		expect(await page.VxStorage.readDataAsync(["a"])).toEqual({ a: 1 });
	});
});

describe("the player's data", () => {
	test("is merged member by member, and written before the call returns", async () => {
		const { page, items } = await openPage("FAFA");
		await startEngine();
		const { VxStorage } = page;
		// Not awaited on purpose: the next check needs both writes to be done by the time the
		// calls return.
		VxStorage.writeDataAsync({ a: { x: 1 }, b: null });
		VxStorage.writeDataAsync({ a: { y: 2 } });
		expect(Object.values(items)).toContain('{"a":{"y":2},"b":null}');
		// b is kept although it is null, c is left out, and so is "constructor", which the record
		// merely inherits.
		expect(await VxStorage.readDataAsync(["a", "b", "c", "constructor"])).toEqual({ a: { y: 2 }, b: null });
		expect(await VxStorage.readDataAsync([])).toEqual({});
	});

	test("loses nothing to writes that overlap in a slow storage", async () => {
		const items: Record<string, string> = {};
		const { page } = await openPage("FACZ");
		const early = page.VxStorage.readDataAsync(["a"]);
		vi.stubGlobal("CzPlatform", { storage: slowStorageOf(items) });
		await vi.advanceTimersByTimeAsync(100);
		expect(await early).toEqual({});
		await Promise.all([page.VxStorage.writeDataAsync({ a: 1 }), page.VxStorage.writeDataAsync({ b: 2 })]);
		// The manager's promises resolve before the slow storage has written anything. Once it
		// has, both members must be there: had both merges read the empty record, the later one
		// would have dropped the other's member.
		expect(items).toEqual({});
		await vi.advanceTimersByTimeAsync(0);
		expect(await page.VxStorage.readDataAsync(["a", "b"])).toEqual({ a: 1, b: 2 });
	});

	test("that can't be read is refused and left as it is", async () => {
		const { page, items } = await openPage("FAFA");
		// Without an engine the adapter's init is still waiting, so there is no data store yet.
		await expect(page.VxStorage.readDataAsync(["a"])).rejects.toThrow("not started");
		await startEngine();
		await page.VxStorage.writeDataAsync({ a: 1 });
		const key = Object.keys(items).find((name) => items[name] === '{"a":1}')!;
		items[key] = "{broken";
		// Merging parses the old text first and fails there, so setItem isn't reached. This call
		// resolves nevertheless; only the read shows the SyntaxError.
		await page.VxStorage.writeDataAsync({ a: 2 });
		await expect(page.VxStorage.readDataAsync(["a"])).rejects.toThrow(SyntaxError);
		expect(items[key]).toBe("{broken");
	});
});

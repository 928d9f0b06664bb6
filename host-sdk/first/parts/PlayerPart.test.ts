/*
 * Checks that the player's data survives a new load of the script, that fields are merged one by
 * one, and what a missing field and a broken record give.
 */
import { expect, test } from "vitest";
import { storageOf } from "../../common/testing";
import { loadSdk } from "../testing";

test("the player's data outlives the page, each field apart", async () => {
	// Both loads keep their items in this object, as two visits to one page would.
	const items = {};
	const first = (await loadSdk(storageOf(items))).VxSdk.player;
	await first.setDataAsync({ save: "old", other: { a: 1 } });
	await first.setDataAsync({ save: "new" });

	const next = (await loadSdk(storageOf(items))).VxSdk.player;
	expect(await next.getDataAsync(["save", "other"])).toEqual({ save: "new", other: { a: 1 } });
});

test("a field never stored reads as nothing stored", async () => {
	const { player } = (await loadSdk()).VxSdk;
	// A plain lookup would find `constructor` on the prototype. The text is `{}` because
	// `JSON.stringify` drops undefined values.
	for (const name of ["save", "constructor"]) expect(JSON.stringify(await player.getDataAsync([name]))).toBe("{}");
});

test("an unreadable record is refused and left as it is", async () => {
	const items: Record<string, string> = {};
	const { player } = (await loadSdk(storageOf(items))).VxSdk;
	await player.setDataAsync({ save: "text" });
	// Taken from the storage, so the test doesn't depend on the key's name.
	const [key] = Object.keys(items);
	items[key] = "{broken";
	await expect(player.getDataAsync(["save"])).rejects.toThrow(SyntaxError);
	await expect(player.setDataAsync({ save: "new" })).rejects.toThrow(SyntaxError);
	// The write has to fail while reading, before it replaces anything.
	expect(items[key]).toBe("{broken");
});

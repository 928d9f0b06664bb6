/*
 * Loads the SDK script afresh for each case over a prepared storage and inspects the globals it
 * leaves on the page. The first group varies the stored channel item and checks which `Vx` names
 * appear. The second takes the API object of the default channel, compares its own list of
 * operations with what can really be called, and checks the reasons that refusals carry.
 */
import { describe, expect, test } from "vitest";
import { storageOf } from "../common/testing";
import { loadSdk } from "./testing";

const ALWAYS = ["VxNativeAds", "VxSdkFacade"];
const GAME = [...ALWAYS, "VxSdk", "VxSdkMirror"];
const OTHER_HOST = ["VxAdBridge", "VxAdBridgeMirror", "VxHostApi", "VxHostApiMirror", "VxReport"];

const published = (page: object) => Object.keys(page).filter((name) => name.startsWith("Vx"));

describe("the channel item decides what the page gets", () => {
	test.each([
		[undefined, GAME],
		["FA", GAME],
		["FACG-tail", GAME],
		["MG", [...ALWAYS, ...OTHER_HOST, "VxSdk"]],
		["fa", ALWAYS],
		["F", ALWAYS],
		["", ALWAYS],
	])("%j", async (item, globals) => {
		// An undefined item leaves the key out altogether, which is how the default channel gets
		// tested.
		const page = await loadSdk(storageOf(item === undefined ? {} : { "vx-channel": item }));
		// Both sides are sorted, so the order of publishing doesn't matter.
		expect(published(page).sort()).toEqual(globals.toSorted());
	});

	test("on the other host VxSdk cannot start a game", async () => {
		const { VxSdk, VxHostApi } = await loadSdk(storageOf({ "vx-channel": "MG" }));
		expect(VxSdk.initializeAsync).toBeUndefined();
		expect(await VxHostApi.initializeAsync()).toBe(true);
	});

	test("forbidden storage counts as no item", async () => {
		const forbidden = () => {
			throw new Error("SecurityError");
		};
		const { VxSdk } = await loadSdk({ getItem: forbidden, setItem: forbidden });
		expect(await VxSdk.initializeAsync()).toBe(true);
		// Unlike the channel lookup, the player's data passes the storage error on to the game.
		await expect(VxSdk.player.getDataAsync(["save"])).rejects.toThrow("SecurityError");
	});
});

describe("the API object", () => {
	test("offers every operation it lists", async () => {
		const { VxSdk } = await loadSdk();
		const listed: string[] = VxSdk.getSupportedAPIs();
		expect(new Set(listed).size).toBe(48);
		expect([3, 4, 15, 37, 47].map((place) => listed[place])).toEqual([
			"getPlatform",
			"getInfoText",
			"queryAsync",
			"signalEnd",
			"commitAsync",
		]);
		for (const name of listed) {
			// Walks a dotted name down from the API object: `a.b` is looked up as `VxSdk.a.b`.
			const operation = name.split(".").reduce((owner, field) => owner[field], VxSdk);
			expect(operation, name).toBeTypeOf("function");
		}
		// Emptying the answered list must not shorten the next answer.
		listed.length = 0;
		expect(VxSdk.getSupportedAPIs()).toHaveLength(48);
	});

	test.each([
		["shareAsync", false],
		["commitAsync", true],
		["getTournamentListAsync", []],
		["player.canSubscribeBotAsync", false],
		["context.createAsync", { code: expect.any(String), message: expect.any(String) }],
		["context.getPlayersAsync", []],
		["requests.requestAsync", { success: false }],
	])("%s refuses by rejecting", async (path, reason) => {
		const { VxSdk } = await loadSdk();
		// Reversing puts the operation first: `context.createAsync` gives the name `createAsync`
		// and the part `context`, while `shareAsync` leaves the part undefined and is called on
		// `VxSdk` itself.
		const [name, part] = path.split(".").reverse();
		const owner = part ? VxSdk[part] : VxSdk;
		await expect(owner[name]()).rejects.toEqual(reason);
	});
});

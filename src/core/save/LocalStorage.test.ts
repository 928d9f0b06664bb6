/*
 * Runs the save table against in-memory storages, a fake cloud and a test engine, from loading and
 * merging copies to writing, refusals and a second tab. Most tests go through `start`, which loads
 * a save, and `end` or `closeTab`, which destroy its node and so make it flush once more. What
 * reached the device is read back by deciphering the raw item, and `troubles` collects what the
 * player would be told. Time moves only when a test runs the engine, so a change stays unwritten
 * until a frame, a microtask while hidden, or the node's end.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { MemoryStorage, Node, setPage, storage, tabStorage } from "../../engine";
import { startTestEngine, type TestEngine } from "../../engine/testing";
import { captureLog } from "../testing";
import type { CloudCopy } from "./CloudWriter";
import { decipher, encipher } from "./cipher";
import { LocalStorage, type SaveTrouble } from "./LocalStorage";

/**
 * Must match what `LocalStorage` builds from its prefix, the name given to `initialize` and its
 * version: "LocalStorage" + "vq" + "1.0.0".
 */
const ITEM = "LocalStoragevq1.0.0";

let engine: TestEngine;
/** What the player was told. */
let troubles: SaveTrouble[];

beforeEach(() => {
	troubles = [];
	engine = startTestEngine();
	captureLog();
});

/** A host whose answers the test decides: each write waits until it is let go. */
class TestCloud {
	stored: Record<string, unknown> = {};
	isRefusingReads = false;
	readonly writes: { table: unknown; land(): void; refuse(): void }[] = [];

	async read(): Promise<Record<string, unknown>> {
		if (this.isRefusingReads) throw new Error("offline");
		return this.stored;
	}

	write(record: Record<string, string>): Promise<void> {
		return new Promise((resolve, reject) => {
			this.writes.push({
				table: read(record[ITEM]),
				// The record reaches `stored` only here, so a write that is never let go leaves
				// the cloud as it was.
				land: () => resolve(void Object.assign(this.stored, record)),
				refuse: () => reject(new Error("refused")),
			});
		});
	}
}

/** The table in a stored text, without the count that says how new it is. */
function read(text: string | null) {
	// `markChanged` raises the count, so tables could not be compared with plain literals if it
	// stayed in.
	const { saveWrites: _, ...table } = JSON.parse(decipher(text!));
	return table;
}
const stored = () => read(storage.getItem(ITEM));
const seal = (table: unknown) => encipher(JSON.stringify(table));

async function start(cloud: CloudCopy | null = null): Promise<LocalStorage> {
	const node = new Node("App");
	engine.scene.addChild(node);
	const save = node.addComponent(LocalStorage);
	// `cloud` and `onTrouble` have to be set before `initialize`, which reads the cloud, may
	// report a lost save and writes the merged table, all before it returns.
	save.cloud = cloud;
	save.onTrouble = (trouble) => troubles.push(trouble);
	await save.initialize("vq");
	return save;
}

/** The game's node goes, as it does when the page closes, or when the game begins anew on it. */
async function end(save: LocalStorage): Promise<void> {
	// `onDestroy` flushes, so a change made just before still gets its write, and then gives up
	// the instance, so that the next `start` can take its place.
	save.node.destroy();
	await engine.run(1 / 60);
}

async function closeTab(save: LocalStorage): Promise<void> {
	await end(save);
	// The tab's storage holds what the device refused. With a new one, the next start finds only
	// the device's and the cloud's copies.
	tabStorage.backend = new MemoryStorage();
}

/** Refuses every write, as a full device does, until the returned function is called. */
function fillDevice(): () => void {
	// Reads and removals still reach the old backend, so the save already there and its owner mark
	// stay visible while writes fail.
	const { backend } = storage;
	storage.backend = {
		getItem: (key) => backend.getItem(key),
		removeItem: (key) => backend.removeItem(key),
		setItem: () => {
			throw new Error("QuotaExceededError");
		},
	};
	return () => {
		storage.backend = backend;
	};
}

describe("the save table", () => {
	it("copies values in and out, and knows its defaults", async () => {
		await start();
		const gear = { id: 1, levels: [1, 2] };
		LocalStorage.setItem("gear", gear);
		gear.levels.push(3);
		LocalStorage.getItem("gear").id = 9;
		expect(LocalStorage.getItem("gear")).toEqual({ id: 1, levels: [1, 2] });

		const fallback = { coins: 0 };
		expect(LocalStorage.getItem("absent")).toBeNull();
		// The table has no prototype. On a plain object this key would find the inherited
		// constructor.
		expect(LocalStorage.getItem("constructor")).toBeNull();
		expect(LocalStorage.getItem("absent", 0)).toBe(0);
		expect(LocalStorage.getItem("absent", fallback)).toEqual(fallback);
		expect(LocalStorage.getItem("absent", fallback)).not.toBe(fallback);
	});

	it("is written once, at the end of a frame that changed it", async () => {
		await start();
		expect(stored()).toEqual({});
		const written: string[] = [];
		const { backend } = storage;
		// Only the device's writes are recorded. Reads go through to the old backend, where the
		// owner mark still names this page.
		storage.backend = {
			getItem: (key) => backend.getItem(key),
			removeItem: () => {},
			setItem: (_key, text) => written.push(JSON.stringify(read(text))),
		};
		const afterFrame = async (change: () => void) => {
			written.length = 0;
			change();
			expect(written).toEqual([]);
			// Two frames, so that a needless second write would show up as well.
			await engine.run(2 / 60);
			return [...written];
		};
		expect(
			await afterFrame(() => {
				LocalStorage.setItem("level", 4);
				LocalStorage.setItem("level", 5);
			}),
		).toEqual(['{"level":5}']);
		// An equal primitive is dropped before the table is marked. `flush()` and `removeItem`
		// mark it without comparing, and a list is copied on its way in, so it is never identical
		// to the stored one: each of those costs a write.
		expect(await afterFrame(() => LocalStorage.setItem("level", 5))).toEqual([]);
		expect(await afterFrame(() => LocalStorage.flush())).toHaveLength(1);
		expect(await afterFrame(() => LocalStorage.removeItem("absent"))).toHaveLength(1);
		expect(await afterFrame(() => LocalStorage.setItem("list", []))).toHaveLength(1);
		expect(await afterFrame(() => LocalStorage.setItem("list", []))).toHaveLength(1);
		// With nothing left unstored, even an immediate flush returns early.
		expect(await afterFrame(() => LocalStorage.flush(true))).toEqual([]);
	});

	it("keeps what listeners change while the page hides, and after", async () => {
		await start();
		engine.hide();
		LocalStorage.setItem("lastSeen", 1);
		// No frame runs here. Hiding has queued a flush as a microtask, which runs before this
		// await goes on and takes along what was set after the event.
		await Promise.resolve();
		expect(stored()).toEqual({ lastSeen: 1 });
		LocalStorage.setItem("reward", 2);
		await Promise.resolve();
		expect(stored()).toEqual({ lastSeen: 1, reward: 2 });
	});

	it("tries again when the device refuses, and tells the player once", async () => {
		await start();
		const makeRoom = fillDevice();
		LocalStorage.setItem("coins", "7");
		// Covers the first refusal and the retries about 5 and 10 seconds later. The trouble is
		// told once, because `told` remembers it.
		await engine.run(12);
		expect(troubles).toEqual(["Save_refused"]);
		makeRoom();
		// Longer than the retry pause of 5 seconds, so one more attempt is sure to fall into it.
		await engine.run(6);
		expect(stored()).toEqual({ coins: "7" });
	});

	it("goes on with what the device refuses when the game begins anew on the page", async () => {
		const save = await start();
		const makeRoom = fillDevice();
		LocalStorage.setItem("language", "zh");
		// The last flush is refused too, and leaves the table in the tab's storage. There it has
		// been written once more often than the device's copy, so the next start prefers it.
		await end(save);
		const next = await start();
		expect(LocalStorage.getItem("language")).toBe("zh");
		makeRoom();
		LocalStorage.setItem("language", "en");
		await end(next);
		// A third start shows that the tab's older "zh" doesn't come back once the device has
		// taken "en".
		await start();
		expect(stored()).toEqual({ language: "en" });
	});

	it("is safe where the platform's storage is the tab's", async () => {
		// Both storages are now one. A successful write blanks the refused item, which would wipe
		// the save itself if the two shared a name.
		tabStorage.backend = storage.backend;
		const save = await start();
		LocalStorage.setItem("coins", "7");
		await end(save);
		await start();
		expect(LocalStorage.getItem("coins")).toBe("7");
	});

	it.each([
		["tells the player", null, ["Save_refused"]],
		["stays silent as long as the cloud keeps it", "land", []],
		["tells him when the cloud doesn't keep it either", "refuse", ["Save_refused"]],
	] as const)("where the browser only pretends to store: %s", async (_case, answer, expected) => {
		storage.backend = Object.assign(new MemoryStorage(), { isForgetful: true });
		const cloud = answer && new TestCloud();
		await start(cloud);
		// The first cloud write is already out, since `initialize` flushes. The 12 seconds after
		// it hold further tries at the device, and each of them asks anew whether the cloud has
		// refused.
		if (answer) cloud!.writes[0][answer]();
		await engine.run(12);
		expect(troubles).toEqual(expected);
	});

	it("starts where storage is forbidden altogether", async () => {
		const forbid = () => {
			throw new Error("SecurityError");
		};
		// Even reading throws, so the value can only come from the table in memory.
		storage.backend = { getItem: forbid, setItem: forbid, removeItem: forbid };
		await start(new TestCloud());
		LocalStorage.setItem("coins", "7");
		expect(LocalStorage.getItem("coins")).toBe("7");
	});
});

describe("two copies", () => {
	const local = { b: { y: 2 }, c: 3 };
	const remote = { a: 1, b: { x: 1 } };
	// Merging goes by top-level keys: the cloud's `b` replaces the local one whole, so `y` is
	// gone, while `c` stays because the cloud has none.
	const merged = { b: { x: 1 }, c: 3, a: 1 };
	const written = (saveWrites: number, table: object) => seal({ ...table, saveWrites });

	// The difference of the counts decides. 8 against 7 leaves the local copy alone, 9 against 10
	// the cloud's, and 7 against 7 merges both. A copy without a count loses to one counted even
	// once.
	it.each([
		["both, from before writes were counted: the cloud's values win whole", seal(local), seal(remote), merged],
		["both of the same age", written(7, local), written(7, remote), merged],
		["the local one is newer", written(8, local), written(7, remote), local],
		["the cloud's is newer", written(9, local), written(10, remote), remote],
		["only the local one has been counted", written(1, local), seal(remote), local],
		["local only", seal(local), null, local],
		["cloud only", null, seal(remote), remote],
		["none", null, "", {}],
		["the local one is unreadable", "rubbish", seal(remote), remote],
		["the cloud's is unreadable", seal(local), seal([1]), local],
		["both are unreadable", "rubbish", encipher("{"), {}],
	])("%s", async (_case, localText, cloudText, expected) => {
		if (localText) storage.setItem(ITEM, localText);
		const cloud = new TestCloud();
		cloud.stored[ITEM] = cloudText;
		await start(cloud);
		// Loading always ends in a write, so both places hold the merged table though no feature
		// has changed anything.
		expect(stored()).toEqual(expected);
		expect(cloud.writes[0].table).toEqual(expected);
	});

	it("comes back when the key that hid it does, and nothing that was set aside is overwritten", async () => {
		// The highest count, 30, lies in the middle place, so neither the first nor the last copy
		// found would pass.
		const aside = [10, 30, 20].map((level) => written(level, { level }));
		const places = ["", "-2", "-3", "-4"].map((end) => `${ITEM}.unreadable${end}`);
		for (const [place, text] of aside.entries()) storage.setItem(places[place], text);
		storage.setItem(ITEM, "made with another key");
		await start();
		expect(LocalStorage.getItem("level")).toBe(30);
		// The three old copies keep their places, and the unreadable item moves to the first free
		// one, "-4".
		expect(places.map((name) => storage.getItem(name))).toEqual([...aside, "made with another key"]);
		expect(troubles).toEqual([]);
	});

	it("keeps unreadable copies aside", async () => {
		storage.setItem(ITEM, "rubbish");
		const cloud = new TestCloud();
		cloud.stored[ITEM] = "more rubbish";
		await start(cloud);
		expect(storage.getItem(`${ITEM}.unreadable`)).toBe("rubbish");
		expect(storage.getItem(`${ITEM}.unreadable-cloud`)).toBe("more rubbish");
		// Told only because no copy at all could be opened. One readable copy is enough to keep
		// this silent.
		expect(troubles).toEqual(["Save_lost"]);
	});

	it("sends one cloud write at a time, the newest next, and again after a refusal", async () => {
		const cloud = new TestCloud();
		await start(cloud);
		for (const level of [1, 2, 3]) {
			LocalStorage.setItem("level", level);
			await engine.run(1 / 60);
		}
		// The write from the start is still unanswered, so the three levels wait behind it. Once
		// it lands, only the newest goes out, and 1 and 2 are never sent.
		expect(cloud.writes.map(({ table }) => table)).toEqual([{}]);

		cloud.writes[0].land();
		await engine.run(1 / 60);
		expect(cloud.writes.slice(1).map(({ table }) => table)).toEqual([{ level: 3 }]);
		cloud.writes[1].refuse();
		// Half a second after the refusal nothing has been sent again. After one second more it
		// has.
		await engine.run(0.5);
		expect(cloud.writes).toHaveLength(2);

		await engine.run(1);
		expect(cloud.writes[2].table).toEqual({ level: 3 });
		cloud.writes[2].land();
		await engine.run(1 / 60);
	});

	it("trusts the cloud after a run in which the device refused", async () => {
		const cloud = new TestCloud();
		const save = await start(cloud);
		LocalStorage.setItem("level", 1);
		await engine.run(1 / 60);
		const makeRoom = fillDevice();
		LocalStorage.setItem("level", 50);
		await engine.run(1);
		cloud.writes[0].land();
		await engine.run(1);
		// Level 50 is now in the cloud, while the device still holds level 1. Level 51 gets only
		// as far as the tab, which closes, and a cloud write that never lands, so 50 is the newest
		// copy left.
		cloud.writes[1].land();
		LocalStorage.setItem("level", 51);
		await closeTab(save);
		makeRoom();

		await start(cloud);
		expect(LocalStorage.getItem("level")).toBe(50);
	});

	it.each([
		["a new phone", {}],
		["a phone that is behind", { [ITEM]: written(500, { level: 10 }) }],
	])("%s doesn't write over a cloud copy that the host failed to hand out", async (_case, items) => {
		for (const [name, text] of Object.entries(items)) storage.setItem(name, text);
		const cloud = new TestCloud();
		cloud.stored[ITEM] = written(9000, { level: 300 });
		cloud.isRefusingReads = true;
		const save = await start(cloud);
		LocalStorage.setItem("level", 11);
		await engine.run(1);
		// The cloud writer is made only after a successful read. Otherwise level 11 would replace
		// level 300, which this page has never seen.
		expect(cloud.writes).toEqual([]);
		await end(save);

		cloud.isRefusingReads = false;
		await start(cloud);
		expect(LocalStorage.getItem("level")).toBe(300);
	});

	it("finds the progress of the phone that played last, though the other one closed before the host had answered", async () => {
		const [first, second, forgetful] = Array.from({ length: 3 }, () => new MemoryStorage());
		Object.assign(forgetful, { isForgetful: true });
		const host: Record<string, unknown> = {};
		const playTo = async (phone: MemoryStorage, level: number, isAnswered: boolean) => {
			storage.backend = phone;
			const save = await start({
				read: async () => host,
				async write(record) {
					Object.assign(host, record);
					// The host keeps this record but never answers, so later ones wait behind it.
					// That is how level 11 stays on the first phone while the host still says 10.
					if (!isAnswered) await new Promise(() => {});
				},
			});
			const found = LocalStorage.getItem("level", 0);
			for (let next = found + 1; next <= level; next++) {
				LocalStorage.setItem("level", next);
				// A frame for each level, because several changes before one write count as one.
				// So the count keeps step with the level, and 20 from the second phone beats 11 on
				// the first.
				await engine.run(1 / 60);
			}
			await closeTab(save);
			return found;
		};
		await playTo(first, 10, true);
		await playTo(first, 11, false);
		expect(await playTo(second, 20, true)).toBe(10);
		expect(await playTo(first, 21, true)).toBe(20);
		await playTo(first, 22, false);
		expect(await playTo(forgetful, 30, true)).toBe(21);
		expect(await playTo(first, 31, true)).toBe(30);
	});

	it("merges anew after a restart, without being overtaken by the writes of the game before", async () => {
		const cloud = new TestCloud();
		const before = await start(cloud);
		LocalStorage.setItem("level", 8);
		await end(before);
		expect(() => LocalStorage.getItem("level")).toThrow("before it is loaded");

		await start(cloud);
		LocalStorage.setItem("level", 9);
		await engine.run(1 / 60);
		// Still the write of the first game. The second one waits for it as well, so an old table
		// can't land after a newer one, and level 8 is never sent.
		expect(cloud.writes).toHaveLength(1);
		cloud.writes[0].land();
		await engine.run(1 / 60);
		expect(cloud.writes[1].table).toEqual({ level: 9 });
	});
});

describe("an older tab", () => {
	/** What another tab leaves on the device when it has loaded the save and gone on with it. */
	function playElsewhere(): void {
		// A foreign owner is what stops the older tab. The counts of the two tables play no part
		// in it.
		storage.setItem(`${ITEM}.owner`, "another tab");
		storage.setItem(ITEM, seal({ level: 28 }));
	}

	it("keeps its hands off what a newer one has saved, and loads again when somebody looks at it", async () => {
		const look: Record<string, () => void> = {};
		// Has to be in place before `start`, since `initialize` registers its listeners on the
		// page.
		setPage({
			listen(event, fn) {
				look[event] = () => fn(new Event(event));
				return () => {};
			},
		});
		const cloud = new TestCloud();
		const save = await start(cloud);
		let reloads = 0;
		save.onOvertaken = () => reloads++;
		LocalStorage.setItem("level", 1);
		engine.hide();
		engine.show();
		look.focus();
		expect(reloads).toBe(0);

		engine.hide();
		// Lets the write of level 1 finish while this tab still owns the save.
		await Promise.resolve();
		playElsewhere();
		// Forgets the write from the start, so that anything found at the end was sent after the
		// other tab took over.
		cloud.writes.length = 0;
		LocalStorage.setItem("level", 2);
		await Promise.resolve();
		// Neither the microtask nor an immediate flush gets past the owner check, and the flush at
		// the node's end doesn't either.
		LocalStorage.flush(true);
		engine.show();
		await engine.run(1);
		// Showing the page asks once, and the frames after it don't ask again. Each further sign
		// of the player, such as a press, does.
		expect(reloads).toBe(1);
		look.pointerdown();
		expect(reloads).toBe(2);
		await end(save);
		expect(stored()).toEqual({ level: 28 });
		expect(cloud.writes).toEqual([]);
	});

	it("goes on when the player has only emptied the browser's storage", async () => {
		await start();
		// The owner mark is gone as well. A missing mark doesn't count as overtaken, or this page
		// would never save again.
		storage.backend = new MemoryStorage();
		LocalStorage.setItem("level", 5);
		await engine.run(1 / 60);
		expect(stored()).toEqual({ level: 5 });
	});
});

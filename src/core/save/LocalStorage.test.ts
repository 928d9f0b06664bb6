import { beforeEach, describe, expect, it } from "vitest";
import { Node, storage } from "../../engine";
import { startTestEngine, type TestEngine } from "../../engine/testing";
import { captureLog } from "../testing";
import { decipher, encipher } from "./cipher";
import { LocalStorage } from "./LocalStorage";

const ITEM = "LocalStoragevq1.0.0";
const MARK = `${ITEM}.unsent`;

let engine: TestEngine;

beforeEach(() => {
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
				land: () => resolve(void Object.assign(this.stored, record)),
				refuse: () => reject(new Error("refused")),
			});
		});
	}
}

const read = (text: string | null) => JSON.parse(decipher(text!));
const stored = () => read(storage.getItem(ITEM));
const seal = (table: unknown) => encipher(JSON.stringify(table));

async function start(cloud: TestCloud | null = null, onRefused?: () => void): Promise<LocalStorage> {
	const node = new Node("App");
	engine.scene.addChild(node);
	const save = node.addComponent(LocalStorage);
	save.cloud = cloud;
	save.onRefused = onRefused ?? null;
	await save.initialize("vq");
	return save;
}

/** Refuses every write, as a full device does, until the returned function is called. */
function fillDevice(): () => void {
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
		storage.backend = {
			getItem: (key) => backend.getItem(key),
			removeItem: () => {},
			setItem: (_key, text) => written.push(JSON.stringify(read(text))),
		};
		const afterFrame = async (change: () => void) => {
			written.length = 0;
			change();
			expect(written).toEqual([]);
			await engine.run(2 / 60);
			return [...written];
		};
		expect(
			await afterFrame(() => {
				LocalStorage.setItem("level", 4);
				LocalStorage.setItem("level", 5);
			}),
		).toEqual(['{"level":5}']);
		expect(await afterFrame(() => LocalStorage.setItem("level", 5))).toEqual([]);
		expect(await afterFrame(() => LocalStorage.flush())).toHaveLength(1);
		expect(await afterFrame(() => LocalStorage.removeItem("absent"))).toHaveLength(1);
		expect(await afterFrame(() => LocalStorage.setItem("list", []))).toHaveLength(1);
		expect(await afterFrame(() => LocalStorage.setItem("list", []))).toHaveLength(1);
		expect(await afterFrame(() => LocalStorage.flush(true))).toEqual([]);
	});

	it("keeps what listeners change while the page hides, and after", async () => {
		await start();
		engine.hide();
		LocalStorage.setItem("lastSeen", 1);
		await Promise.resolve();
		expect(stored()).toEqual({ lastSeen: 1 });
		LocalStorage.setItem("reward", 2);
		await Promise.resolve();
		expect(stored()).toEqual({ lastSeen: 1, reward: 2 });
	});

	it("tries again when the device refuses, and tells the player once", async () => {
		let complaints = 0;
		await start(null, () => complaints++);
		const makeRoom = fillDevice();
		LocalStorage.setItem("coins", "7");
		await engine.run(12);
		expect(complaints).toBe(1);
		makeRoom();
		await engine.run(6);
		expect(stored()).toEqual({ coins: "7" });
	});

	it("starts where storage is forbidden altogether", async () => {
		const forbid = () => {
			throw new Error("SecurityError");
		};
		storage.backend = { getItem: forbid, setItem: forbid, removeItem: forbid };
		await start(new TestCloud());
		LocalStorage.setItem("coins", "7");
		expect(LocalStorage.getItem("coins")).toBe("7");
	});
});

describe("two copies", () => {
	const local = { b: { y: 2 }, c: 3 };
	const remote = { a: 1, b: { x: 1 } };

	it.each([
		["both: the cloud's values win whole", seal(local), seal(remote), null, { b: { x: 1 }, c: 3, a: 1 }],
		["a cloud write was outstanding: local values win", seal(local), seal(remote), "1", { b: { y: 2 }, c: 3, a: 1 }],
		["local only", seal(local), null, null, local],
		["cloud only", null, seal(remote), null, remote],
		["none", null, "", null, {}],
		["the local one is unreadable", "rubbish", seal(remote), null, remote],
		["the cloud's is unreadable", seal(local), seal([1]), null, local],
		["both are unreadable", "rubbish", encipher("{"), null, {}],
	])("%s", async (_case, localText, cloudText, mark, expected) => {
		if (localText) storage.setItem(ITEM, localText);
		if (mark) storage.setItem(MARK, mark);
		const cloud = new TestCloud();
		cloud.stored[ITEM] = cloudText;
		await start(cloud);
		expect(stored()).toEqual(expected);
		expect(cloud.writes[0].table).toEqual(expected);
	});

	it("keeps unreadable copies aside", async () => {
		storage.setItem(ITEM, "rubbish");
		const cloud = new TestCloud();
		cloud.stored[ITEM] = "more rubbish";
		await start(cloud);
		expect(storage.getItem(`${ITEM}.unreadable`)).toBe("rubbish");
		expect(storage.getItem(`${ITEM}.unreadable-cloud`)).toBe("more rubbish");
	});

	it("sends one cloud write at a time, the newest next, and again after a refusal", async () => {
		const cloud = new TestCloud();
		await start(cloud);
		for (const level of [1, 2, 3]) {
			LocalStorage.setItem("level", level);
			await engine.run(1 / 60);
		}
		expect(cloud.writes.map(({ table }) => table)).toEqual([{}]);
		expect(storage.getItem(MARK)).not.toBeNull();

		cloud.writes[0].land();
		await engine.run(1 / 60);
		expect(cloud.writes.slice(1).map(({ table }) => table)).toEqual([{ level: 3 }]);
		cloud.writes[1].refuse();
		await engine.run(0.5);
		expect(cloud.writes).toHaveLength(2);
		expect(storage.getItem(MARK)).not.toBeNull();

		await engine.run(1);
		expect(cloud.writes[2].table).toEqual({ level: 3 });
		cloud.writes[2].land();
		await engine.run(1 / 60);
		expect(storage.getItem(MARK)).toBeNull();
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
		cloud.writes[1].land();
		LocalStorage.setItem("level", 51);
		save.node.destroy();
		await engine.run(1 / 60);
		makeRoom();

		await start(cloud);
		expect(LocalStorage.getItem("level")).toBe(50);
	});

	it("does not touch a cloud copy that it could not read, when the device has none either", async () => {
		const cloud = new TestCloud();
		cloud.stored[ITEM] = seal({ level: 300 });
		cloud.isRefusingReads = true;
		const save = await start(cloud);
		LocalStorage.setItem("level", 1);
		await engine.run(1);
		expect(cloud.writes).toEqual([]);
		expect(storage.getItem(MARK)).toBeNull();
		save.node.destroy();
		await engine.run(1 / 60);

		cloud.isRefusingReads = false;
		await start(cloud);
		expect(LocalStorage.getItem("level")).toBe(300);
	});

	it("merges anew after a restart, without being overtaken by the writes of the game before", async () => {
		const cloud = new TestCloud();
		const before = await start(cloud);
		LocalStorage.setItem("level", 8);
		before.node.destroy();
		await engine.run(1 / 60);
		expect(() => LocalStorage.getItem("level")).toThrow("before it is loaded");

		await start(cloud);
		LocalStorage.setItem("level", 9);
		await engine.run(1 / 60);
		expect(cloud.writes).toHaveLength(1);
		cloud.writes[0].land();
		await engine.run(1 / 60);
		expect(cloud.writes[1].table).toEqual({ level: 9 });
	});
});

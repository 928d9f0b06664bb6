/*
 * Checks how damaged and outdated records get through a start of the managers. startManagers puts
 * a save into a new test game, starts the managers over it and answers what is stored afterwards.
 * The tests hold that against `whole`, which a start from an empty save leaves behind. Complaints
 * go to the shared mock `warned`, which is cleared at each start, so a test sees only those of its
 * own.
 */
import { beforeAll, describe, expect, it, vi } from "vitest";
import { LocalStorage } from "../core";
import { useBuiltContent } from "../core/builtContent";
import { captureLog, startTestGame } from "../core/testing";
import { RelicData } from "../player";
import { MgrRing } from "../relics";
import { Mgrs } from "./Mgrs";
import "./game";

type Records = Readonly<Record<string, unknown>>;

const warned = vi.fn();
let whole: Records;

/** Starts all managers over these records, with the game's real tables. Answers what is stored then. */
async function startManagers(save: Records): Promise<Records> {
	const game = await startTestGame();
	captureLog();
	await useBuiltContent();
	// The records must be stored before the managers load, or these would find an empty save.
	for (const [key, record] of Object.entries(save)) LocalStorage.setItem(key, record);
	warned.mockClear();
	game.app.getComponent(LocalStorage)!.onTrouble = warned;
	const managers = game.app.addComponent(Mgrs);
	managers.loadMgrs();
	await managers.load();
	managers.initialize();
	// The first frames belong to the start too: what managers store or complain about in them is
	// still counted.
	await game.run(0.1);
	return LocalStorage.snapshot();
}

beforeAll(async () => {
	whole = await startManagers({});
});

describe("a record that can't be read is set aside, and everything else is still there", () => {
	it.each([
		["no JSON", "guideData", "rubbish"],
		["a number in place of a list", "toyDataKey", 7],
		["a list of something else", "user-hero-data", [[7]]],
		["a text in place of a record", "quest-sys-value", "rubbish"],
		["one without what it should hold", "user-shop-data", { a: 7 }],
		["noticed when the managers set to work", "user-rankact-data", { a: 7 }],
	])("%s", async (_case, key, record) => {
		// `rest` is everything but the spoilt record. Its keys must all survive, while the spoilt
		// value itself must turn up unchanged under its key with ".unreadable" added.
		const { [key]: _, ...rest } = whole;
		const found = await startManagers({ ...whole, [key]: record });
		expect(found[`${key}.unreadable`]).toEqual(record);
		expect(Object.keys(found)).toEqual(expect.arrayContaining(Object.keys(rest)));
		expect(warned.mock.calls).toEqual([["Save_unreadable"]]);
	});
});

it.each([
	["numbers", 7],
	["texts", "rubbish"],
	["lists", [null, [null], { a: 7 }]],
	["records", { a: null, 1: "rubbish", 2: [[7]], 41101: {} }],
])("a save with nothing but %s in it starts anew", async (_case, rubbish) => {
	const found = await startManagers(Object.fromEntries(Object.keys(whole).map((key) => [key, rubbish])));
	// Every record is spoilt here, yet the player is told once, not once per record.
	expect(warned).toHaveBeenCalledOnce();
	expect(Object.keys(found)).toEqual(expect.arrayContaining(Object.keys(whole)));
});

it("what the game has no more is left out without a word", async () => {
	const gone = { id: 99_999, kind: 99, lock: true };
	await startManagers({
		...whole,
		"user-trait-datas": [gone, gone, gone, gone, gone],
		ringDataKey: [
			[1, 99_999, 0, [], 1, 0, 2],
			[2, 1, 0, [], 70, 0, 2],
		],
		ringEquipKey: 1,
	});
	expect(warned).not.toHaveBeenCalled();
});

it("a level that the game has no more counts as the highest", async () => {
	// Far above what the tables hold, so a level below it at the end shows that the stored one was
	// lowered.
	const beyond = 999;
	await startManagers({
		...whole,
		toyDataKey: [[1, 5146, [19, 1, 11], beyond, 7]],
		toyEquipKey: 1,
		ringDataKey: [[2502001, 2502, beyond, [[10, 4]], beyond, 0, 5]],
		ringEquipKey: 2502001,
		robDataKey: [{ 4001: [beyond, 41101, -1, "0", "0", "0"] }, -1, -1, beyond, 0],
		"user-bless-data": { 1: { type: 1, level: beyond, exp: 0, remainTime: 60 } },
		"user-relic-data": { relicDatas: { 1: beyond }, epuipedRelics: { 1: 1 } },
	});
	expect(warned).not.toHaveBeenCalled();
	expect(MgrRing.Instance.getBreakCount(2502001)).toBeGreaterThan(0);
	expect(RelicData.Instance.getData(1)!.level).toBeLessThan(beyond);
});

/*
 * Runs `MgrCfg.load` in a test game whose `Game` bundle holds one enciphered JSON text per table.
 * The readers are found among the module's exports by their base class, so a newly exported one
 * joins these tests by itself. Their instances are shared by all tests here, which is why each
 * test begins by emptying them.
 */
import { beforeEach, expect, it } from "vitest";
import { encipher } from "../core";
import { captureLog, startTestGame } from "../core/testing";
import * as tables from "./index";

const { MgrCfg, ICfgParse, RelicCfg, RelicCostCfg, GearCfg } = tables;

const readers = Object.values(tables)
	.filter((exported) => typeof exported === "function" && exported.prototype instanceof ICfgParse)
	.map((kind) => (kind as typeof GearCfg).Instance);

/**
 * Gives every table an empty object; a test spreads this and overrides just the entry it is about.
 */
const allTables = () => Object.fromEntries(readers.map(({ jsonFileName }) => [`Cfgs/${jsonFileName}`, encipher("{}")]));

async function load(contents: Record<string, string>): Promise<void> {
	const { app } = await startTestGame({ bundles: { Game: contents } });
	captureLog();
	await app.addComponent(MgrCfg).load();
}

beforeEach(() => {
	for (const reader of readers) Object.assign(reader, { _cfg: null });
});

it("loads every table from an asset of its own", async () => {
	// Two readers of the same file would count as one here.
	expect(new Set(readers.map(({ jsonFileName }) => jsonFileName)).size).toBe(79);
	await load({ ...allTables(), "Cfgs/gear": encipher('{"2":{"id":2},"1":{"id":1}}') });
	expect(readers.filter(({ cfg }) => cfg === null)).toEqual([]);
	expect(GearCfg.Instance.get(2)).toMatchObject({ id: 2 });
	expect(GearCfg.Instance.get(3)).toBeUndefined();
	// JavaScript lists integer-like keys in ascending order, so "2" before "1" in the text makes
	// no difference.
	expect(Object.keys(GearCfg.Instance.getAll()!)).toEqual(["1", "2"]);
});

it("lets a table build on those before it in its chain", async () => {
	const seen: unknown[] = [];
	// Set on the shared instance itself, hence deleted at the end, or later loads would call it
	// too.
	RelicCostCfg.Instance.loaded = () => seen.push(RelicCfg.Instance.getAll());
	await load({ ...allTables(), "Cfgs/relic": encipher('{"1":{}}') });
	expect(seen).toEqual([{ 1: {} }]);
	Reflect.deleteProperty(RelicCostCfg.Instance, "loaded");
});

it.each([
	["a missing", undefined],
	["a damaged", "rubbish"],
	["an unreadable", encipher("{")],
])("names %s table", async (_what, text) => {
	const contents: Record<string, string | undefined> = { ...allTables(), "Cfgs/gear": text };
	// An undefined text stands for an asset that is absent, so its key has to go as well.
	if (!text) delete contents["Cfgs/gear"];
	await expect(load(contents as Record<string, string>)).rejects.toThrow('The table "gear" cannot be loaded');
});

it("splits pair texts into whole numbers", () => {
	expect(GearCfg.Instance.convertStrToNumberArr("3|5", "|")).toEqual([3, 5]);
	expect(GearCfg.Instance.convertStrToNumberArr("7", "|")).toEqual([7]);
	expect(GearCfg.Instance.convertStrToNumberArr("1,2")).toEqual([1, 2]);
});

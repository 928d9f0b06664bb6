/*
 * Runs a whole game and opens the views that have a sample, then the popups that are left over.
 * All of this happens once in `beforeAll`, which gathers complaints in shared lists; the first two
 * tests merely expect those lists to be empty. Samples go first, and what appears with them is
 * remembered, so a popup already seen with data isn't opened again without it. The last two tests
 * open nothing: they compare the tables of prefabs and badges with what exists.
 */
import { beforeAll, expect, it, vi } from "vitest";
import { startWholeGame } from "../../src/app/wholeGame";
import { BattleWorld } from "../../src/battle";
import {
	AssetMgr,
	BUNDLE_NAMES,
	ButtonAudio,
	LanguageData,
	type PrefabEntry,
	RED_DOT,
	RedDotCfg,
	redDotCounts,
	Stage,
	UIPrefabs,
} from "../../src/core";
import type { TestGame } from "../../src/core/testing";
import {
	assets,
	Button,
	type Component,
	director,
	EditBox,
	HoldButton,
	Label,
	Prefab,
	services,
	Toggle,
} from "../../src/engine";
import { MgrGuide } from "../../src/guide";
import { BlessData } from "../../src/player";
import { ViewAnimCtrl } from "../../src/ui";
import { findStale, watchOpenings } from "./stale";
import "./views";

/** Leaves the game for an editor. */
const ELSEWHERE = "MineEdit";
/**
 * Just the paths are used, and no sample is loaded here: "../../src/a/AlertView.sample.ts" becomes
 * "AlertView", the name that `gallery.show` takes.
 */
const samples = Object.keys(import.meta.glob("../../src/**/*.sample.ts"))
	.map((file) => file.slice(file.lastIndexOf("/") + 1, -".sample.ts".length))
	.filter((name) => name !== ELSEWHERE);

const faults: string[] = [];
const stale: string[] = [];
/**
 * Names of nodes that carried a ViewAnimCtrl after some opening, so a popup that came along with
 * another view counts too.
 */
const opened = new Set<string>();

let game: TestGame;
beforeAll(async () => {
	game = await startWholeGame();
	MgrGuide.Instance.skip();
	vi.spyOn(BattleWorld.Instance, "createEnemys").mockReturnValue(); // samples leap to levels that nobody has loaded
	BattleWorld.Instance.enabled = false; // what changes is what the test changes
	vi.spyOn(BlessData.Instance, "countDown").mockReturnValue();
	Stage.Instance.enter(game); // what comes by itself would be taken for a view that a sample has opened
	watchOpenings();
	for (const name of samples) stale.push(...(await findStale(game, () => open(name))));
	// What needs no data has no sample.
	for (const name of (await popups()).filter((popup) => !opened.has(popup))) {
		// The list already holds the faults of earlier views, so only a growth during this opening
		// earns the hint about a sample.
		const before = faults.length;
		await open(name);
		if (faults.length > before) faults.push(`${name}: if it needs data, show it filled in a ${name}.sample.ts`);
	}
}, 60_000);

async function popups(): Promise<string[]> {
	const bundle = assets.getBundle(BUNDLE_NAMES.Game)!;
	const paths = bundle.paths().filter((path) => path.startsWith("UI/") && bundle.has(path, Prefab));
	const prefabs = await Promise.all(paths.map((path) => AssetMgr.Instance.loadPrefabAsync(BUNDLE_NAMES.Game, path)));
	// Components are pairs of a name and fields. Only those of the root are looked at; a
	// ViewAnimCtrl deeper in the prefab doesn't make it a popup.
	const isPopup = ({ data }: Prefab) => data.components?.some(([name]) => name === "ViewAnimCtrl");
	return prefabs.filter(isPopup).map(({ data }) => data.name);
}

async function open(name: string): Promise<void> {
	// Carries the name of the view, so each call of `open` has to set a logger of its own.
	const error = (...values: unknown[]) => void faults.push(`${name}: ${values.join(" ")}`);
	services.log = { debug() {}, log() {}, warn() {}, error };
	let isOpen = false;
	// Not awaited at once, because the game has to be run on meanwhile.
	void gallery.show(name).then(() => {
		isOpen = true;
	});
	while (!isOpen) await game.run(0.1, 1 / 30); // it waits for what has to load
	await game.run(1, 1 / 30);
	for (const { node } of director.scene!.getComponentsInChildren(ViewAnimCtrl)) opened.add(node.name);
	// `mute` takes listeners off the buttons, so it comes after everything else that is looked at.
	faults.push(...[...unwritten(), ...mute()].map((fault) => `${name}: ${fault}`));
}

/** Words that still have a gap, or are the id of a text. */
function unwritten(): string[] {
	const words = shown(Label).map(({ string }) => string);
	// If the id "ok" stands for "Fine", a label saying "ok" is a fault. Where a text equals its id
	// the two can't be told apart, and it passes.
	const isId = (text: string) => Object.hasOwn(LanguageData.data, text) && LanguageData.data[text] !== text;
	return words.filter((text) => text.includes("%{") || isId(text)).map((text) => `says "${text}"`);
}

/** Buttons that nobody listens to but their own sound. */
function mute(): string[] {
	const kinds = [HoldButton, EditBox, Toggle] as const;
	const buttons = shown(Button).filter(({ node }) => !kinds.some((kind) => node.getComponent<Component>(kind)));
	// Sounds stop listening before the check below; otherwise `hasListener` would also be true for
	// a button that only makes a noise.
	for (const { node } of buttons) for (const sound of node.getComponents(ButtonAudio)) node.targetOff(sound);
	return buttons.filter(({ node }) => !node.hasListener("click")).map(({ node }) => `nobody hears ${node.path}`);
}

function shown<T extends Label | Button>(kind: new () => T): T[] {
	return director.scene!.getComponentsInChildren(kind).filter(({ node }) => node.activeInHierarchy);
}

it("every view opens without a complaint, with all its words, and with buttons that somebody hears", () => {
	// The same complaint can come up more than once, and is told once.
	expect([...new Set(faults)]).toEqual([]);
});

it("a view that stays open shows what it would show if it were opened anew", () => {
	expect(stale).toEqual([]);
});

it("every view that the game opens by name has a prefab", () => {
	// A value may be one entry or a list of them, hence `flat`. Plain strings have no `url` to
	// look up and are passed over.
	const entries: readonly (string | PrefabEntry)[] = Object.values(UIPrefabs).flat();
	const views = entries.filter((entry) => typeof entry !== "string");
	const missing = views.filter(({ url }) => !assets.getBundle(BUNDLE_NAMES.Game)!.has(url, Prefab));
	expect(missing.map(({ url }) => `nobody has made ${url}`)).toEqual([]);
});

it("every badge counts something", () => {
	// Keys come as strings, while `parent` is compared by `===`, so ids are turned into numbers
	// first.
	const entries = Object.entries(RedDotCfg).map(([id, entry]) => ({ id: Number(id), ...entry }));
	const uncounted = entries.filter(({ method }) => method && !redDotCounts[method]);
	const empty = entries.filter(({ id, method }) => !method && !entries.some(({ parent }) => parent === id));
	expect([
		...uncounted.map(({ id, method }) => `${RED_DOT[id]} counts by ${method}, which no feature has in redDotCounts`),
		...empty.map(({ id }) => `${RED_DOT[id]} neither counts nor is anybody's parent`),
	]).toEqual([]);
});

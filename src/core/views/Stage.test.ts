/*
 * Checks how MgrUi and Stage share out the player's attention among popups that come by
 * themselves, results he asked for, pages, strips and remarks. A new game is started before each
 * test, and its MgrUi adds the Stage in onLoad. The tests mostly advance it with game.run, because
 * waiting popups start from update and lateUpdate, and then compare the node names in viewList or
 * what the callbacks have noted.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { globalEvents, Node, touch } from "../../engine";
import { node, prefab } from "../../engine/prefab";
import { AssetPool } from "../assets/AssetPool";
import { GlobalEvent, type PrefabEntry, UIPrefabs } from "../const";
import { startTestGame, type TestGame } from "../testing";
import { MgrUi } from "./MgrUi";
import { Stage } from "./Stage";

const [A, B, Page] = ["A", "B", "Page"].map((name): PrefabEntry => ({ url: `Views/${name}`, lazy: true }));
const Strip: PrefabEntry = { url: "Views/Strip", lazy: true, isPassing: true };
/**
 * Gets no prefab in the bundle below, so its load fails and openViewAsync gives null.
 */
const Missing: PrefabEntry = { url: "Views/Missing", lazy: true };

let game: TestGame;
const ui = () => MgrUi.Instance;
const open = () => ui().viewList.map(({ name }) => name);
const closeAll = async () => {
	ui().closeAll();
	await game.run(0.1);
};

beforeEach(async () => {
	// slice(6) cuts off "Views/", so "Views/A" gets a node named "A", which is what open() lists.
	const views = [A, B, Page, Strip, UIPrefabs.GuideUI].map(({ url }) => [url, prefab("Game", url, node(url.slice(6)))]);
	game = await startTestGame({ bundles: { Game: Object.fromEntries(views) } });
	game.app.addComponent(MgrUi);
	ui().initLoadData();
});

afterEach(() => vi.restoreAllMocks());

it("lets popups come by themselves one at a time, and tells when all are through", async () => {
	const told: string[] = [];
	// Missing opens no node, so showUntilClosed has nothing to wait for and B follows without
	// another closing.
	for (const entry of [A, Missing, B]) ui().addViewAsyncQueue(entry);
	ui().setViewAsyncComplete(() => told.push("through"));
	for (const name of ["A", "B"]) {
		await game.run(0.1);
		expect([open(), told]).toEqual([[name], []]);
		await closeAll();
	}
	expect(told).toEqual(["through"]);
	// Nothing waits now, so this is called at once and not kept as the sequel: later popups still
	// tell "through".
	ui().setViewAsyncComplete(() => told.push("at once"));
	expect(told).toEqual(["through", "at once"]);
	ui().addViewAsyncQueue(A);
	for (const entry of [A, B]) ui().showResult(entry);
	// One queued popup and two results need three closings. isSequelDue keeps their requests down
	// to one wish, hence a single further "through".
	for (let i = 0; i < 3; i++) {
		await game.run(0.1);
		await closeAll();
	}
	expect(told).toEqual(["through", "at once", "through"]);
});

it("a popup that is still loading when the player opens a page waits until that is closed", async () => {
	let arrive = () => {};
	const load = AssetPool.Instance.prepare.bind(AssetPool.Instance);
	vi.spyOn(AssetPool.Instance, "prepare").mockImplementationOnce(async (...prefab) => {
		await new Promise<void>((resolve) => (arrive = resolve));
		return load(...prefab);
	});
	ui().addViewAsyncQueue(A);
	// These frames start the prepare step, which puts the resolver into arrive; until then arrive
	// does nothing.
	await game.run(0.1);
	await ui().openViewAsync(Page);
	arrive();
	await game.run(1);
	expect(open()).toEqual(["Page"]);
	await closeAll();
	await game.run(1);
	expect(open()).toEqual(["A"]);
});

/** Each takes the stage and answers how to give it back. */
const busy: Record<string, () => Promise<() => void> | (() => void)> = {
	"a page is read": async () => {
		await ui().openViewAsync(Page);
		return () => ui().closeAll();
	},
	"a lesson runs": () => {
		const lesson = {};
		Stage.Instance.enter(lesson);
		return () => Stage.Instance.leave(lesson);
	},
	"something is said": () => {
		Stage.Instance.say(1);
		return () => {};
	},
	"the scene changes": () => {
		let end = () => {};
		Stage.Instance.waitFor(new Promise<void>((resolve) => (end = resolve)));
		return end;
	},
	"a clock runs against the player": () => {
		Stage.Instance.fight = { isTimed: true };
		return () => {
			Stage.Instance.fight = null;
		};
	},
	"a finger is on the screen": () => {
		touch.begin(1, 0, 0);
		return () => touch.end(1);
	},
};
it.each(Object.entries(busy))("nothing comes by itself while %s", async (_, occupy) => {
	const free = await occupy();
	ui().addViewAsyncQueue(A);
	// Longer than the 0.8 s pause after a touch, but shorter than the 1 s of words, of which 0.1 s
	// is left.
	await game.run(0.9);
	expect(open()).not.toContain("A");
	free();
	// Leaves time for the 0.8 s pause that still has to run out once a finger lifts.
	await game.run(1);
	expect(open()).toEqual(["A"]);
});

it("is not quiet from the moment on in which a view begins to load; strips in passing don't count", async () => {
	const quiet = [Stage.Instance.isQuiet];
	const coming = ui().openViewAsync(Page);
	// Read before the await: loadView has already raised its loading count synchronously, so
	// isComing holds.
	quiet.push(Stage.Instance.isQuiet);
	await coming;
	quiet.push(Stage.Instance.isQuiet);
	ui().closeAll();
	await ui().openViewAsync(Strip);
	quiet.push(Stage.Instance.isQuiet);
	expect(quiet).toEqual([true, false, false, true]);
});

it("lets remarks wait for everything else, drops what comes too late, and everything when the scene goes", async () => {
	await ui().openViewAsync(Page);
	const shown: string[] = [];
	Stage.Instance.remark(() => shown.push("remark"), 10);
	Stage.Instance.whenQuiet(() => shown.push("advice"), 2);
	Stage.Instance.whenQuiet(() => shown.push("news"));
	// After 3 s the advice, with 2 s of patience, is dropped. The remark has 7 s left, but lets
	// the news go first although it asked earlier.
	await game.run(3);
	await closeAll();
	expect(shown).toEqual(["news", "remark"]);
	Stage.Instance.whenQuiet(() => new Promise(() => {}));
	await game.run(0.1);
	expect(Stage.Instance.isQuiet).toBe(false);
	// onLaunchScene clears the stage before its first await, so the guest whose promise never
	// settles is gone by the next line.
	globalEvents.emit(GlobalEvent.LaunchSceneBefore);
	expect(Stage.Instance.isQuiet).toBe(true);
});

it("has one guest at a time", () => {
	const [lesson, other] = [new Node(), new Node()];
	// The present guest may enter again and gets true; leaving has no effect for anybody else.
	expect([Stage.Instance.enter(lesson), Stage.Instance.enter(other), Stage.Instance.enter(lesson)]).toEqual([
		true,
		false,
		true,
	]);
	Stage.Instance.leave(other);
	expect(Stage.Instance.isQuiet).toBe(false);
});

/*
 * Drives the home menu with taps and global events, then reads the outcome from the node tree:
 * which toggles are checked, which pages hang under `pages` and whether the stats are visible.
 * Before each test a new game is started with a small screen of stats, page holder and bottom
 * menu, and with pages that hold next to nothing. Interstitial ads go to a spy, so their calls can
 * be compared too. Pages load asynchronously, so tests run the game for a moment after asking for
 * one, while closings are expected to show at once.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { MgrPartner } from "../../cards";
import {
	AssetMgr,
	GlobalEvent,
	GuideEvent,
	MenuPageId,
	MenuToggleType,
	MgrUi,
	type PrefabEntry,
	UIPrefabs,
	UNLOCKSYS_ID,
	UnlockSysType,
} from "../../core";
import { captureLog, type TestGame } from "../../core/testing";
import { globalEvents, instantiate, type Node, Prefab, Toggle, view, wait } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { MgrAds } from "../../platform";
import { neighbours } from "../../player";
import { startTestPlayer } from "../../player/testing";
import { bundlesOf } from "../../ui/testing";
import { bottomMenu } from "./bottomMenu";
import { MenuPage } from "./MenuPage";

const { Hero, Shop, Mine, Battle } = MenuToggleType;
/**
 * The helpers below find `stats`, `pages` and `menu` by these names, so renaming a node here means
 * changing them as well.
 */
const screen = prefab(
	"Game",
	"screen",
	node(
		"screen",
		{},
		[],
		[node("stats"), node("pages", {}, [use(MenuPage, { userPropView: at("stats") })]), bottomMenu("menu", "pages")],
	),
);
const page = ({ url }: PrefabEntry) => prefab("Game", url, node(url, {}, [], [node("content")]));

let game: TestGame;
let root: Node;
let ads: ReturnType<typeof vi.fn>;

/**
 * Toggle nodes are numbered from 1 and indices from 0: index 2 looks up `menu/toggle3`.
 */
const toggle = (index: number) => root.getChildByPath(`menu/toggle${index + 1}`)!.getComponent(Toggle)!;
/**
 * Gives a list instead of one index, so that two toggles checked at once fail a test just as none
 * does.
 */
const checked = () => [0, 1, 2, 3, 4].filter((index) => toggle(index).isChecked);
const open = () => root.getChildByName("pages")!.children.map(({ __url__ }) => __url__);
const isStatsShown = () => root.getChildByName("stats")!.active;

beforeEach(async () => {
	// Shop, Mine and Partner are unlocked by the save, while BossRush waits for level 9, which the
	// test of the lock relies on.
	game = await startTestPlayer({
		bundles: bundlesOf([screen, page(UIPrefabs.PageHero), page(UIPrefabs.PageShop), page(UIPrefabs.PageMine)]),
		save: { "user-unlock-data": { [UNLOCKSYS_ID.Shop]: 1, [UNLOCKSYS_ID.Mine]: 1, [UNLOCKSYS_ID.Partner]: 1 } },
		tables: {
			levelUnlock: { 1: { type: UNLOCKSYS_ID.BossRush, unlockType: UnlockSysType.Level, unlockValue: 9 } },
		},
	});
	captureLog();
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	game.app.addComponent(MgrPartner);
	// The empty body keeps the ad itself from running while its arguments are recorded.
	ads = vi.spyOn(MgrAds.Instance, "showInterstitial").mockImplementation(() => {}) as never;
	root = instantiate(new Prefab(screen.root, "Game"));
	game.canvas.addChild(root);
	await game.run(0.1);
});
afterEach(() => vi.restoreAllMocks());

describe("a tap on a page's toggle", () => {
	it("opens the page in place of the stats, and closes it at the next", async () => {
		game.tap(toggle(Shop).node);
		await game.run(0.3);
		expect([checked(), open(), isStatsShown()]).toEqual([[Shop], [UIPrefabs.PageShop.url], false]);
		game.tap(toggle(Shop).node);
		// No time is run since the tap: closing must free the toggle, the holder and the stats
		// immediately.
		expect([checked(), open(), isStatsShown()]).toEqual([[], [], true]);
		// One ad for both taps together, named after the page that was left.
		expect(ads.mock.calls).toEqual([["UICloseAd", "Shop"]]);
	});

	it("just before another leaves only the last page open", async () => {
		// No time is run between the three taps, so a page asked for earlier must not turn up
		// after the last one.
		game.tap(toggle(Hero).node);
		game.tap(toggle(Shop).node);
		game.tap(toggle(Mine).node);
		await game.run(0.3);
		expect([checked(), open(), isStatsShown()]).toEqual([[Mine], [UIPrefabs.PageMine.url], false]);
		// Three pages were chosen but only two were left again. Mine stays open and so brings no
		// ad.
		expect(ads.mock.calls.map(([, place]) => place)).toEqual(["Hero", "Shop"]);
	});

	it("opens the page also for who has looked at another while it was loading", async () => {
		// The real method is bound before the spy replaces it. Looked up inside the mock, it would
		// be the mock itself, calling itself without end.
		const load = AssetMgr.Instance.loadPrefabAsync.bind(AssetMgr.Instance);
		vi.spyOn(AssetMgr.Instance, "loadPrefabAsync").mockImplementation((...which) => wait(1).then(() => load(...which)));
		// The taps fall at 0, 0.3 and 0.6 seconds, and each load is held back for a whole second,
		// so Mine is chosen again before its first load can have finished.
		for (const index of [Mine, Shop, Mine]) {
			game.tap(toggle(index).node);
			await game.run(0.3);
		}
		await game.run(2);
		expect([checked(), open(), isStatsShown()]).toEqual([[Mine], [UIPrefabs.PageMine.url], false]);
	});

	it("counts once when it is a double tap", async () => {
		// If both taps counted, the second would close the page again, as in the first test, and
		// both lists would be empty.
		await game.doubleTap(toggle(Shop).node);
		await game.run(0.3);
		expect([checked(), open()]).toEqual([[Shop], [UIPrefabs.PageShop.url]]);
	});
});

describe("other features", () => {
	it("open pages, each once, and hand them what to show", async () => {
		globalEvents.emit(GlobalEvent.ShowPageView, Shop, 1);
		await game.run(0.1);
		const shown = open();
		// The same page with another value. A second tap would leave the page and bring an ad; the
		// empty list of calls shows that a repeated request does not.
		globalEvents.emit(GlobalEvent.ShowPageView, Shop, 0);
		await game.run(0.1);
		expect([shown, ads.mock.calls]).toEqual([[UIPrefabs.PageShop.url], []]);
		// This event carries a `MenuPageId` instead of a toggle index, yet it must check the
		// matching toggle and replace the open Shop.
		globalEvents.emit(GlobalEvent.ChangeMenu, MenuPageId.Hero, 1);
		await game.run(0.1);
		expect([checked(), open()]).toEqual([[Hero], [UIPrefabs.PageHero.url]]);
	});

	it("close their own page, and no other", async () => {
		globalEvents.emit(GlobalEvent.ShowPageView, Mine);
		await game.run(0.1);
		// Names a page that is not the open one, so Mine has to survive it.
		globalEvents.emit(GlobalEvent.ClosePageView, Shop);
		expect([checked(), open()]).toEqual([[Mine], [UIPrefabs.PageMine.url]]);
		globalEvents.emit(GlobalEvent.ClosePageView, Mine);
		expect([checked(), open(), isStatsShown()]).toEqual([[], [], true]);
	});

	// Both ways close the page through `MgrUi`, past the menu, which has to notice by itself that
	// its page is gone.
	it.each([
		["all views are closed", () => MgrUi.Instance.closeAll()],
		["the page closes itself", () => MgrUi.Instance.closeView(UIPrefabs.PageShop.url)],
	])("find the menu free when %s", async (_, close) => {
		globalEvents.emit(GlobalEvent.ShowPageView, Shop);
		await game.run(0.3);
		close();
		expect([checked(), open(), isStatsShown(), ads.mock.calls]).toEqual([[], [], true, []]);
		// Asks for the same page again: a menu that still took Shop for open would ignore this.
		globalEvents.emit(GlobalEvent.ShowPageView, Shop);
		await game.run(0.1);
		expect([checked(), open(), isStatsShown()]).toEqual([[Shop], [UIPrefabs.PageShop.url], false]);
	});
});

it("a page stays locked until its system opens, which may wait for a guide to end", async () => {
	const lock = toggle(Battle).node.getChildByName("lock")!;
	// An object, so that the answer of `isInGuide` can change in the middle of the test.
	const guide = { isInGuide: true };
	neighbours.guide = { ...neighbours.guide, isInGuide: () => guide.isInGuide };
	game.tap(toggle(Battle).node);
	// Reaches exactly the `unlockValue` of 9 from the table. During the guide the lock must stay
	// all the same, and the earlier tap must have checked nothing.
	globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.Level, 9);
	await game.run(0.1);
	expect([lock.active, toggle(Battle).interactable, checked()]).toEqual([true, false, []]);
	guide.isInGuide = false;
	// The level is not announced a second time, so the end of the guide alone has to bring the
	// unlocking that was put off.
	globalEvents.emit(GuideEvent.COMPLETE_SPECIAL_GUIDE);
	await game.run(0.1);
	expect([lock.active, toggle(Battle).interactable]).toEqual([false, true]);
});

it("stands above the bar that a phone draws over its foot", () => {
	const menu = root.getChildByName("menu")!;
	const { y } = menu;
	// Only the bottom inset changes. The menu must rise by just those 68 units, measured from
	// where it stood before.
	view.resize(view.frameSize, { ...view.safeArea, bottom: 68 });
	expect(menu.y).toBe(y + 68);
});

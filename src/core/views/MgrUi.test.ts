/*
 * Drives `MgrUi` through opening, closing, queued results and scene changes in a test game with a
 * handful of small prefabs. `TestView` writes the calls it receives into `events`, and `log` takes
 * the messages, so order and silence can both be checked. Slow loading is imitated by wrapping
 * `loadPrefabAsync`, and time is moved on with `game.run`. What is open is read as the node names
 * in `viewList`.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from "vitest";
import { Button, Component, component, componentClass, globalEvents, loop, Node, touch, wait } from "../../engine";
import { node, prefab, use } from "../../engine/prefab";
import { AssetMgr } from "../assets/AssetMgr";
import { AssetPool } from "../assets/AssetPool";
import { GlobalEvent, type PrefabEntry, UIPrefabs } from "../const";
import { captureLog, startTestGame, type TestGame } from "../testing";
import { MgrUi } from "./MgrUi";

let game: TestGame;
let events: unknown[];
let log: string[];

/**
 * Registered under the name that `Shop` gives as its `viewComp`; the entries made by `plain` name
 * no component.
 */
@component("TestView")
class TestView extends Component {
	override reuse(data: unknown): void {
		events.push(["reuse", data]);
	}

	setType(type: unknown): void {
		events.push(["type", type]);
	}

	onGlobalEvent(): void {
		events.push("listening");
	}

	offGlobalEvents(): void {
		events.push("deaf");
	}
}

/** Who else has this name gets it back: other tests may play with the guide itself. */
const guide = componentClass("GuideUI");
/**
 * This takes over the name, so the look-up above has to come first, or there would be nothing to
 * give back at the end.
 */
@component("GuideUI")
class GuideUI extends Component {}
afterAll(() => {
	if (guide) component("GuideUI")(guide);
});

const plain = (url: string, lazy = true): PrefabEntry => ({ url, lazy });
const Shop: PrefabEntry = { url: "Views/Shop", viewComp: "TestView", lazy: true };
const [A, B, C] = ["Views/A", "Views/B", "Views/C"].map((url) => plain(url));
const Ready = plain("Views/Ready", false);
/**
 * No bundle below holds this one, so loading it fails.
 */
const Missing = plain("Views/Missing");

// Cutting six characters takes off "Views/", which leaves "Shop" as the node's name, the one that
// `openNames` reports.
beforeEach(async () => {
	const view = (url: string, ...parts: ReturnType<typeof use>[]) => [
		url,
		prefab("Game", url, node(url.slice(6), {}, parts)),
	];
	const { url: guideUrl } = UIPrefabs.GuideUI;
	game = await startTestGame({
		bundles: {
			Game: Object.fromEntries([
				...[A, B, C, Ready].map(({ url }) => view(url)),
				view(Shop.url, use(TestView)),
				view(guideUrl, use(GuideUI)),
			]),
		},
	});
	// Emptied only after the game has started, so that a test sees just what it causes itself.
	events = [];
	log = captureLog();
	game.app.addComponent(MgrUi);
	MgrUi.Instance.initLoadData();
	// Put into the pool beforehand, so that `Ready` can open without loading, unlike the lazy
	// entries.
	AssetPool.Instance.addPrefab(await AssetMgr.Instance.loadPrefabAsync("Game", Ready.url), Ready.url);
});

const settle = () => game.run(2 / 60);
const openNames = () => MgrUi.Instance.viewList.map(({ name }) => name);

describe("a view", () => {
	it("that is on its way while the game starts anew never shows", async () => {
		// Not awaited yet: the canvas has to go inactive while the view is still on its way. The
		// promise then gives null, without a call to the view or a message.
		const coming = MgrUi.Instance.openViewAsync(Shop);
		game.canvas.active = false;
		expect(await coming).toBeNull();
		expect([openNames(), events, log]).toEqual([[], [], []]);
	});

	it("opens on its layer, hears of its data, and goes back to its pool when it closes", async () => {
		const shop = (await MgrUi.Instance.openViewAsync(Shop, { data: 5, type: "weapons" }))!;
		expect(shop.parent).toBe(game.canvas);
		// The data comes first, then the type, and only then does the view begin to listen to
		// global events.
		expect(events).toEqual([["reuse", 5], ["type", "weapons"], "listening"]);
		shop.on("removed", (closed) => events.push(["removed", closed]), events);

		// Emptied in place, because the array also serves as the target of the listener just
		// added.
		events.length = 0;
		// Without a component to go with it, "remove" only leaves a message and the view stays
		// open.
		shop.emit("remove");
		expect(log).toEqual(["remove targe is null"]);
		expect(openNames()).toEqual(["Shop"]);
		shop.emit("remove", shop.getComponent(TestView));
		expect(events).toEqual([["removed", shop], "deaf"]);
		expect([openNames(), shop.parent]).toEqual([[], null]);

		events.length = 0;
		const layer = new Node("priority1");
		const hud = new Node("game");
		hud.addChild(layer);
		game.canvas.addChild(hud);
		// The first opening has loaded the prefab, so the call that doesn't wait succeeds now.
		// Priority 1 leads to the node named "priority1", though it lies below "game" and not
		// directly below the canvas.
		expect(MgrUi.Instance.openView(Shop, { priority: 1 })?.parent).toBe(layer);
		MgrUi.Instance.openView(Shop, { root: hud });
		MgrUi.Instance.closeAll();
		expect(events.filter((event) => event === "deaf")).toHaveLength(2);
	});

	it("is found and closed by its path, each of several", async () => {
		const first = await MgrUi.Instance.openViewAsync(A);
		await MgrUi.Instance.openViewAsync(B);
		const last = await MgrUi.Instance.openViewAsync(A);
		// With two views of one path open, `getView` gives the one opened first and `getOpenView`
		// the one opened last. Closing by path closes both.
		expect([MgrUi.Instance.getView(A.url), MgrUi.Instance.getOpenView(A.url)]).toEqual([first, last]);
		MgrUi.Instance.closeView(A.url);
		expect(openNames()).toEqual(["B"]);
		MgrUi.Instance.closeView(MgrUi.Instance.getView(B.url)!);
		expect(openNames()).toEqual([]);
	});

	it("asks for patience when it is long in coming", async () => {
		MgrUi.onLongWait = () => events.push("patience");
		// Bound before the spy is set, since the replacement would otherwise call itself.
		const load = AssetMgr.Instance.loadPrefabAsync.bind(AssetMgr.Instance);
		const slow = vi.spyOn(AssetMgr.Instance, "loadPrefabAsync").mockImplementation(async (...of) => {
			// The second argument is the path: A takes five seconds and B one, so B opens first
			// although A was asked for first. `onLongWait` is called once for the two together.
			await wait(of[1] === A.url ? 5 : 1);
			return load(...of);
		});
		for (const entry of [A, B]) void MgrUi.Instance.openViewAsync(entry);
		await game.run(6);
		slow.mockRestore();
		expect([openNames(), events]).toEqual([["B", "A"], ["patience"]]);
	});

	it("opens once for who taps again while it loads", async () => {
		const open = (data?: unknown) => MgrUi.Instance.openViewAsync(Shop, { data });
		const first = [open({ page: 1 }), open({ page: 1 })]; // asked for twice, and not by a finger
		// A frame passes, which tells the calls that follow from the pair made in one go.
		loop.step(1 / 60);
		const taps = [open({ page: 1 }), open({ page: 2 })];
		const views = await Promise.all([...first, ...taps]);
		// Four calls give three views. The first two each get their own; the later one for page 1
		// shares a view that is already coming, although its data is a new object with equal
		// content; page 2 differs and opens another.
		expect(new Set(views).size).toBe(3);
		expect(openNames()).toEqual(["Shop", "Shop", "Shop"]);
	});

	it("that need not load comes as often as it is asked for", async () => {
		for (let i = 0; i < 3; i++) {
			void MgrUi.Instance.openViewAsync(Ready);
			await game.run(0.2);
		}
		expect(openNames()).toEqual(["Ready", "Ready", "Ready"]);
	});

	it("that cannot be had opens nothing and says so", async () => {
		// `openView` can't wait for loading, so a prefab that isn't in the pool gives null and a
		// message. `openViewAsync` gives null too when loading fails, and doesn't reject.
		expect(MgrUi.Instance.openView(A)).toBeNull();
		expect(log).toContain("无法创建资源。资源未提前加载：Views/A");
		expect(await MgrUi.Instance.openViewAsync(Missing)).toBeNull();
		expect(openNames()).toEqual([]);
	});
});

it("a finger that is still down when the view comes that it asked for opens no other one", async () => {
	const load = AssetMgr.Instance.loadPrefabAsync.bind(AssetMgr.Instance);
	const slow = vi.spyOn(AssetMgr.Instance, "loadPrefabAsync").mockImplementation(async (...of) => {
		await wait(1);
		return load(...of);
	});
	const button = new Node("button");
	button.setContentSize(80, 80);
	button.addComponent(Button);
	button.on("click", () => void MgrUi.Instance.openViewAsync(Shop), button);
	game.canvas.addChild(button);
	const tap = async () => {
		// A new node lies at (0, 0), so the finger comes down in the middle of the button.
		touch.begin(1, 0, 0);
		await game.run(0.1);
		touch.end(1);
	};
	await tap();
	// The first tap ends at 0.1 s and its view needs one more second, until about 1.1 s. The
	// second tap lasts from 1.06 to 1.16 s, so the view arrives while the finger is down, and
	// letting go must not open a second one.
	await game.run(0.96);
	await tap();
	await game.run(1.5);
	slow.mockRestore();
	expect(openNames()).toEqual(["Shop"]);
	MgrUi.Instance.closeAll();
	// With the view closed, a whole new tap opens it again: the button was held off for that one
	// touch only.
	await tap();
	expect(openNames()).toEqual(["Shop"]);
});

it("shows results in turn over what is open, whatever else closes meanwhile", async () => {
	await MgrUi.Instance.openViewAsync(C);
	// `Missing` stands between two good results to show that one that can't be loaded is skipped
	// and doesn't hold up the queue.
	for (const entry of [A, Missing, Ready]) MgrUi.Instance.showResult(entry);
	await settle();
	expect(openNames()).toEqual(["C", "A"]);
	// This closes C and A but not what still waits: `Ready` follows by itself within the next two
	// frames.
	MgrUi.Instance.closeAll();
	await settle();
	expect(openNames()).toEqual(["Ready"]);
	MgrUi.Instance.closeAll();
	await settle();
	expect([openNames(), MgrUi.Instance.isComing]).toEqual([[], false]);
});

it("starts each scene with empty pools and one hidden guide overlay", async () => {
	await MgrUi.Instance.openViewAsync(A);
	// Three rounds, because an overlay added for each scene without removing the last would show
	// up as extra children of the app.
	for (let i = 0; i < 3; i++) {
		globalEvents.emit(GlobalEvent.LaunchSceneBefore);
		await settle();
	}
	expect(openNames()).toEqual([]);
	expect(AssetPool.Instance.getPrefab(A.url)).toBeNull();
	expect(game.app.children.map((child) => [child.getComponent(GuideUI) !== null, child.active])).toEqual([
		[true, false],
	]);
});

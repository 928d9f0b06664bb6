/*
 * Drives the widgets by simulated taps, drags and game time, and checks where nodes end up, which
 * events were heard and in what order. A fresh engine is made before each test and kept in `game`;
 * tests that need bundles or the core's managers start a whole test game instead. Tweens and
 * scrolling advance while `run` lets time pass, so a check after an animation first runs longer
 * than the animation takes. Where a test checks straight after an action, the widget has to react
 * at once.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { AssetMgr, MgrUi, UIPrefabs } from "../../core";
import { captureLog, startTestGame } from "../../core/testing";
import {
	component,
	director,
	globalEvents,
	instantiate,
	Node,
	PageView,
	Scene,
	ScrollView,
	ToggleGroup,
	touch,
} from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { startTestEngine, type TestEngine } from "../../engine/testing";
import { BOARD_EDGE, lineBoard, tabBar } from "../kit";
import { bundlesOf } from "../testing";
import { BezierImpl } from "./BezierImpl";
import { Draggable } from "./Draggable";
import { HidesLast } from "./HidesLast";
import { IWheel, WheelState } from "./IWheel";
import { dropLock, focusOn } from "./lockFall";
import { REVOLVE_EVENTS, RevolveList } from "./RevolveList";
import { Shake } from "./Shake";
import { PAGE_EVENTS, ToggleToPage } from "./ToggleToPage";
import { UIMapCtr } from "./UIMapCtr";

let game: TestEngine;
beforeEach(() => {
	game = startTestEngine();
});

/**
 * The default parent is looked up at each call, so a box lands on the canvas of the engine that
 * the current test started.
 */
function box(width: number, height = width, parent = game.canvas): Node {
	const made = new Node();
	made.setContentSize(width, height);
	parent.addChild(made);
	return made;
}

describe("tabs and pages", () => {
	const names = ["a", "b", "c"];
	const size = { width: 600, height: 400 };
	const source = prefab(
		"Game",
		"tabs",
		node(
			"root",
			{},
			[
				use(ToggleToPage, {
					toggleContainer: at("tabs", ToggleGroup),
					pageView: at("pages", PageView),
					enableAutoCheckPage: true,
				}),
			],
			[
				tabBar(
					"tabs",
					{ width: 600, y: 300 },
					names.map((name) => ({ name, lang: name })),
				),
				node(
					"pages",
					size,
					[use(PageView, { content: at("./content") })],
					[
						node(
							"content",
							size,
							[],
							names.map((name) => node(name, size)),
						),
					],
				),
			],
		),
	);
	let root: Node;
	let heard: unknown[][];

	const tap = (name: string) => game.tap(root.getChildByPath(`tabs/${name}`)!);
	const active = () => root.getChildByPath("pages/content")!.children.filter((page) => page.active);

	beforeEach(async () => {
		game = await startTestGame({ bundles: bundlesOf([source]) });
		root = instantiate(await AssetMgr.Instance.loadPrefabAsync("Game", "tabs"));
		// The index and the listeners are set before the root joins the canvas, so they are in
		// place when its components wake.
		root.getComponent(ToggleToPage)!.setDefaultCheckedIdx(1);
		heard = [];
		root.on(PAGE_EVENTS.PageToIdx, (index) => heard.push([index]));
		for (const page of root.getChildByPath("pages/content")!.children) {
			for (const event of [PAGE_EVENTS.PageEnter, PAGE_EVENTS.PageExit]) {
				page.on(event, () => heard.push([page.name, event]));
			}
		}
		game.canvas.addChild(root);
		await game.run(0.1);
	});

	it("stay in step, whichever is touched", async () => {
		expect(active().map(({ name }) => name)).toEqual(["b"]);
		heard.length = 0;
		tap("b");
		// A tap on the tab that is already checked reports its index again, but no page is left or
		// entered.
		expect(heard).toEqual([[1]]);
		tap("c");
		// The old page exits before the new one enters, and the index comes last. The slice skips
		// the `[1]` of the tap before.
		expect(heard.slice(1)).toEqual([["b", "page-exit"], ["c", "page-enter"], [2]]);
		await game.run(1);
		// Dragging to the right goes back one page, from c to b, and the tab must follow although
		// nobody touched it.
		await game.drag(root.getChildByName("pages")!, { x: 300, y: 0 });
		await game.run(1);
		expect(active().map(({ name }) => name)).toEqual(["b"]);
		expect(root.getComponent(ToggleToPage)!.toggleContainer.checked?.node.name).toBe("b");
	});
});

/**
 * Records every angle it is told to show and calls `done` at once, so that the test can see the
 * wheel become idle.
 */
@component("TestWheel")
class TestWheel extends IWheel {
	angles: number[] = [];
	results: number[] = [];
	protected override onStartup(): void {
		this.runningAngle = 0;
	}
	protected override refresh(angle: number): void {
		this.angles.push(angle);
	}
	protected override onEnterBack(): void {}
	protected override onRunDone(result: number, done: () => void): void {
		this.results.push(result);
		done();
	}
}

describe("a wheel of fortune", () => {
	it.each([
		[0, 10],
		[3, 10],
		[7, 10],
		[7, 50],
		[6, 90],
	])("rests on sector %i, after it has swung %i° further", async (result, backAngle) => {
		const wheel = box(100).addComponent(TestWheel);
		Object.assign(wheel, { displayCount: 8, maxSpeed: 720, minSpeed: 90, backAngle, backTime: 0.2 });
		wheel.play();
		await game.run(5);
		expect([wheel.state, wheel.speed]).toEqual([WheelState.RUNNING, 720]);
		wheel.setResult(result);
		await game.run(6);
		expect([wheel.results, wheel.state]).toEqual([[result], WheelState.IDLE]);
		// The last two angles show how the wheel arrives: it has to settle on the sector, not leap
		// there.
		const [before, last] = wheel.angles.slice(-2);
		// Eight sectors are 45° each, so sector 7 rests at 315°. Sector 0 gives 0, which is falsy,
		// and is expected as the full turn of 360°.
		expect(last).toBe(result * 45 || 360);
		const jump = Math.abs(before! - last!) % 360;
		// Measures the shorter way round the circle: from 5° to 355° the difference is 350°, but
		// the step is only 10°.
		expect(Math.min(jump, 360 - jump)).toBeLessThan(backAngle);
	});
});

it("turns a carousel by one card for each swipe", async () => {
	const row = box(500, 200);
	for (let index = 0; index < 5; index++) box(100, 200, row).name = String(index);
	const carousel = row.addComponent(RevolveList);
	carousel.initChildren();
	expect(row.children.map(({ x, scale }) => [x, Number(scale.toFixed(1))])).toEqual([
		[-200, 0.6],
		[-100, 0.8],
		[0, 1],
		[100, 0.8],
		[200, 0.6],
	]);
	const told: unknown[] = [];
	globalEvents.on(REVOLVE_EVENTS.RevolveToIdx, (id) => told.push(id));
	// The swipe is three cards long and still turns the row by one: card 1 comes to the middle in
	// place of card 2, and card 4 goes round from 200 to -200.
	await game.drag(row, { x: 300, y: 0 });
	await game.run(1);
	expect([carousel.getSelectedItem()?.name, told]).toEqual(["1", [row.children[1]!.id]]);
	expect(row.children[4]!.x).toBe(-200);
});

it("drags a node only when the finger means it, and puts it back", async () => {
	const icon = box(100);
	Object.assign(icon.addComponent(Draggable), { dragThreshold: 20, revertPos: true });
	const heard: unknown[][] = [];
	for (const event of ["drag-start", "drag-move", "drag-end"]) icon.on(event, () => heard.push([event, icon.x]));
	await game.drag(icon, { x: 10, y: 0 });
	expect([heard, icon.x]).toEqual([[], 0]);
	await game.drag(icon, { x: 200, y: 0 });
	expect(heard[0]![0]).toBe("drag-start");
	// The first 20 of the 200 are used up by the threshold, so the icon ends at 180. `drag-end` is
	// heard while it is still there; only then does it return to 0.
	expect(heard.at(-1)).toEqual(["drag-end", 180]);
	expect(icon.x).toBe(0);
});

it("hides the window that it belongs to, also while a toast tells something above", async () => {
	const { app } = await startTestGame();
	const [window, toast, child] = ["window", "toast", "child"].map((name) => new Node(name));
	const panel = new Node("panel");
	window.addChild(panel);
	// The toast stands between the window and the child, so hiding merely the next view below
	// would miss the window.
	app.addComponent(MgrUi).viewList = [window, toast, child];
	app.addChild(child);
	child.addComponent(HidesLast);
	expect(panel.opacity).toBe(0);
	child.active = false;
	expect(panel.opacity).toBe(255);
});

it("shakes for its time and then rests", async () => {
	const shaken = box(100);
	shaken.setPosition(30, 40);
	const places = new Set<number>();
	let isOver = false;
	shaken.on("position-changed", () => places.add(shaken.x));
	shaken.on("shake-finish", () => {
		isOver = true;
	});
	shaken.addComponent(Shake).play(0.5, 15);
	await game.run(0.7);
	expect([isOver, shaken.x, shaken.y]).toEqual([true, 30, 40]);
	expect(places.size).toBeGreaterThan(7);
	// With a strength of 15, x may range from 15 to 45 around its resting place at 30.
	expect(Math.max(...[...places].map((x) => Math.abs(x - 30)))).toBeLessThanOrEqual(15);
});

it("follows a curve at an even speed", () => {
	const way = new BezierImpl([
		{ x: 0, y: 0 },
		{ x: 100, y: 300 },
		{ x: 400, y: 0 },
		{ x: 500, y: 0 },
	]);
	const points = Array.from({ length: 21 }, (_, index) => way.pointAt(index / 20));
	const steps = points.slice(1).map(({ x, y }, index) => Math.hypot(x - points[index]!.x, y - points[index]!.y));
	// A cubic curve with these control points, sampled at even parameter steps, would begin about
	// three times as fast as it ends. Here the longest of the 20 steps may exceed the shortest by
	// less than a tenth.
	expect(Math.max(...steps) / Math.min(...steps)).toBeLessThan(1.1);
	expect(points.at(-1)).toEqual({ x: 500, y: 0 });
	expect(() => new BezierImpl([{ x: 0, y: 0 }])).toThrow();
});

it("never shows what lies beyond a map", async () => {
	const window = new Node();
	window.setContentSize(750, 1334);
	const map = box(2400, 2400, window);
	const control = window.addComponent(UIMapCtr);
	Object.assign(control, { mapContent: window, target: map });
	game.canvas.addChild(window);
	await game.drag(window, { x: 300, y: 100 });
	expect([map.x, map.y]).toEqual([300, 100]);
	await game.drag(window, { x: 2000, y: -2000 });
	// The drag asks for (2300, -1900). At scale 1 the map may move 1200 - 375 = 825 sideways and
	// 1200 - 667 = 533 up or down, so it stops at (825, -533).
	expect([map.x, map.y]).toEqual([1200 - 375, 667 - 1200]);
	control.setMapScale(0.1);
	// The view's longer side sets the smallest scale, 1334 / 2400, about 0.556. The map is then
	// exactly as high as the view, which leaves 0 as its only y.
	expect(map.scale).toBeCloseTo(1334 / 2400);
	expect(map.y).toBeCloseTo(0);

	control.setMapScale(0.8);
	const under = () => map.convertToNodeSpaceAR({ x: 0, y: 0 });
	const before = under();
	touch.multiTouch = true;
	touch.begin(1, -100, 0);
	touch.begin(2, 100, 0);
	touch.move(1, -150, 0);
	touch.move(2, 150, 0);
	// The first move widens the gap from 200 to 250, a factor of (250 + 0.6 × 50) / 250 = 1.12;
	// the second, from 250 to 300, gives 1.1. So 0.8 grows to about 0.986.
	expect(map.scale).toBeGreaterThan(0.85);
	// The fingers move one after the other, so the first zoom is centred on x = -25 rather than 0.
	// That shifts the point under 0 a little, hence the tolerance.
	expect(Math.hypot(under().x - before.x, under().y - before.y)).toBeLessThan(30);
	touch.end(1);
	touch.end(2);
	touch.multiTouch = false;
});

it("the lower edge of a list fades while there is more below than a margin", async () => {
	const lines = Array.from({ length: 4 }, (_, line) => node(`${line}`, { height: 40 }));
	// The height at which nothing needs to scroll: four lines of 40, three gaps of 2 and both
	// edges. The other boards are 20 and 70 too low, and only the last exceeds the margin.
	const all = 4 * 40 + 3 * 2 + 2 * BOARD_EDGE;
	const boards = [all, all - 20, all - 70].map((height) => lineBoard(`${height}`, { width: 300, height }, lines));
	const source = prefab("Game", "boards", node("boards", {}, [], boards));
	const { canvas, run } = await startTestGame({ bundles: bundlesOf([source]) });
	canvas.addChild(instantiate(await AssetMgr.Instance.loadPrefabAsync("Game", "boards")));
	await run(0.1);
	const lists = canvas.getComponentsInChildren(ScrollView);
	const fades = () => lists.map(({ node }) => node.getChildByName("more")!.opacity);
	expect(fades()).toEqual([0, 0, 255]);
	lists[2]!.scrollToBottom();
	await run(0.1);
	expect(fades()).toEqual([0, 0, 0]);
});

it("lights come in turn, and none waits for one that a restart has left on", async () => {
	const { url } = UIPrefabs.GuideUnlock;
	const { app } = await startTestGame({ bundles: bundlesOf([prefab("Game", url, node("light"))]) });
	captureLog(); // the view is bare
	app.addComponent(MgrUi);
	const darken = await focusOn(new Node());
	// Not awaited here: it settles only after `darken` has let the queue go on, so waiting first
	// would hang.
	const second = focusOn(new Node());
	darken();
	const darkenSecond = await second;
	const next = new Scene("next");
	next.addChild(new Node("Canvas"));
	director.runScene(next, true);
	// The second light is still on, but the new scene has a queue of its own, so this settles.
	await focusOn(new Node());
	app.destroy();
	expect(darkenSecond).not.toThrow(); // its animation ended with the old game
});

it("nobody is left in the dark when the page of a lock closes that is about to fall", async () => {
	const { url } = UIPrefabs.GuideUnlock;
	const { app, canvas, run } = await startTestGame({ bundles: bundlesOf([prefab("Game", url, node("light"))]) });
	captureLog(); // the view is bare
	app.addComponent(MgrUi);
	const [page, cover] = [new Node("page"), new Node("cover")];
	cover.addChild(new Node("lock"));
	page.setContentSize(100, 100);
	canvas.addChild(page);
	page.on("touch-end", () => page.removeFromParent());
	touch.begin(1, 0, 0);
	// `focusOn` cancels the touch that began above. Without that, lifting the finger would fire
	// `touch-end` and remove the page.
	const darken = vi.fn(await focusOn(page));
	touch.end(1);
	expect(page.parent).toBe(canvas);
	// Not awaited, since the rattle needs the game time that `run` supplies below. It takes 4 ×
	// 0.09 = 0.36 seconds, so the page goes away in the middle of it.
	void dropLock(page, cover, darken);
	await run(0.1);
	page.removeFromParent();
	// Passes the half second after which `dropLock` puts out the light even if the rattle hasn't
	// ended.
	await run(1);
	expect(darken).toHaveBeenCalledOnce();
});

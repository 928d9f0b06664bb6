/*
 * Checks how scroll views and page views move their content, by calls, by touches and over time.
 * Tests build small node trees on the canvas of a fresh engine, then either call the view or play
 * fingers through `touch`, whose points count from the middle of the screen with y up. Offsets and
 * announced events are compared afterwards. What takes time shows up after `engine.run` has let
 * frames pass, so a check placed before that call proves that something happens at once.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { Node } from "../../node";
import { startTestEngine, type TestEngine } from "../../testing";
import { touch } from "../../touch";
import { Button } from "../button";
import { PageView } from "../page-view";
import { ScrollView } from "../scroll-view";

let engine: TestEngine;

beforeEach(() => {
	engine = startTestEngine();
});

function box(width: number, height: number, parent: Node): Node {
	const node = new Node();
	node.setContentSize(width, height);
	parent.addChild(node);
	return node;
}

/** A viewport of 200 x 300 on a content whose upper left corner is in its own. */
function scrollView(width: number, height: number, settings: Partial<ScrollView> = {}): ScrollView {
	const node = box(200, 300, engine.canvas);
	const content = box(width, height, node);
	content.setAnchor(0, 1);
	content.setPosition(-100, 150);
	const view = node.addComponent(ScrollView);
	Object.assign(view, { content, ...settings });
	return view;
}

/**
 * Adding 0 turns a -0 from rounding into 0, since `toEqual` tells the two apart.
 */
const round = ({ x, y }: { x: number; y: number }) => [Math.round(x) + 0, Math.round(y) + 0];

describe("a scroll view", () => {
	const both = { horizontal: true, vertical: true };
	// Name, call and expected offset. A content of 500 x 1000 in a viewport of 200 x 300 leaves
	// 300 to scroll across and 700 down, hence the ends at -300 and 700.
	const calls: [string, (view: ScrollView) => void, [number, number]][] = [
		["begins at the upper left end", () => {}, [0, 0]],
		["x falls and y grows on the way to the lower right", (view) => view.scrollToOffset({ x: 30, y: 40 }), [-30, 40]],
		["stops at the last place", (view) => view.scrollToOffset({ x: 9999, y: 9999 }), [-300, 700]],
		["and at the first", (view) => view.scrollToOffset({ x: -5, y: -5 }), [0, 0]],
		["percent 0 is the bottom", (view) => view.scrollToPercentVertical(0), [0, 700]],
		["percent 1 is the top", (view) => view.scrollToPercentVertical(1), [0, 0]],
		["percent 1 is the right end", (view) => view.scrollToPercentHorizontal(1), [-300, 0]],
		["goes to its lower end", (view) => view.scrollToBottom(), [0, 700]],
	];
	it.each(calls)("%s", (_name, call, offset) => {
		const view = scrollView(500, 1000, both);
		call(view);
		expect(round(view.getScrollOffset())).toEqual(offset);
	});

	// The offset is measured from the content's upper left end, so it must survive a viewport that
	// changes its size around its own middle, both at the beginning and at 30, 40.
	it("shows the same beginning when its viewport is aligned to another screen", () => {
		const view = scrollView(500, 1000, both);
		view.node.active = false;
		view.node.active = true; // opened with its content, as from a prefab
		view.node.setContentSize(160, 120);
		expect(round(view.getScrollOffset())).toEqual([0, 0]);
		view.scrollToOffset({ x: 30, y: 40 });
		view.node.setContentSize(200, 300);
		expect(round(view.getScrollOffset())).toEqual([-30, 40]);
	});

	// Both axes are asked for, but without settings the view scrolls vertically, so x stays 0.
	// After half the time y has passed 50, more than half the way: the movement starts fast and
	// slows down.
	it("gets there in time, and only along its axes", async () => {
		const view = scrollView(500, 1000);
		view.scrollToOffset({ x: 100, y: 100 }, 0.2);
		await engine.run(0.1);
		expect(view.getScrollOffset().y).toBeGreaterThan(50);
		expect(view.getScrollOffset().y).toBeLessThan(100);
		await engine.run(0.1);
		expect(round(view.getScrollOffset())).toEqual([0, 100]);
	});

	// No frame runs between call and check: a disabled view ignores the 0.2 seconds and jumps to
	// 1000 - 300 = 700.
	it("obeys while it is disabled", () => {
		const view = scrollView(500, 1000, { enabled: false });
		view.scrollToBottom(0.2);
		expect(view.getScrollOffset().y).toBe(700);
	});

	it("brings a content back that was moved beyond its end or has become shorter", async () => {
		const view = scrollView(200, 1000);
		view.content!.y += 5000;
		await engine.run(1 / 60);
		expect(view.getScrollOffset().y).toBe(700);
		// The end is now at 400 - 300 = 100, so the old offset of 700 lies beyond it.
		view.content!.height = 400;
		await engine.run(1 / 60);
		expect(view.getScrollOffset().y).toBe(100);
	});

	it("takes over a drag that began on a button, which then doesn't click", async () => {
		const view = scrollView(200, 1000);
		const button = box(200, 100, view.content!);
		// Counted from the content's upper left corner, this covers its top 100 pixels. On the
		// screen that is y from 50 to 150, with the touch at 100 in the middle.
		button.setPosition(100, -50);
		button.addComponent(Button);
		const heard: string[] = [];
		for (const name of ["touch-start", "touch-cancel", "touch-end", "click"]) button.on(name, () => heard.push(name));
		view.node.on("scroll-began", () => heard.push("scroll-began"));
		touch.begin(1, 0, 100);
		touch.move(1, 0, 105);
		// Five pixels are still within the slack that a tap may have, so nothing scrolls yet.
		expect(view.getScrollOffset().y).toBe(0);
		touch.move(1, 0, 158);
		// The finger has moved 58, of which the first 8 are slack and don't count, so the content
		// doesn't leap when the drag begins.
		expect(view.getScrollOffset().y).toBe(50);
		touch.end(1);
		// The button loses its touch before the scrolling is announced, and lifting the finger
		// then brings it neither "touch-end" nor "click".
		expect(heard).toEqual(["touch-start", "touch-cancel", "scroll-began"]);

		// Brings the button wholly into the viewport again; the tap shows that the lost touch left
		// nothing behind that blocks the next one.
		view.scrollToTop();
		engine.tap(button);
		expect(heard.slice(3)).toEqual(["touch-start", "touch-end", "click"]);
	});

	it("coasts after a throw; a tap then stops it and presses nothing", async () => {
		const view = scrollView(200, 5000);
		// The button covers the whole content, so a touch anywhere in the viewport lands on it,
		// however far the content has coasted.
		const button = box(200, 5000, view.content!);
		button.setPosition(100, -2500);
		let clicks = 0;
		button.addComponent(Button);
		button.on("click", () => clicks++);
		await engine.drag(view.node, { x: 0, y: 150 });
		const thrown = view.getScrollOffset().y;
		await engine.run(0.1);
		const coasted = view.getScrollOffset().y;
		// More than 50 pixels in 0.1 seconds without a finger: the speed of the drag lives on.
		expect(coasted).toBeGreaterThan(thrown + 50);
		touch.begin(1, 0, 0);
		touch.end(1);
		await engine.run(0.1);
		expect(view.getScrollOffset().y).toBeCloseTo(coasted);
		expect(clicks).toBe(0);
		// Once the content rests, the same tap goes through to the button.
		engine.tap(view.node);
		expect(clicks).toBe(1);
	});

	it.each([
		[true, -20, -100],
		[false, 0, 0],
	])("beyond its ends, elastic %s, it gives way and springs back", async (elastic, highest, lowest) => {
		// The finger pulls down 108 at the upper end, 100 after the slack. An elastic view follows
		// by 20 to 100 pixels; for a rigid one both limits are 0, so it may not move at all.
		const view = scrollView(200, 1000, { elastic });
		touch.begin(1, 0, 0);
		touch.move(1, 0, -108);
		const { y } = view.getScrollOffset();
		expect(y).toBeLessThanOrEqual(highest);
		expect(y).toBeGreaterThanOrEqual(lowest);
		touch.end(1);
		await engine.run(0.6);
		expect(view.getScrollOffset().y).toBe(0);
	});

	it("keeps its place when its popup shrinks to nothing under the finger", async () => {
		const view = scrollView(200, 1000);
		touch.begin(1, 0, 0);
		touch.move(1, 0, 50);
		// At scale 0 a distance on the screen has no counterpart inside the node, so the next move
		// can't be converted by dividing.
		view.node.scale = 0;
		touch.move(1, 0, 90);
		await engine.run(0.1);
		view.node.scale = 1;
		touch.end(1);
		await engine.run(0.1);
		// This fails for NaN too, as no comparison with NaN holds.
		expect(view.getScrollOffset().y).toBeGreaterThan(0);
	});

	it("follows one finger only, and none that it had before it was disabled", () => {
		const view = scrollView(200, 1000);
		touch.begin(1, 0, 0);
		touch.begin(2, 0, 0);
		touch.move(1, 0, 58);
		touch.move(2, 0, 200);
		// 58 less the slack of 8. Had the second finger counted, its 200 would show here.
		expect(view.getScrollOffset().y).toBe(50);
		// Disabling lets go of the finger, though it is still down; after enabling, its further
		// moves mean nothing until a new touch begins.
		view.enabled = false;
		view.enabled = true;
		touch.move(1, 0, 200);
		expect(view.getScrollOffset().y).toBe(50);
	});

	it("leaves a drag to the view around it when that scrolls the other way", () => {
		const outer = scrollView(1000, 300, { horizontal: true, vertical: false });
		const inner = box(1000, 300, outer.content!);
		inner.setPosition(500, -150);
		const list = inner.addComponent(ScrollView);
		list.content = box(1000, 900, inner);
		// The content of 900 lies with its middle on that of the list, 300 of it above the upper
		// edge. The offsets below need a start at the top.
		list.scrollToTop();
		const drag = (x: number, y: number) => {
			touch.begin(1, 0, 0);
			touch.move(1, x, y);
			touch.end(1);
		};
		// Ten pixels are more than the slack as well, so it is the larger part of the movement
		// that decides which view takes the drag.
		drag(-58, 10);
		expect([round(outer.getScrollOffset()), round(list.getScrollOffset())[1]]).toEqual([[-50, 0], 0]);
		drag(10, 58);
		expect([round(outer.getScrollOffset()), round(list.getScrollOffset())[1]]).toEqual([[-50, 0], 50]);
	});
});

describe("a page view", () => {
	let turned: number[];
	const pageView = (count: number) => {
		// The view is 200 wide and its pages 180, so a neighbour may peep in; `seen` therefore
		// looks for the page whose middle is within a pixel of the view's, and gives -1 while none
		// is.
		const node = box(200, 300, engine.canvas);
		const view = node.addComponent(PageView);
		view.content = box(0, 300, node);
		for (let i = 0; i < count; i++) view.addPage(box(180, 300, engine.canvas));
		turned = [];
		node.on("page-turning", () => turned.push(view.currentPage));
		return view;
	};
	/** The page in the middle of the view. */
	const seen = (view: PageView) =>
		view.pages.findIndex((page) => Math.abs(page.getBoundingBoxToWorld().x + page.width / 2) < 1);

	it("turns one page when it is swiped, or dragged far enough, and not beyond its ends", async () => {
		const view = pageView(3);
		const swipe = async (x: number) => {
			await engine.drag(view.node, { x, y: 0 });
			// A copy, taken when the finger has just been lifted. That it still matches after the
			// page has settled shows that a swipe announces its page at release, and once.
			const announced = [...turned];
			await engine.run(0.5);
			expect(turned).toEqual(announced);
			return seen(view);
		};
		expect(await swipe(-60)).toBe(1);
		expect(await swipe(-60)).toBe(2);
		expect(await swipe(-60)).toBe(2);
		expect(await swipe(60)).toBe(1);
		// The third swipe, at the last page, announced nothing.
		expect(turned).toEqual([1, 2, 1]);
	});

	it("stays on its page after a short, slow drag", async () => {
		const view = pageView(2);
		touch.begin(1, 0, 0);
		touch.move(1, -50, 0);
		// Holding still uses up the speed, so at release the distance alone decides, and 50 pixels
		// are too few.
		await engine.run(0.5);
		touch.end(1);
		await engine.run(0.5);
		expect([seen(view), turned]).toEqual([0, []]);
	});

	it("goes to a page and tells so when it is there", async () => {
		const view = pageView(3);
		view.scrollToPage(2, 0.1);
		// `currentPage` names the goal at once, while the event waits for the arrival.
		expect([view.currentPage, turned]).toEqual([2, []]);
		await engine.run(0.2);
		expect([seen(view), turned]).toEqual([2, [2]]);
		view.scrollToPage(0, 0);
		// Without a duration the page is in place at once, but its event still comes with the next
		// frame.
		expect([seen(view), turned]).toEqual([0, [2]]);
		await engine.run(1 / 60);
		expect(turned).toEqual([2, 0]);
	});

	it("keeps its page in view when others come and go", async () => {
		const view = pageView(3);
		view.scrollToPage(1, 0);
		await engine.run(1 / 60);
		const shown = view.pages[1]!;
		view.insertPage(box(180, 300, engine.canvas), 0);
		// The index moves up with the page, and the content is shifted in the same call, without a
		// frame in which the wrong page shows.
		expect([view.currentPage, seen(view), view.pages.indexOf(shown)]).toEqual([2, 2, 2]);
		view.removePage(view.pages[0]!);
		expect([view.currentPage, seen(view), view.pages.indexOf(shown)]).toEqual([1, 1, 1]);
		await engine.run(0.1);
		// The one entry is from `scrollToPage`; a changed index alone is no turn.
		expect(turned).toEqual([1]);
	});
});

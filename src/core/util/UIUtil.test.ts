/*
 * Checks where `UIUtil` finds nodes, how it aligns and exchanges them, and how far it scrolls to
 * centre an item. Each test builds a small tree under the canvas of a new engine with `box`, and
 * the expected numbers follow from positions, sizes and scales.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { Node, ScrollView, Widget } from "../../engine";
import { startTestEngine, type TestEngine } from "../../engine/testing";
import { UIUtil } from "./UIUtil";

let engine: TestEngine;

beforeEach(() => {
	engine = startTestEngine();
});

function box(name: string, parent: Node, [x, y, width, height]: [number, number, number, number]): Node {
	const node = new Node(name);
	node.setPosition(x, y);
	node.setContentSize(width, height);
	parent.addChild(node);
	return node;
}

describe("places on the screen", () => {
	it("are found through moved and scaled parents", () => {
		const panel = box("panel", engine.canvas, [100, 0, 10, 10]);
		panel.scale = 2;
		const button = box("button", panel, [10, 0, 20, 10]);
		const other = box("other", engine.canvas, [145, 0, 10, 10]);
		// The panel's scale of 2 puts the button's middle at 100 + 2 × 10 = 120 and makes it 40 by
		// 20, so it reaches from 100 to 140 and from -10 to 10.
		expect(UIUtil.getBoundingBoxToWorld(button)).toEqual({ x: 100, y: -10, width: 40, height: 20 });
		// The point lies at (120, 10) in the world, since the 5 is doubled too; seen from 145 that
		// is -25.
		expect(UIUtil.convertToNodeSpaceAR(button, { x: 0, y: 5 }, other)).toEqual({ x: -25, y: 10 });
		expect(UIUtil.isTouchInNodeRect(button, { x: 101, y: 9 })).toBe(true);
		expect(UIUtil.isTouchInNodeRect(button, { x: 99, y: 9 })).toBe(false);
		// The other box begins at 140, just where the button ends: touching edges count as
		// meeting. The panel ends at 110.
		expect(UIUtil.isTwoNodesIntersects(button, other)).toBe(true);
		expect(UIUtil.isTwoNodesIntersects(panel, other)).toBe(false);
	});

	it("have a mean", () => {
		const nodes = [box("a", engine.canvas, [10, 0, 1, 1]), box("b", engine.canvas, [30, -8, 1, 1])];
		expect(UIUtil.getNodesCenterPos(nodes)).toEqual({ x: 20, y: -4 });
		// Without nodes the sum is divided by 1, not by 0, which would give NaN.
		expect(UIUtil.getNodesCenterPos([])).toEqual({ x: 0, y: 0 });
	});
});

it("aligns the nearest widget above a node and no other", () => {
	const outer = box("outer", engine.canvas, [0, 0, 100, 100]);
	const inner = box("inner", outer, [0, 0, 20, 20]);
	for (const node of [outer, inner]) node.addComponent(Widget).left = 0;
	const label = box("label", inner, [0, 0, 1, 1]);
	UIUtil.updateNodeWidget(label);
	// The left edge of `outer` is at -50, and half of the inner width is 10, hence -40. `outer`
	// has a widget too but stays put, because the search upwards ends at the first one.
	expect([inner.x, outer.x]).toEqual([-40, 0]);
});

it("exchanges two nodes", () => {
	const panel = box("panel", engine.canvas, [0, 0, 10, 10]);
	const a = box("a", panel, [1, 2, 1, 1]);
	const b = box("b", engine.canvas, [3, 4, 1, 1]);
	UIUtil.exchangeNodeParent(a, b);
	// Positions are taken over as they stand, relative to the new parent, so a node may land
	// elsewhere on the screen.
	expect([UIUtil.getNodeFullPath(a), a.x, a.y]).toEqual(["Canvas/a", 3, 4]);
	expect([UIUtil.getNodeFullPath(b), b.x, b.y]).toEqual(["Canvas/panel/b", 1, 2]);
});

describe("the offset that centres an item", () => {
	// Items are 100 long and the view 200. Index 5 gives 5.5 × 100 - 100 = 450; index 0 gives -50,
	// raised to 0; index 9 gives 850, cut to 1000 - 200 = 800. For the short content the upper
	// limit itself is -100, and 0 wins.
	it.each([
		["in the middle", 5, 1000, 450],
		["at the beginning", 0, 1000, 0],
		["at the end", 9, 1000, 800],
		["of a content shorter than the view", 0, 100, 0],
	])("%s", (_where, index, length, offset) => {
		const node = box("list", engine.canvas, [0, 0, 200, 200]);
		const list = node.addComponent(ScrollView);
		const content = box("content", node, [0, 0, length, length]);
		const size = { width: 100, height: 100 };
		expect(UIUtil.getScrollViewContentItemCenterOffest(list, size, content, index)).toEqual({ x: 0, y: offset });
		list.horizontal = true;
		expect(UIUtil.getScrollViewContentItemCenterOffest(list, size, content, index)).toEqual({ x: offset, y: 0 });
	});
});

/*
 * Builds small trees under the test canvas and checks where layouts and widgets put their nodes
 * and how large they make them. Positions count from the parent's centre, with y upwards, and name
 * the centre of each node. Most layout tests call `updateLayout` themselves to get the result at
 * once; the others run frames to see when a layout settles by itself. The widget tests resize the
 * view to set off a new alignment.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { Node } from "../node";
import { startTestEngine, type TestEngine } from "../testing";
import { view } from "../view";
import { Layout } from "./layout";
import { SafeArea, Widget } from "./widget";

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

/**
 * The parent starts at 300 by 100, so its left edge is at -150 and its top at 50; the expected
 * places below follow from that.
 */
function layout(settings: Partial<Layout>, sizes: [number, number][]): Layout {
	const node = box(300, 100, engine.canvas);
	const made = node.addComponent(Layout);
	Object.assign(made, settings);
	for (const size of sizes) box(...size, node);
	return made;
}

const places = ({ node }: Layout) => node.children.map(({ x, y }) => `${x},${y}`).join(" ");
const size = ({ node }: Layout) => `${node.width}x${node.height}`;

describe("a layout", () => {
	const two: [number, number][] = [
		[40, 20],
		[60, 30],
	];
	const cells: [number, number][] = Array.from({ length: 5 }, () => [100, 40]);
	// In the first row the left edge, the padding and half the child give -150 + 5 + 20 = -125. To
	// spread, the 190 left after children and spacing are shared out, 47.5 on either side of each
	// child: -150 + 47.5 + 20 = -82.5. A growing row adds up to 40 + 10 + 60 + 20 = 130.
	const cases: [string, Partial<Layout>, [number, number][], string, string][] = [
		["stands children side by side from the left", { spacingX: 10, paddingLeft: 5 }, two, "-125,0 -65,0", "300x100"],
		["centres them", { spacingX: 10, align: "center" }, two, "-35,0 25,0", "300x100"],
		["moves them to the right", { align: "end", paddingRight: 10 }, two, "60,0 110,0", "300x100"],
		["begins at the right", { align: "end", isFromRight: true, spacingX: 10 }, two, "130,0 70,0", "300x100"],
		["spreads them over its width", { spacingX: 10, align: "spread" }, two, "-82.5,0 72.5,0", "300x100"],
		["grows with them", { resize: "container", spacingX: 10, paddingRight: 20 }, two, "-45,0 15,0", "130x100"],
		["stands them below each other from the top", { type: "vertical", spacingY: 10 }, two, "0,40 0,5", "300x100"],
		["grows in height", { type: "vertical", resize: "container", paddingTop: 10 }, two, "0,10 0,-15", "300x60"],
		["breaks a grid at its width", { type: "grid" }, cells, "-100,30 0,30 100,30 -100,-10 0,-10", "300x100"],
		[
			"keeps the width of a grid that grows, and centres its last row",
			{ type: "grid", resize: "container", align: "center", spacingY: 20 },
			cells,
			"-100,30 0,30 100,30 -50,-30 50,-30",
			"300x100",
		],
	];
	it.each(cases)("%s", (_name, settings, sizes, expectedPlaces, expectedSize) => {
		const made = layout(settings, sizes);
		made.updateLayout();
		expect(places(made)).toBe(expectedPlaces);
		expect(size(made)).toBe(expectedSize);
	});

	it("leaves out hidden children and ignores their scale", () => {
		const made = layout({}, [...two, [20, 20]]);
		made.node.children[0]!.active = false;
		made.node.children[1]!.scale = 1.2;
		made.updateLayout();
		// The hidden child keeps its 0,0 and takes no room. The next counts as 60 wide despite its
		// scale, so the last begins at -90.
		expect(places(made)).toBe("0,0 -120,0 -80,0");
	});

	it("is settled in the first frame that shows it, follows changes, and lets animated children be", async () => {
		const made = layout({}, two);
		await engine.run(1 / 60);
		expect(places(made)).toBe("-130,0 -80,0");
		// A child that only moves doesn't set off a new layout, so an animation can shift it. A
		// new width does, and puts it back in its place.
		made.node.children[0]!.x = 7;
		await engine.run(0.1);
		expect(made.node.children[0]!.x).toBe(7);
		made.node.children[0]!.width = 100;
		await engine.run(1 / 60);
		expect(places(made)).toBe("-100,0 -20,0");
	});

	it("turns from a growing row into a grid of its old width", () => {
		const made = layout({ resize: "container" }, cells);
		made.updateLayout();
		expect(size(made)).toBe("500x100");
		// A grid keeps the width it is given and grows in height alone: at 300 wide, three cells
		// fit into a row, and five need two rows of 40.
		made.node.width = 300;
		made.type = "grid";
		made.updateLayout();
		expect(size(made)).toBe("300x80");
	});

	it("settles what stands in it first, and stays idle while disabled", async () => {
		const outer = layout({ type: "vertical", resize: "container" }, [[300, 10]]);
		const inner = box(300, 0, outer.node).addComponent(Layout);
		Object.assign(inner, { type: "vertical", resize: "container" });
		box(10, 50, inner.node);
		// The inner layout must reach its height of 50 first, or the outer would add 10 and 0.
		outer.updateLayout();
		expect(size(outer)).toBe("300x60");
		outer.enabled = false;
		box(10, 50, inner.node);
		await engine.run(0.1);
		expect(size(outer)).toBe("300x60");
		// Being disabled stops only the updates by frame; a direct call still settles the layout,
		// now 10 + 100 high.
		outer.updateLayout();
		expect(size(outer)).toBe("300x110");
	});
});

describe("a widget", () => {
	// The settings are in place before the node joins the tree, so the widget can align as it
	// enters, without a frame.
	const align = (settings: Partial<Widget>, parent = engine.canvas, kind = Widget) => {
		const node = new Node();
		node.setContentSize(100, 50);
		Object.assign(node.addComponent(kind), settings);
		parent.addChild(node);
		return node;
	};

	// The canvas is 750 by 1334. For the upper left corner x is -375 + 20 + 50 and y is 667 - 10 -
	// 25; stretched, the margin of 50 on the right leaves 700 and moves the centre to -25.
	const cases: [string, Partial<Widget>, [number, number, number, number]][] = [
		["upper left corner", { top: 10, left: 20 }, [-305, 632, 100, 50]],
		["lower right corner", { bottom: 10, right: 20 }, [305, -632, 100, 50]],
		["middle", { horizontalCenter: 5, verticalCenter: -5 }, [5, -5, 100, 50]],
		["stretched", { left: 0, right: 50, top: 0, bottom: 0 }, [-25, 0, 700, 1334]],
	];
	it.each(cases)("aligns to the %s", (_name, settings, [x, y, width, height]) => {
		expect(align(settings)).toMatchObject({ x, y, width, height });
	});

	it("aligns once, and again when the view is resized, from the outermost inwards", async () => {
		const child = new Node();
		child.setContentSize(100, 50);
		child.addComponent(Widget).top = 0;
		engine.canvas.addChild(child);
		// The child's widget is older than its new parent's, so going by age would align it first,
		// to the old height, and give 642. With the parent at 1000 first, it is 500 - 25 = 475.
		child.parent = align({ top: 0, bottom: 0 });
		child.y = 1;
		await engine.run(0.1);
		expect(child.y).toBe(1);
		view.resize({ width: 750, height: 1000 });
		expect(child.y).toBe(475);
	});

	it("can keep clear of a notch and of the bar at a phone's foot", () => {
		const page = align({ top: 10, bottom: 20, isBelowNotch: true, isAboveBar: true });
		view.resize({ width: 750, height: 1334 }, { top: 100, bottom: 34, left: 0, right: 0 });
		// The margins add to the insets: 110 above and 54 below leave 1170, with the centre 28
		// below the middle.
		expect(page).toMatchObject({ y: -28, height: 1170 });
	});

	it("can keep to the safe area", () => {
		const area = align({}, engine.canvas, SafeArea);
		view.resize({ width: 750, height: 1334 }, { top: 100, bottom: 34, left: 0, right: 0 });
		expect(area).toMatchObject({ x: 0, y: -33, width: 750, height: 1200 });
	});
});

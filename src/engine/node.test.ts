/*
 * Checks a node's tree, geometry and drawing calls through the engine's public exports. `child`
 * builds small trees, either loose or under the canvas of the engine that is started anew before
 * each test. Ordering and coordinates are read back from the nodes themselves, while the last test
 * swaps in a renderer that logs calls as text, so it also pins which writes cause no call.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { moveKeepingPlace, Node, type NodeMirror, services, setRenderer } from "./index";
import { startTestEngine, type TestEngine } from "./testing";

let engine: TestEngine;

beforeEach(() => {
	engine = startTestEngine();
});

function child(parent: Node, name: string, zIndex = 0): Node {
	const node = new Node(name);
	parent.addChild(node, zIndex);
	return node;
}

const names = (nodes: readonly Node[]) => nodes.map((node) => node.name).join("");

describe("order", () => {
	test("drawing goes by zIndex, then by sibling order; the children keep their own order", () => {
		const parent = new Node();
		const [a, b, c, d] = [child(parent, "a", 3), child(parent, "b"), child(parent, "c", 3), child(parent, "d", -750)];
		// Equal depths fall back to sibling order: d (-750), b (0), then a before c, both at 3.
		expect([names(parent.children), names(parent.drawOrder)]).toEqual(["abcd", "dbac"]);
		c!.siblingIndex = 0;
		b!.zIndex = 9;
		// Moving c to the front of the siblings also puts it before a in drawing, since both still
		// have 3; b at 9 now comes last.
		expect([names(parent.children), names(parent.drawOrder)]).toEqual(["cabd", "dcab"]);
		a!.removeFromParent();
		child(parent, "e", 3);
		expect(names(parent.drawOrder)).toEqual("dceb");
		expect(parent.children.map((node) => node.siblingIndex)).toEqual([0, 1, 2, 3]);
		expect(d!.siblingIndex).toBe(2);
	});

	test("a node joins neither itself nor its own subtree", () => {
		// The refused join logs one error; only that one call is swallowed, and a second would
		// reach the real log.
		vi.spyOn(services.log, "error").mockReturnValueOnce();
		const inner = child(engine.canvas, "inner");
		inner.addChild(engine.canvas);
		expect(engine.canvas.parent).toBe(engine.scene);
	});
});

describe("coordinates", () => {
	test("points go to the world and back through mirrored, turned and scaled parents", () => {
		const outer = child(engine.canvas, "outer");
		outer.setPosition(100, 50);
		outer.scaleX = -2;
		const inner = child(outer, "inner");
		inner.x = 10;
		inner.angle = 90;
		// Turning (5, 0) by 90 gives (0, 5), the shift by 10 gives (10, 5), the scale of -2 gives
		// (-20, 5), and adding (100, 50) gives (80, 55).
		expect(inner.convertToWorldSpaceAR({ x: 5, y: 0 })).toMatchObject({ x: 80, y: 55 });
		const back = inner.convertToNodeSpaceAR({ x: 80, y: 55 });
		expect(back.x).toBeCloseTo(5);
		expect(back.y).toBeCloseTo(0);
	});

	test("the world box is that of the node's own rectangle, around its anchor", () => {
		const node = child(engine.canvas, "node");
		node.setContentSize(20, 10);
		// With y pointing up this is the top left corner, so the box reaches from y = 7 down to
		// -3.
		node.setAnchor(0, 1);
		node.setPosition(7, 7);
		expect(node.getBoundingBoxToWorld()).toEqual({ x: 7, y: -3, width: 20, height: 10 });
		node.angle = 90;
		const box = node.getBoundingBoxToWorld();
		expect([box.x, box.y, box.width, box.height].map(Math.round)).toEqual([7, 7, 10, 20]);
	});

	test("a change of parent can keep the place on the screen", () => {
		const from = child(engine.canvas, "from");
		from.x = 30;
		const to = child(engine.canvas, "to");
		to.scale = 0.5;
		const node = child(from, "node");
		moveKeepingPlace(node, to);
		// The node stood at x = 30 in the world; under a parent scaled by 0.5 that takes a local x
		// of 60.
		expect([node.parent, node.x]).toEqual([to, 60]);
	});
});

test("a mirror is made when a node is first active, parents first, and hears each change once", () => {
	const calls: string[] = [];
	setRenderer({
		draw() {},
		createMirror(node) {
			calls.push(`create ${node.name} in ${node.parent?.name}`);
			const note = (call: string) => () => void calls.push(`${call} ${node.name}`);
			const mirror: NodeMirror = {
				place: note("place"),
				show: note("show"),
				arrange: note("arrange"),
				paint: note("paint"),
				dispose: note("dispose"),
			};
			return mirror;
		},
	});
	const parent = new Node("a");
	const hidden = child(parent, "b");
	hidden.active = false;
	engine.canvas.addChild(parent);
	// `splice(0)` also empties the log, so the next check sees only later calls.
	expect(calls.splice(0)).toEqual(["create a in Canvas"]);
	hidden.active = true;
	hidden.setPosition(1, 1);
	hidden.setPosition(1, 1);
	// Clamped to 255, the value it already has, so nothing is shown anew.
	hidden.opacity = 300;
	hidden.opacity = 100;
	parent.zIndex = 4;
	hidden.color = "#FF0000";
	hidden.destroy();
	// The repeated position adds no second "place", and `destroy` has brought no "dispose" by this
	// point.
	expect(calls.splice(0)).toEqual(["create b in a", "place b", "show b", "arrange a", "paint b"]);
});

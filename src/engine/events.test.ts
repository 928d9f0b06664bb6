/*
 * Checks the event bus by what its listeners hear: order, identity, changes during an emission,
 * and removal by owner. The last tests do the same for nodes, whose events rise through the tree
 * or tell of a new position. Listeners write into `heard`, which is emptied before each test
 * together with a new bus.
 */
import { beforeEach, expect, test } from "vitest";
import { EventBus, Node } from "./index";

let bus: EventBus;
let heard: unknown[] = [];
const hear = (value: unknown) => heard.push(value);

beforeEach(() => {
	bus = new EventBus();
	heard = [];
});

test("delivers in order of registration, to whole names only, with the owner as this", () => {
	const owner = { name: "owner" };
	bus.on("asset-item-change10", hear);
	bus.on(
		"asset-item-change10",
		function (this: typeof owner, value) {
			hear(`${this.name} ${value}`);
		},
		owner,
	);
	bus.emit("asset-item-change10", 1);
	bus.emit("asset-item-change100", 2);
	expect(heard).toEqual([1, "owner 1"]);
});

test("the same name, function and owner count once, different owners apart", () => {
	const [a, b] = [{}, {}];
	// Three listeners remain of five calls: one for `a`, one for `b` and one without an owner.
	for (const owner of [a, a, b, undefined, undefined]) bus.on("x", hear, owner);
	bus.emit("x", 0);
	expect(heard).toHaveLength(3);
	bus.off("x", hear, a);
	expect(bus.listenerCount).toBe(2);
});

test("an emission walks a copy: what is added waits, what is removed is not called", () => {
	bus.on("x", () => {
		hear("first");
		bus.off("x", removed);
		bus.on("x", added);
	});
	const removed = () => hear("removed");
	const added = () => hear("added");
	bus.on("x", removed);
	bus.emit("x");
	expect(heard).toEqual(["first"]);
	heard = [];
	bus.emit("x");
	// The first listener adds `added` again here, which changes nothing as it is already
	// registered.
	expect(heard).toEqual(["first", "added"]);
});

test("an emission within an emission sees the list as it is by then", () => {
	let depth = 0;
	bus.once("x", () => hear("once"));
	bus.on("x", () => {
		if (depth++ === 0) bus.emit("x");
		hear(depth);
	});
	bus.on("x", () => hear("last"));
	bus.emit("x");
	// The inner emission runs in full before the outer one goes on: it raises `depth` to 2 and
	// reaches "last", then the outer listener hears 2 as well. "once" was taken off before its
	// call, so the inner one misses it.
	expect(heard).toEqual(["once", 2, "last", 2, "last"]);
});

test("targetOff removes the listeners of one owner from one bus", () => {
	const other = new EventBus();
	const owner = {};
	for (const each of [bus, other]) each.on("x", hear, owner);
	bus.on("y", hear);
	bus.targetOff(owner);
	// What is left is "y" here, which has no owner, and "x" on the other bus.
	expect([bus.listenerCount, other.listenerCount]).toEqual([1, 1]);
});

test("custom events rise to the ancestors until stopped", () => {
	const nodes = ["a", "b", "c"].map((name) => new Node(name));
	nodes[0]!.addChild(nodes[1]!);
	nodes[1]!.addChild(nodes[2]!);
	for (const node of nodes) {
		node.on("pick", (event) => {
			hear(`${event.currentTarget.name}<${event.target.name}:${event.detail}`);
			if (node.name === "b") event.stop();
		});
	}
	nodes[2]!.dispatchEvent("pick", 7);
	expect(heard).toEqual(["c<c:7", "b<c:7"]);
});

test("position-changed comes with every write that changes the node's own place, and no other", () => {
	const [parent, node] = [new Node(), new Node()];
	parent.addChild(node);
	node.on("position-changed", () => hear([node.x, node.y]));
	node.x = 5;
	node.x = 5;
	node.setPosition(5, 0);
	// Both coordinates change, yet one event comes, when both are in place.
	node.setPosition(6, 1);
	parent.x = 100;
	expect(heard).toEqual([
		[5, 0],
		[6, 1],
	]);
});

/*
 * Pins down when the hooks of a component are called, in which order, and when they are not.
 * Probes write each call into a shared list, which `takeCalls` reads and empties, so an
 * expectation sees what happened since the list was last taken. Attaching a node, or switching it
 * on or off, calls hooks at once, while `start` and the updates need a `loop.step`. A second group
 * covers the search for components by class and by name.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { Component, component, event, globalEvents, loop, Node, services } from "./index";
import { startTestEngine, type TestEngine } from "./testing";

const PING = event("ping");

let calls: string[] = [];
let engine: TestEngine;

beforeEach(() => {
	engine = startTestEngine();
	calls = [];
});

/**
 * Taking empties the list, so a call whose result is ignored serves to drop what the preparations
 * recorded.
 */
function takeCalls(): string {
	const taken = calls.join(" ");
	calls = [];
	return taken;
}

@component("Probe")
class Probe extends Component {
	label = "";

	private note(hook: string): void {
		// The name is chosen at the moment of the call: a label set after `onLoad` does not show
		// in the entries made before.
		calls.push(`${this.label || this.node.name}.${hook}`);
	}

	override onLoad(): void {
		this.note("load");
	}
	override onEnable(): void {
		this.note("enable");
	}
	override start(): void {
		this.note("start");
	}
	override update(): void {
		this.note("update");
	}
	override lateUpdate(): void {
		this.note("late");
	}
	override onDisable(): void {
		this.note("disable");
	}
	override onDestroy(): void {
		this.note("destroy");
	}
}

/**
 * Inherits the hooks of Probe, so only the execution order tells them apart. As a subclass it is
 * also found by a search for Probe.
 */
@component("LateProbe", { executionOrder: 10 })
class LateProbe extends Probe {}

/**
 * The component is put on while the node is still outside the scene, so nothing is recorded until
 * the node, or an ancestor of it, is attached to an active parent.
 */
function probe(name: string, parent?: Node, kind = Probe): Node {
	const node = new Node(name);
	node.addComponent(kind);
	if (parent) parent.addChild(node);
	return node;
}

describe("life cycle", () => {
	test("a subtree loads as a whole, parents first, before any of it is enabled", () => {
		const parent = probe("a");
		probe("b", parent);
		probe("c", parent);
		expect(takeCalls()).toBe("");
		engine.canvas.addChild(parent);
		expect(takeCalls()).toBe("a.load b.load c.load a.enable b.enable c.enable");
	});

	test("start comes once, before the first update; components enabled in mid-frame wait for the next", () => {
		const first = probe("a", engine.canvas);
		// An own `update` hides the one of the class for this component alone. It adds `b` in the
		// middle of a frame, after the newcomers of that frame have started: `b` loads and is
		// enabled at once, but starts and updates only in the next step.
		first.getComponent(Probe)!.update = function (this: Probe) {
			calls.push("a.update");
			if (!engine.canvas.getChildByName("b")) probe("b", engine.canvas);
		};
		takeCalls();
		loop.step(0.1);
		expect(takeCalls()).toBe("a.start a.update b.load b.enable a.late");
		loop.step(0.1);
		expect(takeCalls()).toBe("b.start a.update b.update a.late b.late");
		// Enabling anew hands out a higher serial: if `a` had 1 and `b` 2, `a` now has 3 and runs
		// after `b`. Neither `onLoad` nor `start` comes a second time.
		first.active = false;
		first.active = true;
		takeCalls();
		loop.step(0.1);
		expect(takeCalls(), "enabled anew: last in line").toBe("b.update a.update b.late a.late");
	});

	test("updates follow the execution order, then the order of enabling", () => {
		// Enabled first but updated last, because the execution order counts before the order of
		// enabling.
		probe("z", engine.canvas, LateProbe);
		probe("a", engine.canvas);
		probe("b", engine.canvas);
		loop.step(0.1);
		takeCalls();
		loop.step(0.1);
		expect(takeCalls()).toBe("a.update b.update z.update a.late b.late z.late");
	});

	test("a component added to an active node is ready when the call returns, also within an onLoad", () => {
		class Adder extends Component {
			override onLoad(): void {
				// The node is already active during this `onLoad`, so the new Probe is loaded and
				// enabled before `addComponent` returns. The label comes too late for both hooks,
				// which is why they are recorded under the node name "n".
				this.addComponent(Probe).label = "added";
				calls.push("adder goes on");
			}
		}
		const node = new Node("n");
		node.addComponent(Adder);
		engine.canvas.addChild(node);
		expect(takeCalls()).toBe("n.load n.enable adder goes on");
	});

	test("a node that was never active is found but not loaded, and has nothing to destroy", () => {
		const hidden = probe("h");
		hidden.active = false;
		engine.canvas.addChild(hidden);
		expect(hidden.getComponent("Probe")).toBeInstanceOf(Probe);
		// `onDestroy` is called only on components whose `onLoad` has run, so the list stays
		// empty.
		hidden.destroy();
		loop.step(0.1);
		expect(takeCalls()).toBe("");
	});

	test("switching a component or an ancestor off and on; a child switched off in its parent's onLoad never wakes", () => {
		class Closer extends Component {
			override onLoad(): void {
				// The child's components are already gathered for loading when this runs. Loading
				// looks at the node's state again, and so passes them over.
				this.node.children[0]!.active = false;
			}
		}
		const parent = new Node("p");
		parent.addComponent(Closer);
		const child = probe("c", parent);
		engine.canvas.addChild(parent);
		expect(takeCalls()).toBe("");
		child.active = true;
		expect(takeCalls()).toBe("c.load c.enable");
		// Only this line is recorded. A component that is switched off itself stays asleep while
		// its parent goes off and on.
		child.getComponent(Probe)!.enabled = false;
		parent.active = false;
		parent.active = true;
		expect(takeCalls()).toBe("c.disable");
		child.getComponent(Probe)!.enabled = true;
		parent.removeFromParent();
		expect(takeCalls()).toBe("c.enable c.disable");
	});

	test("moving between active parents interrupts nothing", () => {
		const [a, b] = [new Node("a"), new Node("b")];
		engine.canvas.addChild(a);
		engine.canvas.addChild(b);
		const child = probe("c", a);
		takeCalls();
		// The child is active before and after the move, so it is neither disabled nor enabled,
		// and only its path changes.
		b.addChild(child);
		expect([takeCalls(), child.path]).toEqual(["", "Canvas/b/c"]);
	});

	test("a destroyed node falls silent at once and leaves at the end of the frame", () => {
		const node = probe("a", engine.canvas);
		const held = node.getComponent(Probe)!;
		loop.step(0.1);
		// The timer and the listener belong to the component, so both must end with `destroy`,
		// although the component is still held here.
		held.schedule(() => calls.push("timer"));
		globalEvents.on(PING, () => calls.push("heard"), held);
		takeCalls();
		node.destroy();
		expect(takeCalls()).toBe("a.disable");
		// The node is no longer valid and cannot be found by name, but it stays among the children
		// until the frame ends.
		expect([node.isValid, held.isValid, engine.canvas.children.length]).toEqual([false, false, 1]);
		expect(engine.canvas.getChildByName("a")).toBeNull();
		globalEvents.emit(PING);
		loop.step(0.1);
		expect(takeCalls()).toBe("a.destroy");
		expect(engine.canvas.children).toHaveLength(0);
		// A destroyed component can be neither woken nor given new timers, even by code that still
		// holds it.
		held.schedule(() => calls.push("timer"));
		held.enabled = false;
		held.enabled = true;
		loop.step(0.1);
		expect(takeCalls()).toBe("");
	});

	test("an error in a hook is logged and the others still run", () => {
		engine = startTestEngine({ toleratesErrors: true });
		const error = vi.spyOn(services.log, "error").mockReturnValue();
		class Broken extends Component {
			override update(): void {
				throw new Error("broken");
			}
		}
		// Enabled before the probe, so its error comes first in the updates and the probe shows
		// that the frame goes on.
		engine.canvas.addComponent(Broken);
		probe("a", engine.canvas);
		loop.step(0.1);
		expect(error).toHaveBeenCalledOnce();
		error.mockRestore();
		expect(takeCalls()).toContain("a.late");
	});
});

describe("finding components", () => {
	test("by class, subclass and name; in children depth first with the node itself; in parents short of the scene", () => {
		// Bait for the upward search: `getComponentInParent` would find this probe if it looked at
		// the scene.
		engine.scene.addComponent(Probe);
		const top = new Node("top");
		engine.canvas.addChild(top);
		const deep = probe("deep", probe("middle", top, LateProbe));
		expect(top.getComponentInChildren(Probe)).toBeInstanceOf(LateProbe);
		expect(top.getComponentsInChildren("Probe")).toHaveLength(2);
		expect(deep.getComponentInParent(LateProbe)?.node.name).toBe("middle");
		expect(top.getComponentInParent(Probe)).toBeNull();
	});

	test("an unknown name is logged and gives null", () => {
		const error = vi.spyOn(services.log, "error").mockReturnValue();
		expect(engine.canvas.addComponent("Relic9999")).toBeNull();
		// A name that plain objects inherit must count as unknown too, and not be taken for a
		// component.
		expect(engine.canvas.getComponent("constructor")).toBeNull();
		expect(error).toHaveBeenCalledTimes(2);
		error.mockRestore();
		expect(engine.missing()).toContain('There is no component "Relic9999"');
	});
});

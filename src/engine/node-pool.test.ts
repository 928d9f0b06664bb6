/*
 * Checks what a subtree keeps and what it loses when it goes into a pool. A bullet starts timers,
 * tweens and listeners both in `onLoad` and when it is shot, each leaving its own word in a shared
 * list. The tests count those words while the bullet is in use, in the pool, and in use again, and
 * compare the engine's counters for leftovers. The other tests cover set-ups outside the pooled
 * subtree and destroyed nodes.
 */
import { beforeEach, expect, test } from "vitest";
import { Component, component, event, globalEvents, Node, NodePool, tween } from "./index";
import { startTestEngine, type TestEngine } from "./testing";

const PING = event("ping");

let engine: TestEngine;
let calls: string[] = [];

beforeEach(() => {
	engine = startTestEngine();
	calls = [];
});

/**
 * Counts and empties the list. Words that were not heard have no entry at all, so `toEqual` also
 * fails on a call nobody expected.
 */
function countCalls(): Record<string, number> {
	const counts: Record<string, number> = {};
	for (const call of calls) counts[call] = (counts[call] ?? 0) + 1;
	calls = [];
	return counts;
}

/** Registers one of each kind in `onLoad`, which runs once, and one of each whenever it is shot. */
@component("TestBullet")
class Bullet extends Component {
	target!: Node;

	override reuse(target: Node): void {
		calls.push("reuse");
		this.target = target;
	}
	override onLoad(): void {
		this.schedule(() => calls.push("own timer"), 0.1);
		globalEvents.on(PING, () => calls.push("own listener"), this);
		tween(this.node)
			.wait(0.1)
			.call(() => calls.push("own tween"))
			.forever()
			.start();
	}
	shoot(): void {
		this.schedule(() => calls.push("timer"), 0.1);
		globalEvents.on(PING, () => calls.push("listener"), this);
		this.target.on("ping", () => calls.push("listener on another node"), this);
		// This one hangs on a node inside the pooled subtree, and so is expected to survive the
		// pool, unlike the one on the target.
		this.node.children[0]!.on("ping", () => calls.push("listener inside"), this);
		tween(this.node.children[0]!)
			.wait(0.1)
			.call(() => calls.push("tween"))
			.forever()
			.start();
	}
	override unuse(): void {
		// The node must have left its parent by the time `unuse` is called.
		calls.push(this.node.parent ? "unuse too early" : "unuse");
	}
	override onDisable(): void {
		// Too late to be swept if the pool did not wait for it.
		globalEvents.on(PING, () => calls.push("listener of onDisable"), this);
	}
}

async function pingAndRun(target: Node, bullet: Node): Promise<Record<string, number>> {
	// Drops what was recorded earlier, so that the result covers this round alone.
	countCalls();
	globalEvents.emit(PING);
	target.emit("ping");
	bullet.children[0]!.emit("ping");
	// One single frame of 0.1 seconds, which is just enough for timers and tweens of 0.1 to fire
	// once.
	await engine.run(0.1, 0.1);
	return countCalls();
}

test("back in the pool a subtree keeps what its set-up made, suspended, and loses the rest", async () => {
	const pool = new NodePool("TestBullet");
	const node = new Node("bullet");
	node.addComponent(Bullet);
	node.addChild(new Node("trail"));
	const target = new Node("target");
	engine.canvas.addChild(target);
	pool.put(node);
	// Putting the same node in again changes nothing: it is held once and `unuse` is not repeated.
	pool.put(node);
	expect([pool.size, countCalls()]).toEqual([1, { unuse: 1 }]);

	const bullet = pool.get(target)!;
	expect([bullet, pool.get(target), countCalls()]).toEqual([node, null, { reuse: 1 }]);
	// Only now does `onLoad` run, so `reuse` has already set the target by then.
	engine.canvas.addChild(bullet);
	// Taken after the set-up and before the shot, this is the state that a trip through the pool
	// should lead back to.
	const before = engine.counters();
	bullet.getComponent(Bullet)!.shoot();
	expect(await pingAndRun(target, bullet)).toEqual({
		"own timer": 1,
		"own listener": 1,
		"own tween": 1,
		timer: 1,
		listener: 1,
		"listener on another node": 1,
		"listener inside": 1,
		tween: 1,
	});

	pool.put(bullet);
	expect(countCalls()).toEqual({ unuse: 1 });
	// In the pool the timer and tween of the set-up stand still, but its listeners still hear what
	// is emitted.
	expect(await pingAndRun(target, bullet)).toEqual({ "own listener": 1, "listener inside": 1 });

	engine.canvas.addChild(pool.get(target)!);
	expect(await pingAndRun(target, bullet)).toEqual({
		"own timer": 1,
		"own listener": 1,
		"own tween": 1,
		"listener inside": 1,
	});
	// The one listener more is the one on the bullet's own child, which stayed.
	expect(engine.counters()).toEqual({ ...before, nodeListeners: before.nodeListeners + 1 });

	bullet.destroy();
	await engine.run(0.1, 0.1);
	expect(engine.counters()).toMatchObject({ timers: 0, tweens: 0, globalListeners: 0, nodeListeners: 0 });
});

test("a set-up elsewhere does not protect what it started on a pooled node", async () => {
	const node = new Node();
	engine.canvas.addChild(node);
	class Manager extends Component {
		override onLoad(): void {
			// The manager sits on the canvas, outside the pooled node. Its `onLoad` is therefore
			// no set-up of that node, and `put` ends the tween.
			tween(node).wait(0.1).forever().start();
		}
	}
	engine.canvas.addComponent(Manager);
	new NodePool().put(node);
	expect(engine.counters().tweens).toBe(0);
});

test("clearing destroys what lies in the pool; destroyed nodes are neither taken in nor given out", async () => {
	const pool = new NodePool();
	const [a, b] = [new Node("a"), new Node("b")];
	pool.put(a);
	// Destroyed after it was put in, so `get` must pass it over, while `b` is destroyed before and
	// must be refused by `put`. Either mistake would make `get` return a node.
	a.destroy();
	b.destroy();
	pool.put(b);
	expect(pool.get()).toBeNull();
	const c = new Node("c");
	pool.put(c);
	pool.clear();
	expect([c.isValid, pool.size]).toEqual([false, 0]);
});

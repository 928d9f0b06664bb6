/*
 * Runs the node pool against a small test game and follows which node a request gets, how many
 * references the pool holds on a prefab, and what is handed out once a bundle has been emptied.
 * The `Game` bundle holds a popup with a sprite, `resources` an overlay that has to survive
 * clearing. The tests share one pool and one list of handler calls, emptied before each test.
 */
import { beforeEach, expect, it } from "vitest";
import { Component, component, Node, Sprite, SpriteFrame } from "../../engine";
import { frame, node, prefab, use } from "../../engine/prefab";
import { captureLog, startTestGame } from "../testing";
import { AssetPool } from "./AssetPool";
import { BundleMgr } from "./BundleMgr";

const VIEW = "Views/Popup";
const calls: unknown[] = [];

@component("PooledPopup")
class PooledPopup extends Component {
	override reuse(data: unknown): void {
		calls.push(data);
	}

	override unuse(): void {
		calls.push("back");
	}
}

const pool = AssetPool.Instance;

beforeEach(async () => {
	calls.length = 0;
	await startTestGame({
		bundles: {
			Game: {
				[VIEW]: prefab("Game", VIEW, node("Popup", {}, [use(PooledPopup), use(Sprite, { spriteFrame: frame("dot") })])),
				dot: new SpriteFrame(null, { x: 0, y: 0, w: 8, h: 8, rawW: 8, rawH: 8, offX: 0, offY: 0 }),
			},
			resources: { Waiting: prefab("resources", "Waiting", node("Waiting")) },
		},
	});
	captureLog();
});

it("makes a node ahead with the prefab, and takes nodes back by their path", async () => {
	expect(pool.get(VIEW)).toBeNull();
	// The `get` above already made a pool without a handler, and a handler counts only when the
	// pool is new.
	pool.removePool(VIEW);
	const first = await pool.createObjAsync("Game", VIEW, "PooledPopup");
	const prefab = pool.getPrefab(VIEW);
	expect(prefab?.refCount).toBe(1);
	expect(pool.getPool(VIEW).size).toBe(1);
	// `first` was made fresh; this request takes the node that `addPrefab` had put by, which
	// leaves the pool empty.
	const second = await pool.createObjAsync("Game", VIEW);
	expect(second).not.toBe(first);
	expect(pool.getPool(VIEW).size).toBe(0);

	calls.length = 0;
	pool.put(first.getComponent(PooledPopup)!);
	pool.put(new Node("from elsewhere"));
	expect(pool.getPool(VIEW).size).toBe(1);
	expect(pool.get(VIEW, { id: 5 })).toBe(first);
	expect(calls).toEqual(["back", { id: 5 }]);
	expect(pool.createObject(VIEW)).not.toBeNull();
	expect(pool.createObject("Views/unknown")).toBeNull();
});

it("gives back one reference for each it took, and keeps the lasting overlays", async () => {
	await Promise.all([pool.createObjAsync("Game", VIEW), pool.createObjAsync("Game", VIEW)]);
	await pool.createObjAsync("resources", "Waiting");
	const view = pool.getPrefab(VIEW)!.addRef();
	const overlay = pool.getPrefab("Waiting")!;
	// Adding the same prefab again takes the count from 2 to 3 and back to 2.
	pool.addPrefab(view, VIEW);
	expect(view.refCount).toBe(2);

	pool.clear();
	pool.clearPrefabs();
	expect([view.refCount, view.isValid]).toEqual([1, true]);
	expect(pool.getPrefab(VIEW)).toBeNull();
	expect([overlay.refCount, pool.getPrefab("Waiting"), pool.getPool("Waiting").size]).toEqual([1, overlay, 1]);
	view.decRef();
	expect(view.isValid).toBe(false);
	expect((await pool.createObjAsync("Game", VIEW)).name).toBe("Popup");
});

it("makes no node of what a restart has freed", async () => {
	await pool.createObjAsync("Game", VIEW);
	// Otherwise `before` would get the node that waits, and none would be made.
	pool.clear();
	// The prefab is still valid, so the node is made within this call, before the bundle is
	// emptied; `after` has to load again.
	const before = pool.createObjAsync("Game", VIEW);
	BundleMgr.Instance.removeBundle("Game");
	const after = pool.createObjAsync("Game", VIEW);
	for (const made of await Promise.all([before, after])) expect(made.getComponent(Sprite)!.spriteFrame).not.toBeNull();
});

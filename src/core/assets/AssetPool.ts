import { Component, type ComponentClass, instantiate, type Node, NodePool, type Prefab, services } from "../../engine";
import { Singleton } from "../util/Singleton";
import { AssetMgr } from "./AssetMgr";
import type { BundleRef } from "./AssetRes";
import { BundleMgr } from "./BundleMgr";

/** The component that is told when its node leaves the pool (`reuse`) and comes back (`unuse`). */
export type PoolHandler = ComponentClass | string;

/**
 * One pool of nodes for each prefab path, and the prefab they are made of. Nodes are taken and put back instead of being
 * made and destroyed. Each carries its path, so `put` finds the way home.
 */
@Singleton
export class AssetPool {
	readonly pools = new Map<string, NodePool>();
	readonly prefabs = new Map<string, Prefab>();

	static get Instance(): AssetPool {
		return Singleton.get(AssetPool);
	}

	/** Keeps a prefab, with one node made in advance. */
	addPrefab(prefab: Prefab, path: string, handler?: PoolHandler): void {
		prefab.addRef();
		this.prefabs.get(path)?.decRef();
		this.prefabs.set(path, prefab);
		this.getPool(path, handler).put(this.createObjWithPrefab(prefab, path));
	}

	/** The loaded prefab; null as well when its bundle was emptied meanwhile. */
	getPrefab(path: string): Prefab | null {
		const prefab = this.prefabs.get(path);
		return prefab?.isValid ? prefab : null;
	}

	/** Gives a prefab back, and destroys the nodes that wait in its pool. */
	removePrefab(path: string): void {
		this.prefabs.get(path)?.decRef();
		this.prefabs.delete(path);
		this.pools.get(path)?.clear();
		this.pools.delete(path);
	}

	/** Gives every prefab back, except those that came with the engine's own bundles: the overlays outlive every scene. */
	clearPrefabs(): void {
		for (const path of [...this.prefabs.keys()]) if (!this.isLasting(path)) this.removePrefab(path);
	}

	createPool(path: string, handler?: PoolHandler): NodePool {
		const pool = new NodePool(handler);
		this.pools.set(path, pool);
		return pool;
	}

	/** The path's pool; a new one gets the handler. */
	getPool(path: string, handler?: PoolHandler): NodePool {
		return this.pools.get(path) ?? this.createPool(path, handler);
	}

	removePool(path: string): void {
		this.pools.delete(path);
	}

	/** Destroys the nodes that wait in one pool; without a path in all pools, except those of the lasting overlays. */
	clear(path?: string): void {
		if (path) this.getPool(path).clear();
		else for (const [other, pool] of this.pools) if (!this.isLasting(other)) pool.clear();
	}

	/** A node that waits in the pool, or null. Its handler's `reuse` gets the data. */
	get(path: string, data?: unknown, handler?: PoolHandler): Node | null {
		const node = this.getPool(path, handler).get(data);
		if (node) node.__pool__ = path;
		return node;
	}

	/** Takes a node back, or the node of a component. Those that came from elsewhere are left alone. */
	put(object: Node | Component): void {
		const node = object instanceof Component ? object.node : object;
		if (node.__pool__) this.getPool(node.__pool__).put(node);
	}

	createObjWithPrefab(prefab: Prefab, path: string): Node {
		const node = instantiate(prefab);
		node.__pool__ = path;
		return node;
	}

	/** A node from the pool, else a new one; null when the prefab is not loaded. */
	createObject(path: string): Node | null {
		const pooled = this.get(path);
		if (pooled) return pooled;
		const prefab = this.getPrefab(path);
		services.log.warn(
			prefab ? " createObject pool is empty, createObjWithPrefab" : "Can't createObject prefab is null",
			path,
		);
		return prefab && this.createObjWithPrefab(prefab, path);
	}

	/** A node from the pool, else a new one, whose prefab is loaded if need be. */
	async createObjAsync(bundle: BundleRef, path: string, handler?: PoolHandler): Promise<Node> {
		const pooled = this.get(path, undefined, handler);
		if (pooled) return pooled;
		// Made at once if possible: a restart empties the bundle between two frames.
		return this.createObjWithPrefab(this.getPrefab(path) ?? (await this.prepare(bundle, path, handler)), path);
	}

	/** Loads a prefab if need be, so that its nodes can be made at once. */
	async prepare(bundle: BundleRef, path: string, handler?: PoolHandler): Promise<Prefab> {
		const prefab = this.getPrefab(path) ?? (await AssetMgr.Instance.loadPrefabAsync(bundle, path));
		if (this.getPrefab(path) !== prefab) this.addPrefab(prefab, path, handler);
		return prefab;
	}

	private isLasting(path: string): boolean {
		return BundleMgr.Instance.isEngine(this.getPrefab(path)?.bundle ?? "");
	}
}

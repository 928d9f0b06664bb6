import { AssetMgr } from "../../core";
import { Component, component, instantiate, type Node, NodePool, type Prefab, services } from "../../engine";

const PREFAB = "loading";
const BUNDLE = "resources";

/** Owns the overlay that covers a scene switch. The overlay hangs on the persistent root node, so it outlives both scenes. */
@component("Loading")
export class Loading extends Component {
	private static _instance: Loading | null = null;

	loadingPrefab: Prefab | null = null;
	readonly pool = new NodePool();
	private _openingLoading: Node | null = null;

	static get Instance(): Loading | null {
		return Loading._instance;
	}

	/** Shows the overlay; gives nothing when it could not be loaded. */
	static open(): Node | null {
		return Loading._instance?.show() ?? null;
	}

	static close(): void {
		Loading._instance?.hide();
	}

	override onLoad(): void {
		Loading._instance = this;
	}

	load(done: () => void): void {
		AssetMgr.Instance.loadPrefabAsync(BUNDLE, PREFAB)
			.then((prefab) => {
				this.loadingPrefab = prefab;
			})
			.catch((error: Error) => services.log.error("load loading error", error.message))
			.then(done);
	}

	override onDestroy(): void {
		// after a restart the next root node has its own overlay already
		if (Loading._instance === this) Loading._instance = null;
		this.pool.clear();
		AssetMgr.Instance.releaseBundleRes(BUNDLE, PREFAB);
	}

	private show(): Node | null {
		if (this._openingLoading) return this._openingLoading;
		const overlay = this.pool.get() ?? (this.loadingPrefab && instantiate(this.loadingPrefab));
		if (overlay) this.node.addChild(overlay);
		this._openingLoading = overlay;
		return overlay;
	}

	private hide(): void {
		if (this._openingLoading) this.pool.put(this._openingLoading);
		this._openingLoading = null;
	}
}

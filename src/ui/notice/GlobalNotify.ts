import { AssetMgr, MgrUi } from "../../core";
import { Component, component, instantiate, type Node, NodePool, type Prefab, services } from "../../engine";
import { GlobalNotifyView } from "./GlobalNotifyView";

const PREFAB = "GlobalNotify";
const BUNDLE = "resources";

/** Shows lines of text on banners over the game. Lives on the persistent root node. */
@component("GlobalNotify")
export class GlobalNotify extends Component {
	static Instance: GlobalNotify | null = null;

	prefab: Prefab | null = null;
	readonly pool = new NodePool();

	/** Lets a banner play the text on the lowest layer of the interface. */
	static open(text: string): void {
		GlobalNotify.Instance?.play(text);
	}

	override onLoad(): void {
		GlobalNotify.Instance = this;
	}

	load(done: () => void): void {
		AssetMgr.Instance.loadPrefabAsync(BUNDLE, PREFAB)
			.then((prefab) => {
				this.prefab = prefab;
			})
			.catch((error: Error) => services.log.error("load GlobalNotify error", error.message))
			.then(done);
	}

	override onDestroy(): void {
		if (GlobalNotify.Instance === this) GlobalNotify.Instance = null;
		this.pool.clear();
		AssetMgr.Instance.releaseBundleRes(BUNDLE, PREFAB);
	}

	private play(text: string): void {
		const banner = this.takeBanner();
		if (!banner) return;
		banner.once("remove", () => this.pool.put(banner), this);
		MgrUi.root(0)?.addChild(banner);
		banner.getComponent(GlobalNotifyView)?.play(text);
	}

	private takeBanner(): Node | null {
		return this.pool.get() ?? (this.prefab && instantiate(this.prefab));
	}
}

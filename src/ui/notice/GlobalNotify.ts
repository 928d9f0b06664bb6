import { AssetMgr, MgrUi, Stage, ViewLayer } from "../../core";
import { Component, component, instantiate, type Node, NodePool, type Prefab, services } from "../../engine";
import { GlobalNotifyView } from "./GlobalNotifyView";

const PREFAB = "GlobalNotify";
const BUNDLE = "resources";
/** Seconds for which a text may wait: the next one comes after a minute. */
const PATIENCE = 40;

/** Shows lines of text on banners over the game. Lives on the persistent root node. */
@component("GlobalNotify")
export class GlobalNotify extends Component {
	static Instance: GlobalNotify | null = null;

	prefab: Prefab | null = null;
	readonly pool = new NodePool();

	/**
	 * Lets a banner play the text on the lowest layer of the interface, when nothing else is there to be read. Whether there is
	 * room for it may be found out only then. `floor`: see `GlobalNotifyView.play`.
	 */
	static open(text: string | (() => string | undefined), floor?: number): void {
		const notify = GlobalNotify.Instance;
		if (!notify) return;
		Stage.Instance.remark(() => {
			const said = typeof text === "string" ? text : text();
			if (said) notify.play(said, floor);
		}, PATIENCE);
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

	private play(text: string, floor?: number): void {
		const banner = this.takeBanner();
		if (!banner) return;
		banner.once("remove", () => this.pool.put(banner), this);
		MgrUi.root(ViewLayer.Banners)?.addChild(banner);
		banner.getComponent(GlobalNotifyView)?.play(text, floor);
	}

	private takeBanner(): Node | null {
		return this.pool.get() ?? (this.prefab && instantiate(this.prefab));
	}
}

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
	 * Lets a banner play the text on the lowest layer of the interface, when nothing else is there to be read. What may be out
	 * of date by then is found only then, if there still is anything to say. `foot`: see `GlobalNotifyView.play`.
	 */
	static open(text: string | (() => string | undefined), foot?: number): void {
		const notify = GlobalNotify.Instance;
		if (!notify) return;
		Stage.Instance.remark(() => {
			const said = typeof text === "string" ? text : text();
			if (said) notify.play(said, foot);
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

	private play(text: string, foot?: number): void {
		const banner = this.takeBanner();
		if (!banner) return;
		banner.once("remove", () => this.pool.put(banner), this);
		MgrUi.root(ViewLayer.Banners)?.addChild(banner);
		banner.getComponent(GlobalNotifyView)?.play(text, foot);
	}

	private takeBanner(): Node | null {
		return this.pool.get() ?? (this.prefab && instantiate(this.prefab));
	}
}

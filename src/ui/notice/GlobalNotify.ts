import { AssetMgr, MgrUi, Stage, ViewLayer } from "../../core";
import { Component, component, instantiate, type Node, NodePool, type Prefab, services } from "../../engine";
import { GlobalNotifyView } from "./GlobalNotifyView";

const PREFAB = "GlobalNotify";
const BUNDLE = "resources";
/** Seconds for which a text may wait: the next one comes after a minute. */
const PATIENCE = 40;

/** A text, or what finds out whether there is one. `floor`: see `GlobalNotifyView.play`. */
interface Notice {
	readonly text: string | (() => string | undefined);
	readonly floor?: number;
}

/** Shows lines of text on banners over the game. Lives on the persistent root node. */
@component("GlobalNotify")
export class GlobalNotify extends Component {
	static Instance: GlobalNotify | null = null;

	prefab: Prefab | null = null;
	readonly pool = new NodePool();

	private waiting: Notice[] = [];

	/**
	 * Lets a banner play the text on the lowest layer of the interface, when nothing else is there to be read. Whether there is
	 * room for it may be found out only then.
	 */
	static open(text: Notice["text"], floor?: number): void {
		const notify = GlobalNotify.Instance;
		if (!notify) return;
		const notice = { text, floor };
		notify.waiting.push(notice);
		Stage.Instance.remark(() => notify.playFrom(notice), PATIENCE);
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

	/** Plays a text, and at the same time all that were asked for since. Those before it have waited too long. */
	private playFrom(first: Notice): void {
		const start = this.waiting.indexOf(first);
		if (start < 0) return; // it came with an earlier one
		const notices = this.waiting.slice(start);
		this.waiting = [];
		let row = 0;
		for (const { text, floor } of notices) {
			const said = typeof text === "string" ? text : text();
			if (said) this.play(said, row++, floor);
		}
	}

	private play(text: string, row: number, floor?: number): void {
		const banner = this.takeBanner();
		if (!banner) return;
		banner.once("remove", () => this.pool.put(banner), this);
		MgrUi.root(ViewLayer.Banners)?.addChild(banner);
		banner.getComponent(GlobalNotifyView)?.play(text, row, floor);
	}

	private takeBanner(): Node | null {
		return this.pool.get() ?? (this.prefab && instantiate(this.prefab));
	}
}

import { AssetMgr, AssetPool, MgrUi } from "../../core";
import { UIWait } from "../../core/const";
import { Component, component, type Label, services } from "../../engine";

/** A dimmed screen with a spinner for a wait in the middle of the game. */
@component("Wait")
export class Wait extends Component {
	static waitView: Wait | null = null;

	messageLabel: Label | null = null;

	static load(done: () => void): void {
		AssetMgr.Instance.loadPrefabAsync("resources", UIWait.url)
			.then((prefab) => AssetPool.Instance.addPrefab(prefab, UIWait.url))
			.catch((error: Error) => services.log.error("load wait error", error.message))
			.then(done);
	}

	/** Shows the overlay, or only changes its message while it is shown. */
	static open(message = ""): void {
		if (!Wait.waitView) {
			const node = AssetPool.Instance.createObject(UIWait.url);
			if (node) MgrUi.root()?.addChild(node);
			Wait.waitView = node?.getComponent(Wait) ?? null;
		}
		Wait.waitView?.setMessage(message);
	}

	static close(): void {
		if (Wait.waitView) AssetPool.Instance.put(Wait.waitView);
		Wait.waitView = null;
	}

	setMessage(text: string): void {
		if (!this.messageLabel) return;
		this.messageLabel.string = text;
		this.messageLabel.node.parent!.active = text !== "";
	}

	override onDestroy(): void {
		if (Wait.waitView === this) Wait.waitView = null;
	}
}

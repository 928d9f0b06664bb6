import { AssetMgr, Stage } from "../../core";
import { component, type Node, services, view } from "../../engine";
import { UIPool } from "../UIPool";
import { ToastView } from "./ToastView";

const PREFAB = "ToastView";
const BUNDLE = "resources";
/** How far the newest toast stands from the screen's upper left corner, away from the money; older ones move down. */
const FROM_TOP = 6;
const FROM_LEFT = 10;
const GAP = 6;
/** Seconds for which a toast is there to be read. */
const READ = 2.7;

/** Short messages above every scene. Lives on the persistent root node. */
@component("Toast")
export class Toast extends UIPool {
	static Instance: Toast | null = null;
	/** The last text asked for; the same text is not shown twice in a row. */
	static lastMessage = "";

	/** Toasts on the screen, oldest first. */
	private readonly open: Node[] = [];

	/** Shows a text in green; gives nothing when it repeats the last one or no toast can be made. */
	static tip(message: string): ToastView | undefined {
		return Toast.Instance?.show(message, "#9CF57A");
	}

	static warn(message: string): ToastView | undefined {
		return Toast.Instance?.show(message, "#FFB04D");
	}

	static error(message: string): ToastView | undefined {
		return Toast.Instance?.show(message, "#FF8080");
	}

	/** Takes one toast away at once. */
	static close(node: Node): void {
		Toast.Instance?.remove(node);
	}

	static closeAll(): void {
		const toast = Toast.Instance;
		for (const node of [...(toast?.open ?? [])]) toast?.remove(node);
	}

	override onLoad(): void {
		Toast.Instance = this;
		Toast.lastMessage = "";
	}

	load(done: () => void): void {
		AssetMgr.Instance.loadPrefabAsync(BUNDLE, PREFAB)
			.then((prefab) => {
				this.prefab = prefab;
			})
			.catch((error: Error) => services.log.error("load ToastView error", error.message))
			.then(done);
	}

	override lateUpdate(): void {
		const left = FROM_LEFT - view.visibleSize.width / 2;
		let y = view.visibleSize.height / 2 - view.safeArea.top - FROM_TOP;
		for (const node of [...this.open].reverse()) {
			node.setPosition(left + node.width / 2, y - node.height / 2);
			y -= node.height + GAP;
		}
	}

	override onDestroy(): void {
		if (Toast.Instance === this) Toast.Instance = null;
		super.onDestroy();
		AssetMgr.Instance.releaseBundleRes(BUNDLE, PREFAB);
	}

	private show(message: string, color: string): ToastView | undefined {
		if (message === Toast.lastMessage) return undefined;
		Toast.lastMessage = message;
		if (!this.prefab) return undefined;
		const node = this.get();
		const toast = node.getComponent(ToastView);
		if (!toast) return undefined;
		node.on("remove", () => this.remove(node), this);
		this.node.addChild(node);
		this.open.push(node);
		toast.tell(message, color);
		Stage.Instance?.say(READ);
		return toast;
	}

	private remove(node: Node): void {
		const index = this.open.indexOf(node);
		if (index < 0) return;
		this.open.splice(index, 1);
		Toast.lastMessage = "";
		node.emit("removed", node);
		node.targetOff(this);
		this.put(node);
	}
}

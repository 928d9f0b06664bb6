import { AssetMgr, Stage } from "../../core";
import { component, type Node, services, type TouchEvent2D, touch, type Vec2, view } from "../../engine";
import { UIPool } from "../UIPool";
import { ToastView } from "./ToastView";

const PREFAB = "ToastView";
const BUNDLE = "resources";
/** From the foot of the screen, where neither faces nor titles nor money are, and between two toasts. */
const FROM_FOOT = 5;
const GAP = 2;
/** Around the finger that has asked for it. */
const FROM_FINGER = 50;
/** Seconds after a touch for which the finger is still there. */
const ANSWER = 1;
/** Seconds for which a toast is there to be read. */
const READ = 2.7;
/** So many can be read at once; one more covers the oldest of them. */
const MOST = 4;

/** Short messages above every scene. Lives on the persistent root node. */
@component("Toast")
export class Toast extends UIPool {
	static Instance: Toast | null = null;
	/** The last text asked for; the same text is not shown twice in a row. */
	static lastMessage = "";

	/** Toasts on the screen, oldest first. */
	private readonly open: ToastView[] = [];
	/** The last touch, and the seconds since it began or ended. */
	private finger: Vec2 = { x: 0, y: 0 };
	private sinceTouch = ANSWER;

	/** Shows a text in green; gives nothing when it repeats the last one or no toast can be made. */
	static tip(message: string): ToastView | undefined {
		return Toast.Instance?.show(message, "#00FF00");
	}

	static warn(message: string): ToastView | undefined {
		return Toast.Instance?.show(message, "#FF7F00");
	}

	static error(message: string): ToastView | undefined {
		return Toast.Instance?.show(message, "#FF0000");
	}

	/** Takes one toast away at once. */
	static close(node: Node): void {
		Toast.Instance?.remove(node);
	}

	static closeAll(): void {
		const toast = Toast.Instance;
		for (const { node } of [...(toast?.open ?? [])]) toast?.remove(node);
	}

	override onLoad(): void {
		Toast.Instance = this;
		Toast.lastMessage = "";
		touch.addGlobalListener(this.onTouch, this);
	}

	load(done: () => void): void {
		AssetMgr.Instance.loadPrefabAsync(BUNDLE, PREFAB)
			.then((prefab) => {
				this.prefab = prefab;
			})
			.catch((error: Error) => services.log.error("load ToastView error", error.message))
			.then(done);
	}

	override lateUpdate(dt: number): void {
		this.sinceTouch = touch.isHeld ? 0 : this.sinceTouch + dt;
	}

	override onDestroy(): void {
		if (Toast.Instance === this) Toast.Instance = null;
		touch.removeGlobalListener(this.onTouch, this);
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
		toast.tell(message, color);
		node.setPosition(0, this.findPlace(toast.fullHeight));
		this.open.push(toast);
		Stage.Instance?.say(READ);
		return toast;
	}

	/** The middle of the lowest place that is free; toasts stay where they are, so that they can be read. */
	private findPlace(height: number): number {
		if (this.open.length >= MOST) return this.open.at(-MOST)!.node.y;
		const taken = this.open.map(({ node, fullHeight }) => around(node.y, fullHeight / 2 + GAP));
		if (this.sinceTouch < ANSWER) taken.push(around(this.finger.y, FROM_FINGER));
		let foot = FROM_FOOT + view.safeArea.bottom - view.visibleSize.height / 2;
		for (const { from, to } of taken.sort((a, b) => a.from - b.from)) {
			if (from < foot + height && to > foot) foot = to;
		}
		return foot + height / 2;
	}

	private onTouch({ x, y }: TouchEvent2D): void {
		this.finger = { x, y };
		this.sinceTouch = 0;
	}

	private remove(node: Node): void {
		const index = this.open.findIndex((toast) => toast.node === node);
		if (index < 0) return;
		this.open.splice(index, 1);
		Toast.lastMessage = "";
		node.emit("removed", node);
		node.targetOff(this);
		this.put(node);
	}
}

const around = (middle: number, room: number) => ({ from: middle - room, to: middle + room });

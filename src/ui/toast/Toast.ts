import { AssetMgr, Stage } from "../../core";
import { component, type Node, services, type TouchEvent2D, touch, type Vec2, view } from "../../engine";
import { UIPool } from "../UIPool";
import { ToastView } from "./ToastView";

const PREFAB = "ToastView";
const BUNDLE = "resources";
/** From the upper edge of the screen: below the fight's title, and below the strip of news. */
const BELOW_TITLE = 188;
const BELOW_STRIP = 272;
/** From the finger that has asked for it, and from the edges of the screen. */
const FROM_FINGER = 64;
const MARGIN = 10;
const GAP = 6;
/** Seconds after a touch for which messages answer it. */
const ANSWER = 1;
/** Seconds for which a toast is there to be read. */
const READ = 2.7;
/** More would hide what they speak of. */
const MOST = 2;

/** Short messages above every scene. Lives on the persistent root node. */
@component("Toast")
export class Toast extends UIPool {
	static Instance: Toast | null = null;
	/** The last text asked for; the same text is not shown twice in a row. */
	static lastMessage = "";

	/** Toasts on the screen, oldest first. */
	private readonly open: Node[] = [];
	/** The last touch, and the seconds since it began or ended. */
	private finger: Vec2 = { x: 0, y: 0 };
	private sinceTouch = ANSWER;
	/** Where the newest toast stands; older ones move away upwards or downwards. */
	private place = { x: 0, y: 0, side: -1 };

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
		const { x, side } = this.place;
		let { y } = this.place;
		for (const node of [...this.open].reverse()) {
			const room = Math.max(0, (view.visibleSize.width - node.width) / 2 - MARGIN);
			node.setPosition(Math.max(-room, Math.min(room, x)), y + (side * node.height) / 2);
			y += side * (node.height + GAP);
		}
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
		while (this.open.length >= MOST) this.remove(this.open[0]!);
		this.place = this.findPlace();
		node.on("remove", () => this.remove(node), this);
		this.node.addChild(node);
		this.open.push(node);
		toast.tell(message, color);
		Stage.Instance?.say(READ);
		return toast;
	}

	/** Where the player looks: at his finger, or at the fight. */
	private findPlace() {
		const top = view.visibleSize.height / 2 - view.safeArea.top;
		const below = top - (Stage.Instance?.hasStrip ? BELOW_STRIP : BELOW_TITLE);
		if (this.sinceTouch >= ANSWER) return { x: 0, y: below, side: -1 };
		const { x, y } = this.finger;
		const isHigh = y + FROM_FINGER > below;
		return { x, y: isHigh ? Math.min(below, y - FROM_FINGER) : y + FROM_FINGER, side: isHigh ? -1 : 1 };
	}

	private onTouch({ x, y }: TouchEvent2D): void {
		this.finger = { x, y };
		this.sinceTouch = 0;
	}

	private remove(node: Node): void {
		const index = this.open.indexOf(node);
		if (index < 0) return;
		this.open.splice(index, 1);
		if (this.open.length === 0) Toast.lastMessage = "";
		node.emit("removed", node);
		node.targetOff(this);
		this.put(node);
	}
}

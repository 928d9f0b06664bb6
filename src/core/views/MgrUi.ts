import { Component, component, director, globalEvents, loop, type Node, services, showWhole } from "../../engine";
import { AssetPool, type PoolHandler } from "../assets/AssetPool";
import { BUNDLE_NAMES } from "../assets/AssetRes";
import { AsyncQueue } from "../async/AsyncQueue";
import { GlobalEvent, type PrefabEntry, UIPrefabs } from "../const";
import { MgrBase } from "../managers/MgrBase";
import type { OpenOptions, OptionsOf } from "./openOptions";
import { Stage } from "./Stage";
import { nameOfLayer, ViewLayer } from "./ViewLayer";

/** Components of a view that listen to global events while it is open. */
interface GlobalListener extends Component {
	onGlobalEvent(): void;
	offGlobalEvents(): void;
}

/** Seconds that a player waits before he is told why. */
const PATIENCE = 3;
/** Milliseconds within which a finger lifts that was down when a view came. */
const LAST_TAP = 300;

interface ViewComponent extends Component {
	setType?(type: unknown): void;
}

/** A view that has just come, after it had to be loaded. */
interface Newcomer {
	readonly view: Node;
	readonly data: unknown;
	readonly time: number;
}

/** A view whose prefab is on its way. */
interface Arrival {
	readonly data: unknown;
	readonly view: Promise<Node | null>;
}

/**
 * Opens every view and popup: takes its node from the pool, puts it on a layer, and gives it back when the view emits
 * "remove". Popups that come by themselves wait for their moment on the `Stage`.
 */
@component("MgrUi")
export class MgrUi extends MgrBase {
	declare static Instance: MgrUi;

	/** Told when a view that the player waits for can't be loaded. */
	static onMissing: (() => void) | null = null;
	/** Told when something that the player waits for takes long. */
	static onLongWait: (() => void) | null = null;

	/** Open views, in the order of their opening. One that is closing is none any more. */
	viewList: Node[] = [];

	/** Results that the player has asked for, which come in turn. */
	private readonly results = new AsyncQueue();
	/** What follows the popups that come in turn, each time that they are through. */
	private sequel: (() => void) | null = null;
	private isSequelDue = false;
	private _guideUI: Component | null = null;
	/** Views on their way, and strips that cover nothing. */
	private loading = 0;
	private readonly passing = new WeakSet<Node>();
	/** Since an earlier frame, by path. */
	private readonly arrivals = new Map<string, Arrival>();
	private newcomer: Newcomer | null = null;

	/** The node of a layer; the canvas for a layer that the scene doesn't have. */
	static root(priority = ViewLayer.Views): Node {
		return director.find(`Canvas/game/${nameOfLayer(priority)}`) ?? director.find("Canvas")!;
	}

	/** Lets the player know when what he waits for takes long. */
	static async tellIfLong<T>(work: Promise<T>): Promise<T> {
		const forget = services.after(PATIENCE, () => MgrUi.onLongWait?.());
		try {
			return await work;
		} finally {
			forget();
		}
	}

	/** Settles when a view has been closed, whoever does it. */
	static untilClosed(view: Node): Promise<void> {
		return new Promise((resolve) => void view.once("removed", () => resolve()));
	}

	override onLoad(): void {
		super.onLoad();
		this.node.addComponent(Stage).views = this;
	}

	override load(): void {}

	override initLoadData(): void {
		globalEvents.on(GlobalEvent.LaunchSceneBefore, this.onLaunchScene, this);
	}

	override lateUpdate(): void {
		this.results.play();
	}

	/** Whether a view covers the fight. */
	get isOpen(): boolean {
		return this.viewList.some((view) => !this.passing.has(view));
	}

	/** Whether a view is about to open. */
	get isComing(): boolean {
		return this.loading > 0 || !this.results.isStop;
	}

	/** Opens a view whose prefab is loaded. Null, and an error in the log, when it is not. */
	openView<Entry extends PrefabEntry>(entry: Entry, ...options: OptionsOf<Entry>): Node | null;
	openView(entry: PrefabEntry, options: OpenOptions = {}): Node | null {
		const { url } = entry;
		const handler = entry.viewComp ?? options.viewComp;
		const pooled = AssetPool.Instance.get(url, options.data, handler);
		if (pooled) return this.addView(entry, pooled, options);
		const node = AssetPool.Instance.createObject(url);
		if (!node) {
			services.log.error(`无法创建资源。资源未提前加载：${url}`);
			return null;
		}
		this.introduce(node, handler, options);
		return this.addView(entry, node, options);
	}

	/**
	 * Opens a view, and loads its prefab if need be. Null, and an error in the log, when that fails. Who asks for the same once
	 * more while it loads, with a second tap, gets the one that is coming; so does a finger that is still down when it comes.
	 */
	openViewAsync<Entry extends PrefabEntry>(entry: Entry, ...options: OptionsOf<Entry>): Promise<Node | null>;
	async openViewAsync(entry: PrefabEntry, options: OpenOptions = {}): Promise<Node | null> {
		const { url } = entry;
		const { data } = options;
		const newcomer = this.findNewcomer(url, data);
		if (newcomer) return newcomer;
		const pooled = AssetPool.Instance.get(url, data, entry.viewComp ?? options.viewComp);
		if (pooled) return this.addView(entry, pooled, options);
		const arrival = this.arrivals.get(url);
		if (arrival && isAlike(arrival.data, data)) return arrival.view;
		const view = this.loadView(entry, options);
		const forget = loop.afterDraw(() => this.arrivals.set(url, { data, view }), this);
		await view;
		forget();
		this.arrivals.delete(url);
		return view;
	}

	/** Closes one view, or all views of a prefab path. */
	closeView(target: string | Node | Component): void {
		if (typeof target === "string") {
			this.removeViews(this.viewList.filter((view) => view.__url__ === target));
			return;
		}
		const node = nodeOf(target);
		node.emit("remove", node);
		this.forget(node);
	}

	/** Closes everything that is open now. */
	closeAll(): void {
		// A queued popup opens as soon as the one before it is gone: it is a new view, and stays.
		this.removeViews([...this.viewList]);
		globalEvents.emit(GlobalEvent.CloseAllView);
	}

	/** The first open view of a prefab path. */
	getView(url: string): Node | null {
		return this.viewList.find((view) => view.__url__ === url) ?? null;
	}

	/** The last open view of a prefab path. */
	getOpenView(url: string): Node | null {
		return this.viewList.filter((view) => view.__url__ === url).at(-1) ?? null;
	}

	/** Opens a popup by itself, when the player has a moment for it: one at a time, on the main screen. */
	addViewAsyncQueue<Entry extends PrefabEntry>(entry: Entry, ...options: OptionsOf<Entry>): void;
	addViewAsyncQueue(entry: PrefabEntry, options: OpenOptions = {}): void {
		const { lazy, url, viewComp = options.viewComp } = entry;
		const load = () => AssetPool.Instance.prepare(options.bundle ?? BUNDLE_NAMES.Game, url, viewComp);
		Stage.Instance.whenQuiet(() => this.showInTurn(entry, options), Number.POSITIVE_INFINITY, lazy ? load : null);
	}

	/** Calls back when the popups that wait are through, and after all later ones; at once, and only then, when there is none. */
	setViewAsyncComplete(callback: () => void): void {
		if (!Stage.Instance.isAwaited) {
			callback();
			return;
		}
		this.sequel = callback;
		this.askForSequel();
	}

	/** Opens what a tap has brought, over whatever is open. Several come in turn. */
	showResult<Entry extends PrefabEntry>(entry: Entry, ...options: OptionsOf<Entry>): void;
	showResult(entry: PrefabEntry, options: OpenOptions = {}): void {
		this.results.push((next) => void this.showInTurn(entry, options).then(next));
	}

	/** Settles when the view has been closed. */
	showUntilClosed<Entry extends PrefabEntry>(entry: Entry, ...options: OptionsOf<Entry>): Promise<void>;
	async showUntilClosed(entry: PrefabEntry, options: OpenOptions = {}): Promise<void> {
		const node = entry.lazy ? await this.openViewAsync(entry, options) : this.openView(entry, options);
		if (node) await MgrUi.untilClosed(node);
	}

	private async showInTurn(entry: PrefabEntry, options: OpenOptions): Promise<void> {
		await this.showUntilClosed(entry, options);
		this.askForSequel();
	}

	private askForSequel(): void {
		if (!this.sequel || this.isSequelDue) return;
		this.isSequelDue = true;
		Stage.Instance.whenQuiet(() => {
			this.isSequelDue = false;
			this.sequel?.();
		});
	}

	private async loadView(entry: PrefabEntry, options: OpenOptions): Promise<Node | null> {
		const { url } = entry;
		const handler = entry.viewComp ?? options.viewComp;
		const isReady = AssetPool.Instance.getPrefab(url) !== null;
		this.loading++;
		try {
			const bundle = options.bundle ?? BUNDLE_NAMES.Game;
			const node = await MgrUi.tellIfLong(AssetPool.Instance.createObjAsync(bundle, url, handler));
			if (!this.isValid || !MgrUi.root().activeInHierarchy) {
				node.destroy(); // the game was started anew meanwhile
				return null;
			}
			this.introduce(node, handler, options);
			if (!isReady) this.newcomer = { view: node, data: options.data, time: services.now() };
			return this.addView(entry, node, options);
		} catch (error) {
			services.log.error(`The view "${url}" cannot be opened:`, error);
			MgrUi.onMissing?.();
			return null;
		} finally {
			this.loading--;
		}
	}

	private findNewcomer(url: string, data: unknown): Node | null {
		if (!this.newcomer || services.now() - this.newcomer.time > LAST_TAP) return null;
		const { view } = this.newcomer;
		return view === this.getOpenView(url) && isAlike(this.newcomer.data, data) ? view : null;
	}

	/** Tells a new node what a pooled one learns from its pool. */
	private introduce(node: Node, handler: PoolHandler | undefined, { data, type }: OpenOptions): void {
		const view = handler && node.getComponent<ViewComponent>(handler as string);
		if (!view) return;
		view.reuse?.(data);
		view.setType?.(type);
	}

	private addView({ url, isPassing }: PrefabEntry, node: Node, { root, priority, callback }: OpenOptions): Node {
		node.parent = root ?? MgrUi.root(priority);
		node.active = true;
		void showWhole(node);
		node.__url__ = url;
		if (isPassing) this.passing.add(node);
		for (const listener of globalListeners(node)) listener.onGlobalEvent();
		this.viewList.push(node);
		node.once("anim-out-start", () => this.forget(node), this);
		node.on("remove", this.onRemove, this);
		callback?.(node);
		return node;
	}

	private onRemove(target?: Node | Component): void {
		if (target) this.removeView(nodeOf(target));
		else services.log.error("remove targe is null");
	}

	private removeViews(nodes: readonly Node[]): void {
		for (const node of nodes) {
			// Closing one view may have closed another.
			if (this.viewList.includes(node)) this.removeView(node);
		}
	}

	private removeView(node: Node): void {
		node.off("remove", this.onRemove, this);
		this.forget(node);
		node.emit("removed", node);
		node.targetOff(this);
		for (const listener of globalListeners(node)) listener.offGlobalEvents();
		AssetPool.Instance.put(node);
	}

	private forget(node: Node): void {
		const index = this.viewList.indexOf(node);
		if (index >= 0) this.viewList.splice(index, 1);
	}

	/** The open views go with the old scene; nothing of it may come back out of a pool. */
	private async onLaunchScene(): Promise<void> {
		this.viewList = [];
		this.results.clear();
		this.sequel = null;
		this.isSequelDue = false;
		Stage.Instance.clear();
		AssetPool.Instance.clear();
		AssetPool.Instance.clearPrefabs();
		const overlay = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, UIPrefabs.GuideUI.url);
		// A restart takes the manager away meanwhile.
		if (!this.isValid) {
			overlay.destroy();
			return;
		}
		this._guideUI?.node.destroy();
		this._guideUI = overlay.getComponent("GuideUI");
		overlay.active = false;
		this.node.addChild(overlay);
	}
}

/** Whether two views are opened with the same: records count as what is in them. */
function isAlike(a: unknown, b: unknown): boolean {
	if (a === b || typeof a !== "object" || typeof b !== "object" || !a || !b) return a === b;
	const [fields, others] = [Object.entries(a), new Map(Object.entries(b))];
	return fields.length === others.size && fields.every(([name, value]) => others.get(name) === value);
}

function nodeOf(target: Node | Component): Node {
	return target instanceof Component ? target.node : target;
}

function globalListeners(node: Node): GlobalListener[] {
	return node.getComponentsInChildren(Component).filter((part): part is GlobalListener => "onGlobalEvent" in part);
}

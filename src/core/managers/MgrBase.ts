import { appEvents, Component, globalEvents, services } from "../../engine";
import { GlobalEvent } from "../const";
import { tolerate } from "../save/tolerate";

/**
 * The lasting logic of one feature. All managers sit on the one persistent node and are found through their class:
 *
 *     @component("MgrGear")
 *     class MgrGear extends MgrBase {
 *         declare static Instance: MgrGear;
 *     }
 */
export abstract class MgrBase extends Component {
	/** The manager of the running game; none before it is added and after it is gone. */
	static Instance: MgrBase | null = null;

	/** Reads the manager's saved state. Every table is loaded, and so is the state of the managers before it. */
	abstract load(): void | Promise<void>;

	/** Finishes the set-up when every manager has loaded: bonuses, timers, listeners. */
	abstract initLoadData(): void;

	override onLoad(): void {
		(this.constructor as typeof MgrBase).Instance = this;
	}

	override onDestroy(): void {
		const kind = this.constructor as typeof MgrBase;
		if (kind.Instance === this) kind.Instance = null;
	}

	/** Settles when `load` has ended. A record that it can't read is set aside. */
	async loadData(): Promise<void> {
		await tolerate(() => this.load());
	}

	/** Calls `initLoadData`. When a record of the manager is in its way, it begins anew without that one. */
	initData(): void {
		let isFirst = true;
		tolerate(() => {
			if (!isFirst) this.loadAgain();
			isFirst = false;
			this.initLoadData();
		});
	}

	private loadAgain(): void {
		globalEvents.targetOff(this);
		appEvents.targetOff(this);
		this.unscheduleAll();
		if (this.load() instanceof Promise) throw new Error("What comes from elsewhere can't be loaded again");
	}

	/**
	 * Calls `tick` every so many seconds while the game is on screen. The first call comes at random within a second, so
	 * that the managers don't all tick in the same frame.
	 */
	protected startTimer(tick: () => void, interval = 1): void {
		const start = () =>
			this.schedule(tick, interval, Number.POSITIVE_INFINITY, Math.min(interval, 1) * services.random());
		start();
		appEvents.on("hide", () => this.unschedule(tick), this);
		appEvents.on(GlobalEvent.GameResume, start, this);
	}
}

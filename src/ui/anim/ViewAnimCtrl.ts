import { Component, component, stopTweens, type Tween, tween } from "../../engine";
import { ViewAnimBase } from "./ViewAnimBase";

/** What a popup's root node hears: replay the opening, or close with an animation. */
export const VIEW_ANIM_EVENT = { Show: "Show", Close: "Close" } as const;

enum State {
	None,
	AnimIn,
	Idle,
	AnimOut,
}

/**
 * Opens and closes a popup: runs its moving parts when the popup is enabled and when "Close" arrives, then emits
 * "remove", on which the owner takes the popup away. Its own clock decides when that is, whatever the parts still do.
 */
@component("ViewAnimCtrl")
export class ViewAnimCtrl extends Component {
	/** The parts to run; when empty, all that lie in the popup. */
	animComponents: ViewAnimBase[] = [];
	playOnLoad = true;
	playOnLoadDelay = 0;
	logicInDuration = 0.12;
	logicOutDuration = 0.1;

	private state = State.None;
	private clock: Tween | null = null;

	override onLoad(): void {
		if (this.animComponents.length === 0) this.animComponents = this.getComponentsInChildren(ViewAnimBase);
		this.node.on(VIEW_ANIM_EVENT.Show, this.onShow, this);
		this.node.on(VIEW_ANIM_EVENT.Close, this.onClose, this);
	}

	override onEnable(): void {
		stopTweens(this.node);
		this.state = State.Idle;
		// Until it opens, not everything in it has been filled.
		this.node.deaf = this.playOnLoad;
		if (!this.playOnLoad) return;
		for (const part of this.animComponents) part.awaitOpening();
		this.scheduleOnce(this.onShow, this.playOnLoadDelay);
	}

	private readonly onShow = (): void => {
		this.state = State.AnimIn;
		this.node.deaf = false;
		for (const part of this.animComponents) part.runInAction(this.logicInDuration);
		this.startClock(this.logicInDuration, () => {
			this.state = State.Idle;
			this.node.emit("anim-in-done");
		});
		this.node.emit("anim-in-start");
	};

	/** Closes the popup with its animation. From here on nothing in it answers, so no second tap pays or claims again. */
	onClose(): void {
		if (this.state === State.AnimOut) return;
		this.state = State.AnimOut;
		this.node.deaf = true;
		this.unschedule(this.onShow);
		for (const part of this.animComponents) part.runOutAction(this.logicOutDuration);
		this.startClock(this.logicOutDuration, () => {
			this.node.emit("anim-out-done");
			this.node.emit("remove", this);
		});
		this.node.emit("anim-out-start");
	}

	private startClock(seconds: number, done: () => void): void {
		this.clock?.stop();
		this.clock = tween(this.node).wait(seconds).call(done);
		void this.clock.start();
	}
}

import { battleSpeed } from "../../battle";
import { COLOR_WHITE, form, Kept, TimeUtil, Tools } from "../../core";
import { Button, Component, component, type Label, type Node } from "../../engine";
import { VideoType } from "../../platform";
import { RewardedButton } from "../../ui";

/** Seconds of double speed for a video. */
const DURATION = 900;
/** Older saves hold when it began. */
const beginning = new Kept("game-double-speed", form.text());
const DULL = "#C8C8C8";

/** Lets the battle run twice as fast for a while, for a video. Only time in which the game runs counts. */
@component("UIDoubleSpeed")
export class UIDoubleSpeed extends Component {
	lastTimeLabel!: Label;
	/** Shown while it waits for a tap. */
	grayNode!: Node;
	/** Shown while it runs. */
	doubleNode!: Node;

	private readonly secondsLeft = new Kept("game-double-speed-lasttime", form.number());

	/** Seconds of double speed that are left. */
	get lastTime(): number {
		return this.secondsLeft.value;
	}

	set lastTime(seconds: number) {
		this.secondsLeft.value = seconds;
	}

	/** Whether the battle runs twice as fast. */
	get doubleActive(): boolean {
		return this.lastTime > 0;
	}

	override onLoad(): void {
		this.getComponent(RewardedButton)!.offer = {
			ad: VideoType.AdSpeedUp,
			isOpen: () => !this.doubleActive,
			pay: () => this.begin(),
		};
		if (beginning.isStored) this.lastTime = timeLeftSince(beginning.value);
		beginning.clear();
	}

	override onEnable(): void {
		this.show();
		this.schedule(this.tick, 1);
	}

	/** Without this button nobody counts, so the battle must not stay fast. */
	override onDisable(): void {
		this.unschedule(this.tick);
		battleSpeed.factor = 1;
	}

	/** A video may pay when the game has begun anew, with another button: that one shows it with its next second. */
	private begin(): void {
		this.lastTime = DURATION;
		if (this.enabledInHierarchy) this.show();
	}

	private tick(): void {
		if (!this.doubleActive) return;
		this.lastTime = Math.max(0, this.lastTime - 1);
		this.show();
	}

	private show(): void {
		const { doubleActive, lastTime } = this;
		battleSpeed.factor = doubleActive ? 2 : 1;
		this.grayNode.active = !doubleActive;
		this.doubleNode.active = doubleActive;
		const face = this.getComponent(Button)!.target ?? this.node;
		face.color = doubleActive ? COLOR_WHITE : DULL;
		this.lastTimeLabel.string = TimeUtil.msToHMS(lastTime * 1000, ":", false);
	}
}

/** Begun at a moment, as a text or in milliseconds. */
function timeLeftSince(began: string): number {
	const moment = Number(began) || Date.parse(began);
	const seconds = Math.floor((moment - Tools.GetNowTime()) / 1000) + DURATION;
	return seconds > 0 && seconds <= DURATION ? seconds : 0; // a time that is unreadable or still to come gives nothing
}

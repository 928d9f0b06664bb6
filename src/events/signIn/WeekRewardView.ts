/*
 * Pauses the battle while the popup is enabled and closes it once a present is taken.
 * WeekRewardItem emits CloseWeekView after a successful claim; `close` then plays a sound, runs
 * the callback that WeekMgr passed in, and asks for the popup to be closed.
 */
import { BattleWorld } from "../../battle";
import { AudioPlayer, GlobalEvent } from "../../core";
import { Component, component, globalEvents } from "../../engine";
import { revealOneByOne, VIEW_ANIM_EVENT } from "../../ui";
import { WeekRewardItem } from "./WeekRewardItem";

/** The presents of seven mornings. The battle waits until today's has been taken. */
@component("WeekRewardView")
export class WeekRewardView extends Component {
	private closeBack: (() => void) | undefined;

	override onEnable(): void {
		BattleWorld.Instance.pause();
		globalEvents.on(GlobalEvent.CloseWeekView, this.close, this);
		revealOneByOne(
			this.getComponentsInChildren(WeekRewardItem).map(({ node }) => node),
			0.1,
		);
	}

	override onDisable(): void {
		// Undoes onEnable: a listener left behind would answer later claims too, and without the
		// resume the battle would stay paused.
		globalEvents.targetOff(this);
		BattleWorld.Instance.resume();
	}

	setCloseCallback(callBack: (() => void) | undefined): void {
		this.closeBack = callBack;
	}

	close(): void {
		void AudioPlayer.Instance.playEffect("Audios/present");
		// No callback is set when the popup is opened without WeekMgr's queue.
		this.closeBack?.();
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

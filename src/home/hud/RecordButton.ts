import { Language, MgrUi, UIPrefabs } from "../../core";
import { Component, component, type Label } from "../../engine";
import { SdkBridge, VIDEO_STATE } from "../../platform";
import { Toast } from "../../ui";

/** Seconds that a film must last to be worth sharing. */
const SHORTEST_FILM = 4;

/** Begins and ends a film of the game, on the channel that can make one. */
@component("RecordButton")
export class RecordButton extends Component {
	word!: Label;

	override onLoad(): void {
		this.node.on("click", this.onTap, this);
	}

	override onEnable(): void {
		this.schedule(this.showState, 0.25); // the platform ends a film by itself, too
	}

	override onDisable(): void {
		this.unschedule(this.showState);
	}

	private onTap(): void {
		const { recorder } = SdkBridge;
		if (!recorder) return;
		if (recorder.getVideoState() !== VIDEO_STATE.start) recorder.recordStart();
		else if (recorder.getRecordTime() > SHORTEST_FILM) recorder.recordStop(offerFilm);
		else Toast.warn(Language.Instance.getLangByID("record_too_short"));
	}

	private readonly showState = (): void => {
		const isFilming = SdkBridge.recorder?.getVideoState() === VIDEO_STATE.start;
		this.word.string = Language.Instance.getLangByID(isFilming ? "hud_recording" : "hud_record");
	};
}

function offerFilm(): void {
	void MgrUi.Instance.openViewAsync(UIPrefabs.ShareRecordView);
}

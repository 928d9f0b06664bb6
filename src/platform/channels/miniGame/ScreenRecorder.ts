/*
 * Keeps the state of a screen recording in step with the platform's recorder. Starting and
 * stopping only send requests; the state and the film's path change when the recorder's events
 * arrive. The recorder is fetched at the first start, and its listeners are attached that one
 * time.
 */
import { GameConst } from "../../../core";
import { services } from "../../../engine";
import { type GameRecorder, VIDEO_STATE } from "../../SdkWrapper";
import type { FilmCamera, MiniGamePlatform } from "./MiniGamePlatform";

/** Films what the player sees. The platform ends a film by itself when it is long enough to share. */
export class ScreenRecorder implements GameRecorder {
	film?: string;
	private state = VIDEO_STATE.close;
	private startedAt = 0;
	private camera: FilmCamera | null = null;
	private onStopped: () => void = () => {};

	constructor(private readonly platform: MiniGamePlatform) {}

	getVideoState(): VIDEO_STATE {
		return this.state;
	}

	getRecordTime(): number {
		// Started at 5000 and asked at 12500, this gives 7.5 seconds; outside a recording it gives
		// 0.
		return this.state === VIDEO_STATE.start ? (services.now() - this.startedAt) / 1000 : 0;
	}

	recordStart(): void {
		this.camera ??= this.unpackCamera();
		this.camera?.start({ duration: GameConst.SHARE_VIDEO_DURATION });
	}

	recordStop(done: () => void): void {
		// Stored before the stop, so that the stop event finds it.
		this.onStopped = done;
		this.camera?.stop();
	}

	private unpackCamera(): FilmCamera | null {
		const camera = this.platform.api.getGameRecorderManager?.() ?? null;
		camera?.onStart(() => {
			this.state = VIDEO_STATE.start;
			this.startedAt = services.now();
		});
		camera?.onStop((film) => {
			this.film = film?.videoPath;
			this.state = VIDEO_STATE.end;
			this.onStopped();
			// A later film that ends by itself must not call this callback again.
			this.onStopped = () => {};
		});
		camera?.onError(() => {
			this.state = VIDEO_STATE.close;
		});
		return camera;
	}
}

import { AudioPlayer } from "../../core";

const DRUMS = "Audios/bgm_boss";

/** Drums over the music for as long as a boss stands on the field. */
export class BossDrums {
	private isBossHere = false;

	follow(isBossHere: boolean): void {
		if (isBossHere === this.isBossHere) return;
		this.isBossHere = isBossHere;
		if (isBossHere) void this.begin();
		else AudioPlayer.Instance.stopMusic(DRUMS);
	}

	private async begin(): Promise<void> {
		await AudioPlayer.Instance.playMusic(DRUMS);
		// he may have fallen while they were loading
		if (!this.isBossHere) AudioPlayer.Instance.stopMusic(DRUMS);
	}
}

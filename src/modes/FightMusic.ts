import { AudioPlayer } from "../core";

/** A tune of its own for a fight. What plays otherwise waits, and goes on afterwards. */
export class FightMusic {
	private isOn = false;

	/** The path of the tune. */
	constructor(private readonly tune: string) {}

	begin(): void {
		if (this.isOn) return;
		this.isOn = true;
		AudioPlayer.Instance.pauseAllMusic();
		void this.play();
	}

	end(): void {
		if (!this.isOn) return;
		this.isOn = false;
		AudioPlayer.Instance.stopMusic(this.tune);
		AudioPlayer.Instance.resumeAllMusic();
	}

	private async play(): Promise<void> {
		await AudioPlayer.Instance.playMusic(this.tune);
		// the fight may have ended while it was loading
		if (!this.isOn) AudioPlayer.Instance.stopMusic(this.tune);
	}
}

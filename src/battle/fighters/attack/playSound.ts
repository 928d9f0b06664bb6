import { AudioPlayer } from "../../../core";

/** Plays one of the game's sounds by its name in the tables; nothing for an empty one. */
export function playSound(name: string | undefined): void {
	if (name) void AudioPlayer.Instance.playEffect(`Audios/${name}`);
}

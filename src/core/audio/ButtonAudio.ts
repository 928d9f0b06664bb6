/*
 * Listens for clicks only if the node has a Button when it loads, and asks AudioPlayer for the
 * custom clip or, without one, for the shared sound.
 */
import { type AudioClip, Button, Component, component } from "../../engine";
import { AudioPlayer } from "./AudioPlayer";

/** Gives the button on its node a click sound. */
@component("ButtonAudio")
export class ButtonAudio extends Component {
	useCustomAudio = false;
	clickAudio: AudioClip | null = null;

	override onLoad(): void {
		if (this.getComponent(Button)) this.node.on("click", this.play, this);
	}

	private play(): void {
		if (this.useCustomAudio && this.clickAudio) AudioPlayer.Instance.playAudio(this.clickAudio);
		else void AudioPlayer.Instance.playEffect("Audios/button");
	}
}

import { Component, component } from "../../engine";
import { AudioPlayer } from "./AudioPlayer";

/** While its node is to be seen, music stays in the background: for what wants to be read. */
@component("QuietMusic")
export class QuietMusic extends Component {
	override onEnable(): void {
		AudioPlayer.Instance.hushMusic(this, true);
	}

	override onDisable(): void {
		AudioPlayer.Instance.hushMusic(this, false);
	}
}

import { AssetPool, AudioPlayer, UIPrefabs } from "../../core";
import { Component, component, type Node } from "../../engine";

/** The root of the game scene: puts the main screen on the canvas, under the name by which its layers are found. */
@component("Game")
export class Game extends Component {
	static Instance: Game | null = null;

	gameNode: Node | null = null;

	override onLoad(): void {
		Game.Instance = this;
	}

	override onEnable(): void {
		this.gameNode = AssetPool.Instance.createObject(UIPrefabs.Game.url);
		if (!this.gameNode) return;
		this.gameNode.name = "game";
		this.node.addChild(this.gameNode);
		void AudioPlayer.Instance.playMusic("Audios/bgm");
	}

	override onDestroy(): void {
		if (Game.Instance === this) Game.Instance = null;
	}
}

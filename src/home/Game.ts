import { battleSpeed } from "../battle";
import { AssetPool, UIPrefabs } from "../core";
import { Component, component, type Node } from "../engine";
import { UnlockCtrl } from "../player";

/** The root of the game scene: opens what the player has reached, then puts the main screen on the canvas. */
@component("Game")
export class Game extends Component {
	static Instance: Game | null = null;

	gameNode: Node | null = null;

	/** How fast the battle runs: 1, or 2 while double speed lasts. */
	get globalSpeed(): number {
		return battleSpeed.factor;
	}

	set globalSpeed(factor: number) {
		battleSpeed.factor = factor;
	}

	override onLoad(): void {
		Game.Instance = this;
		this.globalSpeed = 1;
	}

	override onEnable(): void {
		this.createGlobal();
		this.gameNode = AssetPool.Instance.createObject(UIPrefabs.Game.url);
		if (!this.gameNode) return;
		this.gameNode.name = "game"; // views find their layers by this name
		this.gameNode.setPosition(0, 0);
		this.node.addChild(this.gameNode);
	}

	override onDestroy(): void {
		if (Game.Instance === this) Game.Instance = null;
	}

	createGlobal(): void {
		UnlockCtrl.Instance.checkAllSystems();
	}
}

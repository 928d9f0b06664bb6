import { Component, component, type Node } from "../../engine";
import { MgrMine } from "../MgrMine";
import { depthTint } from "./depthTint";

/** The wall behind the tiles. It goes up with them, and follows itself for as long as the mine is deep. */
@component("UIMineWall")
export class UIMineWall extends Component {
	tiles!: Node;
	/** The height of one picture. */
	period = 420;

	override onEnable(): void {
		this.tiles.on("position-changed", this.follow, this);
		this.follow();
	}

	override onDisable(): void {
		this.tiles.off("position-changed", this.follow, this);
	}

	private follow(): void {
		this.node.setPosition(this.tiles.x, this.tiles.y % this.period);
		const tint = depthTint(MgrMine.Instance.digDeep);
		for (const part of this.node.children) part.color = tint;
	}
}

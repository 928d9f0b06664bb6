import { Component, component, type Node } from "../../engine";
import { MINE_TILE_SP_TYPE, MINE_TILE_TYPE } from "../tiles";

/** A button that puts a find into the chosen cell. */
@component("UIMineEditSpItem")
export class UIMineEditSpItem extends Component {
	spType = MINE_TILE_SP_TYPE.None;
}

/** A button that makes the chosen cell of something else, and then paints the same. */
@component("UIMineEditTileItem")
export class UIMineEditTileItem extends Component {
	tileType = MINE_TILE_TYPE.Empty;
	frame!: Node;

	showSelect(): void {
		this.frame.active = true;
	}

	hideSelect(): void {
		this.frame.active = false;
	}
}

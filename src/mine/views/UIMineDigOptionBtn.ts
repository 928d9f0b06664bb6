import {
	Component as Base,
	type Component,
	component,
	type Found,
	isStillOn,
	type Node,
	stopTweens,
	Toggle,
	tween,
} from "../../engine";
import { type AddCoinLabel, DRAG_EVENTS, type Draggable } from "../../ui";
import { MINE_TOOL_TYPE } from "../tiles";
import type { UIMineItem } from "./UIMineItem";
import type { UIMineList } from "./UIMineList";

/** The dig screen, as its tools see it. */
export interface ToolHost extends Component {
	readonly mineList: UIMineList;
	checkTool(tool: MINE_TOOL_TYPE): void;
	/** A tool that is dragged has come to another tile, or has left them. */
	onBtnDragMove(item: UIMineItem | null): void;
	onBtnDragEnd(item: UIMineItem | null): void;
}

/** The button of a tool: tap it and then a tile, or drag its icon there. */
@component("UIMineDigOptionBtn")
export class UIMineDigOptionBtn extends Base {
	draggableIcon!: Draggable;
	countLabel!: AddCoinLabel;
	toolType = MINE_TOOL_TYPE.Pickax;

	deletage!: Found<ToolHost>;
	/** The tile under the dragged icon. */
	currSelectItem: UIMineItem | null = null;

	get toggle(): Found<Toggle> {
		return this.getComponent(Toggle)!;
	}

	override onLoad(): void {
		const icon = this.draggableIcon.node;
		icon.on(DRAG_EVENTS.Start, this.onDragStart, this);
		icon.on(DRAG_EVENTS.Move, this.onDragMove, this);
		icon.on(DRAG_EVENTS.End, this.onDragEnd, this);
		this.node.on("toggle", this.choose, this);
	}

	setCount(count: number): void {
		this.countLabel.setValue(count);
	}

	private choose(): void {
		this.deletage.checkTool(this.toolType);
	}

	private onDragStart(): void {
		this.choose();
		grow(this.draggableIcon.node, 1.2);
	}

	private onDragMove(): void {
		const item = this.findItem();
		if (item === this.currSelectItem) return;
		this.currSelectItem = item;
		this.deletage.onBtnDragMove(item);
	}

	private onDragEnd(): void {
		this.currSelectItem = null;
		this.deletage.onBtnDragEnd(this.findItem());
		grow(this.draggableIcon.node, 1);
	}

	/** The tools lie over the rows below: who puts one back among them means no tile. */
	private findItem(): UIMineItem | null {
		const { mineList } = this.deletage;
		const place = this.draggableIcon.node.convertToWorldSpaceAR();
		const item = isStillOn(mineList.node, place) ? mineList.getLocationItem(place) : null;
		return item && mineList.isInVisible(item) ? item : null;
	}
}

function grow(node: Node, scale: number): void {
	stopTweens(node);
	void tween(node).to(0.1, { scale }).start();
}

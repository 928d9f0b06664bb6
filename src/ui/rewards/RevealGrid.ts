import type { Layout, Node, ScrollView } from "../../engine";

/** From the sixth cell on they wrap. */
const ROW = 5;
/** More cells than this don't fit into the view. */
const FULL = 25;

/** Places cells as they come: the first few in one row, then in a grid. */
export class CellStrip {
	/** The layout's size as the prefab has it. */
	readonly width: number;
	readonly height: number;

	constructor(protected readonly layout: Layout) {
		this.width = layout.node.width;
		this.height = layout.node.height;
	}

	/** Makes it a single, empty row again. */
	begin(): void {
		const { layout } = this;
		layout.type = "horizontal";
		layout.resize = "container";
		layout.node.height = this.height;
	}

	/** Adds the cell with this number, counted from 0. */
	place(cell: Node, index: number): void {
		const { layout } = this;
		if (index === ROW) {
			layout.type = "grid";
			layout.node.width = this.width;
		}
		if (cell.parent !== layout.node) layout.node.addChild(cell);
		if (index < ROW) cell.y = (0.5 - layout.node.anchorY) * this.height;
		layout.updateLayout();
	}
}

/** A strip of cells in the middle of a view, which scrolls when it has grown too high. */
export class RevealGrid extends CellStrip {
	constructor(
		layout: Layout,
		private readonly scrollView: ScrollView,
	) {
		super(layout);
	}

	override begin(): void {
		super.begin();
		this.scrollView.scrollToTop();
		this.scrollView.vertical = false;
		this.settle();
	}

	override place(cell: Node, index: number): void {
		super.place(cell, index);
		if (index === FULL) this.scrollView.vertical = true;
		this.settle();
		if (index > 0 && index % ROW === 0) this.scrollView.scrollToBottom();
	}

	/** What is lower than the view stands in its middle. */
	private settle(): void {
		const { node } = this.layout;
		const content = this.scrollView.content!;
		content.height = Math.max(this.height, node.height);
		node.y = (0.5 - content.anchorY) * content.height + (node.anchorY - 0.5) * node.height;
	}
}

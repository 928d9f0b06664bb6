import type { Layout, Node, ScrollView } from "../../engine";

/** From the sixth cell on they wrap. */
const ROW = 5;
/** More cells than this don't fit into the view. */
const FULL = 25;

/** Places cells as they come: the first few in one row, then in a grid that scrolls when it is too high for the view. */
export class RevealGrid {
	private readonly width: number;
	/** Of the layout as the prefab has it; the content is never lower. */
	private readonly height: number;

	constructor(
		private readonly layout: Layout,
		private readonly scrollView: ScrollView,
	) {
		this.width = layout.node.width;
		this.height = layout.node.height;
	}

	/** Makes it a single row again. */
	begin(): void {
		const { layout, scrollView } = this;
		layout.type = "horizontal";
		layout.resize = "container";
		layout.node.height = this.height;
		scrollView.scrollToTop();
		scrollView.vertical = false;
		this.settle();
	}

	/** Adds the cell with this number, counted from 0. */
	place(cell: Node, index: number): void {
		const { layout, scrollView } = this;
		if (index === ROW) {
			layout.type = "grid";
			layout.node.width = this.width;
		}
		if (index === FULL) scrollView.vertical = true;
		if (cell.parent !== layout.node) layout.node.addChild(cell);
		if (index < ROW) cell.y = (0.5 - layout.node.anchorY) * this.height;
		layout.updateLayout();
		this.settle();
		if (index > 0 && index % ROW === 0) scrollView.scrollToBottom();
	}

	/** What is lower than the view stands in its middle. */
	private settle(): void {
		const { node } = this.layout;
		const content = this.scrollView.content!;
		content.height = Math.max(this.height, node.height);
		node.y = (0.5 - content.anchorY) * content.height + (node.anchorY - 0.5) * node.height;
	}
}

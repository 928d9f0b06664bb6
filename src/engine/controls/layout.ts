import { Component } from "../component";
import { loop } from "../loop";
import type { Node } from "../node";
import { component } from "../registry";

/** Sums of sizes miss round numbers by a hair; a cell must not move to the next row for that. */
const hair = 0.001;

const types = ["horizontal", "vertical", "grid"] as const;
const aligns = ["start", "center", "end", "spread"] as const;

/**
 * Places the visible children side by side, one below the other, or in rows that break at the node's width. While enabled it
 * follows changes by itself, before the frame is drawn; it moves nothing as long as nothing changes.
 */
@component("Layout", { executionOrder: 900 })
export class Layout extends Component {
	/** "horizontal" leaves the children's y alone, "vertical" their x. */
	type: (typeof types)[number] = "horizontal";
	/** "container": the node grows and shrinks with its content; a grid only in height. */
	resize: "none" | "container" = "none";
	spacingX = 0;
	spacingY = 0;
	paddingLeft = 0;
	paddingRight = 0;
	paddingTop = 0;
	paddingBottom = 0;
	/**
	 * Where the content stands in a node that has room to spare: for a grid each row, for "vertical" start is the top.
	 * "spread" shares the room out around the children.
	 */
	align: (typeof aligns)[number] = "start";

	/** The first child of each row stands at its right end. */
	isFromRight = false;

	/** What the present places follow from. */
	private readonly basis = new Basis();

	override onEnable(): void {
		// The updates of this frame may have begun without it.
		loop.beforeDraw(() => {
			if (this.enabledInHierarchy) this.settle(false);
		}, this);
	}

	override lateUpdate(): void {
		this.settle(false);
	}

	/** Places everything at once, inner layouts first; works on a disabled layout too, which then leaves all as it is. */
	updateLayout(): void {
		this.settle(true);
	}

	private settle(isForced: boolean): void {
		const { children } = this.node;
		for (const child of children) {
			if (child.active) for (const inner of child.components) if (isWorking(inner)) inner.settle(isForced);
		}
		if (!this.noteBasis() && !isForced) return;
		const shown = children.filter(isShown);
		if (this.type === "horizontal") this.placeRow(shown);
		else if (this.type === "vertical") this.placeRows(shown.map((child) => [child]));
		else this.placeGrid(shown);
		this.noteBasis();
	}

	/** True when something changed since the last time. */
	private noteBasis(): boolean {
		const { basis, node } = this;
		basis.note(types.indexOf(this.type));
		basis.note(aligns.indexOf(this.align));
		basis.note(this.resize === "container" ? 1 : 0);
		basis.note(this.isFromRight ? 1 : 0);
		basis.note(this.spacingX);
		basis.note(this.spacingY);
		basis.note(this.paddingLeft);
		basis.note(this.paddingRight);
		basis.note(this.paddingTop);
		basis.note(this.paddingBottom);
		basis.noteShape(node);
		for (const child of node.children) if (isShown(child)) basis.noteShape(child);
		return basis.finish();
	}

	private placeGrid(children: readonly Node[]): void {
		const rows = this.breakIntoRows(children);
		for (const row of rows) this.placeRow(row);
		this.placeRows(rows);
	}

	private breakIntoRows(children: readonly Node[]): Node[][] {
		const room = this.node.width - this.paddingLeft - this.paddingRight + hair;
		const rows: Node[][] = [];
		let used = 0;
		for (const child of children) {
			used += this.spacingX + child.width;
			if (rows.length === 0 || used > room) {
				rows.push([]);
				used = child.width;
			}
			rows.at(-1)!.push(child);
		}
		return rows;
	}

	/** Sets the x of children that stand side by side. */
	private placeRow(row: readonly Node[]): void {
		const { node } = this;
		const content = sum(row.map((child) => child.width)) + this.spacingX * Math.max(0, row.length - 1);
		const length = this.paddingLeft + content + this.paddingRight;
		if (this.type === "horizontal" && this.resize === "container") node.width = length;
		const spare = this.share(node.width - length, row.length);
		let x = -node.anchorX * node.width + this.paddingLeft + spare.before;
		for (const child of this.isFromRight ? [...row].reverse() : row) {
			child.x = x + child.anchorX * child.width;
			x += child.width + this.spacingX + spare.between;
		}
	}

	/** Sets the y of children whose rows stand one below the other. */
	private placeRows(rows: readonly Node[][]): void {
		const { node } = this;
		const heights = rows.map((row) => Math.max(...row.map((child) => child.height)));
		const length = this.paddingTop + sum(heights) + this.spacingY * Math.max(0, rows.length - 1) + this.paddingBottom;
		if (this.resize === "container") node.height = length;
		let y = (1 - node.anchorY) * node.height - this.paddingTop;
		const spare = this.share(this.type === "vertical" ? node.height - length : 0, rows.length);
		y -= spare.before;
		for (const [index, row] of rows.entries()) {
			for (const child of row) child.y = y - (1 - child.anchorY) * child.height;
			y -= heights[index]! + this.spacingY + spare.between;
		}
	}

	/** What of the spare room comes before so many children, and between any two of them. */
	private share(room: number, count: number): { before: number; between: number } {
		if (this.align === "spread") return { before: room / count / 2, between: room / count };
		return { before: (room * aligns.indexOf(this.align)) / 2, between: 0 };
	}
}

/** Numbers that are compared with those of the last time, in each frame and so without making garbage. */
class Basis {
	private readonly numbers: number[] = [];
	private count = 0;
	private isNew = false;

	note(value: number): void {
		if (this.numbers[this.count] !== value) {
			this.numbers[this.count] = value;
			this.isNew = true;
		}
		this.count++;
	}

	noteShape(node: Node): void {
		this.note(node.id);
		this.note(node.width);
		this.note(node.height);
		this.note(node.anchorX);
		this.note(node.anchorY);
	}

	/** Whether anything differs from the last time. */
	finish(): boolean {
		const isNew = this.isNew || this.numbers.length > this.count;
		this.numbers.length = this.count;
		this.count = 0;
		this.isNew = false;
		return isNew;
	}
}

function isShown(node: Node): boolean {
	return node.active && node.isValid;
}

function isWorking(component: Component): component is Layout {
	return component instanceof Layout && component.enabled;
}

function sum(values: readonly number[]): number {
	return values.reduce((total, value) => total + value, 0);
}

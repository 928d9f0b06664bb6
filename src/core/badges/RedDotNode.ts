import type { RED_DOT } from "./RED_DOT";

/** Answers how much waits behind a badge; yes and no count as 1 and 0. */
export type RedDotCount = (parameter?: any) => number | boolean;

/** One badge in the tree: its own count, or the sum of its children. */
export class RedDotNode {
	parent: RedDotNode | null = null;
	readonly children = new Map<RED_DOT, RedDotNode>();
	/** The count of the last time; null after something may have changed. */
	redPoint: number | null = 0;
	calculateFunc: RedDotCount | null = null;

	constructor(readonly redId: RED_DOT) {}

	clearResult(): void {
		this.redPoint = null;
	}

	clearParent(): void {
		this.parent?.clearResult();
		this.parent?.clearParent();
	}

	clearChildren(): void {
		for (const child of this.children.values()) {
			child.clearResult();
			child.clearChildren();
		}
	}

	setParent(parent: RedDotNode): void {
		this.parent?.removeChild(this);
		this.parent = parent;
	}

	addChild(node: RedDotNode | null | undefined): void {
		if (!node || this.children.has(node.redId)) return;
		node.setParent(this);
		this.children.set(node.redId, node);
	}

	removeChild(node: RedDotNode): void {
		this.children.delete(node.redId);
	}

	setCalcFunc(count: RedDotCount): void {
		this.calculateFunc = count;
	}

	/** The count. One above 0 holds until it is cleared, 0 is looked at again each time: a cool-down may have ended. */
	getResult(): number {
		return this.redPoint || this.calculate();
	}

	calculate(parameter?: unknown): number {
		this.redPoint = this.calculateFunc ? Number(this.calculateFunc(parameter)) : this.sumOfChildren();
		return this.redPoint;
	}

	private sumOfChildren(): number {
		let sum = 0;
		for (const child of this.children.values()) sum += child.getResult();
		return sum;
	}
}

import type { Node } from "./node";

/** The children of one node, in their own order and in the order in which they are drawn. */
export class ChildList {
	readonly nodes: Node[] = [];
	/** From back to front; kept only once a child has had a zIndex. */
	private sorted: Node[] | null = null;
	private isSorted = false;

	/** By zIndex, then by sibling order. */
	get drawOrder(): readonly Node[] {
		if (!this.sorted) return this.nodes;
		if (!this.isSorted) sortByDepth(this.sorted);
		this.isSorted = true;
		return this.sorted;
	}

	insert(child: Node, index = this.nodes.length): void {
		this.nodes.splice(index, 0, child);
		this.renumber(index);
		this.sorted?.push(child);
		if (this.sorted || child.zIndex !== 0) this.depthChanged();
	}

	remove(child: Node): void {
		this.nodes.splice(child._index, 1);
		this.renumber(child._index);
		this.sorted?.splice(this.sorted.indexOf(child), 1);
	}

	depthChanged(): void {
		this.sorted ??= [...this.nodes];
		this.isSorted = false;
	}

	private renumber(from: number): void {
		for (let i = from; i < this.nodes.length; i++) this.nodes[i]!._index = i;
	}
}

/** Sorts by insertion: from frame to frame few children overtake each other, and it allocates nothing. */
function sortByDepth(nodes: Node[]): void {
	for (let i = 1; i < nodes.length; i++) {
		const node = nodes[i]!;
		let at = i - 1;
		for (; at >= 0 && isInFront(nodes[at]!, node); at--) nodes[at + 1] = nodes[at]!;
		nodes[at + 1] = node;
	}
}

function isInFront(a: Node, b: Node): boolean {
	return a.zIndex > b.zIndex || (a.zIndex === b.zIndex && a._index > b._index);
}

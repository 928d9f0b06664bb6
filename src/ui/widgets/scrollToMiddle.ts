import type { Node, ScrollView } from "../../engine";

/** Brings an entry to the middle of its list, as far as the list reaches. */
export function scrollToMiddle(list: ScrollView, entry: Node): void {
	const y = -entry.y - list.node.height / 2;
	list.scrollToOffset({ x: 0, y: Math.max(0, Math.min(y, list.getMaxScrollOffset().y)) });
}

import { Layout, type Node, type ScrollView } from "../../engine";

/** Brings an entry to the middle of its list, as far as the list reaches. */
export function scrollToMiddle(list: ScrollView, entry: Node): void {
	// entries that were used before still stand where they stood then
	entry.parent?.getComponent(Layout)?.updateLayout();
	const y = -entry.y - list.node.height / 2;
	list.scrollToOffset({ x: 0, y: Math.max(0, Math.min(y, list.getMaxScrollOffset().y)) });
}

import { type Node, Widget } from "../../engine";

/** Makes a panel as high as what it holds. Its pieces keep to the upper edge, or to where their `Widget` puts them. */
export function growPanel(panel: Node, height: number): void {
	const rise = (height - panel.height) / 2;
	panel.height = height;
	for (const child of panel.children) if (!align(child)) child.y += rise;
}

/** Puts a node where its `Widget` wants it, and what is aligned to it in turn. */
function align(node: Node): boolean {
	const widget = node.getComponent(Widget);
	if (!widget) return false;
	widget.updateAlignment();
	node.children.forEach(align);
	return true;
}

import { type Node, Widget } from "../../engine";

/** Makes a panel as high as what it holds. Its pieces keep to the upper edge, or to where their `Widget` puts them. */
export function growPanel(panel: Node, height: number): void {
	const rise = (height - panel.height) / 2;
	panel.height = height;
	for (const child of panel.children) {
		const widget = child.getComponent(Widget);
		if (widget) widget.updateAlignment();
		else child.y += rise;
	}
}
